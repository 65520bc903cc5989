import { doc, getDoc, runTransaction, serverTimestamp } from 'firebase/firestore';
import { AI_CONSENT_REQUIRED, AI_CONSENT_VERSION, hasAiConsent } from '#rules/aiConsent.ts';
import { settings } from '../../config/settings.ts';
import { isMacAppStoreBuild } from '../browser/environment.ts';
import { isRecord } from '../browser/storage.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';

export async function readAiConsent(uid: string | undefined): Promise<boolean> {
  if (!uid) return false;
  return hasAiConsent((await getDoc(doc(db, 'users', uid))).data());
}

/** Uses a transaction, which fails offline: a plain write would be queued and take effect later. */
export async function saveAiConsent(uid: string | undefined, granted: boolean) {
  if (!uid) throw new Error('Log in again, then try once more.');
  const aiConsent = { granted, at: serverTimestamp(), version: AI_CONSENT_VERSION };
  await runTransaction(
    db,
    async (transaction) => transaction.set(doc(db, 'users', uid), { aiConsent }, { merge: true }),
    { maxAttempts: 1 },
  );
}

/** Whether a failed call or draft result is the backend's refusal for missing consent. */
export function isAiConsentRequired(failure: unknown): boolean {
  const { code, details } = cloudError(failure);
  return (
    code === 'failed-precondition' && isRecord(details) && details.reason === AI_CONSENT_REQUIRED
  );
}

/** The URL of the privacy policy's section on AI drafts. */
export const aiPrivacyLink = (): string =>
  `${settings.siteOrigin}/privacy${isMacAppStoreBuild() ? '?embed=1' : ''}#ai`;
