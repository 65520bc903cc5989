/*
 * Checks the written content for broken links, repeated messages, texts of the wrong length and
 * gaps in the records. The records come from libraryTexts.ts, already loaded when this module
 * runs, which describe.each needs because it builds its tests before any of them starts. Most
 * checks collect the offending texts and compare them with an empty list, so a failure names what
 * to fix. The final test loads the blog again under a later date.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { pages, redirects } from '../shell/routes.ts';
import { headingAnchorId, quotedMessageText, readContentBlock } from './blog/blogMarkup.ts';
import { fillCountPlaceholders } from './blog/blogPosts.ts';
import { COMPETITORS } from './compare/competitorFacts.ts';
import { comparisons, countedLines, linesOf, loadAll, posts, templates } from './libraryTexts.ts';
import { files, messagesOf } from './messages/pageTexts.ts';
import { FORGOT_PAGES } from './templates/forgotPages.ts';
import { TEMPLATE_GALLERY_GROUPS } from './templates/galleryGroups.ts';

/**
 * Link targets are compared with this set exactly, trailing slash included: '/download/' and
 * '/download' are different entries. Template paths come from the gallery groups, so a link to a
 * template that is in no group is reported.
 */
const paths = new Set([
  ...Object.keys({ ...pages, ...redirects }),
  '/login',
  '/home',
  '/contacts',
  '/download/',
  '/files/team-dates-template.csv',
  ...posts.map(({ slug }) => `/blog/${slug}`),
  ...TEMPLATE_GALLERY_GROUPS.flatMap(({ slugs }) => slugs).map((slug) => `/templates/${slug}`),
  ...comparisons.map(({ slug }) => `/compare/${slug}`),
]);

