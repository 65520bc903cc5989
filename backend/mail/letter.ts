import { type Html, html, withLineBreaks } from '../web/html.ts';
import { mailPage } from './mailPage.ts';
import type { Mail } from './outbox.ts';

type Link = { label: string; url: string };

export type Letter = Omit<Mail, 'text' | 'html'> & {
  heading: string;
  /** Shown under the heading. */
  date?: string;
  paragraphs: string[];
  /** A message that the reader can pass on, rendered verbatim. */
  quote?: string;
  action: Link;
  /** Small print under the button, with links in it. */
  note: string | (string | Link)[];
  /** Links at the very bottom. */
  footer?: Link[];
  /** Days until the date, which set the moon's phase. Default: 1. */
  daysAway?: number;
};

export const settingsLink = (webOrigin: string): Link => ({
  label: 'Notification settings',
  url: `${webOrigin}/account?tab=notifications`,
});

const ground = '#fbe1d8';
const dark = '#f2cbbe';
const light = '#ffc84f';
const radius = 320;

/** The moon's right half is lit; a light or dark oval of this relative width makes the phase. */
const phases = [
  { days: 0, oval: 1, colour: light },
  { days: 1, oval: 0.76, colour: light },
  { days: 3, oval: 0.4, colour: light },
  { days: 7, oval: 0, colour: light },
  { days: 14, oval: 0.4, colour: dark },
  { days: 30, oval: 0.72, colour: dark },
];

/**
 * CSS backgrounds for a moon that fills as the date comes closer. Dark mode can lighten text and keep
 * gradients, so no text may stand on it, and around it the mail's own ground has to show.
 */
function moon(daysAway: number): string {
  const phase = phases.find(({ days }) => daysAway <= days);
  const disc = (width: number, centre: string, colour: string) =>
    `radial-gradient(${width}px ${radius}px at ${centre} ${radius}px, ${colour} 99.7%, transparent)`;
  const lit = phase && [
    disc(radius * phase.oval, '50%', phase.colour),
    `${disc(radius, '0', light)} 100% 0/50% 100% no-repeat`,
  ];
  return [...(lit ?? []), disc(radius, '50%', dark)].join(', ');
}

const noteMarkup = (part: string | Link): string | Html =>
  typeof part === 'string'
    ? part
    : html`<a href="${part.url}" style="color:#1e4d3f;font-weight:bold">${part.label}</a>`;
const noteText = (part: string | Link) =>
  typeof part === 'string' ? part : `${part.label} (${part.url})`;

/** Outlook for Windows pads only table cells; elsewhere the whole button is the link. */
const button = (action: Link) => html`<table role="presentation" cellpadding="0" cellspacing="0">
                  <tr>
                    <td bgcolor="#1e4d3f" style="border-radius:8px;mso-padding-alt:14px 26px">
                      <a href="${action.url}" style="display:inline-block;padding:14px 26px;color:#ffffff;font:bold 17px/1.55 Arial,sans-serif;text-decoration:none">${action.label}</a>
                    </td>
                  </tr>
                </table>`;

/** Renders an e-mail in the app's look, using only fonts that every mail client has. */
export function letter({ to, replyTo, subject, expiresAt, daysAway = 1, ...words }: Letter): Mail {
  const { heading, date, paragraphs, quote, action, footer = [] } = words;
  const note = [words.note].flat();
  const content = html`<table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="${ground}" style="table-layout:fixed;color:#16352c;word-wrap:break-word">
      <tr>
        <td align="center" style="padding:20px 16px 28px">
          <p style="margin:0;font:20px Georgia,serif">Tivalune</p>
          <h1 style="margin:44px 0 0;max-width:420px;font:normal 34px/1.15 Georgia,serif;text-wrap:balance">${heading}</h1>
          ${date && html`<p style="margin:12px 0 0;font:17px/1.5 Arial,sans-serif">${date}</p>`}
        </td>
      </tr>
      <tr>
        <td align="center" style="padding:64px 16px 48px;background:${moon(daysAway)}">
          <table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="#ffffff" style="table-layout:fixed;max-width:480px;border-radius:12px;box-shadow:0 22px 44px -22px rgba(73,38,22,.38)">
            <tr>
              <td style="padding:32px 28px;font:17px/1.55 Arial,sans-serif">
                ${paragraphs.map((paragraph) => html`<p style="margin:0 0 20px">${paragraph}</p>`)}
                ${quote && html`<p dir="auto" style="margin:0 0 28px;font:20px/1.5 Georgia,serif;white-space:pre-wrap">${withLineBreaks(quote)}</p>`}
                ${button(action)}
                <p style="margin:24px 0 0;font-size:14px;color:#4b6158">${note.map(noteMarkup)}</p>
              </td>
            </tr>
          </table>
        </td>
      </tr>
      <tr>
        <td align="center" bgcolor="${ground}" style="padding:16px 16px 40px;font:14px/2 Arial,sans-serif">
          ${footer.map((link) => html`<span style="display:inline-block;margin:0 8px">${noteMarkup(link)}</span>`)}
        </td>
      </tr>
    </table>`;
  const page = mailPage(
    { title: subject, bodyStyle: `margin:0;background-color:${ground}` },
    content,
  );
  const text = [
    heading,
    date,
    ...paragraphs,
    quote,
    `${action.label}: ${action.url}`,
    note.map(noteText).join(''),
    ...footer.map(({ label, url }) => `${label}: ${url}`),
  ];
  const plainText = text.filter(Boolean).join('\n\n');
  return { to, replyTo, subject, text: plainText, html: page.markup, expiresAt };
}
