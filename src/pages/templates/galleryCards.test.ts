/*
 * Checks the gallery's built cards and its search: targets are unique, and merged condolence pages
 * show a message count where plain templates show examples.
 */
import { expect, test } from 'vitest';
import { searchGallery, TEMPLATE_GALLERY_CARDS } from './galleryCards.ts';

test('the gallery has one card for each target', () => {
  const targets = TEMPLATE_GALLERY_CARDS.map(({ to }) => to);
  expect(new Set(targets).size).toBe(targets.length);
  expect(searchGallery('condolence')[0]?.cards).toMatchObject([
    {
      to: '/condolence-messages',
      title: 'Sympathy and Condolence Messages',
      count: expect.stringMatching(/^\d+ messages$/),
    },
    { to: '/templates/sorry-for-your-loss', count: expect.stringMatching(/^\d+ examples$/) },
  ]);
});

// Blank text keeps the whole gallery, capitals match lower-case card text, and an unknown word
// leaves no group at all.
test.each([
  ['  ', TEMPLATE_GALLERY_CARDS.length],
  ['CONDOLENCE', 2],
  ['zebra', 0],
])('the search %j finds %j cards', (search, count) => {
  expect(searchGallery(search).flatMap(({ cards }) => cards)).toHaveLength(count);
});
