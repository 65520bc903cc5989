import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { type DateKey, parseCivilDate, todayKey } from '#rules/civilDate.ts';
import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { dateOfMessage } from '#rules/messages/dateOfMessage.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { reservationKeyFor, sendFor } from '#rules/messages/readyOccurrence.ts';
import { isEntityId, oneSpaced } from '#rules/textForms.ts';
import { isAddress } from '../accounts/address.ts';
import { CallError, cloudFunction, newId, signedIn } from '../callable.ts';
import { readDate } from '../dates.ts';
import type { Data } from '../documents/plain.ts';
import { noteSend } from '../greetings/dateSends.ts';
import { sentFields } from '../greetings/delivery.ts';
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
  chosenMessage: z
    .object({
      text: z.string().max(READY_MESSAGE_MAX_LENGTH),
      source: z.literal('own'),
      dateKey: z.string().nullish(),
      greetingId: z.string().nullish(),
      chosenAt: z.string(),
      editId: z.string().optional(),
      shownAt: z.string().optional(),
    })
    .optional(),
  idempotencyKey: z.string().max(400).optional(),
  isRepeat: z.boolean().optional(),
});

const idOf = (value: unknown) => (typeof value === 'string' && isEntityId(value) ? value : '');

type Message = z.output<typeof input>;

type Sending = {
  greetingId: string;
  /** The stored message, unless the text was written on the reminder page. */
  saved?: Data;
  /** The message was sent before, and the user knows. */
  isRepeat?: boolean;
  /** The occurrence that the message counts for, if there is one. */
  occurrence?: {
    eventId: string;
    date: Data;
    dateKey: DateKey;
    /** It was written for this occurrence, which gets only one such message. */
    isOwn: boolean;
  };
};

const isOnItsWay = ({ deliveryMethod, deliveryStatus }: Data) =>
  deliveryMethod === 'email' && deliveryStatus !== 'bounced';

function ownDate({ documents }: Services, uid: string, eventId: string): Data | undefined {
  const date = eventId ? documents.get(`events/${eventId}`) : undefined;
  return date?.userId === uid ? date : undefined;
}

/**
 * Sending one of the user's saved messages, which may be for a date. Returns nothing for the retry of
 * a send whose answer was lost: the e-mail is already on its way.
 */
function savedMessage(services: Services, uid: string, data: Message): Sending | undefined {
  const { documents, clock } = services;
  const { idempotencyKey, recipientEmail } = data;
  const savedId = idOf(data.greetingId);
  const saved = savedId ? documents.get(`users/${uid}/greetings/${savedId}`) : undefined;
  if (!saved) throw new CallError('not-found', 'This message was not found.');
  const repeatId = newId(uid, idempotencyKey);
  const earlierTries = [saved, documents.get(`users/${uid}/greetings/${repeatId}`)].filter(
    (sent) => idempotencyKey && sent?.idempotencyKey === idempotencyKey && isOnItsWay(sent),
  );
  if (earlierTries.some((sent) => sent?.sentTo === recipientEmail)) return;

  // A try that went to a mistyped address is repeated, too.
  const isRepeat = isOnItsWay(saved) && (data.isRepeat === true || earlierTries.length > 0);
  const sending = { greetingId: isRepeat ? repeatId : savedId, saved, isRepeat };
  const today = todayKey({ now: clock(), timeZone: mailWishesOf(documents, uid).timeZone });
  const dates = documents
    .list('events', { userId: uid })
    .map(({ id, data: stored }) => ({ ...readDate(stored), id }));
  const found = dateOfMessage(saved, dates, { today, address: recipientEmail });
  if (!found) return sending;
  const { date, dateKey } = found;
  const isOwn = date.id === saved.eventId;
  return { ...sending, occurrence: { eventId: date.id, date, dateKey, isOwn } };
}

