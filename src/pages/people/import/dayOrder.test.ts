/*
 * Checks how an ambiguous date is rewritten, depending on the other dates of its list or, if none
 * of them tells, on the language.
 */
import { expect, test } from 'vitest';
import { monthFirstWriter } from './dayOrder.ts';

/**
 * The text stays as it is if months lead, and is swapped if days do.
 */
const [monthFirst, dayFirst] = ['5/6/1990', '6/5/1990'];

test.each([
  ['a day above 12 tells for all', ['30/04/1967'], 'en-US', dayFirst],
  ['also between dashes', ['04-30-1967'], 'en-GB', monthFirst],
  ['they disagree', ['30/04/1967', '04/30/1967'], 'en-GB', monthFirst],
  ['none tells', ['31/04/1990', '1990-05-30', '30.5.1990', '07/08/1990', ''], 'en-GB', dayFirst],
  ['none tells', ['31/04/1990', '1990-05-30', '30.5.1990', '07/08/1990', ''], 'en-US', monthFirst],
])('whether 5/6 is in May or June: %s', (_, dates, language, written) => {
  expect(monthFirstWriter(dates, language)('5/6/1990')).toBe(written);
});
