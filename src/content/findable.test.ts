/*
 * Checks that pages can be reached both through the search and through a link from elsewhere on
 * the site. linked gathers the paths that lists, chips, galleries and page texts lead to. The test
 * then takes the pages that should be found and reports those absent from SEARCH_INDEX or from
 * linked.
 */
import { expect, test } from 'vitest';
import { CONSOLIDATED_PAGES, isNoindexTemplatePath } from '../components/head/canonical.ts';
import { SEARCH_INDEX } from '../utils/search/searchIndex.ts';
import { relatedPages } from '../utils/site/relatedPages.ts';
import { listBlogPosts } from './blog/blogPosts.ts';
import { COMPARISON_SUMMARIES } from './compare/comparisons.ts';
import { MESSAGE_COLLECTIONS, SEASONAL_CHIPS } from './messages/hub.ts';
import { files, linksIn } from './messages/pageTexts.ts';
import { TEMPLATE_GALLERY_GROUPS } from './templates/galleryGroups.ts';
import { templateSummaries } from './templates/templateSummaries.ts';

const templatePath = (slug: string) => `/templates/${slug}`;

/** The blog and the comparisons list all of theirs. */
const selfListed = [
  ...listBlogPosts().map(({ slug }) => `/blog/${slug}`),
  ...COMPARISON_SUMMARIES.map(({ slug }) => `/compare/${slug}`),
];
/**
 * A page's link to itself is dropped, since it would hide that no other page leads there. A
 * template in no gallery group needs a link from one of the other sources.
 */
const linked = [
  ...selfListed,
  ...[...MESSAGE_COLLECTIONS, ...SEASONAL_CHIPS].map(({ path }) => path),
  ...relatedPages.map(([path]) => path),
  ...TEMPLATE_GALLERY_GROUPS.flatMap(({ slugs }) => slugs.map(templatePath)),
  ...files.flatMap(({ page }) => linksIn(page).filter((to) => to !== page.path)),
];

test('the search and another page lead to each page that has not been merged', () => {
  // Merged pages and noindex templates are removed before either check. Blog posts and comparisons
  // are part of linked already, so for them only the search check can fail.
  const paths = [
    ...selfListed,
    ...files.map(({ page }) => page.path),
    ...[...templateSummaries.keys()].map(templatePath),
  ].filter((path) => !(path in CONSOLIDATED_PAGES) && !isNoindexTemplatePath(path));
  const missingIn = (list: string[]) => paths.filter((path) => !list.includes(path));
  const searched = SEARCH_INDEX.map(({ url }) => url);
  // A soft expectation lets the test go on after a failure, so one run reports both lists.
  expect.soft(missingIn(searched), 'missing in searchIndex.ts').toEqual([]);
  expect
    .soft(missingIn(linked), 'missing in hub.ts, relatedPages.ts, galleryGroups.ts and links')
    .toEqual([]);
});
