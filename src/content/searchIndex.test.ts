import { expect, test } from 'vitest';
import { pages } from '../shell/routes.ts';
import { SEARCH_INDEX } from '../utils/search/searchIndex.ts';
import { pageCounts } from '../utils/site/pageCounts.ts';
import { MESSAGE_TOTAL } from './messages/hub.ts';

const listed = await Promise.all(Object.values(pages).map(({ paths }) => paths?.() ?? []));

test('the search lists each page once, with keywords, under paths that have a route', () => {
  const urls = SEARCH_INDEX.map(({ url }) => url);
  const existing = ['/download/', ...Object.keys(pages), ...listed.flat()];
  expect(urls.filter((url) => !existing.includes(url))).toEqual([]);
  expect(new Set(urls).size).toBe(urls.length);
  expect(SEARCH_INDEX.filter(({ keywords }) => !/^\w+( \w+){3,}$/.test(keywords))).toEqual([]);
});

test("the hub's collections add up to the count that other pages quote", () => {
  expect(MESSAGE_TOTAL).toBe(pageCounts['/messages']);
});
