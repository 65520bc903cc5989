/*
 * Checks which day of a month shows a recurring date, and how the week is laid out for a locale.
 */
import { expect, test } from 'vitest';
import {
  localeFirstWeekday,
  occurrenceDayInMonth,
  weekdayColumn,
  weekdayHeaders,
} from './calendarOccurrence.ts';

// The 29th and 31st are clamped to shorter months, and months before the first date give null.
test.each([
  ['yearly', '2028-02-29', { '2027-02': null, '2028-02': 29, '2029-02': 28, '2029-03': null }],
  ['monthly', '2028-01-31', { '2027-12': null, '2028-02': 29, '2028-04': 30, '2029-01': 31 }],
  ['one-time', '2028-01-31', { '2028-01': 31, '2028-02': null, '2029-01': null }],
  ['weekly', '2028-01-03', { '2028-01': null, '2028-02': 14, '2028-03': null }],
])('%s from %s appears in %j', (recurrence, rawDate, months) => {
  // The clock is fixed because the weekly row depends on it: counted in sevens from January 3, the
  // next date after February 10 is February 14.
  const options = { now: Date.parse('2028-02-10T12:00Z'), timeZone: 'UTC' };
  for (const [month, day] of Object.entries(months)) {
    const [year, number] = month.split('-').map(Number);
    const shown = occurrenceDayInMonth(
      { rawDate, recurrence },
      year ?? 0,
      (number ?? 0) - 1,
      options,
    );
    expect(shown, month).toBe(day);
  }
});

test("starts the week on the locale's first weekday", () => {
  expect(localeFirstWeekday('de-DE')).toBe(1);
  expect(localeFirstWeekday('en-US')).toBe(0);
  // An invalid tag makes `Intl.Locale` throw, which falls back to Sunday.
  expect(localeFirstWeekday('not a language')).toBe(0);
  expect(weekdayHeaders(1)).toEqual(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']);
  // Sunday in a week from Monday: (0 - 1 + 7) % 7 = 6, the last column.
  expect(weekdayColumn(0, 1)).toBe(6);
});
