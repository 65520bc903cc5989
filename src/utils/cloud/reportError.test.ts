/*
 * Tests what is removed from reports and which errors `reportError` accepts. The reporting SDK is
 * never started here, so accepted reports just wait in the module's queue and the tests look at
 * the returned boolean. That module remembers the errors it has taken and whether it is off, which
 * is why each test gets a fresh copy.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DesktopCommand } from '#rules/mac/records.ts';
import { toError } from './reportable.ts';
import { scrubDeep, scrubText } from './scrub.ts';

let reporter: typeof import('./reportError.ts');

beforeEach(async () => {
  // Without the reset, the import below would return the same module, with the errors and the off
  // switch of earlier tests.
  vi.resetModules();
  reporter = await import('./reportError.ts');
});
afterEach(() => vi.unstubAllGlobals());

// In the second row the address first becomes '[email]', then the parameter rule replaces the
// whole value. In the last row 16 digits fall within the 12 to 19 that are redacted, while 11
// don't.
test.each([
  ['Ada.B+x@mail.example.org wrote', '[email] wrote'],
  ['/login?email=ada@b.example&x=1', '/login?email=[redacted]&x=1'],
  [
    '/cb#access_token=abc&state=s1&id_token=x.y.z',
    '/cb#access_token=[redacted]&state=[redacted]&id_token=[redacted]',
  ],
  ['/login?returnTo=%2Fslack-callback%3Fcode%3Dabc', '/login?returnTo=[redacted]'],
  ['card 4111111111111111, order 12345678901', 'card [number], order 12345678901'],
])('%s is reported as %s', (text, sent) => {
  expect(scrubText(text)).toBe(sent);
});

test('details are scrubbed by key and by text, at every level', () => {
  const details = {
    Email: 'a',
    tries: 2,
    list: [{ phone: 1, note: 'to a@b.example' }],
    none: null,
  };
  // The key decides before the value does: `phone` is redacted although it holds a number, and
  // `Email` matches in spite of its capital.
  expect(scrubDeep(details)).toEqual({
    Email: '[redacted]',
    tries: 2,
    list: [{ phone: '[redacted]', note: 'to [email]' }],
    none: null,
  });
});

test('the same error counts once for each flow', () => {
  // The key uses the first 200 characters of a message, so the digit at position 201 makes no
  // difference, but the flow does.
  const long = 'x'.repeat(200);
  expect(reporter.reportError(new Error(`${long}1`), { flow: 'login' })).toBe(true);
  expect(reporter.reportError(new Error(`${long}2`), { flow: 'login' })).toBe(false);
  expect(reporter.reportError(new Error(`${long}2`), { flow: 'signup' })).toBe(true);
});

test.each([
  [undefined, false],
  ['Loading chunk 12 failed', false],
  ['Script error.', false],
  ['Script error in line 3', true],
  [{ code: 'auth/wrong-password', message: 'Wrong' }, false],
  [{ code: 'functions/internal', message: 'Broken' }, true],
])('%o is reported: %s', (thrown, taken) => {
  expect(reporter.reportError(thrown)).toBe(taken);
});

test('offline, only forced errors are reported', () => {
  vi.stubGlobal('navigator', { onLine: false });
  // This refusal comes before the error is remembered, so the same message can still be accepted
  // below.
  expect(reporter.reportError(new Error('a'))).toBe(false);
  expect(reporter.reportError(new Error('a'), { force: true })).toBe(true);
});

test('whatever is thrown becomes an error that keeps its code', () => {
  expect(toError({ message: 'x', code: 'y' })).toMatchObject({ message: 'x', code: 'y' });
  expect(toError(42).message).toBe('Non-Error value: 42');
});

test('the Mac app can turn reports off until the next page load', () => {
  // Holds the listener that the module registers, so that the test can send a command itself. The
  // `config` promise never settles, which shows that the listener works before the settings have
  // arrived.
  let command = (_: DesktopCommand) => {};
  const bridge = {
    crashReporting: { config: () => new Promise(() => {}) },
    desktop: { onCommand: (listener: typeof command) => (command = listener) },
  };
  vi.stubGlobal('window', { desktopBridge: bridge });
  reporter.startErrorReporting('test');
  expect(reporter.reportError(new Error('before'))).toBe(true);
  command({ crashReporting: false });
  expect(reporter.reportError(new Error('after'))).toBe(false);
});
