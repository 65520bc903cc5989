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
import { canonicalDay, type SavedDate, savedDay } from './savedDay.ts';

export type Occurrence = {
  /** 12:00 UTC of its day. */
  date: number;
  dateKey: DateKey;
  /** Whole days from today, negative when it has passed. */
  daysAway: number;
  recurrence: string;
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

/** The last occurrence before a day, and the first one from it on. */
function occurrencesAround(first: number, recurrence: string, day: number) {
  if (first >= day) return { next: first };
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
function occurrence(first: number, recurrence: string, { now, timeZone }: Today): Occurrence {
  const today = todayInZone(now, timeZone);
  const date = occurrencesAround(first, recurrence, today).next ?? first;
  const daysAway = (date - today) / DAY;
  return { date, dateKey: dateKey(date), daysAway, recurrence, past: daysAway < 0 };
}

const YEARLY_TYPES = new Set(['birthday', 'anniversary', 'workanniversary']);

/** The next occurrence by the stored recurrence; used for reminders. */
export function nextOccasion(event: SavedDate, options: Today = {}): Occurrence | null {
  const first = canonicalDay(event);
  if (first === null) return null;
  const type = (event.eventType || event.type || '').toLowerCase();
  const usual = YEARLY_TYPES.has(type) ? 'yearly' : 'one-time';
  return occurrence(first, event.recurrence || usual, options);
}

/** The next occurrence for display: parses leniently, and birthdays always repeat. */
export function nextEventOccurrence(event: SavedDate, options: Today = {}): Occurrence | null {
  const first = savedDay(event);
  return first === null ? null : occurrence(first, effectiveRecurrence(event), options);
}

export function daysUntilEvent(event: SavedDate, options?: Today): number | null {
  return nextEventOccurrence(event, options)?.daysAway ?? null;
}

/** The first occurrence on or after a day; null if the date is over by then. */
export function occurrenceFrom(event: SavedDate, day: DateKey): DateKey | null {
  const next = nextEventOccurrence(event, { now: Date.parse(day), timeZone: 'UTC' });
  return next && !next.past ? next.dateKey : null;
}

export function nextEventDateKey(event: SavedDate, options?: Today): DateKey | null {
  return nextEventOccurrence(event, options)?.dateKey ?? null;
}

/** The last occurrence before a day; null if there was none. */
function occurrenceBefore(event: SavedDate, day: DateKey): DateKey | null {
  const first = savedDay(event);
  const noon = parseCivilDate(day);
  if (first === null || noon === null) return null;
  const { last } = occurrencesAround(first, effectiveRecurrence(event), noon);
  return last === undefined ? null : dateKey(last);
}

/** The occurrence that is nearest to a day, such as one that was the date's before a correction. */
export function nearestOccurrence(event: SavedDate, day: DateKey): DateKey | null {
  const next = occurrenceFrom(event, day);
  const last = occurrenceBefore(event, day);
  if (!next || !last) return next ?? last;
  const away = (other: DateKey) => Math.abs(daysBetweenKeys(day, other) ?? 0);
  return away(last) < away(next) ? last : next;
}

const RECENTLY_PASSED_DAYS = 30;

/** A yearly date that fell a few days ago, for a belated message. */
export function recentlyPassedOccasion(
  event: SavedDate,
  { withinDays = RECENTLY_PASSED_DAYS, ...today }: Today & { withinDays?: number } = {},
): { daysAgo: number; dateKey: DateKey } | null {
  const now = todayKey(today);
  const last = effectiveRecurrence(event) === 'yearly' ? occurrenceBefore(event, now) : null;
  const daysAgo = last && daysBetweenKeys(last, now);
  return last && daysAgo && daysAgo <= withinDays ? { daysAgo, dateKey: last } : null;
}
