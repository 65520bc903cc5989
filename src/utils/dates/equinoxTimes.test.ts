/*
 * Checks the equinox sentence against the moments in the Nowruz table, read through
 * `holidayInYear`.
 */
import { expect, test } from 'vitest';
import { equinoxTimes } from './equinoxTimes.ts';
import { holidayInYear } from './holidayDates.ts';

// In 2028 the moment is 2:17 am UTC on March 20, still March 19 in Los Angeles, so the extra
// sentence appears.
test.each([
  [2026, '2:46 pm UTC: 6:16 pm in Tehran, 10:46 am in New York and Toronto, and 7:46 am in', ''],
  [2027, '8:25 pm UTC: 11:55 pm in Tehran, 4:25 pm in New York and Toronto, and 1:25 pm in', ''],
  [
    2028,
    '2:17 am UTC: 5:47 am in Tehran, 10:17 pm in New York and Toronto, and 7:17 pm in',
    " In North America, that's the evening of Sunday, March 19.",
  ],
])('the time of the equinox in %i', (year, times, evening) => {
  expect(equinoxTimes(holidayInYear('nowruz', year)?.equinox ?? '')).toBe(
    `The year turns at ${times} Los Angeles.${evening}`,
  );
});
