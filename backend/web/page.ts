import { readFileSync } from 'node:fs';
import { type Html, html } from './html.ts';

export type Page = (title: string, body: Html) => string;

/** The style sheet of the built app, which has the classes of the backend's own pages too. */
export function builtStyles(folder: string): string | undefined {
  try {
    const app = readFileSync(`${folder}/app.html`, 'utf8');
    return app.match(/href="\.?(\/assets\/[^"]+\.css)"/)?.[1];
  } catch {
    return; // Nothing is built yet; the pages work without their looks.
  }
}

/** The frame of the backend's own pages, in the look of the app. */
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

/** A value as part of a script. */
export const scriptValue = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
