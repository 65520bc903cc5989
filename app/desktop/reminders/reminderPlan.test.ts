/*
 * Checks the fire times, texts, limit and IDs of planned reminders, and that a planned entry
 * passes validation as a click while an altered one is rejected. A helper fills in a yearly date
 * of March 14 with a reminder on the day at 09:00, and the cases override what they are about. The
 * current time is passed in, so results don't depend on the day of the run.
 */
import { expect, test } from 'vitest';
import type { DateWording, ScheduledDate } from '#rules/mac/records.ts';
import { buildReminderPlan, localInstant } from './reminderPlan.ts';
import { validateReminderReturn } from './reminderReturn.ts';

const newYear = '2027-01-01T00:00Z';

function plan(
  dates: Partial<ScheduledDate>[],
  { now = newYear, timeZone = 'UTC', wording = {} } = {},
) {
  const usual = { userId: 'ann', date: '1990-03-14', recurrence: 'yearly', reminderDays: [0] };
  const events = dates.map((date, index) => ({ ...usual, id: `e${index}`, ...date }));
  const schedule = { accountId: 'ann', timeZone, hour: 9, events };
  return buildReminderPlan(schedule, () => wording, Date.parse(now));
}

// Expected times are in UTC, cut to the hour. New York moves from UTC-5 to UTC-4 on March 14, so
// 09:00 goes from 14 to 13. Kiritimati is 14 hours ahead: at 11:00 UTC on January 1 it is January
// 2 there, and 09:00 is 19:00 UTC on January 1. At 08:59:59 the reminder of 09:00 is exactly 1000
// ms away, which is too soon, so only 2028 is left.
test.each<[string, Partial<ScheduledDate>, Parameters<typeof plan>[1], string]>([
  [
    'two years',
    { reminderDays: [0, 1] },
    {},
    '2027-03-13T09 2027-03-14T09 2028-03-13T09 2028-03-14T09',
  ],
  ['February 29', { date: '2000-02-29' }, {}, '2027-02-28T09 2028-02-29T09'],
  ['the 31st', { date: '2026-12-31', recurrence: 'monthly' }, {}, '2027-01-31T09 2027-02-28T09'],
  [
    'clocks go forward',
    { date: '2027-03-14', recurrence: 'none', reminderDays: [0, 1] },
    { timeZone: 'America/New_York' },
    '2027-03-13T14 2027-03-14T13',
  ],
  [
    'clocks go back',
    { date: '2027-10-24', recurrence: 'weekly' },
    { timeZone: 'Europe/Berlin' },
    '2027-10-24T07 2027-10-31T08',
  ],
  [
    'already tomorrow there',
    { date: '2027-01-01', recurrence: 'daily' },
    { now: '2027-01-01T11:00Z', timeZone: 'Pacific/Kiritimati' },
    '2027-01-01T19 2027-01-02T19',
  ],
  [
    'further ahead than the date repeats',
    { date: '2026-12-31', recurrence: 'weekly', reminderDays: [14] },
    {},
    '2027-01-07T09 2027-01-14T09',
  ],
  ['due in a second', {}, { now: '2027-03-14T08:59:59Z' }, '2028-03-14T09'],
  ['beyond 800 days', { date: '2027-01-02', recurrence: 'custom:800' }, {}, '2027-01-02T09'],
  ['passed', { recurrence: 'one-time' }, {}, ''],
  ['reminders off', { reminderDays: [] }, {}, ''],
])('fire times: %s', (_name, date, options, expected) => {
  const { entries, invalidEvents } = plan([date], options);
  expect(entries.map(({ fireAt }) => new Date(fireAt).toISOString().slice(0, 13)).join(' ')).toBe(
    expected,
  );
  expect(invalidEvents).toEqual([]);
  // What the planner makes must also pass the check on clicks, so the two have to change together.
  for (const entry of entries) validateReminderReturn(entry);
});

test('a local time that the clocks skip has no instant', () => {
  expect(localInstant('2027-03-14', 2, 'America/New_York')).toBeNull();
  // Samoa skipped December 30, 2011 when it moved across the date line, so 09:00 never came that
  // day.
  const skippedDay = { date: '2011-12-30', recurrence: 'none' };
  const samoa = plan([skippedDay], { now: '2011-12-01', timeZone: 'Pacific/Apia' });
  expect(samoa).toMatchObject({ entries: [], invalidEvents: ['e0'] });
});

test('the nearest 64 are kept', () => {
  const later = { date: '2027-06-01', recurrence: 'none' };
  // The later date is first in the list, so it is left out only if sorting comes before the cut.
  const { entries, omittedCount, coverageThrough } = plan([
    later,
    ...Array(64).fill({ ...later, date: '2027-05-01' }),
  ]);
  expect([entries.length, omittedCount, coverageThrough]).toEqual([64, 1, Date.UTC(2027, 4, 1, 9)]);
  const ids = entries.map(({ id }) => id);
  // All 64 fire at the same instant, so the ID alone decides their order; the set shows that no ID
  // occurs twice.
  expect(ids).toEqual([...new Set(ids)].sort());
});

const ready = { contactName: 'Ann', occasionLabel: 'Birthday', messageReady: true };

test.each<[DateWording, number, string, string]>([
  [ready, 0, "Ann's birthday is today", 'Your message is ready to review and send.'],
  [ready, 2, "Ann's birthday is in 2 days", 'Your message is ready to review.'],
  [
    { contactName: 'Ann', occasionLabel: 'Meeting' },
    1,
    'Ann · Meeting',
    'Tomorrow. Open Tivalune to see your dates.',
  ],
  [
    { contactName: 'Tax day', occasionLabel: '', eventType: 'other' },
    7,
    'Tax day',
    'In 7 days. Open Tivalune to see your dates.',
  ],
])('text of %o, %i days before', (wording, offset, title, body) => {
  expect(plan([{ reminderDays: [offset] }], { wording }).entries[0]).toMatchObject({ title, body });
});

// Each change breaks one field of a valid entry; even a fire time one millisecond off is refused.
test.each([
  [{ fireAt: Date.UTC(2027, 2, 14, 9) + 1 }, 'binding mismatch'],
  [{ eventId: 'other' }, 'binding mismatch'],
  [{ sourceDate: '1990-03-15' }, 'binding mismatch'],
  [{ sourceDate: '1990-3-14' }, 'Invalid reminder occurrence'],
  [{ hour: undefined }, 'Invalid reminder occurrence'],
  [{ id: 'tivalune.v1.abc' }, 'Invalid reminder ID'],
  [{ accountId: '../x' }, 'Invalid account or occasion identifier'],
  [{ returnToken: '3B241101-E2BB-4255-8CAF-4136C566A962' }, 'Invalid reminder return token'],
])('a click altered by %o is rejected', (change, message) => {
  expect(() => validateReminderReturn({ ...plan([{}]).entries[0], ...change })).toThrow(message);
});
