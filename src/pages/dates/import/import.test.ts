/*
 * Tests the way from the text of a file to dates that can be saved: parsing contact cards and
 * calendars, checking the entries for problems and turning them into documents. Small builders
 * wrap lines into a card, an event or a calendar, so that a case shows just the lines that matter.
 * Later tests feed an exported calendar back into the import, once for the account it came from
 * and once for an empty one. The clock is fixed for the whole file, as it decides whether a
 * one-time date has passed.
 */
import { describe, expect, test, vi } from 'vitest';
import { dateDocument, validateDateData } from '#rules/dateData.ts';
import { effectiveRecurrence, resolveRecurrence } from '#rules/eventRecurrence.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { reminderHeadline } from '#rules/reminderSubject.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { buildIcsCalendar } from '../export/icsCalendar.ts';
import { parseIcsEntries } from './calendarFile.ts';
import { parseVCardFile } from './contactCards.ts';
import { dateOf } from './importEntry.ts';
import { checkEntries, importDateText } from './importProblems.ts';
import { decodeVCardBytes } from './vCardLines.ts';

// Without fake timers this mocks only Date, so timers and promises run as usual.
vi.setSystemTime('2026-12-01');

const card = (...lines: string[]) => ['BEGIN:VCARD', ...lines, 'END:VCARD', ''].join('\r\n');
/**
 * Sums up each entry in one string, with "?" for an unknown year. For a known year the last part
 * is empty, which is why the expected texts end in a space.
 */
const found = (...lines: string[]) =>
  parseVCardFile(card(...lines)).entries.map(({ title, date, dateYearKnown }) =>
    [title, date, dateYearKnown ? '' : '?'].join(' '),
  );

