import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { readyOccurrence, reservationKeyFor } from '#rules/messages/readyOccurrence.ts';
import { isEntityId, oneSpaced } from '#rules/textForms.ts';
import { isAddress } from '../accounts/address.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { readDate } from '../dates.ts';
import type { Data } from '../documents/plain.ts';
import { acceptedFields } from '../greetings/delivery.ts';
import { greetingMail } from '../greetings/greetingMail.ts';
import { greetingLinks } from '../greetings/links.ts';
import { checkSendLimits } from '../greetings/sendLimits.ts';
import { addSharedGreeting } from '../greetings/share.ts';
import { mailWishesOf } from '../profile.ts';
import type { Services } from '../services.ts';

const longestName = 100;
const incomplete = 'A message needs words, 5000 letters at most, and your name.';

const input = z.object({
  recipientEmail: z
    .string()
    .transform(normalizeContactEmail)
    .refine(isAddress, 'Check the email address, then send it again.'),
  recipientName: z.string().transform(oneSpaced),
  senderName: z
    .string()
    .trim()
    .min(1, incomplete)
    .transform((name) => oneSpaced(name).slice(0, longestName)),
  greetingText: z.string().trim().min(1, incomplete).max(READY_MESSAGE_MAX_LENGTH, incomplete),
  occasion: z.string().transform(oneSpaced),
  greetingId: z.string().optional(),
  eventId: z.string().optional(),
  idempotencyKey: z.string().max(400).optional(),
});

type Sending = {
  greetingId?: string;
  /** The stored greeting. A message sent from the reminder page has none yet. */
  saved?: Data;
  eventId?: string;
  /** Identifies the occurrence that the message is for, which gets only one. */
  reservationKey?: string;
};

const idOf = (value: unknown) => (typeof value === 'string' && isEntityId(value) ? value : '');

/** Sending one of the user's saved greetings, which may belong to a date. */
function savedGreeting({ documents, clock }: Services, uid: string, greetingId: string): Sending {
  const saved = greetingId && documents.get(`users/${uid}/greetings/${greetingId}`);
  if (!saved) throw new CallError('not-found', 'This message was not found.');
  const eventId = idOf(saved.eventId);
  const date = eventId ? documents.get(`events/${eventId}`) : undefined;
  if (date?.userId !== uid) return { greetingId, saved };
  const { timeZone } = mailWishesOf(documents, uid);
  const { dateKey } = readyOccurrence(readDate(date), { now: clock(), timeZone });
  return { greetingId, saved, reservationKey: reservationKeyFor(eventId, dateKey) };
}

/** Sending from the reminder page, for one occurrence of a date. */
function reminderMessage(
  { documents }: Services,
  uid: string,
  data: z.output<typeof input>,
): Sending {
  const eventId = idOf(data.eventId);
  if (!eventId || documents.get(`events/${eventId}`)?.userId !== uid) {
    throw new CallError('not-found', 'This date was not found.');
  }
  const reservationKey = data.idempotencyKey ?? '';
  const dateKey = reservationKey.slice(-10);
  if (
    !/^\d{4}-\d\d-\d\d$/.test(dateKey) ||
    reservationKey !== reservationKeyFor(eventId, dateKey)
  ) {
    throw new CallError('invalid-argument', 'Say which day the message is for.');
  }
  return { eventId, reservationKey };
}

/**
 * E-mails a user's message to its recipient. The e-mail, its log entry and the greeting are written
 * in one transaction, so repeated calls send only one message per occurrence. One that could not be
 * delivered doesn't count.
 */
export default cloudFunction('sendGreetingEmail', input, (call) => {
  const { caller, data, documents, mail, unsubscribes, clock, webOrigin } = call;
  const { uid, email, emailVerified } = signedIn(caller);
  if (!emailVerified)
    throw new CallError('failed-precondition', 'Verify your email address first.');
  const { recipientEmail: to, recipientName: recipient, senderName: sender } = data;
  const { greetingText: text, occasion } = data;
  const sending = data.greetingId
    ? savedGreeting(call, uid, idOf(data.greetingId))
    : reminderMessage(call, uid, data);
  const { saved, eventId, reservationKey: sendReservationKey } = sending;
  const { idempotencyKey } = data;
  const isRepeat = saved?.deliveryMethod === 'email' && saved.deliveryStatus !== 'bounced';

  // The retry of a send whose answer was lost: the e-mail is already on its way.
  const isRetry = idempotencyKey && saved?.idempotencyKey === idempotencyKey && saved.sentTo === to;
  if (isRepeat && isRetry) return { success: true };

  const tries = sendReservationKey
    ? documents.list('emailLogs', { userId: uid, sendReservationKey })
    : [];
  if (!isRepeat && tries.some(({ data }) => data.status !== 'failed')) {
    throw new CallError('already-exists', 'This message was already sent.');
  }
  // A message from the reminder page takes the place of the one that failed.
  const greetingId = sending.greetingId ?? (idOf(tries[0]?.data.greetingId) || randomUUID());
  const error = unsubscribes.objectionOf(to);
  if (error) return { success: false, error };
  const alongside = checkSendLimits(call, uid, to);

  const now = new Date(clock());
  const isTracked = saved !== undefined;
  const providerMessageId = randomUUID();
  const delivery = {
    ...acceptedFields(to, now, isTracked),
    providerMessageId,
    sendReservationKey,
    idempotencyKey,
  };
  const path = `users/${uid}/greetings/${greetingId}`;
  const changes = documents.batch();
  if (saved) changes.update(path, delivery);
  else {
    const words = { recipient, occasion, style: '', additionalContext: '', text };
    changes.set(path, { ...words, eventId, createdAt: now, ...delivery });
  }
  const shareId = addSharedGreeting(changes, {
    userId: uid,
    greetingId,
    greetingText: text,
    recipientName: recipient,
    senderName: sender,
    occasion,
    createdAt: now,
  });
  const unsubscribeKey = unsubscribes.keyOf(to);
  const links = greetingLinks(webOrigin, { shareId, unsubscribeKey, isTracked });
  const ids = { greetingId, shareId, sendReservationKey, providerMessageId };
  const log = { userId: uid, type: 'greeting_email', ...ids };
  mail.send(greetingMail({ to, replyTo: email, sender, text, occasion, ...links }), {
    log,
    changes,
    alongside,
  });
  return { success: true };
});