/** Sending from the reminder page, for the occurrence that it shows. */
function reminderMessage(services: Services, uid: string, data: Message): Sending {
  const eventId = idOf(data.eventId);
  const { chosenMessage, idempotencyKey = '' } = data;
  // Else the date may have an earlier state of it, which would be kept beside the sent message.
  if (chosenMessage && ownDate(services, uid, eventId)) {
    services.documents.batch().update(`events/${eventId}`, { chosenMessage }).commit();
  }
  const date = ownDate(services, uid, eventId);
  if (!date) throw new CallError('not-found', 'This date was not found.');
  const dateKey = idempotencyKey.slice(-10);
  if (!parseCivilDate(dateKey) || idempotencyKey !== reservationKeyFor(eventId, dateKey)) {
    throw new CallError('invalid-argument', 'Say which day the message is for.');
  }
  const occurrence = { eventId, date, dateKey, isOwn: true };
  // A draft that is sent is no draft any more, and a message that failed is tried again. One that the
  // user sent in another way stays as it was.
  const draftId = idOf(data.greetingId);
  const draft = draftId ? services.documents.get(`users/${uid}/greetings/${draftId}`) : undefined;
  return draft?.eventId === eventId && draft.sent !== true
    ? { greetingId: draftId, saved: draft, occurrence }
    : { greetingId: randomUUID(), occurrence };
}

/**
 * E-mails a user's message to its recipient. The e-mail, its log entry, the message and its date are
 * written in one transaction, so repeated calls send only one message per occurrence. One that could
 * not be delivered doesn't count. A repeated message is stored once more.
 */
export default cloudFunction('sendGreetingEmail', input, (call) => {
  const { caller, data, documents, mail, unsubscribes, clock, webOrigin } = call;
  const { uid, email, emailVerified } = signedIn(caller);
  if (!emailVerified)
    throw new CallError('failed-precondition', 'Verify your email address first.');
  const { recipientEmail: to, recipientName: recipient, senderName: sender } = data;
  const { greetingText: text, occasion, idempotencyKey } = data;
  const isFromReminder = data.eventId !== undefined;
  const sending = (isFromReminder ? reminderMessage : savedMessage)(call, uid, data);
  if (!sending) return { success: true };
  const { greetingId, saved, isRepeat = false, occurrence } = sending;
  const earlier = occurrence?.isOwn
    ? sendFor(readDate(occurrence.date), occurrence.dateKey)
    : undefined;
  if (!isRepeat && (earlier?.status === 'sent' || (saved && isOnItsWay(saved)))) {
    throw new CallError('already-exists', 'This message was already sent.');
  }
  const error = unsubscribes.objectionOf(to);
  if (error) return { success: false, error };
  const alongside = checkSendLimits(call, uid, to);

  const now = new Date(clock());
  const isWaiting = mail.hasServer;
  // A mail that leaves this machine can't report an open: this backend is reached from nowhere else.
  const isTracked = !isFromReminder && !mail.hasServer;
  const providerMessageId = randomUUID();
  const { eventId, dateKey, date } = occurrence ?? {};
  const sendReservationKey = eventId && dateKey && reservationKeyFor(eventId, dateKey);
  const changes = documents.batch();
  const words = saved ?? {
    recipient,
    occasion,
    style: '',
    additionalContext: '',
    eventId,
    contactId: date?.contactId,
    createdAt: now,
  };
  changes.set(`users/${uid}/greetings/${greetingId}`, {
    ...words,
    ...(isRepeat && { createdAt: now }),
    ...(eventId && { eventId }),
    text,
    dateKey,
    providerMessageId,
    sendReservationKey,
    idempotencyKey,
    ...sentFields({ to, now, isWaiting, trackingEnabled: isTracked }),
  });
  const shareId = addSharedGreeting(changes, {
    userId: uid,
    greetingId,
    greetingText: text,
    recipientName: recipient,
    senderName: sender,
    occasion,
    createdAt: now,
  });
  if (occurrence?.dateKey) {
    const sent = { status: 'sent', isWaiting, at: now.toISOString() } as const;
    noteSend(changes, occurrence, { ...sent, to, greetingId, shareId });
  }
  const unsubscribeLink = unsubscribes.linkFor(to);
  const links = greetingLinks(webOrigin, { shareId, unsubscribeLink, isTracked });
  const ids = { greetingId, shareId, sendReservationKey, providerMessageId, eventId, dateKey };
  const log = { userId: uid, type: 'greeting_email', ...ids };
  mail.send(greetingMail({ to, replyTo: email, sender, text, occasion, ...links }), {
    log,
    changes,
    alongside,
  });
  return { success: true, isWaiting };
});
