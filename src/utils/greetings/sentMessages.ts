import { collection, doc, getDoc, getDocs, query, where } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import type { GreetingEmailLog, OccurrenceSend } from './occurrenceSend.ts';

/** All messages that were mailed for a user. */
export async function listGreetingEmailLogs(uid: string): Promise<GreetingEmailLog[]> {
  if (!uid) return [];
  const sent = query(
    collection(db, 'emailLogs'),
    where('userId', '==', uid),
    where('type', '==', 'greeting_email'),
  );
  return (await getDocs(sent)).docs.map((entry) => entry.data());
}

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
