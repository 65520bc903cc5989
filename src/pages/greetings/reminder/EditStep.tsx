/*
 * Lets the user change the ready message and then copy it or move on to sending it. The text lives
 * in the parent: typing goes up through onChange and returns in the message prop. Without a
 * recipient address there is no Send button, and RecipientEmailForm is shown to ask for one. While
 * a known address is being corrected, the Send button submits that form instead of calling onSend,
 * so the address is saved before the parent goes on.
 */
import { Check, Copy, Send } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { READY_MESSAGE_MAX_LENGTH, type ReadyMessage } from '#rules/messages/readyMessage.ts';
import { Button } from '../../../components/ui/Button.tsx';
import { CharactersLeftNote } from '../../../components/ui/CharactersLeftNote.tsx';
import { FieldFrame } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useCopy } from '../../../hooks/useCopy.ts';
import { useTextHeight } from '../../../hooks/useTextHeight.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { EditorLink } from './EditorLink.tsx';
import { RecipientEmailForm, recipientFormId } from './RecipientEmailForm.tsx';

type Props = {
  uid: string;
  reminder: LoadedReminder;
  message: ReadyMessage;
  /**
   * What the link to the reminder asked for, such as "copy" or "send". It affects which button
   * stands out and whether the address is asked for, whereas focus can change later as the user
   * moves between steps.
   */
  action: string;
  /** What is focused first: the message ("edit"), the "copy" or "send" button, or the "email" field. */
  focus: string;
  /** The result of saving the message for the reminder e-mail. */
  notice: string;
  /** The recipient's e-mail address was saved during this visit. */
  isEmailNew: boolean;
  /** A message to the recipient's address could not be delivered. */
  isEmailWrong: boolean;
  onChange: (text: string) => void;
  /** The user has entered or left the message box. */
  onTyping: (isTyping: boolean) => void;
  /**
   * Gets the address that the form has saved. If one was being corrected, ReminderSteps then opens
   * the confirm step by itself.
   */
  onEmailSaved: (email: string) => void;
  /**
   * Reached when the address is not open for correction. It leads to the confirm step; nothing is
   * sent from here.
   */
  onSend: () => void;
};

/**
 * The icons are hidden from screen readers because the buttons that hold them have their own text.
 */
const icon = { className: 'size-5 shrink-0', strokeWidth: 1.75, 'aria-hidden': true };
const LARGE_SECONDARY_BUTTON_CLASS = `${SECONDARY_BUTTON_CLASS} min-h-13 max-sm:w-full`;

