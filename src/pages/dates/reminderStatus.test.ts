/*
 * Pins the exact wording of the reminder line on a date's card and of the promise shown for chosen
 * reminder days. Each check passes its own moment in UTC, so results don't depend on the clock or
 * zone of the machine. The tables start from one shared birthday and an account without obstacles,
 * and each row states only what differs.
 */
import { expect, test } from 'vitest';
import type { SavedEvent } from '#rules/dateData.ts';
import type { Reminder } from '../../utils/people/records.ts';
import { reminderDaysSummary, reminderStatusLine } from './reminderStatus.ts';

const noon = (day: string) => ({ now: Date.parse(`${day}T12:00Z`), timeZone: 'UTC' });
const eligible = {
  needsVerification: false,
  emailNotificationsEnabled: true,
  globalReminderDeliveryPaused: false,
};
/**
 * Its next occurrence in most rows is March 6, 2026, so the mail for one day before is due on
 * March 5.
 */
const birthday = { rawDate: '1990-03-06T12:00:00Z', eventType: 'Birthday', reminderDays: [1] };
const mailed = (reminderSentAt: string) => ({ reminderSent: true, reminderSentAt });

type Case = {
  is: string;
  on: string;
  date?: Partial<SavedEvent>;
  reminder?: Partial<Reminder>;
  says: string;
};

/**
 * A mail counts for the next occurrence from one day before its earliest reminder: with [1] and
 * March 6, from March 4, so the mail of March 2025 is ignored. Two rows have a first mail that
 * belongs to a later occurrence, and so say "Next reminder". The weekly date falls on March 10,
 * but the mail of that day is for March 24. The date that comes every 5 days falls on March 6 and
 * 11, and 7 days before the 11th is March 4, ahead of March 5.
 */
const cases: Case[] = [
  {
    is: 'the day before, until the mail is out',
    on: '2026-03-05',
    says: 'Email reminder scheduled 1 day before (Mar 5, 2026)',
  },
  {
    is: 'mailed',
    on: '2026-03-05',
    reminder: mailed('2026-03-05T08:00Z'),
    says: 'Reminder emailed Mar 5, 2026',
  },
  {
    is: 'mailed, with another to come',
    on: '2026-02-28',
    date: { reminderDays: [0, 7] },
    reminder: mailed('2026-02-27T08:00Z'),
    says: 'Reminder emailed Feb 27, 2026. Next on Mar 6, 2026',
  },
  {
    is: 'refused by the mail server, with another to come',
    on: '2026-03-05',
    date: { reminderDays: [0, 1] },
    reminder: { ...mailed('2026-03-05T08:00Z'), reminderSent: false },
    says: "Reminder couldn't be emailed Mar 5, 2026. Next on Mar 6, 2026",
  },
  {
    is: 'mailed last year',
    on: '2026-03-01',
    reminder: mailed('2025-03-05T08:00Z'),
    says: 'Email reminder scheduled 1 day before (Mar 5, 2026)',
  },
  {
    is: 'mailed by a clock that ran ahead',
    on: '2026-02-20',
    reminder: mailed('2026-03-05T08:00Z'),
    says: 'Email reminder scheduled 1 day before (Mar 5, 2026)',
  },
  { is: 'too late for a mail', on: '2026-03-06', says: 'Next reminder: Mar 5, 2027' },
  {
    is: 'weekly, and reminded two weeks ahead',
    on: '2026-03-05',
    date: { recurrence: 'weekly', reminderDays: [14] },
    says: 'Next reminder: Mar 10, 2026',
  },
  {
    is: 'reminded of a later occurrence first',
    on: '2026-03-02',
    date: { rawDate: '2026-03-01', recurrence: 'custom:5', reminderDays: [1, 7] },
    says: 'Next reminder: Mar 4, 2026',
  },
  {
    is: 'reminded on the day',
    on: '2026-03-06',
    date: { reminderDays: [0] },
    says: 'Email reminder scheduled for the day itself (Mar 6, 2026)',
  },
  {
    is: 'turned off on its reminder',
    on: '2026-03-01',
    reminder: { reminderDays: [] },
    says: 'No reminders for this person',
  },
  {
    is: 'over',
    on: '2026-03-07',
    date: { rawDate: '2026-03-06', eventType: 'Meeting' },
    says: 'No reminder for this date',
  },
  {
    is: 'without a day',
    on: '2026-03-01',
    date: { rawDate: '' },
    says: 'No reminder for this date',
  },
];

