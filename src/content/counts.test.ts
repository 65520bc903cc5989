/*
 * Counts the content behind the pages and keeps three JSON files equal to the result. pageCounts
 * and exampleCounts are filled from the data, sum adds up entries of both for the totals, and the
 * file snapshots then compare or, with -u, rewrite the JSON. The last test holds the sizes of the
 * route table in the same way, with an inline snapshot.
 */
import { expect, test } from 'vitest';
import { TEMPLATE_GALLERY_CARDS } from '../pages/templates/galleryCards.ts';
import { isDesktopAllowedPath, isStickySignupPath } from '../shell/paths.ts';
import { pages, redirects } from '../shell/routes.ts';
import { CALENDAR_EVENTS } from './calendars/event-calendar.ts';
import { HOLIDAYS } from './calendars/holiday-calendar.ts';
import { ANNIVERSARY_GIFT_YEARS } from './ideas/anniversaryGiftYears.ts';
import { BIRTHDAY_GIFTS } from './ideas/birthdayGifts.ts';
import { DAILY_QUOTES } from './ideas/dailyQuotes.ts';
import { PARTY_IDEAS } from './ideas/partyIdeas.ts';
import { THANK_YOU_MESSAGES } from './ideas/thankYouByOccasion.ts';
import { countedLines, posts, templates } from './libraryTexts.ts';
import { MESSAGE_COLLECTIONS } from './messages/hub.ts';
import { files, messagesOf } from './messages/pageTexts.ts';
import { BABY_NAMES } from './tools/names/babyNames.ts';
import { NAME_MEANINGS } from './tools/names/nameMeanings.ts';

/**
 * Flattens groups of named lists into one list: two groups holding lists of 2 and 1 and a list of
 * 4 give 7 items.
 */
const listsIn = (groups: object[]) => groups.flatMap((group) => Object.values(group)).flat();

/**
 * In a Map a later entry replaces an earlier one with the same key, so a path that also comes from
 * files or posts takes its count from there.
 */
const pageCounts = new Map([
  ['/anniversary-gifts', listsIn(ANNIVERSARY_GIFT_YEARS.map(({ gifts }) => gifts)).length],
  ['/baby-names', BABY_NAMES.length],
  ['/birthday-gift-ideas', BIRTHDAY_GIFTS.length],
  ['/birthday-party-ideas', PARTY_IDEAS.length],
  ['/event-calendar', CALENDAR_EVENTS.length],
  ['/holiday-calendar', HOLIDAYS.length],
  ['/name-meaning', NAME_MEANINGS.length],
  ['/quote-of-the-day', DAILY_QUOTES.length],
  ['/thank-you-messages', listsIn(Object.values(THANK_YOU_MESSAGES)).length],
  ...files.map(({ page }) => [page.path, messagesOf(page).length] as const),
  ...posts.map((post) => [`/blog/${post.slug}`, countedLines(post).length] as const),
]);
const exampleCounts = new Map(
  templates.map(({ slug, examples }) => [`/templates/${slug}`, examples.length]),
);

/**
 * A path is looked up among the pages first and then among the templates. One that is in neither
 * adds 0 and raises no error.
 */
const sum = (paths: { path: string }[]) =>
  paths.reduce(
    (total, { path }) => total + (pageCounts.get(path) ?? exampleCounts.get(path) ?? 0),
    0,
  );

// This has to come after pageCounts is built, because sum reads the counts of the collections from
// it.
pageCounts.set('/messages', sum(MESSAGE_COLLECTIONS));
/**
 * The cards keep their path in to, so it is renamed to the shape that sum expects.
 */
const libraryCounts = new Map([
  ['templates', TEMPLATE_GALLERY_CARDS.length],
  ['examples', sum(TEMPLATE_GALLERY_CARDS.map(({ to }) => ({ path: to })))],
]);

test.each([
  ['../utils/site/pageCounts.json', pageCounts],
  ['templates/exampleCounts.json', exampleCounts],
  ['templates/libraryCounts.json', libraryCounts],
])(
  '%s is up to date; "npx vitest run src/content/counts.test.ts -u" writes it',
  async (file, counts) => {
    // Entries with a count of 0 are left out of the file. Sorting by key keeps the order steady
    // when the data moves around, and keys in a Map are unique, so ties can't occur.
    const found = [...counts].filter(([, count]) => count > 0).sort(([a], [b]) => (a < b ? -1 : 1));
    const json = JSON.stringify(Object.fromEntries(found), null, 2);
    // The file is compared asynchronously, so without await the test could end before a mismatch
    // is reported. The newline is part of the comparison.
    await expect(`${json}\n`).toMatchFileSnapshot(file);
  },
);

test('the route table has all its pages; the same command counts them again', () => {
  // Routes with a parameter, marked by a colon, are no single page, so they are left out of the
  // two filtered counts. The total under pages still includes them.
  const paths = Object.keys(pages).filter((path) => !path.includes(':'));
  // The pattern has no end, so it covers the section's own page, such as '/blog', as well as those
  // below it.
  const inSections = /^\/(templates|blog|compare)/;
  expect({
    pages: Object.keys(pages).length,
    redirects: Object.keys(redirects).length,
    withSignupBar: paths.filter((path) => isStickySignupPath(path) && !inSections.test(path))
      .length,
    inMacApp: paths.filter(isDesktopAllowedPath).length,
  }).toMatchInlineSnapshot(`
    {
      "inMacApp": 11,
      "pages": 117,
      "redirects": 107,
      "withSignupBar": 88,
    }
  `);
});
