/*
 * Puts together the page section with the search, the quick filters, the list and the trash. A
 * single view object holds search, filter, tag and sort. The people pass through usePlaces, then
 * sorting, then filtering, and at the end each is exchanged for their current record. Order and
 * membership thus come from older records while the rows show fresh data, so that an edited row
 * does not jump away. Changing the view starts again from the current records.
 */
import { Search } from 'lucide-react';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { Announcement } from '../../../components/ui/Announcement.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import { FIELD_CLASS, LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useOpening } from '../../../hooks/useOpening.ts';
import { type Selection, useSelection } from '../../../hooks/useSelection.ts';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { sortContactsForList } from '../../../utils/people/contactLists.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { BulkPanel } from '../bulk/BulkPanel.tsx';
import { focusSoon } from '../focusSoon.ts';
import { CsvResult } from '../import/CsvImport.tsx';
import { hasImportNews } from '../import/importTasks.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleCountText } from '../personFacts.ts';
import { RecentlyDeleted } from '../trash/RecentlyDeleted.tsx';
import { UndoBanner } from '../trash/UndoBanner.tsx';
import { EmptyList } from './EmptyList.tsx';
import {
  everyone,
  filterPeople,
  type ListView,
  lacks,
  quickViews,
  sortPeople,
  viewSummary,
} from './listView.ts';
import { MoreOptions } from './MoreOptions.tsx';
import { PeopleList } from './PeopleList.tsx';

/** The list of people with its search and filters, and the trash below. */
export function SavedPeople() {
  const { userId, people, isLoaded } = usePeoplePage();
  const [query] = useSearchParams();
  const [view, setView] = useState(everyone);
  // Asked once, on mount, so that news of an import is visible at once. Later the user's own
  // choice counts.
  const [hasOptions, setHasOptions] = useState(() => hasImportNews(userId));
  /** The id of the person in quick edit. */
  const quickEdit = useOpening('');
  const edited = quickEdit.subject;
  const sectionRef = useRef<HTMLElement>(null);

  // These may be older records than those in people. They decide place and membership and are not
  // meant for display.
  const placed = usePlaces(people, view);
  const sorted = useMemo(() => sortPeople(placed, view.sort), [placed, view.sort]);
  // Example: in a list sorted by name, Ann is renamed Zoe. Her older record keeps her in Ann's
  // place, and the exchange at the end makes the row say Zoe. In the same way, someone who gets an
  // email while the missing email filter is on stays until the view changes.
  const shown = useMemo(() => {
    const current = new Map(people.map((person) => [person.id, person]));
    // The placed records come from the same people, so the lookup finds them; the fallback
    // satisfies the type of Map.get.
    return filterPeople(sorted, view, edited).map((person) => current.get(person.id) ?? person);
  }, [people, sorted, view, edited]);
  const selection = useSelection(
    people.map(({ id }) => id),
    shown.map(({ id }) => id),
  );

  const opensImport = query.get('import') === '1';
  // Opens the options for a link that asks for the import. The short wait lets them render before
  // the section is scrolled to, and the cleanup cancels it if the page is left or the parameter
  // goes first. The effect depends on the parameter alone, so the user can close the options
  // again.
  useEffect(() => {
    if (!opensImport) return;
    setHasOptions(true);
    const timer = setTimeout(() => scrollToTop(sectionRef.current), 100);
    return () => clearTimeout(timer);
  }, [opensImport]);

  // Makes a new object even if no value differs. usePlaces compares views by identity, so any call
  // here also refreshes the places.
  const change = (next: Partial<ListView>) => setView((now) => ({ ...now, ...next }));
  /** Changes it with a button that is gone afterwards. */
  const changeAndLeave = (next: Partial<ListView>) => {
    // Clearing with everyone replaces all four parts of the view, including the search text.
    change(next);
    focusSoon('saved-people-heading');
  };
  const summary = viewSummary(view);
  // The summary leaves out the search, so that is tested here. A sort other than the default
  // counts too, since its phrase is in the summary. A search of spaces does not count, just as it
  // finds everybody.
  const isNarrowed = summary !== '' || view.search.trim() !== '';
  // Parts that a shortcut leaves out stand for the defaults, so Everyone matches filter all
  // without a tag. The 30 days filter combined with the tag Work matches none, and no chip is
  // marked. Search and sort play no part.
  const quickView = quickViews.find(
    ({ view: { filter = 'all', tag = '' } }) => filter === view.filter && tag === view.tag,
  );
  // The trash waits for isLoaded. The empty list offers to clear the view just when the view could
  // be the reason that nobody is shown.
  return (
    <section ref={sectionRef} aria-labelledby="saved-people-heading">
      <div className="flex flex-wrap items-center justify-between gap-x-6">
        <h2 id="saved-people-heading" tabIndex={-1} className="font-letter text-2xl">
          Saved people
        </h2>
        <button
          type="button"
          aria-expanded={hasOptions}
          aria-controls="more-options"
          className={LINK_CLASS}
          onClick={() => setHasOptions(!hasOptions)}
        >
          {hasOptions ? 'Fewer options' : `More options${isNarrowed ? ' (filtered)' : ''}`}
        </button>
      </div>
      <UndoBanner />
      <div className="relative mt-3">
        <Search
          className="pointer-events-none absolute top-3.5 left-4 size-5"
          strokeWidth={1.75}
          aria-hidden
        />
        <input
          type="search"
          aria-label="Search people"
          placeholder="Search by name, email, phone..."
          className={`${FIELD_CLASS} pl-12`}
          value={view.search}
          onChange={({ target }) => change({ search: target.value })}
        />
      </div>
      <ChipGroup
        label="Quick filters"
        className="mt-3"
        options={quickViews.map(({ label }) => ({ value: label, label }))}
        value={quickView?.label}
        onChange={(label) => {
          const chosen = quickViews.find((each) => each.label === label);
          // Filter and tag are reset before the shortcut is applied. Otherwise going from Family
          // to Next 30 days would keep the tag and show family members alone. Search and sort stay
          // as they are.
          change({ filter: 'all', tag: '', ...chosen?.view });
        }}
      />
      {summary && (
        <p className="mt-2 flex flex-wrap items-center gap-x-4 text-sm">
          Showing {summary}.
          <button type="button" className={LINK_CLASS} onClick={() => changeAndLeave(everyone)}>
            Clear filters
          </button>
        </p>
      )}
      {hasOptions && (
        <MoreOptions view={view} onChange={change} shown={shown} selection={selection} />
      )}
      <Announcement>{isNarrowed && `${peopleCountText(shown.length)} found`}</Announcement>
      <Announcement>{selection.ids.length > 0 && `${selection.ids.length} selected`}</Announcement>
      <div className="mt-5">
        {shown.length > 0 && (
          <ListHeader
            shown={shown.length}
            selection={selection}
            onMissing={
              view.filter === 'missing_reminders'
                ? undefined
                : () => changeAndLeave({ filter: 'missing_reminders' })
            }
          />
        )}
        <BulkPanel selection={selection} />
        <CsvResult />
        <PeopleList shown={shown} selection={selection} quickEdit={quickEdit} />
        {shown.length === 0 && (
          <EmptyList onClear={isNarrowed ? () => changeAndLeave(everyone) : undefined} />
        )}
      </div>
      {isLoaded && <RecentlyDeleted />}
    </section>
  );
}

