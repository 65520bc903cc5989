/*
 * Reads and writes a user's AI consent in their Firestore document, and recognizes the backend's
 * refusal when that consent is missing.
 */
import { doc, getDoc, serverTimestamp } from 'firebase/firestore';
import {
  AI_CONSENT_REQUIRED,
  AI_CONSENT_VERSION,
  hasAiConsent,
} from '#rules/messages/aiConsent.ts';
import { isRecord } from '#rules/untrusted.ts';
import { settings } from '../../config/settings.ts';
import { isMacAppStoreBuild } from '../browser/environment.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { commitNow } from '../cloud/commitNow.ts';

/**
 * Without a user there is no document to read, so the answer is no consent.
 */
export async function readAiConsent(uid: string | undefined): Promise<boolean> {
  if (!uid) return false;
  return hasAiConsent((await getDoc(doc(db, 'users', uid))).data());
}

export async function saveAiConsent(uid: string | undefined, granted: boolean) {
  if (!uid) throw new Error('Log in again, then try once more.');
  // The time comes from the server, so a wrong device clock cannot distort it.
  const aiConsent = { granted, at: serverTimestamp(), version: AI_CONSENT_VERSION };
  // Merging keeps the other fields of the user document, which a plain `set` would erase.
  await commitNow((changes) => changes.set(doc(db, 'users', uid), { aiConsent }, { merge: true }));
}

/** Whether a failed call or draft result is the backend's refusal for missing consent. */
export function isAiConsentRequired(failure: unknown): boolean {
  // The code alone is not enough, since other refusals can share it; the reason in the details
  // decides.
  const { code, details } = cloudError(failure);
  return (
    code === 'failed-precondition' && isRecord(details) && details.reason === AI_CONSENT_REQUIRED
  );
}

/** The URL of the privacy policy's section on AI drafts. */
export const aiPrivacyLink = (): string =>
  `${settings.siteOrigin}/privacy${isMacAppStoreBuild() ? '?embed=1' : ''}#ai`;
