/*
 * Checks the sentences and analytics intents that follow from a return path, the effect of a date
 * typed earlier, and which of several targets wins. `arrive` builds the targets from a query
 * string and optional router state, as the log-in screen does.
 */
import { expect, test } from 'vitest';
import { stashPendingFirstDate } from '../../../utils/firstDate/pendingFirstDate.ts';
import { loginContextLine, readLoginTargets, signupIntent } from './loginTargets.ts';

/**
 * `URLSearchParams` encodes the path, so the `&who=mom` in `/home?add=birthday&who=mom` stays part
 * of `returnTo` instead of becoming a parameter of its own.
 */
const arrive = (returnTo: string, state?: unknown) =>
  readLoginTargets({ search: `?${new URLSearchParams({ returnTo })}`, state });

// Each row holds the path, the log-in sentence, the sign-up sentence and the intent; an empty
// sentence means that no line is shown. `/invites` makes sure that a path merely starting with
// `/invite` counts as an ordinary page.
test.each([
  ['', '', '', 'none'],
  [
    '/home',
    'Log in to continue to your dashboard.',
    'Create your account to continue to your dashboard.',
    'app_page',
  ],
  [
    '/home?add=birthday&who=mom',
    "Log in to save Mom's birthday.",
    "Sign up to save Mom's birthday.",
    'first_date_link',
  ],
  [
    '/account?x=1&slack=add',
    'Log in to add Tivalune to Slack.',
    'Sign up to add Tivalune to Slack.',
    'slack',
  ],
  [
    '/account?tab=notifications#top',
    'Log in to continue to your notification settings.',
    'Create your account to continue to your notification settings.',
    'email_settings',
  ],
  ['/reminder/abc', 'Log in to continue to this reminder.', '', 'reminder'],
  [
    '/invites',
    'Log in to continue to your Tivalune page.',
    'Create your account to continue to your Tivalune page.',
    'app_page',
  ],
])('a visitor heading for "%s" is told why to sign in', (path, login, signup, intent) => {
  const targets = arrive(path);
  expect([loginContextLine(targets, true), loginContextLine(targets, false)]).toEqual([
    login,
    signup,
  ]);
  expect(signupIntent(targets)).toBe(intent);
});

test('a date entered earlier is mentioned, unless the visitor came for something else', () => {
  const link = '/home?add=birthday&who=mom';
  // The stashed value is laid over the targets directly, so it replaces whatever `arrive` read
  // itself.
  const pending = stashPendingFirstDate({ name: 'Mom', eventDate: '1960-03-05', link });
  const line = (path: string) => loginContextLine({ ...arrive(path), pending }, false);
  expect(line(link)).toBe("Sign up to save Mom's birthday (March 5).");
  // `/events` has nothing to do with a first date, so the pending one is passed over.
  expect(line('/events')).toBe('Create your account to continue to your dates.');
});

test('the router state wins over the URL, and new users skip reminder links', () => {
  const from = { pathname: '/reminder/abc', search: '?action=send', hash: '#top' };
  // Here the router state names a reminder and the URL names `/events`. An existing user gets the
  // first, joined from its three parts; a new one falls through to the second.
  const { destination } = arrive('/events', { from });
  expect(destination(false)).toBe('/reminder/abc?action=send#top');
  expect(destination(true)).toBe('/events');
});
