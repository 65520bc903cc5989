import { upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import type { Page, Plan } from './page.ts';

/** Every message page, for the content checks. */
export const files = Object.entries(
  import.meta.glob<{ default: Page; plan: Plan }>('./*/*.{ts,tsx}', { eager: true }),
).map(([file, { default: page, plan }]) => ({ file, page, plan }));

export const sectionsOf = ({ blocks }: Page) =>
  blocks.flatMap((block) =>
    typeof block === 'object' && block.kind === undefined && block.messages ? [block] : [],
  );

export function messagesOf(page: Page): string[] {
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

/** The paths that a page links to, and its own. */
export const linksIn = (page: Page) =>
  textsIn(page, page)
    .flatMap((text) => text.match(/^\/.*|(?<=\]\()\/[^)]*/g) ?? [])
    .map((to) => to.replace(/[?#].*/, ''));
