import { expect, test } from 'vitest';
import { readPlainDate } from './readPlainDate.ts';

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
  ['Feb 30', null],
  ['soon', null],
])('on December 26, %j is %s', async (text, day) => {
  expect(await readPlainDate(text, afternoon)).toBe(day);
});
