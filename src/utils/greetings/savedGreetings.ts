import { FirebaseError } from 'firebase/app';
import {
  addDoc,
  collection,
  type DocumentData,
  deleteField,
  doc,
  FieldPath,
  getDocs,
  onSnapshot,
  orderBy,
  type QueryDocumentSnapshot,
  type QueryFieldFilterConstraint,
  query,
  runTransaction,
  serverTimestamp,
  type Timestamp,
  where,
  writeBatch,
} from 'firebase/firestore';
import { type DateKey, todayKey, toMillis } from '#rules/civilDate.ts';
import {
  type Choice,
  chosenFields,
  readChosenMessage,
  withCorrections,
} from '#rules/messages/chosenMessage.ts';
import { dateOfMessage } from '#rules/messages/dateOfMessage.ts';
import { sendFor, sendsOf } from '#rules/messages/readyOccurrence.ts';
import { textOf } from '#rules/untrusted.ts';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { keepListening } from '../cloud/keepListening.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import { type Contact, contacts, events } from '../people/records.ts';
import { selectPeople } from '../people/selection.ts';
import { type AiDraft, draftFields } from './aiDrafts.ts';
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
  /** The date and the occurrence that it is for, and whose date it is. */
  eventId?: string;
  dateKey?: DateKey;
  contactId?: string;
  sent?: boolean;
  createdAt?: Timestamp | null;
  sentAt?: Timestamp | null;
};

/** A message that was just written has no time until the server sets it. */
const writtenAt = ({ createdAt }: Greeting) => toMillis(createdAt) ?? Date.now();

const own = (userId: string) => collection(db, 'users', userId, 'greetings');

const toGreeting = (found: QueryDocumentSnapshot): Greeting => ({ ...found.data(), id: found.id });

const read = async (userId: string, condition: QueryFieldFilterConstraint) =>
  (await getDocs(query(own(userId), condition))).docs.map(toGreeting);

/** Fields that a message has only if it has a value for them. */
const optionalFields = ['language', 'eventId', 'dateKey', 'contactId'] as const;

type NewGreeting = Partial<
  Record<
    | 'recipient'
    | 'occasion'
    | 'style'
    | 'additionalContext'
    | 'text'
    | (typeof optionalFields)[number],
    string
  >
>;

function newFields(greeting: NewGreeting) {
  const { recipient = '', occasion = '', style = '', additionalContext = '', text = '' } = greeting;
  return {
    recipient,
    occasion,
    style,
    additionalContext,
    text,
    ...Object.fromEntries(
      optionalFields.flatMap((name) => (greeting[name] ? [[name, greeting[name]]] : [])),
    ),
    sent: false,
    createdAt: serverTimestamp(),
  };
}

/** Saves a message and returns its ID. */
export const saveGreeting = async (userId: string, greeting: NewGreeting): Promise<string> =>
  (await untilSent(addDoc(own(userId), newFields(greeting)))).id;

/**
 * Makes a text a date's message for an occurrence; the reminder e-mail uses it too. Returns false if
 * the user has chosen, typed or sent another message since they asked for this one: then that one
 * stays.
 */
export async function saveChosenMessage(userId: string, eventId: string, choice: Choice) {
  const chosenMessage = chosenFields(choice);
  if (!userId || !eventId || !chosenMessage.text)
    throw new Error('Nothing to save for this reminder.');
  const saved = runTransaction(db, async (changes) => {
    const date = await changes.get(doc(db, 'events', eventId));
    if (!date.exists()) throw new FirebaseError('not-found', 'This date was not found.');
    const send = sendFor(date.data(), choice.dateKey ?? '');
    const latest = [date.get('chosenMessage.chosenAt'), send?.at];
    if (latest.some((at) => textOf(at) > chosenMessage.chosenAt)) return false;
    changes.update(date.ref, { chosenMessage });
    return true;
  });
  return untilSent(saved);
}

/**
 * Replaces a message by its rewrite, also as its date's chosen message. A rewrite takes a while:
 * a message deleted meanwhile stays deleted, and one e-mailed meanwhile stays beside the new one. So
 * does one that the user has corrected for its date. Returns the new message's ID.
 */
