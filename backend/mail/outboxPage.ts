/*
 * Renders the mails of the outbox as a page with a list beside one opened mail, and answers with
 * the same mails as JSON. For each request the handler reads the newest mails, looks for the one
 * whose ID is in the path and passes both to `mailbox`, which puts the list together from `row`
 * and the opened mail from `letter` or `plainText`. Nothing is kept between requests, so a reload
 * is enough to show a mail's new state.
 */
import { html } from '../web/html.ts';
import { type Handler, sendJson, sendPage } from '../web/http.ts';
import type { Page } from '../web/page.ts';
import type { MailState, Outbox, SentMail } from './outbox.ts';

/** Reading every mail ever sent would keep the server busy for seconds. */
const mostShown = 500;

/**
 * No time zone is given, so times appear in that of the machine the backend runs on.
 */
const timeFormat = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium', timeStyle: 'short' });

/**
 * Typed as a `Record`, so that a new `MailState` without a label here fails the type check.
 */
const stateLabels: Record<MailState, string> = {
  kept: 'Only in this outbox',
  queued: 'Waiting for the mail server',
  accepted: 'Accepted by the mail server',
  refused: 'Refused',
  expired: 'Not sent, because it would have come too late',
};

/**
 * A queued mail can have an `error` too, from its last failed try. Its state is then shown in bold
 * with the reason below, though it is still waiting.
 */
const row = (mail: SentMail, isOpen: boolean) => html`<li class="border-t border-line">
  <a href="/outbox/${mail.id}" ${isOpen && 'aria-current=page'} class="block px-4 py-3 wrap-anywhere transition-colors hover:bg-moon-pale aria-[current]:bg-moon-pale">
    <span class="block font-letter text-lg">${mail.subject}</span>
    <span class="block truncate text-sm text-ink-soft">${mail.to}</span>
    <time datetime="${mail.sentAt}" class="block text-sm text-ink-soft">${timeFormat.format(new Date(mail.sentAt))}</time>
    <span class="block text-sm ${mail.error ? 'font-semibold' : 'text-ink-soft'}">${stateLabels[mail.state]}</span>
    ${mail.error && html`<span class="block text-sm text-ink-soft">${mail.error}</span>`}
  </a></li>`;

/** The frame grows to the e-mail's height; the sandbox blocks scripts inside it. */
const letter = (mail: SentMail) => html`<iframe title="${mail.subject}" srcdoc="${mail.html}"
  sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
  onload="this.style.height = this.contentDocument.documentElement.scrollHeight + 'px'"
  class="block min-h-[36rem] w-full rounded-card"></iframe>`;

const plainText = (mail: SentMail) =>
  html`<p class="rounded-card border border-line p-6 whitespace-pre-wrap wrap-anywhere">${mail.text}</p>`;

const empty = html`<div class="sky-dusk mt-8 rounded-card px-gutter py-section text-center">
  <h2 class="font-letter text-2xl">No mail yet</h2>
  <p class="mt-2">Sign up or ask for a new password, and the mail will be here.</p></div>`;

/**
 * `open` has to be an element of `mails` itself, because the list marks it by identity. On narrow
 * screens only one column shows: the mail if `isChosen`, otherwise the list.
 */
function mailbox(mails: SentMail[], open: SentMail | undefined, isChosen: boolean) {
  const list = html`<ul class="border-b border-line ${isChosen && 'max-md:hidden'}">
    ${mails.map((mail) => row(mail, mail === open))}</ul>`;
  // With exactly 500 mails read there may be older ones, so the text claims completeness only
  // below that number.
  return html`<main class="mx-auto max-w-6xl px-gutter py-10">
    <a href="/" class="inline-flex min-h-11 items-center gap-2.5 font-letter text-xl"><span class="moon moon-mark size-7" aria-hidden="true"></span>Tivalune</a>
    <h1 class="mt-4 font-letter text-3xl">Outbox</h1>
    <p class="mt-2">${mails.length < mostShown ? 'Every email and Slack post' : `The latest ${mostShown} emails and Slack posts`} from Tivalune on this computer.</p>
    ${
      open
        ? html`<div class="mt-8 grid items-start gap-8 md:grid-cols-[20rem_1fr]">${list}
      <div class="${!isChosen && 'max-md:hidden'}">
        <a href="/outbox" class="mb-3 inline-flex min-h-11 items-center font-semibold text-pine underline md:hidden">All mails</a>
        ${open.html ? letter(open) : plainText(open)}</div></div>`
        : empty
    }</main>
    <script>
      // Someone switching back from the app is looking for the newest e-mail.
      document.addEventListener('visibilitychange', () => { if (!document.hidden) location.reload() });
    </script>`;
}

/** Serves the outbox as a page, and as JSON for tests. */
export function serveOutbox(outbox: Outbox, page: Page): Handler {
  return (_request, response, url) => {
    // This has to be compared as a whole path: split at the slashes, its first part would be
    // `outbox.json`, which the check for `outbox` turns down.
    if (url.pathname === '/outbox.json') return sendJson(response, outbox.list(mostShown));
    const [, area, id] = url.pathname.split('/');
    if (area !== 'outbox') return false;
    const mails = outbox.list(mostShown);
    const chosen = mails.find((mail) => mail.id === id);
    // Without an ID, or with an unknown one, the newest mail is opened but does not count as
    // chosen. With no mails at all, `mails[0]` is undefined and the empty notice appears.
    return sendPage(response, page('Outbox', mailbox(mails, chosen ?? mails[0], Boolean(chosen))));
  };
}
