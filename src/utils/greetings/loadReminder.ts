import { doc, getDoc } from 'firebase/firestore';
import { type OccurrenceMessage, occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { usableContact } from '#rules/messages/readyOccasion.ts';
import { db } from '../cloud/cloudClient.ts';
import { limitTime } from '../limitTime.ts';
import { type Contact, contacts, events, type SavedEvent } from '../people/records.ts';
import { settledValue } from '../settledValue.ts';
import { type ReminderHeading, reminderHeading } from './reminderHeading.ts';
import { readGreetingsFor } from './savedGreetings.ts';

/** All that the reminder page shows of a date. */
export type LoadedReminder = OccurrenceMessage & {
  event: SavedEvent;
  heading: ReminderHeading;
  /** From the user's profile; undefined until it has loaded. */
  senderName?: string;
};

const patience = 4000;

async function readSenderName(uid: string): Promise<string> {
  const profile = await getDoc(doc(db, 'users', uid));
  return String(profile.get('displayName') || profile.get('name') || '').trim();
}

type Loading = {
  /** The occurrence that the page was opened for. */
  wanted: string;
  /** Receives what arrives after the initial result. */
  update: (change: Partial<LoadedReminder>) => void;
};

type Found = {
  reminder: LoadedReminder;
  /** Keeps `update` informed, also of what other devices do. Returns the function that ends it. */
  follow: () => () => void;
};

/**
 * Loads a date and its related data; null when the user has no such date. Only the date itself
 * is required.
 */
export async function loadReminder(
  uid: string,
  eventId: string,
  { wanted, update }: Loading,
): Promise<Found | null> {
  const reading = events.get(uid, eventId);
  const greetings = settledValue(readGreetingsFor(uid, eventId), []);
  const sender = settledValue(readSenderName(uid), '');
  const found = await reading;
  if (!found) return null;

  const contact = settledValue<Contact | null>(
    found.contactId ? contacts.get(uid, found.contactId) : Promise.resolve(null),
    null,
  );
  const around = Promise.all([contact.promise, greetings.promise]);
  await limitTime(around, patience, () => {});

  function compose(date: SavedEvent, messages = greetings.value) {
    const person = usableContact(contact.value, uid);
    const message = occurrenceMessage(date, { contact: person, greetings: messages, wanted });
    return { event: date, ...message, heading: reminderHeading(date, person, message) };
  }
  if (!contact.settled || !greetings.settled) around.then(() => update(compose(found)));
  if (!sender.settled) sender.promise.then(() => update({ senderName: sender.value }));
  return {
    reminder: { ...compose(found), ...(sender.settled && { senderName: sender.value }) },
    follow: () =>
      events.watch(uid, eventId, async (date) => {
        const messages = await readGreetingsFor(uid, eventId).catch(() => greetings.value);
        update(compose(date, messages));
      }),
  };
}
