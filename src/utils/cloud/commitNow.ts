import { FirebaseError } from 'firebase/app';
import { runTransaction, type Transaction } from 'firebase/firestore';
import { limitTime } from '../limitTime.ts';
import { db } from './cloudClient.ts';
import { untilSent } from './unsentChanges.ts';

const longestWait = 15_000;

/**
 * Commits writes atomically, or fails offline, where a batch would be queued and apply later. The
 * SDK itself would wait for good on a network that carries nothing. A late commit still applies.
 */
export const commitNow = (write: (changes: Transaction) => unknown) =>
  limitTime(
    untilSent(runTransaction(db, async (changes) => void write(changes), { maxAttempts: 1 })),
    longestWait,
    () => {
      throw new FirebaseError('deadline-exceeded', 'The server did not answer.');
    },
  );
