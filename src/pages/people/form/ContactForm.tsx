/*
 * Adds a new person or edits an existing one, depending on whether the form's subject names
 * somebody to edit. The typed values and any unfinished tag are combined into one record, which is
 * checked for duplicates while typing and validated on saving. Both submit buttons lead through
 * submit to save, which either updates the person or creates one through useCreation. After a
 * success the form is cleared, and what was saved decides where the focus goes next.
 */
import { Check, Plus, Save } from 'lucide-react';
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { isValidContactEmail } from '#rules/contactEmail.ts';
import { findDuplicate } from '#rules/duplicatePerson.ts';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { PersonReminders } from '../../../components/person/PersonReminders.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useCreation } from '../../../hooks/useCreation.ts';
import { useElapsed } from '../../../hooks/useElapsed.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { latest } from '../../../utils/edits.ts';
import {
  type ReminderEligibility,
  reminderPromise,
} from '../../../utils/notifications/reminderPromise.ts';
import {
  contactChanges,
  contactToFormValues,
  EMPTY_CONTACT_FORM,
  formToContact,
} from '../../../utils/people/contactForm.ts';
import { createContactWithSync } from '../../../utils/people/createPerson.ts';
import { addCustomTag } from '../../../utils/people/customTags.ts';
import { updateContactWithSync } from '../../../utils/people/editPerson.ts';
import { inBackground } from '../../../utils/people/engagement.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { distinct } from '../../../utils/people/selection.ts';
import { softDeleteContactWithSync } from '../../../utils/people/trash.ts';
import { ActionButton } from '../ActionButton.tsx';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleAction } from '../peopleAction.ts';
import { recordAdded, recordDeleted, recordEdited } from './formRecords.ts';
import { PersonFields } from './PersonFields.tsx';
import { PersonTags } from './PersonTags.tsx';
import type { FormSubject, SubmitMode } from './useFormPanel.ts';
import { usePersonValues } from './usePersonValues.ts';

/**
 * Shown instead of the validation message when the person being edited was deleted while the form
 * was open.
 */
const inTrash = 'This person is in the trash now. Restore them below, then save your changes.';

/** Validates the input. */
function problemWith(person: ReturnType<typeof formToContact>): string | undefined {
  // Returns only the first problem, in this order, or undefined when there is none. The e-mail
  // address and phone number are optional and checked only if filled in.
  const { name, eventDate, email, phone, eventType } = person;
  if (!name) return 'Add their name.';
  if (!eventDate) return 'Add the date.';
  if (email && !isValidContactEmail(email)) return 'Invalid email format.';
  // A plus sign may stand only at the very start: "+44 20 1234" passes, while "44+20" and "20 ext
  // 5" don't.
  if (phone && !/^\+?[\d\s().-]+$/.test(phone)) {
    return 'Invalid phone number format. Please use digits, spaces, or hyphens, optionally starting with "+".';
  }
  if (!eventType) return 'Name the custom occasion.';
}

/**
 * The icons are hidden from screen readers because each button has its own text.
 */
const iconProps = { className: 'size-5', strokeWidth: 1.75, 'aria-hidden': true };

