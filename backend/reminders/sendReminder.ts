import { addDays, type DateKey, daysBetweenKeys, todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { occurrenceMessage, type ReadyMessage } from '#rules/messages/readyMessage.ts';
import { isHushed, usableContact } from '#rules/messages/readyOccasion.ts';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { occurrenceFrom } from '#rules/occasionDates.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS, effectiveReminderDays } from '#rules/reminderDays.ts';
import { headlineForOthers, reminderHeadline } from '#rules/reminderSubject.ts';
import { momentInZone } from '#rules/timeZones.ts';
import { transaction } from '../database/database.ts';
import { readDate } from '../dates.ts';
import type { Batch } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';
import { addSharedGreeting } from '../greetings/share.ts';
import { type Letter, letter, settingsLink } from '../mail/letter.ts';
import { mailWishesOf, nameOf } from '../profile.ts';
import type { Services } from '../services.ts';
import { postToSlack } from '../slack/posts.ts';
import { openSentMails } from './sentMails.ts';

type Reminder = {
  uid: string;
  /** The user's e-mail address. */
  to: string;
  eventId: string;
  event: Data;
  occurrence: DateKey;
  daysAway: number;
  /** The document in `reminders` that asks for it; none if the user wants the e-mail right now. */
  path?: string;
} & ReturnType<typeof mailWishesOf>;

/** What a user is to be reminded of today; undefined if the date or its owner is gone. */
export function reminderOf(
  { documents, accounts, clock }: Services,
  { uid, eventId, occurrence }: Pick<Reminder, 'uid' | 'eventId' | 'occurrence'>,
): Reminder | undefined {
  const to = accounts.get(uid)?.email;
  const event = documents.get(`events/${eventId}`);
  if (!to || event?.userId !== uid) return;
  const wishes = mailWishesOf(documents, uid);
  const today = todayKey({ now: clock(), timeZone: wishes.timeZone });
  const daysAway = daysBetweenKeys(today, occurrence) ?? -1;
  return { uid, to, eventId, event: inYearOf(event, occurrence), occurrence, daysAway, ...wishes };
}

function messageOf(services: Services, { uid, eventId, event, occurrence, timeZone }: Reminder) {
  const { documents, clock } = services;
  const contact = event.contactId ? documents.get(`contacts/${event.contactId}`) : undefined;
  const greetings = documents.list(`users/${uid}/greetings`, { eventId });
  return occurrenceMessage(readDate(event), {
    contact: usableContact(contact, uid),
    greetings: greetings.map(({ id, data }) => ({ ...data, id })),
    wanted: occurrence,
    now: clock(),
    timeZone,
  });
}

/** The part of the e-mail that quotes the message and links to what can be done with it. */
function messageOffer(
  { webOrigin }: Services,
  { eventId, occurrence, daysAway }: Reminder,
  { firstName, text: quote, recipientEmail }: ReadyMessage,
) {
  const link = (label: string, action?: string) => ({
    label,
    url: `${webOrigin}${reminderPath(eventId, { on: occurrence, action })}`,
  });
  const paragraphs = [`Your message${firstName && ` to ${firstName}`} is ready.`];
  const copy = link('Copy the message', 'copy');
  const edit = ['Other words? ', link('Change the message', 'edit'), ' first.'];
  const call = ` and paste it into a text, or give ${firstName || 'them'} a call. `;
  if (!recipientEmail) {
    const send = link('Add an email address', 'send');
    const note = [copy.label, call, ...edit, ' ', send, ' to send it from Tivalune.'];
    return { paragraphs, quote, action: copy, note };
  }
  const note = ['Rather text or call? ', copy, call, ...edit];
  // Before the eve, the page first says that there is still time.
  const review = link('Review and send', daysAway > 1 ? undefined : 'send');
  return { paragraphs, quote, action: review, note };
}

/** The part of the e-mail that tells what the user has already sent. */
function messageSent(
  { documents }: Services,
  { at, status, shareId }: MessageSend,
  { firstName }: ReadyMessage,
  timeZone: string,
) {
  const day = formatDateKey(todayKey({ now: Date.parse(at), timeZone }), 'long');
  const quote = shareId && documents.get(`sharedGreetings/${shareId}`)?.greetingText;
  const to = firstName && ` to ${firstName}`;
  return {
    paragraphs: [
      status === 'marked'
        ? `You marked your message${to} as sent on ${day}.`
        : `You sent your message${to} on ${day}.`,
    ],
    ...(typeof quote === 'string' && { quote }),
    note: 'Only you get this email.',
  };
}

/** A name can be as long as its document, and is copied into every mail. */
const shortened = (text: string) => (text.length > 200 ? `${text.slice(0, 199)}…` : text);

/** What the e-mail says of the message. One that can be sent also gets a web page, in `changes`. */
function messagePart(
  services: Services,
  reminder: Reminder,
  changes: Batch,
): Pick<Letter, 'paragraphs' | 'note'> & Partial<Pick<Letter, 'quote' | 'action' | 'footer'>> {
  const { state, send, ready } = messageOf(services, reminder);
  if (send && send.status !== 'failed') {
    return messageSent(services, send, ready, reminder.timeZone);
  }
  // A letter typed before somebody died stays on the reminder page.
  if (state === 'none' || (!send && isHushed(reminder.event))) {
    return { paragraphs: ['You asked to be reminded.'], note: 'Only you get this email.' };
  }
  const shareId = addSharedGreeting(changes, {
    userId: reminder.uid,
    greetingText: ready.text,
    recipientName: shortened(ready.personName),
    senderName: nameOf(services, reminder.uid),
    occasion: occasionToWrite(reminder.event),
    createdAt: new Date(services.clock()),
  });
  const offer = messageOffer(services, reminder, ready);
  const failed = `Your message to ${send?.to} couldn't be delivered. You can send it again.`;
  return {
    ...offer,
    paragraphs: send ? [failed] : offer.paragraphs,
    footer: [
      {
        label: "View this message on the web (this doesn't send it)",
        url: `${services.webOrigin}/g/${shareId}`,
      },
    ],
  };
}

/** What the e-mail and the Slack post have in common. */
const announcement = (webOrigin: string, { eventId, event, occurrence, daysAway }: Reminder) => ({
  heading: shortened(reminderHeadline(event, daysAway)),
  date: formatDateKey(occurrence, 'long'),
  daysAway,
  paragraphs: [],
  action: {
    label: 'Open the reminder',
    url: `${webOrigin}${reminderPath(eventId, { on: occurrence })}`,
  },
});

/**
 * Reminds a user of a date by e-mail, with a ready message, and in their Slack channel, without it.
 * `noteSent` runs in the same transaction.
 */
export function sendReminder(services: Services, reminder: Reminder, noteSent: () => void) {
  const { database, documents, webOrigin } = services;
  function alongside() {
    const heading = shortened(headlineForOthers(reminder.event, reminder.daysAway));
    postToSlack(services, reminder.uid, { ...announcement(webOrigin, reminder), heading });
    noteSent();
  }
  if (reminder.wantsReminders) mailReminder(services, reminder, documents.batch(), alongside);
  else transaction(database, alongside);
}

/** What a reminder says of its last e-mail. */
export const outcomeFields = (now: Date, isSent = true) => ({
  reminderSent: isSent,
  reminderSentAt: now,
});

/** Sends the e-mail alone, in one transaction with `changes` and `alongside`. Returns its ID. */
export function mailReminder(
  services: Services,
  reminder: Reminder,
  changes = services.documents.batch(),
  alongside?: () => void,
) {
  const { mail, clock, webOrigin } = services;
  const { uid, to, eventId, occurrence, daysAway, path } = reminder;
  // With a mail server, its answer is stored.
  if (path && !mail.hasServer) changes.update(path, outcomeFields(new Date(clock())));
  const plain = announcement(webOrigin, reminder);
  const message = messagePart(services, reminder, changes);
  const footer = [...(message.footer ?? []), settingsLink(webOrigin)];
  const midnight = Date.parse(addDays(occurrence, 1 - daysAway));
  const expiresAt = momentInZone(midnight, reminder.timeZone);
  const words = { subject: plain.heading, ...plain, ...message, footer };
  const log = {
    userId: uid,
    type: 'event_reminder',
    eventId,
    occurrence,
    daysAway,
    reminder: path,
  };
  return mail.send(letter({ to, expiresAt, ...words }), { log, changes, alongside });
}

/**
 * What a reminder that waits for the mail server is about, by its log entry; undefined if it is not
 * wanted any more, or if there has been a later one.
 */
export function waitingReminder(services: Services, log: Data): Reminder | undefined {
  const path = String(log.reminder);
  const eventId = String(log.eventId);
  const occurrence = String(log.occurrence);
  const stored = services.documents.get(path);
  const reminder = reminderOf(services, { uid: String(log.userId), eventId, occurrence });
  if (!stored || !reminder?.wantsReminders) return;
  if (openSentMails(services).last(eventId, occurrence) !== Number(log.daysAway)) return;
  const { daysAway } = reminder;
  const isNear = daysAway <= EMAIL_ON_SAVE_WITHIN_DAYS;
  const days = effectiveReminderDays(stored) ?? [1];
  const isWanted =
    daysAway >= 0 &&
    occurrenceFrom(readDate(reminder.event), occurrence) === occurrence &&
    days.some((wanted) => isNear || wanted >= daysAway);
  return isWanted ? { ...reminder, path } : undefined;
}

/**
 * Writes a reminder anew that waited past its day, if it is still wanted, in one transaction with
 * `changes` and `alongside`.
 */
export function renewReminder(
  services: Services,
  log: Data,
  changes: Batch,
  alongside: () => void,
) {
  const reminder = waitingReminder(services, log);
  if (!reminder) return changes.commit(alongside);
  mailReminder(services, reminder, changes, () => {
    alongside();
    openSentMails(services).note(reminder.eventId, reminder.occurrence, reminder.daysAway);
  });
}