describe('contact cards', () => {
  // A year that is left out, 1604, too early or marked as omitted is unknown: the day is kept and
  // moves to the year 2000. A thirteenth month or a date in words gives no entry at all.
  test.each([
    ['BDAY:19850612', '1985-06-12 '],
    ['BDAY:1985-6-1', '1985-06-01 '],
    ['BDAY;VALUE=date-time:1985-06-12T00:00:00Z', '1985-06-12 '],
    ['BDAY:--0412', '2000-04-12 ?'],
    ['BDAY:--02-29', '2000-02-29 ?'],
    ['BDAY:1604-04-12', '2000-04-12 ?'],
    ['BDAY:1850-04-12', '2000-04-12 ?'],
    ['BDAY;X-APPLE-OMIT-YEAR=1984:1984-04-12', '2000-04-12 ?'],
    ['BDAY:19851312', undefined],
    ['BDAY:June 12', undefined],
  ])('%s', (line, day) => {
    expect(found('FN:Sam', line)).toEqual(day ? [`Sam's birthday ${day}`] : []);
  });

  // The name comes in a different way in each row, such as quoted-printable with a soft line
  // break, base64, the parts of N, a company or a folded line. A card with just a note has no
  // name, so its birthday is dropped.
  test.each([
    ['FN;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:J=C3=B6r=\r\n  g', "Jörg's"],
    ['FN;QUOTED-PRINTABLE;CHARSET=ISO-8859-1:J=F6rg', "Jörg's"],
    ['FN;ENCODING=b:SsO2cmc=', "Jörg's"],
    ['N:Doe;Jane;;;', "Jane Doe's"],
    ['ORG:Acme\\, Inc;Sales', "Acme, Inc's"],
    ['item1.FN:Chri\r\n s', "Chris'"],
    ['NOTE:nobody', undefined],
  ])('%j is whose card it is', (line, whose) => {
    expect(found(line, 'BDAY:--0412')).toEqual(whose ? [`${whose} birthday 2000-04-12 ?`] : []);
  });

  // In the first row the line is folded between the two bytes of one character, so unfolding has
  // to come before decoding. The third row has a byte that isn't valid UTF-8 and no charset to
  // explain it; the last one is UTF-8 in spite of its label.
  test.each([
    ['FN;CHARSET=Shift_JIS:\x8e\x52\x93\r\n \x63\x95\x5c', '山田表'],
    ['FN;CHARSET=Windows-1252:J\xf6rg \x8aimek', 'Jörg Šimek'],
    ['FN:J\xf6rg', 'Jörg'],
    ['FN;CHARSET=Windows-1252:J\xc3\xb6rg', 'Jörg'],
  ])('the bytes of %j name %s', (line, name) => {
    // The latin1 encoding writes each of these characters as the one byte of that number, so the
    // escapes above reach the decoder as raw bytes.
    const text = decodeVCardBytes(Buffer.from(card(line, 'BDAY:--0412'), 'latin1'));
    expect(parseVCardFile(text).entries).toMatchObject([{ contactName: name }]);
  });

  test('a large photo does not hold up the import', () => {
    // Makes 60,000 folded lines, about 4.6 million characters. Work that grows with the square of
    // the length would run into the time limit of the test.
    const photo = `PHOTO;ENCODING=b:${`\r\n ${'A'.repeat(74)}`.repeat(60_000)}`;
    expect(found('FN:Sam', photo, 'BDAY:--0412')).toHaveLength(1);
  });

  test('anniversaries stand in many places, and each counts once', () => {
    const dates = found(
      'FN:Sam',
      'ANNIVERSARY:20140311',
      'item2.X-ABDATE;type=pref:2015-03-11',
      'item2.X-ABLABEL:_$!<Anniversary>!$_',
      'X-ANDROID-CUSTOM:vnd.android.cursor.item/contact_event;2014-03-11;1;;;',
    );
    // The Android line repeats the day of the first property and is dropped; the day in 2015 is
    // another date and stays.
    expect(dates).toEqual([`Sam's anniversary 2014-03-11 `, `Sam's anniversary 2015-03-11 `]);
  });

  // The last column is either the problem or, for a date that can be imported, its recurrence.
  test.each([
    ['Adoption anniversary', "Sam's adoption anniversary", 'yearly'],
    ['Work anniversary', "Sam's work anniversary", 'yearly'],
    ['Name day', "Sam's name day", 'yearly'],
    ['_$!<Other>!$_', "Sam's other date", 'yearly'],
    ['Graduation', "Sam's graduation", 'Not imported: this one-time date has passed.'],
    [
      'Death anniversary',
      "Sam's death anniversary",
      'Not imported: it looks like a day of loss. You can add it yourself.',
    ],
  ])('a date labelled %j keeps its label', (label, title, state) => {
    // The same label is given in both notations, which must lead to the same entry.
    const dates = [
      ['item1.X-ABDATE:2016-03-11', `item1.X-ABLABEL:${label}`],
      [`X-ANDROID-CUSTOM:vnd.android.cursor.item/contact_event;2016-03-11;0;${label};`],
    ];
    for (const date of dates) {
      // With no saved dates to compare with, a problem can't come from a duplicate.
      const [entry] = checkEntries(parseVCardFile(card('FN:Sam', ...date)).entries, []);
      expect(entry).toMatchObject({ title, date: '2016-03-11' });
      expect(entry?.problem ?? (entry && resolveRecurrence(dateOf(entry)))).toBe(state);
    }
  });

  test('any of the usual characters sets can be read, and only contact files', () => {
    const text = card('FN:Jörg', 'BDAY:--0412');
    const utf16 = new Uint8Array(Buffer.from(text, 'utf16le'));
    // There is no byte order mark here, so UTF-16 has to be recognized from the bytes alone. The
    // UTF-8 text below has one, which must be gone afterwards.
    expect(decodeVCardBytes(utf16)).toBe(text);
    expect(decodeVCardBytes(new Uint8Array(Buffer.from(`\ufeff${text}`)))).toBe(text);
    // With a second BEGIN inside a card, the name before it and the birthday after it must not be
    // put together.
    expect(parseVCardFile(card('FN:A', 'BEGIN:VCARD', 'BDAY:--0412', 'END:VCARD'))).toEqual({
      contacts: 1,
      entries: [],
    });
    expect(() => parseVCardFile('FN:Sam')).toThrow('This is not a contacts (.vcf) file');
  });
});

const calendar = (...lines: string[]) =>
  ['BEGIN:VCALENDAR', 'VERSION:2.0', ...lines, 'END:VCALENDAR'].join('\r\n');