/** Adds or edits a person. */
export function ContactForm() {
  const { userId, people, trash, tags, form, showError } = usePeoplePage();
  const { subject } = form;
  const { draft } = subject;
  // Falsy while adding. The rest of the form takes its mode from this value: starting values,
  // buttons, saving and logging.
  const editing = subject.editing && latest(people, subject.editing);
  const [query] = useSearchParams();
  // An edited person comes first, then the values of a copy, then the empty form.
  const { values, busy, run, begin, fields, changeTags } = usePersonValues(
    editing ? contactToFormValues(editing) : (draft?.values ?? EMPTY_CONTACT_FORM),
  );
  const [typedTag, setTypedTag] = useState('');
  const newTag = typedTag.trim();
  // Somebody who typed a tag wants it on this person, also without having pressed Add.
  const complete = newTag ? { ...values, tags: distinct([...values.tags, newTag]) } : values;
  // Built from complete, so the duplicate check, validation and saving all see the unfinished tag.
  // With the tag "family" chosen and " golf " typed, the record carries both, the second one
  // trimmed.
  const data = formToContact(complete, editing);
  // Swaps the main button's icon for a check mark until the two seconds are over, and only if this
  // subject follows a save.
  const justSaved = !useElapsed(2000) && subject.saved;
  const nameRef = useRef<HTMLInputElement>(null);
  const mainButton = useRef<HTMLButtonElement>(null);
  const eligibility = useReminderEligibility();

  // After a plain save the main button gets the focus; after "Save + add another" it is the name,
  // ready for the next person. A copy focuses the name and selects it, so that typing replaces the
  // copied one. None of these scrolls the page.
  useEffect(() => {
    const { current: name } = nameRef;
    if (subject.saved) {
      const next = subject.saved === 'save' ? mainButton.current : name;
      focusIfFree(next, { preventScroll: true });
    } else if (subject.draft) {
      name?.focus({ preventScroll: true });
      name?.select();
    }
  }, [subject]);

  // Remembers the button last used, so that saveAgain repeats the save in the same mode.
  const [submitMode, setSubmitMode] = useState<SubmitMode>('save');
  const { create, isRepeat } = useCreation({
    data,
    list: people,
    saving: busy,
    saveAgain: () => save(submitMode),
  });
  // After a failed try it may be the form's own person. The backend can tell.
  const duplicate = !isRepeat && findDuplicate(people, data, { before: editing });

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const { nativeEvent } = event;
    // Pressing Enter in a field also names a button: the browser takes the first submit button,
    // which is the plain save. Without a submitter the save is plain, too.
    const button = nativeEvent instanceof SubmitEvent ? nativeEvent.submitter : null;
    save(button?.getAttribute('value') === 'save_add' ? 'save_add' : 'save');
  }

  // Stops at the first problem, before anything is sent. The trash is checked before the fields,
  // since no correction of the input would help there.
  function save(mode: SubmitMode) {
    setSubmitMode(mode);
    begin();
    // While adding, the id is undefined and matches nobody.
    const isInTrash = trash.some(({ id }) => id === editing?.id);
    const problem = isInTrash ? inTrash : problemWith(data);
    // An empty string clears the message of an earlier try.
    showError(problem ?? '');
    if (problem) return;

    const wasFirstContact = people.length === 0;
    run({
      // An edit passes on what contactChanges works out against the person; a new person goes
      // through create, whose creation value has to be handed on to createContactWithSync.
      call: (uid) =>
        editing
          ? updateContactWithSync(uid, editing.id, contactChanges(complete, editing))
          : create(data, (creation) => createContactWithSync(uid, data, creation)),
      success: mode === 'save_add' ? 'Saved. Add the next person.' : 'Person saved.',
      record(log, { id: contactId }) {
        // The person already carries the tag through complete. This only adds it to the user's own
        // tags if it isn't known yet, in the background and apart from the save itself.
        if (newTag && !tags.includes(newTag)) inBackground(() => addCustomTag(userId, newTag));
        if (editing) recordEdited(log, data);
        else recordAdded(log, { ...data, contactId, submitMode: mode, wasFirstContact, query });
      },
      // Only an added person passes on the mode, as the saved field that the focus effect and the
      // check mark read from the subject.
      after: () => form.clear(editing ? {} : { saved: mode }),
      lead: 'This person was not fully saved. What you typed is still in the form.',
    });
  }

  // The check mark wins over the usual icon, while the label stays the same.
  const MainIcon = justSaved ? Check : editing ? Save : Plus;
  const mainLabel = editing ? 'Save changes' : 'Add person';
  return (
    <form onSubmit={submit}>
      <div aria-busy={busy} className="grid min-w-0 gap-6 aria-busy:opacity-60">
        {!editing && <p className="text-ink-soft">{hint(draft, query, eligibility)}</p>}
        <PersonFields {...fields} nameRef={nameRef} isLong />
        <PersonTags
          chosen={values.tags}
          onChange={changeTags}
          typed={typedTag}
          onType={setTypedTag}
        />
        <PersonReminders
          days={values.reminderDays}
          onChange={(reminderDays) => fields.onChange({ reminderDays })}
          hint="Choose when you get reminders for this date. Clear them all to turn reminders off for this person."
        />
        {duplicate && (
          <Message tone="warning">
            <p>
              Duplicate detected: <b>{duplicate.found.name}</b> already has this date with matching
              name/email/phone.
            </p>
            {!duplicate.hasSameName && <p className="mt-1">{duplicate.refusal}</p>}
          </Message>
        )}
        <div className="flex flex-wrap gap-3">
          <Button
            ref={mainButton}
            type="submit"
            value="save"
            disabled={busy || Boolean(duplicate)}
            className={PRIMARY_BUTTON_CLASS}
          >
            <MainIcon {...iconProps} />
            {busy ? 'Saving…' : mainLabel}
          </Button>
          {!editing && (
            <Button
              type="submit"
              value="save_add"
              disabled={busy || Boolean(duplicate)}
              className={SECONDARY_BUTTON_CLASS}
            >
              <Plus {...iconProps} />
              Save + add another
            </Button>
          )}
          {(editing || draft) && (
            <Button disabled={busy} className={SECONDARY_BUTTON_CLASS} onClick={() => form.clear()}>
              {editing ? 'Cancel' : 'Clear'}
            </Button>
          )}
          {editing && (
            <ActionButton
              deletes
              question={`Delete ${editing.name || 'this person'}? You can restore them later from the trash.`}
              runningLabel="Deleting…"
              disabled={busy}
              action={() => deletion(editing)}
              onDone={form.clear}
            >
              Delete person
            </ActionButton>
          )}
        </div>
      </div>
    </form>
  );
}

/**
 * Built outside the component from the person alone, so the log entry describes the person as they
 * were when deletion was requested.
 */
const deletion = (person: Contact) =>
  peopleAction({
    blocksPage: true,
    call: (userId) => softDeleteContactWithSync(userId, person.id),
    record: (log) => recordDeleted(log, person),
    success: 'Moved to trash.',
    lead: 'This person was not deleted.',
  });

function hint(
  draft: FormSubject['draft'],
  query: URLSearchParams,
  eligibility: ReminderEligibility,
): string {
  // A copy takes precedence over the query, because its reader must know that nothing has been
  // saved yet.
  if (draft) {
    return `This is a copy of ${draft.sourceName}. Change what you need, then click Add person. Nothing is saved until then.`;
  }
  // The usual text passes its e-mail promise through reminderPromise together with the
  // eligibility, instead of stating it outright.
  return query.get('source') === 'zero_state_activation'
    ? 'Add one important birthday, confirm reminder timing, and we will show the reminder receipt after it saves.'
    : `Add a name and a date. ${reminderPromise('We will email you the day before.', eligibility)}`;
}
