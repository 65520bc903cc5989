/*
 * Checks that a reminder's own days win over the date's, even when empty, unless they hold no
 * valid day.
 */
import { expect, test } from 'vitest';
import { effectiveReminderDays } from './reminderDays.ts';

test.each([
  [[60], undefined, [60]],
  [[7], [], []],
  [[7], ['14', 3, 3], [3, 14]],
  [[7], [400], [7]],
  [undefined, null, undefined],
])('a date with %j whose reminder has %j goes by %j', (date, reminder, days) => {
  expect(effectiveReminderDays({ reminderDays: date }, { reminderDays: reminder })).toEqual(days);
});
