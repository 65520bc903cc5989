/*
 * Shows the people in the trash and lets them be restored or deleted for good, singly or in bulk.
 * The trash comes from the page's context; the search text and the age filter narrow it to the
 * found people, and those rows are drawn. Bulk buttons act on one of three id lists: the ticked
 * people, the found people, or the whole trash. The work itself is described by trashActions; what
 * stays here is tidying the selection and moving the keyboard focus, because the pressed button or
 * row disappears with the people it was for.
 */
import { Trash2 } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { DAY } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { ConfirmButton } from '../../../components/ui/ConfirmButton.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { LongList } from '../../../components/ui/LongList.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { SelectionCheckbox } from '../../../components/ui/SelectionCheckbox.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useSelection } from '../../../hooks/useSelection.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { ActionButton } from '../ActionButton.tsx';
import { focusSoon } from '../focusSoon.ts';
import { searchFor } from '../list/listView.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleCountText } from '../personFacts.ts';
import { trashActions } from './trashActions.ts';

/**
 * Apart from 'all', a value is a number of days written as text, which wasDeletedWithin turns back
 * into a number. A new choice such as '90' therefore works without other changes, but a value that
 * isn't numeric would match nobody.
 */
const ages = [
  { value: 'all', label: 'All deleted people' },
  { value: '1', label: 'Deleted in last 24h' },
  { value: '7', label: 'Deleted in last 7 days' },
  { value: '30', label: 'Deleted in last 30 days' },
] as const;
/**
 * Derived from the list above, so a choice added there is accepted by the state and the filter at
 * once.
 */
type Age = (typeof ages)[number]['value'];

/**
 * Takes the age first and returns a test for filter(). For '7' a person passes while the
 * milliseconds since deletion are at most 7 * DAY. A deletedAt that can't be parsed gives NaN, and
 * comparisons with NaN are false, so that person shows up under 'all' alone.
 */
const wasDeletedWithin = (age: Age) => (person: Contact) =>
  age === 'all' || Date.now() - Date.parse(person.deletedAt ?? '') <= Number(age) * DAY;

/**
 * Selection and bulk actions work with ids rather than records, since a record may be replaced by
 * a newer one while the id stays.
 */
const idsOf = (people: Contact[]) => people.map(({ id }) => id);

