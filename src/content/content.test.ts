/*
 * Checks the written message pages against a table of promises. The page modules are loaded at
 * once, and messagesOf and sectionsOf pull out their messages, while textsIn walks a value of any
 * shape and collects its strings. One test compares the set of pages with the table, one runs for
 * each page and compares counts, lengths, blanks and labels, and the last follows the links in the
 * texts. A new page therefore needs its row in plans.
 */
import { expect, test } from 'vitest';
import { isPublicPath } from '../shell/paths.ts';
import { holidayInYear } from '../utils/dates/holidayDates.ts';
import { pageCounts } from '../utils/site/pageCounts.ts';
import type { Page } from './page.ts';

/**
 * rows has one count per group and then one per section, joined by spaces. blanks is left out when
 * a page has none.
 */
type Plan = [rows: string, shortest: number, longest: number, blanks?: string];

/**
 * What each page promised: messages per group or section, the shortest and longest of them, and the
 * blanks in them that senders fill in.
 */
const plans: Record<string, Plan> = {
  '/mothers-day': [
    '6 6 6 5 5 4 6 6 6 5 5',
    30,
    135,
    "[Baby's name] [Partner's name] [dish] [flower] [partner's name]",
  ],
  '/nowruz': ['6 5 3 5 4 2 6 6 4 5 4 5 4 5 4 7', 11, 190],
  '/miss-you-messages': ['6 6 6 6 6 6 6 6', 18, 115],
  '/valentines-day-messages': ['7 7 7 6 7 6 4 7', 39, 140],
  '/love-messages': ['7 6 6 6 6 6 6 6 6 6 9 6', 24, 144],
  '/boss-day-messages': ['4 6 6 5 4 5 4 4 7 3', 44, 253],
  '/promotion-messages': ['8 8 8 8 8 8', 19, 170],
  '/birthday-wishes': [
    '7 9 7 11 7 5 7 4 6',
    28,
    130,
    '[city] [event] [name] [new skill] [number] [shared memory] [small moment]',
  ],
  '/anniversary-messages': ['9 6 6 4 15 5', 82, 185, '[Name]'],
  '/birthday-messages': ['8 7 6 7 6 5 6 8', 31, 110],
  '/welcome-messages': ['6 5 5 5 5 6 6 10', 20, 135],
  '/congratulations-messages': ['6 6 6 6 6 6 6 6 6 6', 31, 185],
  '/womens-day': ['5 6 5 6 4 7 4 4 8', 40, 190],
};

/**
 * Eager loading is needed because test.each wants its list of pages while this module is still
 * loading.
 */
const files = import.meta.glob<{ default: Page }>(['./*/*.{ts,tsx}', '!./site/*'], { eager: true });
const pages = Object.values(files).map((file) => file.default);

/**
 * Returning the block or an empty list filters and narrows the type in one step. Text blocks,
 * components and blocks with a kind are passed over.
 */
const sectionsOf = ({ blocks }: Page) =>
  blocks.flatMap((block) =>
    typeof block === 'object' && block.kind === undefined && block.messages ? [block] : [],
  );

/**
 * An entry can be a text, a function of the holiday's dates or a quote with its author, so textsIn
 * resolves it and the first string is kept.
 */
function messagesOf(page: Page): string[] {
  // The defaults let a page without a browser give just the messages of its sections.
  const { groups = [], tail = [] } = page.browser ?? {};
  return [
    // A quote is followed by its author.
    ...groups.flatMap(({ messages }) =>
      messages.flatMap((entry) => textsIn(entry, page).slice(0, 1)),
    ),
    ...tail.map(([, text]) => text),
    ...sectionsOf(page).flatMap(({ messages = [] }) => messages.map(([, text]) => text)),
  ];
}