/**
 * Returns the lines as an array, to be spread into calendar. UID, title and start are absent
 * unless given.
 */
const event = (...lines: string[]) => ['BEGIN:VEVENT', ...lines, 'END:VEVENT'];

describe('calendar files', () => {
  // The calendar is in Tokyo, where 23:00 UTC on May 12 is 8:00 on May 13. The time in Berlin
  // keeps its day as written. February 31 comes through unchanged, so that the later check can
  // name the problem.
  test.each([
    ['DTSTART;VALUE=DATE:19900512', '1990-05-12'],
    ['DTSTART:19900512', '1990-05-12'],
    ['DTSTART;TZID=Europe/Berlin:20260512T233000', '2026-05-12'],
    ['DTSTART:20260512T230000Z', '2026-05-13'],
    ['DTSTART:soon', ''],
    ['DTSTART;VALUE=DATE:20270231', '2027-02-31'],
  ])('%s', async (start, day) => {
    const file = calendar('X-WR-TIMEZONE:Asia/Tokyo', ...event(start, "SUMMARY:Sam's Birthday"));
    const [entry] = await parseIcsEntries(file);
    expect(entry).toMatchObject({ date: day, title: "Sam's Birthday", eventType: 'birthday' });
  });

  // One weekday in a weekly rule is still "weekly", but two weekdays, each second Monday or an end
  // date can't be expressed and give undefined. Two weeks become "custom:14", as 7 * 2 = 14.
  test.each([
    ['RRULE:RSCALE=HEBREW;FREQ=YEA\r\n RLY;BYMONTH=5L', 'yearly'],
    ['RRULE:FREQ=monthly;BYMONTHDAY=5', 'monthly'],
    ['RRULE:FREQ=MONTHLY;INTERVAL=3', 'quarterly'],
    ['RRULE:FREQ=WEEKLY;WKST=SU;BYDAY=TU', 'weekly'],
    ['RRULE:FREQ=WEEKLY;INTERVAL=2', 'custom:14'],
    ['RRULE:FREQ=DAILY;INTERVAL=30', 'custom:30'],
    ['RRULE:FREQ=WEEKLY;BYDAY=MO, TU', undefined],
    ['RRULE:FREQ=MONTHLY;BYDAY=2MO', undefined],
    ['RRULE:FREQ=WEEKLY;UNTIL=20200101', undefined],
  ])('%j repeats %s', async (rule, recurrence) => {
    const [entry] = await parseIcsEntries(calendar(...event(rule)));
    expect(entry?.recurrence).toBe(recurrence);
  });

  // "Weddington" shows that the word for an occasion doesn't count inside a longer one.
  test.each([
    ["Sam's wedding", 'wedding'],
    ['Ann Weddington', 'custom'],
    ['Team meeting', 'meeting'],
  ])('"%s" is of the type %s', async (title, eventType) => {
    const file = calendar(...event(`SUMMARY:${title}`));
    expect(await parseIcsEntries(file)).toMatchObject([{ eventType }]);
  });

  // The moved lesson has no rule of its own and is recognized by the UID it shares with its
  // series. Rent has no UID and is still reported. Every twelve months is the same as yearly, so
  // Taxes is not.
  test('tells which events repeat more often than yearly, also one that was moved', async () => {
    const file = calendar(
      ...event('SUMMARY:Yoga', 'UID:yoga', 'RRULE:FREQ=WEEKLY;BYDAY=MO,WE'),
      ...event('SUMMARY:Yoga (moved)', 'UID:yoga', 'RECURRENCE-ID;VALUE=DATE:20270106'),
      ...event('SUMMARY:Rent', 'RRULE:FREQ=MONTHLY'),
      ...event('SUMMARY:Dinner'),
      ...event('SUMMARY:Taxes', 'RRULE:FREQ=MONTHLY;INTERVAL=12'),
      ...event("SUMMARY:Sam's birthday", 'UID:sam', 'RRULE:FREQ=YEARLY'),
    );
    const frequent = (await parseIcsEntries(file)).filter(({ doubt }) => doubt);
    expect(frequent.map(({ title }) => title)).toEqual(['Yoga', 'Yoga (moved)', 'Rent']);
  });

  test('only calendar files are read', async () => {
    await expect(parseIcsEntries('hello')).rejects.toThrow();
    await expect(parseIcsEntries('')).rejects.toThrow();
    // Two complete calendars stand one after the other, and the events of both must be found. The
    // second event has no title and its frequency is in lower case.
    const two = [calendar(...event('SUMMARY:One')), calendar(...event('RRULE:FREQ=yearly'))];
    const entries = await parseIcsEntries(two.join('\r\n'));
    expect(entries.map(({ title, recurrence }) => [title, recurrence])).toEqual([
      ['One', undefined],
      ['Untitled date', 'yearly'],
    ]);
  });
});

