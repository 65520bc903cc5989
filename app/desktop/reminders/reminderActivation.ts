import { createHash } from 'node:crypto';
import { z } from 'zod';
import {
  DESKTOP_RECURRENCE_PATTERN,
  MAC_REMINDER_HOUR,
  MAX_DESKTOP_DATES,
  MAX_REMINDER_DAYS,
  type MacSchedule,
  type ScheduledDate,
} from '#rules/mac/records.ts';
import { canonicalEventDate } from '#rules/savedDay.ts';
import { isValidTimeZone } from '#rules/timeZones.ts';
import { recordOf } from '#rules/untrusted.ts';
import { entityId, parse } from '../validate.ts';

/** The user's approval of one exact schedule, for one account on one installation. */
export type MacReminderActivation = {
  version: 1;
  accountId: string;
  macId: string;
  /**
   * The approved `MacSchedule`, in the form that it had when it was approved. Null, like the digest,
   * when reminders were turned off before anything was approved.
   */
  configuration: object | null;
  digest: string | null;
  approvedAt?: number;
  enabled: boolean;
  disabledAt?: number;
};

const problems = {
  unconfirmed: 'Waiting for a complete, server-confirmed account and list of dates.',
  off: 'Choose and save desktop notifications on in Settings before reviewing Mac reminders.',
  list: 'The complete list of dates needs review.',
  zone: 'Choose and save a valid reminder time zone in Settings.',
  date: 'Correct every date before turning on Mac reminders.',
  recurrence: 'Review and save how often every date repeats.',
  days: 'Review and save reminder days for every date; an empty selection means off.',
};

const confirmedRead = z.object({
  accountId: z.string(),
  generation: z.int().min(1),
  status: z.literal('ready'),
  serverConfirmed: z.literal(true),
  fromCache: z.literal(false),
  hasPendingWrites: z.literal(false),
});
const dateList = z.object({
  accountId: entityId,
  events: z.array(z.unknown()).max(MAX_DESKTOP_DATES),
});
const timing = z.object({
  timeZone: z.string().refine(isValidTimeZone),
  hour: z.literal(MAC_REMINDER_HOUR),
});
const recurrence = z.string().regex(DESKTOP_RECURRENCE_PATTERN);
const reminderDays = z
  .array(z.int().min(0).max(365))
  .max(MAX_REMINDER_DAYS)
  .transform((days) => [...new Set(days)].sort((a, b) => a - b));

export function authoritativeRead(read: unknown, accountId: unknown): boolean {
  const { data } = confirmedRead.safeParse(read);
  return data !== undefined && data.accountId === accountId;
}

/** The same dates always give the same schedule. Throws a sentence for the user. */
function normalizedMacSchedule(payload: unknown): MacSchedule {
  const { accountId, events } = parse(dateList, payload, problems.list);
  const { timeZone, hour } = parse(timing, payload, problems.zone);
  const dates = new Map<string, ScheduledDate>();
  for (const event of events.map(recordOf)) {
    const id = parse(entityId, event.id, problems.list);
    if (event.userId !== accountId || dates.has(id)) throw new Error(problems.list);
    const date = canonicalEventDate({ rawDate: event.rawDate, date: event.date })?.slice(0, 10);
    if (!date) throw new Error(problems.date);
    dates.set(id, {
      id,
      userId: accountId,
      date,
      recurrence: parse(recurrence, event.recurrence, problems.recurrence),
      reminderDays: parse(reminderDays, event.reminderDays, problems.days),
    });
  }
  const sorted = [...dates.values()].sort((a, b) => (a.id < b.id ? -1 : 1));
  return { accountId, timeZone, hour, events: sorted };
}

/** Validates all of a snapshot from the web app, and returns its schedule. */
export function activationSnapshot(payload: unknown): MacSchedule {
  const { accountId, provenance, desktopNotifications } = recordOf(payload);
  const { profile, events } = recordOf(provenance);
  if (!authoritativeRead(profile, accountId) || !authoritativeRead(events, accountId)) {
    throw new Error(problems.unconfirmed);
  }
  if (desktopNotifications !== true) throw new Error(problems.off);
  return normalizedMacSchedule(payload);
}

export const sha256 = (value: unknown) =>
  createHash('sha256').update(JSON.stringify(value)).digest('hex');

export const scheduleDigest = (schedule: MacSchedule) => sha256(schedule);

/**
 * Whether a stored approval is this account's, on this installation, and undamaged. An update may
 * have changed what a schedule holds; like a changed date, that only needs another review.
 */
export function validActivation(
  stored: unknown,
  accountId: string | null,
  macId: string,
): stored is MacReminderActivation {
  const record = recordOf(stored);
  const isOurs = record.version === 1 && record.accountId === accountId && record.macId === macId;
  if (!isOurs || typeof record.enabled !== 'boolean') return false;
  const { configuration, digest } = record;
  if (!record.enabled && configuration === null && digest === null) {
    return Number.isFinite(record.disabledAt);
  }
  return (
    Number.isFinite(record.approvedAt) &&
    recordOf(configuration).accountId === accountId &&
    sha256(configuration) === digest
  );
}