export function replaceGreeting(userId: string, greetingId: string, draft: AiDraft) {
  const rewrite = doc(own(userId));
  const replaced = runTransaction(db, async (changes) => {
    const old = await changes.get(doc(own(userId), greetingId));
    // The SDK runs a transaction again if its answer was lost.
    if (!old.exists()) return (await changes.get(rewrite)).exists() ? rewrite.id : '';
    const eventId = old.get('eventId');
    const date = eventId ? await changes.get(doc(db, 'events', eventId)) : undefined;

    changes.set(rewrite, newFields({ ...old.data(), ...draftFields(draft) }));
    const chosen = readChosenMessage(date?.get('chosenMessage'));
    const isChosen = chosen.greetingId === greetingId;
    if (isEmailedGreeting(old.data()) || (isChosen && chosen.isTyped)) return rewrite.id;
    changes.delete(old.ref);
    if (!date || !isChosen) return rewrite.id;
    const chosenMessage = chosenFields({
      text: draft.message,
      source: draft.template ? 'template' : 'ai',
      dateKey: chosen.dateKey,
      greetingId: rewrite.id,
    });
    changes.update(date.ref, { chosenMessage });
    return rewrite.id;
  });
  return untilSent(replaced);
}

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
        onList(docs.map(toGreeting));
      },
      (error) => {
        again();
        logger.error('The saved messages could not be loaded:', error);
        onFailure(error);
      },
    ),
  );

/** The messages for a date, in no order. */
export const readGreetingsFor = (userId: string, eventId: string) =>
  read(userId, where('eventId', '==', eventId));

/**
 * The messages to a person, newest first. One that doesn't say whose it is counts by its date, or
 * by the name it was written to, unless it went to a namesake's address.
 */
export async function readGreetingsTo(userId: string, person: Contact): Promise<Greeting[]> {
  const copyIds = person.mergedFromContactIds ?? [];
  // A copy that came back from the trash has a card of its own again.
  const back = (await selectPeople(userId, copyIds)).map(({ id }) => id);
  const ids = [person.id, ...copyIds.filter((id) => !back.includes(id))];
  const namesakes = (await contacts.read(userId)).filter(({ name }) => name === person.name);
  const wentToNamesake = ({ sentTo }: Greeting) =>
    sentTo !== person.email && namesakes.some(({ email }) => email && email === sentTo);
  const dates = await events.read(userId);
  /** A message for a date that belongs to nobody is that date's, not a namesake's. */
  const ownerOf = ({ contactId, eventId }: Greeting) => {
    const date = dates.find(({ id }) => id === eventId);
    return contactId ?? date?.contactId ?? date?.id;
  };
  const signs = [
    ...ids.map((id) => where('contactId', '==', id)),
    ...dates
      .filter(({ contactId = '' }) => ids.includes(contactId))
      .map(({ id }) => where('eventId', '==', id)),
    where('recipient', '==', person.name),
    where('recipientName', '==', person.name),
  ];
  const found = await Promise.all(signs.map((sign) => read(userId, sign)));
  const greetings = new Map(found.flat().map((greeting) => [greeting.id, greeting]));
  return withCorrections([...greetings.values()], dates)
    .filter((greeting) => {
      const owner = ownerOf(greeting);
      return owner ? ids.includes(owner) : !wentToNamesake(greeting);
    })
    .toSorted((a, b) => writtenAt(b) - writtenAt(a));
}

/** Deletes a message, also as its date's message, which the user may have corrected there. */
export async function deleteGreeting(userId: string, greeting: Greeting) {
  const batch = writeBatch(db).delete(doc(own(userId), greeting.id));
  for (const { id, chosenMessage } of await events.read(userId)) {
    const { greetingId, dateKey, chosenAt } = readChosenMessage(chosenMessage);
    if (greetingId !== greeting.id) continue;
    const emptied = { text: '', source: 'own', dateKey, shownAt: chosenAt } as const;
    batch.update(doc(db, 'events', id), { chosenMessage: chosenFields(emptied) });
  }
  await untilSent(batch.commit());
}

/**
 * Marks a message as sent, in the words that the user saw, also for the occurrence that it counts for,
 * or takes that back.
 */
export async function markGreetingSent(userId: string, greeting: Greeting, sent = true) {
  const { id: greetingId, text } = greeting;
  const dates = await events.read(userId);
  const batch = writeBatch(db).update(doc(own(userId), greetingId), {
    sent,
    sentAt: sent ? serverTimestamp() : null,
    ...(sent && text && { text }),
    // An e-mail that couldn't be delivered counts no more.
    deliveryMethod: null,
    deliveryStatus: null,
  });
  const setMark = (eventId: string, day: DateKey, mark: unknown) =>
    batch.update(doc(db, 'events', eventId), new FieldPath('sends', day), mark);
  if (sent) {
    const found = dateOfMessage(greeting, dates, { today: todayKey() });
    if (found && sendFor(found.date, found.dateKey)?.status !== 'sent') {
      const mark = { status: 'marked', at: new Date().toISOString(), greetingId };
      setMark(found.date.id, found.dateKey, mark);
    }
  } else {
    for (const date of dates) {
      for (const send of sendsOf(date)) {
        const isMark = send.status === 'marked' && send.greetingId === greetingId;
        if (isMark) setMark(date.id, send.dateKey, deleteField());
      }
    }
  }
  await untilSent(batch.commit());
}
