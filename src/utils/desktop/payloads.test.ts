/*
 * Each row changes one saved birthday and names the fields that must come out of
 * `buildMacReminderPayload`. `toMatchObject` compares only those fields, so a row shows just what
 * its change affects.
 */
import { expect, test } from 'vitest';
import type { SavedEvent } from '#rules/dateData.ts';
import { buildMacReminderPayload } from './payloads.ts';

const birthday = {
  id: 'a',
  userId: 'u',
  name: 'Ann',
  eventType: 'Birthday',
  date: 'Thursday, March 5, 2026',
};
const sent = (change: Partial<SavedEvent>) =>
  buildMacReminderPayload('u', [{ ...birthday, ...change }], null).events;

// In the last row day 0 joins the twelve distinct days, which makes thirteen; in ascending order
// the limit of twelve then cuts off day 12. An empty list stays empty, while the unusable 400
// falls back to the default of 0 and 1.
test.each<[Partial<SavedEvent>, object]>([
  [
    {},
    { date: '2026-03-05', recurrence: 'yearly', reminderDays: [0, 1], occasionLabel: 'Birthday' },
  ],
  [{ name: "Ann's BIRTHDAY" }, { occasionLabel: '', personName: 'Ann', messageReady: true }],
  [
    { name: "Dad's death anniversary", contactName: 'Dad' },
    { contactName: "Dad's death anniversary", occasionLabel: '', messageReady: false },
  ],
  [{ name: "Mom's 60th" }, { contactName: "Mom's birthday", occasionLabel: '' }],
  [{ recurrence: 'one-time' }, { recurrence: 'yearly' }],
  [{ recurrence: 'custom:14' }, { recurrence: 'custom:14' }],
  [
    { recurrence: 'custom:014', eventType: 'Meeting' },
    { recurrence: 'custom:14', messageReady: false },
  ],
  [{ reminderDays: [] }, { reminderDays: [] }],
  [{ reminderDays: [400] }, { reminderDays: [0, 1] }],
  [
    { reminderDays: [12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 1] },
    { reminderDays: [...Array(12).keys()] },
  ],
])('a date with %o is sent as %o', (change, expected) => {
  expect(sent(change)).toMatchObject([expected]);
});

test('a date that the main process would reject is left out, so that the others get through', () => {
  // A space is not allowed in an id, and "soon" gives no calendar date.
  expect([...sent({ id: 'a b' }), ...sent({ date: 'soon' })]).toEqual([]);
  expect(buildMacReminderPayload('u', Array(2500).fill(birthday), null).events).toHaveLength(2000);
});
