/*
 * Confirms that the message for an occurrence was sent, is on its way or was marked as sent, and
 * shows its text where that is known. The wording depends on `send`, while the text comes from
 * `useSentText` or, until that has one, from the `text` prop. A message that was only marked as
 * sent also gets a button that calls `onEmail`.
 */
import { useEffect, useRef } from 'react';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { useSentText } from './useSentText.ts';

const day = new Intl.DateTimeFormat('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

type Props = {
  uid: string;
  firstName: string;
  send: MessageSend;
  /** The text, if it was just sent from this page. */
  text?: string;
  /** E-mails a message although one was marked as sent. */
  onEmail: () => void;
};

/** Shown once a message has been sent for this occurrence. */
export function SentStep({ uid, firstName, send, text: sentText, onEmail }: Props) {
  const heading = useRef<HTMLHeadingElement>(null);
  // The empty list runs this once, after mounting, so later changes of `send` don't ask for the
  // focus again. The heading can take it because of its `tabIndex` of -1.
  useEffect(() => {
    focusIfFree(heading.current);
  }, []);
  const found = useSentText(uid, send);
  // `||` rather than `??`, because the hook returns an empty string until it has found the text.
  const text = found || sentText;
  const { at, to, isWaiting } = send;
  const on = at && ` on ${day.format(new Date(at))}`;
  const isMarked = send.status === 'marked';
  return (
    <div role="status">
      <h2 ref={heading} tabIndex={-1} className="font-letter text-2xl outline-none wrap-anywhere">
        {isWaiting ? 'On its way' : 'Sent'}
        {firstName && ` to ${firstName}`}
      </h2>
      <p className="mt-2 wrap-anywhere">
        {isMarked
          ? `You marked your message as sent${on}.`
          : isWaiting
            ? `We're emailing your message to ${to}.`
            : `We emailed your message to ${to}${on}.`}
      </p>
      {text && (
        <figure className="mt-6">
          <figcaption className="text-sm text-ink-soft">The message you sent</figcaption>
          <p
            dir="auto"
            className="mt-2 rounded-control bg-mist p-4 font-letter text-lg whitespace-pre-wrap wrap-anywhere"
          >
            {text}
          </p>
        </figure>
      )}
      {isMarked && (
        <button type="button" className={`${SECONDARY_BUTTON_CLASS} mt-6`} onClick={onEmail}>
          Send one by email, too
        </button>
      )}
    </div>
  );
}
