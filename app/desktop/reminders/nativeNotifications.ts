import type { MacDeliveryReceipt, MacReminderReturn } from '#rules/mac/records.ts';
import type { MacReminderEntry } from './reminderPlan.ts';

/**
 * The entry point of the notifications module. It takes and returns JSON text, so that a native
 * add-on can take the place of `notificationCenter.ts`.
 */
export type NativeNotifications = (operation: keyof Operations, json: string) => Promise<string>;

/** `authorizationStatus` is an index into this list. */
export const PERMISSIONS = ['not-determined', 'denied', 'authorized', 'provisional'] as const;
export const ALERTS_ON = 2;

export type Operations = {
  install(): object;
  settings(): { authorizationStatus: number; alertSetting: number };
  /** Asks for the permission, if the user hasn't decided yet. */
  request(): { granted: boolean };
  pending(): { items: { id: string; accountId: string; fireAt: number }[] };
  /** Those that were shown and are still in the Notification Center. */
  delivered(): { items: MacDeliveryReceipt[] };
  /** Replaces a notification with the same ID. */
  schedule(entry: MacReminderEntry): { queued: boolean; error?: string };
  /** Removes pending and delivered notifications. */
  cancel(request: { ids: string[] }): object;
  cancelPending(request: { ids: string[] }): object;
  /** Reports each click once. */
  responses(): { items: MacReminderReturn[] };
};

export async function callNative<Name extends keyof Operations>(
  native: NativeNotifications | undefined,
  operation: Name,
  ...[params]: Parameters<Operations[Name]>
): Promise<ReturnType<Operations[Name]>> {
  if (!native) throw new Error('Native Mac reminders unavailable in this build');
  return JSON.parse(await native(operation, JSON.stringify(params ?? {})));
}