/** Every text of a page, also those that need the holiday's dates. */
function textsIn(value: unknown, page: Page): string[] {
  if (typeof value === 'string') return [value];
  if (typeof value === 'function') {
    // A component draws what only this page has.
    if (/^[A-Z]/.test(value.name)) return [];
    const { holiday } = page;
    // The years are fixed, so the result doesn't depend on the day the tests run. A function with
    // one parameter simply gets the 2027 date, and on a page without a holiday the list is empty.
    const days = holiday ? [holidayInYear(holiday, 2027), holidayInYear(holiday, 2028)] : [];
    // Dates of sections come as a list, all others one by one.
    return value.length === 1 && value.name === 'dates'
      ? textsIn(value(days), page)
      : textsIn(value(...days), page);
  }
  // null needs its own check because its typeof is also "object", and Object.values would throw on
  // it. Arrays and objects are walked to any depth, so the data must not contain a cycle.
  if (typeof value !== 'object' || value === null) return [];
  return Object.values(value).flatMap((inner) => textsIn(inner, page));
}

// Both lists are sorted because their orders are unrelated. Two pages with the same path also
// fail, since the list would be longer than the keys.
test('every planned page is written, and every written page is planned', () => {
  expect(pages.map(({ path }) => path).sort()).toEqual(Object.keys(plans).sort());
});

test.each(pages.map((page) => [page.path, page] as const))(
  '%s keeps its promises',
  (path, page) => {
    // A page without a plan gets an empty one, so the destructuring doesn't throw and the checks
    // below report the difference.
    const [rows, shortest, longest, blanks = ''] = plans[path] ?? ['', 0, 0];
    const messages = messagesOf(page);
    const { groups = [], tail = [] } = page.browser ?? {};
    const written = [
      ...groups.map(
        ({ label, messages }) => messages.length + tail.filter(([group]) => group === label).length,
      ),
      ...sectionsOf(page).map(({ messages = [] }) => messages.length),
    ];
    // The entries in tail count toward the group whose label they carry: 5 messages in a group and
    // 1 in tail make a 6 in the row.
    expect(written.join(' ')).toBe(rows);
    // The stored count must match as well. For '/miss-you-messages' the eight sixes make 48.
    expect(messages).toHaveLength(pageCounts[path]);

    // Only the first 80 characters are compared, so two messages that differ later than that still
    // count as a repeat.
    const beginnings = messages.map((text) => text.slice(0, 80));
    expect(beginnings.filter((text, index) => beginnings.indexOf(text) !== index)).toEqual([]);
    // Both limits are inclusive: with 18 and 115, a text of 115 characters passes and one of 116
    // is listed. Comparing with an empty list shows the offending texts when the test fails.
    expect(messages.filter(({ length }) => length < shortest || length > longest)).toEqual([]);

    // The lazy pattern keeps two blanks in one message apart. Without a match the result is null,
    // which makes an empty Set and so the empty default of blanks.
    const found = new Set(messages.join(' ').match(/\[.*?\]/g));
    // The default sort puts capitals before small letters, so the blanks in a plan have to be
    // written in that order.
    expect([...found].sort().join(' ')).toBe(blanks);

    const labels = sectionsOf(page).flatMap(({ messages = [] }) =>
      messages.map(([label]) => label),
    );
    // A label may be used once per page, across its sections. Labels of browser groups aren't
    // checked here.
    expect(new Set(labels).size).toBe(labels.length);
  },
);

test.each(pages.map((page) => [page.path, page] as const))(
  '%s links to pages of the site',
  (_, page) => {
    // A string that starts with a slash is taken whole as a link. In other strings only Markdown
    // links with such a path are found, so links to other sites are ignored.
    const links = textsIn(page, page).flatMap((text) =>
      text.startsWith('/')
        ? [text]
        : [...text.matchAll(/\]\((\/[^)]*)\)/g)].flatMap(([, to]) => to ?? []),
    );
    // The query and the fragment are cut off first, so '/messages?a=1#top' is checked as
    // '/messages'.
    expect(links.filter((to) => !isPublicPath(to.replace(/[?#].*/, '')))).toEqual([]);
  },
);
