/*
 * Checks the map of merged pages, the canonical URLs derived from it for pages and blog posts, and
 * the preview images of two message pages.
 */
import { expect, test } from 'vitest';
import { settings } from '../../config/settings.ts';
import {
  blogPostCanonicalUrl,
  CONSOLIDATED_PAGES,
  canonicalUrl,
  isCanonicalBlogPost,
  NOINDEX_PATHS,
} from './canonical.ts';
import { ogImageForPage } from './previewImages.ts';

const address = (path: string) => settings.siteOrigin + path;

test('a merged page resolves to its target in one look-up', () => {
  // A path listed under two targets would collapse into one key and lower this count. Adding or
  // removing a merged path means changing the number.
  expect(Object.keys(CONSOLIDATED_PAGES)).toHaveLength(60);
  // `canonicalUrl` follows a single step, so no target may be merged itself.
  for (const target of [...Object.values(CONSOLIDATED_PAGES), ...NOINDEX_PATHS]) {
    // The array makes the path one key; a plain string would be parsed as a property path.
    expect(CONSOLIDATED_PAGES).not.toHaveProperty([target]);
  }
  // The match is exact: with a trailing slash the path is not in the map and comes back unchanged.
  expect(canonicalUrl('/birthday-messages')).toBe(address('/birthday-wishes'));
  expect(canonicalUrl('/birthday-messages/')).toBe(address('/birthday-messages/'));
});

test("a post's own successor comes before the page it was merged into", () => {
  const merged = { slug: 'why-birthday-reminders-matter' };
  const target = address('/blog/how-to-never-forget-a-birthday-again');
  expect(blogPostCanonicalUrl(merged)).toBe(target);
  expect(blogPostCanonicalUrl({ ...merged, canonicalSlug: 'newer' })).toBe(address('/blog/newer'));
  // A missing post is not canonical, although it has no other URL either.
  expect([merged, undefined, { slug: 'other' }].map(isCanonicalBlogPost)).toEqual([
    false,
    false,
    true,
  ]);
});

test('large message pages have a preview image of their own', () => {
  expect(ogImageForPage('condolence-messages')).toBe(address('/og/sympathy.png'));
  expect(ogImageForPage('sympathy-messages')).toBe(address('/og-image.png'));
});
