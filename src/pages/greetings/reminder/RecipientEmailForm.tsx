/*
 * Asks for a recipient's e-mail address, checks it and saves it on the event's person. The address
 * is normalized first, then tested, then stored, and the stored value is handed to onSaved.
 * Problems of all three kinds end in fail, which shows a sentence at the field and returns the
 * focus there. The form has a fixed id, through which the Send button of EditStep can submit it
 * from outside.
 */
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { isValidContactEmail, normalizeContactEmail } from '#rules/contactEmail.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { possessiveName } from '#rules/textForms.ts';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { untilSent } from '../../../utils/cloud/unsentChanges.ts';

type Props = {
  uid: string;
  event: SavedEvent;
  firstName: string;
  /** The saved address, to be corrected. */
  known: string;
  /** The user wants to change the address, or to send the message, which needs one first. */
  isAsked: boolean;
  onSaved: (email: string) => void;
};

/** By which another button can submit the form. */
export const recipientFormId = 'recipient';

const example = 'name@example.com';

async function save(uid: string, { id, contactId }: SavedEvent, email: string) {
  // The editing code is imported when an address is saved, so showing the form does not load it.
  const { saveOccasionRecipientEmail } = await import('../../../utils/people/editPerson.ts');
  return untilSent(saveOccasionRecipientEmail(uid, { eventId: id, contactId }, email));
}

/** Asks for the recipient's e-mail address. */
export function RecipientEmailForm({ uid, event, firstName, known, isAsked, onSaved }: Props) {
  // Without a first name, the sentences use "their", as in "Type their email address first."
  const whose = firstName ? possessiveName(firstName) : 'their';
  const label = `${firstName ? whose : 'Their'} email`;
  const field = useRef<HTMLInputElement>(null);
  // The known address is just the starting value. If the prop changes later, what the user has
  // typed stays.
  const [typed, setTyped] = useState(known);
  const [error, setError] = useState('');

  useEffect(() => {
    // Runs again when isAsked turns true on a form that is already open, not just when it appears.
    if (isAsked) focusIfFree(field.current);
  }, [isAsked]);

  function fail(sentence: string) {
    setError(sentence);
    // Waits for the next frame, so that the error can be on the page before the focus moves to the
    // field.
    requestAnimationFrame(() => field.current?.focus());
  }

  const { busy, run } = useAction(async () => {
    const email = normalizeContactEmail(typed);
    // Returning fail() ends the action normally. The error of useAction is not used here; the
    // sentence is kept in this component's own state.
    if (!email) return fail(`Type ${whose} email address first.`);
    if (!isValidContactEmail(email)) {
      return fail(`Check the email address. It should look like ${example}.`);
    }
    setError('');
    try {
      // Passes on what save resolves to, rather than the text in the field, which may still have
      // its original form.
      onSaved(await save(uid, event, email));
    } catch (thrown) {
      // The missing record is marked by the text "not-found" in the error's cause. It is turned
      // into an object with a code for plainError; other errors are passed on unchanged.
      const isGone = thrown instanceof Error && thrown.cause === 'not-found';
      const failed = 'The email was not saved.';
      fail(plainError(isGone ? { code: 'not-found' } : thrown, { failed }));
    }
  });

  function submit(submitted: FormEvent) {
    submitted.preventDefault();
    run();
  }

  return (
    <form
      id={recipientFormId}
      noValidate
      onSubmit={submit}
      className="mt-6 border-t border-line pt-6"
    >
      {isAsked && !known && (
        <p className="mb-4 font-medium">To send it, add {whose} email first.</p>
      )}
      <Field
        ref={field}
        id="recipient-email"
        type="email"
        label={label}
        hint={
          known
            ? 'Correct it here if it is wrong. Nothing is sent until you click Send.'
            : 'Add it and Tivalune can send your message for you. Nothing is sent until you click Send.'
        }
        error={error}
        placeholder={example}
        autoComplete="off"
        autoCapitalize="off"
        spellCheck={false}
        value={typed}
        onChange={(changed) => setTyped(changed.target.value)}
      />
      <Button type="submit" disabled={busy} className={`${SECONDARY_BUTTON_CLASS} mt-4`}>
        {busy ? 'Saving…' : 'Save email'}
      </Button>
    </form>
  );
}
