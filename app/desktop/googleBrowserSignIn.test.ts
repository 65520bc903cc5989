/*
 * Tests the sign-in against its real loopback server with real HTTP requests; only the browser is
 * replaced. `startAttempt` catches the URL meant for the browser, takes the port and state from
 * it, and returns a `callBack` that plays the redirect from the sign-in page.
 */
import { type RequestOptions, request } from 'node:http';
import { expect, onTestFinished, test, vi } from 'vitest';
import { MINUTE } from '#rules/civilDate.ts';
import { GoogleBrowserSignIn } from './googleBrowserSignIn.ts';

/**
 * A token in three parts, of which only the middle one is real, since the code under test reads
 * just the claims. `change` overrides single claims.
 */
function token(change = {}) {
  const aud = '100000000000-abc.apps.googleusercontent.com';
  const claims = {
    iss: 'accounts.google.com',
    aud,
    sub: '1',
    exp: Date.now() / 1000 + 60,
    ...change,
  };
  return `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;
}

async function startAttempt() {
  const opened = Promise.withResolvers<string>();
  const signIn = new GoogleBrowserSignIn({
    signInPage: 'https://tivalune.example/desktop/google-signin',
    // The URL arrives once the server listens, so whoever awaits it can connect at once.
    openBrowser: async (url) => opened.resolve(url),
    onSuccess() {},
  });
  // Closes the server even if the test fails halfway.
  onTestFinished(() => void signIn.cancel());
  const result = signIn.signIn();
  const { port, state } = Object.fromEntries(new URL(await opened.promise).searchParams);
  /** The status of a callback, or the code of its network error. */
  const callBack = (query: string, options?: RequestOptions) =>
    new Promise((resolve) => {
      // Without an agent each request opens its own connection, so the last one in the first test
      // can't reuse an old one and is refused.
      request(`http://127.0.0.1:${port}/oauth/callback?${query}`, { agent: false, ...options })
        .on('response', (response) => resolve(response.resume().statusCode))
        .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
        .end();
    });
  return { signIn, result, port, state, callBack };
}

test('forged callbacks are refused; the real one ends the attempt and closes the port', async () => {
  const { result, port, state, callBack } = await startAttempt();
  const idToken = token();
  const real = `state=${state}&id_token=${idToken}`;
  // 32 random bytes make 43 base64url characters. This state has the right length, so its content
  // is what gets compared.
  expect(await callBack(`state=${'x'.repeat(43)}&id_token=${idToken}`)).toBe(400);
  expect(await callBack(`id_token=${idToken}`)).toBe(400);
  // Two states are refused even when both are right.
  expect(await callBack(`${real}&state=${state}`)).toBe(400);
  expect(await callBack(real, { headers: { host: `localhost:${port}` } })).toBe(404);
  expect(await callBack(real, { method: 'POST' })).toBe(404);
  expect(await callBack(real)).toBe(200);
  expect(await result).toEqual({ ok: true, idToken });
  expect(await callBack(real)).toBe('ECONNREFUSED');
});

// Expired, wrong issuer, wrong project number. The state is right each time, so the attempt ends
// instead of waiting on.
test.each([{ exp: 1 }, { iss: 'evil.example' }, { aud: '7-abc.apps.googleusercontent.com' }])(
  'a token with %o fails the attempt',
  async (change) => {
    const { result, state, callBack } = await startAttempt();
    expect(await callBack(`state=${state}&id_token=${token(change)}`)).toBe(400);
    expect(await result).toEqual({ ok: false, code: 'google/invalid-response' });
  },
);

test('a second attempt cancels the first, and times out after five minutes', async () => {
  const { signIn, result } = await startAttempt();
  // Installed before the second attempt starts, so that its time limit is a fake timer.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const second = signIn.signIn();
  expect(await result).toEqual({ ok: false, code: 'google/cancelled' });
  vi.advanceTimersByTime(5 * MINUTE);
  expect(await second).toEqual({ ok: false, code: 'google/timeout' });
});
