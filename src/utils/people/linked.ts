import {
  arrayRemove,
  arrayUnion,
  collection,
  deleteField,
  doc,
  getDoc,
  serverTimestamp,
  type WriteBatch,
  writeBatch,
} from 'firebase/firestore';
import type { SavedEvent } from '#rules/dateData.ts';
import { validateOccasionDate } from '#rules/dateToSave.ts';
import { resolveRecurrence } from '#rules/eventRecurrence.ts';
import { buildContactEventPayload, buildReminderPayload } from '#rules/linkedRecords.ts';
import { draftOn, keptMessage } from '#rules/messages/chosenMessage.ts';
import type { Person } from '#rules/personData.ts';
import { db } from '../cloud/cloudClient.ts';
import { widenLists } from '../cloud/liveList.ts';
import { changesOf } from '../edits.ts';
import { groupBy } from '../groupBy.ts';
import { messageChanges } from './messageChanges.ts';
import { type Contact, events, type Reminder, reminders } from './records.ts';

/*
 * How people, dates and reminders are linked
 *
 * To its user a person with a birthday is one thing. In the database it is three: the contact, the
 * contact's date in `events`, and the date's reminder, from which the backend sends its mails.
 *
 *   contact ── events.contactId ──> date ── reminders.eventId ──> reminder
 *
 * - `buildContactEventPayload` derives a date's fields from its person, `buildReminderPayload` a
 *   reminder's from its date; the backend uses the same two when it creates them.
 * - A date that was saved on Dates belongs to nobody until its person is saved, who takes it over.
 * - Every change to a person writes all three in one batch, with `writePerson`. Only changed fields
 *   are written, so that two tabs can edit different fields of a person at the same time.
 * - People in the trash have neither date nor reminder: `removeLinked` takes them away in the batch
 *   that marks the person, and the backend makes new ones when the person comes back.
 * - A change to a person's date from any other screen is a change of the person.
 */

/** A date with the reminders that belong to it. */
export type LinkedDate = { date: SavedEvent; reminders: Reminder[] };

/** The user's dates that match the predicate, with their reminders. */
export async function readDates(
  uid: string,
  isWanted: (date: SavedEvent) => boolean,
): Promise<LinkedDate[]> {
  const [allDates, allReminders] = await Promise.all([events.read(uid), reminders.read(uid)]);
  const wanted = allDates.filter(isWanted).map((date) => ({ date, reminders: [] as Reminder[] }));
  const byId = new Map(wanted.map((linked) => [linked.date.id, linked]));
  for (const reminder of allReminders) {
    for (const id of reminder.eventIds) byId.get(id)?.reminders.push(reminder);
  }
  return wanted;
}

/** The dates of the given people, keyed by contact ID. */
export async function readLinked(
  uid: string,
  contactIds: Iterable<string>,
): Promise<Map<string, LinkedDate[]>> {
  const wanted = new Set(contactIds);
  const dates = await readDates(
    uid,
    ({ source, contactId }) => source === 'contact' && wanted.has(contactId ?? ''),
  );
  return groupBy(dates, ({ date }) => date.contactId ?? '');
}

type Changes = { tags?: string[]; [field: string]: unknown };

/** Tags are added and removed one by one, so that another device can change others meanwhile. */
function update(
  batch: WriteBatch,
  collection: string,
  { id, tags: before = [] }: { id: string; tags?: string[] },
  { tags, ...changes }: Changes,
) {
  if (!tags && Object.keys(changes).length === 0) return;
  const document = doc(db, collection, id);
  const removed = tags ? before.filter((tag) => !tags.includes(tag)) : [];
  if (removed.length > 0) batch.update(document, { tags: arrayRemove(...removed) });
  const added = tags?.filter((tag) => !before.includes(tag));
  batch.update(document, {
    ...changes,
    ...(added && { tags: arrayUnion(...added) }),
    updatedAt: serverTimestamp(),
  });
}

/** The person that this device knows for a date. The backend rejects a change if it is another. */
export const knownPerson = (date: SavedEvent) => ({
  contactId: date.contactId === undefined ? deleteField() : date.contactId,
});

