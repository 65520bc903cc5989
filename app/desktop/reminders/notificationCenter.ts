import { app, Notification } from 'electron';
import { z } from 'zod';
import { daysBetweenKeys, todayKey } from '#rules/civilDate.ts';
import type { MacReminderReturn } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { readJson, writeJsonAtomically } from '../jsonFile.ts';
import { serialQueue } from '../serialQueue.ts';
import { entityId, messageOf } from '../validate.ts';
import {
  ALERTS_ON,
  type NativeNotifications,
  type Operations,
  PERMISSIONS,
} from './nativeNotifications.ts';
import { lateText, type MacReminderEntry, MIN_LEAD } from './reminderPlan.ts';
import { notificationId, occurrenceBinding } from './reminderReturn.ts';

const keptDelivered = 256;
/** macOS reports at once whether it took a notification. */
const reportTimeout = 2000;

const deliveredEntry = occurrenceBinding.extend({
  id: notificationId,
  accountId: entityId,
  eventId: entityId,
  deliveredAt: z.number(),
});
const pendingEntry = deliveredEntry
  .omit({ deliveredAt: true })
  .extend({ title: z.string(), body: z.string() });

/** Leaves out what another version stored in another form. The next sync queues it again. */
const known = <Item>(schema: z.ZodType<Item>) =>
  z
    .array(schema.nullable().catch(null))
    .transform((items) => items.filter((item) => item !== null));

const fileSchema = z.object({
  pending: known(pendingEntry),
  delivered: known(deliveredEntry),
  /**
   * Whether reminders were ever turned on. Until then nothing here touches `Notification`, because
   * Electron then makes macOS ask for the permission.
   */
  asked: z.boolean(),
  /** Electron can't read the permission; a refusal shows only when a notification fails. */
  refused: z.boolean(),
});

const daysLeft = ({ occurrence, timeZone }: MacReminderEntry, now: number) =>
  daysBetweenKeys(todayKey({ now, timeZone }), occurrence) ?? -1;

/**
 * One reminder for each date, unless it has passed. Several are due after the Mac was asleep, or
 * when a date repeats after as many days as it is announced ahead; then the nearest day counts.
 */
function worthShowing(due: MacReminderEntry[], now: number): MacReminderEntry[] {
  const current = due
    .filter((entry) => daysLeft(entry, now) >= 0)
    .sort((a, b) => daysLeft(b, now) - daysLeft(a, now) || a.fireAt - b.fireAt);
  return [...new Map(current.map((entry) => [entry.eventId, entry])).values()];
}

/**
 * The notifications module, built on Electron's notifications. Those can't be scheduled, so the
 * queue is a file and the clock is polled; reminders appear only while the app runs.
 */
