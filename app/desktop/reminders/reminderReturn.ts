/*
 * Checks values that describe a reminder notification, such as launch data or lists of delivered
 * notifications, before other code relies on them. `validateReminderReturn` does the work and
 * throws; `readReminderReturn` turns its errors into null, and the launch and receipt functions
 * build on that. A value may carry just its IDs, or also an occurrence binding, which is then
 * computed again and compared.
 */
import { z } from 'zod';
import { addDays, parseCivilDate } from '#rules/civilDate.ts';
import type { MacDeliveryReceipt, MacReminderReturn } from '#rules/mac/records.ts';
import { occurrenceFrom } from '#rules/occasionDates.ts';
import { isValidTimeZone } from '#rules/timeZones.ts';
import { recordOf } from '#rules/untrusted.ts';
import { assertEntity, parse } from '../validate.ts';
import { localInstant, reminderId } from './reminderPlan.ts';

const PLAIN_CLICK = 'com.apple.UNNotificationDefaultActionIdentifier';

export const notificationId = z.string().regex(/^tivalune\.v1\.[\da-f]{64}$/);
/**
 * Upper-case input is refused, not converted, so equal UUIDs are also equal strings.
 */
export const lowerCaseUuid = z.uuidv4().lowercase();

export const parseReturnToken = (token: unknown) =>
  parse(lowerCaseUuid, token, 'Invalid reminder return token');

const record = z.looseObject({});
const dateKey = z
  .string()
  .length(10)
  .refine((key) => parseCivilDate(key) !== null);

export const occurrenceBinding = z.object({
  returnVersion: z.literal(1),
  sourceDate: dateKey,
  recurrence: z.string().min(1).max(80),
  occurrence: dateKey,
  timeZone: z.string().refine(isValidTimeZone),
  offset: z.int().min(0).max(365),
  hour: z.int().min(0).max(23),
  fireAt: z.number(),
});

/** Every binding field must follow from the ID, so that none can be altered or mixed up. */
function validateBinding(fields: object, { id, accountId, eventId }: MacReminderReturn) {
  const binding = parse(occurrenceBinding, fields, 'Invalid reminder occurrence');
  const { sourceDate, recurrence, occurrence, offset, hour, timeZone } = binding;
  // The occurrence has to be a date on which the recurrence falls, and the ID and firing time have
  // to come out the same when computed again. With occurrence 2026-12-01, offset 7 and hour 9,
  // `fireAt` has to be 9:00 on 2026-11-24 in `timeZone`.
  const isBound =
    occurrenceFrom({ date: sourceDate, recurrence }, occurrence) === occurrence &&
    reminderId({ accountId, eventId, ...binding }) === id &&
    localInstant(addDays(occurrence, -offset), hour, timeZone) === binding.fireAt;
  if (!isBound) throw new Error('Reminder occurrence binding mismatch');
  return binding;
}

/** Returns a copy with the known fields only, or throws. */
export function validateReminderReturn(value: unknown): MacReminderReturn {
  const fields = parse(record, value, 'Invalid reminder return');
  const [accountId, eventId] = [assertEntity(fields.accountId), assertEntity(fields.eventId)];
  const ids = { id: parse(notificationId, fields.id, 'Invalid reminder ID'), accountId, eventId };
  // A single binding field makes all of them required, so a partial binding throws instead of
  // passing as a return without one.
  const hasBinding = Object.keys(occurrenceBinding.shape).some((name) => name in fields);
  return {
    ...ids,
    ...(hasBinding && validateBinding(fields, ids)),
    ...('returnToken' in fields && { returnToken: parseReturnToken(fields.returnToken) }),
  };
}

/** Like `validateReminderReturn`, but null for an invalid value. */
export function readReminderReturn(value: unknown): MacReminderReturn | null {
  try {
    return validateReminderReturn(value);
  } catch {
    return null;
  }
}

export const withoutToken = <Value extends { returnToken?: unknown }>({
  returnToken: _,
  ...rest
}: Value) => rest;

/** The click that launched the app; null for a normal launch, a dismissal or another action. */
export function reminderReturnFromLaunchInfo(info: unknown): MacReminderReturn | null {
  const { identifier, actionIdentifier, userInfo } = recordOf(info);
  if (actionIdentifier !== PLAIN_CLICK) return null;
  // `id` comes last so that the system's identifier wins over one in `userInfo`.
  return readReminderReturn({ ...withoutToken(recordOf(userInfo)), id: identifier });
}

/** The valid receipts of an account, one per notification; a later one replaces an earlier one. */
export function deliveryReceipts(items: unknown[], accountId: string | null): MacDeliveryReceipt[] {
  const receipts = new Map<string, MacDeliveryReceipt>();
  for (const item of items) {
    const shown = readReminderReturn(item);
    const { deliveredAt } = recordOf(item);
    // An invalid item gives undefined here, which doesn't equal a null account, so a null account
    // gets no receipts.
    if (shown?.accountId === accountId && typeof deliveredAt === 'number' && deliveredAt > 0) {
      // Replacing a key keeps its place in a Map: receipts A, B and a newer A come out as newer A,
      // B.
      receipts.set(shown.id, { ...withoutToken(shown), deliveredAt });
    }
  }
  return [...receipts.values()];
}