/** Changes a date, and its reminders with it. */
export function writeDate(
  batch: WriteBatch,
  { date, reminders }: LinkedDate,
  fields: Partial<SavedEvent>,
  tags?: string[],
) {
  const changed = changesOf(date, fields);
  const changes = changesOf(date, { ...messageChanges(date, changed), ...changed });
  if (Object.keys(changes).length > 0) {
    update(batch, 'events', date, { ...changes, ...knownPerson(date) });
  }
  const draft = changes.greeting === null && draftOn(date);
  if (draft) {
    const messages = collection(db, 'users', date.userId, 'greetings');
    batch.set(doc(messages), keptMessage(date, draft));
  }
  for (const reminder of reminders) {
    const said = buildReminderPayload(date.id, { ...date, ...changes }, tags ?? reminder.tags);
    update(batch, 'reminders', reminder, changesOf(reminder, said));
  }
}

type PersonChange = {
  /** The contact before and after the change. */
  contact: Contact;
  person: Person;
  dates?: LinkedDate[];
  /** Fields that only the contact has, or only its date. */
  contactFields?: object;
  dateFields?: Partial<SavedEvent>;
};

/**
 * A date without a chosen recurrence repeats as its occasion does. If its day has passed, changing
 * Anniversary to Wedding would end its reminders, so it keeps the recurrence that it had.
 */
export function keptRecurrence(date: SavedEvent, changes: Partial<SavedEvent>) {
  const changed = { ...date, ...changes };
  const problem = validateOccasionDate({ ...changed, date: changed.rawDate });
  const recurrence = resolveRecurrence(date);
  const wouldEnd = problem?.reason === 'occasion_date_passed' && recurrence !== 'one-time';
  return wouldEnd ? { recurrence } : {};
}

/** Writes a change to the contact, its date and its reminders. */
export function writePerson(batch: WriteBatch, change: PersonChange) {
  const { contact, person, dates = [], contactFields, dateFields = {} } = change;
  const emptied = Object.entries(person).filter(
    ([name, value]) => value === undefined && Reflect.get(contact, name),
  );
  update(batch, 'contacts', contact, {
    ...changesOf(contact, person),
    ...Object.fromEntries(emptied.map(([name]) => [name, deleteField()])),
    editedAt: serverTimestamp(),
    ...contactFields,
  });
  for (const linked of dates) {
    const said = buildContactEventPayload(contact.userId, contact.id, person, linked.date);
    const kept = keptRecurrence(linked.date, said);
    const own = changesOf(linked.date, dateFields);
    writeDate(batch, linked, { ...said, ...kept, ...own }, person.tags ?? []);
  }
}

/** Deletes dates with their reminders, including one that the backend may just have created. */
export function removeLinked(batch: WriteBatch, dates: LinkedDate[]) {
  widenLists(); // An import may be running.
  for (const { date, reminders } of dates) {
    batch.delete(doc(db, 'events', date.id));
    const ids = new Set([date.id, ...reminders.map(({ id }) => id)]);
    for (const id of ids) batch.delete(doc(db, 'reminders', id));
  }
}

/**
 * Waits until the live queries reflect a change that the backend just made, so that a later edit
 * doesn't overwrite it. The change is already saved, so a lost connection is not an error.
 */
export const changesArrived = (collection: 'contacts' | 'events', id: string) =>
  getDoc(doc(db, collection, id)).catch(() => {});

/** Keeps a batch, with dates and reminders, small enough for one request. */
export const peoplePerBatch = 200;

/**
 * Writes many people in several batches, never splitting one person's writes. `onSaved` is told of
 * each batch, since a later one can fail.
 */
export async function writeInBatches<T>(
  people: T[],
  write: (batch: WriteBatch, person: T) => void,
  onSaved?: (saved: T[]) => void,
) {
  for (let start = 0; start < people.length; start += peoplePerBatch) {
    const batch = writeBatch(db);
    const some = people.slice(start, start + peoplePerBatch);
    for (const person of some) write(batch, person);
    await batch.commit();
    onSaved?.(some);
  }
}
