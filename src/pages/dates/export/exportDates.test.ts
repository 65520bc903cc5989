/*
 * Checks the exported output: iCalendar text, web calendar links, CSV, JSON and file names. The
 * fixtures and a fixed clock are shared between tests, and several expected strings repeat them
 * character by character, so changing one means updating those strings. The recurrence test
 * differs from the rest: it has ical.js expand the generated rules and compares the days with the
 * app's own calculation.
 */
import ICAL from 'ical.js';
import { expect, test } from 'vitest';
import { addDays } from '#rules/civilDate.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { eventExportOptions, eventsCsv, eventsJson, icsFileName } from './exportDates.ts';
import { buildIcsCalendar } from './icsCalendar.ts';

/**
 * The notes contain a comma, a semicolon and a line break, which iCalendar text has to escape. The
 * time in rawDate must not show up in the all-day event, though the CSV keeps it.
 */
const birthday = {
  id: 'd1',
  name: 'Ann',
  contactName: 'Ann',
  contactEmail: 'ann@example.com',
  eventType: 'Birthday',
  type: 'Birthday',
  rawDate: '2027-05-12T12:00:00Z',
  notes: 'Smith, Jones; Co.\nand cake',
};
const lunch = { id: 'd2', name: 'Team lunch', type: 'meeting', rawDate: '2027-06-01' };
/**
 * Close to the end of the year in UTC and with milliseconds, so the expected stamp
 * 20261231T233015Z shows that UTC is used and the fraction dropped.
 */
const now = new Date('2026-12-31T23:30:15.250Z');

test('calendar programs get each day as it was saved, with what belongs to it', () => {
  // The record without a day sits between two valid ones and must produce no event, which the
  // empty others array confirms.
  const lines = buildIcsCalendar([birthday, { name: 'No day' }, lunch], now).split('\r\n');
  const [first, second, ...others] = lines.join('\n').split('BEGIN:VEVENT\n').slice(1);
  expect(others).toEqual([]);
  expect(first).toBe(`UID:tivalune-d1@localhost
DTSTAMP:20261231T233015Z
DTSTART;VALUE=DATE:20270512
SUMMARY:Ann's birthday
DESCRIPTION:Ann's birthday.\\n\\nNotes: Smith\\, Jones\\; Co.\\nand cake\\n\\nEmail: ann@example.com\\n\\nYour reminders and message are in Tivalune: http://localhost:5173/home
RRULE:FREQ=YEARLY;BYMONTH=5;BYMONTHDAY=12
BEGIN:VALARM
ACTION:DISPLAY
DESCRIPTION:Tivalune Reminder
TRIGGER:-PT1440M
END:VALARM
CATEGORIES:PERSONAL,BIRTHDAY
X-TIVALUNE-NAME;VALUE=TEXT:Ann
X-TIVALUNE-PERSON;VALUE=TEXT:Ann
X-TIVALUNE-OCCASION;VALUE=TEXT:Birthday
X-TIVALUNE-RECURRENCE;VALUE=TEXT:yearly
X-TIVALUNE-REMINDER-DAYS;VALUE=TEXT:1
X-TIVALUNE-NOTES;VALUE=TEXT:Smith\\, Jones\\; Co.\\nand cake
END:VEVENT
`);
  expect(second).not.toContain('RRULE');
});

// Month lengths are the hard part. For the monthly 2027-01-30, a rule for day 30 skips February,
// so the expected 2027-02-28 has to come from an extra RDATE line. A 31st is covered by the rule
// for the last day of the month.
test.each([
  ['2028-02-29', 'yearly'],
  ['2027-06-12', 'yearly'],
  ['2027-01-31', 'monthly'],
  ['2027-01-30', 'monthly'],
  ['2027-01-29', 'monthly'],
  ['2027-08-31', 'quarterly'],
  ['2027-01-05', 'weekly'],
  ['2027-01-05', 'custom:30'],
])('a calendar repeats %s %s on the days that Tivalune shows', (rawDate, recurrence) => {
  const date = { id: 'd', eventType: 'Wedding', rawDate, recurrence };
  const calendar = ICAL.Component.fromString(buildIcsCalendar([date], now));
  // The iterator combines RRULE with RDATE, so the extra February days are tested too.
  const days = new ICAL.Event(calendar.getFirstSubcomponent('vevent') ?? undefined).iterator();
  let day = rawDate;
  for (let count = 0; count < 15; count++) {
    expect(days.next().toString()).toBe(day);
    // The next day is asked for as of noon UTC on the day after the current one, so the same day
    // can't come back. If there is none, the empty string fails the next comparison.
    day =
      nextEventDateKey(date, { now: Date.parse(`${addDays(day, 1)}T12:00Z`), timeZone: 'UTC' }) ??
      '';
  }
});

test('web calendars open with the date filled in', () => {
  // The first option is the file download, which has no link. With a birthday from 1990, Google
  // must keep the original day and add a rule, while Outlook and Yahoo must start at the next
  // occurrence, 2027-05-12.
  const [, google, outlook, yahoo] = eventExportOptions(
    { ...birthday, rawDate: '1990-05-12' },
    '1990-05-12',
    { now: now.getTime() },
  );
  const query = (option?: { link?: string }) =>
    Object.fromEntries(new URL(option?.link ?? '').searchParams);
  expect(query(google)).toMatchObject({
    action: 'TEMPLATE',
    dates: '19900512/19900512',
    recur: 'RRULE:FREQ=YEARLY;BYMONTH=5;BYMONTHDAY=12',
  });
  expect(query(outlook)).toMatchObject({
    startdt: '2027-05-12T12:00:00.000Z',
    enddt: '2027-05-13T12:00:00.000Z',
  });
  expect(query(yahoo)).toMatchObject({ TITLE: "Ann's birthday", ST: '20270512', DUR: 'allday' });
  expect(query(eventExportOptions(lunch, '2027-06-01')[1])).not.toHaveProperty('recur');
});

test('spreadsheets get no formulas, and JSON no empty keys', () => {
  // A cell that starts with an equals sign would run as a formula, so a leading apostrophe is
  // expected to keep it as text.
  const rows = eventsCsv([{ ...birthday, notes: '=SUM(A1)' }]).split('\n');
  expect(rows).toEqual([
    '"Name","Event Type","Date","Email","Phone","Location","Notes","Recurring"',
    `"Ann","Birthday","2027-05-12T12:00:00Z","ann@example.com","","","'=SUM(A1)","Yes"`,
  ]);
  const { events } = JSON.parse(eventsJson([lunch], now));
  expect(Object.keys(events[0])).toEqual(['id', 'title', 'type', 'date', 'contact', 'recurring']);
});

test('a name cannot lead the file to another folder', () => {
  expect(icsFileName({ ...birthday, contactName: '../../Ann\n' })).toBe('.. .. Ann -Birthday.ics');
});