/** The trash, where people can be restored or permanently deleted. */
export function RecentlyDeleted() {
  // The trash belongs to the page's context and isn't copied into state here, so the lists below
  // are worked out afresh on each render.
  const { trash, runPeopleAction } = usePeoplePage();
  const [search, setSearch] = useState('');
  const [age, setAge] = useState<Age>('all');
  const found = trash.filter(searchFor(search)).filter(wasDeletedWithin(age));
  const foundIds = idsOf(found);
  // The whole trash goes first and the shown people second. Both are plain arrays of ids, so
  // swapping them would go unnoticed by the type checker.
  const selection = useSelection(idsOf(trash), foundIds);
  const selected = selection.ids.length;
  // Offers the two "these" buttons when a filter is set and matches somebody; without a filter
  // they would do the same as "Restore all" and "Empty trash". Spaces alone in the search don't
  // count as a filter. The delete button's key holds the search, the age and the count, so a
  // change in one of them remounts it and drops whatever state it held for the earlier people.
  const isNarrowed = found.length > 0 && (search.trim() !== '' || age !== 'all');
  // The pressed button is gone with those it was for.
  const leaveButton = () => focusSoon('recently-deleted');
  // Follows the actions on the selected people and on the whole trash, after which no tick has a
  // use.
  const clearAll = () => {
    selection.clear();
    leaveButton();
  };
  // Drops just the found people from the selection. With five ticked, two of them among the found,
  // the other three stay ticked and can still be acted on.
  const forgetFound = () => {
    selection.remove(foundIds);
    leaveButton();
  };

  /** Keeps the focus where the row was, but on no button: Enter may be pressed twice. */
  function focusNeighbour(person: Contact) {
    // Looks the person up by identity, which works because the row and this function come from the
    // same render. That render's list still holds the person even after the trash has changed.
    const index = found.indexOf(person);
    // The next row is preferred, then the previous one. In a list of A, B and C, removing B leads
    // to C, and removing C leads to B.
    const neighbour = found[index + 1] ?? found[index - 1];
    // A sole row has no neighbour, so the first argument is undefined and the heading's id is the
    // remaining target. The id must match the one DeletedRow puts on the name, which has tabIndex
    // -1 so that a script can focus it.
    focusSoon(neighbour && `deleted-${neighbour.id}`, 'recently-deleted');
  }

  return (
    <section className="mt-14 border-t border-dashed border-edge pt-8">
      <h2 id="recently-deleted" tabIndex={-1} className="font-letter text-2xl">
        Recently deleted
      </h2>
      {trash.length > 0 && (
        <>
          <div className="mt-4 grid gap-4 sm:grid-cols-2">
            <Field
              id="trash-search"
              type="search"
              label="Search trash"
              placeholder="Search trash by name/email/tag..."
              value={search}
              onChange={({ target }) => setSearch(target.value)}
            />
            <SelectField
              id="trash-age"
              label="Filter trash by deletion age"
              options={ages}
              value={age}
              onChange={setAge}
            />
          </div>
          <div className="mt-4 flex flex-wrap gap-3">
            {selection.isActive && found.length > 0 && (
              <button
                type="button"
                className={SECONDARY_BUTTON_CLASS}
                onClick={selection.toggleShown}
              >
                {selection.hasAllShown ? 'Clear selection' : `Select all shown (${found.length})`}
              </button>
            )}
            <button
              type="button"
              className={SECONDARY_BUTTON_CLASS}
              onClick={selection.isActive ? selection.end : selection.start}
            >
              {selection.isActive ? 'Done' : 'Select'}
            </button>
            {selected > 0 && (
              <>
                <ActionButton
                  action={() => trashActions.restoreSelected(selection.ids)}
                  onDone={clearAll}
                >
                  Restore selected ({selected})
                </ActionButton>
                <ActionButton
                  deletes
                  forever
                  question={`Delete ${selected} selected forever?`}
                  action={() => trashActions.purgeSelected(selection.ids)}
                  onDone={clearAll}
                >
                  Delete selected forever
                </ActionButton>
              </>
            )}
            {isNarrowed && (
              <>
                <ActionButton
                  action={() => trashActions.restoreFound(foundIds)}
                  onDone={forgetFound}
                >
                  Restore these ({found.length})
                </ActionButton>
                <ActionButton
                  key={`${search} ${age} ${found.length}`}
                  deletes
                  forever
                  question={`Delete these ${peopleCountText(found.length)} forever?`}
                  action={() => trashActions.purgeFound(foundIds)}
                  onDone={forgetFound}
                >
                  Delete these forever
                </ActionButton>
              </>
            )}
            <ActionButton action={() => trashActions.restoreAll(idsOf(trash))} onDone={clearAll}>
              Restore all
            </ActionButton>
            <ActionButton
              deletes
              forever
              question="Empty trash forever?"
              action={() => trashActions.purgeAll(idsOf(trash))}
              onDone={clearAll}
            >
              Empty trash
            </ActionButton>
          </div>
        </>
      )}
      {trash.length === 0 && <Empty>Trash is empty.</Empty>}
      {trash.length > 0 && found.length === 0 && (
        <Empty>No deleted people match that search.</Empty>
      )}
      {found.length > 0 && (
        <LongList label="Recently deleted" items={found} className="mt-6 border-t border-line">
          {(person) => (
            <DeletedRow
              person={person}
              checkbox={
                selection.isActive && (
                  <SelectionCheckbox
                    label={`Select deleted ${person.name}`}
                    checked={selection.selected.has(person.id)}
                    onChange={() => selection.toggle(person.id)}
                  />
                )
              }
              onRestore={() =>
                runPeopleAction({
                  ...trashActions.restoreOne(person.id),
                  // Comes after the spread so that it is added to the shared action, which knows
                  // nothing of rows or focus.
                  after: () => focusNeighbour(person),
                })
              }
              onPurge={() =>
                runPeopleAction({
                  ...trashActions.purgeOne(person.id),
                  // The promise from runPeopleAction is returned through onPurge to the
                  // ConfirmButton, so keep this arrow function free of braces or add a return.
                  after: () => focusNeighbour(person),
                })
              }
            />
          )}
        </LongList>
      )}
    </section>
  );
}

/**
 * Serves both the empty trash and a filter without matches. The conditions exclude each other, so
 * one message shows at most.
 */
function Empty({ children }: { children: ReactNode }) {
  return (
    <p className="mt-4 flex items-center gap-2 text-ink-soft">
      <Trash2 className="size-5" strokeWidth={1.75} aria-hidden />
      {children}
    </p>
  );
}

type RowProps = {
  person: Contact;
  /**
   * False while selecting is off, which React renders as nothing.
   */
  checkbox: ReactNode;
  onRestore: () => void;
  onPurge: () => Promise<boolean>;
};

function DeletedRow({ person, checkbox, onRestore, onPurge }: RowProps) {
  const { name, deletedAt, eventType, eventDate } = person;
  // Stays empty for a person without a deletion time, and the row then says just "Deleted". The
  // formatter is declared further down, which is fine because it is read while rendering, after
  // the module has run.
  const deleted = deletedAt && longDate.format(new Date(deletedAt));
  return (
    <div className="flex flex-wrap items-center gap-3 border-b border-line py-4">
      {checkbox}
      <div className="min-w-0 grow basis-60">
        <p id={`deleted-${person.id}`} tabIndex={-1} className="font-letter text-lg wrap-anywhere">
          {name}
        </p>
        <p className="text-sm text-ink-soft">
          {['Deleted', deleted].filter(Boolean).join(' ')} ·{' '}
          {occasionTypeLabel(eventType) || 'Date'}{' '}
          {formatDateKey(eventDate, 'monthDayYear') || 'No date'}
        </p>
      </div>
      <button
        type="button"
        aria-label={`Restore ${name || 'this person'}`}
        className={SECONDARY_BUTTON_CLASS}
        onClick={onRestore}
      >
        Restore
      </button>
      <ConfirmButton
        aria-label={`Delete forever: ${name || 'this person'}`}
        question="Delete forever?"
        forever
        onConfirm={onPurge}
      >
        Delete forever
      </ConfirmButton>
    </div>
  );
}

/**
 * Made once and shared by the rows, as building a formatter costs far more than using it. With no
 * time zone given, the day is that of the user's own device.
 */
const longDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'long' });
