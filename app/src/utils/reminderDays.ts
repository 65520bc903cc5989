/** How long before a date its reminder comes. */
export function reminderDayWords(days: number): string {
  if (days === 0) return 'On the day';
  return days === 1 ? '1 day before' : `${days} days before`;
}

export const REMINDER_DAY_OPTIONS = [0, 1, 3, 7, 14].map((value) => ({
  value,
  label: reminderDayWords(value),
}));

/** The reminder days to store from a list; undefined, so that the field is left alone, without one. */
export function normalizeEventReminderDays(value: unknown): number[] | undefined {
  if (!Array.isArray(value)) return undefined;
  const days = value.map(Number).filter((n) => Number.isInteger(n) && n >= 0 && n <= 365);
  return [...new Set(days)].sort((a, b) => a - b);
}
