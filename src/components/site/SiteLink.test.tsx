/*
 * Checks which kind of anchor `SiteLink` renders for each kind of target, and when the embed
 * parameter is carried over from the current page.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { MemoryRouter } from 'react-router';
import { expect, test } from 'vitest';
import { SiteLink } from './SiteLink.tsx';

test.each([
  ['/privacy#ai', '/terms?embed=1', 'href="/privacy?embed=1#ai" data-discover="true"'],
  ['/privacy', '/terms', 'href="/privacy" data-discover="true"'],
  ['/download/', '/faq?embed=1', 'href="/download/"'],
  ['/files/team.csv', '/', 'href="/files/team.csv"'],
  ['mailto:a@example.com', '/', 'href="mailto:a@example.com"'],
  [
    'https://example.com',
    '/',
    'href="https://example.com" target="_blank" rel="noopener noreferrer"',
  ],
])('a link to %s on %s has %s', (to, from, attributes) => {
  const html = renderToStaticMarkup(
    <MemoryRouter initialEntries={[from]}>
      <SiteLink to={to} keepEmbed />
    </MemoryRouter>,
  );
  // Compares the whole markup, so an extra attribute or a different order fails too.
  // `data-discover` marks the links that went through the router.
  expect(html).toBe(`<a ${attributes}></a>`);
});