/** The message, to change, copy or send. */
export function EditStep(props: Props) {
  const { uid, reminder, message, action, focus, notice, isEmailNew } = props;
  const { text, source, firstName, recipientEmail } = message;
  const [copied, copyText] = useCopy(2500);
  /** What the clipboard got: empty if copying failed. */
  const [clipboard, setClipboard] = useState<string>();
  const box = useRef<HTMLTextAreaElement>(null);
  useTextHeight(box);
  const copyButton = useRef<HTMLButtonElement>(null);
  const sendButton = useRef<HTMLButtonElement>(null);

  // Also runs when the step is mounted again after the confirm step, with the focus that the
  // parent chose for the way back. The value "email" has no branch here, since RecipientEmailForm
  // focuses its own field.
  useEffect(() => {
    // Without an address the Send button is not rendered and its ref is null, so the focus goes to
    // the copy button.
    if (focus === 'send') focusIfFree(sendButton.current ?? copyButton.current);
    if (focus === 'copy') focusIfFree(copyButton.current);
    if (focus === 'edit' && focusIfFree(box.current)) {
      // Puts the cursor behind the last character, so that typing continues the message. It is
      // skipped if the box did not get the focus.
      box.current?.setSelectionRange(box.current.value.length, box.current.value.length);
    }
  }, [focus]);
  useEffect(() => {
    // The Send button may appear in the same render that sets isEmailNew. Effects run after that
    // render is on the page, so the ref is already filled.
    if (isEmailNew) focusIfFree(sendButton.current);
  }, [isEmailNew]);

  async function copy() {
    const worked = await copyText(text.trim());
    // Three cases are told apart: undefined before the first try, empty after a failure, and
    // otherwise the copied text. A success cannot store an empty text, because the button is
    // disabled then. The copied text is compared with the current one below, so after copying "Hi"
    // and typing "Hi!" the hint to paste it disappears.
    setClipboard(worked ? text.trim() : '');
  }

  // Spaces and line breaks alone count as empty and disable both buttons.
  const isEmpty = text.trim() === '';
  /** The address is open for correction: then Send saves it first. */
  const isCorrecting = recipientEmail !== '' && (props.isEmailWrong || focus === 'email');
  // Decides which button is the primary one. Without an address it is Copy. With an address it is
  // Send, unless the link asked for "copy"; an address saved during this visit brings Send to the
  // front even then.
  const copyFirst = !recipientEmail || (action === 'copy' && !isEmailNew);
  const label = source === 'draft' ? 'Your saved draft' : 'Your message';
  // An empty first name gives an empty string here, leaving the label as "Your message". With the
  // name Ann it becomes "Your message to Ann", or "Your saved draft for Ann" for a draft.
  const addressee = firstName && ` ${source === 'draft' ? 'for' : 'to'} ${firstName}`;
  return (
    <>
      {reminder.heading.note && <p className="mb-5">{reminder.heading.note}</p>}
      <FieldFrame
        id="ready-message"
        label={label + addressee}
        hint="Change anything you like before you send or copy it."
      >
        {(frame) => (
          <>
            <textarea
              {...frame}
              aria-describedby={`${frame['aria-describedby']} ready-message-left`}
              ref={box}
              dir="auto"
              rows={5}
              maxLength={READY_MESSAGE_MAX_LENGTH}
              value={text}
              onChange={(event) => props.onChange(event.target.value)}
              onFocus={() => props.onTyping(true)}
              onBlur={() => props.onTyping(false)}
              className={`${frame.className} field-sizing-content min-h-44 resize-none p-4 font-letter text-lg`}
            />
            <CharactersLeftNote
              id="ready-message-left"
              value={text}
              max={READY_MESSAGE_MAX_LENGTH}
            />
          </>
        )}
      </FieldFrame>
      <p role="status" className="mt-3 text-sm font-medium empty:hidden">
        {notice}
      </p>
      <div className="mt-5 flex flex-wrap items-center gap-3">
        {recipientEmail && (
          <Button
            ref={sendButton}
            disabled={isEmpty}
            className={copyFirst ? LARGE_SECONDARY_BUTTON_CLASS : LARGE_PRIMARY_BUTTON_CLASS}
            {...(isCorrecting
              ? { type: 'submit', form: recipientFormId }
              : { onClick: props.onSend })}
          >
            <Send {...icon} />
            {firstName ? `Send to ${firstName}` : 'Send'}
          </Button>
        )}
        <Button
          ref={copyButton}
          disabled={isEmpty}
          className={
            copyFirst ? `${LARGE_PRIMARY_BUTTON_CLASS} order-first` : LARGE_SECONDARY_BUTTON_CLASS
          }
          onClick={copy}
        >
          {copied ? <Check {...icon} /> : <Copy {...icon} />}
          {copied ? 'Copied' : 'Copy message'}
        </Button>
      </div>
      <p role="status" className="text-sm font-medium not-empty:mt-3">
        {copied && <span className="sr-only">Message copied. </span>}
        {clipboard === ''
          ? 'Copying did not work here. Select the message above and copy it yourself.'
          : clipboard === text.trim() && 'Now paste it into a text.'}
      </p>
      <EditorLink reminder={reminder} className={`${LINK_CLASS} mt-2`}>
        Change style
      </EditorLink>
      {(!recipientEmail || isCorrecting) && (
        <RecipientEmailForm
          uid={uid}
          event={reminder.event}
          firstName={firstName}
          known={recipientEmail}
          isAsked={focus === 'email' || (action === 'send' && !recipientEmail)}
          onSaved={props.onEmailSaved}
        />
      )}
      {isEmailNew && (
        <Message tone="success" className="mt-5">
          Email saved. Nothing is sent until you click Send.
        </Message>
      )}
    </>
  );
}
