import { addDays, type DateKey } from './civilDate.ts';
import { occurrenceFrom } from './occasionDates.ts';
import type { DayFields } from './savedDay.ts';

export type ComingReminder = { day: DateKey; occurrence: DateKey; daysBefore: number };

/**
 * A date's reminders from a day on, in order of their days and for as long as it repeats. With a
 * short recurrence, each reminder day can be about a different occurrence.
 */
export function* comingReminders(
  date: DayFields,
  days: readonly number[],
  from: DateKey,
): Generator<ComingReminder, void> {
  const firstFrom = (day: DateKey, daysBefore: number): ComingReminder[] => {
    const occurrence = occurrenceFrom(date, addDays(day, daysBefore));
    return occurrence ? [{ day: addDays(occurrence, -daysBefore), occurrence, daysBefore }] : [];
  };
  let coming = days.flatMap((daysBefore) => firstFrom(from, daysBefore));
  while (coming.length > 0) {
    const next = coming.reduce((first, other) => (other.day < first.day ? other : first));
    yield next;
    coming = coming.flatMap((reminder) =>
      reminder === next ? firstFrom(addDays(next.day, 1), next.daysBefore) : reminder,
    );
  }
}
