import {
  clampedDay,
  DAY,
  type DateKey,
  dateKey,
  datePartsOf,
  daysBetweenKeys,
  parseCivilDate,
  type Today,
  todayInZone,
  todayKey,
} from './civilDate.ts';
import { effectiveRecurrence } from './eventRecurrence.ts';
import { type DayFields, savedDay } from './savedDay.ts';

export type Occurrence = {
  dateKey: DateKey;
  /** Whole days from today, negative when it has passed. */
  daysAway: number;
  past: boolean;
};

const MONTHS_APART = new Map([
  ['monthly', 1],
  ['quarterly', 3],
  ['yearly', 12],
]);

function daysApart(recurrence: string): number {
  if (recurrence === 'daily') return 1;
  if (recurrence === 'weekly') return 7;
  // Six digits at most, or the next day would be out of Date's range.
  return Number(/^custom:(\d{1,6})$/.exec(recurrence)?.[1] ?? 0);
}

/** The last occurrence before a day, and the first one from it on; all days are noons. */
function occurrencesAround(event: DayFields, day: number | null): { last?: number; next?: number } {
  const first = savedDay(event);
  if (first === null || day === null) return {};
  if (first >= day) return { next: first };
  const recurrence = effectiveRecurrence(event);
  const months = MONTHS_APART.get(recurrence);
  const step = daysApart(recurrence) * DAY;
  if (!months && !step) return { last: first };
  const start = datePartsOf(first);
  const now = datePartsOf(day);
  const elapsed = (now.year - start.year) * 12 + now.month - start.month;
  const at = (n: number) =>
    months ? clampedDay(start.year, start.month + n * months, start.day) : first + n * step;
  const steps = Math.floor(months ? elapsed / months : (day - first) / step);
  const count = at(steps) < day ? steps + 1 : steps;
  return { last: at(count - 1), next: at(count) };
}

/** The next occurrence; a one-time date that has passed is returned as it is. */
export function nextEventOccurrence(
  event: DayFields,
  { now, timeZone }: Today = {},
): Occurrence | null {
  const today = todayInZone(now, timeZone);
  const { last, next = last } = occurrencesAround(event, today);
  if (next === undefined) return null;
  const daysAway = (next - today) / DAY;
  return { dateKey: dateKey(next), daysAway, past: daysAway < 0 };
}

export function daysUntilEvent(event: DayFields, options?: Today): number | null {
  return nextEventOccurrence(event, options)?.daysAway ?? null;
}

export function nextEventDateKey(event: DayFields, options?: Today): DateKey | null {
  return nextEventOccurrence(event, options)?.dateKey ?? null;
}

/** The first occurrence on or after a day; null if the date is over by then. */
export function occurrenceFrom(event: DayFields, day: DateKey): DateKey | null {
  const { next } = occurrencesAround(event, parseCivilDate(day));
  return next === undefined ? null : dateKey(next);
}

/** The last occurrence before a day; null if there was none. */
export function occurrenceBefore(event: DayFields, day: DateKey): DateKey | null {
  const { last } = occurrencesAround(event, parseCivilDate(day));
  return last === undefined ? null : dateKey(last);
}

/** The occurrence that is nearest to a day, such as one that was the date's before a correction. */
export function nearestOccurrence(event: DayFields, day: DateKey): DateKey | null {
  const next = occurrenceFrom(event, day);
  const last = occurrenceBefore(event, day);
  if (!next || !last) return next ?? last;
  const away = (other: DateKey) => Math.abs(daysBetweenKeys(day, other) ?? 0);
  return away(last) < away(next) ? last : next;
}

/** For this long, a date that has gone by can still get its message. */
export const recentDays = 30;

/** A yearly date that fell a few days ago, for a belated message. */
export function recentlyPassedOccasion(
  event: DayFields,
  today?: Today,
): { daysAgo: number; dateKey: DateKey } | null {
  const now = todayKey(today);
  const last = effectiveRecurrence(event) === 'yearly' ? occurrenceBefore(event, now) : null;
  const daysAgo = last && daysBetweenKeys(last, now);
  return last && daysAgo && daysAgo <= recentDays ? { daysAgo, dateKey: last } : null;
}
