/*
 * Runs the notification center against a fake Electron and a moved clock, to see what a Mac shows
 * after sleep, a refusal, an update or a restart. The tests share one array of standing
 * notifications and one permission flag, which the fake class reads when it is called. Each test
 * queues reminders as of March 1, 2027, then sets a later time and runs an operation such as
 * `pending`, which shows what is due. A second center on the same queue file stands for a restart.
 */
import { EventEmitter } from 'node:events';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { app } from 'electron';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { DateWording, ScheduledDate } from '#rules/mac/records.ts';
import { tempFolder } from '../../../tests/helpers/tempFolder.ts';
import { callNative } from './nativeNotifications.ts';
import { openNotificationCenter } from './notificationCenter.ts';
import { buildReminderPlan } from './reminderPlan.ts';

type Shown = { id: string; text: string };

/** Those in the Mac's Notification Center. */
let notifications: Shown[] = [];
let isAllowed = true;
const texts = () => notifications.map(({ text }) => text);

vi.mock('electron', () => ({
  app: Object.assign(new EventEmitter(), {
    isReady: () => true,
    whenReady: async () => {},
    quit() {},
  }),
  Notification: class extends EventEmitter {
    static getHistory = async () => notifications;
    readonly id: string;
    readonly text: string;
    constructor({ id = crypto.randomUUID(), title, body }: Record<string, string>) {
      super();
      this.id = id;
      this.text = `${title} / ${body}`;
    }
    show() {
      if (isAllowed) notifications.push(this);
      // Emitted inside `show()` itself, so the notification center must attach its listeners
      // before it calls `show()`.
      this.emit(isAllowed ? 'show' : 'failed');
    }
  },
}));

const date = { id: 'a', userId: 'bo', date: '2027-03-14', recurrence: 'none', reminderDays: [0] };

/** A notification center in which the reminders of one date are queued on March 1. */
async function queued(change: Partial<ScheduledDate>, wording: DateWording) {
  const path = join(tempFolder(), 'queue.json');
  onTestFinished(() => {
    vi.useRealTimers();
    isAllowed = true;
  });
  notifications = [];
  vi.setSystemTime('2027-03-01');
  const { call } = openNotificationCenter(path);
  const events = [{ ...date, ...change }];
  const schedule = { accountId: 'bo', timeZone: 'UTC', hour: 9, events };
  const { entries } = buildReminderPlan(schedule, () => wording, Date.now());
  for (const entry of entries) await callNative(call, 'schedule', entry);
  return { call, path };
}

const plain = { contactName: 'Ann', occasionLabel: 'Birthday' };
const ready = { ...plain, messageReady: true };
const christmas = { ...ready, occasionLabel: 'Christmas' };

// The reminders fire at 09:00 on March 7, 13 and 14. On March 10 the first is late, and its "in 7
// days" becomes "in 4 days". At 08:00 on March 14 the first two are both due, but one notification
// says "today". On March 15 the date has passed.
test.each<[string, DateWording, string?]>([
  ['03-07T12', ready, "Ann's birthday is in 7 days /"],
  ['03-10T12', ready, "Ann's birthday is in 4 days /"],
  ['03-14T08', ready, "Ann's birthday is today /"],
  ['03-14T08', christmas, 'Today: a Christmas message for Ann /'],
  ['03-13T08', plain, 'Ann · Birthday / Tomorrow. Open'],
  ['03-15T08', ready, undefined],
])('a Mac that wakes on %s shows what is true of March 14', async (time, wording, text) => {
  const { call } = await queued({ reminderDays: [0, 1, 7] }, wording);
  vi.setSystemTime(`2027-${time}:00Z`);
  await callNative(call, 'pending');
  expect(texts()).toEqual(text ? [expect.stringContaining(text)] : []);
});

test('a Mac that wakes early on the day hears of it once', async () => {
  // The reminder of March 13 appears late at 08:30, as "today". At 09:00 the day's own is due, but
  // the receipt for the same occurrence, delivered the same day, holds it back.
  const { call } = await queued({ reminderDays: [0, 1] }, ready);
  for (const time of ['08:30', '09:00']) {
    vi.setSystemTime(`2027-03-14T${time}Z`);
    await callNative(call, 'pending');
  }
  expect(texts()).toEqual([expect.stringContaining('is today')]);
});

// Both reminders are due at once, and the date's ID decides which comes first.
test.each(['a', 'b'])('weekly date %s is announced as today, not as a week away', async (id) => {
  // At 09:00 the reminder for March 21 has 7 days left and the one for March 14 has 0. The larger
  // count is sorted first and the last entry of each date is kept, so "Today" wins.
  const { call } = await queued({ recurrence: 'weekly', reminderDays: [0, 7], id }, plain);
  vi.setSystemTime('2027-03-14T09:00Z');
  await callNative(call, 'pending');
  expect(texts()).toEqual([expect.stringContaining('Today.')]);
});

test('a refused reminder was not delivered, and the refusal is known after a restart', async () => {
  const { call, path } = await queued({}, plain);
  vi.setSystemTime('2027-03-14T09:00Z');
  isAllowed = false;
  await callNative(call, 'pending');
  const restarted = openNotificationCenter(path).call;
  for (const center of [call, restarted]) {
    expect(await callNative(center, 'delivered')).toEqual({ items: [] });
    expect(await callNative(center, 'settings')).toMatchObject({ authorizationStatus: 1 });
  }
});

test('an update that changes what is queued leaves the permission as it was', async () => {
  const { call, path } = await queued({ reminderDays: [0, 7] }, plain);
  await callNative(call, 'request');
  const stored = JSON.parse(readFileSync(path, 'utf8'));
  // Without its body this entry no longer fits the schema and is dropped alone; the other entry
  // and the permission flags are still read.
  delete stored.pending[0].body;
  writeFileSync(path, JSON.stringify(stored));
  const updated = openNotificationCenter(path).call;
  expect(await callNative(updated, 'settings')).toMatchObject({ authorizationStatus: 2 });
  expect((await callNative(updated, 'pending')).items).toHaveLength(1);
});

test.each([
  ['unread', '10', "Ann's birthday is in 4 days /"],
  ['unread', '15', undefined],
  ['dismissed', '10', undefined],
])('a reminder %s at quitting: the start on March %s shows %s', async (state, day, text) => {
  const { call, path } = await queued({ reminderDays: [7] }, ready);
  // The faked `setInterval` keeps the polling from showing anything between the steps, while
  // `setTimeout` stays real.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date('2027-03-07T12:00Z') });
  await callNative(call, 'install');
  // Until permission was requested, the quit handler returns early and queues nothing again.
  await callNative(call, 'request');
  await callNative(call, 'pending');
  expect(texts()).toContainEqual(expect.stringContaining('in 7 days'));
  if (state === 'dismissed') notifications = [];

  const quit = Promise.withResolvers<void>();
  vi.spyOn(app, 'quit').mockImplementation(quit.resolve);
  const preventDefault = vi.fn();
  // Handlers of earlier cases are still on the shared `app`, but each has already run once and
  // returns at once.
  app.emit('will-quit', { preventDefault });
  expect(preventDefault).toHaveBeenCalled();
  await quit.promise;
  // Quitting clears what the app has shown, so only the queue file can bring a reminder back.
  notifications = [];

  vi.setSystemTime(`2027-03-${day}T12:00Z`);
  await callNative(openNotificationCenter(path).call, 'pending');
  expect(texts()).toEqual(text ? [expect.stringContaining(text)] : []);
});
