import { useCallback, useEffect, useState } from 'react';
import { type DateKey, daysBetweenKeys, type Today, todayKey } from '#rules/civilDate.ts';
import { type HolidayKey, type HolidayOccurrence, nextHolidayOccurrence } from './holidayDates.ts';
import { onNewDay } from './onNewDay.ts';

/** Days from today to a date, negative when it has passed; null for an invalid date. */
function daysUntilLocalDate(date: DateKey, today?: Today): number | null {
  return daysBetweenKeys(todayKey(today), date.slice(0, 10));
}

export type HolidayCountdown = {
  occurrence: HolidayOccurrence;
  /** The days until each of the occurrence's named dates, under the same keys. */
  days: Readonly<Record<string, number>>;
  daysAway: number;
  isToday: boolean;
};

/** Null once the holiday's known dates are over. */
export function holidayOccurrenceCountdown(
  holiday: HolidayKey,
  options?: Today,
): HolidayCountdown | null {
  const today = todayKey(options);
  const occurrence = nextHolidayOccurrence(holiday, today);
  if (!occurrence) return null;
  const days: Record<string, number> = {};
  for (const [name, value] of Object.entries(occurrence)) {
    const away = typeof value === 'string' ? daysBetweenKeys(today, value.slice(0, 10)) : null;
    if (away !== null) days[name] = away;
  }
  const daysAway = days.date ?? 0;
  return { occurrence, days, daysAway, isToday: daysAway === 0 };
}

/** Recomputes when a new day begins; null while prerendering, when the reader's date is unknown. */
function useDaily<Value>(count: () => Value): Value | null {
  const [value, setValue] = useState<Value | null>(null);
  useEffect(() => {
    const refresh = () => setValue(() => count());
    refresh();
    return onNewDay(refresh);
  }, [count]);
  return value;
}

export function useHolidayCountdown(holiday: HolidayKey): HolidayCountdown | null {
  return useDaily(useCallback(() => holidayOccurrenceCountdown(holiday), [holiday]));
}

/**
 * Returns a function that counts the days until a date; null until the page has mounted.
 */
export function useDaysUntil(): ((date: DateKey) => number | null) | null {
  return useDaily(daysUntilNow);
}

function daysUntilNow() {
  const now = Date.now();
  return (date: DateKey) => daysUntilLocalDate(date, { now });
}
