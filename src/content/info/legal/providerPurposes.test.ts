/*
 * Loads the provider texts once with empty settings and once with filled ones, and checks that the
 * captcha and error wording follows.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllEnvs());

test.each([
  ['', /turned off, and no page loads it/, /neither the website nor the Mac app sends reports/],
  ['set', /^Checks that a person/, /the Mac app sends error and crash reports/],
])('with the settings "%s" the providers are told as they are used', async (value, ...texts) => {
  vi.stubEnv('VITE_CAPTCHA_SITE_KEY', value);
  vi.stubEnv('VITE_REPORTING_ADDRESS', value);
  // The wording is fixed when the module loads, so a cached copy would ignore the stubs.
  vi.resetModules();
  const { captcha, errors } = (await import('./providerPurposes.ts')).PROVIDER_PURPOSES;
  expect([captcha, errors]).toEqual(texts.map((text) => expect.stringMatching(text)));
});
