import {
  addDoc,
  collection,
  type DocumentData,
  type DocumentSnapshot,
  deleteDoc,
  doc,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  runTransaction,
  serverTimestamp,
  type Timestamp,
  updateDoc,
  where,
} from 'firebase/firestore';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { keepListening } from '../cloud/keepListening.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import { type AiDraft, draftFields } from './aiDrafts.ts';
import { chosenFields } from './chosenMessage.ts';
import { isEmailedGreeting } from './sendStatus.ts';

/** A message that a user saved. The backend adds how it was delivered. */
export type Greeting = DocumentData & {
  id: string;
  recipient?: string;
  occasion?: string;
  style?: string;
  additionalContext?: string;
  text?: string;
  language?: string;
  /** The date that it is for. */
  eventId?: string;
  sent?: boolean;
  createdAt?: Timestamp | null;
  sentAt?: Timestamp | null;
};

const own = (userId: string) => collection(db, 'users', userId, 'greetings');

type NewGreeting = Partial<
  Record<
    'recipient' | 'occasion' | 'style' | 'additionalContext' | 'text' | 'language' | 'eventId',
    string
  >
>;

function newFields(greeting: NewGreeting) {
  const { recipient = '', occasion = '', style = '', additionalContext = '', text = '' } = greeting;
  const { language, eventId } = greeting;
  return {
    recipient,
    occasion,
    style,
    additionalContext,
    text,
    ...(language && { language }),
    ...(eventId && { eventId }),
    sent: false,
    createdAt: serverTimestamp(),
  };
}

/** Saves a message and returns its ID. */
export const saveGreeting = async (userId: string, greeting: NewGreeting): Promise<string> =>
  (await untilSent(addDoc(own(userId), newFields(greeting)))).id;

/**
 * Replaces a message by its rewrite, also as its date's chosen message. A rewrite takes a while:
 * a message deleted meanwhile stays deleted, and one e-mailed meanwhile stays beside the new one.
 * Returns the new message's ID.
 */
export const replaceGreeting = (userId: string, greetingId: string, draft: AiDraft) =>
  runTransaction(db, async (changes) => {
    const old = await changes.get(doc(own(userId), greetingId));
    if (!old.exists()) return '';
    const eventId = old.get('eventId');
    const date = eventId ? await changes.get(doc(db, 'events', eventId)) : undefined;

    const rewrite = doc(own(userId));
    changes.set(rewrite, newFields({ ...old.data(), ...draftFields(draft) }));
    if (isEmailedGreeting(old.data())) return rewrite.id;
    changes.delete(old.ref);
    if (date?.get('chosenMessage.greetingId') !== greetingId) return rewrite.id;
    const chosenMessage = chosenFields({
      text: draft.message,
      source: draft.template ? 'template' : 'ai',
      dateKey: date.get('chosenMessage.dateKey'),
      greetingId: rewrite.id,
    });
    changes.update(date.ref, { chosenMessage });
    return rewrite.id;
  });

/** Subscribes to the user's saved messages, newest first. Returns an unsubscribe function. */
export const subscribeToGreetings = (
  userId: string,
  onList: (greetings: Greeting[]) => void,
  onFailure: (error: Error) => void,
) =>
  keepListening((again) =>
    onSnapshot(
      query(own(userId), orderBy('createdAt', 'desc')),
      { includeMetadataChanges: true },
      ({ docs, metadata }) => {
        // Offline, an empty cache would look like having no messages.
        if (metadata.fromCache && docs.length === 0) return;
        onList(docs.map((greeting) => ({ ...greeting.data(), id: greeting.id })));
      },
      (error) => {
        again();
        logger.error('The saved messages could not be loaded:', error);
        onFailure(error);
      },
    ),
  );

/** The newest of the user's saved messages. */
export async function readRecentGreetings(userId: string, count: number): Promise<Greeting[]> {
  const newest = query(own(userId), orderBy('createdAt', 'desc'), limit(count));
  const { docs } = await getDocs(newest);
  return docs.map((greeting) => ({ ...greeting.data(), id: greeting.id }));
}

/** The text of the newest message for a date. */
export async function getEventGreeting(
  userId: string,
  eventId: string,
): Promise<string | undefined> {
  const { docs } = await getDocs(query(own(userId), where('eventId', '==', eventId)));
  const time = (greeting: DocumentSnapshot) => greeting.get('createdAt')?.toMillis() ?? 0;
  return docs.toSorted((a, b) => time(b) - time(a))[0]?.get('text');
}

export const deleteGreeting = (userId: string, greetingId: string) =>
  untilSent(deleteDoc(doc(own(userId), greetingId)));

export const markGreetingSent = (userId: string, greetingId: string, sent = true) =>
  untilSent(
    updateDoc(doc(own(userId), greetingId), { sent, sentAt: sent ? serverTimestamp() : null }),
  );
