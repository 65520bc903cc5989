/*
 * Answers one path with a page on which the user picks a channel or cancels. The handler copies
 * the `state` query parameter into the form unchanged, and submitting sends it to /slack-callback
 * with the chosen channel as `code`. Cancelling goes to the same address with an error instead.
 * For another path the handler returns false, which passes the request on.
 */
import {
  FIELD_CLASS,
  LABEL_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
} from '../../src/components/ui/styles.ts';
import { html } from '../web/html.ts';
import { type Handler, sendPage } from '../web/http.ts';
import type { Page } from '../web/page.ts';

export const consentPath = '/slack/authorize';

/** The stand-in's channels. The chosen one is passed as the OAuth code. */
export const channels = ['birthdays', 'general', 'team'];

/**
 * `state` comes from the URL, so it relies on `html` to escape it inside the attribute. The nested
 * option templates are `Html` already and are inserted without being escaped twice.
 */
const consent = (state: string) => html`
<main class="sky-dusk relative grid min-h-dvh content-center overflow-hidden px-gutter py-8">
  <span class="moon moon-1 absolute left-1/2 top-16 size-[34rem] -translate-x-1/2" aria-hidden="true"></span>
  <div class="relative mx-auto w-full max-w-md">
    <h1 class="text-center font-letter text-2xl">Let Tivalune post in Slack?</h1>
    <form action="/slack-callback" class="paper mt-6 grid gap-4 rounded-card p-5 shadow-letter sm:p-6">
      <input type="hidden" name="state" value="${state}">
      <div>
        <label for="channel" class="${LABEL_CLASS}">Post reminders to</label>
        <select id="channel" name="code" class="${FIELD_CLASS}">${channels.map((name) => html`<option value="${name}">#${name}</option>`)}</select>
      </div>
      <button class="${PRIMARY_BUTTON_CLASS}">Allow</button>
    </form>
    <p class="mt-3 text-center text-sm">This page stands in for Slack on this computer. What Tivalune posts is in the <a href="/outbox" class="underline">outbox</a>.</p>
    <p class="text-center"><a href="/slack-callback?error=access_denied" class="${LINK_CLASS}">Cancel</a></p>
  </div>
</main>`;

/** Serves a local stand-in for Slack's OAuth consent page. */
export const serveSlackConsent =
  (page: Page): Handler =>
  (_request, response, url) =>
    url.pathname === consentPath &&
    sendPage(response, page('Slack', consent(url.searchParams.get('state') ?? '')));
