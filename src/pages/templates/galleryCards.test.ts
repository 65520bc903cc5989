import { expect, test } from 'vitest';
import { MESSAGE_EXAMPLE_COUNT, TEMPLATE_COUNT } from '../../content/templates/templateStats.ts';
import { searchGallery, TEMPLATE_GALLERY_CARDS } from './galleryCards.ts';

test('the gallery has one card for each target, as many as other pages say', () => {
  expect(TEMPLATE_GALLERY_CARDS).toHaveLength(TEMPLATE_COUNT);
  const counts = TEMPLATE_GALLERY_CARDS.map(({ count }) => Number.parseInt(String(count), 10) || 0);
  expect(counts.reduce((sum, count) => sum + count)).toBe(MESSAGE_EXAMPLE_COUNT);
  expect(searchGallery('condolence')[0]?.cards).toMatchObject([
    { to: '/condolence-messages', title: 'Sympathy and Condolence Messages', count: '54 messages' },
    { to: '/templates/sorry-for-your-loss', count: '19 examples' },
  ]);
});

test.each([
  ['  ', [22, 8, 6, 5, 10, 4, 2, 2, 6, 3, 3, 1]],
  ['Forgot', [7, 2, 1]],
  ['condolence', [2]],
  ['zebra', []],
])('the search %j leaves groups of %j cards', (search, sizes) => {
  expect(searchGallery(search).map(({ cards }) => cards.length)).toEqual(sizes);
});
