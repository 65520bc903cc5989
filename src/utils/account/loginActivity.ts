import type { User } from 'firebase/auth';
import { addDoc, collection, doc, getDoc, serverTimestamp, setDoc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import { loginChanges, returnStage } from './returnVisits.ts';

const recorded = new Set<string>();

/**
 * Notes on the user's document that they are here, once per account and page: a second note would
 * make it look as if they had been here a moment before. Nothing waits for it.
 */
export async function recordLoginActivity({ uid, email, displayName }: User) {
  if (recorded.has(uid)) return;
  recorded.add(uid);
  try {
    const document = doc(db, 'users', uid);
    const stored = (await getDoc(document)).data() ?? {};
    const { changes, returnedAfter } = loginChanges(stored, Date.now());
    const name = displayName || stored.name;
    const identity = { email: email ?? stored.email ?? null, ...(name && { name }) };
    const updatedAt = serverTimestamp();
    await setDoc(document, { ...changes, ...identity, updatedAt }, { merge: true });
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
    console.warn('Failed to sync login activity', error);
  }
}
