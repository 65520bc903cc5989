import { DAY, type DateKey, dateKey as keyOf } from '#rules/civilDate.ts';
import { withoutTexts } from '#rules/messages/readyMessage.ts';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { isRecord, recordOf } from '#rules/untrusted.ts';
import { readDate } from '../dates.ts';
import type { Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';

type Changes = ReturnType<Documents['batch']>;
type Occurrence = { eventId: string; dateKey: DateKey };

/** Sends are kept for about a year after their occurrence. */
const keptFor = 400 * DAY;

const storedSends = (date?: Data): Data => (isRecord(date?.sends) ? date.sends : {});

/** Stores with a date what was sent for one of its occurrences, in place of its texts for it. */
export function noteSend(
  changes: Changes,
  { eventId, date, dateKey }: Occurrence & { date: Data },
  send: Omit<MessageSend, 'dateKey'>,
) {
  const oldest = keyOf(Date.parse(send.at) - keptFor);
  const kept = Object.entries(storedSends(date)).filter(([day]) => day >= oldest);
  const sends = { ...Object.fromEntries(kept), [dateKey]: send };
  changes.update(`events/${eventId}`, { sends, ...withoutTexts(readDate(date), dateKey) });
}

/** Notes what became of an e-mail, unless another message has been sent since. */
export function noteOutcome(
  documents: Documents,
  changes: Changes,
  { eventId, dateKey }: Occurrence,
  { shareId, status }: { shareId: unknown; status: 'sent' | 'failed' },
) {
  const send = recordOf(storedSends(documents.get(`events/${eventId}`))[dateKey]);
  if (send.shareId !== shareId) return;
  const sends = { [dateKey]: { status, isWaiting: false } };
  changes.set(`events/${eventId}`, { sends }, { merge: true });
}
