import {
  DAY,
  type DateKey,
  dateKey,
  datePartsOf,
  daysBetweenKeys,
  daysInMonth,
  parseCivilDate,
  type Today,
  todayInZone,
  todayKey,
  toMillis,
} from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import type { DayFields } from '#rules/savedDay.ts';
import { counted } from '#rules/textForms.ts';
import { clockInZone, type ZoneClock } from '#rules/timeZones.ts';

/** The date of a timestamp in a time zone. */
export function dateKeyInZone(value: unknown, { timeZone }: Pick<Today, 'timeZone'> = {}) {
  const instant = toMillis(value);
  return instant === null ? null : dateKey(todayInZone(instant, timeZone));
}

function timeOfDayInZone({ now = Date.now(), timeZone }: Today = {}): ZoneClock {
  return clockInZone(now, timeZone);
}

export type Countdown = Record<
  'days' | 'hours' | 'minutes' | 'seconds' | 'totalSeconds',
  number
> & {
  /** Calendar days until then; null for an invalid date. */
  calendarDays: number | null;
};

/** The time left until a day begins. Every day counts 24 hours, also when the clocks change. */
export function countdownToDateKey(key: DateKey, today: Today = {}): Countdown {
  const options = { ...today, now: today.now ?? Date.now() };
  const calendarDays = daysBetweenKeys(todayKey(options), key);
  const { hour, minute, second } = timeOfDayInZone(options);
  const gone = hour * 3600 + minute * 60 + second;
  const totalSeconds = Math.max(0, (calendarDays ?? 0) * 86_400 - gone);
  return {
    days: Math.floor(totalSeconds / 86_400),
    hours: Math.floor((totalSeconds % 86_400) / 3600),
    minutes: Math.floor((totalSeconds % 3600) / 60),
    seconds: totalSeconds % 60,
    totalSeconds,
    calendarDays,
  };
}

export type Difference = { years: number; months: number; days: number; totalDays: number };

/** An age or duration in whole years, months and days; null when the second day is earlier. */
export function civilDateDifference(from: DateKey, to: DateKey): Difference | null {
  const start = parseCivilDate(from);
  const end = parseCivilDate(to);
  if (start === null || end === null || end < start) return null;
  const earlier = datePartsOf(start);
  const later = datePartsOf(end);
  let months = (later.year - earlier.year) * 12 + later.month - earlier.month;
  let days = later.day - earlier.day;
  // January 31 to March 1 takes two months back: February alone is shorter than the gap.
  for (let month = later.month - 1; days < 0; month--) {
    months--;
    days += daysInMonth(later.year, month || 12);
  }
  return {
    years: Math.floor(months / 12),
    months: months % 12,
    days,
    totalDays: (end - start) / DAY,
  };
}

/** Monday, May 1, 2028 */
export function nextEventDateLabel(event: DayFields, today?: Today): string {
  return formatDateKey(nextEventDateKey(event, today), 'long');
}

/** " for Mar 2, 2027", unless that is the next occurrence, which the date's row shows anyway. */
export const forOtherDay = (event: DayFields, occurrence: DateKey): string =>
  occurrence === nextEventDateKey(event) ? '' : ` for ${formatDateKey(occurrence, 'short')}`;

/** What there is to say of an unsent message once its day has gone by. */
export const lateMessageText = (occurrence: DateKey): string =>
  `You can still send your message for ${formatDateKey(occurrence, 'shortMonthDay')}`;

type DayCount = number | null | undefined;

const isCount = (days: DayCount): days is number => Number.isFinite(days);

/** For a label of its own: "Today", "In 5 days", "3 days ago". */
export function daysAwayLabel(days: DayCount): string {
  if (!isCount(days)) return '';
  if (days === 0) return 'Today';
  if (days === 1) return 'Tomorrow';
  return days < 0 ? agoText(-days) : `In ${days} days`;
}

/** Within a sentence: "today", "5 days away", "3 days ago". */
export function daysAwayText(days: DayCount): string {
  if (!isCount(days)) return '';
  return days > 1 ? `${days} days away` : daysAwayLabel(days).toLowerCase();
}

const agoText = (days: number) => `${counted(days, 'day')} ago`;

export function daysAgoText(days: DayCount): string {
  if (!isCount(days)) return '';
  return days === 1 ? 'yesterday' : `${days} days ago`;
}
