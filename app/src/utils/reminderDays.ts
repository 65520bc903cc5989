import { counted } from './textForms.ts';

/** How long before a date its reminder comes. */
export function reminderDayWords(days: number): string {
  if (days === 0) return 'On the day';
  return `${counted(days, 'day')} before`;
}

export const REMINDER_DAY_OPTIONS = [0, 1, 3, 7, 14].map((value) => ({
  value,
  label: reminderDayWords(value),
}));

/** Normalizes reminder days for storing. Undefined for a non-list, so the field stays unchanged. */
export function normalizeEventReminderDays(value: unknown): number[] | undefined {
  if (!Array.isArray(value)) return undefined;
  const days = value.map(Number).filter((n) => Number.isInteger(n) && n >= 0 && n <= 365);
  return [...new Set(days)].sort((a, b) => a - b);
}

const NO_REMINDERS = 'none';

/** Reminder days as a file holds them. */
export const reminderDaysText = (days: readonly number[] = [1]): string =>
  days.join('|') || NO_REMINDERS;

/** Undefined if the text names no day. */
export function readReminderDays(text: string): number[] | undefined {
  if (text.trim().toLowerCase() === NO_REMINDERS) return [];
  const days = normalizeEventReminderDays(text.split(/[|,\s]+/).filter(Boolean));
  return days?.length ? days : undefined;
}

/** An empty list means no reminders; a list without any valid day counts as not set. */
const isUsable = (days: unknown) =>
  Array.isArray(days) && (days.length === 0 || normalizeEventReminderDays(days)?.length !== 0);

/** The days on which a date's reminders are sent: from its reminder, else from the date itself. */
export function effectiveReminderDays(
  event: { reminderDays?: unknown } | undefined,
  reminder?: { reminderDays?: unknown } | null,
): number[] | undefined {
  return normalizeEventReminderDays([reminder?.reminderDays, event?.reminderDays].find(isUsable));
}

/** A date this close gets its reminder e-mail as soon as it is saved. */
export const EMAIL_ON_SAVE_WITHIN_DAYS = 2;
