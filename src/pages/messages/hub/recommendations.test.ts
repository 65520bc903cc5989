/*
 * Checks the picks in July for visitors with different histories. Each expected object lists, per
 * reason, the first words of the titles; flattened into [reason, word] pairs, it checks the order
 * of the reasons as well as that of the collections.
 */
import { expect, test } from 'vitest';
import { getPersonalizedRecommendations } from './recommendations.ts';

/**
 * Favorites alone, or a path such as '/messages' that no collection has, give no collaborative
 * picks, while every collection passes as content-based.
 */
const unknownTaste = { 'content-based': 'Birthday Thank', seasonal: 'Birthday' };

test.each([
  [[], false, { popular: 'Birthday Thank Love Congratulations', seasonal: 'Birthday Thank' }],
  [[], true, unknownTaste],
  [['/messages'], false, unknownTaste],
  [
    ['/messages', '/birthday-wishes'],
    false,
    {
      collaborative: 'Thank Love Congratulations',
      'content-based': 'Birthday',
      seasonal: 'Birthday',
    },
  ],
  [
    ['/get-well-messages'],
    false,
    {
      collaborative: 'Birthday Congratulations Wedding',
      'content-based': 'Get',
      seasonal: 'Birthday',
    },
  ],
  [
    ['/anniversary-messages', '/love-messages'],
    false,
    { collaborative: 'Birthday Thank Love', 'content-based': 'Love Wedding', seasonal: 'Birthday' },
  ],
])('after viewing %j, with favorites: %s', (viewedPaths, hasFavorites, expected) => {
  const picks = getPersonalizedRecommendations({ viewedPaths, hasFavorites, month: 7 });
  expect(picks.map(({ type, title }) => [type, title.split(' ')[0]])).toEqual(
    Object.entries(expected).flatMap(([type, words]) =>
      words.split(' ').map((word) => [type, word]),
    ),
  );
});
