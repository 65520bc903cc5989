import { randomUUID } from 'node:crypto';
import { indexPeople } from '#rules/contactKeys.ts';
import { buildReminderPayload, type DateRecord } from '#rules/linkedRecords.ts';
import { assertOccasionDate, OccasionDateError } from '#rules/occasionDateRule.ts';
import { type Person, validateContactData } from '#rules/personData.ts';
import { clockInZone } from '#rules/timeZones.ts';
import { CallError } from './callable.ts';
import type { Clock } from './clock.ts';
import type { Documents } from './documents/documents.ts';
import type { Data } from './documents/plain.ts';

export const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Runs a shared validation rule and rethrows its error as invalid-argument. */
function checked<T>(check: () => T): T {
  try {
    return check();
  } catch (error) {
    if (!(error instanceof Error)) throw error;
    const details = error instanceof OccasionDateError ? error.details : undefined;
    throw new CallError('invalid-argument', error.message, details);
  }
}

export const checkedPerson = (data: object): Person => checked(() => validateContactData(data));

/**
 * The web app validates by the device's calendar. The backend doesn't know that time zone, so here
 * a date has passed only when it has passed everywhere on earth.
 */
export function checkDate(occasion: Parameters<typeof assertOccasionDate>[0], clock: Clock) {
  const today = clockInZone(clock(), 'Etc/GMT+12');
  checked(() => assertOccasionDate({ ...occasion, today }));
}

/** Finds an active person with the same date, occasion, and name, e-mail address or phone. */
export function findSamePerson(
  documents: Documents,
  userId: string,
  person: Person,
  date: 'day' | 'monthDay',
) {
  const { eventDateKey } = person;
  const sameDay = documents.list('contacts', { userId, status: 'active', eventDateKey });
  const people = sameDay.map(({ data: { name, email, phone, eventDate, eventType } }) => ({
    name: text(name),
    email: text(email),
    phone: text(phone),
    eventDate,
    eventType: text(eventType),
  }));
  return indexPeople(people, date).find(person);
}

/** Narrows a stored date or reminder to the types that the shared rules expect. */
export const readDate = (stored: Data) => ({
  ...stored,
  eventType: text(stored.eventType),
  type: text(stored.type),
  recurrence: text(stored.recurrence),
  isRecurring: stored.isRecurring === true,
});

type Batch = ReturnType<Documents['batch']>;

type Making = { now: Date; tags?: string[] };

/**
 * Adds a reminder with the same ID as its date, so that tabs adding and deleting a date at the same
 * time never leave a duplicate or an orphaned reminder.
 */
export function addReminder(
  batch: Batch,
  eventId: string,
  date: DateRecord,
  { now, tags, id = eventId }: Making & { id?: string },
) {
  const reminder = buildReminderPayload(eventId, date, tags);
  batch.set(`reminders/${id}`, { ...reminder, createdAt: now, updatedAt: now });
}

/** Adds a date with its reminder to a batch. */
export function addDate(
  batch: Batch,
  date: Data & DateRecord,
  { eventId = randomUUID(), ...making }: Making & { eventId?: string },
) {
  const { now } = making;
  batch.set(`events/${eventId}`, { ...date, createdAt: now, updatedAt: now });
  addReminder(batch, eventId, date, making);
  return { eventId, reminderId: eventId };
}
