/*
 * Tests which query strings count as a sign-in request, with ports just inside and just outside
 * the allowed range, and checks the callback URL character by character.
 */
import { expect, test } from 'vitest';
import { desktopCallbackUrl, readDesktopSignInRequest } from './desktopSignInRequest.ts';

/**
 * As short as a state may be: slice(1) below leaves 31 characters, which is one too few.
 */
const state = 'x'.repeat(32);

test.each([
  [`?port=1024&state=${state}`, true],
  [`?port=65535&state=${state}`, true],
  [`?port=1023&state=${state}`, false],
  [`?port=65536&state=${state}`, false],
  [`?port=4000.5&state=${state}`, false],
  [`?port=4000&state=${state.slice(1)}`, false],
  [`?port=4000&state=${state}.`, false],
  ['', false],
])('%s is a request of the Mac app: %s', (search, isRequest) => {
  expect(Boolean(readDesktopSignInRequest(search))).toBe(isRequest);
});

test('the token is only sent to a loopback URL', () => {
  const url = desktopCallbackUrl({ port: 4000, state }, 'a.b&c');
  expect(url).toBe(`http://127.0.0.1:4000/oauth/callback?state=${state}&id_token=a.b%26c`);
});
