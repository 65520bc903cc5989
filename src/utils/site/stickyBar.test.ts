/*
 * Checks which kind of bar, if any, a page gets on a given day, with the eve and the day of a
 * holiday as the turning point.
 */
import { expect, test } from 'vitest';
import { barKind } from './stickyBar.ts';

test.each([
  ['/mothers-day', '2027-05-08', 'messages'],
  ['/mothers-day', '2027-05-09', 'seasonal'],
  ['/mothers-day', '2027-12-31', 'seasonal'],
  ['/wedding-wishes', '2027-01-01', 'messages'],
  ['/age-calculator', '2027-01-01', 'other'],
  ['/condolence-messages', '2027-01-01', undefined],
  ['/templates/birthday-wishes', '2027-01-01', undefined],
])('the bar on %s on %s is of the kind %s', (path, today, kind) => {
  expect(barKind(path, today)).toBe(kind);
});
