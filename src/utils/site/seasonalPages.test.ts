/*
 * Checks that seasonal titles take in a year or close up without one, and that descriptions lead
 * with their count.
 */
import { expect, test } from 'vitest';
import { seasonalPageDescription, seasonalPageTitle } from './seasonalPages.ts';

// A year of 0 is falsy, so it disappears like undefined, without leaving a double space.
test.each([
  ['/new-year-messages', 2027, 'Happy New Year 2027 Messages and Wishes'],
  ['/new-year-messages', undefined, 'Happy New Year Messages and Wishes'],
  ['/halloween', 2026, 'Halloween Messages and Card Wishes 2026'],
  ['/boss-day-messages', 2026, "Boss's Day Messages 2026: What to Write in a Card"],
  ['/boss-day-messages', 0, "Boss's Day Messages: What to Write in a Card"],
] as const)('%s in %s is called "%s"', (path, year, title) => {
  expect(seasonalPageTitle(path, year)).toBe(title);
});

test('a description begins with the number of messages', () => {
  expect(seasonalPageDescription('/diwali', 44)).toMatch(/^44 Diwali messages to copy, for family/);
});
