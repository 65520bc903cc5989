import { describe, expect, test } from 'vitest';
import { parseIcsEntries } from './calendarFile.ts';
import { parseVCardFile } from './contactCards.ts';
import { checkEntries, importDateText, importRecurrence } from './importProblems.ts';
import { decodeVCardBytes } from './vCardLines.ts';

const card = (...lines: string[]) => ['BEGIN:VCARD', ...lines, 'END:VCARD', ''].join('\r\n');
const found = (...lines: string[]) =>
  parseVCardFile(card(...lines)).entries.map(({ title, date, dateYearKnown }) =>
    [title, date, dateYearKnown ? '' : '?'].join(' '),
  );

describe('contact cards', () => {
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

  test.each([
    ['FN;CHARSET=Shift_JIS:\x8e\x52\x93\r\n \x63\x95\x5c', '山田表'],
    ['FN;CHARSET=Windows-1252:J\xf6rg \x8aimek', 'Jörg Šimek'],
    ['FN:J\xf6rg', 'Jörg'],
    ['FN;CHARSET=Windows-1252:J\xc3\xb6rg', 'Jörg'],
  ])('the bytes of %j name %s', (line, name) => {
    const text = decodeVCardBytes(Buffer.from(card(line, 'BDAY:--0412'), 'latin1'));
    expect(parseVCardFile(text).entries).toMatchObject([{ contactName: name }]);
  });

  test('a large photo does not hold up the import', () => {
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
    expect(dates).toEqual([`Sam's anniversary 2014-03-11 `, `Sam's anniversary 2015-03-11 `]);
  });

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
    const dates = [
      ['item1.X-ABDATE:2016-03-11', `item1.X-ABLABEL:${label}`],
      [`X-ANDROID-CUSTOM:vnd.android.cursor.item/contact_event;2016-03-11;0;${label};`],
    ];
    for (const date of dates) {
      const [entry] = checkEntries(parseVCardFile(card('FN:Sam', ...date)).entries, []);
      expect(entry).toMatchObject({ title, date: '2016-03-11' });
      expect(entry?.problem ?? (entry && importRecurrence(entry))).toBe(state);
    }
  });

  test('any of the usual characters sets can be read, and only contact files', () => {
    const text = card('FN:Jörg', 'BDAY:--0412');
    const utf16 = new Uint8Array(Buffer.from(text, 'utf16le'));
    expect(decodeVCardBytes(utf16)).toBe(text);
    expect(decodeVCardBytes(new Uint8Array(Buffer.from(`\ufeff${text}`)))).toBe(text);
    expect(parseVCardFile(card('FN:A', 'BEGIN:VCARD', 'BDAY:--0412', 'END:VCARD'))).toEqual({
      contacts: 1,
      entries: [],
    });
    expect(() => parseVCardFile('FN:Sam')).toThrow('This is not a contacts (.vcf) file');
  });
});

const calendar = (...lines: string[]) =>
  ['BEGIN:VCALENDAR', 'VERSION:2.0', ...lines, 'END:VCALENDAR'].join('\r\n');
const event = (...lines: string[]) => ['BEGIN:VEVENT', ...lines, 'END:VEVENT'];

describe('calendar files', () => {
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
    expect(entry).toMatchObject({ date: day, title: "Sam's Birthday", type: 'birthday' });
  });

  test.each([
    ['RRULE:FREQ=WEEKLY;BYDAY=MO, TU', false],
    ['RRULE:RSCALE=HEBREW;FREQ=YEA\r\n RLY;BYMONTH=5L', true],
  ])('the odd rule %j does not fail the file', async (rule, yearly) => {
    expect(await parseIcsEntries(calendar(...event(rule)))).toMatchObject([{ yearly }]);
  });

  test.each([
    ["Sam's wedding", 'wedding'],
    ['Ann Weddington', 'custom'],
    ['Team meeting', 'meeting'],
  ])('"%s" is of the type %s', async (title, type) => {
    const file = calendar(...event(`SUMMARY:${title}`));
    expect(await parseIcsEntries(file)).toMatchObject([{ type }]);
  });

  test('only calendar files are read', async () => {
    await expect(parseIcsEntries('hello')).rejects.toThrow();
    await expect(parseIcsEntries('')).rejects.toThrow();
    const two = [calendar(...event('SUMMARY:One')), calendar(...event('RRULE:FREQ=yearly'))];
    const entries = await parseIcsEntries(two.join('\r\n'));
    expect(entries.map(({ title, yearly }) => [title, yearly])).toEqual([
      ['One', false],
      ['Untitled date', true],
    ]);
  });
});

test('what cannot be imported says why', async () => {
  const file = calendar(
    ...event('SUMMARY:Ann’s birthday', 'DTSTART;VALUE=DATE:19850512'),
    ...event("SUMMARY:Sam's birthday", 'DTSTART;VALUE=DATE:19900512'),
    ...event("SUMMARY:Sam's birthday", 'DTSTART;VALUE=DATE:19900512'),
    ...event('SUMMARY:Old meeting', 'DTSTART;VALUE=DATE:20200512'),
    ...event('SUMMARY:Old birthday', 'DTSTART;VALUE=DATE:16040512'),
    ...event('SUMMARY:Birthday', 'DTSTART;VALUE=DATE:20270231'),
    ...event('SUMMARY:Birthday'),
  );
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
    undefined,
    'Already in your dates.',
    'Not imported: this one-time date has passed.',
    'Not imported: check the year. Use four digits, like 2027.',
    "Not imported: that date doesn't exist.",
    "Not imported: it doesn't say on which day it is.",
  ]);
  expect(checked.map(importDateText).slice(4)).toEqual(['May 12, 1604', 'February 31, 2027', '']);
  const { entries } = parseVCardFile(card('FN:Sam', 'BDAY:--0412'));
  expect(entries.map(importDateText)).toEqual(['April 12, no year']);
});
