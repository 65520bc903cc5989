/*
 * Runs the backend in child processes with chosen settings, and checks what it prints and how it
 * exits. Several tests go through `complaint`, which resolves only when the process has ended, so
 * each of them passes something that stops the start. The others spawn a process themselves,
 * because they need its working folder, its first output or its raw file descriptors.
 */
import { execFile, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { closeSync, mkdirSync, openSync } from 'node:fs';
import { createServer } from 'node:net';
import { devNull, networkInterfaces } from 'node:os';
import { join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { findPort } from '../tests/helpers/server.ts';
import { tempFolder } from '../tests/helpers/tempFolder.ts';

/** Starts the server with these settings. Returns what it says before it gives up. */
const complaint = (settings: Record<string, string | undefined>) =>
  new Promise<string>((resolve) => {
    // Later entries win: a test's settings override the environment, and each run gets a data
    // folder of its own.
    const env = { ...process.env, TIVALUNE_DATA: tempFolder(), ...settings };
    // The promise never rejects. An exit without an error resolves to "It ended with undefined.",
    // which then fails the caller's expectation with a readable text.
    execFile(process.execPath, ['backend/main.ts'], { env }, (error, _output, errors) =>
      resolve(error?.code === 1 ? errors : `It ended with ${error?.code}.`),
    );
  });

test.each([
  {
    PORT: 'abc',
    VITE_SITE_ORIGIN: 'tivalune.example',
    VITE_SENDER_EMAIL: 'Tivalune <hello@tivalune.example>',
    SMTP_URL: 'user:secret@mail.example',
    VITE_OTHER_HOSTS: 'https://www.tivalune.example',
    VITE_REPORTING_ADDRESS: 'https://errors.example',
    VITE_SLACK_AVAILABLE: 'no',
    AI_BASE_URL: 'api.example/v1',
  },
  { PORT: '65530', VITE_SITE_ORIGIN: 'localhost:5173' },
  {
    PORT: ' 5173 ',
    VITE_SITE_ORIGIN: 'https://tivalune.example/app',
    VITE_SLACK_AVAILABLE: 'false ',
  },
])('each wrong setting of %o gets a sentence', async (settings) => {
  // Keys PORT and VITE_SITE_ORIGIN give two patterns in that order, so a missing, additional or
  // misplaced sentence fails the comparison.
  const sentences = Object.keys(settings).map((name) => `^${name} must be .+\\.$`);
  const lines = (await complaint(settings)).trim().split('\n');
  expect(lines).toEqual(sentences.map((sentence) => expect.stringMatching(sentence)));
});

test('a right setting gets none, however it is written', async () => {
  const right = {
    VITE_SITE_ORIGIN: 'HTTPS://Tivalune.example/',
    SMTP_URL: 'smtp://ada%40mail.example:secret@[::1]:587',
    VITE_OTHER_HOSTS: 'WWW.tivalune.example, app.tivalune.example,',
    AI_BASE_URL: 'http://localhost:11434/v1/',
  };
  // The wrong PORT makes the server give up. As the pattern is anchored at both ends and its dot
  // matches no line break, a second complaint would fail it.
  expect(await complaint({ ...right, PORT: 'abc' })).toMatch(/^PORT must be .+\.\n$/);
});

test('some values of the hosted backend call for the others', async () => {
  expect(await complaint({ VITE_CLOUD_MEASUREMENT_ID: 'G-1' })).toMatch(
    /^Set VITE_CLOUD_API_KEY, .+, VITE_CLOUD_APP_ID too, or no VITE_CLOUD_ value at all\.\n$/,
  );
});

test('an .env that cannot be read gets a sentence', () => {
  const folder = tempFolder();
  // A folder by that name exists but can't be read as a file, even by a user whom file permissions
  // don't stop.
  mkdirSync(join(folder, '.env'));
  // The evaluated script does nothing, so the exit code comes from the imported module. Its path
  // must be absolute because the process runs in the temporary folder.
  const script = ['--import', resolve('backend/preflight.ts'), '--eval', '0'];
  const { status, stderr } = spawnSync(process.execPath, script, {
    cwd: folder,
    encoding: 'utf8',
  });
  expect([status, stderr]).toEqual([
    1,
    expect.stringMatching(/^The file .+ can't be read: .+\.\n$/),
  ]);
});

test('the start names the data folder, and says when it is new', async () => {
  const home = tempFolder();
  // No shell is involved that would expand the tilde, so the server itself has to resolve it
  // against HOME.
  const env = { ...process.env, HOME: home, TIVALUNE_DATA: '~/dates', PORT: `${await findPort()}` };
  const server = spawn(process.execPath, ['backend/main.ts'], { env });
  const [said] = await once(server.stdout, 'data');
  server.kill();
  await once(server, 'exit');
  expect(String(said)).toContain(`Data: ${home}/dates (new, without any account)\n`);
});

test('a log that cannot be written, as on a full disk, ends nothing', () => {
  // The pause after each call lets a failed write surface before the next one. Exit code 3 shows
  // that the script reached its end, since a crash would give another code.
  const script = `
    import { setImmediate as nextTurn } from 'node:timers/promises';
    import { openLog } from './backend/log.ts';
    openLog('');
    for (const log of [console.log, console.error, console.log, console.error]) {
      log('Hi');
      await nextTurn();
    }
    process.exit(3);`;
  // Writing to a descriptor that is open for reading only fails, much as it does on a full disk.
  const readOnly = openSync(devNull, 'r');
  const { status } = spawnSync(process.execPath, ['--input-type=module', '--eval', script], {
    stdio: ['ignore', readOnly, readOnly],
  });
  closeSync(readOnly);
  expect(status).toBe(3);
});

const loopback = Object.values(networkInterfaces()).flatMap((addresses = []) =>
  addresses.flatMap(({ internal, address }) => (internal ? address : [])),
);

test.each(loopback)('another program at %s is noticed', async (address) => {
  const port = await findPort();
  const other = createServer().listen(port, address);
  await once(other, 'listening');
  expect(await complaint({ PORT: String(port) })).toMatch(
    `Port ${port} is in use by another program`,
  );
  other.close();
});
