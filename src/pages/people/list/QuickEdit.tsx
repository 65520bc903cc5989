/*
 * Shows a short form inside a person's row that can save changes or move the person to the trash.
 * The typed values live in usePersonValues, and both operations go through its run function, which
 * is given the call, the log entries, the message and what to do afterwards. Saving turns the
 * values into a record, checks it and then sends the changes. Both end with onClose, which lets
 * the list remove the form and move the focus.
 */
import { type FormEvent, useEffect, useRef } from 'react';
import { findDuplicate } from '#rules/duplicatePerson.ts';
import { PersonReminders } from '../../../components/person/PersonReminders.tsx';
import { TagToggles } from '../../../components/person/TagToggles.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { ConfirmButton } from '../../../components/ui/ConfirmButton.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  contactChanges,
  contactToFormValues,
  formToContact,
} from '../../../utils/people/contactForm.ts';
import { updateContactWithSync } from '../../../utils/people/editPerson.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { softDeleteContactWithSync } from '../../../utils/people/trash.ts';
import { PersonFields } from '../form/PersonFields.tsx';
import { usePersonValues } from '../form/usePersonValues.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';

type Props = { person: Contact; onClose: () => void };

/** Edits a person inline. */
export function QuickEdit({ person, onClose }: Props) {
  const { people, tags, showError } = usePeoplePage();
  const { values, busy, run, fields, begin } = usePersonValues(contactToFormValues(person));
  const nameRef = useRef<HTMLInputElement>(null);
  // Runs once per mount. The list gives each opening its own key, so opening the form again puts
  // the focus in the name field again.
  useEffect(() => nameRef.current?.focus(), []);

  function save(event: FormEvent) {
    event.preventDefault();
    // The whole record is built for the checks and the log. The update itself is given the result
    // of contactChanges instead.
    const data = formToContact(values, person);
    // Comes before the check, so that it also runs for a submit that is refused.
    begin();
    // Without an occasion there is nothing valid to save, so the form stays open with its values
    // and no call is made.
    if (!data.eventType) return showError('Quick edit needs a name for the custom occasion.');
    run({
      call(userId) {
        // The person's own record is passed as before, since it is among the people searched. A
        // match without hasSameName does not stop the save.
        const duplicate = findDuplicate(people, data, { before: person });
        // Throwing here, ahead of the update, keeps the duplicate from being sent, and the message
        // names the person to edit instead.
        if (duplicate?.hasSameName) {
          throw new Error(
            `${duplicate.found.name} is already saved on that date with the same name, email or phone. Edit that one instead.`,
          );
        }
        return updateContactWithSync(userId, person.id, contactChanges(values, person));
      },
      record(log) {
        const source = 'quick_edit';
        // The log learns whether there is an email, not the address itself.
        const { eventType, email } = data;
        log.action('contacts_inline_quick_updated', { eventType, hasEmail: Boolean(email) });
        log.reached('edited_contact', { source });
        if (email) log.reached('added_contact_email', { source });
      },
      success: 'Changes saved.',
      after: onClose,
      lead: 'Quick edit failed.',
    });
  }

  // Needs no valid form: it works with the id alone, so unsaved or incomplete input does not get
  // in the way.
  const moveToTrash = () =>
    run({
      call: (userId) => softDeleteContactWithSync(userId, person.id),
      record(log) {
        // Read from the stored record and not from the form, because what was typed but never
        // saved does not describe the deleted person.
        const { eventType, email } = person;
        log.action('contacts_inline_quick_deleted', { eventType, hadEmail: Boolean(email) });
        log.reached('deleted_contact', { source: 'quick_edit' });
      },
      success: `${person.name || 'This person'} moved to trash.`,
      after: onClose,
      lead: 'Quick delete failed.',
    });

  // While busy, the buttons are disabled, which prevents a second submit during the first. Tags
  // and reminders pass through the same fields.onChange as partial changes, so a single set of
  // values feeds the save.
  return (
    <form
      className="mt-5 rounded-card bg-mist p-5 [--soft:var(--color-white)] sm:p-6"
      onSubmit={save}
    >
      <div aria-busy={busy} className="grid min-w-0 gap-6 aria-busy:opacity-60">
        <PersonFields {...fields} nameRef={nameRef} />
        <TagToggles
          legend="Tags"
          tags={tags}
          chosen={values.tags}
          onChange={(chosen) => fields.onChange({ tags: chosen })}
        />
        <PersonReminders
          days={values.reminderDays}
          onChange={(reminderDays) => fields.onChange({ reminderDays })}
        />
        <div className="flex flex-wrap gap-3">
          <Button type="submit" disabled={busy} className={PRIMARY_BUTTON_CLASS}>
            {busy ? 'Saving…' : 'Save'}
          </Button>
          <Button disabled={busy} className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
            Cancel
          </Button>
          <ConfirmButton
            busy={busy}
            question={`Move ${person.name || 'this person'} to trash? You can restore them later.`}
            onConfirm={moveToTrash}
          >
            Move to trash
          </ConfirmButton>
        </div>
      </div>
    </form>
  );
}
