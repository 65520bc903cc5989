/*
 * Checks the way from text to people in three stages: splitting a file into cells, turning its
 * rows into people, and reading a pasted list. One test sends people through the export and back,
 * so that both sides keep to the same columns and formats. Expected people hold only the fields
 * that were given, since an extra empty one could overwrite saved data in an update.
 */
import { describe, expect, test } from 'vitest';
import type { Contact } from '../../../utils/people/records.ts';
import { contactsToCsv } from './exportPeople.ts';
import type { Field } from './fileColumns.ts';
import { parseContactsCsv, parseQuickPaste, readCsv } from './readPeople.ts';

/**
 * Gives undefined for a row without a person, so positions still match the rows of the file.
 */
const people = (text: string) => parseContactsCsv(text).map(({ person }) => person);

describe('a file of people', () => {
  // Each case has a name, a text and its rows. In the one with semicolons, the comma in the first
  // line is quoted and doesn't count, so "1,5" stays one cell later on.
  test.each([
    ['commas in quotes', '"Smith, Jr.",x', [['Smith, Jr.', 'x']]],
    ['quotes in quotes', '"The ""Boss"""', [['The "Boss"']]],
    ['lines in quotes', 'a,"one\r\ntwo",b\r\nc', [['a', 'one\ntwo', 'b'], ['c']]],
    ['a last cell that is empty', 'a,b,', [['a', 'b', '']]],
    [
      'semicolons, as the first line has them',
      '"a,b";c\n1,5; "2;3";',
      [
        ['a,b', 'c'],
        ['1,5', '2;3', ''],
      ],
    ],
    ['tabs', 'a\t\t"b\tc"', [['a', '', 'b\tc']]],
    ['blank lines', '\n a \n\n  \nb\n', [['a'], ['b']]],
    // Only a cell that starts with a quote can span lines, so an inch mark swallows no rows.
    ['a quote in the middle', 'a 5" pipe\nb', [['a 5 pipe'], ['b']]],
    ['a quote that is never closed', '"Ann,x\nBen', [['Ann,x'], ['Ben']]],
  ])('%s', (_, text, rows) => {
    expect(readCsv(text)).toEqual(rows);
  });

  test('returns only the fields that a row has', () => {
    const text = `\uFEFFEventDate,NAME,colour,tags,reminderDays,notes
1990-05-12,'=SUM(A1),red,Friend|VIP|Friend,7|1|7|400,
   ,,blue
1991-01-01,'hello,,|,soon`;
    // Headers match in any case, and the unknown "colour" is ignored. The apostrophe goes only
    // where it guards a formula, so "'hello" keeps its own. Tags of "|" and reminder days of
    // "soon" hold nothing usable, so those fields are left out.
    expect(people(text)).toEqual([
      { name: '=SUM(A1)', eventDate: '1990-05-12', tags: ['Friend', 'VIP'], reminderDays: [1, 7] },
      undefined,
      { name: "'hello", eventDate: '1991-01-01' },
    ]);
  });

  // A header alone counts as empty, as blank lines are dropped. "event date" with a space doesn't
  // name the required column.
  test.each([
    ['name,eventDate\n\n', /^The CSV file is empty\./],
    ['name,event date\nAnn,1990-01-01', /^CSV must include headers: name,eventDate/],
  ])('%j is refused', (text, sentence) => {
    expect(() => parseContactsCsv(text)).toThrow(sentence);
  });

  test('reads back what the export writes', () => {
    // The type requires a value for every column, so a new column doesn't compile here until it
    // has one.
    const person: Required<Pick<Contact, Field>> = {
      name: '=Sum',
      email: 'sum@example.com',
      phone: '+1 555',
      eventType: 'Birthday',
      eventDate: '1990-05-12',
      notes: 'Met at work, 2019\nLikes tea',
      tags: ['Friend', 'VIP'],
      reminderDays: [1, 7],
    };
    // Saved dates have a time, but the file holds only the day.
    const eventDate = '1990-05-12T12:00:00.000Z';
    const saved: Contact = { ...person, eventDate, id: '1', userId: 'u', status: 'active' };
    expect(people(contactsToCsv([saved]))).toEqual([person]);
    // Missing reminder days are written as 1 and an empty list as "none", so that reading can tell
    // the default from reminders turned off.
    const blank = { ...saved, email: '', phone: '', notes: '' };
    const rows = contactsToCsv([
      { ...blank, reminderDays: undefined },
      { ...blank, reminderDays: [] },
    ]);
    expect(rows.split('\n')).toEqual([
      'name,email,phone,eventType,eventDate,notes,tags,reminderDays',
      "'=Sum,,,Birthday,1990-05-12,,Friend|VIP,1",
      "'=Sum,,,Birthday,1990-05-12,,Friend|VIP,none",
    ]);
    expect(people(rows).map((each) => each?.reminderDays)).toEqual([[1], []]);
  });
});

// Ben's 30/4 is valid only with the day first, so Ann's 5/6 is 5 June. Her line is rewritten with
// that day, because Ben's may be gone when she is read again.
test('a line that stays to be corrected keeps the day that the other lines told', () => {
  const [ann] = parseQuickPaste('Ann, 5/6/1990, ann@\nBen, 30/4/1967');
  expect(ann).toMatchObject({ text: 'Ann, 1990-06-05, ann@', person: { eventDate: '1990-06-05' } });
});

// Separators may differ between lines and even within one. Empty cells keep their place, so
// "Anniversary" is still the fifth field. The blank line is dropped, and "Ben" fails for want of a
// date.
test('a pasted list may use commas, semicolons or tabs', () => {
  const text = `Sam; 1990-02-03; ; ; Anniversary

Ann\t1985-03-06\tann@example.com,555,,Likes tea,Friend|VIP,7 1
Ben`;
  expect(parseQuickPaste(text)).toMatchObject([
    { person: { name: 'Sam', eventDate: '1990-02-03', eventType: 'Anniversary' } },
    { person: { phone: '555', notes: 'Likes tea', tags: ['Friend', 'VIP'], reminderDays: [1, 7] } },
    { text: 'Ben', error: expect.stringMatching(/^Give a name and a date/) },
  ]);
  expect(() => parseQuickPaste(' \n')).toThrow(/^Paste at least one line/);
});
