// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { heroVariantOfTab, isReturningVisitor } from './landingVisit.ts';

afterEach(() => vi.restoreAllMocks());

const now = Date.parse('2027-03-31T12:00:00Z');
/**
 * Exactly 30 days before now, the oldest time that still counts.
 */
const monthAgo = Date.parse('2027-03-01T12:00:00Z');

// A time in the future passes because its age is negative. 'Infinity' fails the finite check, and
// 'soon' becomes NaN.
test.each([
  [monthAgo, true],
  [monthAgo - 1, false],
  [now + 1000, true],
  ['Infinity', false],
  ['soon', false],
])('a sign-up started at %s makes a returning visitor: %s', (time, returning) => {
  vi.spyOn(Date, 'now').mockReturnValue(now);
  localStorage.setItem('tivalune_signup_started_at', String(time));
  expect(isReturningVisitor()).toBe(returning);
});

test('a tab keeps the variant that it drew first', () => {
  // 0.34 is the lowest draw for B. The later 0.9 would give C, so the second B must come from
  // storage.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.34).mockReturnValue(0.9);
  expect([heroVariantOfTab(), heroVariantOfTab()]).toEqual(['B', 'B']);
});
