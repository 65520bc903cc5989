import { doc, getDoc } from 'firebase/firestore';
import type { SavedEvent } from '#rules/dateData.ts';
import { type OccurrenceMessage, occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { usableContact } from '#rules/messages/readyOccasion.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { nearestOccurrence } from '#rules/occasionDates.ts';
import { db } from '../cloud/cloudClient.ts';
import { onNewDay } from '../dates/onNewDay.ts';
import { limitTime } from '../limitTime.ts';
import { type Contact, contacts, events } from '../people/records.ts';
import { settledValue } from '../settledValue.ts';
import { type ReminderHeading, reminderHeading } from './reminderHeading.ts';
import { readGreetingsFor } from './savedGreetings.ts';
import { saveUnsavedMessages } from './saveTypedMessages.ts';

/** All that the reminder page shows of a date. */
export type LoadedReminder = OccurrenceMessage & {
  event: SavedEvent;
  heading: ReminderHeading;
  /** From the user's profile; undefined until it has loaded. */
  senderName?: string;
  /**
   * Increases when the page goes on to another occurrence than the one that it was opened for, or the
   * date is now another person's. What the user had begun there is dropped then.
   */
  turn: number;
};

const patience = 4000;

async function readSenderName(uid: string): Promise<string> {
  const profile = await getDoc(doc(db, 'users', uid));
  return String(profile.get('displayName') || profile.get('name') || '').trim();
}

/**
 * Loads a date and its related data; null when the user has no such date. Only the date itself is
 * required. `wanted` is the occurrence that the page was opened for; without one, it stays with the
 * first that it shows.
 */
export async function loadReminder(uid: string, eventId: string, wanted: string) {
  await saveUnsavedMessages(uid);
  const reading = events.get(uid, eventId);
  const greetings = settledValue(readGreetingsFor(uid, eventId), []);
  const sender = settledValue(readSenderName(uid), '');
  const found = await reading;
  if (!found) return null;

  const { contactId } = found;
  const contact = settledValue<Contact | null>(
    contactId ? contacts.get(uid, contactId) : Promise.resolve(null),
    null,
  );
  const around = Promise.all([contact.promise, greetings.promise]);
  await limitTime(around, patience, () => {});

  let date = found;
  let person = contact.value;
  let messages = greetings.value;
  let day = wanted;
  let turn = 0;

  function compose(): LoadedReminder {
    const usable = usableContact(person, uid);
    const message = occurrenceMessage(date, { contact: usable, greetings: messages, wanted: day });
    const { dateKey } = message.occurrence;
    if (day && nearestOccurrence(date, day) !== dateKey) turn++;
    day = dateKey;
    const event = inYearOf(date, dateKey);
    return {
      event,
      ...message,
      heading: reminderHeading(event, usable, message),
      senderName: sender.settled ? sender.value : undefined,
      turn,
    };
  }

  return {
    reminder: compose(),

    /** Shows what changes, also on other devices. Returns the function that ends it. */
    follow(show: (reminder: LoadedReminder) => void) {
      const refresh = () => show(compose());
      if (!sender.settled) sender.promise.then(refresh);
      const stops = [
        onNewDay(refresh),
        events.watch(uid, eventId, async (changed) => {
          if (changed.messagesSince !== date.messagesSince) turn++;
          date = changed;
          refresh();
          messages = await readGreetingsFor(uid, eventId).catch(() => messages);
          refresh();
        }),
      ];
      if (contactId) {
        const update = (changed: Contact) => {
          person = changed;
          refresh();
        };
        stops.push(contacts.watch(uid, contactId, update));
      }
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
}
