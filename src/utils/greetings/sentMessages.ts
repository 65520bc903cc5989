/*
 * Finds the words of a past send in the user's own saved message, or in the shared copy if that
 * one yields no text.
 */
import { doc, getDoc } from 'firebase/firestore';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { db } from '../cloud/cloudClient.ts';

/** The text that was sent; empty if it can't be found. */
export async function findSentText(
  uid: string,
  { greetingId, shareId }: Pick<MessageSend, 'greetingId' | 'shareId'>,
): Promise<string> {
  const read = async (path: string, field: string) => {
    // A failed read counts as no text, so the next place is still tried.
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
