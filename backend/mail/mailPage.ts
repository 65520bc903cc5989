/*
 * Builds the outer HTML document for a mail from its title, body style and content. The style
 * element is built only if `css` is given, and links open in a new window.
 */
import { type Html, html } from '../web/html.ts';

type Page = { title: string; bodyStyle: string; css?: Html };

/** Wraps an e-mail's content in an HTML document. */
export const mailPage = ({ title, bodyStyle, css }: Page, content: Html) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <meta name="color-scheme" content="light">
    <title>${title}</title>
    <base target="_blank">
    ${css && html`<style>${css}</style>`}
  </head>
  <body style="${bodyStyle}">
    ${content}
  </body>
</html>`;
