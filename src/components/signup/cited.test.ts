/*
 * Checks how paths are matched to cited pages, and which link an offer gets for each placement and
 * sign-in state.
 */
import { expect, test } from 'vitest';
import { citedPageLink, findCitedPage, normalizePagePath } from './cited.ts';

test.each(['/Diwali/', '/diwali?ref=x', '/diwali#dates'])('%s is a cited page', (path) =>
  expect(findCitedPage(path)?.heading).toContain('Diwali'),
);

// A missing leading slash is not added and a longer name does not match, while "" and "///" both
// normalize to "/".
test.each(['diwali', '/diwali-messages', '', '///'])('%j is none', (path) => {
  expect(findCitedPage(path)).toBeUndefined();
  if (/^\/*$/.test(path)) expect(normalizePagePath(path)).toBe('/');
});

const tags =
  'utm_source=what-to-write-in-an-engagement-card&utm_medium=cited_page&utm_campaign=save_date';

test.each([
  ['block', false, `/home?add=anniversary&${tags}&utm_content=block&signup=1`],
  ['block', true, `/home?add=anniversary&${tags}&utm_content=block`],
  ['inline', false, `/login?tab=signup&${tags}&utm_content=inline`],
  ['inline', true, '/home'],
] as const)('an offer in the place %s, signed in %s, leads to %s', (placement, signedIn, link) => {
  // An unknown page would leave undefined here, which fails the comparison with the link.
  const page = findCitedPage('/blog/what-to-write-in-an-engagement-card');
  expect(page && citedPageLink(page, { placement, signedIn })).toBe(link);
});
