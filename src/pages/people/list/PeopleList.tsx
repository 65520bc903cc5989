/*
 * Renders the visible people and decides what happens when a row reports an action. A row calls
 * the shared onAction with an action name and its person, and the actions table passes that on to
 * the page form, the selection, quick edit, the trash question or the profile dialog. Pinning and
 * trashing go through runPeopleAction, whose after step then places the focus. Closing a panel or
 * losing a row takes the focused element away, so the handlers name the next places to focus by
 * element id: a row's menu, a neighbour's menu or the list heading.
 */
import { useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { InlineConfirm } from '../../../components/ui/InlineConfirm.tsx';
import { LongList } from '../../../components/ui/LongList.tsx';
import { useLatest } from '../../../hooks/useLatest.ts';
import { type Opening, useOpening } from '../../../hooks/useOpening.ts';
import type { Selection } from '../../../hooks/useSelection.ts';
import { latest } from '../../../utils/edits.ts';
import { toggleContactPinned } from '../../../utils/people/editPerson.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { softDeleteContactWithSync } from '../../../utils/people/trash.ts';
import { focusSoon } from '../focusSoon.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { ContactProfileDialog } from '../profile/ContactProfileDialog.tsx';
import { PersonRow, type RowAction } from './PersonRow.tsx';
import { QuickEdit } from './QuickEdit.tsx';

type Props = {
  shown: Contact[];
  selection: Selection;
  /** The id of the person in quick edit; empty if there is none. */
  quickEdit: Opening<string>;
};

/** Element ids for focusing a row's menu and its confirmation. */
const menuOf = (person?: Pick<Contact, 'id'>) => person && `contact-more-${person.id}`;
const confirmOf = (id: string) => `contact-trash-confirm-${id}`;

/** The visible people, with their row actions. An open card stays also when nobody is left. */
export function PeopleList({ shown, selection, quickEdit }: Props) {
  const { people, busy, form, log, showError, showNotice, offerUndo, runPeopleAction } =
    usePeoplePage();
  // Holds the record as it was when the profile was opened. Rendering passes it through latest
  // together with people, so that later changes can reach the open dialog.
  const [openedPerson, setOpenedPerson] = useState<Contact>();
  /** The id of the person whose move to the trash is to be confirmed. */
  const trashQuestion = useOpening('');

  const { editing, returnTo } = form.subject;
  // Runs when the page form names a person to return to. The heading is the fallback for someone
  // who has no row in the list.
  useEffect(() => {
    if (returnTo) focusSoon(menuOf({ id: returnTo }), 'saved-people-heading');
  }, [returnTo]);

  // Takes the next row, or the previous one for the last row: in a list of three, index 2 finds
  // nothing at 3 and falls back to 1. A person alone in the list has no neighbour, and menuOf
  // passes that undefined on. The search is by object identity, so it needs a record from the same
  // shown list.
  const neighbourOf = (person: Contact) => {
    const index = shown.indexOf(person);
    return shown[index + 1] ?? shown[index - 1];
  };

  // Closing also ends the exception that keeps this person in the filtered list, so their row may
  // vanish. The neighbour is therefore the second choice, still taken from the list as it was
  // before the close.
  function closeQuickEdit(person: Contact) {
    const isClosed = flushSync(quickEdit.close); // A field with the focus would keep it.
    if (isClosed) focusSoon(menuOf(person), menuOf(neighbourOf(person)), 'saved-people-heading');
  }

  // Stores nothing yet: the copy goes to the page form, and the log entry marks the start, with
  // the id of the person it came from.
  function duplicate(person: Contact) {
    showError('');
    showNotice('Draft duplicated.');
    form.copy(person);
    log.action('contacts_started_duplicate', { sourceContactId: person.id });
  }

  const pin = (person: Contact) =>
    runPeopleAction({
      // Sends the wanted state, worked out from the record the row was showing, instead of asking
      // for a toggle. The log and the message below use the state that comes back.
      call: (userId) => toggleContactPinned(userId, person.id, !person.pinned),
      record: (log, { pinned }) =>
        log.action(pinned ? 'contacts_pinned_contact' : 'contacts_unpinned_contact'),
      success: ({ pinned }) => `${pinned ? 'Pinned' : 'Unpinned'} ${person.name}.`,
      // If the row moves out of view, focus goes to its neighbour to keep the user's place.
      after: () => focusSoon(menuOf(person), menuOf(neighbourOf(person))),
      lead: 'Failed to update pinned status.',
    });

  function askToTrash({ id }: Contact) {
    showError('');
    trashQuestion.open(id);
    focusSoon(confirmOf(id)); // The profile dialog restores focus itself.
  }

  const moveToTrash = (person: Contact) =>
    runPeopleAction({
      call: (userId) => softDeleteContactWithSync(userId, person.id),
      record: (log) => log.action('contacts_soft_deleted_contact'),
      after() {
        // The page form may hold the same person, and would otherwise go on editing someone who is
        // now in the trash.
        if (editing?.id === person.id) form.clear();
        offerUndo({ ids: [person.id], name: person.name });
        // The row's own menu is no candidate here, because the row goes away with the person.
        if (trashQuestion.close()) focusSoon(menuOf(neighbourOf(person)), 'saved-people-heading');
      },
      lead: 'Could not move this person to trash.',
    });

  // The Record type makes the compiler demand a handler for every RowAction, so a new action
  // cannot be added to the rows alone.
  const actions: Record<RowAction, (person: Contact) => void> = {
    open: setOpenedPerson,
    edit: form.edit,
    quickEdit: ({ id }) => quickEdit.open(id),
    duplicate,
    pin,
    trash: askToTrash,
    select: ({ id }) => selection.toggle(id),
  };
  // PersonRow is memoised, and a new function on each render would make every row render again.
  // Hence the detour through useLatest instead of passing the actions directly.
  const onAction = useLatest((action: RowAction, person: Contact) => actions[action](person));

  // Built just for the row that has an open panel. Other rows get false as their children, which
  // is equal from one render to the next and so keeps their memo working. The key on QuickEdit
  // gives a new opening fresh form state.
  const below = (person: Contact) => (
    <>
      {quickEdit.subject === person.id && (
        <QuickEdit key={quickEdit.key} person={person} onClose={() => closeQuickEdit(person)} />
      )}
      {trashQuestion.subject === person.id && (
        <div className="mt-4">
          <InlineConfirm
            label={`Move ${person.name} to trash`}
            question={`Move ${person.name} to trash? You can restore them below.`}
            confirmLabel="Move to trash"
            confirmId={confirmOf(person.id)}
            busy={busy}
            onConfirm={() => moveToTrash(person)}
            openerId={menuOf(person)}
            onCancel={trashQuestion.close}
          />
        </div>
      )}
    </>
  );

  return (
    <>
      {shown.length > 0 && (
        <LongList
          label="Saved people"
          items={shown}
          kept={[quickEdit.subject, editing?.id ?? returnTo]}
          className="border-t border-line"
        >
          {(person) => (
            <PersonRow
              person={person}
              isSelected={selection.isActive ? selection.selected.has(person.id) : undefined}
              onAction={onAction}
            >
              {[quickEdit.subject, trashQuestion.subject].includes(person.id) && below(person)}
            </PersonRow>
          )}
        </LongList>
      )}
      {openedPerson && (
        <ContactProfileDialog
          contact={latest(people, openedPerson)}
          onClose={() => setOpenedPerson(undefined)}
          onEdit={form.edit}
          onSoftDelete={askToTrash}
        />
      )}
    </>
  );
}
