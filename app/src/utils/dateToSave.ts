import { type Repeating, resolveRecurrence } from './eventRecurrence.ts';
import {
  type DayToSave,
  OccasionDateError,
  type OccasionDateProblem,
  validateDay,
} from './occasionDateRule.ts';
import { canonicalOccasionKey } from './occasionOptions.ts';
import { isMovingHoliday } from './occasionWords.ts';
import type { Person } from './personData.ts';

export type DateToSave = Repeating & DayToSave;

/** Why a date can't be saved; null if it is valid or missing. */
export function validateOccasionDate(date: DateToSave): OccasionDateProblem | null {
  const recurrence = resolveRecurrence({ ...date, eventType: date.eventType || 'Birthday' });
  return validateDay(date, recurrence === 'one-time');
}

export function assertOccasionDate(date: DateToSave): void {
  const problem = validateOccasionDate(date);
  if (problem) throw new OccasionDateError(problem.reason);
}

const movingHoliday = (text = '') => (isMovingHoliday(text) ? text : undefined);

/**
 * What is checked of a person's date. An occasion in the user's own words, such as "Hire date",
 * may come back every year, but Mother's Day not on the same day.
 */
export const dateOfPerson = ({ eventDate, eventType, name }: Person): DateToSave => ({
  date: eventDate,
  name: movingHoliday(name),
  contactName: movingHoliday(name), // Eid is a name, too.
  eventType: canonicalOccasionKey(eventType) ?? movingHoliday(eventType) ?? 'Birthday',
});
