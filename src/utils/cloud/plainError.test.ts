/*
 * Checks which text `plainError` builds for a failure: the caller's `failed` phrase followed by a
 * cause, or the error's own message when that can be shown. The tables pair an error with the
 * cause expected for it, and the last test covers `cloudError`, which supplies the code and
 * message that are matched. The constants below repeat the wording of the causes word for word, so
 * a change there has to be made here too.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CANNOT_SAVE_MESSAGE } from '#rules/cannotSave.ts';
import { cloudError } from './cloudError.ts';
import { plainError } from './plainError.ts';

// A stubbed offline `navigator` that outlived its test would turn the cause of every later error
// into the offline one.
afterEach(() => vi.unstubAllGlobals());

const offline = "You're offline. Reconnect to the internet and try again.";
const ended = 'Your session ended. Log in again, then try once more.';
const slow = 'The connection is slow. Try again in a moment.';
const server = 'Our server had a problem. Try again in a moment.';

// Several rows depend on the order of the causes or on a limit. Those with `CANNOT_SAVE_MESSAGE`
// also carry the code or wording of an unavailable service, and pass because that cause is looked
// up before the offline one. The repeated 'long ' makes 5 × 48 + 1 = 241 characters, one more than
// `isReadable` allows.
test.each([
  [{ code: 'functions/unavailable', message: 'x' }, offline],
  [new TypeError('Failed to fetch'), offline],
  [new TypeError('Failed to fetch dynamically imported module: x'), 'did not load'],
  [new Error('Unable to preload CSS for /x.css'), 'did not load'],
  [{ code: 'functions/unavailable', message: `${CANNOT_SAVE_MESSAGE} [503]` }, CANNOT_SAVE_MESSAGE],
  [{ message: `Firebase: ${CANNOT_SAVE_MESSAGE} (auth/unavailable).` }, CANNOT_SAVE_MESSAGE],
  [{ code: 'auth/user-token-expired' }, ended],
  ['Please sign in first.', ended],
  [{ code: 'auth/too-many-requests' }, 'Too many tries in a short time. Wait a few minutes'],
  [new Error('Events list timed out after 10 seconds'), slow],
  [{ code: 'permission-denied', message: 'That is not yours.' }, 'could not confirm this account'],
  [{ code: 'functions/not-found', message: 'No such date.' }, 'It may have been deleted.'],
  [{ message: 'Missing or insufficient permissions.' }, server],
  [{ message: 'Firebase: Error (auth/internal-error).' }, server],
  [{ code: 'functions/internal', message: 'INTERNAL [500]' }, server],
  [{ message: `${'long '.repeat(48)}!` }, server],
  [undefined, server],
])('%o is described by what failed and why', (error, cause) => {
  const text = plainError(error, { failed: 'Not saved.' });
  // The prefix also proves that a matched cause beats a readable message: 'No such date.' could be
  // shown, but its code decides.
  expect(text).toMatch(/^Not saved\. /);
  expect(text).toContain(cause);
});

test('a user-facing message is shown as is, without the status that the SDK appends', () => {
  const error = {
    code: 'functions/failed-precondition',
    message: 'That date has passed. Pick today or a later date. [400]',
  };
  // No cause matches this code or message, so the message is returned alone, without the default
  // `failed` phrase.
  expect(plainError(error)).toBe('That date has passed. Pick today or a later date.');
});

test('offline, every failure is reported as a missing connection', () => {
  // The connection is checked before the code, so `permission-denied` never gets to its own cause.
  vi.stubGlobal('navigator', { onLine: false });
  expect(plainError({ code: 'permission-denied' })).toBe(`That did not go through. ${offline}`);
});

test.each([
  [new Error('internal [0]'), offline],
  [{ code: 'functions/deadline-exceeded', message: 'deadline-exceeded' }, slow],
])('without an answer (%o), nothing is said to have failed', (error, cause) => {
  // Only 'was not' is replaced, by 'may not have been'; the second sentence stays as it is.
  const failed = 'Your message was not sent. It is still here.';
  const text = `Your message may not have been sent. It is still here. ${cause}`;
  expect(plainError(error, { failed })).toBe(text);
});

test('errors of all cloud calls are normalised', () => {
  const error = { code: 'functions/out-of-range', message: 'Too small [400]', details: { min: 3 } };
  expect(cloudError(error)).toEqual({
    code: 'out-of-range',
    message: 'Too small',
    details: { min: 3 },
  });
});
