import { type WriteBatch, writeBatch } from 'firebase/firestore';
import { keyOfParts, todayKey } from '#rules/civilDate.ts';
import { normalizeRecurrence, resolveRecurrence } from '#rules/eventRecurrence.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import { assertOccasionDate } from '#rules/occasionDateRule.ts';
import { contactDateError } from '#rules/personData.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { track } from '../analytics/track.ts';
import { type Creation, createOnce } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { type CloudError, cloudError } from '../cloud/cloudError.ts';
import { updateContactWithSync } from '../people/editPerson.ts';
import {
  changesArrived,
  type LinkedDate,
  readDates,
  removeLinked,
  writeDate,
} from '../people/linked.ts';
import { contacts, reminders, type SavedEvent } from '../people/records.ts';
import { selectPeople } from '../people/selection.ts';
import { softDeleteContactWithSync } from '../people/trash.ts';

export type DateFields = Partial<Omit<SavedEvent, 'id' | 'userId'>>;

/** A day in its stored form, or undefined if the text isn't one. Also accepts 2025-3-7. */
function noon(text: string): string | undefined {
  const [, year, month, day] = /^(\d{4,6})-(\d\d?)-(\d\d?)(?:T|$)/.exec(text) ?? [];
  const typed = { year: Number(year), month: Number(month), day: Number(day) };
  const key = year ? keyOfParts(typed) : rawDateKey({ rawDate: text });
  return key ? `${key}T12:00:00Z` : undefined;
}

/**
 * Saves a date that belongs to no person, with its reminder. An earlier try from the same form may
 * have saved it already, as the form was then.
 */
export async function addEvent(
  userId: string,
  { greetingGenerated = null, ...data }: DateFields,
  creation?: Creation,
) {
  const type = data.eventType || data.type || 'general';
  const recurrence = resolveRecurrence(type, data.recurrence);
  const given = data.rawDate || data.date || todayKey({ timeZone: 'UTC' });
  const rawDate = noon(given);
  if (!rawDate) throw contactDateError(given);
  assertOccasionDate({ ...data, date: rawDate, eventType: type, recurrence });
  const name = data.name || data.title;
  const wasTried = creation?.wasTried;
  const { eventId } = await createOnce(
    'createEvent',
    {
      ...data,
      name,
      title: name,
      date: rawDate,
      rawDate,
      eventType: type,
      type,
      recurrence,
      reminderDays: data.reminderDays ?? [1],
      greeting: data.greeting ?? null,
      serverCreatesReminder: true,
    },
    { extras: { greetingGenerated }, creation },
  );
  await changesArrived('events', eventId);
  if (wasTried) await updateEvent(userId, { id: eventId, ...data });
  track('event_created', { event_type: type, recurrence });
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

/** Updates a date. Fields that describe its person are updated on the person. */
export async function updateEvent(userId: string, { id, ...data }: DateFields & { id: string }) {
  const linked = await findDate(userId, id);
  const stored = linked.date;
  const type = data.eventType || data.type || stored.eventType || stored.type || 'general';
  const given = data.rawDate || data.date;
  const rawDate = noon(given || stored.rawDate || stored.date || '');
  if (given && !rawDate) throw contactDateError(given);
  const before = resolveRecurrence(stored.eventType || stored.type, stored.recurrence);
  const chosen = normalizeRecurrence(data.recurrence) ?? undefined;
  const recurrence = resolveRecurrence(type, chosen ?? stored.recurrence);
  const isNewDay = rawDate !== noon(rawDateKey(stored) ?? '');
  const isNewRecurrence = recurrence !== before;
  const name = data.name || data.title || stored.name || stored.title || 'Untitled date';
  const own = {
    name,
    title: name,
    recurrence: chosen,
    recurrenceCustomDays: data.recurrenceCustomDays,
    greeting: data.greeting ?? undefined,
    greetingGenerated: data.greetingGenerated ?? undefined,
    greetingStyle: data.greetingStyle,
  };
  const reminderDays = normalizeEventReminderDays(data.reminderDays);

  const owner = await personOf(userId, stored);
  if (owner) {
    const changed = <T>(value: T, known: T) => (value === known ? undefined : value);
    const person = {
      name: changed(data.contactName || undefined, stored.contactName),
      email: changed(data.contactEmail ?? undefined, stored.contactEmail),
      eventDate: isNewDay ? rawDate : undefined,
      eventType: changed(type, stored.eventType),
      notes: changed(data.notes?.trim(), stored.notes),
      reminderDays,
    };
    await updateContactWithSync(userId, owner.id, person, own);
    return { success: true } as const;
  }

  if (isNewDay || isNewRecurrence) {
    const dateYearKnown = stored.dateYearKnown ?? data.dateYearKnown;
    assertOccasionDate({ date: rawDate, recurrence, eventType: type, dateYearKnown });
  }
  const batch = writeBatch(db);
  writeDate(batch, linked, {
    ...own,
    date: rawDate,
    rawDate,
    eventType: type,
    type,
    contactName: data.contactName ?? undefined,
    contactEmail: data.contactEmail ?? undefined,
    notes: data.notes,
    reminderDays,
  });
  await commit(batch, () => 'Could not update the date');
  return { success: true } as const;
}

/**
 * Deletes a date. If it belongs to a person, the person is moved to the trash with it. Offline this
 * waits for a connection, if people and reminders haven't been loaded yet.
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
  removeLinked(batch, [linked]);
  await commit(batch, deletingFailed);
  return { success: true } as const;
}

/** Saves a new date's draft, unless the date has become another occasion's or person's meanwhile. */
export async function updateEventGreeting(userId: string, id: string, greeting: string) {
  const linked = await findDate(userId, id);
  if (linked.date.messagesSince) return { success: false } as const;
  const batch = writeBatch(db);
  const greetingFor = readyOccurrence(linked.date).dateKey;
  writeDate(batch, linked, { greeting, greetingFor, greetingGenerated: new Date() });
  await commit(batch, () => 'Could not update the message');
  return { success: true } as const;
}
