import { collection, doc, serverTimestamp, writeBatch } from 'firebase/firestore';
import { GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { occasionOption } from '#rules/occasionOptions.ts';
import { settings } from '../../config/settings.ts';
import { logger } from '../browser/logger.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { analyticsPath, referrerOrigin, sanitizeAnalyticsParams } from './analyticsPrivacy.ts';
import type { EventFields } from './track.ts';

const isStyle = (style: unknown) => GREETING_STYLES.some(({ value }) => value === style);

/** The fields that users choose from a list or type themselves, with a test for the list. */
const choices: Record<string, (value: unknown) => unknown> = {
  occasion: occasionOption,
  eventType: occasionOption,
  event_type: occasionOption,
  style: isStyle,
};

/** An event's fields without anything personal; what users typed themselves counts as "custom". */
export const funnelParams = (fields: Record<string, unknown>) =>
  sanitizeAnalyticsParams(
    Object.fromEntries(
      Object.entries(fields).map(([key, value]) => {
        const isListed = choices[key];
        return [key, value && isListed && !isListed(value) ? 'custom' : value];
      }),
    ),
  );

/** A document of `funnelEvents`; `params` come from `funnelParams`. */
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
  waiting.push(funnelEvent(name, uid, funnelParams(fields)));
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
