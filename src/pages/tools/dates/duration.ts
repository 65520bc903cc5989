import { type Today, todayKey } from '#rules/civilDate.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { clockInZone } from '#rules/timeZones.ts';
import { civilDateDifference } from '../../../utils/dates/occasionCountdown.ts';
import { hasFullYear } from './hasFullYear.ts';

/**
 * The time since midnight of a date; null for an invalid, half-typed or future date. Every day
 * counts 24 hours, also when the clocks change.
 */
export function calculateDuration(start: string, { now = Date.now(), timeZone }: Today = {}) {
  const key = rawDateKey({ rawDate: start });
  const difference = key && civilDateDifference(key, todayKey({ now, timeZone }));
  if (!difference || !hasFullYear(start)) return null;
  const { years, months, totalDays } = difference;
  const { hour, minute, second } = clockInZone(now, timeZone);
  const totalHours = totalDays * 24 + hour;
  const totalMinutes = totalHours * 60 + minute;
  return {
    ...difference,
    totalHours,
    totalMinutes,
    totalSeconds: totalMinutes * 60 + second,
    totalWeeks: Math.floor(totalDays / 7),
    totalMonths: years * 12 + months,
  };
}

export type Duration = NonNullable<ReturnType<typeof calculateDuration>>;

/** The next anniversary of a date, today included; February 29 falls back to February 28. */
export const getNextAnniversaryDate = (start: string, options?: Today) =>
  nextEventOccurrence({ rawDate: start, recurrence: 'yearly' }, options);