export function openNotificationCenter(path: string) {
  const stored = fileSchema.safeParse(readJson(path)).data;
  let queue = stored ?? { pending: [], delivered: [], asked: false, refused: false };
  const serialize = serialQueue();
  const clicks: MacReminderReturn[] = [];
  /** A notification that is garbage-collected disappears, or no longer reports anything. */
  const visible = new Map<string, { notification: Notification; reminder?: MacReminderEntry }>();
  let greeting: Notification | undefined;

  const deliveredWith = (id: unknown) => queue.delivered.find((item) => item.id === id);
  const without = <Item extends { id: string }>(items: Item[], ids: string[]) =>
    items.filter(({ id }) => !ids.includes(id));

  async function save(change: Partial<typeof queue>) {
    await writeJsonAtomically(path, { ...queue, ...change });
    queue = { ...queue, ...change };
    return {};
  }

  function watch(notification: Notification, reminder?: MacReminderEntry) {
    visible.set(notification.id, { notification, reminder });
    notification.on('click', () => {
      const clicked = deliveredWith(notification.id);
      if (clicked) clicks.push(clicked);
    });
    return notification;
  }

  /** Returns whether macOS took the notification; undefined if it doesn't say so in time. */
  function show(notification: Notification) {
    const { promise, resolve } = Promise.withResolvers<boolean | undefined>();
    const timer = setTimeout(resolve, reportTimeout, undefined);
    notification.once('show', () => resolve(true));
    notification.once('failed', () => resolve(false));
    notification.show();
    return promise.finally(() => clearTimeout(timer));
  }

  /** A late reminder can have told of the date today, before today's own is due. */
  function isTold({ id, eventId, occurrence, timeZone }: MacReminderEntry): boolean {
    const dayOf = (now: number) => todayKey({ now, timeZone });
    return queue.delivered.some(
      (told) =>
        told.id !== id &&
        told.eventId === eventId &&
        told.occurrence === occurrence &&
        dayOf(told.deliveredAt) === dayOf(Date.now()),
    );
  }

  async function showDue() {
    const now = Date.now();
    const due = queue.pending.filter(({ fireAt }) => fireAt <= now + MIN_LEAD);
    if (due.length === 0 || !app.isReady()) return;
    const ids = due.map(({ id }) => id);
    const shown = worthShowing(due, now).filter((entry) => !isTold(entry));
    const notifications = shown.map((entry) => {
      const silent = deliveredWith(entry.id) !== undefined; // It returns after a restart.
      const text = lateText(entry, daysLeft(entry, now));
      return watch(new Notification({ id: entry.id, silent, ...text }), entry);
    });
    const receipts = shown.map(({ title, body, ...fields }) => ({ ...fields, deliveredAt: now }));
    // Saved first: after a crash, a missing reminder is better than one at every start.
    await save({
      pending: without(queue.pending, ids),
      delivered: [...without(queue.delivered, ids), ...receipts].slice(-keptDelivered),
    });
    if (shown.length === 0) return;
    const reports = await Promise.all(notifications.map(show));
    const refused = shown.filter((_, index) => reports[index] === false).map(({ id }) => id);
    await save({ delivered: without(queue.delivered, refused), refused: refused.length > 0 });
  }

  /** Only a notification that stands in the Notification Center proves that macOS shows them. */
  async function isAllowed() {
    const body = 'Your reminders will appear here.';
    greeting ??= watch(new Notification({ title: 'Tivalune', body }));
    const { id } = greeting;
    const stands = async () => (await Notification.getHistory()).some((shown) => shown.id === id);
    if (!(await stands())) await show(greeting);
    const allowed = await stands();
    if (allowed) greeting = undefined; // It would prove nothing at the next check.
    return allowed;
  }

  /**
   * Electron removes what this run has shown as it quits, so the unread reminders are queued again,
   * for the next start: only the file changes.
   */
  async function requeueUnread() {
    const unread = await Notification.getHistory();
    const reminders = unread.flatMap(({ id }) => visible.get(id)?.reminder ?? []);
    await writeJsonAtomically(path, { ...queue, pending: [...queue.pending, ...reminders] });
  }

  const operations: {
    [Name in keyof Operations]: (
      ...params: Parameters<Operations[Name]>
    ) => ReturnType<Operations[Name]> | Promise<ReturnType<Operations[Name]>>;
  } = {
    install() {
      const failed = (error: unknown) => console.warn('[desktop] Notifications:', messageOf(error));
      // Notifications from before a crash can still be clicked.
      const rewatch = async () => {
        for (const shown of await Notification.getHistory()) watch(shown);
      };
      if (queue.asked) app.whenReady().then(() => serialize(rewatch).catch(failed));
      // Polling follows the wall clock through sleep and clock changes; a long timer would not.
      setInterval(() => serialize(showDue).catch(failed), 1000).unref();
      let isLeaving = false;
      app.on('will-quit', async (event) => {
        if (isLeaving || !queue.asked) return;
        isLeaving = true;
        event.preventDefault();
        await serialize(requeueUnread).catch(failed);
        app.quit();
      });
      return {};
    },
    async settings() {
      // The user may be back from System Settings.
      if (queue.refused && (await isAllowed())) await save({ refused: false });
      const permission = queue.refused ? 'denied' : queue.asked ? 'authorized' : 'not-determined';
      return {
        authorizationStatus: PERMISSIONS.indexOf(permission),
        alertSetting: permission === 'authorized' ? ALERTS_ON : 0,
      };
    },
    async request() {
      const granted = await isAllowed();
      await save({ asked: true, refused: !granted });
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
      if (queue.asked) Notification.remove(ids);
      for (const id of ids) visible.delete(id);
      return save({
        pending: without(queue.pending, ids),
        delivered: without(queue.delivered, ids),
      });
    },
    cancelPending: ({ ids }) => save({ pending: without(queue.pending, ids) }),
    responses: () => ({ items: clicks.splice(0) }),
  };

  const call: NativeNotifications = (operation, json) =>
    serialize(async () => JSON.stringify(await operations[operation](JSON.parse(json))));

  return {
    call,
    /** Electron's notifications carry no user info, so a launching click gets it from the file. */
    withUserInfo(launchInfo: unknown) {
      const info = recordOf(launchInfo);
      return { ...info, userInfo: deliveredWith(info.identifier) };
    },
  };
}
