/*
 * Loads the settings module afresh under stubbed environment variables, then checks the object it
 * exports and the messages it logs. The module reads its environment once, while it is evaluated,
 * so the variables and the console spy have to be in place before the import. The shared helper
 * keeps that order, and the hook after each test undoes the stubs. The last test imports nothing
 * and compares two files as text, by paths relative to the working directory, so it has to run
 * from the project root.
 */
import { readFileSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  // Puts the real console.error back, so that the errors of one test are not counted or silenced
  // in the next.
  vi.restoreAllMocks();
});

async function settingsWith(environment: Record<string, string>) {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  for (const [name, value] of Object.entries(environment)) vi.stubEnv(name, value);
  // Without this reset, the import would return the instance that an earlier test loaded, still
  // holding the settings of that test's environment.
  vi.resetModules();
  const { settings } = await import('./settings.ts');
  return { settings, missing: errors.mock.calls.map(([line]) => line) };
}

test('without a hosted project the local backend is used, and no setting is missing', async () => {
  // An empty string counts as missing. The name VITE_CLOUD_API_KEY is present here, but its empty
  // value must not switch on the hosted project.
  const { settings, missing } = await settingsWith({
    VITE_CLOUD_API_KEY: '',
    VITE_ADMIN_EMAIL: '',
  });
  expect(settings.cloudProjectConfig).toBeUndefined();
  expect(settings.adminEmail).toBe('');
  expect(missing).toEqual([]);
});

test('a hosted project logs each setting that is missing', async () => {
  // One non-empty VITE_CLOUD_ value makes the whole group required. Six of the seven are given and
  // VITE_CLOUD_APP_ID is left out, so exactly one message is expected.
  const { settings, missing } = await settingsWith({
    VITE_CLOUD_API_KEY: 'key',
    VITE_CLOUD_AUTH_DOMAIN: 'auth.example',
    VITE_CLOUD_PROJECT_ID: 'tivalune',
    VITE_CLOUD_STORAGE_BUCKET: 'bucket',
    VITE_CLOUD_MESSAGING_SENDER_ID: '1',
    VITE_CLOUD_MEASUREMENT_ID: 'G-1',
  });
  expect(settings.cloudProjectConfig?.projectId).toBe('tivalune');
  expect(missing).toEqual([
    'CRITICAL: Environment variable VITE_CLOUD_APP_ID not found. Check your .env file.',
  ]);
});

test('the site origin, the admin e-mail address and host names are normalised', async () => {
  // The input covers a trailing slash, outer spaces, capitals and a trailing comma. Splitting the
  // host list gives three entries, and the last one, which is empty, is dropped.
  const { settings } = await settingsWith({
    VITE_SITE_ORIGIN: 'https://tivalune.example/',
    VITE_ADMIN_EMAIL: ' Ada@Tivalune.example',
    VITE_OTHER_HOSTS: 'A.example, b.example,',
  });
  expect(settings).toMatchObject({
    siteOrigin: 'https://tivalune.example',
    adminEmail: 'ada@tivalune.example',
    otherHosts: ['a.example', 'b.example'],
  });
});

test('.env.example explains every setting', () => {
  const namesIn = (file: string, pattern: RegExp) =>
    [...readFileSync(file, 'utf8').matchAll(pattern)].map(([, name]) => name);
  // Matches calls of both optionalConfigValue and requiredConfigValue, because both names end in
  // ConfigValue. The name has to be a literal in single quotes; a value read directly, such as
  // values.PORT, is not found.
  const read = namesIn('src/config/settings.ts', /ConfigValue\('(\w+)'\)/g);
  // Proves that the pattern still finds something. With an empty list, the next assertion would
  // pass without checking anything.
  expect(read).toContain('VITE_SUPPORT_EMAIL');
  expect(namesIn('.env.example', /^(\w+)=/gm)).toEqual(expect.arrayContaining(read));
});
