import { DAY, type DateKey, dateKey as keyOf } from '#rules/civilDate.ts';
import { withoutTexts } from '#rules/messages/readyMessage.ts';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { isRecord, recordOf } from '#rules/untrusted.ts';
import { readDate } from '../dates.ts';
import type { Batch, Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';

type Occurrence = { eventId: string; dateKey: DateKey };

/** Sends are kept for about a year after their occurrence. */
const keptFor = 400 * DAY;

const storedSends = ({ sends }: Data): Data => (isRecord(sends) ? sends : {});

/** Stores with a date what was sent for one of its occurrences, in place of its texts for it. */
export function noteSend(
  changes: Batch,
  { eventId, date, dateKey }: Occurrence & { date: Data },
  send: Omit<MessageSend, 'dateKey'>,
) {
  const oldest = keyOf(Date.parse(send.at) - keptFor);
  const kept = Object.entries(storedSends(date)).filter(([day]) => day >= oldest);
  const sends = { ...Object.fromEntries(kept), [dateKey]: send };
  changes.update(`events/${eventId}`, { sends, ...withoutTexts(readDate(date), dateKey) });
}

/**
 * Notes what became of an e-mail wherever its date's sends are kept: a merge copies them to another
 * date, and the trash keeps them with the person. One that was replaced by a newer send isn't there.
 */
export function noteOutcome(
  documents: Documents,
  changes: Batch,
  { userId, dateKey, shareId }: { userId: string; dateKey: DateKey; shareId: unknown },
  status: 'sent' | 'failed',
) {
  const outcome = { sends: { [dateKey]: { status, isWaiting: false } } };
  const hasSend = (date: Data) => recordOf(storedSends(date)[dateKey]).shareId === shareId;
  for (const { id, data } of documents.list('events', { userId })) {
    if (hasSend(data)) changes.set(`events/${id}`, outcome, { merge: true });
  }
  for (const { id, data } of documents.list('contacts', { userId, status: 'deleted' })) {
    if (isRecord(data.trashedEvent) && hasSend(data.trashedEvent)) {
      changes.set(`contacts/${id}`, { trashedEvent: outcome }, { merge: true });
    }
  }
}
