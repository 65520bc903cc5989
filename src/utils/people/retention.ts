/*
 * Logs what a user does, which checkpoints they reach, and imports made after a long absence.
 * Actions and checkpoints each build one Firestore batch, in which noteActivity updates the user's
 * document and addEntries adds the log entry, so either both are stored or neither is. The import
 * functions go through logReturn, which reads the user first and saves nothing if they weren't
 * away long enough. The writes run through inBackground, so callers get no promise to await.
 */
import {
  collection,
  doc,
  increment,
  serverTimestamp,
  type WriteBatch,
  writeBatch,
} from 'firebase/firestore';
import { longAway } from '../account/returnVisits.ts';
import { funnelEvent, funnelParams } from '../analytics/funnelEvents.ts';
import { db } from '../cloud/cloudClient.ts';
import type { Entry } from './coverage.ts';
import { addEntries, idleDays, inBackground, readUser, saveEntries } from './engagement.ts';

type Metadata = Record<string, unknown>;

/** Our own monitoring doesn't count as engagement. */
const internalTraffic =
  /(^|[\s_-])(qa|test|proof|raw_cdp|report_only|launch_readiness|internal_proof)($|[\s_-])/i;

const shortened = (text: string, longest: number) => text.trim().toLowerCase().slice(0, longest);

/** Remembers in the user's document what they last did. */
function noteActivity(batch: WriteBatch, userId: string, activation: Metadata) {
  const lastEngagementAt = new Date().toISOString();
  // The timestamp comes after the spread, so it replaces any lastEngagementAt passed in. Because
  // of the merge, other keys under activation survive, such as the progress of earlier
  // checkpoints.
  const fields = { activation: { ...activation, lastEngagementAt }, updatedAt: serverTimestamp() };
  batch.set(doc(db, 'users', userId), fields, { merge: true });
}

/** Records a user action in the background; never throws. */
export function trackRetentionAction(
  userId: string,
  name: string,
  metadata: Metadata = {},
  by = 'user',
) {
  const { source, placement, campaign, utm_source, utmSource } = metadata;
  const origins = [source, placement, campaign, utm_source, utmSource];
  // Joining with spaces keeps the separators that the pattern needs: source "qa" and placement
  // "home" give "qa home", which is dropped, while "latest" passes because its "test" doesn't
  // stand apart.
  if (internalTraffic.test(origins.filter(Boolean).join(' '))) return;
  inBackground(async () => {
    const action = shortened(name, 64);
    // An originator of only spaces is trimmed to an empty string, and so becomes 'user'.
    const originator = shortened(by, 32) || 'user';
    const params = funnelParams(metadata);
    const batch = writeBatch(db);
    noteActivity(batch, userId, {
      lastEngagementAction: action,
      lastEngagementOriginator: originator,
    });
    addEntries(batch, userId, [{ type: 'retention_action', action, originator, metadata: params }]);
    batch.set(
      doc(collection(db, 'funnelEvents')),
      funnelEvent(action, userId, { ...params, originator }),
    );
    await batch.commit();
  });
}

/** Records that a user reached a retention checkpoint. */
export function updateRetentionCheckpoint(
  userId: string,
  key: string,
  done: boolean,
  details: Metadata = {},
) {
  inBackground(async () => {
    const checkpointKey = shortened(key, 64);
    const metadata = funnelParams(details);
    const progress = { done, updatedAt: new Date().toISOString(), metadata };
    const batch = writeBatch(db);
    noteActivity(batch, userId, {
      lastEngagementAction: `reactivation_${checkpointKey}`,
      reactivationProgress: { [checkpointKey]: progress },
      ...(done && { reactivationCompletedCount: increment(1) }),
    });
    addEntries(batch, userId, [{ type: 'retention_checkpoint', checkpointKey, done, metadata }]);
    await batch.commit();
  });
}

/** Logs entries for a user who returns after a period of inactivity. */
function logReturn(userId: string, entries: (inactiveDays: number) => Entry[]) {
  inBackground(async () => {
    // An unknown idle time counts as 0 days.
    const inactiveDays = idleDays(await readUser(userId)) ?? 0;
    if (inactiveDays >= longAway) await saveEntries(userId, entries(inactiveDays));
  });
}

export const queueRetentionImportReactivation = (userId: string, metadata: Metadata = {}) =>
  logReturn(userId, (inactiveDays) => [
    { type: 'reengagement_contacts_imported', inactiveDays, metadata },
  ]);

/** Logs the import of a pasted list. */
export function queueRetentionQuickPasteImport(userId: string, metadata: Metadata = {}) {
  // A value that isn't numeric becomes NaN, which fails the `> 0` test below, so the upserted
  // entry is left out just as it is for 0.
  const updatedCount = Number(metadata.updated ?? 0);
  const importedCount = Number(metadata.imported ?? 0);
  // The metadata is spread last, so a source of its own replaces 'quick_paste'.
  const withSource = { source: 'quick_paste', ...metadata };
  const pasted = 'reengagement_contacts_quick_paste';
  logReturn(userId, (inactiveDays) => [
    { type: 'reengagement_contacts_imported', inactiveDays, metadata: withSource },
    { type: `${pasted}_imported`, inactiveDays, metadata },
    ...(updatedCount > 0
      ? [{ type: `${pasted}_upserted`, inactiveDays, updatedCount, importedCount, metadata }]
      : []),
  ]);
}