const record = (reminder: Partial<Reminder>) => ({
  id: 'r',
  userId: 'u',
  eventIds: new Set(['e']),
  ...reminder,
});

test.each(cases)('a date that is $is', ({ on, date, reminder, says }) => {
  // The spread is shallow: a row's reminderDays replace the birthday's [1] and are not added to
  // it.
  const event = { ...birthday, ...date };
  // Rows without a reminder pass undefined, which covers dates that have no reminder record.
  const status = reminderStatusLine(event, eligible, reminder && record(reminder), noon(on));
  expect(status.label).toBe(says);
});

test('what keeps all mails from going out comes first, with what is planned', () => {
  const line = (change: Partial<typeof eligible>, event: Partial<SavedEvent> = birthday) =>
    reminderStatusLine(event, { ...eligible, ...change }, undefined, noon('2026-02-24')).label;
  const planned = 'Planned: 1 day before (Mar 5, 2026).';
  // With both of these set, the first check adds a third obstacle and the second does not, which
  // fixes the order: verification, then settings, then the pause.
  const off = { emailNotificationsEnabled: false, globalReminderDeliveryPaused: true };
  expect(line({ ...off, needsVerification: true })).toBe(
    `Verify your email to get reminders. ${planned}`,
  );
  expect(line(off)).toBe(`Email reminders are off in your settings. ${planned}`);
  // This event replaces the birthday and isn't merged with it, so it has no occasion that would
  // repeat it. Its one day is over by February 24, and no plan follows the obstacle.
  expect(line({ globalReminderDeliveryPaused: true }, { rawDate: '2026-01-01' })).toBe(
    'Email reminders are paused for now.',
  );
});

// Seen from February 24, 14 days before March 6 is February 20 and has passed. A birthday still
// keeps that day for next year, so the text must name the next mail: March 5, 2026 with [1, 14],
// February 20, 2027 with [14] alone. A one-time wedding drops the day instead.
test.each([
  [[0, 1, 7], {}, {}, 'We will email you 7 days before and 1 day before and on the day.'],
  [[7], {}, {}, 'We will email you 7 days before.'],
  [[1, 14], {}, {}, 'We will email you 14 days before and 1 day before, next on Mar 5, 2026.'],
  [[14], {}, {}, 'We will email you 14 days before, next on Feb 20, 2027.'],
  [[1, 14], { eventType: 'Wedding', rawDate: '2026-03-06' }, {}, 'We will email you 1 day before.'],
  [[1], { eventType: 'Wedding' }, {}, 'No email will come: these days have passed.'],
  [[], {}, {}, 'No reminder emails for this date.'],
  [[1], {}, { needsVerification: true }, /1 day before, once you verify your email\.$/],
  [[1], {}, { emailNotificationsEnabled: false }, 'Email reminders are off in your settings.'],
  [[1], {}, { globalReminderDeliveryPaused: true }, 'Email reminders are paused for now.'],
])('the chosen days %j promise what will come for %o, %o', (days, date, account, promise) => {
  const event = { ...birthday, ...date };
  const eligibility = { ...eligible, ...account };
  const summary = reminderDaysSummary(event, days, eligibility, undefined, noon('2026-02-24'));
  // Given a string, toMatch is content with a part of the text, so a row doesn't rule out further
  // words around its promise.
  expect(summary).toMatch(promise);
});

test.each([
  [[1], 'No email will come: these days have passed.'],
  [[0, 1], 'We will email you on the day.'],
])(
  'once the mail of the day before is out, the days %j promise only what follows',
  (days, promise) => {
    const wedding = { ...birthday, eventType: 'Wedding', rawDate: '2026-03-06' };
    // With the mail of March 5 out, the search for coming mails starts on March 6. That leaves
    // nothing for [1] and only the day itself for [0, 1].
    const reminder = record(mailed('2026-03-05T08:00Z'));
    expect(reminderDaysSummary(wedding, days, eligible, reminder, noon('2026-03-05'))).toBe(
      promise,
    );
  },
);