test('what cannot be imported says why', async () => {
  // The first two events are the same birthday in two languages, and both match the saved one.
  // Sam's birthday is there twice, so only the second is a duplicate, of the first one in the
  // file.
  const file = calendar(
    ...event('SUMMARY:Ann’s birthday', 'DTSTART;VALUE=DATE:19850512'),
    ...event('SUMMARY:Anns Geburtstag', 'DTSTART;VALUE=DATE:19850512'),
    ...event("SUMMARY:Sam's birthday", 'DTSTART;VALUE=DATE:19900512'),
    ...event("SUMMARY:Sam's birthday", 'DTSTART;VALUE=DATE:19900512'),
    ...event('SUMMARY:Old meeting', 'DTSTART;VALUE=DATE:20200512'),
    ...event('SUMMARY:Old birthday', 'DTSTART;VALUE=DATE:16040512'),
    ...event('SUMMARY:Birthday', 'DTSTART;VALUE=DATE:20270231'),
    ...event('SUMMARY:Birthday'),
  );
  // The year differs from the one in the file, 2000 instead of 1985, and the birthday must be
  // recognized all the same.
  const saved = {
    id: 'd',
    userId: 'u',
    name: 'Ann',
    contactName: 'Ann',
    eventType: 'Birthday',
    rawDate: '2000-05-12T12:00:00Z',
  };
  const checked = checkEntries(await parseIcsEntries(file), [saved]);
  expect(checked.map(({ problem }) => problem)).toEqual([
    'Already in your dates.',
    'Already in your dates.',
    undefined,
    'Already in your dates.',
    'Not imported: this one-time date has passed.',
    'Not imported: check the year. Use four digits, like 2027.',
    "Not imported: that date doesn't exist.",
    "Not imported: it doesn't say on which day it is.",
  ]);
  // A day that can't be imported is still shown as written; one that is missing gives an empty
  // text.
  expect(checked.map(importDateText).slice(5)).toEqual(['May 12, 1604', 'February 31, 2027', '']);
  const { entries } = parseVCardFile(card('FN:Sam', 'BDAY:--0412'));
  expect(entries.map(importDateText)).toEqual(['April 12, no year']);
});

