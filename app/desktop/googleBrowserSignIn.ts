/*
 * Runs one browser sign-in at a time. `signIn` listens on a free loopback port and opens the
 * sign-in page with that port and a random state. The redirect returns as a request, which `judge`
 * turns into a status, a text and, if the attempt is over, a result. Success, failure, timeout and
 * cancelling all go through `end`, where only the first call counts. Failures arrive as a code in
 * the result.
 */
import { randomBytes, timingSafeEqual } from 'node:crypto';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { z } from 'zod';
import { MINUTE } from '#rules/civilDate.ts';
import type { BrowserSignInResult } from '#rules/mac/records.ts';
import { PROJECT_NUMBER } from './config.ts';

const timeLimit = 5 * MINUTE;

/**
 * `exp` is in seconds and `Date.now()` in milliseconds, hence the factor. The audience must be a
 * client ID of our project: with number 100000000000,
 * `100000000000-abc.apps.googleusercontent.com` passes and `7-abc.apps.googleusercontent.com`
 * doesn't.
 */
const googleClaims = z.object({
  iss: z.enum(['https://accounts.google.com', 'accounts.google.com']),
  aud: z.string().regex(RegExp(`^${PROJECT_NUMBER}-[a-z0-9]+\\.apps\\.googleusercontent\\.com$`)),
  exp: z.number().refine((seconds) => seconds * 1000 > Date.now()),
  sub: z.string(),
});

/** Checks the claims only. The backend verifies the signature when the web app signs in with it. */
function isGoogleIdToken(token: string): boolean {
  const parts = token.split('.');
  if (token.length > 16_000 || parts.length !== 3) return false;
  try {
    const claims = JSON.parse(Buffer.from(parts[1] ?? '', 'base64url').toString());
    return googleClaims.safeParse(claims).success;
  } catch {
    return false;
  }
}

/**
 * `timingSafeEqual` throws on buffers of different lengths, so the lengths are compared first.
 */
function isSameSecret(given: string, expected: string): boolean {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)];
  return a.length === b.length && timingSafeEqual(a, b);
}

const failure = (code: string): BrowserSignInResult => ({ ok: false, code: `google/${code}` });

/**
 * Without a result, the browser gets its page and the attempt goes on.
 */
type Verdict = [status: number, message: string, result?: BrowserSignInResult];

/** Only a request with the right state ends the attempt, so a forged one can't cancel it. */
function judge(request: IncomingMessage, state: string, hasEnded: boolean): Verdict {
  const url = URL.parse(request.url ?? '', 'http://127.0.0.1');
  if (!url) return [400, 'Invalid request.'];
  const { localPort, remoteAddress } = request.socket;
  const isCallback =
    request.method === 'GET' &&
    url.pathname === '/oauth/callback' &&
    request.headers.host === `127.0.0.1:${localPort}` &&
    (remoteAddress === '127.0.0.1' || remoteAddress === '::ffff:127.0.0.1');
  if (!isCallback) return [404, 'Not found.'];
  // A connection opened before the end can still deliver a request. It is answered here, before
  // any check that could produce a second result.
  if (hasEnded) return [409, 'This link was already used. Go back to Tivalune.'];
  // `getAll` reveals a repeated state, which `get` would hide. A missing one becomes the empty
  // string and fails the comparison.
  const [given = '', ...others] = url.searchParams.getAll('state');
  if (others.length > 0 || !isSameSecret(given, state)) {
    return [400, 'This link is not valid. Go back to Tivalune and try again.'];
  }
  const idToken = url.searchParams.get('id_token') ?? '';
  if (!isGoogleIdToken(idToken)) {
    const message = 'Logging in with Google did not finish. Go back to Tivalune and try again.';
    return [400, message, failure('invalid-response')];
  }
  const message = "You're logged in. Go back to the Tivalune app. You can close this tab.";
  return [200, message, { ok: true, idToken }];
}

/**
 * `message` enters the HTML unescaped, so it must stay fixed text, as in `judge`, with nothing
 * taken from the request. The page's own URL holds the token, hence no caching and no referrer.
 */
function sendPage(response: ServerResponse, status: number, message: string) {
  response.writeHead(status, {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
    'Referrer-Policy': 'no-referrer',
    'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'",
  });
  response.end(`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Tivalune</title>
<body style="display:grid;place-items:center;min-height:100vh;margin:0;background:#fbe1d8;color:#16352c;font:1.125rem/1.5 system-ui,sans-serif">
<main style="max-width:22rem;margin:1.25rem;padding:2rem;border-radius:1rem;background:#fff;text-align:center">
<h1 style="margin:0;font:500 2rem Georgia,serif">Tivalune</h1>
<p style="margin:1rem 0 0">${message}</p>
</main>`);
}

type Options = { signInPage: string; openBrowser(url: string): Promise<void>; onSuccess(): void };

/**
 * Google sign-in through the user's own browser: our sign-in page there redirects to a short-lived
 * loopback server with the identity token. Neither the URLs nor the token are ever logged.
 */
export class GoogleBrowserSignIn {
  readonly #options: Options;
  /**
   * Ends the latest attempt. It stays set afterwards, when calling it does nothing.
   */
  #endAttempt?: (result: BrowserSignInResult) => void;

  constructor(options: Options) {
    this.#options = options;
  }

  /** `confirms`: the user is logged in and proves who they are, so no account may be created. */
  signIn({ confirms = false } = {}): Promise<BrowserSignInResult> {
    // The earlier attempt, if still open, resolves as cancelled and gives up its port.
    this.cancel();
    const { signInPage, openBrowser, onSuccess } = this.#options;
    const page = URL.parse(signInPage);
    if (!page) return Promise.resolve(failure('unavailable'));
    const { promise, resolve } = Promise.withResolvers<BrowserSignInResult>();
    const state = randomBytes(32).toString('base64url');
    let hasEnded = false;

    const end = (result: BrowserSignInResult) => {
      if (hasEnded) return;
      hasEnded = true;
      clearTimeout(timer);
      server.close();
      // A moment later, so that the page that says how it ended still reaches the browser.
      setTimeout(() => server.closeAllConnections(), 100).unref();
      if (result.ok) onSuccess();
      resolve(result);
    };
    this.#endAttempt = end;
    // Unreferenced, so that a waiting attempt doesn't keep the process alive.
    const timer = setTimeout(end, timeLimit, failure('timeout')).unref();

    const server = createServer({ maxHeaderSize: 32_768 }, (request, response) => {
      const [status, message, result] = judge(request, state, hasEnded);
      // The page is written before `end` closes the server.
      sendPage(response, status, message);
      if (result) end(result);
    });
    server.on('error', () => end(failure('listener-failed')));
    // Port 0 lets the system choose a free one.
    server.listen(0, '127.0.0.1', () => {
      const address = server.address();
      // The attempt may have been cancelled before the server was listening; the browser must not
      // open then.
      if (hasEnded || typeof address !== 'object' || !address) return server.close();
      page.searchParams.set('port', String(address.port));
      page.searchParams.set('state', state);
      if (confirms) page.searchParams.set('confirm', '1');
      openBrowser(page.href).catch(() => end(failure('browser-failed')));
    });
    return promise;
  }

  cancel() {
    this.#endAttempt?.(failure('cancelled'));
    return { cancelled: true } as const;
  }
}
