import { clockInZone } from './timeZones.ts';

/**
 * A calendar day without time or zone: "YYYY-MM-DD". For arithmetic a key is converted to its
 * "noon": 12:00 UTC of that day in milliseconds. Noons are whole `DAY`s apart, so neither time zones
 * nor daylight saving time can shift a day.
 */
export type DateKey = string;

export type DateParts = { year: number; month: number; day: number };

/** The reference time of date calculations; defaults to now in the device's time zone. */
export type Today = { now?: number; timeZone?: string };

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const MONTH_NAMES = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

/** The number of days in a month (1 to 12). February has 29 when the year is unknown. */
export function daysInMonth(year: number, month: number, yearKnown = true): number {
  if (month === 2) {
    const leap = year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);
    return leap || !yearKnown ? 29 : 28;
  }
  return month === 4 || month === 6 || month === 9 || month === 11 ? 30 : 31;
}

export function isValidCivilDay({ year, month, day }: DateParts, yearKnown = true): boolean {
  const whole = Number.isInteger(month) && Number.isInteger(day);
  const inYear = month >= 1 && month <= 12;
  return whole && inYear && day >= 1 && day <= daysInMonth(year, month, yearKnown);
}

/** The noon of a day, clamped to the month's end; months above 12 roll over into later years. */
export function clampedDay(year: number, month: number, day: number): number {
  const realYear = year + Math.floor((month - 1) / 12);
  const realMonth = ((month - 1) % 12) + 1;
  return Date.UTC(realYear, realMonth - 1, Math.min(day, daysInMonth(realYear, realMonth)), 12);
}

/** Parses a date key, or an ISO string that starts with one, to its noon; null if invalid. */
export function parseCivilDate(value: unknown): number | null {
  const match = /^(\d{4})-(\d\d)-(\d\d)(?:T|$)/.exec(String(value ?? ''));
  if (!match) return null;
  const [year, month, day] = [Number(match[1]), Number(match[2]), Number(match[3])];
  const exists = year >= 100 && isValidCivilDay({ year, month, day });
  return exists ? Date.UTC(year, month - 1, day, 12) : null;
}

/** The UTC date of an instant. */
export function dateKey(instant: number): DateKey {
  return keyOfParts(datePartsOf(instant));
}

export function keyOfParts({ year, month, day }: DateParts): DateKey {
  const padded = (n: number, length: number) => String(n).padStart(length, '0');
  return `${padded(year, 4)}-${padded(month, 2)}-${padded(day, 2)}`;
}

export function datePartsOf(instant: number): DateParts {
  const date = new Date(instant);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}

export function civilDateParts(key: DateKey | null): DateParts | null {
  const noon = parseCivilDate(key);
  return noon === null ? null : datePartsOf(noon);
}

/** The noon of the current day in a time zone. */
export function todayInZone(now = Date.now(), timeZone?: string): number {
  const { year, month, day } = clockInZone(now, timeZone);
  return Date.UTC(year, month - 1, day, 12);
}

export function todayKey({ now, timeZone }: Today = {}): DateKey {
  return dateKey(todayInZone(now, timeZone));
}

export function addDays(key: DateKey, days: number): DateKey {
  return dateKey(Date.parse(`${key}T12:00Z`) + days * DAY);
}

/** 0 for Sunday to 6 for Saturday. */
export function weekdayOf(key: DateKey): number {
  return new Date(`${key}T12:00Z`).getUTCDay();
}

/** Whole days from one key to another, negative when the second is earlier. */
export function daysBetweenKeys(from: DateKey, to: DateKey): number | null {
  const start = parseCivilDate(from);
  const end = parseCivilDate(to);
  return start === null || end === null ? null : (end - start) / DAY;
}

/** The milliseconds of a date object or a stored timestamp; null for anything else. */
export function instantOf(value: unknown): number | null {
  const date =
    value && typeof value === 'object' && 'toDate' in value && typeof value.toDate === 'function'
      ? value.toDate()
      : value;
  return date instanceof Date && !Number.isNaN(date.getTime()) ? date.getTime() : null;
}

/** Like `instantOf`, but also accepts a date string, or a number of seconds or milliseconds. */
export function toMillis(value: unknown): number | null {
  if (typeof value === 'number') return instantOf(new Date(value < 1e11 ? value * 1000 : value));
  return instantOf(typeof value === 'string' ? new Date(value) : value);
}
