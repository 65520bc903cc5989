import { describe, expect, test } from 'vitest';
import { isPublicPath } from '../../shell/paths.ts';
import { pages } from '../../shell/routes.ts';
import { upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import type { Page, Plan } from './page.ts';

const files = Object.entries(
  import.meta.glob<{ default: Page; plan: Plan }>('./*/*.{ts,tsx}', { eager: true }),
).map(([file, { default: page, plan }]) => ({ file, page, plan }));

const sectionsOf = ({ blocks }: Page) =>
  blocks.flatMap((block) =>
    typeof block === 'object' && block.kind === undefined && block.messages ? [block] : [],
  );

function messagesOf(page: Page): string[] {
  const { groups = [], tail = [] } = page.filter ?? {};
  return [
    // A quote's second text is its author.
    ...groups.flatMap(({ messages }) =>
      messages.flatMap((entry) => textsIn(entry, page).slice(0, 1)),
    ),
    ...tail.map(([, text]) => text),
    ...sectionsOf(page).flatMap(({ messages = [] }) => messages.map(([, text]) => text)),
  ];
}

/** Every string in a part of a page, including those that depend on holiday dates. */
function textsIn(value: unknown, page: Page): string[] {
  if (typeof value === 'string') return [value];
  if (typeof value === 'function') {
    const isComponent = /^[A-Z]/.test(value.name);
    if (isComponent) return [];
    const [days = [], ...others] = [page.holiday ?? [], page.otherHolidays ?? []]
      .flat()
      .map((holiday) => upcomingHolidayOccurrences(holiday, '2027-01-01'));
    // Only a section's `dates` takes the occurrences as one list.
    return textsIn(value(...(value.name === 'dates' ? [days] : days), ...others), page);
  }
  if (typeof value !== 'object' || value === null) return [];
  return Object.values(value).flatMap((inner) => textsIn(inner, page));
}

test('no message is on two pages, not even with other punctuation', () => {
  const firstPage = new Map<string, string>();
  const repeated = files.flatMap(({ page }) =>
    messagesOf(page).flatMap((text) => {
      const letters = text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
      const first = firstPage.get(letters) ?? page.path;
      firstPage.set(letters, first);
      return first === page.path ? [] : `${first} and ${page.path}: ${text}`;
    }),
  );
  expect(repeated).toEqual([]);
});

describe.each(files)('$file', ({ file, page, plan }) => {
  test('is named after a path of the route table', () => {
    expect(file).toContain(`${page.path}.ts`);
    expect(Object.keys(pages)).toContain(page.path);
  });

  test('has the planned messages, each once', () => {
    const messages = messagesOf(page);
    const { groups = [], tail = [] } = page.filter ?? {};
    expect([
      ...groups.map(
        ({ label, messages }) => messages.length + tail.filter(([group]) => group === label).length,
      ),
      ...sectionsOf(page).map(({ messages = [] }) => messages.length),
    ]).toEqual(plan.messagesPerGroup);
    expect(messages).toHaveLength(pageCounts[page.path]);

    // Favorites are stored by a message's first 80 characters.
    const beginnings = messages.map((text) => text.slice(0, 80));
    expect(beginnings.filter((text, index) => beginnings.indexOf(text) !== index)).toEqual([]);
    const { min, max } = plan.characters;
    expect(messages.filter(({ length }) => length < min || length > max)).toEqual([]);
    expect(new Set(messages.join(' ').match(/\[.*?\]/g))).toEqual(new Set(plan.placeholders));

    const labels = sectionsOf(page).flatMap(({ messages = [] }) =>
      messages.map(([label]) => label),
    );
    expect(new Set(labels).size).toBe(labels.length);
  });

  test('links only to pages that exist', () => {
    const links = textsIn(page, page).flatMap((text) =>
      text.startsWith('/')
        ? [text]
        : [...text.matchAll(/\]\((\/[^)]*)\)/g)].flatMap(([, to]) => to ?? []),
    );
    expect(links.filter((to) => !isPublicPath(to.replace(/[?#].*/, '')))).toEqual([]);
  });
});
