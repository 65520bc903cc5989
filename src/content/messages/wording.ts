import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';

/** "Sunday, March 8, 2026" */
export const longDate = (date: DateKey | undefined) => formatDateKey(date, 'long');

/** Joins the sentences that apply. */
export const sentences = (...parts: (string | false | undefined)[]) =>
  parts.filter(Boolean).join(' ');

export const SIGNUP_SUBTEXT =
  'Save the birthdays and anniversaries of the people on your list. Tivalune emails you the day before each one, with a message ready to edit and send.';
