import { afterEach, describe, expect, test, vi } from 'vitest';
import { pages, redirects } from '../shell/routes.ts';
import { pageCountOf } from '../utils/site/pageCounts.ts';
import {
  headingAnchorId,
  isQuotedMessageLine,
  quotedMessageText,
  readContentBlock,
} from './blog/blogMarkup.ts';
import { blogPostsNewestFirst, fillCountPlaceholders, loadArticle } from './blog/blogPosts.ts';
import { COMPARISON_SUMMARIES, loadComparison } from './compare/comparisons.ts';
import { files, messagesOf } from './messages/pageTexts.ts';
import { FORGOT_PAGES } from './templates/forgotPages.ts';
import { TEMPLATE_GALLERY_GROUPS } from './templates/galleryGroups.ts';
import { loadTemplate } from './templates/templateContent.ts';
import { templateSummaries } from './templates/templateSummaries.ts';

/** Posts that aren't listed have 5 to 16. */
const sectionCounts: Record<string, number> = {
  'tivalune-never-miss-a-birthday-again': 5,
  'how-to-never-forget-a-birthday-again': 13,
  'is-it-rude-to-forget-a-birthday': 6,
  'what-to-write-in-a-sympathy-card': 9,
  'best-birthday-wishes-for-every-relationship': 10,
  'thank-you-messages-for-every-occasion': 14,
  'anniversary-wishes-messages-for-every-milestone': 11,
  'graduation-messages-and-wishes': 9,
  'retirement-wishes-messages': 11,
  'get-well-soon-messages': 10,
  'farewell-messages-for-coworkers': 9,
  'what-to-write-in-a-wedding-card': 10,
  'what-to-write-in-a-baby-shower-card': 10,
  'st-patricks-day-messages-and-wishes': 9,
  'what-to-write-in-an-easter-card': 10,
  'ramadan-and-eid-mubarak-messages': 9,
  'passover-messages-and-wishes': 9,
  'fathers-day-messages-what-to-write': 10,
  'nowruz-messages-and-wishes': 10,
  'holi-messages-and-wishes': 10,
  'best-reminder-apps-2026': 9,
  'birthday-traditions-around-the-world': 10,
  'best-birthday-reminder-apps-2026': 16,
};

async function loadAll<S extends { slug: string }, R>(
  summaries: S[],
  load: (slug: string) => Promise<R> | undefined,
) {
  const records = await Promise.all(summaries.map(({ slug }) => load(slug)));
  return summaries.flatMap((summary, index) => {
    const record = records[index];
    return record ? [{ ...summary, ...record }] : [];
  });
}

const posts = await loadAll(blogPostsNewestFirst, loadArticle);
const templates = await loadAll(
  [...templateSummaries.keys()].map((slug) => ({ slug })),
  loadTemplate,
);
const comparisons = await loadAll(COMPARISON_SUMMARIES, loadComparison);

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
  const links = JSON.stringify(record).matchAll(/(?:\]\(|"to":")(\/[^)"?#]*)/g);
  return [...links].flatMap(([, path = '']) => (paths.has(path) || pageCountOf(path) ? [] : path));
}

const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);
const linesOf = (post: (typeof posts)[number]) =>
  post.sections.flatMap(({ content }) => content.split('\n'));

function expectLength(texts: (string | undefined)[], min: number, max: number) {
  const misfits = texts.filter((text) => text && (text.length < min || text.length > max));
  expect(misfits, `${min} to ${max} characters`).toEqual([]);
}

test('the information pages link only to pages that exist', () => {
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
      const letters = text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
      const first = firstPath.get(letters) ?? path;
      firstPath.set(letters, first);
      return first === path ? [] : `${first} and ${path}: ${text}`;
    }),
  );
  expect(twice).toEqual([]);
});

describe.each(posts)('post $slug', (post) => {
  const { slug, sections } = post;

  test('has its sections, and as many messages as other pages say', () => {
    expect(sections).toHaveLength(
      sectionCounts[slug] ?? Math.min(Math.max(sections.length, 5), 16),
    );
    expect(repeated(sections.map(({ heading }) => headingAnchorId(heading)))).toEqual([]);
    const counted = linesOf(post).filter((line) =>
      post.listKind ? /^\s*\*\*\d+\.\s/.test(line) : isQuotedMessageLine(line),
    );
    expect(counted).toHaveLength(pageCountOf(`/blog/${slug}`) ?? 0);
    expect(repeated(counted)).toEqual([]);
  });

  test('shows every line, count and link', () => {
    const blocks = sections.flatMap(({ content }) => content.split('\n\n'));
    const bulleted = blocks.filter((block) => readContentBlock(block).kind === 'bullets');
    expect(bulleted.filter((block) => /\n[^-]/.test(block))).toEqual([]);
    expect(fillCountPlaceholders(JSON.stringify(post), slug).match(/\{count.*?\}/g)).toBeNull();
    expect(brokenLinks(post)).toEqual([]);
  });

  test('gives the language of everything in another script', () => {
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
    expect(examples).toHaveLength(record.exampleCount);
    expect([0, examples.length]).toContain(examples.filter(({ tone }) => tone).length);
    expect(repeated([...guide, ...guideAfter].map(({ heading }) => heading))).toEqual([]);
    expect(Boolean(record.closing)).toBe(slug in FORGOT_PAGES);
    expect(brokenLinks(record)).toEqual([]);
  });
});

test('the blog has all its posts', () => {
  expect(posts).toHaveLength(29);
});

test('the library has all its templates, examples, tones and questions', () => {
  const examples = templates.flatMap(({ examples }) => examples);
  expect(templates).toHaveLength(78);
  expect(examples).toHaveLength(817);
  expect(templates.flatMap(({ faqs = [] }) => faqs)).toHaveLength(156);
  const tones = Map.groupBy(examples, ({ tone }) => tone);
  expect(
    ['card', 'heartfelt', 'short', 'funny', 'belated', undefined].map(
      (tone) => tones.get(tone)?.length,
    ),
  ).toEqual([164, 109, 87, 87, 58, 194]);
});

test('every service has a comparison with working links', () => {
  expect(comparisons).toHaveLength(12);
  expect(brokenLinks(comparisons)).toEqual([]);
});

describe('after the tables of holiday dates have run out', () => {
  afterEach(() => vi.useRealTimers());

  test('posts stand without year and date', async () => {
    vi.setSystemTime('2040-06-01');
    vi.resetModules();
    const later = await import('./blog/blogPosts.ts');
    const texts = JSON.stringify(await loadAll(later.blogPostsNewestFirst, later.loadArticle));
    expect(texts.match(/.{0,30}\b(undefined|null|NaN)\b/g)).toBeNull();
  });
});
