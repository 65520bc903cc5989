/*
 * Pins the recommendations and tags that `related.ts` derives from a path. The first group expects
 * exact lists in exact order, the second checks which pages sad topics may lead to, and the third
 * checks the tags themselves.
 */
import { expect, test } from 'vitest';
import { pagesRelatedTo, tagsForPath } from './related.ts';

// Equal scores are ordered by a hash of both paths, so a change to the tags, the page list or the
// hash can reorder these lists.
test.each([
  [
    '/love-messages',
    '/wedding-wishes /anniversary-messages /blog/what-to-write-in-a-housewarming-card /boss-day-messages /templates/belated-birthday-wishes /blog/thank-you-messages-for-every-occasion /friendship-messages /farewell-messages',
  ],
  [
    '/templates/forgot-birthday',
    '/templates/forgot-grandparents-birthday /templates/forgot-partners-birthday /birthday-reminder-app /templates/belated-birthday-wishes-for-boss /templates/forgot-parents-birthday /birthday-reminder /import-facebook-birthdays /templates/belated-birthday-wishes',
  ],
  [
    '/',
    '/use-cases /congratulations-messages /greeting-generator /what-to-write /free-tools /womens-day /blog/thank-you-messages-for-every-occasion /about',
  ],
])('%s points to the pages that have most in common with it', (path, related) => {
  const paths = (from: string) => pagesRelatedTo(from).map(({ to }) => to);
  expect(paths(path).join(' ')).toBe(related);
  // The home page is left out because '//' loses only one slash and becomes '/', whereas '/'
  // becomes ''.
  if (path !== '/') expect(paths(`${path}/`)).toEqual(paths(path));
});

test.each([
  '/condolence-messages',
  '/get-well-messages',
  '/miss-you-messages',
  '/templates/sorry-for-your-loss',
  '/templates/what-to-say-when-someone-dies',
])('%s recommends nothing that hurts there', (path) => {
  const labels = pagesRelatedTo(path).map(({ label }) => label);
  // Nine quiet pages are listed, so a page that is itself among them can still get eight.
  expect(labels).toHaveLength(8);
  expect(labels.join()).not.toMatch(/baby|birthday|wedding|party|reunion|congrat|housewarming/i);
});

// Keywords match anywhere in the last segment: 'sympathy-messages' contains `age` as well as
// `sympathy`. 'terms' matches nothing and falls back to 'general'.
test.each([
  ['/sympathy-messages', ['birthday', 'life']],
  ['/blog/holi-messages-and-wishes', ['birthday', 'messages']],
  ['/terms', ['general']],
])('%s is about %j', (path, tags) => expect(tagsForPath(path)).toEqual(tags));
