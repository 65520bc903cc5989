/*
 * Finds entries that look like the same person and offers a merge or a dismissal for each group.
 * The page's people go through findDuplicateGroups, dismissed groups are left out, and at most
 * five rows are shown with a count of the rest. Each row orders its entries by age, so that the
 * list of what stays and goes matches what the merge is told to do.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { ConfirmButton } from '../../../components/ui/ConfirmButton.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useReturnFocus } from '../../../hooks/useReturnFocus.ts';
import { mergeContacts } from '../../../utils/people/merge.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import { dayText } from '../personFacts.ts';
import { type DuplicateGroup, findDuplicateGroups } from './findDuplicateGroups.ts';

const shownAtOnce = 5;

/** Offers to merge entries that look like the same person. */
export function PossibleDuplicatesPanel() {
  const { people } = usePeoplePage();
  // Lives only as long as the panel is mounted. A key is made from the ids in the group, so a
  // dismissed pair is offered again once a third entry joins it.
  const [dismissed, setDismissed] = useState<string[]>([]);
  // Lets the list render first.
  const settled = useDeferredValue(people);
  // Memoized because grouping walks the whole list. Dismissing a group then only repeats the
  // filter below.
  const found = useMemo(() => findDuplicateGroups(settled), [settled]);
  const groups = found.filter(({ key }) => !dismissed.includes(key));
  const count = groups.length;
  if (count === 0) return null;
  return (
    <section
      aria-labelledby="possible-duplicates"
      className="mb-10 rounded-card bg-moon-pale p-5 [--soft:var(--color-white)] sm:p-6"
    >
      <h2 id="possible-duplicates" className="font-letter text-xl">
        Possible duplicates
      </h2>
      <p>{count === 1 ? '1 person looks' : `${count} people look`} saved more than once.</p>
      <ul className="mt-3">
        {groups.slice(0, shownAtOnce).map((group) => (
          <GroupRow
            key={group.key}
            group={group}
            onDismiss={() => setDismissed([...dismissed, group.key])}
          />
        ))}
      </ul>
      {count > shownAtOnce && <p className="mt-3 text-sm">+ {count - shownAtOnce} more</p>}
    </section>
  );
}

type RowProps = { group: DuplicateGroup; onDismiss: () => void };

function GroupRow({ group: { contacts }, onDismiss }: RowProps) {
  const { busy: merging, run } = usePeopleAction();
  const { onFocus, returnFocus } = useReturnFocus();
  // A missing or unreadable date parses to NaN and becomes 0, so such an entry counts as the
  // oldest and is the one that stays.
  const age = ({ createdAt }: Contact) => Date.parse(createdAt ?? '') || 0;
  // Sorts a copy, since contacts belongs to the memoized result. Entries of equal age keep their
  // order.
  const oldestFirst = contacts.toSorted((a, b) => age(a) - age(b));

  function merge() {
    // The default only satisfies the type: findDuplicateGroups returns no group with fewer than
    // two people.
    const [oldest = '', ...others] = oldestFirst.map(({ id }) => id);
    return run({
      call: (userId) => mergeContacts(userId, oldest, others),
      after: returnFocus,
      lead: 'Merge failed.',
    });
  }

  return (
    <li
      onFocus={onFocus}
      className="flex flex-wrap items-center gap-3 border-t border-edge/30 py-3"
    >
      <div className="min-w-0 grow basis-60">
        <p className="font-letter text-lg wrap-anywhere">
          {contacts.map(({ name, email }) => name || email).join(' / ')}
        </p>
        <p className="text-sm">{contacts.length} duplicates</p>
        <ul className="mt-1 text-sm wrap-anywhere">
          {oldestFirst.map((person, index) => (
            <li key={person.id}>
              {index === 0 ? 'Stays' : 'Goes to the trash'}: {person.name}, {dayText(person)}
            </li>
          ))}
        </ul>
      </div>
      <ConfirmButton
        className={SECONDARY_BUTTON_CLASS}
        question={`Merge these ${contacts.length} entries for the same person? The duplicates can still be recovered.`}
        runningLabel="Merging..."
        busy={merging}
        onConfirm={merge}
      >
        Merge
      </ConfirmButton>
      <button
        type="button"
        className={SECONDARY_BUTTON_CLASS}
        onClick={() => {
          // Comes first, while the row still exists; dismissing removes it along with the focused
          // button.
          returnFocus();
          onDismiss();
        }}
      >
        Dismiss
      </button>
    </li>
  );
}
