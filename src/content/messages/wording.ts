/*
 * Turns dates and optional parts into display text. Missing values drop out: `sentences` filters
 * before joining, so no stray spaces remain, and `yearRows` makes no row for an undefined day.
 */
import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import type { HolidayOccurrence } from '../../utils/dates/holidayDates.ts';

/** "Sunday, March 8, 2026" */
export const longDate = (date: DateKey | undefined) => formatDateKey(date, 'long');

/** Joins the sentences that apply. */
export const sentences = (...parts: (string | false | null | undefined)[]) =>
  parts.filter(Boolean).join(' ');

/** Rows of a date card: "Halloween 2027", "Halloween 2028". */
export const yearRows = (name: string, days: (HolidayOccurrence | undefined)[]) =>
  days.flatMap((day) => (day ? { label: `${name} ${day.year}`, date: day.date } : []));

/**
 * Promises an email one day ahead, so it must change if that timing does.
 */
export const SIGNUP_SUBTEXT =
  'Save the birthdays and anniversaries of the people on your list. Tivalune emails you the day before each one, with a message ready to edit and send.';
