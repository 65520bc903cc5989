import { arrayUnion, collection, doc, getDoc, serverTimestamp } from 'firebase/firestore';
import { nameForOthers } from '#rules/personName.ts';
import { isEntityId, oneSpaced } from '#rules/textForms.ts';
import { answerInTime } from '../cloud/answerInTime.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { commitNow } from '../cloud/commitNow.ts';

export type GroupCard = {
  recipient: string;
  occasion: string;
  creatorUid: string;
  status: string;
  messages: { text: string; sender: string; uid: string; addedAt: string }[];
};

const cards = () => collection(db, 'groupCards');

async function author() {
  await auth.authStateReady();
  return {
    uid: auth.currentUser?.uid ?? 'anonymous',
    name: auth.currentUser?.displayName || 'Anonymous',
  };
}

/** A card needs no account: if the session has ended, `reload` logs out, and the next try works. */
async function commit(write: Parameters<typeof commitNow>[0]) {
  try {
    await commitNow(write);
  } catch (error) {
    if (cloudError(error).code === 'unauthenticated')
      await auth.currentUser?.reload().catch(() => {});
    throw error;
  }
}

/** Returns the new card's ID. */
export async function createGroupCard(recipient: string, occasion: string): Promise<string> {
  const { uid, name } = await author();
  const card = doc(cards());
  const fields = {
    recipient,
    occasion,
    creatorUid: uid,
    creatorName: name,
    messages: [],
    contributorUids: [],
    status: 'open',
    createdAt: serverTimestamp(),
  };
  await commit((changes) => changes.set(card, fields));
  return card.id;
}

/** Null if there is no such card. */
export async function loadGroupCard(cardId: string): Promise<GroupCard | null> {
  if (!isEntityId(cardId)) return null;
  const card = (await answerInTime(getDoc(doc(cards(), cardId)))).data();
  if (!card) return null;
  const { recipient = '', creatorUid, status, messages = [] } = card;
  return {
    recipient: nameForOthers(recipient),
    occasion: oneSpaced(card.occasion),
    creatorUid,
    status,
    messages,
  };
}

const cardIsFull =
  'This card is full, so your message was not added. It is still here: copy it, and ask for a second card.';

/**
 * When each message was first tried. A card keeps equal entries once, so that a message whose answer
 * was lost can be tried again.
 */
const firstTries = new Map<string, string>();

/** Appends on the server, so that people who sign at the same time don't overwrite each other. */
export async function addGroupCardMessage(cardId: string, text: string, sender: string) {
  const { uid } = await author();
  const message = JSON.stringify([cardId, text, sender]);
  const addedAt = firstTries.get(message) ?? new Date().toISOString();
  firstTries.set(message, addedAt);
  const signature = {
    contributorUids: arrayUnion(uid),
    messages: arrayUnion({ text, sender, uid, addedAt }),
  };
  try {
    await commit((changes) => changes.update(doc(cards(), cardId), signature));
  } catch (error) {
    throw cloudError(error).code === 'invalid-argument' ? new Error(cardIsFull) : error;
  }
  firstTries.delete(message);
}