describe('an exported calendar', () => {
  // The argument more is spread last, so it can override the day and the recurrence, also with
  // undefined.
  const person = (name: string, eventType: string, more = {}) => ({
    ...{ name, contactName: name, eventType, rawDate: '1990-05-12', recurrence: 'yearly' },
    ...more,
  });
  // Each date has something that could get lost on the way: separators, quotes and a line break in
  // the notes, an emoji as a name, a leap day, an unknown year, custom intervals, or an empty list
  // of reminders as opposed to none given.
  const dates = [
    person('Noa', 'Birthday', { recurrence: undefined }),
    person('mary smith', 'Birthday', { notes: 'Likes tea, cake; and\n"books"' }),
    person('Smith, John (neighbor)', 'Anniversary', { reminderDays: [] }),
    person('Chris', 'Work anniversary', { recurrence: 'quarterly' }),
    person('🦄', 'Birthday', { dateYearKnown: false }),
    person('Leah', 'Birthday', { rawDate: '1992-02-29', reminderDays: [1, 14] }),
    person('Ann', 'Christmas', { rawDate: '2027-12-25', recurrence: 'one-time' }),
    person('Ann', 'Black belt test', { recurrence: 'custom:45' }),
    person('Ann', 'New Baby', { rawDate: '2027-01-31', recurrence: 'monthly' }),
    { name: "Dad's 60th", eventType: 'Birthday', rawDate: '1967-01-02' },
    { name: 'Dad’s funeral', eventType: 'Custom', rawDate: '2027-01-02', recurrence: 'one-time' },
    { name: 'iPad class', eventType: 'Meeting', rawDate: '2020-01-07', recurrence: 'weekly' },
    { name: 'Pills', eventType: 'Custom', rawDate: '2020-01-07', recurrence: 'daily' },
  ];
  const save = (date: object, index: number) => ({
    ...{ id: `d${index}`, userId: 'u' },
    ...dateDocument(validateDateData(date)),
  });
  const saved = dates.map(save);
  // Left as a promise, as a describe callback can't be async; the tests await the same one.
  const entries = parseIcsEntries(buildIcsCalendar(saved));

  test('brings nothing new to its own account, nor does a program that kept only titles', async () => {
    // Without the UID and the properties that the export adds for itself, a duplicate can only be
    // told by what other calendar programs keep, such as title and day.
    const plain = buildIcsCalendar(saved).replace(/^(UID|X-TIVALUNE).*\r\n/gm, '');
    for (const found of [await entries, await parseIcsEntries(plain)]) {
      const problems = checkEntries(found, saved).map(({ problem }) => problem);
      expect(problems).toEqual(dates.map(() => 'Already in your dates.'));
    }
  });

  test('brings the same dates to another account, once', async () => {
    const checked = checkEntries(await entries, []);
    // Starting at 100 keeps the IDs of the copies apart from d0 to d12 of the originals.
    const copies = checked.map((entry, index) => save(dateOf(entry), 100 + index));
    // Compares what the dates mean instead of their stored fields. Missing reminders count as [1],
    // while an empty list stays empty, so the two can't be confused.
    const facts = (date: (typeof saved)[number]) => [
      reminderHeadline(date, 1),
      occasionDisplay(date).label,
      rawDateKey(date),
      date.dateYearKnown,
      effectiveRecurrence(date),
      date.notes ?? '',
      date.reminderDays ?? [1],
    ];
    expect(checked.filter(({ problem, doubt }) => problem || doubt)).toEqual([]);
    expect(copies.map(facts)).toEqual(saved.map(facts));
    // Importing the same file again, now with the copies saved, must find each of them.
    const again = checkEntries(await entries, copies);
    expect(again.map(({ problem }) => problem)).toEqual(dates.map(() => 'Already in your dates.'));
  });
});

describe('of a birthday that is saved', () => {
  const saved = (name: string, more = {}) => ({
    ...{ id: 'd', userId: 'u', name, contactName: name, eventType: 'Birthday' },
    ...{ rawDate: '1990-05-12', ...more },
  });
  // The tag on the second one must not keep its birthday from being recognized.
  const dates = [saved('Ann Lee'), saved('Dad', { tags: ['Deceased'] })];

  // Word order, punctuation, language and an age in the title make no difference. A longer name is
  // another person, and a party or a wedding day is another occasion.
  test.each([
    ['Ann Lee birthday', true],
    ['Birthday: Ann Lee', true],
    ["ann lee's bday", true],
    ["Ann (Lee)'s birthday", true],
    ['Happy Birthday Ann Lee', true],
    ['Geburtstag von Ann Lee', true],
    ['Ann Lees 36. Geburtstag', true],
    ['Anniversaire de Ann Lee', true],
    ['Cumpleaños de Ann Lee', true],
    ['Compleanno di Ann Lee', true],
    ['Aniversário da Ann Lee', true],
    ["Dad's birthday", true],
    ['Birthday of Mary Ann Lee', false],
    ["Ann Lee's birthday party", false],
    ['Hochzeitstag von Ann Lee', false],
  ])('"%s" is a copy: %s', async (title, isCopy) => {
    // The saved birthdays are from 1990, so a copy is told by month, day and title. The year 2027
    // is ahead of the fixed clock, so that the other titles aren't refused as past.
    const found = await parseIcsEntries(calendar(...event(`SUMMARY:${title}`, 'DTSTART:20270512')));
    const [entry] = checkEntries(found, dates);
    expect(entry?.problem).toBe(isCopy ? 'Already in your dates.' : undefined);
  });
});
