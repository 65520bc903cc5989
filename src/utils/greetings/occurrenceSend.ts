import { DAY, type DateKey, toMillis } from '#rules/civilDate.ts';
import { reservationKeyFor } from '#rules/messages/readyOccurrence.ts';
import { textOf } from '#rules/untrusted.ts';

/** The backend's log entry for each message that it e-mails for a user. */
export type GreetingEmailLog = {
  [field in
    | 'to'
    | 'greetingId'
    | 'shareId'
    | 'sendReservationKey'
    | 'createdAt'
    | 'status']?: unknown;
};

/** The message e-mailed for one occurrence of a date; unknown fields are empty strings. */
export type OccurrenceSend = {
  to: string;
  /** ISO string. */
  at: string | null;
  greetingId: string;
  shareId: string;
  /** It could not be delivered, so that it may be sent again. */
  failed: boolean;
};

const isDateKey = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text);
const timeOf = ({ createdAt }: GreetingEmailLog) => toMillis(createdAt);

/** Where the key doesn't end in a date, the timestamp tells which occurrence it was for. */
function isAround(entry: GreetingEmailLog, dateKey: DateKey): boolean {
  const day = Date.parse(dateKey);
  const time = timeOf(entry);
  return time !== null && time >= day - 60 * DAY && time < day + 2 * DAY;
}

/** Finds the newest message that was mailed for an occurrence, or one that failed if all did. */
export function findOccurrenceSend(
  entries: readonly GreetingEmailLog[],
  { eventId, dateKey }: { eventId: string; dateKey: DateKey },
): OccurrenceSend | null {
  if (!eventId || !isDateKey(dateKey)) return null;
  const start = reservationKeyFor(eventId, '');
  const isSend = (entry: GreetingEmailLog) => {
    const key = textOf(entry.sendReservationKey);
    const end = key.slice(start.length);
    return key.startsWith(start) && (isDateKey(end) ? end === dateKey : isAround(entry, dateKey));
  };
  const sends = entries.filter(isSend).toSorted((a, b) => (timeOf(b) ?? 0) - (timeOf(a) ?? 0));
  const newest = sends.find(({ status }) => status !== 'failed') ?? sends[0];
  if (!newest) return null;
  const time = timeOf(newest);
  return {
    to: textOf(newest.to),
    at: time === null ? null : new Date(time).toISOString(),
    greetingId: textOf(newest.greetingId),
    shareId: textOf(newest.shareId),
    failed: newest.status === 'failed',
  };
}
