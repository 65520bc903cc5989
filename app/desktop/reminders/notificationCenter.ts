import { app, Notification, type NotificationConstructorOptions } from 'electron';
import { z } from 'zod';
import { daysBetweenKeys, MINUTE, todayKey } from '#rules/civilDate.ts';
import type { MacReminderReturn } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { readJson, writeJsonAtomically } from '../jsonFile.ts';
import { serialQueue } from '../serialQueue.ts';
import { messageOf } from '../validate.ts';
import {
  ALERTS_ON,
  type NativeNotifications,
  type Operations,
  PERMISSIONS,
} from './nativeNotifications.ts';
import { lateText, type MacReminderEntry, MIN_LEAD } from './reminderPlan.ts';
import { storedEntry } from './reminderState.ts';

const keptDelivered = 256;
const permissionTimeout = MINUTE;
/** macOS reports at once whether it showed a notification, unless it has to ask the user. */
const reportTimeout = 2000;

const fileSchema = z.object({
  pending: z.array(storedEntry),
  delivered: z.array(
    storedEntry.omit({ title: true, body: true }).extend({ deliveredAt: z.number() }),
  ),
  /** Electron can't read the permission; a refusal shows only when a notification fails. */
  refused: z.boolean().default(false),
});

/**
 * One reminder for each date, unless it has passed. Several are due after the Mac was asleep, or
 * when a date repeats after as many days as it is announced ahead; then the nearest day counts.
 */
function worthShowing(due: MacReminderEntry[], now: number): MacReminderEntry[] {
  const current = due
    .flatMap((entry) => {
      const today = todayKey({ now, timeZone: entry.timeZone });
      const daysLeft = daysBetweenKeys(today, entry.occurrence) ?? -1;
      return daysLeft < 0 ? [] : { daysLeft, entry: { ...entry, ...lateText(entry, daysLeft) } };
    })
    .sort((a, b) => b.daysLeft - a.daysLeft || a.entry.fireAt - b.entry.fireAt);
  return [...new Map(current.map(({ entry }) => [entry.eventId, entry])).values()];
}

/**
 * The notifications module, built on Electron's notifications. Those can't be scheduled, so the
 * queue is a file and the clock is polled; reminders appear only while the app runs.
 */
export function openNotificationCenter(path: string) {
  const stored = fileSchema.safeParse(readJson(path)).data;
  let queue = stored ?? { pending: [], delivered: [], refused: false };
  const serialize = serialQueue();
  const clicks: MacReminderReturn[] = [];
  /** A notification that is garbage-collected no longer reports anything. */
  const visible = new Map<string, Notification>();

  const deliveredWith = (id: unknown) => queue.delivered.find((item) => item.id === id);
  const without = <Item extends { id: string }>(items: Item[], ids: string[]) =>
    items.filter(({ id }) => !ids.includes(id));

  async function save(change: Partial<typeof queue>) {
    await writeJsonAtomically(path, { ...queue, ...change });
    queue = { ...queue, ...change };
    return {};
  }

  function watch(notification: Notification) {
    visible.set(notification.id, notification);
    notification.on('click', () => {
      const clicked = deliveredWith(notification.id);
      if (clicked) clicks.push(clicked);
    });
    return notification;
  }

  /** Returns whether macOS showed the notification; undefined if it doesn't say so in time. */
  function show(options: NotificationConstructorOptions, timeout: number) {
    const { promise, resolve } = Promise.withResolvers<boolean | undefined>();
    const timer = setTimeout(resolve, timeout, undefined);
    const notification = watch(new Notification(options));
    notification.once('show', () => resolve(true));
    notification.once('failed', () => resolve(false));
    notification.show();
    return promise.finally(() => clearTimeout(timer));
  }

  async function showDue() {
    const now = Date.now();
    const due = queue.pending.filter(({ fireAt }) => fireAt <= now + MIN_LEAD);
    if (due.length === 0 || !app.isReady()) return;
    const ids = due.map(({ id }) => id);
    const shown = worthShowing(due, now);
    const receipts = shown.map(({ title, body, ...fields }) => ({ ...fields, deliveredAt: now }));
    // Saved first: after a crash, a missing reminder is better than one at every start.
    await save({
      pending: without(queue.pending, ids),
      delivered: [...without(queue.delivered, ids), ...receipts].slice(-keptDelivered),
    });
    if (shown.length === 0) return;
    const reports = await Promise.all(
      shown.map(({ id, title, body }) => show({ id, title, body }, reportTimeout)),
    );
    const refused = shown.filter((_, index) => reports[index] === false).map(({ id }) => id);
    await save({ delivered: without(queue.delivered, refused), refused: refused.length > 0 });
  }

  /** macOS asks for the permission when an app shows its first notification. */
  async function isAllowed(timeout: number) {
    const body = 'Your reminders will appear here.';
    return (await show({ title: 'Tivalune', body }, timeout)) === true;
  }

  const operations: {
    [Name in keyof Operations]: (
      ...params: Parameters<Operations[Name]>
    ) => ReturnType<Operations[Name]> | Promise<ReturnType<Operations[Name]>>;
  } = {
    install() {
      const failed = (error: unknown) => console.warn('[desktop] Notifications:', messageOf(error));
      // Notifications from before a restart can still be clicked.
      const rewatch = async () => (await Notification.getHistory()).map(watch);
      app.whenReady().then(rewatch).catch(failed);
      // Polling follows the wall clock through sleep and clock changes; a long timer would not.
      setInterval(() => serialize(showDue).catch(failed), 1000).unref();
      // The user may be back from System Settings.
      app.on('did-become-active', () => {
        if (!queue.refused) return;
        const recheck = async () => save({ refused: !(await isAllowed(reportTimeout)) });
        serialize(recheck).catch(failed);
      });
      return {};
    },
    settings: () => ({
      authorizationStatus: PERMISSIONS.indexOf(queue.refused ? 'denied' : 'authorized'),
      alertSetting: queue.refused ? 0 : ALERTS_ON,
    }),
    async request() {
      const granted = await isAllowed(permissionTimeout);
      await serialize(() => save({ refused: !granted }));
      return { granted };
    },
    async pending() {
      await showDue(); // Or a sync just after waking would cancel what is due as obsolete.
      return { items: queue.pending };
    },
    delivered: () => ({ items: queue.delivered }),
    async schedule(entry) {
      await save({ pending: [...without(queue.pending, [entry.id]), entry] });
      return { queued: true };
    },
    cancel({ ids }) {
      Notification.remove(ids);
      for (const id of ids) visible.delete(id);
      return save({
        pending: without(queue.pending, ids),
        delivered: without(queue.delivered, ids),
      });
    },
    cancelPending: ({ ids }) => save({ pending: without(queue.pending, ids) }),
    responses: () => ({ items: clicks.splice(0) }),
  };

  const call: NativeNotifications = async (operation, json) => {
    const run = async () => operations[operation](JSON.parse(json));
    // A permission request waits for the user, and must not hold up the queue.
    return JSON.stringify(await (operation === 'request' ? run() : serialize(run)));
  };

  return {
    call,
    /** Electron's notifications carry no user info, so a launching click gets it from the file. */
    withUserInfo(launchInfo: unknown) {
      const info = recordOf(launchInfo);
      return { ...info, userInfo: deliveredWith(info.identifier) };
    },
  };
}
