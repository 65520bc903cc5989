/*
 * Checks the headline for fixed days, which are passed in so that the results don't depend on when
 * the tests run.
 */
import { expect, test } from 'vitest';
import { pickSeasonalPromotion } from './seasonalPromotion.ts';

test.each([
  ['2026-11-25', 'Thanksgiving is tomorrow'],
  ['2026-11-27', 'Hanukkah is coming'],
  ['2026-05-11', "A late Mother's Day message still counts"],
  ['2026-05-14', 'Graduation season'],
  ['2026-12-05', 'Hanukkah is here'],
  ['2027-12-25', 'Christmas is today'],
  ['2026-07-15', 'Never forget a birthday'],
])('on %s the banner says "%s"', (day, headline) => {
  expect(pickSeasonalPromotion(day).headline).toBe(headline);
});
