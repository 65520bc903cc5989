import { DAY, type DateKey, dateKey as keyOf } from '#rules/civilDate.ts';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { isRecord, recordOf } from '#rules/untrusted.ts';
import type { Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';

type Changes = ReturnType<Documents['batch']>;
type Occurrence = { eventId: string; dateKey: DateKey };

/** Sends are kept for about a year after their occurrence. */
const keptFor = 400 * DAY;

function sendsOf(documents: Documents, eventId: string): Data {
  const sends = documents.get(`events/${eventId}`)?.sends;
  return isRecord(sends) ? sends : {};
}

/** Stores with a date what was sent for one of its occurrences. */
export function noteSend(
  documents: Documents,
  changes: Changes,
  { eventId, dateKey }: Occurrence,
  send: Omit<MessageSend, 'dateKey'>,
) {
  const earlier = sendsOf(documents, eventId);
  const oldest = keyOf(Date.parse(send.at) - keptFor);
  const kept = Object.entries(earlier).filter(([day]) => day >= oldest);
  const sends = { ...Object.fromEntries(kept), [dateKey]: send };
  changes.update(`events/${eventId}`, { sends });
}

/** Notes what became of an e-mail, unless another message has been sent since. */
export function noteOutcome(
  documents: Documents,
  changes: Changes,
  { eventId, dateKey }: Occurrence,
  { shareId, status }: { shareId: unknown; status: 'sent' | 'failed' },
) {
  if (recordOf(sendsOf(documents, eventId)[dateKey]).shareId !== shareId) return;
  const sends = { [dateKey]: { status, isWaiting: false } };
  changes.set(`events/${eventId}`, { sends }, { merge: true });
}
