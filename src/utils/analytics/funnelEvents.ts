import { collection, doc, serverTimestamp, writeBatch } from 'firebase/firestore';
import { settings } from '../../config/settings.ts';
import { logger } from '../browser/logger.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { analyticsPath, referrerOrigin, sanitizeAnalyticsParams } from './analyticsPrivacy.ts';
import type { EventFields } from './track.ts';

/** A document of `funnelEvents`; `params` must have passed the privacy filter. */
export const funnelEvent = (eventName: string, userId: string, params: object) => ({
  eventName,
  userId,
  params,
  path: analyticsPath(location.pathname),
  referrer: referrerOrigin(document.referrer),
  userAgent: navigator.userAgent,
  createdAt: serverTimestamp(),
});

type FunnelEvent = ReturnType<typeof funnelEvent>;

/**
 * After a write, further events wait this long and are written together. Each write makes the SDK
 * walk all live lists twice, which would be most of the cost of an import.
 */
const pause = 1000;
let waiting: FunnelEvent[] = [];
let isPaused = false;

/** Stores what the signed-in user did. A failure is only logged. */
export function saveFunnelEvent(name: string, fields: EventFields) {
  const uid = auth.currentUser?.uid;
  if (!uid || settings.monitoringAccounts.includes(uid)) return;
  waiting.push(funnelEvent(name, uid, sanitizeAnalyticsParams(fields)));
  if (!isPaused) writeWaiting();
}

async function writeWaiting() {
  const events = waiting.filter(({ userId }) => userId === auth.currentUser?.uid);
  waiting = [];
  isPaused = events.length > 0;
  if (!isPaused) return;
  setTimeout(writeWaiting, pause);
  try {
    const batch = writeBatch(db);
    for (const event of events) batch.set(doc(collection(db, 'funnelEvents')), event);
    await batch.commit();
  } catch (error) {
    const name = events[0]?.eventName;
    logger.warn(`[FunnelTelemetry] Failed to write "${name}":`, cloudError(error).message);
  }
}
