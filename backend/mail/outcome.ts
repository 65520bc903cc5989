import { isRecord } from '#rules/untrusted.ts';
import { noteOutcome } from '../greetings/dateSends.ts';
import { deliveryChanges } from '../greetings/delivery.ts';
import { outcomeFields } from '../reminders/sendReminder.ts';
import type { Services } from '../services.ts';

/**
 * The writes that tell a user what became of a mail: a greeting's delivery status, or whether their
 * own address is bouncing and a date's reminder was sent. Without an `error`, it was accepted. One
 * that `isExpired` never left, which says nothing about the address.
 */
export function outcomeChanges(
  { documents, clock }: Pick<Services, 'documents' | 'clock'>,
  uuid: string,
  error?: string,
  { isExpired = false } = {},
) {
  const changes = documents.batch();
  const log = documents.get(`emailLogs/${uuid}`);
  if (!log) return changes;
  const now = new Date(clock());
  if (error) changes.update(`emailLogs/${uuid}`, { status: 'failed', error });

  const user = `users/${log.userId}`;
  if (log.type === 'greeting_email') {
    const { dateKey, shareId } = log;
    if (typeof dateKey === 'string') {
      const sent = { userId: String(log.userId), dateKey, shareId };
      noteOutcome(documents, changes, sent, error ? 'failed' : 'sent');
    }
    const path = `${user}/greetings/${log.greetingId}`;
    const greeting = documents.get(path);
    // A greeting that was sent again since shows what becomes of the newer mail.
    if (!greeting || greeting.providerMessageId !== log.providerMessageId) return changes;
    return changes.update(path, deliveryChanges(error ? 'bounced' : 'delivered', greeting, now));
  }

  const { reminder } = log;
  if (typeof reminder === 'string' && documents.get(reminder)) {
    changes.update(reminder, outcomeFields(now, !error));
  }
  if (isExpired) return changes;
  const known = documents.get(user)?.emailDelivery;
  const wasBouncing = isRecord(known) && known.status === 'bouncing';
  if (!error && !wasBouncing) return changes;
  const emailDelivery = { status: error ? 'bouncing' : 'ok', updatedAt: now };
  return changes.set(user, { emailDelivery }, { merge: true });
}
