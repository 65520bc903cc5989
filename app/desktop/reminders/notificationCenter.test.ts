import { EventEmitter } from 'node:events';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { DateWording } from '#rules/mac/records.ts';
import { tempFolder } from '../../../tests/helpers/tempFolder.ts';
import { callNative } from './nativeNotifications.ts';
import { openNotificationCenter } from './notificationCenter.ts';
import { buildReminderPlan } from './reminderPlan.ts';

let shown: string[] = [];

vi.mock('electron', () => ({
  app: { isReady: () => true },
  Notification: function Notification({ title, body }: Record<string, string>) {
    return Object.assign(new EventEmitter(), { show: () => shown.push(`${title} / ${body}`) });
  },
}));

const plain = { contactName: 'Ann', occasionLabel: 'Birthday' };
const ready = { ...plain, messageReady: true };
const christmas = { ...ready, occasionLabel: 'Christmas' };

test.each<[string, DateWording, string?]>([
  ['03-07T12', ready, "Ann's birthday is in 7 days /"],
  ['03-10T12', ready, "Ann's birthday is in 4 days /"],
  ['03-14T08', ready, "Ann's birthday is today /"],
  ['03-14T08', christmas, 'Today: a Christmas message for Ann /'],
  ['03-13T08', plain, 'Ann · Birthday / Tomorrow. Open'],
  ['03-15T08', ready, undefined],
])('a Mac that wakes on %s shows what is true of March 14', async (time, wording, text) => {
  const folder = tempFolder();
  onTestFinished(() => {
    vi.useRealTimers();
  });
  const { call } = openNotificationCenter(join(folder, 'queue.json'));
  const date = { id: 'a', userId: 'bo', date: '2027-03-14', recurrence: 'none' };
  const events = [{ ...date, reminderDays: [0, 1, 7] }];
  const schedule = { accountId: 'bo', timeZone: 'UTC', hour: 9, events };
  const { entries } = buildReminderPlan(schedule, () => wording, Date.parse('2027-03-01'));
  for (const entry of entries) await callNative(call, 'schedule', entry);

  shown = [];
  vi.setSystemTime(`2027-${time}:00Z`);
  await callNative(call, 'pending');
  expect(shown).toEqual(text ? [expect.stringContaining(text)] : []);
});
