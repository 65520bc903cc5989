/*
 * Shows the form for a new message, starts the writing and tells how it went. The values and the
 * rule for whom a message belongs to come from `editing`; `useWriteMessage` gets that rule as
 * `whose` and keeps the errors and the outcome for the reminder. Submitting turns the form into a
 * request, and `run` checks, writes and saves it. Afterwards the focus moves on, and the note
 * above the fields tells what has been saved for the reminder.
 */
import { ChevronDown } from 'lucide-react';
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { Link } from 'react-router';
import { acceptedOccasion } from '#rules/messages/dateOfMessage.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { occasionInSentence } from '#rules/occasionDisplay.ts';
import { OCCASION_LABELS } from '#rules/occasionOptions.ts';
import { withArticle } from '#rules/textForms.ts';
import {
  AI_CONSENT_DECLINED_MESSAGE,
  type AiConsent,
} from '../../../../components/greetings/useAiConsent.tsx';
import { Button } from '../../../../components/ui/Button.tsx';
import { Message } from '../../../../components/ui/Message.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../../components/ui/styles.ts';
import { useElapsed } from '../../../../hooks/useElapsed.ts';
import { isMacAppStoreBuild } from '../../../../utils/browser/environment.ts';
import { focusIfFree } from '../../../../utils/browser/focusIfFree.ts';
import { chosenText, detailsOf, occasionOn } from './editorForm.ts';
import { MessageFields } from './MessageFields.tsx';
import type { Editing } from './useEditorForm.ts';
import { useWriteMessage } from './useWriteMessage.ts';

type Props = {
  uid: string;
  editing: Editing;
  consent: AiConsent;
  /** The user has no messages yet. */
  isFirst: boolean;
  onTemplate: (greetingId: string) => void;
};

