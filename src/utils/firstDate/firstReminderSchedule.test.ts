/*
 * Fixes the clock at one Monday, builds a schedule for each sample date and checks both texts made
 * from it: the short phrase after the date's name and the sentence about the first e-mail.
 */
import { expect, test } from 'vitest';
import {
  firstReminderSchedule,
  firstReminderSentence,
  occasionWhenPhrase,
} from './firstReminderSchedule.ts';

const today = { now: Date.parse('2026-03-02T10:00Z'), timeZone: 'UTC' };

// With reminder days 7 and 14, March 7 is five days off and both reminders are already past, so no
// e-mail is left to promise this year. February 29 falls on February 28 in 2026 and 2027, hence "2
// days ago" and a reminder on February 27.
test.each([
  ['1960-03-02', [1], 'is today', 'We are emailing you now.'],
  ['1960-03-03', [1], 'is tomorrow', 'We are emailing you now.'],
  [
    '1960-03-04',
    [3, 1],
    'is on March 4',
    'We are emailing you now, and again on Tuesday, March 3, the day before.',
  ],
  [
    '1960-03-12',
    [1],
    'is on March 12',
    'We will email you on Wednesday, March 11, the day before.',
  ],
  [
    '1960-02-25',
    [1],
    'was 5 days ago',
    "We will email you on Wednesday, February 24, 2027, the day before next year's.",
  ],
  ['1960-03-09', [7], 'is on March 9', 'We are emailing you now.'],
  ['1960-03-07', [0], 'is on March 7', 'We will email you on Saturday, March 7, on the day.'],
  [
    '2062-04-30',
    [1],
    'is on April 30, 2062',
    'We will email you on Saturday, April 29, 2062, the day before.',
  ],
  ['1960-03-07', [7, 14], '', 'We will email you before it.'],
  ['1960-03-07', [], '', 'We will email you before it.'],
  ['1960-02-29', [1], 'was 2 days ago', /on Saturday, February 27, 2027/],
])('a birthday on %s with reminder days %j %s', (eventDate, reminderDays, when, sentence) => {
  const schedule = firstReminderSchedule({ eventDate, reminderDays }, today);
  expect(occasionWhenPhrase(schedule)).toBe(when);
  expect(firstReminderSentence(schedule)).toMatch(sentence);
});

// A birthday that has passed moves on to next year, but a graduation does not recur.
test('a graduation that is over has no reminder', () => {
  const graduation = { eventDate: '2026-03-01', eventType: 'Graduation' };
  expect(firstReminderSchedule(graduation, today)).toBeNull();
});
