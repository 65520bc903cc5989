import { html } from '../html.ts';
import type { Mail } from './outbox.ts';

type Letter = {
  to: string;
  replyTo?: string;
  subject: string;
  heading: string;
  paragraphs: string[];
  action: { label: string; url: string };
  /** Small print under the button. */
  note: string;
};

/** An almost full moon: the ground is cut out around it, its dark rim shows on the left. */
const moon = [
  'radial-gradient(circle at 50% 290px, transparent 239px, #fbe1d8 240px)',
  'radial-gradient(212px 240px at calc(50% + 28px) 290px, #ffc84f 99.7%, transparent)',
  'linear-gradient(#f2cbbe, #f2cbbe)',
].join(', ');

/** A mail in the look of the app: a white letter before the moon, set in what every reader has. */
export function letter({ to, replyTo, subject, heading, paragraphs, action, note }: Letter): Mail {
  const body = html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <meta name="color-scheme" content="light">
    <title>${subject}</title>
    <base target="_blank">
  </head>
  <body style="margin:0;background-color:#fbe1d8">
    <table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="#fbe1d8" style="background-image:${moon};color:#16352c">
      <tr>
        <td align="center" valign="top" height="500" style="padding:20px 16px 64px">
          <p style="margin:0;font:20px Georgia,serif">Tivalune</p>
          <h1 style="margin:80px 0 28px;max-width:420px;font:normal 34px/1.15 Georgia,serif">${heading}</h1>
          <table role="presentation" width="100%" cellpadding="0" cellspacing="0" bgcolor="#ffffff" style="max-width:480px;border-radius:12px;box-shadow:0 22px 44px -22px rgba(73,38,22,.38)">
            <tr>
              <td style="padding:32px 28px;font:17px/1.55 Arial,sans-serif">
                ${paragraphs.map((paragraph) => html`<p style="margin:0 0 20px">${paragraph}</p>`)}
                <a href="${action.url}" style="display:inline-block;padding:14px 26px;border-radius:8px;background-color:#1e4d3f;color:#ffffff;font-weight:bold;text-decoration:none">${action.label}</a>
                <p style="margin:24px 0 0;font-size:14px;color:#4b6158">${note}</p>
              </td>
            </tr>
          </table>
        </td>
      </tr>
    </table>
  </body>
</html>`;
  const text = [heading, ...paragraphs, `${action.label}: ${action.url}`, note].join('\n\n');
  return { to, replyTo, subject, text, html: body.markup };
}