/** The form that writes a message; collapsible on phones. */
export function NewMessage({ uid, editing, consent, isFirst, onTemplate }: Props) {
  const usesAi = !isMacAppStoreBuild();
  const { form, change, reminder, date, whose, isPrefilled } = editing;
  const writing = useWriteMessage({ uid, usesAi, whose, consent, onTemplate });
  const { run, busy, problem, clearProblem } = writing;
  const { recipient } = form;
  // Asked on each render, so the note and the buttons follow the name and occasion as they are
  // typed. There is no `eventId` when the message isn't for the reminder.
  const { eventId } = whose({ recipient, occasion: chosenText(form.occasion) });
  // The last outcome counts only while the form still points to the same date. After a change to
  // another person it is ignored, and it counts again when the user changes back.
  const reminderSave = writing.reminderSave?.eventId === eventId ? writing.reminderSave : undefined;
  const [isOpen, setOpen] = useState(isPrefilled);
  // `useState` reads `isPrefilled` on the first render alone, while `isFirst` may turn true later.
  // The effect only ever opens the form, so it doesn't close when the first message arrives.
  useEffect(() => {
    if (isFirst) setOpen(true);
  }, [isFirst]);

  // Used only without AI; with AI, the template's text is already quoted in the details. Another
  // occasion hides the template but leaves it in the form, so choosing its occasion again brings
  // it back.
  const template = !usesAi && form.template?.occasion === form.occasion.value && form.template;
  const isSavedForReminder = reminderSave?.isChosen === true;
  // The action is also busy while the consent question is open, when nothing is being written yet.
  const isWriting = busy && !consent.aiConsentAsking;

  const writeButton = useRef<HTMLButtonElement>(null);
  const backLink = useRef<HTMLAnchorElement>(null);
  // The value of `busy` at the effect's last run. Without it, the focus would also move on the
  // first render or when a problem is cleared, not just when writing ends.
  const wasBusy = useRef(false);
  useEffect(() => {
    if (wasBusy.current && !busy) {
      // After a message was saved for the reminder, the way back is the next step. After a
      // problem, or for any other message, it is writing again.
      const next = isSavedForReminder && !problem ? backLink : writeButton;
      focusIfFree(next.current, {
        from: [writeButton.current],
        preventScroll: next === writeButton, // The list has scrolled to the new message.
      });
    }
    // Has to come last, because the test above needs the previous value.
    wasBusy.current = busy;
  }, [busy, isSavedForReminder, problem]);

  function handleGenerate(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    // Read from the field, because autofill doesn't always fire a change event.
    const recipient = String(new FormData(event.currentTarget).get('recipient')).trim();
    // Brings an autofilled name into the form. `form` in this closure still holds the old name,
    // which is why the details below are looked up with the new one.
    change({ recipient });
    const chosen = chosenText(form.occasion);
    // If the message is for a reminder whose birthday has gone by, "birthday" becomes "Belated
    // birthday" here, while the select keeps showing the plain occasion.
    const occasion = occasionOn(whose({ recipient, occasion: chosen }).dateKey, chosen);
    const style = chosenText(form.style);
    // Stops without a word when a custom occasion or style is still empty. A missing name goes on
    // to `run`, which has a message for it.
    if (recipient && !(occasion && style)) return;
    const language = form.language === 'english' ? undefined : form.language;
    const additionalContext = detailsOf({ ...form, recipient });
    const request = { recipient, occasion, style, language, additionalContext };
    // `startWriting` is handed over rather than called, so that the details become this
    // recipient's only once the action's checks have passed. An empty template text leads to the
    // default greeting.
    run(request, template ? template.preview : '', editing.startWriting);
  }

  // The order of the cases matters: first the right person with another occasion, then somebody
  // else, then a message not yet saved, and last the outcome of saving. Without a text, the
  // paragraph is empty and its style hides it.
  function reminderNote(): string | undefined {
    const title = reminder?.title || 'the reminder';
    const name = reminder?.personName;
    const only = date && acceptedOccasion(date);
    // Asked without an occasion, `whose` tells whether the person alone fits. If so, it is the
    // occasion that keeps the message from the reminder.
    if (!eventId && only && whose({ recipient }).eventId) {
      const occasion = occasionInSentence(OCCASION_LABELS[only] ?? only);
      return `Only ${withArticle(occasion)} message is saved for ${title}.`;
    }
    if (!eventId) return name && `Only a message to ${name} is saved for ${title}.`;
    if (!reminderSave) return `The message you make here becomes the message for ${title}.`;
    // Comes before `isChosen`, which is false after a failure too and would otherwise claim that
    // the user wrote something else meanwhile.
    if (reminderSave.error) return reminderSave.error;
    return reminderSave.isChosen
      ? `Saved as the message for ${title}.`
      : `What you wrote meanwhile stays the message for ${title}.`;
  }

  // `isOpen` matters only below the `sm` width; wider screens show the form in any case. Declined
  // consent appears as a warning below the button, other problems as errors above it.
  return (
    <section className="paper rounded-card border border-line px-5 py-2 sm:p-6">
      <h2 className="font-letter text-xl sm:text-2xl">
        <span className="max-sm:hidden">New message</span>
        <button
          type="button"
          aria-expanded={isOpen}
          aria-controls="new-message"
          className="group flex min-h-11 w-full items-center justify-between sm:hidden"
          onClick={() => setOpen(!isOpen)}
        >
          New message
          <ChevronDown
            className="size-5 group-aria-expanded:rotate-180"
            strokeWidth={1.75}
            aria-hidden
          />
        </button>
      </h2>
      <form
        id="new-message"
        className={`mt-3 grid grid-cols-1 gap-4 max-sm:mb-3 sm:mt-5 ${isOpen ? '' : 'max-sm:hidden'}`}
        onSubmit={handleGenerate}
      >
        {reminder && (
          <div className="sky-dusk rounded-control p-4">
            <p role="status" className="mb-3 wrap-anywhere empty:hidden">
              {reminderNote()}
            </p>
            <Link
              ref={backLink}
              to={reminderPath(reminder.eventId, { on: reminder.dateKey })}
              className={isSavedForReminder ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS}
            >
              Back to the reminder
            </Link>
          </div>
        )}
        <MessageFields
          form={form}
          change={(fields) => {
            // What went wrong for one recipient says nothing about the next.
            if (fields.recipient !== undefined) clearProblem();
            change(fields);
          }}
          usesAi={usesAi}
        />
        {template && (
          <div className="text-sm">
            <p>Your message starts from the template “{template.title}”.</p>
            <button
              type="button"
              className={LINK_CLASS}
              onClick={() => {
                change({ template: undefined });
                // The clicked button disappears together with the template, so the focus needs a
                // new place.
                writeButton.current?.focus();
              }}
            >
              Use the simple message instead
            </button>
          </div>
        )}
        {problem !== AI_CONSENT_DECLINED_MESSAGE && <Message tone="error">{problem}</Message>}
        <Button
          ref={writeButton}
          type="submit"
          disabled={busy}
          className={`min-h-13 text-lg ${isSavedForReminder ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS}`}
        >
          {isWriting ? 'Writing…' : usesAi ? 'Write an AI draft' : 'Create message'}
        </Button>
        {isWriting && <SlowNotice />}
        {problem === AI_CONSENT_DECLINED_MESSAGE && <Message tone="warning">{problem}</Message>}
      </form>
    </section>
  );
}

/**
 * A component of its own, mounted only during writing, so that the elapsed time starts anew for
 * each draft.
 */
function SlowNotice() {
  return (
    useElapsed(8000) && (
      <Message tone="warning">Still writing. This can take up to half a minute.</Message>
    )
  );
}
