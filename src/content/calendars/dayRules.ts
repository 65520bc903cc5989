/*
 * Builds date rules: each factory takes its settings once and returns a function that works out
 * the day for the year it is given.
 */
import { addDays, type DateKey, keyOfParts } from '#rules/civilDate.ts';
import {
  type HolidayKey,
  holidayInYear,
  nthWeekdayOfMonth,
} from '../../utils/dates/holidayDates.ts';

/** Gives an entry's day in a year; null if it isn't known. */
export type DayRule = (year: number) => DateKey | null;

export const fixed =
  (month: number, day: number): DayRule =>
  (year) =>
    keyOfParts({ year, month, day });

export const monday =
  (month: number, n: number): DayRule =>
  (year) =>
    nthWeekdayOfMonth(year, month, 1, n);

export const holiday =
  (key: HolidayKey, daysLater = 0): DayRule =>
  (year) => {
    // With no occurrence, the null passes through and no days are added.
    const occurrence = holidayInYear(key, year);
    return occurrence && addDays(occurrence.date, daysLater);
  };
