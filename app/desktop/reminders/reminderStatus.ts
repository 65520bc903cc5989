/*
 * Builds the reminder status by setting saved state against what the native notifications module
 * reports at that moment. Three native calls run together, their items are matched with the saved
 * entries by `id`, and receipts are narrowed to the current account. The function only reads:
 * neither `state` nor the native queue is changed here.
 */
import type { MacReminderStatus } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import {
  ALERTS_ON,
  callNative,
  type NativeNotifications,
  PERMISSIONS,
} from './nativeNotifications.ts';
import { deliveryReceipts } from './reminderReturn.ts';
import type { MacReminderState } from './reminderState.ts';

/**
 * One event can have several reminders, so its id is kept once, at its first position.
 */
const eventIdsOf = (items: { eventId: string }[]) => [
  ...new Set(items.map((item) => item.eventId)),
];

/** Combines our state with what the notifications module really has queued and delivered. */
export async function readStatus(
  native: NativeNotifications | undefined,
  state: MacReminderState,
  holdReason: string | undefined,
): Promise<MacReminderStatus> {
  // Without a native module there is nothing to ask, so the saved state is left out of the answer
  // altogether.
  if (!native) {
    return { available: false, permission: 'unavailable', queuedCount: 0, deliveredCount: 0 };
  }
  // If one of the calls rejects, the whole status rejects, so a partly filled one is never
  // returned.
  const [settings, pending, delivered] = await Promise.all([
    callNative(native, 'settings'),
    callNative(native, 'pending'),
    callNative(native, 'delivered'),
  ]);
  const { accountId, activation, entries, receipts: stored = [] } = state;
  // Pending notifications with no saved entry are left out of the count and the coverage.
  const ours = pending.items.filter(({ id }) => entries.some((entry) => entry.id === id));
  // The same match from the other side: an entry that is saved but no longer pending is not
  // reported as queued.
  const queued = entries.filter(({ id }) => ours.some((item) => item.id === id));
  const receipts = deliveryReceipts([...stored, ...delivered.items], accountId);
  // These are stored items that name this account and yet give no receipt when classified alone.
  const unclassified = stored.filter(
    (item) => recordOf(item).accountId === accountId && !deliveryReceipts([item], accountId).length,
  );
  // `coverageThrough` is the latest pending `fireAt`. It needs the check for an empty list,
  // because `Math.max()` without arguments gives -Infinity.
  return {
    available: true,
    accountId,
    activation: activation
      ? { enabled: activation.enabled, digest: activation.digest, accountId: activation.accountId }
      : null,
    activationHold:
      holdReason ?? (activation ? null : 'Review and turn on Mac reminders on this Mac.'),
    activationRecoveryNeeded: state.activationRecoveryNeeded === true,
    recoveryNeeded: state.recoveryNeeded === true,
    cancellationConfirmed: state.cancellationConfirmed === true,
    retainedReturn: state.pendingOpen !== null && state.returnSuppressed === true,
    permission: PERMISSIONS[settings.authorizationStatus] ?? 'unknown',
    alerts: settings.alertSetting === ALERTS_ON,
    queuedCount: ours.length,
    queuedEventIds: eventIdsOf(queued),
    queuedReminders: queued.map(({ eventId, occurrence, fireAt }) => ({
      eventId,
      occurrence,
      fireAt,
    })),
    coverageThrough: ours.length > 0 ? Math.max(...ours.map(({ fireAt }) => fireAt)) : null,
    deliveredCount: receipts.length,
    deliveredEventIds: eventIdsOf(receipts),
    deliveredReminders: receipts.filter(({ returnVersion }) => returnVersion === 1),
    unclassifiedReceiptCount: unclassified.length,
    timeZone: state.timeZone,
    hour: state.hour,
    omittedCount: state.omittedCount ?? 0,
    invalidEvents: state.invalidEvents ?? [],
    errors: state.errors ?? [],
  };
}
