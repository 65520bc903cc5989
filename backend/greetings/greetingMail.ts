/*
 * Turns a greeting and its links into a finished mail with a subject, an HTML page and a
 * plain-text version. The wording and the look come from the shared rules, so a change there
 * changes the mail. The HTML is put together from small `html` pieces that `mailPage` wraps, and
 * the plain text repeats its parts in the same order, without the eyebrow line and the picture.
 */
import {
  GREETING_EMAIL,
  greetingEmailSubject,
  inviteFor,
  withSender,
} from '#rules/messages/greetingEmail.ts';
import { mailPage } from '../mail/mailPage.ts';
import type { Mail } from '../mail/outbox.ts';
import { html, withLineBreaks } from '../web/html.ts';

type Greeting = {
  to: string;
  replyTo: string;
  sender: string;
  text: string;
  occasion: string;
  /**
   * The invite link is required even for an occasion that gets no invitation, where it goes
   * unused.
   */
  links: Record<'web' | 'invite' | 'optOut', string>;
  /** URL of the tracking pixel that reports an open. */
  picture?: string;
};

const { words, look } = GREETING_EMAIL;
const { eyebrow, message, signature, footer } = look;

/** Renders a user's message as the e-mail that the web app previewed. */
export function greetingMail({
  to,
  replyTo,
  sender,
  text,
  occasion,
  links,
  picture,
}: Greeting): Mail {
  const subject = greetingEmailSubject(sender);
  const sentBy = withSender(words.sentBy, sender);
  // Falsy for an occasion such as sympathy, which drops the invitation from both versions below.
  const invite = inviteFor(occasion);
  const link = (url: string, label: string) =>
    html`<a href="${url}" style="color:${footer.color}">${label}</a>`;
  const line = `margin:${footer.between}px 0 0`;
  // The cells carry their padding inline, which outranks a stylesheet, so the padding for narrow
  // screens needs `!important`.
  const css = html`@media (max-width: 480px) { .side { padding-left: ${look.phonePadding}px !important; padding-right: ${look.phonePadding}px !important } }`;
  const bodyStyle = `margin:0;padding:24px 12px;background-color:${look.cardBackground};font-family:${look.fontFamily}`;
  // `border-collapse:separate` lets the rounded corners take effect, and the fixed layout with
  // `word-wrap` keeps a long word from widening the card. `pre-wrap` preserves runs of spaces in
  // the message, which HTML would collapse, and `dir="auto"` takes the writing direction from the
  // message itself.
  const content = html`<table role="presentation" align="center" width="100%" cellpadding="0" cellspacing="0" style="table-layout:fixed;max-width:${look.maxWidth}px;border:1px solid ${look.border};border-radius:${look.radius}px;border-collapse:separate;overflow:hidden;word-wrap:break-word">
      <tr>
        <td class="side" style="padding:${look.padding}px">
          <p style="margin:0 0 ${eyebrow.below}px;font-size:${eyebrow.size}px;line-height:${eyebrow.lineHeight};color:${eyebrow.color}">${withSender(words.eyebrow, sender)}</p>
          <p dir="auto" style="margin:0;font-size:${message.size}px;line-height:${message.lineHeight};color:${message.color};white-space:pre-wrap">${withLineBreaks(text)}</p>
          <p style="margin:${signature.above}px 0 0;font-size:${signature.size}px;font-weight:${signature.weight};color:${signature.color}">${sender}</p>
        </td>
      </tr>
      <tr>
        <td class="side" style="padding:${footer.padding}px ${look.padding}px;border-top:1px solid ${look.border};background-color:${footer.background};font-size:${footer.size}px;line-height:${footer.lineHeight};color:${footer.color}">
          <p style="margin:0">${link(links.web, words.webLink)}${words.separator}${sentBy}</p>
          ${invite && html`<p style="${line}">${invite} ${link(links.invite, words.inviteLink)}</p>`}
          <p style="${line}">${words.optOut} ${link(links.optOut, words.optOutLink)}</p>
        </td>
      </tr>
    </table>
    ${picture && html`<img src="${picture}" alt="" width="1" height="1">`}`;
  const page = mailPage({ title: subject, bodyStyle, css }, content);
  const plain = [
    text,
    sender,
    '--',
    `${words.webLink}: ${links.web}`,
    sentBy,
    ...(invite ? [`${invite} ${links.invite}`] : []),
    `${words.optOut} ${words.optOutLink}: ${links.optOut}`,
  ];
  return { to, replyTo, subject, text: plain.join('\n\n'), html: page.markup };
}
