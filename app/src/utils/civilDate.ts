import { clockInZone } from './timeZones.ts';

/**
 * A day of the calendar, without time or zone: "YYYY-MM-DD". To count with days, a key becomes its
 * noon: 12:00 UTC of that day in milliseconds. Noons lie whole `DAY`s apart, so no time zone and no
 * daylight saving can move a day.
 */
export type DateKey = string;

export type DateParts = { year: number; month: number; day: number };

/** What date operations count from; by default the current time in the device's zone. */
export type Today = { now?: number; timeZone?: string };

export const DAY = 86_400_000;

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

/** Days of a month from 1 to 12. Without a known year, February has its 29th. */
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

/** The noon of a day, at most the month's last; months beyond December run into later years. */
export function clampedDay(year: number, month: number, day: number): number {
  const realYear = year + Math.floor((month - 1) / 12);
  const realMonth = ((month - 1) % 12) + 1;
  return Date.UTC(realYear, realMonth - 1, Math.min(day, daysInMonth(realYear, realMonth)), 12);
}

/** The noon of a text that is a date key or begins with one and "T"; null when it names no day. */
export function parseCivilDate(value: unknown): number | null {
  const match = /^(\d{4})-(\d\d)-(\d\d)(?:T|$)/.exec(String(value ?? ''));
  if (!match) return null;
  const [year, month, day] = [Number(match[1]), Number(match[2]), Number(match[3])];
  const exists = year >= 100 && isValidCivilDay({ year, month, day });
  return exists ? Date.UTC(year, month - 1, day, 12) : null;
}

/** The day of an instant in UTC. */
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

/** The noon of the day that a time zone's calendar shows at `now`. */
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

/** As `instantOf`, also of a text or number that a date can be made from. */
export const toMillis = (value: unknown): number | null =>
  instantOf(typeof value === 'string' || typeof value === 'number' ? new Date(value) : value);