function brokenLinks(record: object): string[] {
  // Finds site paths in Markdown links and in "to" properties of the JSON text. The capture stops
  // at a query or a fragment, so '/compare?x=1#top' is looked up as '/compare'. Targets that don't
  // start with a slash are passed over.
  const links = JSON.stringify(record).matchAll(/(?:\]\(|"to":")(\/[^)"?#]*)/g);
  return [...links].flatMap(([, path = '']) => (paths.has(path) ? [] : path));
}

/**
 * Returns the later occurrences, not the first: ['a', 'b', 'a'] gives ['a'].
 */
const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);

function expectLength(texts: (string | undefined)[], min: number, max: number) {
  // Both limits are inclusive. Missing and empty texts are skipped, so optional fields can be
  // passed in as they are.
  const misfits = texts.filter((text) => text && (text.length < min || text.length > max));
  expect(misfits, `${min} to ${max} characters`).toEqual([]);
}

test('the information pages link only to pages that exist', () => {
  // eager is needed: without it the values are loader functions, which JSON.stringify leaves out,
  // and the test would pass without reading a page.
  const modules = import.meta.glob('./info/**/*.ts', { eager: true });
  expect(brokenLinks(modules)).toEqual([]);
});

test('no message is on two pages, not even with other punctuation', () => {
  const messages = [
    ...files.map(({ page }) => [page.path, messagesOf(page)] as const),
    ...posts.map(
      (post) =>
        [
          `/blog/${post.slug}`,
          linesOf(post).flatMap((line) => quotedMessageText(line) ?? []),
        ] as const,
    ),
    ...templates.map(
      ({ slug, examples }) => [`/templates/${slug}`, examples.map(({ text }) => text)] as const,
    ),
  ];
  const firstPath = new Map<string, string>();
  const twice = messages.flatMap(([path, texts]) =>
    texts.flatMap((text) => {
      // Case, spaces, punctuation and emoji drop out, so "Happy birthday, Ana!" and "Happy
      // Birthday Ana" both become "happybirthdayana". Letters and digits of any script stay.
      const letters = text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
      // The first page to use a text keeps it. With the same text on pages A, B and C, both B and
      // C are reported against A, while a repeat within A is not reported here.
      const first = firstPath.get(letters) ?? path;
      firstPath.set(letters, first);
      return first === path ? [] : `${first} and ${path}: ${text}`;
    }),
  );
  expect(twice).toEqual([]);
});

describe.each(posts)('post $slug', (post) => {
  const { slug, sections } = post;

  test('has its sections and messages once', () => {
    expect(sections.length).toBeGreaterThanOrEqual(5);
    expect(sections.length).toBeLessThanOrEqual(16);
    // Compares the anchor ids and not the headings, because two different headings can give the
    // same id and a link could then reach only one of them.
    expect(repeated(sections.map(({ heading }) => headingAnchorId(heading)))).toEqual([]);
    expect(repeated(countedLines(post))).toEqual([]);
  });

  test('shows every line, count and link', () => {
    const blocks = sections.flatMap(({ content }) => content.split('\n\n'));
    const bulleted = blocks.filter((block) => readContentBlock(block).kind === 'bullets');
    // Within a bulleted block, each line after the first must start with a hyphen: "- one\ntwo" is
    // reported.
    expect(bulleted.filter((block) => /\n[^-]/.test(block))).toEqual([]);
    // match() with the g flag gives null when nothing is found, so toBeNull means that no
    // placeholder was left unfilled.
    expect(fillCountPlaceholders(JSON.stringify(post), slug).match(/\{count.*?\}/g)).toBeNull();
    expect(brokenLinks(post)).toEqual([]);
  });

  test('gives the language of everything in another script', () => {
    // Removes the phrases whose language is given, longest first. If a short phrase went first, it
    // would break up a longer one containing it, and the rest would look unmarked. flat() makes a
    // new array, so the sort leaves the post unchanged.
    const unmarked = Object.values(post.foreign ?? {})
      .flat()
      .sort((a, b) => b.length - a.length)
      .reduce((text, phrase) => text.replaceAll(phrase, ''), linesOf(post).join('\n'));
    expect(unmarked.match(/[\p{sc=Arabic}\p{sc=Hebrew}\p{sc=Devanagari}]+/gu)).toBeNull();
  });
});

describe.each(templates)('template $slug', (record) => {
  const { slug, examples, guide = [], guideAfter = [] } = record;

  test('has texts that fit search results and cards', () => {
    expectLength([record.title], 48, 73);
    expectLength([record.heading], 23, 58);
    expectLength([record.metaDescription], 76, 174);
    expectLength([record.description], 92, 237);
    expectLength([record.intro], 98, 190);
    expectLength([record.heroNote], 63, 92);
    expectLength([record.seeAlso], 121, 144);
    expectLength(
      examples.map(({ type }) => type),
      4,
      41,
    );
    expectLength(
      examples.map(({ text }) => text),
      40,
      285,
    );
  });

  test('is complete, and its links resolve', () => {
    // Tones are all or nothing: with six examples, zero or six tones pass and four fail.
    expect([0, examples.length]).toContain(examples.filter(({ tone }) => tone).length);
    expect(repeated([...guide, ...guideAfter].map(({ heading }) => heading))).toEqual([]);
    // A closing is required for the slugs in FORGOT_PAGES and not allowed for the others.
    expect(Boolean(record.closing)).toBe(slug in FORGOT_PAGES);
    expect(brokenLinks(record)).toEqual([]);
  });
});

test('every service has a comparison with working links', () => {
  // loadAll drops a summary that has no record, so a comparison that can't be loaded makes this
  // count fall short.
  expect(comparisons).toHaveLength(Object.keys(COMPETITORS).length);
  expect(brokenLinks(comparisons)).toEqual([]);
});

describe('after the tables of holiday dates have run out', () => {
  afterEach(() => vi.useRealTimers());

  test('posts stand without year and date', async () => {
    // The order matters: set the date, clear the module cache, then import. The copy imported at
    // the top was evaluated under the real date, and without the reset the import would return
    // that copy.
    vi.setSystemTime('2040-06-01');
    vi.resetModules();
    const later = await import('./blog/blogPosts.ts');
    const texts = JSON.stringify(await loadAll(later.blogPostsNewestFirst, later.loadArticle));
    // Up to 30 characters before the word are matched too, so a failure shows where it stands. A
    // property that is null fails as well, since JSON writes it out.
    expect(texts.match(/.{0,30}\b(undefined|null|NaN)\b/g)).toBeNull();
  });
});
