/*
 * Pins the exact wording of reminder lines. The user's own line comes from reminderHeadline, and
 * the more discreet one for colleagues from headlineForOthers. For later years, inYearOf first
 * adapts the saved event, and its result goes on to reminderHeadline, so those rows test both
 * steps together. Shortening is tested on buildReminderSubject directly, because the headline
 * functions pass it no short name.
 */
import { expect, test } from 'vitest';
import { inYearOf } from './messages/readyTitle.ts';
import { buildReminderSubject, headlineForOthers, reminderHeadline } from './reminderSubject.ts';

/**
 * The contact differs from the name in case on purpose: they still count as the same person, and
 * the line shows the title's spelling.
 */
const grandma = { name: 'Grandma', contactName: 'grandma' };
const dad = { title: 'Dad', contactName: 'Dad' };

test.each([
  [{ title: 'Grandma', eventType: 'Birthday' }, 1, "Grandma's birthday is tomorrow"],
  [{ title: 'Aunt Bess', eventType: 'Birthday' }, 1, "Aunt Bess' birthday is tomorrow"],
  [{ title: "Grandma's 90th Birthday", type: 'birthday' }, 0, "Grandma's 90th Birthday is today"],
  [{ title: 'Grandma 🌸', type: 'birthday' }, 1, "Grandma's birthday is tomorrow"],
  [{ title: '🌸', type: 'birthday' }, 1, "🌸's birthday is tomorrow"],
  [{ title: "Mom ❤️'s birthday", type: 'birthday' }, 1, "Mom's birthday is tomorrow"],
  [{ ...dad, eventType: 'Work anniversary' }, 1, "Dad's work anniversary is tomorrow"],
  [{ ...dad, eventType: 'Anniversary' }, 0, "Dad's anniversary is today"],
  [{ ...grandma, eventType: 'Thanksgiving' }, 1, 'Tomorrow: a Thanksgiving message for Grandma'],
  [{ ...grandma, eventType: 'easter' }, 5, 'In 5 days: an Easter message for Grandma'],
  [{ ...grandma, eventType: 'valentinesDay' }, 0, "Today: a Valentine's Day message for Grandma"],
  [{ ...dad, eventType: 'Retirement' }, 1, "Dad's retirement is tomorrow"],
  [{ ...dad, eventType: 'newBaby' }, 2, "Dad's new baby is in 2 days"],
  [
    { ...dad, eventType: 'custom', occasionLabel: 'Citizenship  ceremony' },
    1,
    "Dad's Citizenship ceremony is tomorrow",
  ],
  [{ ...dad, eventType: 'Other' }, 1, 'Tomorrow: Dad'],
  [
    { title: 'Call Dad', contactName: 'Dad', eventType: 'Birthday', recurrence: 'weekly' },
    1,
    'Tomorrow: Call Dad',
  ],
  [{ title: 'Book club', eventType: 'Meeting' }, 1, 'Book club is tomorrow'],
  [{ eventType: 'anniversary' }, 1, 'An anniversary is tomorrow'],
  [{ eventType: 'workanniversary' }, 1, 'A work anniversary is tomorrow'],
  [{ eventType: 'birthday' }, null, 'A birthday is coming up'],
  [{}, 3, 'A saved date is in 3 days'],
  [{}, -2, 'A saved date is coming up'],
  [
    { contactName: 'Unknown', recipientName: 'Dad', type: 'birthday' },
    0,
    "Dad's birthday is today",
  ],
])('%j, %j days away: %s', (event, daysAway, line) => {
  // Days of 0 and 1 become "today" and "tomorrow", and whole numbers from 2 up "in N days". Both
  // null, which is counted as 0, and -2 fall through to "coming up".
  expect(reminderHeadline(event, daysAway)).toBe(line);
});

// Unless a name is found that may be shown, the headline is built from an empty event, so nothing
// of the title gets through. A bare "Priya" is enough for a work anniversary but not for a
// birthday.
test.each([
  [{ name: 'Ann (never pays)', contactName: 'Ann (never pays)' }, "Ann's birthday is tomorrow"],
  [{ name: 'Smith, John', contactName: 'Smith, John' }, "John Smith's birthday is tomorrow"],
  [{ name: "Ann's birthday, no gift this year" }, "Ann's birthday is tomorrow"],
  [{ name: '(secret)' }, 'A saved date is tomorrow'],
  [{ name: "Sarah's biopsy" }, 'A saved date is tomorrow'],
  [{ name: "Priya's 30th" }, "Priya's birthday is tomorrow"],
  [{ name: 'Birthday', contactName: 'Priya' }, "Priya's birthday is tomorrow"],
  [{ name: 'Priyas birthday', contactName: 'Priya' }, "Priya's birthday is tomorrow"],
  [{ name: 'Ann - work anniversary' }, "Ann's work anniversary is tomorrow"],
  [{ name: 'Priya', eventType: 'Work anniversary' }, "Priya's work anniversary is tomorrow"],
  [{ name: 'Priya' }, 'A saved date is tomorrow'],
  [{ name: 'Birthday dinner' }, 'A saved date is tomorrow'],
  [{ name: 'IVF appointment', contactName: 'IVF appointment' }, 'A saved date is tomorrow'],
  [{ name: "Tom's wife's birthday", contactName: 'Tom Hill' }, 'A saved date is tomorrow'],
  [{ name: 'IVF appointment', contactName: 'Ann' }, 'A saved date is tomorrow'],
  [{ name: 'Interview at Acme', eventType: 'Work anniversary' }, 'A saved date is tomorrow'],
  [{ name: 'Ann & Tom', eventType: 'Anniversary' }, 'A saved date is tomorrow'],
  [{ name: 'Ann', contactName: 'Ann', notes: 'Her mom died.' }, 'A saved date is tomorrow'],
])('colleagues read of %j: %s', (event, line) => {
  // The spread comes last, so a row's own eventType replaces the default of Birthday.
  expect(headlineForOthers({ eventType: 'Birthday', ...event }, 1)).toBe(line);
});

