import { afterEach, describe, expect, test, vi } from 'vitest';
import { addDays } from '#rules/civilDate.ts';
import { files, messagesOf } from '../content/messages/pageTexts.ts';
import { renderPage } from '../prerender.tsx';
import { holidayInYear, nextHolidayOccurrence } from '../utils/dates/holidayDates.ts';

afterEach(() => vi.useRealTimers());

/** A page as it is prerendered on a day; `text` has its title and body. */
async function pageOn(path: string, day: string) {
  vi.setSystemTime(`${day}T12:00`);
  const { head, markup } = await renderPage(path);
  const html = (head + markup).replaceAll('&#x27;', "'").replaceAll('&amp;', '&');
  const text = html.replace(/<script.*?<\/script>|<!--.*?-->/gs, '').replace(/(<[^>]*>| )+/g, ' ');
  return { html, text };
}

test.each([
  ['/mothers-day', '2026-05-10', "Mother's Day 2026 is on Sunday, May 10, 2026."],
  ['/mothers-day', '2026-05-11', "Mother's Day 2027 is on Sunday, May 9, 2027."],
  ['/fathers-day', '2026-06-21', "Father's Day 2026 is on Sunday, June 21, 2026."],
  ['/fathers-day', '2026-06-22', "Father's Day 2027 is on Sunday, June 20, 2027."],
  ['/valentines-day', '2027-02-14', "Valentine's Day 2027 falls on Sunday, February 14, 2027."],
  ['/valentines-day', '2027-02-15', "Make Valentine's Day 2028 unforgettable"],
  ['/easter', '2026-04-05', 'Easter 2026 falls on Sunday, April 5, 2026.'],
  ['/easter', '2026-04-06', 'Easter 2027 falls on Sunday, March 28, 2027.'],
  ['/graduation', '2026-06-15', 'Graduation Messages & Wishes 2026'],
  ['/graduation', '2026-06-16', 'May – June 2027'],
  ['/teachers-day-messages', '2026-05-08', 'Week 2026 runs from May 4 to May 8.'],
  [
    '/teachers-day-messages',
    '2026-05-09',
    'May 3 to May 7, 2027. National Teacher Day falls on Tuesday, May 4, 2027.',
  ],
])('%s on %s says "%s"', async (path, day, sentence) => {
  expect((await pageOn(path, day)).text).toContain(sentence);
});

const holidayPages = files.flatMap(({ page }) =>
  page.holiday ? { page, path: page.path, holiday: page.holiday } : [],
);

const brokenValue = /.{0,40}\b(undefined|null|NaN)\b.{0,20}/g;
const countdown = /\d+ days? until|is in \d+ day|In \d+ days|\d+d Until|Tomorrow!|Today!|Passed/;

describe.each(holidayPages)('$path', ({ page, path, holiday }) => {
  const { date = '', end = date } = holidayInYear(holiday, 2027) ?? {};

  test('is prerendered without a countdown, which would be stale when read', async () => {
    expect((await pageOn(path, addDays(date, -3))).text).not.toMatch(countdown);
    const hero = async (day: string) =>
      (await pageOn(path, day)).html.match(/<div class="moon.*?<\/header>/s)?.[0];
    expect(await hero(date)).toBe(await hero(addDays(date, -3)));
  });

  test('moves on to the next year once the holiday is over', async () => {
    const firstYear = async (day: string) =>
      (await pageOn(path, day)).html.match(/\b20\d\d\b/)?.[0];
    expect(await firstYear(end)).toBe('2027');
    expect(await firstYear(addDays(end, 1))).toBe('2028');
  });

  test('is whole in its last known year and after its dates have run out', async () => {
    const datedMessages = (page.filter?.groups ?? []).flatMap(({ messages }) =>
      messages.filter((message) => typeof message === 'function'),
    );
    const lastKnown = [2028, 2029, 2030].findLast((year) => holidayInYear(holiday, year));
    for (const day of [`${lastKnown}-01-02`, '2040-06-01']) {
      const { html, text } = await pageOn(path, day);
      expect(html.match(brokenValue)).toBeNull();
      expect(html.match(/data-message=/g)?.length).toBeGreaterThanOrEqual(
        page.filter?.limit ?? messagesOf(page).length - datedMessages.length,
      );
      if (nextHolidayOccurrence(holiday, day)) continue;
      expect(text).not.toMatch(/days until|day, \w+ \d+, 20\d\d/);
      expect(html.match(/<title.*?<\/title>|<h1.*?<\/h1>/g)?.join()).not.toMatch(/20\d\d/);
    }
  });
});

test.each(['/holiday-calendar', '/event-calendar'])(
  '%s is prerendered without counts',
  async (path) => {
    const { html, text } = await pageOn(path, '2026-05-09');
    expect(text).not.toMatch(countdown);
    expect(html.match(brokenValue)).toBeNull();
  },
);
