import { runTransaction, type Transaction } from 'firebase/firestore';
import { db } from './cloudClient.ts';
import { untilSent } from './unsentChanges.ts';

/** Commits writes atomically, or fails when offline. A batch would be queued and apply later. */
export const commitNow = (write: (changes: Transaction) => unknown) =>
  untilSent(runTransaction(db, async (changes) => void write(changes), { maxAttempts: 1 }));
