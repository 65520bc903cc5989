import { type Html, html } from '../web/html.ts';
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
  { days: 1, oval: 0.76, colour: light },
  { days: 3, oval: 0.4, colour: light },
  { days: 7, oval: 0, colour: light },
  { days: 14, oval: 0.4, colour: dark },
  { days: 30, oval: 0.72, colour: dark },
];

/** CSS gradients for a moon that fills as the date comes closer, `top` pixels below the edge. */
function moon(daysAway: number, top: number): string {
  const phase = phases.find(({ days }) => daysAway <= days);
  const half = phase ? light : dark;
  return [
    `radial-gradient(circle at 50% ${radius + top}px, transparent ${radius - 1}px, ${ground} ${radius}px)`,
    ...(phase?.oval
      ? [
          `radial-gradient(${radius * phase.oval}px ${radius}px at 50% ${radius + top}px, ${phase.colour} 99.7%, transparent)`,
        ]
      : []),
    `linear-gradient(90deg, ${daysAway === 0 ? half : dark} 50%, ${half} 50%)`,
  ].join(', ');
}

const noteMarkup = (part: string | Link): string | Html =>
  typeof part === 'string'
    ? part
    : html`<a href="${part.url}" style="color:#1e4d3f;font-weight:bold">${part.label}</a>`;
const noteText = (part: string | Link) =>
  typeof part === 'string' ? part : `${part.label} (${part.url})`;

/** Renders an e-mail in the app's look, using only fonts that every mail client has. */
export function letter({ to, replyTo, subject, expiresAt, daysAway = 1, ...words }: Letter): Mail {
  const { heading, date, paragraphs, quote, action, footer = [] } = words;
  const note = [words.note].flat();
  // Until the evening before, the moon is low: the edge of its lit part would run through the heading.
  const isLow = daysAway > 1;
  const content = html`<table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="${ground}" style="background-image:${isLow ? 'none' : moon(daysAway, 50)};color:#16352c;overflow-wrap:anywhere">
      <tr>
        <td align="center" style="padding:20px 16px 28px">
          <p style="margin:0;font:20px Georgia,serif">Tivalune</p>
          <h1 style="margin:${isLow ? 44 : 80}px 0 0;max-width:420px;font:normal 34px/1.15 Georgia,serif;text-wrap:balance">${heading}</h1>
          ${date && html`<p style="margin:12px 0 0;font:17px/1.5 Arial,sans-serif">${date}</p>`}
        </td>
      </tr>
      <tr>
        <td align="center" style="padding:${isLow ? 64 : 0}px 16px 48px;background-image:${isLow ? moon(daysAway, 0) : 'none'}">
          <table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="#ffffff" style="max-width:480px;border-radius:12px;box-shadow:0 22px 44px -22px rgba(73,38,22,.38)">
            <tr>
              <td style="padding:32px 28px;font:17px/1.55 Arial,sans-serif">
                ${paragraphs.map((paragraph) => html`<p style="margin:0 0 20px">${paragraph}</p>`)}
                ${quote && html`<p dir="auto" style="margin:0 0 28px;font:20px/1.5 Georgia,serif;white-space:pre-wrap">${quote}</p>`}
                <a href="${action.url}" style="display:inline-block;padding:14px 26px;border-radius:8px;background-color:#1e4d3f;color:#ffffff;font-weight:bold;text-decoration:none">${action.label}</a>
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
