/*
 * Tests `CrashReporting` with a fake crash reporter and a fake `fetch`, but with a real opt-out
 * file in a temporary folder. What is sent is read back from the calls that the fakes recorded.
 */
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { tempFolder } from '../../tests/helpers/tempFolder.ts';
import { CrashReporting } from './crashReporting.ts';

/**
 * The shortest key that the DSN pattern accepts.
 */
const key = 'a'.repeat(16);

/**
 * The blanks around the default DSN show that it is trimmed before it is matched.
 */
function setUp(dsn = ` https://${key}@o1.ingest.sentry.io/42 `) {
  const folder = tempFolder();
  const options = {
    dsn,
    optOutPath: join(folder, 'new/opt-out.json'),
    release: 'tivalune-mac@1.0.0',
    distribution: 'direct' as const,
    homeDir: '/Users/ann',
    crashReporter: { start: vi.fn(), setUploadToServer: vi.fn() },
    fetch: vi.fn(async (_url: string, _init: RequestInit) => new Response()),
    whenReady: async () => {},
  };
  return {
    ...options,
    reporting: new CrashReporting(options),
    // A second reporter over the same file and the same fakes, so call counts continue across the
    // restart.
    restart: () => new CrashReporting(options),
  };
}

// Each DSN breaks one rule: the https scheme, the dot before `sentry.io`, the length of the key.
test.each([
  `http://${key}@o1.sentry.io/42`,
  `https://${key}@evilsentry.io/42`,
  'https://abc@o1.sentry.io/42',
])('nothing is reported to %s', async (dsn) => {
  expect(await setUp(dsn).reporting.reportMainError('boom')).toBe(false);
});

test('a report names neither the home folder nor an e-mail address', async () => {
  const { reporting, fetch } = setUp();
  const error = new TypeError('file:///Users/ann/a of Ann@Example.com');
  error.stack = 'TypeError\n    at save (/Users/ann/main.cjs:3:7)\n    at node:internal/timers:1:2';
  await reporting.reportMainError(error);
  const [url, { body } = {}] = fetch.mock.calls[0] ?? [];
  expect(url).toBe(
    `https://o1.ingest.sentry.io/api/42/envelope/?sentry_key=${key}&sentry_version=7`,
  );
  // The stack's last line comes first, since frames are sent oldest first.
  const frames = [
    { function: '?', filename: 'node:internal/timers', in_app: false },
    { function: 'save', filename: '~/main.cjs', lineno: 3, colno: 7, in_app: true },
  ];
  // The body has three lines of JSON, and the event is the third.
  expect(JSON.parse(String(body).split('\n')[2] ?? '')).toMatchObject({
    level: 'fatal',
    exception: { values: [{ type: 'TypeError', value: '~/a of [email]', stacktrace: { frames } }] },
  });
});

test('normal exits, repeats and reports after the tenth are not sent', async () => {
  const { reporting, fetch } = setUp();
  // 'killed' is a normal end, and the second 'crashed' repeats a key, so one report goes out.
  for (const reason of ['killed', 'crashed', 'crashed'])
    await reporting.reportProcessGone('renderer', { reason });
  expect(fetch).toHaveBeenCalledOnce();
  fetch.mockRejectedValue(new Error('offline'));
  // The crash took one of ten places. Of these twenty different messages nine reach `fetch`, as
  // failed attempts count too.
  for (let n = 0; n < 20; n++) await reporting.reportMainError(n);
  expect(fetch).toHaveBeenCalledTimes(10);
});

test('opting out stops everything at once, and survives a restart', async () => {
  const { reporting, restart, crashReporter } = setUp();
  reporting.start();
  reporting.setEnabled(false);
  expect(crashReporter.setUploadToServer).toHaveBeenCalledWith(false);
  expect(await reporting.reportMainError('boom')).toBe(false);

  const restarted = restart();
  restarted.start();
  expect(restarted.rendererConfig()).toEqual({ enabled: false });
  expect(crashReporter.start).toHaveBeenCalledOnce();
  // This instance never started its crash reporter, so enabling it calls `start` and not just
  // `setUploadToServer`.
  restarted.setEnabled(true);
  expect(crashReporter.start).toHaveBeenCalledTimes(2);
});
