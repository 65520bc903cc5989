/*
 * These tests pin the calendar arithmetic: countdowns at a fixed moment in Los Angeles,
 * differences in years, months and days, the wording for a count of days, and the day on which a
 * timestamp falls in a zone. The clock and the zone are passed in as options, so the countdowns
 * don't depend on the machine.
 */
import { expect, test } from 'vitest';
import { formatDateKey } from '#rules/dateLabels.ts';
import {
  civilDateDifference,
  countdownToDateKey,
  dateKeyInZone,
  daysAwayLabel,
  daysAwayText,
} from './occasionCountdown.ts';

test('counts down to the midnight that begins a day', () => {
  const options = { now: Date.parse('2028-05-01T22:30:15-07:00'), timeZone: 'America/Los_Angeles' };
  // Two calendar days are 172,800 seconds, and 22:30:15 has used up 81,015 of them, which leaves
  // 91,785.
  expect(countdownToDateKey('2028-05-03', options)).toEqual({
    days: 1,
    hours: 1,
    minutes: 29,
    seconds: 45,
    totalSeconds: 91_785,
    calendarDays: 2,
  });
  // A day that has begun or passed stops at zero; only `calendarDays` goes negative, or null for
  // April 31.
  const over = { days: 0, hours: 0, minutes: 0, seconds: 0, totalSeconds: 0 };
  expect(countdownToDateKey('2028-05-01', options)).toEqual({ ...over, calendarDays: 0 });
  expect(countdownToDateKey('2028-04-29', options)).toEqual({ ...over, calendarDays: -2 });
  expect(countdownToDateKey('2028-04-31', options)).toEqual({ ...over, calendarDays: null });
});

// In the first row 334 months and -5 days borrow February 2028: 333 months and 29 - 5 = 24 days.
test.each([
  ['2000-05-15', '2028-03-10', 27, 9, 24],
  ['2027-01-31', '2027-03-01', 0, 0, 29],
  ['2028-02-29', '2029-02-28', 0, 11, 30],
  ['2027-12-31', '2028-01-01', 0, 0, 1],
  ['2028-05-01', '2028-05-01', 0, 0, 0],
])('from %s to %s it is %i years, %i months and %i days', (from, to, years, months, days) => {
  expect(civilDateDifference(from, to)).toMatchObject({ years, months, days });
});

test('gives no difference to an earlier or impossible day', () => {
  expect(civilDateDifference('2028-05-02', '2028-05-01')).toBe(null);
  expect(civilDateDifference('2028-02-30', '2028-05-01')).toBe(null);
});

test.each([
  [0, 'Today', 'today'],
  [1, 'Tomorrow', 'tomorrow'],
  [12, 'In 12 days', '12 days away'],
  [-1, '1 day ago', '1 day ago'],
  [-4, '4 days ago', '4 days ago'],
  [null, '', ''],
])('%j days away reads "%s" and "%s"', (days, label, text) => {
  expect(daysAwayLabel(days)).toBe(label);
  expect(daysAwayText(days)).toBe(text);
});

test('formats date keys as they are, and timestamps by their day in a time zone', () => {
  expect(formatDateKey('2028-05-01T12:00:00Z', 'long')).toBe('Monday, May 1, 2028');
  expect(formatDateKey(new Date('2028-10-08T12:00Z'), 'shortMonthDay')).toBe('Oct 8');
  expect(formatDateKey('2028-02-30', 'long')).toBe('');

  // 03:00 UTC is still the evening before in Los Angeles, and seconds and milliseconds must give
  // the same day.
  const seconds = Date.parse('2028-05-01T03:00Z') / 1000;
  const zone = { timeZone: 'America/Los_Angeles' };
  expect(dateKeyInZone(seconds, zone)).toBe('2028-04-30');
  expect(dateKeyInZone(seconds * 1000, zone)).toBe('2028-04-30');
  expect(dateKeyInZone('', zone)).toBe(null);
});
