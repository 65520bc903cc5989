import {
  clampedDay,
  DAY,
  type DateKey,
  dateKey,
  datePartsOf,
  parseCivilDate,
  type Today,
  todayInZone,
} from './civilDate.ts';
import { effectiveRecurrence } from './eventRecurrence.ts';
import { canonicalDay, rawDateKey, type SavedDate, savedDay } from './savedDay.ts';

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

/** The first occurrence on or after today; a one-time date is returned as it is. */
function nextDay(first: number, recurrence: string, today: number): number {
  if (first >= today) return first;
  const months = MONTHS_APART.get(recurrence);
  if (months) {
    const start = datePartsOf(first);
    const now = datePartsOf(today);
    const elapsed = (now.year - start.year) * 12 + now.month - start.month;
    const steps = Math.floor(elapsed / months);
    const after = (n: number) => clampedDay(start.year, start.month + n * months, start.day);
    return after(steps) < today ? after(steps + 1) : after(steps);
  }
  const step = daysApart(recurrence) * DAY;
  return step ? first + Math.ceil((today - first) / step) * step : first;
}

function occurrence(first: number, recurrence: string, { now, timeZone }: Today): Occurrence {
  const today = todayInZone(now, timeZone);
  const date = nextDay(first, recurrence, today);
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

const RECENTLY_PASSED_DAYS = 30;

/** A yearly date that fell a few days ago, for a belated message. */
export function recentlyPassedOccasion(
  event: SavedDate,
  { now, timeZone, withinDays = RECENTLY_PASSED_DAYS }: Today & { withinDays?: number } = {},
): { daysAgo: number; dateKey: DateKey } | null {
  const first = parseCivilDate(rawDateKey(event));
  if (first === null || effectiveRecurrence(event) !== 'yearly') return null;
  const today = todayInZone(now, timeZone);
  const { month, day } = datePartsOf(first);
  const { year } = datePartsOf(today);
  const inYear = (y: number) => clampedDay(y, month, day);
  const last = inYear(year) > today ? inYear(year - 1) : inYear(year);
  const daysAgo = (today - last) / DAY;
  const recent = last >= first && daysAgo >= 1 && daysAgo <= withinDays;
  return recent ? { daysAgo, dateKey: dateKey(last) } : null;
}
