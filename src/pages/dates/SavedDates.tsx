/*
 * Shows the saved dates as a list or a month grid, narrowed by text and occasion. The dates, the
 * delete action and its error message come from useDeleteDate; findDates reduces the dates to the
 * visible subset, which both views and the counts share. The filter, the view and the month are
 * held here, so they outlive a switch between list and grid. Editing is handed to the parent
 * through onEdit.
 */
import { useMemo, useRef, useState } from 'react';
import { todayKey } from '#rules/civilDate.ts';
import { counted } from '#rules/textForms.ts';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { LoadingDates } from '../../components/dates/LoadingDates.tsx';
import { monthOf } from '../../components/dates/MonthGrid.tsx';
import { Announcement } from '../../components/ui/Announcement.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { EmptyBox } from '../../components/ui/EmptyBox.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { reminderPromise } from '../../utils/notifications/reminderPromise.ts';
import { DateList } from './DateList.tsx';
import { DatesMonthView } from './DatesMonthView.tsx';
import { type DateSearch, DateTools } from './DateTools.tsx';
import { findDates, nextAfterDelete } from './findDates.ts';
import { useDeleteDate } from './useDeleteDate.ts';
import type { useReminderStatus } from './useReminderStatus.ts';

const views = [
  { value: 'list', label: 'List' },
  { value: 'month', label: 'Month' },
] as const;

/**
 * Both the initial filter and the one that "Clear filters" restores. The isSearching check repeats
 * these two defaults, so a change here has to be made there too.
 */
const everything: DateSearch = { text: '', occasion: 'all' };

type Props = {
  status: ReturnType<typeof useReminderStatus>;
  onEdit: (event: ListedEvent) => void;
};

/** The saved dates as a list or a month grid, with search. */
export function SavedDates({ status, onEdit }: Props) {
  const { loading, error } = useEvents();
  const [search, setSearch] = useState(everything);
  const [view, setView] = useState<'list' | 'month'>('list');
  // The initializer is a function, so today's month is worked out on the first render only and
  // later renders keep the month the user chose.
  const [month, setMonth] = useState(() => monthOf(todayKey()));
  const heading = useRef<HTMLHeadingElement>(null);
  const { dates, remove, problem } = useDeleteDate(heading);
  // The memo compares the search object by identity, so a new filter has to arrive as a new
  // object; altering the current one in place would leave the old results on screen.
  const found = useMemo(() => findDates(dates, search.text, search.occasion), [dates, search]);
  const isSearching = search.text !== '' || search.occasion !== 'all';

  // Picks the content of the list view, and the order of the checks matters. Matches are shown
  // even while loading is still true. With 3 saved dates and 0 matches, the user is offered a way
  // to clear the filter. Only with 0 saved dates do loading and error count, and the invitation to
  // add a first date comes last, once both are ruled out.
  function list() {
    if (found.length > 0) {
      // The neighbour is looked up in the filtered list while that still contains the deleted
      // date, so hidden dates are not considered.
      const onDelete = (event: ListedEvent) => remove(event, nextAfterDelete(found, event));
      return <DateList dates={found} status={status} onEdit={onEdit} onDelete={onDelete} />;
    }
    if (dates.length > 0) {
      const text = 'Try adjusting your search or filter.';
      return (
        <EmptyBox heading="h3" title="No matching dates" text={text}>
          <button
            type="button"
            className={`${SECONDARY_BUTTON_CLASS} mt-6`}
            onClick={() => {
              setSearch(everything);
              // The clicked button disappears with the empty box once dates match again, which
              // would drop keyboard focus. The heading stays mounted, and its tabIndex of -1 lets
              // a script focus it.
              heading.current?.focus();
            }}
          >
            Clear filters
          </button>
        </EmptyBox>
      );
    }
    if (loading) return <LoadingDates />;
    // After a failed load it is unknown whether there are dates.
    if (error) return;
    const promise = reminderPromise("We'll email you before each one.", status.eligibility);
    const text = `Add birthdays, work anniversaries or any other date. ${promise}`;
    return <EmptyBox heading="h3" title="Your calendar is wide open" text={text} />;
  }

  return (
    <>
      <DateTools search={search} onSearch={setSearch} />
      <Announcement>
        {isSearching && `${found.length} of ${counted(dates.length, 'date')} found`}
      </Announcement>
      <Message tone="error" className="mt-8">
        {problem}
      </Message>
      <div className="mt-3 flex flex-wrap items-center justify-between gap-x-3 sm:mt-10 sm:mb-4 gap-y-2">
        <h2 ref={heading} tabIndex={-1} className="font-letter text-xl outline-none sm:text-2xl">
          Upcoming dates{' '}
          {isSearching && (
            <span className="text-ink-soft">
              ({found.length} of {dates.length})
            </span>
          )}
        </h2>
        <ChipGroup
          label="View"
          options={views}
          value={view}
          onChange={(chosen = view) => setView(chosen)}
        />
      </div>
      {view === 'list' ? (
        list()
      ) : (
        <DatesMonthView
          events={found}
          month={month}
          onMonthChange={setMonth}
          onEventClick={onEdit}
        />
      )}
    </>
  );
}
