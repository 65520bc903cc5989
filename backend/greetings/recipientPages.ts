/*
 * Answers requests for a shared message, for its tracking pixel and for the unsubscribe page. The
 * handler tries the two address patterns in turn and returns false when neither leads to a page,
 * which leaves the request to the next handler. A shared record supplies the text to show and the
 * user and greeting to report news about. Unsubscribing needs no login: the key in the path alone
 * says whose choice is read or changed.
 */
import { GREETING_EMAIL, inviteFor, withSender } from '#rules/messages/greetingEmail.ts';
import { occasionOption } from '#rules/occasionOptions.ts';
import { readyFirstName } from '#rules/personName.ts';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../src/components/ui/styles.ts';
import { isAddress } from '../accounts/address.ts';
import type { Data } from '../documents/plain.ts';
import type { Services } from '../services.ts';
import { type Html, html } from '../web/html.ts';
import { type Handler, readText, sendPage } from '../web/http.ts';
import type { Page } from '../web/page.ts';
import { type DeliveryNews, reportDelivery } from './delivery.ts';
import { inviteLink } from './links.ts';

const { words } = GREETING_EMAIL;

/** A transparent 1×1 GIF, the tracking pixel. */
const dot = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');

const frame = (title: string, content: Html) => html`
<main class="sky-dusk relative grid min-h-dvh content-center overflow-hidden px-gutter py-16">
  <span class="moon moon-today absolute left-1/2 top-24 size-[34rem] -translate-x-1/2 sm:size-[52rem]" aria-hidden="true"></span>
  <div class="relative mx-auto w-full max-w-xl text-center wrap-anywhere">
    <h1 class="font-letter text-3xl">${title}</h1>
    ${content}
  </div>
</main>`;

/**
 * A missing name becomes an empty string, which drops the "For" line. Without an invite for the
 * occasion, both its sentence and its link are left out. The greeting keeps its line breaks
 * through pre-wrap, so it must touch its tags: white space around it in the markup would show.
 */
function message({ recipientName, greetingText, occasion }: Data, webOrigin: string) {
  const invite = inviteFor(occasion);
  const name = readyFirstName(String(recipientName ?? ''));
  return html`
${name && html`<p class="mt-3">For ${name}</p>`}
<p dir="auto" class="paper mt-8 rounded-card p-6 text-left font-letter text-lg whitespace-pre-wrap shadow-letter sm:p-9">${String(greetingText)}</p>
${
  invite &&
  html`<p class="mt-8">${invite}</p>
<a href="${inviteLink(webOrigin)}" class="${LINK_CLASS}">${words.inviteLink}</a>`
}`;
}

/**
 * The button sends the opposite of the present state. The form has no action, so it posts to the
 * page's own address, and the "for" parameter survives.
 */
const choice = (isUnsubscribed: boolean, address: string) => html`
<p class="mt-3">${
  isUnsubscribed
    ? `Messages sent through Tivalune no longer reach ${address}.`
    : `Then birthday wishes and other messages sent through Tivalune no longer reach ${address}.`
}</p>
<form method="post" class="mt-8">
  <button name="unsubscribe" value="${isUnsubscribed ? 'no' : 'yes'}" class="${isUnsubscribed ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS}">${isUnsubscribed ? 'Get messages again' : 'Unsubscribe'}</button>
</form>`;

/** Serves the pages that a greeting's e-mail links to: the message, and unsubscribing. */
export function serveRecipientPages(services: Services, page: Page): Handler {
  const { documents, unsubscribes, clock, webOrigin } = services;

  function report({ userId, greetingId }: Data, news: DeliveryNews) {
    const path = `users/${userId}/greetings/${greetingId}`;
    reportDelivery(documents, path, news, new Date(clock()));
  }

  // Starts from the record that the handler has just read, so a first view stores 1.
  function countView(path: string, { viewCount = 0 }: Data) {
    const view = { viewCount: Number(viewCount) + 1, lastViewedAt: new Date(clock()) };
    documents.batch().update(path, view).commit();
  }

  return async (request, response, url) => {
    // The 32 hex digits are the 16 random bytes of addSharedGreeting. For a path ending in ".gif",
    // mark is ".gif"; without a match, both are undefined.
    const [, shareId, mark] = /^\/g\/([\da-f]{32})(\.gif)?$/.exec(url.pathname) ?? [];
    const shared = shareId && documents.get(`sharedGreetings/${shareId}`);
    if (shared) {
      // The pixel reports an opening but adds no view. "no-store" keeps caches from answering a
      // later opening themselves.
      if (mark) {
        report(shared, 'opened');
        response.writeHead(200, { 'Content-Type': 'image/gif', 'Cache-Control': 'no-store' });
        response.end(dot);
        return true;
      }
      if (url.searchParams.has('mail')) report(shared, 'clicked');
      if (request.method === 'GET') countView(`sharedGreetings/${shareId}`, shared);
      // Has to come before sendPage, which sends the headers.
      response.setHeader('X-Robots-Tag', 'noindex');
      const { senderName, occasion } = shared;
      const heading = senderName ? withSender(words.eyebrow, String(senderName)) : 'A message';
      // An occasion without an icon joins as an empty string, and trim removes the space it
      // leaves.
      const title = [occasionOption(String(occasion))?.icon, heading].join(' ').trim();
      return sendPage(response, page(title, frame(heading, message(shared, webOrigin))));
    }

    const [, key] = /^\/unsubscribe\/([\w-]{43})$/.exec(url.pathname) ?? [];
    if (!key) return false;
    if (request.method === 'POST') {
      const answer = new URLSearchParams(await readText(request)).get('unsubscribe');
      // Only an explicit "no" brings messages back. A body without the field gives null, which
      // unsubscribes.
      unsubscribes.set(key, answer !== 'no');
      // Redirect, so that a reload doesn't submit the form again.
      response.writeHead(303, { Location: url.pathname + url.search }).end();
      return true;
    }
    const isUnsubscribed = unsubscribes.has(key);
    const title = isUnsubscribed ? 'Unsubscribed' : 'Unsubscribe from messages?';
    // This text comes from the query and is only displayed, so anything that isn't an address
    // gives way to a neutral phrase.
    const given = url.searchParams.get('for') ?? '';
    const address = isAddress(given) ? given : 'the address that this link was sent to';
    return sendPage(response, page(title, frame(title, choice(isUnsubscribed, address))));
  };
}