// An ordinal that counts years is out of date in 2028 and goes: "Mom's 60th" becomes "Mom's
// birthday". The "4th" in "4th of July party" names a day and stays.
test.each([
  ["Mom's 60th", 'Birthday', "Mom's birthday is tomorrow"],
  ["Mom's 60th!", 'Birthday', "Mom's birthday is tomorrow"],
  ['Moms 60th', 'Birthday', 'Moms birthday is tomorrow'],
  ["Dad's 71st birthday", 'Birthday', "Dad's birthday is tomorrow"],
  ['18th birthday', 'Birthday', 'Birthday is tomorrow'],
  ['36. Geburtstag von Ann Lee', 'Birthday', 'Tomorrow: Geburtstag von Ann Lee'],
  ['36e anniversaire de Ann', 'Birthday', 'Tomorrow: Anniversaire de Ann'],
  ['Our 10th wedding anniversary', 'Anniversary', 'Our wedding anniversary is tomorrow'],
  ["Kate's wedding", 'Wedding', "Kate's wedding anniversary is tomorrow"],
  ['Ann & Tom', 'Wedding', "Ann & Tom's anniversary is tomorrow"],
  ['4th of July party', 'Holiday', '4th of July party is tomorrow'],
  ["Grandpa Joe's funeral", 'Birthday', "Tomorrow: the day of Grandpa Joe's funeral"],
  ['Annual MRI', 'Other', 'Tomorrow: Annual MRI'],
])('a year later, %s (%s) is remembered as: %s', (name, eventType, line) => {
  const recurrence = 'yearly';
  const date = { name, eventType, recurrence, rawDate: '2027-05-09T12:00:00Z' };
  // This compares identity: in the year of its own date, the event must come back as the same
  // object, not as a copy.
  expect(inYearOf(date, '2027-05-09')).toBe(date);
  expect(reminderHeadline(inYearOf(date, '2028-05-09'), 1)).toBe(line);
});

test('a year later, a birthday is no funeral because of a remark', () => {
  const name = 'Jim (burial fund)';
  // The remark in brackets is part of both the name and the contact. It must not turn the title
  // into "the day of" something, as happens to the funeral above.
  const jim = { name, contactName: name, eventType: 'Birthday', rawDate: '1955-01-08' };
  expect(inYearOf(jim, '2028-01-08')).toMatchObject({ name });
});

// A birth year shows whether the ordinal still fits: 1967 to 2027 makes 60, so "60th" stays, and
// in 2028 it goes. In the last row, the day comes after the event was saved, so 2027 is the year
// of the 1st birthday itself and the ordinal is dropped a year later.
test.each([
  ["Mom's 60th", '1967-05-09', '2027-05-09', "Mom's 60th is tomorrow"],
  ["Mom's 60th", '1967-05-09', '2028-05-09', "Mom's birthday is tomorrow"],
  ['Noahs 1. Geburtstag', '2026-05-09', '2027-05-09', 'Tomorrow: Noahs 1. Geburtstag'],
  ["Noah's 1st birthday", '2026-05-09', '2027-05-09', "Noah's 1st birthday is tomorrow"],
  ["Noah's 1st birthday", '2027-05-09', '2028-05-09', "Noah's birthday is tomorrow"],
])('%s, saved in 2026 with the day %s, is remembered on %s as: %s', (name, rawDate, day, line) => {
  const date = { name, eventType: 'Birthday', rawDate, createdAt: '2026-12-01T12:00:00Z' };
  expect(reminderHeadline(inYearOf(date, day), 1)).toBe(line);
});

test('takes the first name where the full one makes the line too long', () => {
  // With these 42 characters, the line has 65, over the limit of 60; with "Maximiliana" it has 34.
  const name = 'Maximiliana Featherstonehaugh-Cholmondeley';
  const subject = { eventTitle: name, eventType: 'birthday', timeframe: 'tomorrow' } as const;
  const line = (extra: object) => buildReminderSubject({ ...subject, ...extra });
  expect(line({ contactName: name, shortName: 'Maximiliana' })).toBe(
    "Maximiliana's birthday is tomorrow",
  );
  // Without a short name there is nothing to fall back on, so the line stays too long rather than
  // being cut.
  expect(line({ contactName: name })).toBe(`${name}'s birthday is tomorrow`);
  // Here the title isn't the contact's name, so putting "Ann" in its place would change whose
  // birthday it is.
  expect(line({ contactName: 'Ann', shortName: 'Ann' })).toBe(`${name}'s birthday is tomorrow`);
});
