/*
 * Follows a person's data from typed input to storage: dates are parsed, fields cleaned,
 * duplicates found and merged, and reminders traced back to their date. validateContactData is the
 * way in, and the date rows go through it as well as through parseContactDate, so that parsing and
 * error texts are checked together.
 */
import { expect, test } from 'vitest';
import { indexPeople } from './contactKeys.ts';
import { buildReminderPayload, eventIdsOfReminder } from './linkedRecords.ts';
import { mergedTexts, parseContactDate, validateContactData } from './personData.ts';

const noSuchDay = "That date doesn't exist. Check the day and month.";
const unreadable = 'Check the date. Write it like 2027-06-12.';

// A day without a time is stored as 12:00 UTC. A time is kept if it ends in Z; with the offset
// -08:00 only the written day counts. Slashes put the month first and dots the day, while
// "12-05-1990" could be either and is refused.
test.each([
  ['2027-06-12', '2027-06-12T12:00:00.000Z'],
  ['2027-6-2', '2027-06-02T12:00:00.000Z'],
  ['6/12/2027', '2027-06-12T12:00:00.000Z'],
  ['June 12, 2027', '2027-06-12T12:00:00.000Z'],
  ['2027-06-12T15:30:00Z', '2027-06-12T15:30:00.000Z'],
  ['2028-02-29', '2028-02-29T12:00:00.000Z'],
  ['2027-02-29', noSuchDay],
  ['2/30/2027', noSuchDay],
  ['13/45/2027', noSuchDay],
  ['soon', unreadable],
  ['12.05.1990', '1990-05-12T12:00:00.000Z'],
  ['1990. 5. 12.', '1990-05-12T12:00:00.000Z'],
  ['Sat, 12-May-1990 00:00', '1990-05-12T12:00:00.000Z'],
  ['1990-05-12T23:30:00-08:00', '1990-05-12T12:00:00.000Z'],
  ['1990/02/30', noSuchDay],
  ['April 31, 1990', noSuchDay],
  ['5/14/45', 'Check the year. Use four digits, like 2027.'],
  ['1990', unreadable],
  ['unknown 1', unreadable],
  ['12-05-1990', unreadable],
])('the date %s is stored as %s', (typed, expected) => {
  const save = () => validateContactData({ name: 'Mia', eventDate: typed });
  // The third column holds an ISO time or an error text, and the parser's null decides which is
  // expected. Saving is wrapped in a function so that toThrow can catch the error.
  if (parseContactDate(typed)) expect(save().eventDate.toISOString()).toBe(expected);
  else expect(save).toThrow(expected);
});

test('a person is cleaned before they are stored', () => {
  const typed = {
    name: ' Mia  STONE ',
    eventDate: '1990-05-12',
    email: ' Mia@Example.org ',
    phone: ' +1 (555) 010-0000 ',
    tags: ['Family', 5],
    reminderDays: [1, 'x'],
    relationship: 'x'.repeat(100),
    status: 'deleted',
  };
  const stored = validateContactData(typed);
  expect(stored).toMatchObject({
    nameKey: 'mia stone',
    email: 'mia@example.org',
    phone: '+1 (555) 010-0000',
    phoneKey: '+15550100000',
    eventDateKey: '05-12',
    tags: ['Family'],
    reminderDays: [1],
    relationship: 'x'.repeat(80),
  });
  // Fields outside the personFields table are dropped, so input can't set a status.
  expect(stored).not.toHaveProperty('status');
  expect(() => validateContactData({ ...typed, email: 'mia' })).toThrow('Invalid email format');
  expect(() => validateContactData({ ...typed, name: '' })).toThrow('Missing required field: name');
});

test('a merge completes the texts of the person who is kept', () => {
  // Notes shorter than four characters count as unfilled: "?" gives way to "Likes tea", which is
  // long enough to hold against "Likes coffee". The phone needs just one character, so "555"
  // stays. Tags have no such limit and are left out of the merge.
  const kept = { name: 'Mia', phone: '555', notes: '?' };
  const duplicates = [
    { name: 'Mia Stone', phone: '556', notes: '', tags: ['Family'] },
    { email: 'mia@example.org', notes: 'Likes tea' },
    { email: 'stone@example.org', notes: 'Likes coffee' },
  ];
  const texts = { email: 'mia@example.org', phone: '555', notes: 'Likes tea' };
  expect(mergedTexts(kept, duplicates)).toMatchObject(texts);
  expect(mergedTexts(kept, duplicates)).not.toHaveProperty('tags');
});

// The name or the phone must match as well as the date and the occasion. Empty phones on both
// sides would otherwise make strangers equal.
test.each([
  ['the name in another year', { name: 'mia  stone', eventDate: '2001-05-12' }, 'monthDay', true],
  ['the name in another year', { name: 'mia  stone', eventDate: '2001-05-12' }, 'day', false],
  ['the name on another day', { name: 'Mia Stone', eventDate: '1990-05-13' }, 'monthDay', false],
  ['the phone', { name: 'M', phone: '555-01', eventDate: '1990-05-12' }, 'day', true],
  [
    'another occasion',
    { name: 'Mia Stone', eventDate: '1990-05-12', eventType: 'Wedding' },
    'day',
    false,
  ],
  ['nothing but the date', { name: 'M', phone: '', eventDate: '1990-05-12' }, 'day', false],
] as const)('%s is compared with the %s', (_, person, date, isSame) => {
  const saved = { name: 'Mia Stone', phone: '555 01', email: '', eventDate: '1990-05-12' };
  expect(Boolean(indexPeople([saved], date).find(person))).toBe(isSame);
});

test('a reminder is found by its link or, if it is an old one, by its own name', () => {
  const date = { userId: 'u', name: 'Mia', eventType: 'Birthday', rawDate: '1990-05-12' };
  const reminder = buildReminderPayload('date_1', date);
  expect(reminder).toMatchObject({ recurrence: 'yearly', reminderDays: [1] });
  // The id "r" says nothing about the date, so the link must come from the payload.
  expect(eventIdsOfReminder('r', reminder)).toContain('date_1');
  expect(eventIdsOfReminder('u_date_1', {})).toContain('date_1');
  expect(eventIdsOfReminder('r', { id: 'reminder_date_1' })).toContain('date_1');
  // A bare date id as the reminder's own id isn't taken for a link; the older forms carry a
  // prefix.
  expect(eventIdsOfReminder('date_1', {})).not.toContain('date_1');
});
