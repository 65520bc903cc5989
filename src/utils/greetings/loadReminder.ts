import { collection, doc, getDoc, getDocs, limit, query, where } from 'firebase/firestore';
import type { DateKey } from '#rules/civilDate.ts';
import {
  composeReadyMessage,
  pendingGreetingText,
  type ReadyMessage,
} from '#rules/messages/readyMessage.ts';
import { usableContact } from '#rules/messages/readyOccasion.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import { db } from '../cloud/cloudClient.ts';
import { limitTime } from '../limitTime.ts';
import { type Contact, contacts, events, type SavedEvent } from '../people/records.ts';
import { type SettledValue, settledValue } from '../settledValue.ts';
import { findOccurrenceSend, type OccurrenceSend } from './occurrenceSend.ts';
import { type ReminderHeading, reminderHeading } from './reminderHeading.ts';
import { listGreetingEmailLogs } from './sentMessages.ts';

/** All that the reminder page shows of a date. */
export type LoadedReminder = {
  event: SavedEvent;
  /** The occurrence that the message is for. */
  dateKey: DateKey;
  heading: ReminderHeading;
  /** Null for occasions that need no message. */
  ready: ReadyMessage | null;
  /** The message already sent for this occurrence; undefined until it has loaded. */
  sentBefore?: OccurrenceSend | null;
  /** From the user's profile; undefined until it has loaded. */
  senderName?: string;
};

const patience = 4000;

async function readSenderName(uid: string): Promise<string> {
  const profile = await getDoc(doc(db, 'users', uid));
  return String(profile.get('displayName') || profile.get('name') || '').trim();
}

async function readGreetings(uid: string, eventId: string) {
  const forDate = where('eventId', '==', eventId);
  const { docs } = await getDocs(
    query(collection(db, 'users', uid, 'greetings'), forDate, limit(20)),
  );
  return docs.map((greeting) => greeting.data());
}

type Loading = {
  /** Receives data that arrives after the initial result. */
  update: (change: Partial<LoadedReminder>) => void;
  /** Also wait for the e-mail log, which tells whether the message was already sent. */
  needsLog: boolean;
};

/**
 * Loads a date and its related data; null when the user has no such date. Only the date itself
 * is required.
 */
export async function loadReminder(
  uid: string,
  eventId: string,
  { update, needsLog }: Loading,
): Promise<LoadedReminder | null> {
  const reading = events.get(uid, eventId);
  const sender = settledValue(readSenderName(uid), '');
  const log = settledValue(listGreetingEmailLogs(uid), []);
  const event = await reading;
  if (!event) return null;

  const contact = settledValue<Contact | null>(
    event.contactId ? contacts.get(uid, event.contactId) : Promise.resolve(null),
    null,
  );
  const ownDraft = pendingGreetingText({ eventGreeting: event.greeting });
  const greetings = settledValue(ownDraft ? Promise.resolve([]) : readGreetings(uid, eventId), []);
  const around = Promise.all([contact.promise, greetings.promise]);
  await limitTime(around, patience, () => {});
  if (needsLog) await limitTime(log.promise, patience, () => {});

  const occurrence = readyOccurrence(event);
  const { dateKey } = occurrence;
  const compose = () => {
    const person = usableContact(contact.value, uid);
    return {
      heading: reminderHeading(event, person, occurrence),
      ready: composeReadyMessage({
        event,
        contact: person,
        draftAccess: true,
        savedDraft:
          ownDraft ||
          pendingGreetingText({ greetings: greetings.value, since: event.messagesSince }),
        occasionDateKey: dateKey,
        belated: occurrence.passed !== null,
      }),
    };
  };
  const isSent = () => ({ sentBefore: findOccurrenceSend(log.value, { eventId, dateKey }) });
  const isFrom = () => ({ senderName: sender.value });

  /** Returns a part now if it has loaded, else passes it to `update` later. */
  const part = <Part extends Partial<LoadedReminder>>(
    { settled, promise }: Pick<SettledValue<unknown>, 'settled' | 'promise'>,
    make: () => Part,
  ): Partial<Part> => {
    if (settled) return make();
    promise.then(() => update(make()));
    return {};
  };
  if (!contact.settled || !greetings.settled) around.then(() => update(compose()));
  return { event, dateKey, ...compose(), ...part(log, isSent), ...part(sender, isFrom) };
}
