import { useEffect, useRef } from 'react';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { useSentText } from './useSentText.ts';

const day = new Intl.DateTimeFormat('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

type Props = {
  uid: string;
  ready: ReadyMessage;
  /** What the date says was sent. */
  send?: MessageSend;
  /** What was just sent from this page. */
  sentNow?: { to: string; text: string };
  /** E-mails a message although one was marked as sent. */
  onEmail: () => void;
};

/** Shown once a message has been sent for this occurrence. */
export function SentStep({ uid, ready, send, sentNow, onEmail }: Props) {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    focusIfFree(heading.current);
  }, []);
  const found = useSentText(uid, send);
  const text = sentNow?.text || found;
  const on = send?.at ? ` on ${day.format(new Date(send.at))}` : '';
  const isMarked = send?.status === 'marked';
  // Only the date says whether the mail server has taken the e-mail.
  const isWaiting = send?.isWaiting ?? true;
  const to = send?.to || sentNow?.to || ready.recipientEmail;
  return (
    <div role="status">
      <h2 ref={heading} tabIndex={-1} className="font-letter text-2xl outline-none wrap-anywhere">
        {isWaiting ? 'On its way' : 'Sent'}
        {ready.firstName && ` to ${ready.firstName}`}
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
