/*
 * Renders pages under a mocked date and checks that their sentences, titles and years fit that
 * day. `pageOn` sets the date before it renders, because the page reads the clock while rendering,
 * and returns the result both as HTML and as plain text. The first table checks single sentences
 * on chosen days, then each content page with a `holiday` goes through the same three tests, and
 * the two calendars follow. The mocked date is global, so it is reset after each test.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { addDays } from '#rules/civilDate.ts';
import { files, messagesOf } from '../content/messages/pageTexts.ts';
import { renderPage } from '../prerender.tsx';
import { holidayInYear, nextHolidayOccurrence } from '../utils/dates/holidayDates.ts';

afterEach(() => vi.useRealTimers());

/** A page as it is prerendered on a day; `text` has its title and body. */
async function pageOn(path: string, day: string) {
  // Without `vi.useFakeTimers()` this mocks only `Date`, so real timers keep running during the
  // render. The time has no zone and therefore means local noon, well away from a change of day.
  vi.setSystemTime(`${day}T12:00`);
  const { head, markup } = await renderPage(path);
  const html = (head + markup).replaceAll('&#x27;', "'").replaceAll('&amp;', '&');
  // Comments are removed without a trace because React separates neighbouring texts with them, and
  // a space there would split a sentence. Tags and runs of spaces then become one space:
  // "<h1>Easter</h1><p>Falls" turns into " Easter Falls".
  const text = html.replace(/<script.*?<\/script>|<!--.*?-->/gs, '').replace(/(<[^>]*>| )+/g, ' ');
  return { html, text };
}

// Neighbouring days show the switch: on May 10, 2026 the page still names that day, on May 11 it
// names May 9, 2027. An occurrence may also outlast its calendar year, as Hanukkah 2027 does on
// January 1, 2028. The third rows of Diwali, Hanukkah, Holi, Passover and Ramadan expect a title
// without a year.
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
  ['/st-patricks-day', '2027-03-17', '2027 is on Wednesday, March 17, 2027.'],
  ['/st-patricks-day', '2027-03-18', '2028 is on Friday, March 17, 2028.'],
  ['/halloween', '2027-10-31', 'Halloween 2027 is on Sunday, October 31, 2027.'],
  ['/halloween', '2027-11-01', 'The next Día de los Muertos is on Monday, November 1, 2027'],
  ['/veterans-day', '2027-11-11', 'Veterans Day 2027 is on Thursday, November 11, 2027.'],
  ['/veterans-day', '2027-11-12', 'in the UK is on Sunday, November 14, 2027.'],
  ['/thanksgiving-messages', '2027-11-25', 'Canadian Thanksgiving is on Monday, October 9, 2028'],
  ['/thanksgiving-messages', '2027-11-26', 'in the US is on Thursday, November 23, 2028.'],
  ['/christmas-messages', '2027-12-25', 'Christmas Day falls on Saturday, December 25, 2027'],
  ['/christmas-messages', '2027-12-26', 'celebrate on Friday, January 7, 2028.'],
  ['/holiday-messages', '2028-01-01', 'Kwanzaa begins on Sunday, December 26, 2027'],
  ['/holiday-messages', '2028-01-02', 'Kwanzaa begins on Tuesday, December 26, 2028'],
  ['/new-year-messages', '2027-01-15', 'New Year 2027 began on Friday, January 1, 2027.'],
  ['/new-year-messages', '2027-01-16', 'New Year 2028 begins at midnight, on Saturday, January 1'],
  ['/diwali', '2027-10-31', 'Washington, DC, Lakshmi Puja is on Thursday, October 28, 2027.'],
  ['/diwali', '2027-11-01', 'Diwali 2028 is on Tuesday, October 17, 2028'],
  ['/diwali', '2028-10-20', 'Happy Diwali Messages and Wishes | Tivalune'],
  ['/hanukkah', '2028-01-01', 'Hanukkah 2027 begins at sundown on Friday, December 24, 2027'],
  ['/hanukkah', '2028-01-02', 'Hanukkah 2028 begins at sundown on Tuesday, December 12, 2028'],
  ['/hanukkah', '2028-12-21', 'Happy Hanukkah Messages and Wishes | Tivalune'],
  ['/holi', '2027-03-22', 'Holi 2027 is on Monday, March 22, 2027'],
  ['/holi', '2027-03-23', 'Holi 2028 is on Saturday, March 11, 2028'],
  ['/holi', '2029-03-02', 'Happy Holi Messages, Wishes and Greetings | Tivalune'],
  ['/passover', '2027-04-29', 'Passover 2027 begins at sundown on Wednesday, April 21, 2027'],
  ['/passover', '2027-04-30', 'Passover 2028 begins at sundown on Monday, April 10, 2028'],
  ['/passover', '2029-04-08', 'Passover Wishes and Messages for Pesach | Tivalune'],
  ['/ramadan', '2027-03-09', 'Eid al-Fitr on Tuesday, March 9, 2027.'],
  ['/ramadan', '2027-03-10', 'fasting is expected on Friday, January 28, 2028'],
  ['/ramadan', '2030-02-05', 'Ramadan and Eid Mubarak Messages and Wishes | Tivalune'],
])('%s on %s says "%s"', async (path, day, sentence) => {
  expect((await pageOn(path, day)).text).toContain(sentence);
});

