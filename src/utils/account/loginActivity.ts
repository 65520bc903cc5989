import type { User } from 'firebase/auth';
import { addDoc, collection, doc, getDoc, serverTimestamp, setDoc } from 'firebase/firestore';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { loginChanges, returnStage } from './returnVisits.ts';
import { accountCreatedAt } from './userChecks.ts';

const recorded = new Set<string>();

/**
 * Records the log-in on the user's document, once per account and page load: a second write would
 * overwrite the time of the previous visit. Callers don't wait for it.
 */
export async function recordLoginActivity(user: User) {
  const { uid, email, displayName } = user;
  if (recorded.has(uid)) return;
  recorded.add(uid);
  try {
    const document = doc(db, 'users', uid);
    const stored = (await getDoc(document)).data() ?? {};
    const { changes, returnedAfter } = loginChanges(stored, Date.now());
    const name = displayName || stored.name;
    const identity = { email: email ?? stored.email ?? null, ...(name && { name }) };
    // Sign-up's own write is lost if the user leaves the page at once.
    const created = !stored.createdAt && { createdAt: accountCreatedAt(user) };
    const updatedAt = serverTimestamp();
    await setDoc(document, { ...changes, ...identity, ...created, updatedAt }, { merge: true });
    if (returnedAfter === undefined) return;
    await addDoc(collection(db, 'emailLogs'), {
      userId: uid,
      type: 'retention_return_detected',
      inactiveDays: returnedAfter,
      returnStage: returnStage(returnedAfter),
      source: 'auth_login',
      createdAt: serverTimestamp(),
    });
  } catch (error) {
    logger.warn('Failed to sync login activity', error);
  }
}
