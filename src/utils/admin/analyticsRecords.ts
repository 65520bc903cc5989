import {
  collection,
  type DocumentData,
  getCountFromServer,
  getDocsFromServer,
  limit,
  orderBy,
  type QueryConstraint,
  query,
  type Timestamp,
  where,
} from 'firebase/firestore';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { reportError } from '../cloud/reportError.ts';

/* The reads of the analytics screen. Those across users are allowed to the administrator only. */

export type LoggedEmail = {
  id: string;
  sentAt: Timestamp;
  type?: string;
  status?: string;
  subject?: string;
};

export type ReferralRecord = { id: string; code?: string; invited?: number; joined?: number };

export type UserActivity = {
  id: string;
  lastActiveAt?: unknown;
  lastLoginAt?: unknown;
  updatedAt?: unknown;
  createdAt?: unknown;
};

export type AbTestLogEntry = {
  id: string;
  experimentId?: string;
  experiment?: string;
  variant?: string;
  action?: string;
  timestamp?: unknown;
};

/** A visit through a campaign's link. */
export type UtmTrackingRecord = {
  id: string;
  timestamp?: unknown;
  utm_source?: string;
  utm_campaign?: string;
  converted?: boolean;
  conversionType?: string;
  conversionTimestamp?: unknown;
};

/** Reads from the server, because offline an empty cache would pass for having no records. */
async function read(path: string, ...constraints: QueryConstraint[]) {
  const { docs } = await getDocsFromServer(query(collection(db, path), ...constraints));
  return docs.map((found): DocumentData & { id: string } => ({ ...found.data(), id: found.id }));
}

const highest = (field: string, count: number) => [orderBy(field, 'desc'), limit(count)];

/** Newest first. A failure is reported, and returns none. */
export async function readOwnEmails(uid: string, start: Date, end: Date): Promise<LoggedEmail[]> {
  try {
    const entries = await read(
      'emailLogs',
      where('userId', '==', uid),
      where('sentAt', '>=', start),
      where('sentAt', '<=', end),
      orderBy('sentAt', 'desc'),
    );
    // A request that became an e-mail would count twice, once as not sent.
    const ids = new Set(entries.map(({ id }) => id));
    return entries
      .filter(({ requestId }) => !ids.has(requestId))
      .map((entry) => ({ ...entry, sentAt: entry.sentAt }));
  } catch (error) {
    logger.error('Error fetching email stats:', error);
    const extra = { service: 'emailAnalytics', method: 'getEmailStats', user_id: uid };
    reportError(error, { flow: 'legacy_capture', extra });
    return [];
  }
}

export async function countOwn(uid: string, name: 'contacts' | 'reminders' | 'greetings') {
  const own =
    name === 'greetings'
      ? collection(db, 'users', uid, name)
      : query(collection(db, name), where('userId', '==', uid));
  return (await getCountFromServer(own)).data().count;
}

export const readReferrals = (): Promise<ReferralRecord[]> =>
  read('referrals', ...highest('joined', 200));

/** The thousand users who were last active, or any thousand if they can't be ordered. */
export const readUserActivity = (): Promise<UserActivity[]> =>
  read('users', ...highest('lastActiveAt', 1000)).catch(() => read('users', limit(1000)));

export const readAbTestLog = (): Promise<AbTestLogEntry[]> =>
  read('_analytics/ab_tests/logs', ...highest('timestamp', 500));

export const readUtmTrackingRecords = (start: Date): Promise<UtmTrackingRecord[]> =>
  read('utmTracking', where('timestamp', '>=', start), ...highest('timestamp', 1000));
