/*
 * Plays Google's part in a pop-up sign-in on the local machine: it shows a form, issues a token
 * for the chosen address and posts it to the window that opened the pop-up. A GET shows the form,
 * and a POST with a valid address answers with a page whose script delivers the token. A POST with
 * an invalid one shows the form again with an error. The same audience is used for issuing and
 * reading, so a token made here can be turned back into the Google identity that `logInWithGoogle`
 * takes.
 */
import { createHash } from 'node:crypto';
import {
  FIELD_CLASS,
  LABEL_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
} from '../../src/components/ui/styles.ts';
import { Html, html } from '../web/html.ts';
import { type Fields, type Handler, readText, sendPage } from '../web/http.ts';
import { type Page, scriptValue } from '../web/page.ts';
import type { Accounts, GoogleAccount } from './accounts.ts';
import { isAddress, normalAddress } from './address.ts';
import type { Tokens } from './tokens.ts';

/** Shaped like a real Google client ID, because the Mac app validates it. */
const audience = '100000000000-local.apps.googleusercontent.com';
const lifetime = 60 * 60;

/**
 * The id is the first 21 hex digits of the address's hash, so the same address gets the same
 * Google id each time and finds its account again. The address should be normalised first, as
 * another spelling would give another id.
 */
function issueGoogleToken(tokens: Tokens, email: string, name: string) {
  const sub = createHash('sha256').update(email).digest('hex').slice(0, 21);
  const iss = 'https://accounts.google.com';
  return tokens.issue({ aud: audience, iss, sub, email, name }, lifetime);
}

/**
 * Without claims from `tokens.read` the result is undefined. Otherwise `sub` becomes the id by
 * which accounts are looked up first.
 */
export function readGoogleToken(tokens: Tokens, token: string): GoogleAccount | undefined {
  const claims = tokens.read(token, audience);
  return (
    claims && { id: String(claims.sub), email: String(claims.email), name: String(claims.name) }
  );
}

/** A script that posts the sign-in result to the SDK in the opener window. */
function tellOpener(url: URL, answer: Fields) {
  // Both values come from the query of the pop-up's address and go back unchanged, so that the
  // opener can tell which request is being answered.
  const { authType: type, eventId } = Object.fromEntries(url.searchParams);
  const authEvent = {
    type,
    eventId,
    sessionId: 'local',
    postBody: null,
    tenantId: null,
    ...answer,
  };
  // Does nothing when the page was opened without an opener. The browser delivers the message only
  // if the opener has the same origin as this page.
  return `opener?.postMessage(${scriptValue({ authEvent })}, location.origin)`;
}

/**
 * Sent in place of a `urlResponse` when the window goes away without a choice.
 */
const dismissed = { error: { code: 'auth/popup-closed-by-user', message: '' } };

/**
 * The hint sits in a JSON object inside one query parameter. A missing parameter or hint gives an
 * empty string, and so does malformed JSON, so a bad hint cannot keep the form from showing.
 */
function loginHint(url: URL): string {
  try {
    return String(JSON.parse(url.searchParams.get('customParameters') ?? '{}').login_hint ?? '');
  } catch {
    return '';
  }
}

/**
 * A listed account is a submit button that sends its address as `account`, apart from the typed
 * `email` field, so the handler can tell them apart. With `novalidate` the browser lets a
 * malformed address through, and the server answers with the error shown here.
 */
const chooser = (known: { email: string; name: string }[], hint: string, error: string) => html`
<main class="sky-dusk relative grid min-h-dvh content-center overflow-hidden px-gutter py-8">
  <span class="moon moon-1 absolute left-1/2 top-6 size-[34rem] -translate-x-1/2" aria-hidden="true"></span>
  <div class="relative mx-auto w-full max-w-md">
    <h1 class="text-center font-letter text-2xl">Choose a Google account</h1>
    <form method="post" class="paper mt-6 rounded-card p-5 shadow-letter sm:p-6" novalidate>
      ${
        known.length > 0 &&
        html`<ul class="-mt-2 mb-5 border-b border-line">
        ${known.map(
          ({ email, name }) => html`<li class="border-t border-line first:border-t-0">
          <button name="account" value="${email}" class="flex min-h-16 w-full items-center gap-3 rounded-control px-2 py-2 text-left transition-colors hover:bg-moon-pale">
            <span class="moon moon-1 size-10 font-letter" aria-hidden="true">${(name || email).charAt(0).toUpperCase()}</span>
            <span class="min-w-0"><span class="block truncate font-semibold">${name || email}</span><span class="block truncate text-sm text-ink-soft">${email}</span></span>
          </button></li>`,
        )}</ul>`
      }
      <div class="grid gap-4">
        <div>
          <label for="email" class="${LABEL_CLASS}">${known.length ? 'Another account’s email' : 'Email'}</label>
          <input id="email" name="email" type="email" autocomplete="off" value="${hint}" class="${FIELD_CLASS}" ${error && new Html('aria-invalid="true" aria-describedby="error"')}>
          ${error && html`<p id="error" role="alert" class="mt-1.5 text-sm font-medium text-berry">${error}</p>`}
        </div>
        <div>
          <label for="name" class="${LABEL_CLASS}">Name</label>
          <input id="name" name="name" autocomplete="off" class="${FIELD_CLASS}">
        </div>
        <button class="${PRIMARY_BUTTON_CLASS}">Continue</button>
      </div>
    </form>
    <p class="mt-3 text-center text-sm">This page stands in for Google on this computer, so any address will do.</p>
    <p class="text-center"><button type="button" onclick="window.close()" class="${LINK_CLASS}">Cancel</button></p>
  </div>
</main>`;

/** A local stand-in for Google's account chooser pop-up. */
export function serveGoogleChooser(accounts: Accounts, tokens: Tokens, page: Page): Handler {
  return async (request, response, url) => {
    if (url.pathname !== '/emulator/auth/handler') return false;
    // A GET counts as an empty form: the empty address fails `isAddress`, so the chooser appears,
    // without an error.
    const form = new URLSearchParams(request.method === 'POST' ? await readText(request) : '');
    const known = accounts.googleAccounts();
    // Matched against the stored accounts, so the name comes from there too. An `account` value
    // that isn't listed is ignored in favour of the typed fields.
    const picked = known.find(({ email }) => email === form.get('account'));
    const typed = normalAddress(form.get('email') ?? '');
    const { email, name } = picked ?? { email: typed, name: (form.get('name') ?? '').trim() };
    if (isAddress(email)) {
      const query = new URLSearchParams({ id_token: issueGoogleToken(tokens, email, name) });
      // The token travels as the `id_token` parameter of a URL that is passed on as text; this
      // page doesn't navigate to it.
      const script = tellOpener(url, { urlResponse: `http://localhost/?${query}` });
      return sendPage(response, page('Google', html`<script>${new Html(script)}</script>`));
    }
    const error = request.method === 'POST' ? 'Please enter a valid email address.' : '';
    // Without this the opener would notice a closed pop-up only after ten seconds.
    const script = `
      let answered = false;
      addEventListener('submit', () => { answered = true });
      addEventListener('pagehide', () => { if (!answered) ${tellOpener(url, dismissed)} });`;
    // A rejected address is put back into the field, ahead of the hint. Posting the form also
    // leaves the page, so the script notes the submit first; otherwise `pagehide` would report a
    // dismissal while the choice is on its way.
    const body = html`${chooser(known, typed || loginHint(url), error)}<script>${new Html(script)}</script>`;
    return sendPage(response, page('Choose a Google account', body));
  };
}
