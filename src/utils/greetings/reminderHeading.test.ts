/*
 * Checks the wording for dates before, on and after a fixed day. Each row goes through
 * occurrenceMessage first, so the occurrence and its distance in days are computed, not given.
 */
import { expect, test } from 'vitest';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { reminderHeading } from './reminderHeading.ts';

/**
 * A fixed Thursday noon in UTC, so that the rows don't depend on the clock or time zone of the
 * machine.
 */
const today = { now: Date.parse('2026-03-05T12:00Z'), timeZone: 'UTC' };

// "Tomorrow" stands in the headline if the title names what happens that day, as for Exam, and
// otherwise in the date line, as for Surgery.
test.each([
  ['Birthday', '1985-03-06', "Ann's birthday is tomorrow", 'Friday, March 6, 2026', ''],
  ['Birthday', '1985-03-05', "Ann's birthday is today", 'Thursday, March 5, 2026', ''],
  [
    'Birthday',
    '1985-03-02',
    "Ann's birthday was 3 days ago",
    'Monday, March 2, 2026 · 3 days ago',
    'not too late',
  ],
  [
    'Birthday',
    '1985-03-04',
    "Ann's birthday was yesterday",
    'Wednesday, March 4, 2026 · yesterday',
    'This message is written to send late.',
  ],
  [
    'Work anniversary',
    '2020-03-10',
    "Ann's work anniversary",
    'Tuesday, March 10, 2026 · in 5 days',
    "Ann's work anniversary is in 5 days. You can send it now",
  ],
  ['Get Well', '2026-03-06', 'Get well message for Ann', 'Tomorrow · Friday, March 6, 2026', ''],
  [
    'New Baby',
    '2026-03-08',
    'New baby message for Ann',
    'Sunday, March 8, 2026 · in 3 days',
    'The date is in 3 days.',
  ],
  ['Exam', '2026-03-06', "Ann's Exam is tomorrow", 'Friday, March 6, 2026', ''],
  ['Surgery', '2026-03-06', "Ann's Surgery", 'Tomorrow · Friday, March 6, 2026', ''],
  [
    'Graduation',
    '2026-03-01',
    "Ann's graduation was 4 days ago",
    'Sunday, March 1, 2026 · 4 days ago',
    "It's not too late",
  ],
  [
    'Graduation',
    '2025-06-05',
    "Ann's graduation was 273 days ago",
    'Thursday, June 5, 2025 · 273 days ago',
    '',
  ],
])('a %s on %s is headed "%s", "%s"', (eventType, rawDate, headline, dateLine, note) => {
  const event = { eventType, rawDate, contactName: 'Ann' };
  const heading = reminderHeading(event, null, occurrenceMessage(event, today));
  expect(heading).toMatchObject({ headline, dateLine });
  expect(heading.note).toContain(note);
  // Every string contains '', so the check above proves nothing for rows without a note; this one
  // does.
  expect(heading.note === '').toBe(note === '');
});
