import { collection, doc, getDoc, getDocs, onSnapshot, query, where } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import {
  findOccurrenceSend,
  type GreetingEmailLog,
  type OccurrenceSend,
} from './occurrenceSend.ts';

const logsOf = (uid: string) =>
  query(
    collection(db, 'emailLogs'),
    where('userId', '==', uid),
    where('type', '==', 'greeting_email'),
  );

/** All messages that were mailed for a user. */
export async function listGreetingEmailLogs(uid: string): Promise<GreetingEmailLog[]> {
  return uid ? (await getDocs(logsOf(uid))).docs.map((entry) => entry.data()) : [];
}

/**
 * Reports when the message that was mailed for an occurrence can't be delivered. Returns the
 * function that stops it.
 */
export const watchDelivery = (
  uid: string,
  occurrence: Parameters<typeof findOccurrenceSend>[1],
  onFailed: (send: OccurrenceSend) => void,
) =>
  onSnapshot(
    logsOf(uid),
    ({ docs, metadata }) => {
      const entries = docs.map((entry) => entry.data());
      const send = findOccurrenceSend(entries, occurrence);
      // The cache may lack the newest send.
      if (send?.failed && !metadata.fromCache) onFailed(send);
    },
    () => {},
  );

/** The text that was sent; empty if it can't be found. */
export async function findSentText(
  uid: string,
  { greetingId, shareId }: Pick<OccurrenceSend, 'greetingId' | 'shareId'>,
): Promise<string> {
  const read = async (path: string, field: string) => {
    const text = await getDoc(doc(db, path)).then(
      (found) => found.get(field),
      () => undefined,
    );
    return typeof text === 'string' ? text.trim() : '';
  };
  return (
    (uid && greetingId && (await read(`users/${uid}/greetings/${greetingId}`, 'text'))) ||
    (shareId && (await read(`sharedGreetings/${shareId}`, 'greetingText'))) ||
    ''
  );
}
