import {
  addDoc,
  arrayUnion,
  collection,
  doc,
  getDoc,
  serverTimestamp,
  updateDoc,
} from 'firebase/firestore';
import { nameForOthers } from '#rules/personName.ts';
import { isEntityId, oneSpaced } from '#rules/textForms.ts';
import { auth, db } from '../cloud/cloudClient.ts';

export type GroupCard = {
  recipient: string;
  occasion: string;
  creatorUid: string;
  status: string;
  messages: { text: string; sender: string; uid: string; addedAt: string }[];
};

const cards = () => collection(db, 'groupCards');

/** Who is writing. Throws offline, where a write would wait silently and be lost with the tab. */
async function author() {
  if (!navigator.onLine) throw new Error('You appear to be offline.');
  await auth.authStateReady();
  return {
    uid: auth.currentUser?.uid ?? 'anonymous',
    name: auth.currentUser?.displayName || 'Anonymous',
  };
}

/** Returns the new card's ID. */
export async function createGroupCard(recipient: string, occasion: string): Promise<string> {
  const { uid, name } = await author();
  const { id } = await addDoc(cards(), {
    recipient,
    occasion,
    creatorUid: uid,
    creatorName: name,
    messages: [],
    contributorUids: [],
    status: 'open',
    createdAt: serverTimestamp(),
  });
  return id;
}

/** Null if there is no such card. */
export async function loadGroupCard(cardId: string): Promise<GroupCard | null> {
  const card = isEntityId(cardId) && (await getDoc(doc(cards(), cardId))).data();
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

/** Appends on the server, so that people who sign at the same time don't overwrite each other. */
export async function addGroupCardMessage(cardId: string, text: string, sender: string) {
  const { uid } = await author();
  await updateDoc(doc(cards(), cardId), {
    contributorUids: arrayUnion(uid),
    messages: arrayUnion({ text, sender, uid, addedAt: new Date().toISOString() }),
  });
}
