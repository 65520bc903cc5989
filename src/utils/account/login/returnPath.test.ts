/*
 * Checks which return paths are accepted, and where someone lands after signing in. The first
 * table covers the sanitising alone; the later tests pass paths straight to `postAuthDestination`,
 * which doesn't sanitise them.
 */
import { expect, test } from 'vitest';
import { postAuthDestination, sanitizeReturnPath } from './returnPath.ts';

// Some candidates only show what they are once resolved or decoded: `/a/..//` leaves a path
// starting with two slashes, which a browser takes for another host, and `%6C` is the letter l.
// The long one has 2001 characters, one too many.
test.each([
  ['/home?welcome=1#top', '/home?welcome=1#top'],
  ['/a/../events', '/events'],
  ['/logins', '/logins'],
  ['', ''],
  ['home', ''],
  ['//evil.example', ''],
  ['/\\evil.example', ''],
  ['/a/..//evil.example', ''],
  ['/home\n', ''],
  [`/${'x'.repeat(2000)}`, ''],
  ['/login/account-access', ''],
  ['/LOGIN?x=1', ''],
  ['/%6Cogin', ''],
  ['/desktop/google-signin', ''],
  [undefined, ''],
])('the return path %j is sanitised to %j', (candidate, path) => {
  expect(sanitizeReturnPath(candidate)).toBe(path);
});

const welcome = '/home?welcome=1&source=post_signup_activation';
const pendingLink = '/home?add=birthday';

// A specific page beats the pending link, which in turn beats the plain dashboard and the welcome.
// For new users, a reminder page counts as the plain dashboard.
test.each([
  [{}, '/home'],
  [{ from: '/events?x=1' }, '/events?x=1'],
  [{ from: '/home/', pendingLink }, pendingLink],
  [{ from: '/people', pendingLink }, '/people'],
  [{ isNewUser: true }, welcome],
  [{ isNewUser: true, from: '/reminder/abc' }, welcome],
  [{ isNewUser: true, from: '/reminder/abc', pendingLink }, pendingLink],
  [{ isNewUser: true, from: '/home?welcome=1&verified=1' }, '/home?welcome=1&verified=1'],
  [{ isNewUser: true, from: '/home?add=anniversary', pendingLink }, '/home?add=anniversary'],
  [{ isNewUser: true, from: '/account?slack=add' }, '/account?slack=add'],
])('%j leads to %s', (arrival, destination) => {
  expect(postAuthDestination(arrival)).toBe(destination);
});

test("a greeting's recipient is welcomed according to the link's campaign", () => {
  expect(postAuthDestination({ isNewUser: true, signupSource: 'recipient_loop' })).toMatch(
    /^\/home\?welcome=1&source=recipient_loop&utm_source=recipient_loop&/,
  );
});
