/*
 * Checks that content which needs dates is filled in while they are known and dropped afterwards,
 * for one holiday and for two together.
 */
import { expect, test } from 'vitest';
import { holidayInYear, upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import { type Dated, writerFor } from './dated.ts';

test('words that need a date are there as long as one is known', () => {
  const words = [
    'Always',
    ({ year }: { year: number }) => `Diwali ${year}`,
    (_: unknown, next?: { year: number }) => (next ? `then ${next.year}` : 'the last one'),
  ];
  const on = (day: string) => words.map(writerFor(upcomingHolidayOccurrences('diwali', day)));
  expect(on('2027-01-01')).toEqual(['Always', 'Diwali 2027', 'then 2028']);
  // With no date for 2029, the 2028 occurrence has none after it, so `next` is undefined in the
  // following check.
  expect(holidayInYear('diwali', 2029)).toBeNull();
  expect(on('2028-10-19')).toEqual(['Always', 'Diwali 2028', 'the last one']);
  // No occurrence is left by this day, so both functions give undefined while the plain string
  // stays.
  expect(on('2028-10-20')).toEqual(['Always', undefined, undefined]);
});

test('each of several holidays moves on to the next year by itself', () => {
  const text: Dated<string> = (day, _, [other]) => `${day.date} and ${other.date}`;
  const on = (today: string, other: 'orthodoxChristmas' | 'diwali') =>
    writerFor(
      upcomingHolidayOccurrences('christmas', today),
      upcomingHolidayOccurrences(other, today),
    )(text);
  expect(on('2025-12-26', 'orthodoxChristmas')).toBe('2026-12-25 and 2026-01-07');
  // One holiday without a date is enough to drop the whole text.
  expect(on('2028-12-01', 'diwali')).toBeUndefined();
});
