/*
 * Checks the sentences shown while a first date is typed and after it is saved, with the clock
 * fixed so that days ahead and days gone by can be told apart. The cases cover reminder days that
 * are over, names that are occasions themselves, years far ahead and a date that has passed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { firstDatePreset } from '../../utils/firstDate/firstDatePicks.ts';
import { progressText, savedText } from './firstReminderTexts.ts';

// Months count from zero, so this is March 2, 2026, at 10:00 local time.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 2, 10) }));
afterEach(() => vi.useRealTimers());

const account = {
  needsVerification: false,
  emailNotificationsEnabled: true,
  globalReminderDeliveryPaused: false,
};
const mom = { name: 'Mom', eventType: 'Birthday' };

// From March 2, the 20th leaves both reminder days ahead. For the 7th, 7 days before was February
// 28, so only March 6 is left; with 7 and 14 both are over and no day is named.
test.each([
  ['1960-03-20', [1, 7], "We'll email you 7 days before and 1 day before."],
  ['1960-03-07', [1, 7], 'We will email you on Friday, March 6, the day before.'],
  ['1960-03-07', [7, 14], 'We will email you before it.'],
])(
  'the answer to a birthday on %s with reminder days %j names no day that is over',
  (eventDate, reminderDays, promise) => {
    const date = { ...mom, eventDate, reminderDays };
    expect(savedText(date, account)).toContain(`. ${promise}`);
    expect(savedText(date, { ...account, emailNotificationsEnabled: false })).toContain(
      '. Email reminders are off in your settings.',
    );
  },
);

test.each(["Mom's birthday", 'Good Friday'])(
  '%s, typed as the name, is told as it stands',
  (name) => {
    const date = { eventType: 'Birthday', eventDate: '2026-04-03', reminderDays: [1] };
    expect(savedText({ ...date, name }, account)).toContain(`Saved. ${name} is`);
  },
);

test.each([
  ['1960-03-20', 'March 20'],
  // Typed in place of 1962
  ['2062-03-20', 'March 20, 2062'],
])('a birthday on %s is told as %s', (eventDate, day) => {
  const text = savedText({ ...mom, eventDate, reminderDays: [1] }, account);
  expect(text).toContain(`Saved. Mom's birthday is on ${day}. `);
});

test('a date that has passed for good is not called ready to save', () => {
  // One day before the fixed clock.
  const graduation = { name: 'Mia', eventType: 'Graduation', eventDate: '2026-03-01' };
  const text = progressText(
    { ...graduation, reminderDays: [1] },
    firstDatePreset(undefined),
    account,
  );
  expect(text).toBe('That date has passed. Pick today or a later date.');
});
