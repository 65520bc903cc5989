/*
 * Asks the backend to queue test and welcome e-mails, and keeps a log of them in Firestore that
 * can be read back. Both senders take the user from the session, go through `queue`, and turn a
 * failure into a result by way of `report`. A success means that the request was queued, not that
 * the e-mail arrived.
 */
import type { User } from 'firebase/auth';
import {
  addDoc,
  collection,
  getDocs,
  limit,
  orderBy,
  type QueryConstraint,
  query,
  serverTimestamp,
  type Timestamp,
  where,
} from 'firebase/firestore';
import { settings } from '../../config/settings.ts';
import { logger } from '../browser/logger.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { reportError } from '../cloud/reportError.ts';

/*
 * E-mails that users ask to be sent to themselves. User and recipient are always the session's;
 * a different address from the caller is refused. No operation rejects.
 */

type Result<More> = ({ success: true; message: string } & More) | { success: false; error: string };

/**
 * Only `id` is certain, as `readLogs` takes it from the document itself; the other fields depend
 * on what the entry stored.
 */
export type EmailLogEntry = {
  id: string;
  to?: string;
  subject?: string;
  eventTitle?: string;
  sentAt?: Timestamp;
};

/**
 * `as const` keeps `success` the literal `false`, without which this would not fit the `Result`
 * union.
 */
const signedOut = { success: false, error: 'User not authenticated' } as const;

const emailLogs = () => collection(db, 'emailLogs');

/**
 * The entry is spread last, so a field in it would win over the session's.
 */
const log = ({ uid, email }: User, entry: object) =>
  addDoc(emailLogs(), { userId: uid, to: email, from: settings.senderEmail, ...entry });

/**
 * Compares `to` without regard to case or outer spaces; a missing or blank one passes. The address
 * is never sent on: the backend gets only the type. The throw is synchronous, so callers must call
 * this inside their `try`.
 */
function queue(user: User, type: 'test-email' | 'welcome', to?: string) {
  const requested = to?.trim().toLowerCase();
  if (requested && requested !== user.email?.toLowerCase()) {
    throw new Error('Client email requests can only be sent to the signed-in user');
  }
  return callCloud('queueClientEmail', { type, eventId: null });
}

/** Logs and reports a failure, and returns its message. */
function report(error: unknown, user: User, type: string): string {
  logger.error(`The ${type} e-mail was not queued:`, error);
  reportError(error, { flow: 'legacy_capture', extra: { email_type: type, user_id: user.uid } });
  return cloudError(error).message;
}

export async function sendTestEmail(to?: string): Promise<Result<{ deliveryMethod: string }>> {
  const user = auth.currentUser;
  if (!user) return signedOut;
  // Not awaited: offline, a write only settles after reconnecting.
  const logAttempt = (entry: object) => {
    log(user, { type: 'test', ...entry, timestamp: serverTimestamp() }).catch((error) =>
      logger.warn('The test e-mail could not be logged:', cloudError(error)),
    );
  };
  // Each attempt adds a document, so a failed test leaves two entries, "sending" and then "error".
  logAttempt({ subject: 'Tivalune Email Verification', status: 'sending' });
  try {
    await queue(user, 'test-email', to);
    const message = `Test email queued for delivery to ${user.email}. Check your inbox shortly.`;
    return { success: true, message, deliveryMethod: 'cloud-function' };
  } catch (failure) {
    const error = report(failure, user, 'test');
    logAttempt({ status: 'error', error: error || 'Unknown error' });
    return { success: false, error: error || 'Unknown error sending email' };
  }
}

export async function sendWelcomeEmail({ to }: { to: string }): Promise<Result<{ id: string }>> {
  if (!to) return { success: false, error: 'Missing required parameters' };
  const user = auth.currentUser;
  if (!user) return signedOut;
  try {
    const { id } = await queue(user, 'welcome', to);
    // Written after the queue call, because the entry refers to the request by the id that call
    // returns.
    await log(user, {
      subject: 'Welcome to Tivalune!',
      type: 'welcome',
      sentAt: new Date(),
      status: 'requested',
      requestId: id,
    });
    return { success: true, message: `Welcome email request created for ${user.email}`, id };
  } catch (failure) {
    const error = `Failed to create email request: ${report(failure, user, 'welcome')}`;
    return { success: false, error };
  }
}

async function readLogs(...constraints: QueryConstraint[]): Promise<EmailLogEntry[]> {
  const uid = auth.currentUser?.uid;
  if (!uid) return [];
  try {
    // Other constraints are added to the user filter and can't replace it.
    const { docs } = await getDocs(query(emailLogs(), where('userId', '==', uid), ...constraints));
    // `id` comes last, so the document's id wins over a stored field of that name.
    return docs.map((entry) => ({ ...entry.data(), id: entry.id }));
  } catch (error) {
    logger.error('The e-mail log could not be read:', error);
    // Callers get the same empty list for a failure, a signed-out user and an empty log.
    return [];
  }
}

/** Up to ten of the user's entries with the status "sent", in no set order. */
export const getEmailLogs = () => readLogs(where('status', '==', 'sent'), limit(10));

/** The user's five newest entries, whatever their status. */
export const getNewestEmailLogs = () => readLogs(orderBy('sentAt', 'desc'), limit(5));
