import { readFileSync } from 'node:fs';
import { type Html, html } from './html.ts';

export type Page = (title: string, body: Html) => string;

/** The URL of the built web app's style sheet, which covers the backend's own pages too. */
export function builtStyles(folder: string): string | undefined {
  try {
    const app = readFileSync(`${folder}/app.html`, 'utf8');
    return app.match(/href="\.?(\/assets\/[^"]+\.css)"/)?.[1];
  } catch {
    return; // Nothing is built yet; the pages work unstyled.
  }
}

/** The HTML layout of the backend's own pages, styled like the web app. */
export const openPages =
  (styles: string | undefined): Page =>
  (title, body) =>
    html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title} | Tivalune</title>
    <link rel="icon" href="/icons/icon.svg" type="image/svg+xml">
    ${styles && html`<link rel="stylesheet" href="${styles}">`}
  </head>
  <body>${body}</body>
</html>`.markup;

/** Serialises a value safely for an inline script. */
export const scriptValue = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
