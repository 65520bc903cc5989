/*
 * Checks that the oldest date decides the month, that one undated product empties it, and that
 * entries without sources don't count.
 */
import { expect, test } from 'vitest';
import { factsCheckedMonth } from './competitorFacts.ts';

const product = (checkedOn?: string) => ({ sources: ['https://example.com'], checkedOn });

test.each([
  [[product('2027-03-31'), product('2027-01-02'), {}], 'January 2027'],
  [[product('2027-03-31'), product()], ''],
  [[{}], ''],
])('the facts of %j were checked in "%s"', (services, month) => {
  expect(factsCheckedMonth(services)).toBe(month);
});
