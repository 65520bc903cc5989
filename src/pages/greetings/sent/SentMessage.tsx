/*
 * Renders one e-mailed message as a row: recipient, status badge, a preview of the text, a line of
 * facts and, once it was opened, a timeline. Both lines are built as arrays in which a false entry
 * stands for a detail that doesn't apply and is dropped before rendering. Times pass through
 * `firstTime` or `sentTime`, and one that can't be read becomes `unknown` or leaves its detail
 * out.
 */
import { DAY, HOUR, MINUTE } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { greetingLanguageLabel } from '#rules/messages/greetingOptions.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { counted } from '#rules/textForms.ts';
import { SendStatusBadge } from '../../../components/greetings/SendStatusBadge.tsx';
import { dateKeyInZone } from '../../../utils/dates/occasionCountdown.ts';
import type { Greeting } from '../../../utils/greetings/savedGreetings.ts';
import {
  emailSendStatus,
  firstTime,
  sentTime,
  trackingOf,
} from '../../../utils/greetings/sendStatus.ts';

const unknown = '(date unknown)';
const exactTime = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: 'numeric',
  year: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
});
/**
 * Checks for undefined rather than for a falsy value, so a time of 0 is still formatted.
 */
const exactly = (value: unknown) => {
  const time = firstTime(value);
  return time === undefined ? unknown : exactTime.format(time);
};

/**
 * Largest unit first, because `ago` takes the first one that fits. In another order, 26 hours
 * could read as `26h ago` instead of `1d ago`.
 */
const ages = [
  { unit: 'd', length: DAY },
  { unit: 'h', length: HOUR },
  { unit: 'm', length: MINUTE },
];

/** Oct 8; with its year if that is another one. */
function shortDay(time: number): string {
  const isThisYear = new Date(time).getFullYear() === new Date().getFullYear();
  return formatDateKey(dateKeyInZone(time), isThisYear ? 'shortMonthDay' : 'short');
}

/**
 * Rounds down to whole units, so 90 minutes give `1h ago`. Below a minute no unit fits, nor does
 * one for a time ahead of this device's clock, and both read `just now`.
 */
function ago(time: number): string {
  const age = Date.now() - time;
  const found = ages.find(({ length }) => age >= length);
  return found ? `${Math.floor(age / found.length)}${found.unit} ago` : 'just now';
}

/** A sent message with its delivery details. */
export function SentMessage({ send }: { send: Greeting }) {
  const { opens, clicks, firstOpenedAt, lastOpenedAt, firstClickedAt } = trackingOf(send);
  const sent = sentTime(send);
  const status = emailSendStatus(send);
  // The verb must suit the status, since the same date follows it in each case: a failed send was
  // only tried, and a queued one has not gone out yet.
  const done = status === 'failed' ? 'Tried' : status === 'queued' ? 'On its way since' : 'Sent';
  const lastOpened = firstTime(lastOpenedAt);
  const facts = [
    `${done} ${sent === undefined ? unknown : shortDay(sent)}`,
    occasionTypeLabel(send.occasion),
    send.language !== 'english' && greetingLanguageLabel(send.language),
    opens > 0 && counted(opens, 'open'),
    clicks > 0 && counted(clicks, 'click'),
    lastOpened !== undefined && `last opened ${ago(lastOpened)}`,
  ];
  // `Last opened` is left out if it equals the first opening, as after a single open. The times
  // are compared as `firstTime` returns them, not as the raw values. The list is shown only if
  // `opens` is above 0.
  const steps = [
    ['Sent', exactly(send.sentAt)],
    ['First opened', exactly(firstOpenedAt)],
    lastOpened !== firstTime(firstOpenedAt) && ['Last opened', exactly(lastOpenedAt)],
    Boolean(firstClickedAt) && ['Clicked', exactly(firstClickedAt)],
  ].filter((step) => step !== false);
  return (
    <div className="border-t border-line py-5">
      <div className="flex items-start justify-between gap-4">
        <div className="min-w-0 wrap-anywhere">
          <h3 className="font-letter text-lg">To: {send.recipient}</h3>
          <p className="text-sm text-ink-soft">{send.sentTo}</p>
        </div>
        <SendStatusBadge greeting={send} className="mt-1 shrink-0" />
      </div>
      <p dir="auto" className="mt-3 line-clamp-2 max-w-prose font-letter wrap-anywhere">
        {send.text}
      </p>
      <p className="mt-3 text-sm text-ink-soft">{facts.filter(Boolean).join(' · ')}</p>
      {opens > 0 && (
        <ol className="mt-1 flex flex-wrap gap-x-2 text-sm text-ink-soft">
          {steps.map(([step, time], index) => (
            <li key={step} className="max-sm:w-full">
              {index > 0 && (
                <span aria-hidden className="mr-2 max-sm:hidden">
                  →
                </span>
              )}
              {step} {time}
            </li>
          ))}
        </ol>
      )}
    </div>
  );
}
