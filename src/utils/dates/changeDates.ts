import { doc, type WriteBatch, writeBatch } from 'firebase/firestore';
import { todayKey } from '#rules/civilDate.ts';
import {
  type DateInput,
  dateDocument,
  divideDateChanges,
  type SavedEvent,
  validateDateData,
} from '#rules/dateData.ts';
import { assertOccasionDate } from '#rules/dateToSave.ts';
import { resolveRecurrence } from '#rules/eventRecurrence.ts';
import { retitled } from '#rules/linkedRecords.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import { readyMessageTitle } from '#rules/messages/readyTitle.ts';
import { isSameDate } from '#rules/messages/sameDate.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { track } from '../analytics/track.ts';
import { type Creation, createOnce } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { type CloudError, cloudError } from '../cloud/cloudError.ts';
import { changesOf, typedSince } from '../edits.ts';
import { updateContactWithSync } from '../people/editPerson.ts';
import {
  changesArrived,
  keptRecurrence,
  knownPerson,
  type LinkedDate,
  readDates,
  removeLinked,
  writeDate,
} from '../people/linked.ts';
import { contacts, events, reminders } from '../people/records.ts';
import { selectPeople } from '../people/selection.ts';
import { softDeleteContactWithSync } from '../people/trash.ts';

/**
 * Saves a date that belongs to no person, with its reminder. An earlier try from the same form may
 * have saved it already, as the form was then.
 */
export async function addEvent(userId: string, input: DateInput, creation?: Creation) {
  const fields = validateDateData(input);
  const {
    rawDate = `${todayKey({ timeZone: 'UTC' })}T12:00:00Z`,
    eventType = 'general',
    reminderDays = [1],
  } = fields;
  const recurrence = resolveRecurrence({ ...fields, eventType });
  assertOccasionDate({ ...fields, date: rawDate, recurrence });
  const date = dateDocument({ ...fields, rawDate, eventType, reminderDays });
  const { eventId } = await createOnce(
    'createEvent',
    { ...date, serverCreatesReminder: true },
    { creation },
  );
  await changesArrived('events', eventId);
  if (creation && creation.tries.length > 1) {
    const typed = typedSince((await findDate(userId, eventId)).date, creation.tries);
    if (Object.keys(typed).length > 0) await updateEvent(userId, { id: eventId, ...typed });
  }
  track('event_created', { event_type: eventType, recurrence });
  return { success: true, eventId } as const;
}

const notFound = 'This date could not be found. Refresh the page and try again.';

async function findDate(userId: string, id: string, missing = notFound): Promise<LinkedDate> {
  const [linked] = await readDates(userId, (date) => date.id === id);
  if (linked) return linked;
  throw new Error(missing);
}

/** Commits a batch, replacing a database error with a user-facing message. */
async function commit(batch: WriteBatch, sentence: (failure: CloudError) => string) {
  await batch.commit().catch((cause) => {
    const failure = cloudError(cause);
    throw Object.assign(new Error(sentence(failure), { cause }), { code: failure.code });
  });
}

function deletingFailed({ code, message }: CloudError): string {
  if (code === 'permission-denied') return 'You do not have permission to delete this date';
  if (code === 'not-found') return 'Date not found or already deleted';
  return `Could not delete the date: ${message}`;
}

/** The person that a date belongs to. A date whose person is gone counts as standalone. */
async function personOf(userId: string, { source, contactId = '' }: SavedEvent) {
  const [person] = source === 'contact' ? await selectPeople(userId, [contactId]) : [];
  return person;
}

/** Refuses a correction that would make one date of two, as if it was saved anew. */
async function refuseSame(stored: SavedEvent, changed: SavedEvent) {
  const isNew = (other: SavedEvent) => isSameDate(other, changed) && !isSameDate(other, stored);
  const same = (await events.read(stored.userId)).find(
    (other) => other.id !== stored.id && isNew(other),
  );
  if (!same) return;
  const message = `${readyMessageTitle(same)} is already saved.`;
  throw Object.assign(new Error(message), { code: 'already-exists' });
}

/** Updates a date. Fields that describe its person are updated on the person. */
export async function updateEvent(userId: string, { id, ...input }: DateInput & { id: string }) {
  const linked = await findDate(userId, id);
  const stored = linked.date;
  const typed = changesOf(stored, validateDateData(input));
  const changes = { ...typed };
  if (changes.contactName || changes.eventType) changes.name ??= retitled(stored, changes);
  const owner = await personOf(userId, stored);
  if (owner) {
    const { ofPerson, own } = divideDateChanges(changes);
    await updateContactWithSync(userId, owner.id, ofPerson, dateDocument(own));
    return { success: true } as const;
  }
  if (!changes.recurrence) Object.assign(changes, keptRecurrence(stored, changes));
  const changed = { ...stored, ...changes };
  const recurrence = resolveRecurrence(changed);
  if (rawDateKey(changed) !== rawDateKey(stored) || recurrence !== resolveRecurrence(stored)) {
    assertOccasionDate({ ...changed, date: changed.rawDate, recurrence });
  }
  await refuseSame(stored, changed);
  const batch = writeBatch(db);
  writeDate(batch, linked, dateDocument(changes));
  await commit(batch, () => 'Could not update the date').catch(async (failure) => {
    if (failure.code !== 'permission-denied') throw failure;
    await changesArrived('events', id);
    const { date } = await findDate(userId, id);
    if (!date.contactId || date.contactId === stored.contactId) throw failure;
    // A person has taken the date over meanwhile, so this is a change of theirs.
    await changesArrived('contacts', date.contactId);
    // If only the day was corrected, the year of birth stays.
    if (typed.rawDate && typed.rawDate.slice(0, 4) === stored.rawDate?.slice(0, 4)) {
      typed.rawDate = `${date.rawDate?.slice(0, 4)}${typed.rawDate.slice(4)}`;
    }
    await updateEvent(userId, { id, ...typedSince(date, [stored, typed]) });
  });
  return { success: true } as const;
}

/**
 * Deletes a date. If it belongs to a person, the person is moved to the trash with it. Offline this
 * waits for a connection, if people and reminders haven't been loaded yet. A date that a person has
 * taken over meanwhile stays.
 */
export async function deleteEvent(userId: string, id: string) {
  await Promise.all([contacts.loaded(userId), reminders.loaded(userId)]);
  const linked = await findDate(userId, id, 'Could not delete the date: Date not found');
  const owner = await personOf(userId, linked.date);
  if (owner) {
    await softDeleteContactWithSync(userId, owner.id);
    return { success: true, movedToTrash: true, contactId: owner.id, name: owner.name } as const;
  }
  const batch = writeBatch(db);
  batch.set(doc(db, 'events', id), { userId, ...knownPerson(linked.date) }, { merge: true });
  removeLinked(batch, [linked]);
  await commit(batch, deletingFailed);
  return { success: true } as const;
}

/** Saves a new date's draft, unless the date has become another occasion's meanwhile. */
export async function updateEventGreeting(userId: string, id: string, greeting: string) {
  const linked = await findDate(userId, id);
  if (linked.date.messagesSince) return { success: false } as const;
  const batch = writeBatch(db);
  const greetingFor = readyOccurrence(linked.date).dateKey;
  writeDate(batch, linked, { greeting, greetingFor, greetingGenerated: new Date() });
  await commit(batch, () => 'Could not update the message');
  return { success: true } as const;
}