const holidayPages = files.flatMap(({ page }) =>
  page.holiday ? { page, path: page.path, holiday: page.holiday } : [],
);

/**
 * The text around the word is matched too, so that a failing test shows where the value was
 * printed.
 */
const brokenValue = /.{0,40}\b(undefined|null|NaN)\b.{0,20}/g;
const countdown = /\d+ days? until|is in \d+ day|In \d+ days|\d+d Until|Tomorrow!|Today!|Passed/;

describe.each(holidayPages)('$path', ({ page, path, holiday }) => {
  // A holiday without an `end` is over after its `date`.
  const { date = '', end = date } = holidayInYear(holiday, 2027) ?? {};

  test('is prerendered without a countdown, which would be stale when read', async () => {
    // Three days ahead, a page that counted from the day of rendering would say something like "3
    // days until".
    expect((await pageOn(path, addDays(date, -3))).text).not.toMatch(countdown);
    const hero = async (day: string) =>
      (await pageOn(path, day)).html.match(/<div class="moon.*?<\/header>/s)?.[0];
    expect(await hero(date)).toBe(await hero(addDays(date, -3)));
  });

  test('moves on to the next year once the holiday is over', async () => {
    // The head comes first in `html`, so a year in the title is found before one in the body.
    const firstYear = async (day: string) =>
      (await pageOn(path, day)).html.match(/\b20\d\d\b/)?.[0];
    // The last day still belongs to the holiday: if it ends on May 9, 2027, that day gives 2027
    // and May 10 gives 2028.
    expect(await firstYear(end)).toBe('2027');
    expect(await firstYear(addDays(end, 1))).toBe('2028');
  });

  test('is whole in its last known year and after its dates have run out', async () => {
    // Messages written as functions are taken off the expected number, so a page may leave them
    // out when it has no date for them.
    const datedMessages = (page.filter?.groups ?? []).flatMap(({ messages }) =>
      messages.filter((message) => typeof message === 'function'),
    );
    // If 2029 is the last year with a date, the page is rendered on 2029-01-02 and on 2040-06-01.
    const lastKnown = [2028, 2029, 2030].findLast((year) => holidayInYear(holiday, year));
    for (const day of [`${lastKnown}-01-02`, '2040-06-01']) {
      const { html, text } = await pageOn(path, day);
      expect(html.match(brokenValue)).toBeNull();
      // A page with 40 messages, 3 of them functions, must show at least 37, unless its filter
      // sets a limit. With no match at all the length is undefined, which fails as well.
      expect(html.match(/data-message=/g)?.length).toBeGreaterThanOrEqual(
        page.filter?.limit ?? messagesOf(page).length - datedMessages.length,
      );
      // A holiday that still has an occurrence after `day` may go on naming its date.
      if (nextHolidayOccurrence(holiday, day)) continue;
      expect(text).not.toMatch(/days until|day, \w+ \d+, 20\d\d/);
      expect(html.match(/<title.*?<\/title>|<h1.*?<\/h1>/g)?.join()).not.toMatch(/20\d\d/);
    }
  });
});

test.each(['/holiday-calendar', '/event-calendar'])(
  '%s is prerendered without counts',
  async (path) => {
    // This is the day before Mother's Day 2026, when a count would read "Tomorrow!".
    const { html, text } = await pageOn(path, '2026-05-09');
    expect(text).not.toMatch(countdown);
    expect(html.match(brokenValue)).toBeNull();
  },
);
