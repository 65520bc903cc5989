/*
 * Checks the path rules against the real route table, so a changed row or redirect can fail here.
 * Redirects are checked for targets and chains, single paths for their five flags, and the Mac
 * app's rules with a stubbed `window`. The stub is removed after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  desktopRedirect,
  hasChrome,
  isDesktopAllowedPath,
  isMenuRoute,
  isPublicPath,
  isReminderPath,
  isSessionDependentPath,
  isStickySignupPath,
  startsCloudWhenIdle,
  storeLegalPageUrl,
} from './paths.ts';
import { pages, redirects } from './routes.ts';

afterEach(() => vi.unstubAllGlobals());

test('every redirect reaches a page in one step', () => {
  for (const [path, target] of Object.entries(redirects)) {
    // The array makes the whole path one key; a plain string would be split at its dots.
    expect(pages, path).not.toHaveProperty([path]);
    // The fragment is cut off first, so "/#how-it-works" is looked up as "/".
    expect(isPublicPath(target.split('#')[0] ?? ''), target).toBe(true);
    expect(redirects, target).not.toHaveProperty([target]);
  }
});

// "/contact//" shows two ways of trimming: the public check strips one slash and finds no row,
// while the Mac app's check strips them all and finds "/contact".
test.each([
  // path, public, sign-up bar, header and footer, cloud when idle, in the Mac app
  ['/', true, false, false, false, false],
  ['/about/', true, false, true, false, false],
  ['/About', false, false, true, true, false],
  ['/birthday-wishes', true, true, true, false, false],
  ['/birthday-wishes/x', false, false, true, false, false],
  ['/sms-terms', true, true, true, false, true],
  ['/contact//', false, false, true, false, true],
  ['/christmas', true, false, true, false, false],
  ['/blogroll', false, false, true, true, false],
  ['/blog/a/b', true, true, true, false, false],
  ['/profile', false, false, true, false, false],
  ['/profile/abc', true, false, true, false, false],
  ['/group-card/abc', true, false, true, false, false],
  ['/reminder/abc', true, false, false, true, false],
  ['/reminders', false, false, true, true, false],
  ['/verify-email', true, false, false, true, true],
  ['/home', false, false, true, true, false],
])('%s', (path, ...expected) => {
  expect([
    isPublicPath(path),
    isStickySignupPath(path),
    hasChrome(path),
    startsCloudWhenIdle(path),
    isDesktopAllowedPath(path),
  ]).toEqual(expected);
});

test('a date in the URL sends signed-in users to the workspace', () => {
  expect(isSessionDependentPath('/invite', '')).toBe(true);
  const generator = (value: string) =>
    isSessionDependentPath('/greeting-generator', `?for=${value}`);
  // An id may have 1 to 128 characters; "a%20b" fails because it decodes to a space.
  expect(['abc_1', 'a'.repeat(128)].every(generator)).toBe(true);
  expect(['', 'a%20b', 'a'.repeat(129)].some(generator)).toBe(false);
  const reminders = ['/reminder/abc', '/reminder/abc/', `/reminder/${'a'.repeat(160)}`];
  expect(reminders.every(isReminderPath)).toBe(true);
  const others = ['/reminder', '/reminder/a.b', '/reminder/abc/x', `/reminder/${'a'.repeat(161)}`];
  expect(others.some(isReminderPath)).toBe(false);
});

test('the Mac app redirects some pages', () => {
  // Without a distribution nothing is stubbed, and the code acts as on the website. That call must
  // come first, since a stub lasts until the test ends.
  const answers = (distribution?: string) => {
    if (distribution) {
      const desktopBridge = { isDesktopShell: true, env: { distribution } };
      vi.stubGlobal('window', { desktopBridge, location: { protocol: 'file:' } });
    }
    const paths = ['/', '/templates/abc', '/faq/x', '/about'];
    return [...paths.map(desktopRedirect), storeLegalPageUrl('/tos/')];
  };
  const website = expect.stringMatching(/^https?:\/\/[^/]+\/terms\?embed=1$/);
  expect(answers()).toEqual(Array(5).fill(undefined));
  expect(answers('direct')).toEqual([
    '/home',
    '/greeting-templates',
    undefined,
    undefined,
    undefined,
  ]);
  // Only this distribution sends "/faq/x" home and opens the terms on the website.
  expect(answers('mas')).toEqual(['/home', '/greeting-templates', '/home', undefined, website]);
});

test('a menu can open three screens only', () => {
  // Apart from the first, these fail by an unlisted screen, a trailing slash, a fragment, slashes
  // in the query, and a value that isn't a string.
  const routes = [
    '/events?occasion=a-1',
    '/contacts',
    '/home/',
    '/home#x',
    '/account?to=//evil',
    7,
  ];
  expect(routes.filter(isMenuRoute)).toEqual(['/events?occasion=a-1']);
});
