import { type Repeating, resolveRecurrence } from './eventRecurrence.ts';
import {
  type DayToSave,
  OccasionDateError,
  type OccasionDateProblem,
  validateDay,
} from './occasionDateRule.ts';
import { canonicalOccasionKey } from './occasionOptions.ts';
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

/**
 * What is checked of a person's date. An occasion in the user's own words, such as "Hire date",
 * may come back every year.
 */
export const dateOfPerson = ({ eventDate, eventType }: Person): DateToSave => ({
  date: eventDate,
  eventType: canonicalOccasionKey(eventType) ?? 'Birthday',
});
