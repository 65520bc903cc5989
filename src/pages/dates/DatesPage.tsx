import { Plus } from 'lucide-react';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useNavigate, useSearchParams } from 'react-router';
import { todayKey } from '../../../app/src/utils/civilDate.ts';
import { ChipGroup } from '../../components/ChipGroup.tsx';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { LoadingDates } from '../../components/dates/LoadingDates.tsx';
import { monthOf } from '../../components/dates/MonthGrid.tsx';
import { Message } from '../../components/Message.tsx';
import { SEO } from '../../components/SEO.tsx';
import {
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../components/styles.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { scrollToTop } from '../../utils/browser/scrollToTop.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { AddDateForm } from './AddDateForm.tsx';
import { DateEditDialog } from './DateEditDialog.tsx';
import { DateList } from './DateList.tsx';
import { DatesMonthView } from './DatesMonthView.tsx';
import { type DateSearch, DateTools } from './DateTools.tsx';
import { findDates } from './findDates.ts';
import { useDeleteDate } from './useDeleteDate.ts';
import { useReminderStatus } from './useReminderStatus.ts';

const views = [
  { value: 'list', label: 'List' },
  { value: 'month', label: 'Month' },
] as const;

const everything: DateSearch = { text: '', occasion: 'all' };
const addButtonId = 'add-date-button';

/** Every saved date, and when its reminders go out. */
export default function DatesPage() {
  const { events, loading, error, refreshEvents } = useEvents();
  const status = useReminderStatus();
  const [search, setSearch] = useState(everything);
  const [view, setView] = useState<'list' | 'month'>('list');
  const [month, setMonth] = useState(() => monthOf(todayKey()));
  const [editing, setEditing] = useState<ListedEvent>();
  const [isAdding, setAdding] = useState(false);
  const addSection = useRef<HTMLDivElement>(null);
  const listHeading = useRef<HTMLHeadingElement>(null);

  const found = useMemo(() => findDates(events, search.text, search.occasion), [events, search]);
  const { remove, problem } = useDeleteDate(found, listHeading);

  // Once the page has been there it stays, with all that was typed, when dates are read again.
  const [hasOpened, setOpened] = useState(false);
  if (!hasOpened && !loading) setOpened(true);
  const isEmpty = events.length === 0 && !loading && !error;
  const isSearching = search.text !== '' || search.occasion !== 'all';

  function openForm() {
    setAdding(true);
    setTimeout(() => {
      const name = addSection.current?.querySelector('input');
      if (focusIfFree(name, { preventScroll: true })) scrollToTop(addSection.current);
    }, 50);
  }
  const focusAddButton = () =>
    setTimeout(() => focusIfFree(document.getElementById(addButtonId), { preventScroll: true }));

  const [query] = useSearchParams();
  const navigate = useNavigate();
  const followLink = useEffectEvent(() => {
    if (query.get('focus') === 'quick-add') openForm();
    if (!query.has('occasion')) return;
    setEditing(events.find(({ id }) => id === query.get('occasion')));
    navigate('/events', { replace: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new address is followed once
  useEffect(() => {
    if (hasOpened) followLink();
  }, [hasOpened, query]);

  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Dates" path="/events" noIndex />
      {hasOpened ? (
        <>
          <div className="flex flex-wrap items-end gap-x-6 gap-y-4">
            <div>
              <h1 className="font-letter text-3xl">Dates</h1>
              <p className="mt-2 text-ink-soft">
                Every date you saved, and when each reminder goes out.
              </p>
            </div>
            {!isEmpty && !isAdding && (
              <button
                id={addButtonId}
                type="button"
                className={`${PRIMARY_BUTTON_CLASS} sm:ml-auto`}
                onClick={openForm}
              >
                <Plus className="size-5" strokeWidth={1.75} aria-hidden />
                Add a date
              </button>
            )}
          </div>
          <Message tone="error" className="mt-6">
            {problem}
          </Message>
          <Message tone="error" className="mt-6">
            {error && (
              <>
                {error}{' '}
                <button
                  type="button"
                  className="min-h-11 underline underline-offset-4"
                  onClick={refreshEvents}
                >
                  Try again
                </button>
              </>
            )}
          </Message>
          <div ref={addSection} hidden={!isEmpty && !isAdding} className="mt-8 scroll-mt-24">
            <AddDateForm
              eligibility={status.eligibility}
              onSaved={focusAddButton}
              onClose={
                isEmpty
                  ? undefined
                  : () => {
                      setAdding(false);
                      focusAddButton();
                    }
              }
            />
          </div>
          <div className="mt-8">
            <DateTools search={search} onSearch={setSearch} />
          </div>
          <div className="mt-10 flex flex-wrap items-center justify-between gap-x-6 gap-y-2">
            <h2 ref={listHeading} tabIndex={-1} className="font-letter text-2xl outline-none">
              Upcoming dates{' '}
              {isSearching && (
                <span className="text-ink-soft">
                  ({found.length} of {events.length})
                </span>
              )}
            </h2>
            <ChipGroup
              label="View"
              options={views}
              value={view}
              onChange={(to = view) => setView(to)}
            />
          </div>
          {view === 'month' ? (
            <DatesMonthView
              events={found}
              month={month}
              onMonthChange={setMonth}
              onEventClick={setEditing}
            />
          ) : found.length > 0 ? (
            <DateList dates={found} status={status} onEdit={setEditing} onDelete={remove} />
          ) : events.length > 0 ? (
            <NothingHere title="No matching dates" text="Try adjusting your search or filter.">
              <button
                type="button"
                className={`${SECONDARY_BUTTON_CLASS} mt-6`}
                onClick={() => setSearch(everything)}
              >
                Clear filters
              </button>
            </NothingHere>
          ) : loading ? (
            <LoadingDates />
          ) : (
            !error && (
              <NothingHere
                title="Your calendar is wide open"
                text="Add birthdays, work anniversaries or any other date. We'll email you before each one."
              />
            )
          )}
          {editing && (
            <DateEditDialog
              key={editing.id}
              event={editing}
              onClose={() => setEditing(undefined)}
            />
          )}
        </>
      ) : (
        <LoadingDates />
      )}
    </div>
  );
}

type NothingProps = { title: string; text: string; children?: ReactNode };

function NothingHere({ title, text, children }: NothingProps) {
  return (
    <section className="sky-dusk relative mt-4 grid min-h-80 place-items-center overflow-hidden rounded-card p-6 text-center">
      <span
        aria-hidden
        className="moon absolute left-1/2 top-1/2 size-80 -translate-1/2 sm:size-96"
      />
      <div className="relative">
        <h3 className="max-w-80 font-letter text-2xl">{title}</h3>
        <p className="mx-auto mt-2 max-w-70">{text}</p>
        {children}
      </div>
    </section>
  );
}
