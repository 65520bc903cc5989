/*
 * Tests the HTTP layer over real sockets, in two ways. The tests up to the one on foreign hosts
 * share one in-process server, which serves a temporary folder that beforeAll fills before it
 * listens. They talk to it through ask, which leaves paths and headers untouched. The later tests
 * each start a whole server on a free port through startServer, use it with fetch and stop it
 * again even when an expectation fails.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import files from 'node:fs/promises';
import { createServer, get, type IncomingHttpHeaders } from 'node:http';
import { syncBuiltinESMExports } from 'node:module';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { findPort, startServer } from '../../tests/helpers/server.ts';
import { answerWith } from './server.ts';
import { serveSite } from './site.ts';

/**
 * The site's root is the dist folder inside this one, so ../secret.txt lands beside the site but
 * still within what afterAll deletes.
 */
const folder = mkdtempSync(join(tmpdir(), 'tivalune-site-'));
const webOrigin = 'http://localhost:5173';
const server = createServer(answerWith([serveSite(join(folder, 'dist'))], [webOrigin]));

beforeAll(async () => {
  for (const file of [
    'app.html',
    'faq.html',
    'assets/app-1a2b.js',
    'robots.txt',
    '../secret.txt',
  ]) {
    const path = join(folder, 'dist', file);
    mkdirSync(dirname(path), { recursive: true });
    // The text opens with the file's name, so the first bytes of an answer tell which file was
    // served.
    writeFileSync(path, `content of ${file} `.repeat(20));
  }
  // Port 0 lets the system choose a free port, which portOf reads from the server afterwards.
  // Without the wait, a test could ask before there is an address.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

/**
 * An address is a string for a pipe and null before listening. As typeof null is 'object' too, the
 * ?. is what turns null into undefined.
 */
const portOf = (address: AddressInfo | string | null) =>
  typeof address === 'object' ? address?.port : undefined;

/** Sends the path verbatim; `fetch` would normalise it and set the Host header itself. */
const ask = (path: string, headers: Record<string, string> = {}) =>
  new Promise<{ status?: number; headers: IncomingHttpHeaders; body: string }>((resolve) => {
    get({ host: '127.0.0.1', port: portOf(server.address()), path, headers }, async (answer) => {
      let body = '';
      // Adding a chunk to a string decodes it as text, which garbles a compressed body, so tests
      // that accept gzip or br look at the headers only.
      for await (const part of answer) body += part;
      resolve({ status: answer.statusCode, headers: answer.headers, body });
    });
  });

// /people/1 has no file and falls back to app.html, while app-old.js has an extension and gets no
// such fallback. In the first secret path, %2f survives URL parsing and becomes a slash only when
// serveSite decodes it, so the folder check has to refuse it. In the second, the URL parser has
// already reduced the path to /secret.txt, which dist lacks. %zz cannot be decoded and fails
// before any handler runs.
test.each([
  ['/faq', 200, 'content of faq.html'],
  ['/people/1', 200, 'content of app.html'],
  ['/assets/app-1a2b.js', 200, 'content of assets'],
  ['/assets/app-old.js', 404, 'There is nothing'],
  ['/..%2fsecret.txt', 404, 'There is nothing'],
  ['/../secret.txt', 404, 'There is nothing'],
  ['/%zz', 400, '{"error"'],
])('%s is answered with %i, %s', async (path, status, start) => {
  const answer = await ask(path);
  expect([answer.status, answer.body.slice(0, start.length)]).toEqual([status, start]);
});

test('hashed assets are cached for ever, pages are revalidated', async () => {
  // No .br copy lies beside this script, so the answer also proves that the server compresses the
  // file itself when the copy is missing.
  const script = await ask('/assets/app-1a2b.js', { 'Accept-Encoding': 'gzip, br' });
  expect(script.headers).toMatchObject({ 'content-encoding': 'br' });
  expect(script.headers['cache-control']).toContain('immutable');
  const page = await ask('/faq');
  expect(page.headers['cache-control']).toBe('no-cache');
  // The file has not changed in between, so its time and size give the same tag and the server
  // answers without a body.
  const again = await ask('/faq', { 'If-None-Match': page.headers.etag ?? '' });
  expect(again.status).toBe(304);
});

test('a file that could not be read once is served as soon as it can be', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Only the first read fails. Without an Accept-Encoding header the server reads the file just
  // once, so that one failure reaches the client.
  vi.spyOn(files, 'readFile').mockRejectedValueOnce(new Error('Too many open files.'));
  // site.ts imports readFile by name, and such a binding follows the spy only after this call.
  syncBuiltinESMExports();
  expect((await ask('/robots.txt')).status).toBe(500);
  // A failed read leaves nothing in the server's cache, so the second request reads the file
  // again. No earlier test may ask for robots.txt, since a cached body would bypass the failing
  // read.
  expect((await ask('/robots.txt')).status).toBe(200);
  logged.mockRestore();
});

test('foreign hosts and origins are rejected', async () => {
  expect((await ask('/faq', { Host: 'evil.example' })).status).toBe(403);
  expect((await ask('/faq', { Origin: 'http://evil.example' })).status).toBe(403);
  // The origin "null" is an ordinary non-empty string to the server. It would pass only with
  // Sec-Fetch-Site: same-origin.
  expect((await ask('/faq', { Origin: 'null', 'Sec-Fetch-Site': 'cross-site' })).status).toBe(403);
  const own = await ask('/faq', { Origin: webOrigin });
  expect(own.headers['access-control-allow-origin']).toBe(webOrigin);
});

test('the development server keeps the data folder and the backend to itself', async () => {
  const { url, data, stop } = await startServer(await findPort(), { isDevelopment: true });
  onTestFinished(stop);
  const database = `${data}/tivalune.db`;
  const hidden = [database, `${database}?import&raw`, `@fs${resolve(database)}`, 'package.json'];
  for (const path of hidden) {
    // Comparing the path along with the status makes a failure name the path at fault.
    expect([path, (await fetch(`${url}/${path}`)).status]).toEqual([path, 403]);
  }
  // Shows that the refusals above are not a blanket 403: the web app's own source is still served.
  expect((await fetch(`${url}/src/main.tsx`)).status).toBe(200);
});

test('a killed server comes back with its accounts, sessions and e-mails', async () => {
  const { url, crashAndRestart, stop } = await startServer(await findPort());
  // Without a token the spread adds nothing, and the request goes out with no Authorization
  // header.
  const post = async (path: string, body: unknown, token?: string) => {
    const headers = {
      'Content-Type': 'application/json',
      ...(token && { Authorization: `Bearer ${token}` }),
    };
    return (
      await fetch(url + path, { method: 'POST', headers, body: JSON.stringify(body) })
    ).json();
  };
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts';
  const verification = '/tivalune/us-central1/sendAuthVerificationEmail';
  const email = 'ruth@example.com';
  try {
    const { idToken } = await post(`${accounts}:signUp`, { email, password: 'birthdays' });
    const sent = await post(verification, { data: {} }, idToken);
    expect(sent).toMatchObject({ result: { throttled: false } });
    // What follows relies on the token, the account and the sending time from before the crash, so
    // it passes only if all of them were kept.
    await crashAndRestart();
    const { users } = await post(`${accounts}:lookup`, { idToken });
    expect(users).toMatchObject([{ email, emailVerified: false }]);
    // The first mail was not throttled and this one is, so the server still knows of the mail it
    // sent before the crash.
    expect(await post(verification, { data: {} }, idToken)).toMatchObject({
      result: { throttled: true },
    });
    expect(await post(verification, { data: {} }, 'a.b.c')).toMatchObject({
      error: { status: 'UNAUTHENTICATED' },
    });

    // The planted failure holds for one call: the first reset reports it, with the code in
    // capitals, and the second succeeds.
    const failure = { function: 'sendPasswordResetEmail', code: 'unavailable', message: 'Gone.' };
    await post('/test/fail', failure);
    const reset = () => post('/tivalune/us-central1/sendPasswordResetEmail', { data: { email } });
    expect(await reset()).toEqual({ error: { status: 'UNAVAILABLE', message: 'Gone.' } });
    expect(await reset()).toEqual({ result: { sent: true } });
    const mails = await (await fetch(`${url}/outbox.json`)).json();
    // An array pattern must match in length too, so exactly three mails are expected, all to this
    // address.
    expect(mails).toMatchObject([{ to: email }, { to: email }, { to: email }]);
  } finally {
    await stop();
  }
});

test("the backend's pages refuse frames, and its endpoints refuse oversized requests", async () => {
  const { url, stop } = await startServer(await findPort());
  onTestFinished(stop);
  const { headers } = await fetch(`${url}/outbox`);
  expect(Object.fromEntries(headers)).toMatchObject({
    'content-security-policy': "frame-ancestors 'none'",
    'referrer-policy': 'no-referrer',
  });
  // The address alone makes each request body larger than 300,000 bytes.
  const email = `a@${'.'.repeat(300_000)}@`;
  const statusOf = async (path: string, body: object) =>
    (await fetch(url + path, { method: 'POST', body: JSON.stringify(body) })).status;
  expect(
    await statusOf('/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword', { email }),
  ).toBe(413);
  expect(
    await statusOf('/tivalune/us-central1/getReminderDeliveryStatus', { data: { email } }),
  ).toBe(400);
});
