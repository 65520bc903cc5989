/*
 * Renders whole message pages to HTML with the clock set to a chosen day, then checks what they
 * say about dates. The first table expects a certain sentence on a certain day, the second expects
 * no years or countdowns once a page has no date left to show, and the last test looks for foreign
 * script without a language mark. All three go through render, which sets the clock before it
 * creates the page.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { MemoryRouter } from 'react-router';
import { afterEach, expect, test, vi } from 'vitest';
import { pageOf } from '../../pages/messages/MessagePage.tsx';
import { files } from './pageTexts.ts';

// Setting the system time outlasts the test that did it, so the real clock is restored after each
// one.
afterEach(() => vi.useRealTimers());

function render(path: string, day: string) {
  // Without an offset this is read as local time, and noon keeps it on the intended day in the
  // machine's own time zone. A bare date would mean midnight UTC, still the previous day west of
  // Greenwich.
  vi.setSystemTime(`${day}T12:00`);
  const file = files.find(({ page }) => page.path === path);
  if (!file) throw new Error(`No page at ${path}`);
  const page = createElement(pageOf(file.page));
  const html = renderToStaticMarkup(createElement(MemoryRouter, { initialEntries: [path] }, page));
  // React escapes apostrophes in its output. Turning them back lets the tables contain plain text
  // such as "New Year's Day".
  return html.replaceAll('&#x27;', "'");
}

// biome-ignore format: a table
test.each([
  ['/diwali', '2026-11-11', 'to Bhai Dooj on Wednesday, November 11, 2026.</p>'],
  ['/diwali', '2026-11-12', 'for Washington, DC, Lakshmi Puja is on Thursday, October 28, 2027.'],
  ['/friendship-day-messages', '2026-07-31', 'August 1, 2027. The United Nations\' International Day of Friendship is July 30 every year; the next one is on Friday, July 30, 2027.'],
  ['/holi', '2026-03-04', 'for Washington, DC, Holi is on Tuesday, March 3, 2026.'],
  ['/holi', '2026-03-05', 'is the evening before, on Sunday, March 21, 2027.</p>'],
  ['/holi', '2028-03-12', 'both days fall a day earlier than in New Delhi.'],
  ['/hanukkah', '2026-12-12', 'The first night is a Friday, so the first candle is lit before'],
  ['/hanukkah', '2026-12-12', 'In 2027, Hanukkah begins at sundown on Christmas Eve'],
  ['/hanukkah', '2028-01-01', "a Friday, before Shabbat begins. The last day is New Year's Day."],
  ['/hanukkah', '2028-01-02', 'in a year when they fall together.</p>'],
  ['/hanukkah', '2028-12-21', 'in a year when they fall together.</p>'],
  ['/passover', '2026-04-09', 'In 2026, Easter Sunday falls on April 5, during Passover.'],
  ['/passover', '2026-04-10', 'In 2028, Easter Sunday falls on April 16, during Passover.'],
  ['/passover', '2028-04-19', 'is also Shabbat. Easter Sunday, April 1, falls during Passover.'],
  ['/ramadan', '2026-03-20', 'The next Ramadan is expected to begin on Monday, February 8, 2027.'],
  ['/ramadan', '2026-03-21', 'taraweeh prayers on the evening of Sunday, February 7, 2027.'],
  ['/st-patricks-day', '2027-03-17', 'in Northern Ireland, so a long weekend there.'],
  ['/st-patricks-day', '2027-03-18', 'March 17, 2029 is a Saturday.'],
  ['/christmas-messages', '2026-12-25', 'is on Friday, December 25, 2026, and Christmas Eve is Thursday, December 24, 2026.'],
  ['/christmas-messages', '2027-01-07', 'December 25, 2027, and Orthodox churches that keep the Julian calendar celebrate on Thursday, January 7, 2027.'],
  ['/holiday-messages', '2027-01-01', 'In 2026, Hanukkah begins at sundown on Friday, December 4, 2026. Christmas is on Friday'],
  ['/holiday-messages', '2027-01-02', "Sunday, December 26, 2027, and New Year's Day is Saturday, January 1, 2028."],
  ['/holiday-messages', '2029-01-02', '>Christmas is on Tuesday, December 25, 2029, Kwanzaa'],
  ['/new-year-messages', '2026-12-31', 'is on Thursday, December 31, 2026, and New Year 2027 begins at midnight'],
  ['/new-year-messages', '2027-01-01', 'New Year 2027 began on Friday, January 1, 2027.'],
  ['/new-year-messages', '2027-01-15', 'January 1, 2028, and is a federal holiday in the United States. January 1 falls on a Saturday'],
  ['/new-year-messages', '2033-01-16', 'United States. January 1 falls on a Sunday'],
  ['/veterans-day', '2026-11-11', 'November 11, 2026. Remembrance Day falls on the same date, and Remembrance Sunday in the UK is on Sunday, November 14, 2027.'],
  ['/veterans-day', '2027-11-12', 'November 11, 2028. Remembrance Day falls on the same date, and Remembrance Sunday in the UK is on Sunday, November 14, 2027.'],
  ['/halloween', '2026-10-31', 'Halloween 2026 is on Saturday, October 31, 2026.'],
  ['/halloween', '2026-11-02', 'is on Sunday, November 1, 2026 and Monday, November 2, 2026.'],
  ['/thanksgiving-messages', '2026-11-26', 'November 26, 2026. The next Canadian Thanksgiving is on Monday, October 11, 2027.'],
  ['/thanksgiving-messages', '2026-11-27', 'Thanksgiving 2027 in the US is on Thursday, November 25, 2027.'],
])('%s on %s says "%s"', (path, day, sentence) => {
  // Many rows come in pairs around a turning point: on November 11, 2026 the Diwali page still
  // names that day's Bhai Dooj, and one day later it names October 2027. Some fragments include a
  // tag such as </p>, so the raw HTML is searched.
  expect(render(path, day)).toContain(sentence);
});

test.each([
  ['/diwali', '2028-10-20'],
  ['/hanukkah', '2028-12-21'],
  ['/holi', '2029-03-02'],
  ['/passover', '2029-04-08'],
  ['/ramadan', '2030-02-05'],
])('%s stands without dates from %s', (path, day) => {
  // Tags go first so that years inside attributes don't count. A space replaces each one, which
  // keeps neighboring words apart.
  const text = render(path, day).replace(/<[^>]*>/g, ' ');
  // The up to 30 characters before a hit are captured only to show in a failure where it was
  // found.
  expect(text.match(/.{0,30}\b(undefined|20\d\d|days until)\b/g)).toBeNull();
});

test.each(files.flatMap(({ page }) => (page.foreign ? [page.path] : [])))(
  '%s gives the language of everything in another script',
  (path) => {
    // Drops scripts and spans that start with a lang attribute, contents included, so whatever
    // foreign script remains has no such mark.
    const unmarked = render(path, '2027-01-01').replace(
      /<(script|span lang=).*?<\/(script|span)>/g,
      '',
    );
    expect(unmarked.match(/[\p{sc=Arabic}\p{sc=Hebrew}\p{sc=Devanagari}]+/gu)).toBeNull();
  },
);
