/*
 * Collects the figures for the administrators' dashboard by scanning four collections one after
 * another and reducing each document to a few fields. Users become reports with a churn risk,
 * reminders and contacts only their owner's ID, and mail log entries only their status. Stored
 * values are checked or converted first, since their types can't be relied on.
 */
import { z } from 'zod';
import type { ReportedUser } from '#rules/adminReports.ts';
import { DAY, toMillis } from '#rules/civilDate.ts';
import { administratorOnly, cloudFunction } from '../callable.ts';
import type { Data, Plain } from '../documents/plain.ts';
import { scanCollection } from '../documents/scan.ts';

const userFields = 'displayName name email createdAt lastActiveAt lastLoginAt adminTag'.split(' ');

/** Users write their own documents, so a field may hold anything. */
const text = (value: Plain | undefined) =>
  typeof value === 'string' ? value.slice(0, 320) : undefined;
/**
 * toMillis gives null for what it can't read, while the report leaves such a time undefined.
 */
const time = (value: Plain | undefined) => toMillis(value) ?? undefined;

function churnRisk(daysAway: number) {
  // The limits are inclusive: 30 days away is high, 14 up to 30 is medium, and 13.9 is still low.
  if (daysAway >= 30) return 'high';
  return daysAway >= 14 ? 'medium' : 'low';
}

function reportedUser(user: Data, id: string, now: number): ReportedUser {
  const createdAt = time(user.createdAt);
  const lastActiveAt = time(user.lastActiveAt);
  const lastLoginAt = time(user.lastLoginAt);
  // Activity counts before a login, and a login before the sign-up. With none of the three, the
  // risk stays undefined instead of passing for low.
  const lastSeen = lastActiveAt ?? lastLoginAt ?? createdAt;
  return {
    id,
    displayName: text(user.displayName),
    name: text(user.name),
    email: text(user.email),
    createdAt,
    lastActiveAt,
    lastLoginAt,
    adminTag: text(user.adminTag),
    churnRisk: lastSeen === undefined ? undefined : churnRisk((now - lastSeen) / DAY),
  };
}

/** Lists the users. Of their people, dates and e-mails it tells only enough to count them. */
export default cloudFunction('getAdminDashboardData', z.object({}), async (call) => {
  // This stays ahead of the scans, so that nothing is read for anyone else.
  administratorOnly(call);
  const { database } = call;
  // One reading of the clock serves every user and the 30-day window for mail, so a slow scan
  // doesn't shift the limits.
  const now = call.clock();

  // Trashed records give no owner. A record without a status still counts, since only 'deleted' is
  // excluded.
  const owners = (collection: string) =>
    scanCollection(database, collection, ['userId', 'status'], ({ userId, status }) =>
      status === 'deleted' ? undefined : { userId: String(userId) },
    );
  // The log also holds engagement entries, without `sentAt`, and the requests for e-mails.
  const recentMail = ({ status, sentAt }: Data) =>
    status !== 'requested' && (time(sentAt) ?? 0) >= now - 30 * DAY
      ? { status: text(status) ?? '' }
      : undefined;

  return {
    users: await scanCollection(database, 'users', userFields, (user, id) =>
      reportedUser(user, id, now),
    ),
    reminders: await owners('reminders'),
    contacts: await owners('contacts'),
    emailLogs: await scanCollection(database, 'emailLogs', ['status', 'sentAt'], recentMail),
  };
});
