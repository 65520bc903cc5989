import { useEffect, useRef } from 'react';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { SentMessage } from './ReminderSteps.tsx';
import { useSentText } from './useSentText.ts';

const day = new Intl.DateTimeFormat('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

type Props = { uid: string; sent: SentMessage; ready: ReadyMessage };

/** Shown once a message has been sent for this occurrence. */
export function SentStep({ uid, sent, ready }: Props) {
  const { to, at } = sent;
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    focusIfFree(heading.current);
  }, []);
  const found = useSentText(uid, sent);
  const text = sent.text ?? found;
  return (
    <div role="status">
      <h2 ref={heading} tabIndex={-1} className="font-letter text-2xl outline-none wrap-anywhere">
        {ready.firstName ? `Sent to ${ready.firstName}` : 'Sent'}
      </h2>
      <p className="mt-2 wrap-anywhere">
        We emailed your message to {to || ready.recipientEmail}
        {at && ` on ${day.format(new Date(at))}`}.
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
    </div>
  );
}
