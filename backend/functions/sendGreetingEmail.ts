import { randomBytes, randomUUID } from 'node:crypto';
import { isValidContactEmail, normalizeContactEmail } from '#rules/contactEmail.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/readyMessage.ts';
import { readyOccurrence, reservationKeyFor } from '#rules/readyOccurrence.ts';
import { isEntityId, oneSpaced } from '#rules/textForms.ts';
import { CallError, type CloudFunction, signedIn } from '../callable.ts';
import { readDate } from '../dates.ts';
import type { Data } from '../documents/plain.ts';
import { acceptedFields } from '../greetings/delivery.ts';
import { greetingMail } from '../greetings/greetingMail.ts';
import { greetingLinks } from '../greetings/links.ts';
import { mailWishesOf } from '../profile.ts';
import type { Services } from '../services.ts';
import type { Fields } from '../web/http.ts';

type Sending = {
  greetingId: string;
  /** The greeting as the user has saved it; a reminder's message becomes one by being sent. */
  saved?: Data;
  eventId?: string;
  /** Names the occurrence that the message is for: it gets one message only. */
  reservationKey?: string;
};

const longestName = 100;
const idOf = (value: unknown) => (typeof value === 'string' && isEntityId(value) ? value : '');

function readMessage({
  recipientEmail,
  recipientName,
  senderName,
  greetingText,
  occasion,
}: Fields) {
  const to = normalizeContactEmail(String(recipientEmail ?? ''));
  const text = String(greetingText ?? '').trim();
  const sender = oneSpaced(senderName).slice(0, longestName);
  if (!isValidContactEmail(to)) {
    throw new CallError('invalid-argument', 'Check the email address, then send it again.');
  }
  if (!text || !sender || text.length > READY_MESSAGE_MAX_LENGTH) {
    throw new CallError(
      'invalid-argument',
      'A message needs words, 5000 letters at most, and your name.',
    );
  }
  return { to, text, sender, recipient: oneSpaced(recipientName), occasion: oneSpaced(occasion) };
}

/** A greeting of the user's, which may be for a date. */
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

/** A message for an occurrence of a date, as the reminder page has it. */
function reminderMessage({ documents }: Services, uid: string, data: Fields): Sending {
  const eventId = idOf(data.eventId);
  if (!eventId || documents.get(`events/${eventId}`)?.userId !== uid) {
    throw new CallError('not-found', 'This date was not found.');
  }
  const reservationKey = String(data.idempotencyKey);
  const dateKey = reservationKey.slice(-10);
  if (
    !/^\d{4}-\d\d-\d\d$/.test(dateKey) ||
    reservationKey !== reservationKeyFor(eventId, dateKey)
  ) {
    throw new CallError('invalid-argument', 'Say which day the message is for.');
  }
  return { greetingId: randomUUID(), eventId, reservationKey };
}

/**
 * Mails a user's message to its recipient. The mail, its entry in the log and the greeting are
 * written together or not at all, so a date gets one message however often it is asked for.
 */
const sendGreetingEmail: CloudFunction = ({ caller, data, ...services }) => {
  const { uid, email, emailVerified } = signedIn(caller);
  if (!emailVerified)
    throw new CallError('failed-precondition', 'Verify your email address first.');
  const { documents, mail, unsubscribes, clock, webOrigin } = services;
  const { to, text, sender, recipient, occasion } = readMessage(data);
  const sending = data.greetingId
    ? savedGreeting(services, uid, idOf(data.greetingId))
    : reminderMessage(services, uid, data);
  const { greetingId, saved, eventId, reservationKey: sendReservationKey } = sending;

  const isRepeat = saved?.deliveryMethod === 'email';
  if (sendReservationKey && !isRepeat) {
    const sent = documents.list('emailLogs', { userId: uid, sendReservationKey });
    if (sent.length > 0) throw new CallError('already-exists', 'This message was already sent.');
  }
  const unsubscribeKey = unsubscribes.keyOf(to);
  if (unsubscribes.has(unsubscribeKey)) {
    const error = `${to} gets no messages through Tivalune any more, so yours was not sent.`;
    return { success: false, error };
  }

  const now = new Date(clock());
  const isTracked = saved !== undefined;
  const shareId = randomBytes(16).toString('hex');
  const delivery = { ...acceptedFields(to, now, isTracked), sendReservationKey };
  const path = `users/${uid}/greetings/${greetingId}`;
  const changes = documents.batch();
  if (saved) changes.update(path, delivery);
  else {
    const words = { recipient, occasion, style: '', additionalContext: '', text };
    changes.set(path, { ...words, eventId, createdAt: now, ...delivery });
  }
  changes
    .set(`sharedGreetings/${shareId}`, {
      userId: uid,
      greetingId,
      greetingText: text,
      recipientName: recipient,
      senderName: sender,
      occasion,
      createdAt: now,
    })
    .set(`emailLogs/${randomUUID()}`, {
      userId: uid,
      type: 'greeting_email',
      to,
      greetingId,
      shareId,
      sendReservationKey,
      createdAt: now,
    })
    .commit(() => {
      const links = greetingLinks(webOrigin, { shareId, unsubscribeKey, isTracked });
      mail.send(greetingMail({ to, replyTo: email, sender, text, ...links }));
    });
  return { success: true };
};

export default sendGreetingEmail;
