/*
 * Runs the reminder check on a stored contact with a fixed clock and a fake `Notification` that
 * records what it is given. The checks that must stay silent come first, so one empty list covers
 * them both.
 */
import { doc, updateDoc } from 'firebase/firestore';
import { afterEach, expect, test, vi } from 'vitest';
import { db } from '../cloud/cloudClient.ts';
import { newUser } from '../cloud/testHelpers.ts';
import { createContactWithSync } from '../people/createPerson.ts';
import { checkAndNotifyReminders, showTestNotification } from './browserReminders.ts';

// Removes the fake, so later tests don't see it.
afterEach(() => vi.unstubAllGlobals());

test('a browser notifies on the day that the user chose, in their time zone', async () => {
  const shown: string[] = [];
  class FakeNotification {
    static permission = 'granted';
    constructor(title: string, { body }: NotificationOptions) {
      shown.push(`${title} / ${body}`);
    }
  }
  vi.stubGlobal('Notification', FakeNotification);
  const user = await newUser();
  const mia = { name: 'Mia', eventDate: '1990-01-03' };
  const { eventId } = await createContactWithSync(user.uid, mia);

  // In Los Angeles it is still half past eleven in the evening of January 1.
  const now = Date.parse('2027-01-02T07:30:00Z');
  // January 3 is two days away in Los Angeles, but only one in UTC, so a check by UTC would notify
  // for "1" and not for "2".
  const check = (reminderTiming: string, more = {}) =>
    checkAndNotifyReminders(
      user.uid,
      { reminderTiming, timeZone: 'America/Los_Angeles', ...more },
      now,
    );
  await check('1');
  await check('2', { pushNotifications: false });
  expect(shown).toEqual([]);
  await check('2');
  // Once the occurrence is marked as sent, the same check still notifies, but no longer says that
  // a message is ready.
  const sends = { '2027-01-03': { status: 'sent', at: '2027-01-01T12:00:00Z' } };
  await updateDoc(doc(db, 'events', eventId), { sends });
  await check('2');
  const title = "Mia's birthday is in 2 days";
  expect(shown).toEqual([
    `${title} / Your message is ready. Open Tivalune to review it, then send it.`,
    `${title} / Open Tivalune to see the date.`,
  ]);

  FakeNotification.permission = 'denied';
  expect(showTestNotification()).toBe(false);
});
