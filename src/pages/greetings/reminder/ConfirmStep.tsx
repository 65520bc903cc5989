/*
 * Shows the sender, subject, recipient and text of a greeting e-mail for a last check, and asks
 * the parent to send it. The sender's name, the busy flag and the error belong to the parent, so
 * they outlive this step when the user goes back to editing. Sending stays blocked until there is
 * a text, a name and a verified address, and the bottom bar tells the user about a missing
 * verification or name.
 */
import type { User } from 'firebase/auth';
import { useEffect, useRef } from 'react';
import { greetingEmailSubject } from '#rules/messages/greetingEmail.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { nameForOthers } from '#rules/personName.ts';
import { GreetingEmailPreview } from '../../../components/greetings/GreetingEmailPreview.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  TEXT_LINK_CLASS,
} from '../../../components/ui/styles.ts';
import { useVerificationWatch } from '../../../hooks/useVerificationWatch.ts';
import { needsEmailVerification } from '../../../utils/account/userChecks.ts';
import { bottomBar } from '../../../utils/browser/bottomBar.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';

/**
 * Exported because ReminderSteps throws the same sentence when the backend answers that the
 * address is unverified.
 */
export const verifyFirst = 'Verify your email address first. Then you can send from Tivalune.';

/**
 * Counted in UTF-16 units by slice, so an emoji can use two or more. It cuts what is typed or
 * pasted into the field; the name that the parent passes in at first is shown as it is.
 */
const longestSender = 50;

type Props = {
  user: User;
  /**
   * While a send is running, ReminderSteps passes the text that went out instead of the current
   * one, so the preview does not change under the user.
   */
  message: ReadyMessage;
  occasion: string;
  sender: string;
  onSenderChange: (sender: string) => void;
  /**
   * Blocks Send, Back, Change and the Escape key, so that the step cannot be left by them during a
   * send.
   */
  busy: boolean;
  error: string;
  onSend: () => void;
  onBack: () => void;
  /** The address is to be changed. */
  onChangeEmail: () => void;
};

/** Previews the e-mail before it is sent. */
export function ConfirmStep(props: Props) {
  const { user, message, occasion, sender, busy, error } = props;
  const { text, firstName, personName, recipientEmail } = message;
  const heading = useRef<HTMLHeadingElement>(null);
  const field = useRef<HTMLInputElement>(null);
  // Runs once, when the step replaces the editor. The heading has tabIndex -1 so that code can
  // focus it without adding it to the tab order.
  useEffect(() => {
    focusIfFree(heading.current);
  }, []);

  // The trimmed name is used for the subject, the preview and the check before sending, while the
  // field keeps the raw value. Otherwise a space typed between two names would vanish at once.
  const name = sender.trim();
  const isUnverified = needsEmailVerification(user);
  // A hook has to be called on each render, so the condition goes in as an argument instead of
  // standing around the call.
  useVerificationWatch(isUnverified);
  // The labels serve as React keys, so they must differ from one another. "To" is also what the
  // list below compares with to place the Change button, so renaming it here alone would lose that
  // button. Without a name, the subject is built with "..." in its place, and a user without an
  // e-mail address gets no Replies row.
  const facts = [
    ['To', personName ? `${nameForOthers(personName)} <${recipientEmail}>` : recipientEmail],
    ['Subject', greetingEmailSubject(name || '...')],
    ...(user.email ? [['Replies', `Go to you at ${user.email}`]] : []),
  ];
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the button does the same
    <div
      onKeyDown={(event) => {
        // Escape does the same as the Back button, and is ignored during a send. Stopping the
        // event keeps handlers further up from reacting to the same key press.
        if (event.key !== 'Escape' || busy) return;
        event.stopPropagation();
        props.onBack();
      }}
    >
      <h2 ref={heading} tabIndex={-1} className="font-letter text-2xl outline-none wrap-anywhere">
        {firstName ? `Send this to ${firstName}?` : 'Send this message?'}
      </h2>
      <p className="mt-2">
        This is exactly what we will email. Nothing is sent until you click Send.
      </p>
      <dl className="mt-5 grid grid-cols-[auto_1fr] gap-x-4 gap-y-1 text-sm wrap-anywhere">
        {facts.map(([label, fact]) => (
          <div key={label} className="contents">
            <dt className="text-ink-soft">{label}</dt>
            <dd className="font-medium">
              {fact}
              {label === 'To' && (
                <button
                  type="button"
                  disabled={busy}
                  onClick={props.onChangeEmail}
                  className={`-my-2 ml-2 py-2 ${TEXT_LINK_CLASS}`}
                >
                  Change
                </button>
              )}
            </dd>
          </div>
        ))}
      </dl>
      <Field
        ref={field}
        id="sender-name"
        className="mt-5"
        label="Your name (shown as the sender)"
        autoComplete="name"
        value={sender}
        onChange={(event) => props.onSenderChange(event.target.value.slice(0, longestSender))}
      />
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset is for fields */}
      <div role="group" aria-label="Email preview" className="mt-5">
        <GreetingEmailPreview sender={name} text={text.trim()} occasion={occasion} />
      </div>
      <div
        ref={bottomBar}
        className="bottom-bar paper z-10 -mx-6 mt-6 -mb-6 grid gap-3 rounded-b-card border-t border-line px-6 py-4 sm:-mx-9 sm:-mb-9 sm:px-9 sm:py-6"
      >
        <Message tone="warning">{isUnverified && verifyFirst}</Message>
        <Message tone="error">{error}</Message>
        <div className="flex flex-wrap gap-3">
          <Button
            disabled={busy || !text.trim() || !name || isUnverified}
            className={LARGE_PRIMARY_BUTTON_CLASS}
            onClick={props.onSend}
          >
            {busy ? 'Sending…' : 'Send'}
          </Button>
          <Button
            disabled={busy}
            className={`${SECONDARY_BUTTON_CLASS} min-h-13 max-sm:w-full`}
            onClick={props.onBack}
          >
            Back to the message
          </Button>
        </div>
        {!name && (
          <p className="text-sm text-ink-soft">
            {/* On phones, the bar can cover the field. */}
            <button
              type="button"
              onClick={() => field.current?.focus()}
              className={TEXT_LINK_CLASS}
            >
              Add your name
            </button>{' '}
            so {firstName ? `${firstName} knows` : 'they know'} who it is from.
          </p>
        )}
      </div>
    </div>
  );
}
