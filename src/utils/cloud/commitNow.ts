import { runTransaction, type Transaction } from 'firebase/firestore';
import { answerInTime } from './answerInTime.ts';
import { db } from './cloudClient.ts';
import { untilSent } from './unsentChanges.ts';

/**
 * Commits writes atomically, or fails offline, where a batch would be queued and apply later. If it
 * fails because the answer took too long, the writes may still apply.
 */
export const commitNow = (write: (changes: Transaction) => unknown) =>
  answerInTime(
    untilSent(runTransaction(db, async (changes) => void write(changes), { maxAttempts: 1 })),
  );
