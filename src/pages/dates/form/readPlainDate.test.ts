/*
 * Pins down which day a typed text stands for. The current time is passed in, so the results don't
 * depend on when the tests run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { readPlainDate } from './readPlainDate.ts';

afterEach(() => vi.unstubAllEnvs());

/**
 * Months count from zero, so this is December 26, 2026, at 17:00. "Dec 26" must still be today at
 * that hour, while "Dec 25" moves on to 2027.
 */
const afternoon = new Date(2026, 11, 26, 17);

test.each([
  ['Dec 25', '2027-12-25'],
  ['Dec 26', '2026-12-26'],
  ['Jan 5', '2027-01-05'],
  ['May 12, 1990', '1990-05-12'],
  ['yesterday', '2026-12-25'],
  ['tomorrow at 5pm', '2026-12-27'],
  ['April 31', null],
  ['Feb 29, 2027', null],
  ['29 feb', '2024-02-29'],
  ['Feb 30', null],
  ['soon', null],
  ['last Saturday', '2026-12-19'],
  ['Saturday last week', '2026-12-19'],
  ['last day of May', '2027-05-31'],
  ['day after tomorrow', '2026-12-28'],
  ['The day before yesterday', '2026-12-24'],
  ['second Sunday in May', null],
  ['a week from tomorrow', null],
  ['on March 5th!', '2027-03-05'],
  ['12.05.1990', '1990-05-12'],
  ['12. 5. 90', '1990-05-12'],
  ['05/12/1990', '1990-05-12'],
  ['30.02.1990', null],
  ['4/2/36', '1936-04-02'],
  ["2 April '48", '1948-04-02'],
  ['6/17/28', '2028-06-17'],
  ['June 17, 2048', '2048-06-17'],
  ['2036-05-03', '2036-05-03'],
])('on December 26, %j is %s', async (text, day) => {
  expect(await readPlainDate(text, afternoon)).toBe(day);
});

test('"in 2 weeks" is the same weekday, also when the clocks change meanwhile', async () => {
  // In London the clocks change on October 31 and March 28, 2027, so each two-week span below
  // contains a change.
  vi.stubEnv('TZ', 'Europe/London');
  expect(await readPlainDate('in 2 weeks', new Date(2027, 9, 18, 17))).toBe('2027-11-01');
  expect(await readPlainDate('in 2 weeks', new Date(2027, 2, 20, 17))).toBe('2027-04-03');
});
