/*
 * Checks that a search ignores case, looks for the query as one whole phrase, and drops sections
 * left without tools.
 */
import { expect, test } from 'vitest';
import { filterFreeTools } from './filterFreeTools.ts';

test.each([
  ['', [5, 1, 4, 12, 14, 1]],
  ['gift', [1, 1, 3]],
  ['EASTER', [1]],
  ['156', [1]],
  ['calc age', []],
  ['undefined', []], // Every "{count}" has its number.
])('the query %j leaves sections of %j tools', (query, sizes) => {
  expect(filterFreeTools(query).map(({ tools }) => tools.length)).toEqual(sizes);
});
