import { addDoc, collection, serverTimestamp } from 'firebase/firestore';
import { settings } from '../../config/settings.ts';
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

/** Stores what the signed-in user did. A failure is only logged. */
export async function saveFunnelEvent(name: string, fields: EventFields) {
  const uid = auth.currentUser?.uid;
  if (!uid || settings.monitoringAccounts.includes(uid)) return;
  try {
    const event = funnelEvent(name, uid, sanitizeAnalyticsParams(fields));
    await addDoc(collection(db, 'funnelEvents'), event);
  } catch (error) {
    console.warn(`[FunnelTelemetry] Failed to write "${name}":`, cloudError(error).message);
  }
}