/**
 * The people as they were when this view was opened. The list is sorted and filtered by these, so
 * that a person who is edited keeps their place. A pinned one moves at once.
 */
function usePlaces(people: Contact[], view: ListView): Contact[] {
  // The map is filled in place while the list is computed, without a state update, because
  // remembering a record needs no new render.
  const [opened, setOpened] = useState({ view, records: new Map<string, Contact>() });
  // Setting state while rendering makes React start this render again before the children see the
  // old places. The comparison stops it from looping.
  if (opened.view !== view) setOpened({ view, records: new Map() });
  return useMemo(() => {
    const placed = people.map((person) => {
      // A record stays in the map after its person leaves the list. Someone restored from the
      // trash in the same view thus returns to their former place.
      const before = opened.records.get(person.id);
      // A change of pinned skips the older record, and the current one is stored in its stead, so
      // the person is placed anew with all their present values.
      if (before && before.pinned === person.pinned) return before;
      // Until the server has set its time, a new person would count as newer than all later ones.
      if (person.updatedAt !== null) opened.records.set(person.id, person);
      return person;
    });
    // Sorting the remembered records by their old times is what holds an edited person in place;
    // with the new time they would move up.
    return sortContactsForList(placed);
  }, [people, opened]);
}

type HeaderProps = {
  shown: number;
  selection: Selection;
  /** Filters to people without reminders; undefined while that filter is active. */
  onMissing?: () => void;
};

function ListHeader({ shown, selection, onMissing }: HeaderProps) {
  const { people, log } = usePeoplePage();
  // Counts everyone, not just those shown, so the number does not change with the search and may
  // be larger than the list.
  const missing = people.filter(lacks.reminders).length;
  const selected = selection.ids.length;

  function showMissing() {
    const details = { missingReminderCount: missing };
    log.action('contacts_retention_focus_missing_reminders', details);
    // The filter takes this button away, which is why the caller's function also moves the focus
    // to the heading.
    onMissing?.();
  }
  // The left side shows the count and the reminder shortcut, or in selection mode the number
  // chosen. The last button keeps its element and id in both modes, so it does not lose the focus
  // when it is pressed.
  return (
    <div className="mb-2 flex flex-wrap items-center justify-between gap-3">
      <p
        className={`flex flex-wrap items-center gap-x-2 text-sm text-ink-soft ${selection.isActive ? 'max-sm:w-full' : ''}`}
      >
        {!selection.isActive && <span>{peopleCountText(shown)}</span>}
        {!selection.isActive && missing > 0 && onMissing && (
          <>
            <span aria-hidden>·</span>
            <button type="button" className={LINK_CLASS} onClick={showMissing}>
              {missing} without a reminder
            </button>
          </>
        )}
        {selection.isActive &&
          (selected > 0 ? `${selected} of ${shown} selected` : 'Choose people to change together')}
      </p>
      <div className="flex flex-wrap gap-3 max-sm:*:px-4">
        {selection.isActive && (
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={selection.toggleShown}>
            {selection.hasAllShown ? 'Clear selection' : `Select all shown (${shown})`}
          </button>
        )}
        <button
          type="button"
          id="select-people"
          className={SECONDARY_BUTTON_CLASS}
          onClick={selection.isActive ? selection.end : selection.start}
        >
          {selection.isActive ? 'Done' : 'Select'}
        </button>
      </div>
    </div>
  );
}
