import { REMINDER_DAY_OPTIONS } from '#rules/reminderDays.ts';

const ahead = REMINDER_DAY_OPTIONS.filter(({ value }) => value > 0);
const oneOf = (choices: (string | number)[]) =>
  `${choices.slice(0, -1).join(', ')} or ${choices.at(-1)}`;

/** "1, 3, 7 or 14 days before" */
export const REMINDER_DAYS_PHRASE = `${oneOf(ahead.map(({ value }) => value))} days before`;

/** "on the day, or 1 day, 3 days, 7 days or 14 days before" */
export const REMINDER_CHOICES_TEXT = `on the day, or ${oneOf(
  ahead.map(({ label }) => label.replace(/ before$/, '')),
)} before`;
