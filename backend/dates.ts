import { randomUUID } from 'node:crypto';
import { assertOccasionDate, type DateToSave, validateOccasionDate } from '#rules/dateToSave.ts';
import { buildReminderPayload } from '#rules/linkedRecords.ts';
import { isSameDate } from '#rules/messages/sameDate.ts';
import { clockInZone } from '#rules/timeZones.ts';
import { optionalText } from '#rules/untrusted.ts';
import { checked } from './callable.ts';
import type { Clock } from './clock.ts';
import type { Batch } from './documents/documents.ts';
import type { Data } from './documents/plain.ts';
import type { Services } from './services.ts';

/**
 * The web app validates by the device's calendar. The backend doesn't know that time zone, so here
 * a date has passed only when it has passed everywhere on earth.
 */
const withEarliestToday = (occasion: DateToSave, clock: Clock): DateToSave => ({
  ...occasion,
  today: clockInZone(clock(), 'Etc/GMT+12'),
});

export const checkDate = (occasion: DateToSave, clock: Clock) =>
  checked(() => assertOccasionDate(withEarliestToday(occasion, clock)));

/**
 * A person's new date, which comes every year if its day has passed: also "Mom and Dad's wedding" of
 * 1985, left at Birthday, which is over by its title.
 */
export function yearlyIfPast<Said extends DateToSave & { rawDate: string }>(
  said: Said,
  clock: Clock,
) {
  const occasion = withEarliestToday({ ...said, date: said.rawDate }, clock);
  return { ...said, recurrence: validateOccasionDate(occasion) ? 'yearly' : undefined };
}

/** Narrows a stored date or reminder to the types that the shared rules expect. */
export const readDate = (stored: Data) => ({
  ...stored,
  eventType: optionalText(stored.eventType),
  type: optionalText(stored.type),
  recurrence: optionalText(stored.recurrence),
  isRecurring: typeof stored.isRecurring === 'boolean' ? stored.isRecurring : undefined,
});

/** Must read exactly as in the index `dates_by_day`, or SQLite doesn't use that. */
const monthDay = `substr(iif(json_valid(fields), fields, '{}') ->> '$.rawDate.stringValue', 6, 5)`;

/** The saved dates of a new date's user that are the same one. */
export function findSameDates(
  { database, documents }: Pick<Services, 'database' | 'documents'>,
  date: Data,
): { id: string; data: Data }[] {
  const sameDay = database.prepare(
    `SELECT path FROM documents WHERE collection = 'events' AND owner = ? AND ${monthDay} = ?`,
  );
  return sameDay
    .all(String(date.userId), String(date.rawDate).slice(5, 10))
    .map(({ path }) => ({
      id: String(path).slice('events/'.length),
      data: documents.get(String(path)) ?? {},
    }))
    .filter(({ data }) => isSameDate(readDate(data), readDate(date)));
}

/** A date, as far as its reminder needs it. */
type NewDate = Parameters<typeof buildReminderPayload>[1];

type Making = { now: Date; tags?: string[] };

/**
 * Adds a reminder with the same ID as its date, so that tabs adding and deleting a date at the same
 * time never leave a duplicate or an orphaned reminder.
 */
export function addReminder(
  batch: Batch,
  eventId: string,
  date: NewDate,
  { now, tags, id = eventId }: Making & { id?: string },
) {
  const reminder = buildReminderPayload(eventId, date, tags);
  batch.set(`reminders/${id}`, { ...reminder, createdAt: now, updatedAt: now });
}

/** Adds a date with its reminder to a batch. */
export function addDate(
  batch: Batch,
  date: Data & NewDate,
  { eventId = randomUUID(), ...making }: Making & { eventId?: string },
) {
  const { now } = making;
  batch.set(`events/${eventId}`, { ...date, createdAt: now, updatedAt: now });
  addReminder(batch, eventId, date, making);
  return { eventId, reminderId: eventId };
}
