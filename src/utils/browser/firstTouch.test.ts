// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { captureFirstTouch, firstTouchForSignup, readFirstTouch } from './firstTouch.ts';

/**
 * All ages below are counted from this fixed time.
 */
const now = Date.parse('2026-03-01T12:00:00Z');

beforeEach(() => {
  vi.useFakeTimers({ now });
  localStorage.clear();
  sessionStorage.clear();
});
afterEach(() => vi.useRealTimers());

/**
 * Changes the address without loading a page, then captures as a fresh visit would. Storage stays,
 * so several visits in one test build on each other.
 */
function visit(address: string, referrer = '') {
  window.history.replaceState(null, '', address);
  vi.spyOn(document, 'referrer', 'get').mockReturnValue(referrer);
  return captureFirstTouch();
}

const nothing = { source: null, medium: null, campaign: null, referrerHost: null };

// Where undefined is expected, the visit tells nothing about its origin: the tag holds an email
// address, the link is the site's own, or the referrer is a sign-in page, this site or not a web
// address.
test.each([
  [
    '/blog/my-post?utm_source=Newsletter&utm_medium=Email',
    '',
    { source: 'newsletter', medium: 'email', campaign: null, landingPath: '/blog/my-post' },
  ],
  ['/?utm_source=a%40b.example&utm_medium=email', '', undefined],
  ['/?utm_source=header_cta', '', undefined],
  ['/?utm_source=header_cta&utm_medium=x', '', { source: 'header_cta', medium: 'x' }],
  ['/', 'https://news.example/a?secret=1', { ...nothing, referrerHost: 'news.example' }],
  ['/', 'https://accounts.google.co.uk/signin', undefined],
  ['/', 'http://www.localhost/', undefined],
  ['/', 'android-app://org.example/', undefined],
])('a visit to %s from "%s"', (address, referrer, expected) => {
  const touch = visit(address, referrer);
  if (expected) expect(touch).toMatchObject(expected);
  else expect(touch).toBeUndefined();
});

// Both reminder paths end in ten characters, but only the one with digits counts as an identifier.
// The last path is cut to 120 characters, the slash included.
test.each([
  ['/reminder/abc123defg', '/reminder/:id'],
  ['/reminder/abcdefghij', '/reminder/abcdefghij'],
  ['/g/anything', '/g'],
  [`/${'a'.repeat(200)}`, `/${'a'.repeat(119)}`],
])('the landing path %s is kept as %s', (path, kept) => {
  visit(path);
  expect(firstTouchForSignup().landingPath).toBe(kept);
});

test('the first campaign stays for 90 days', () => {
  visit('/?utm_source=first');
  // Exactly 90 days still counts; one millisecond more lets the second campaign in.
  vi.setSystemTime(now + 90 * DAY);
  expect(visit('/?utm_source=second')?.source).toBe('first');
  vi.setSystemTime(now + 90 * DAY + 1);
  expect(visit('/?utm_source=second')?.source).toBe('second');
});

test('a record from the future counts for a day, and never dates a sign-up later than now', () => {
  visit('/?utm_source=first');
  // Setting the clock back makes the record's age minus one day, the lowest that is accepted. The
  // sign-up is then dated by the clock, not by the later record.
  vi.setSystemTime(now - DAY);
  expect(firstTouchForSignup()).toMatchObject({ source: 'first', at: new Date(now - DAY) });
  vi.setSystemTime(now - DAY - 1);
  expect(readFirstTouch()).toBeUndefined();
});

test('a sign-up in the Mac app is attributed to the app alone', () => {
  visit('/?utm_source=first');
  expect(firstTouchForSignup({ desktop: true })).toEqual({
    ...nothing,
    landingPath: null,
    at: new Date(now),
    platform: 'mac',
  });
});
