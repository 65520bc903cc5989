import { doc, updateDoc } from 'firebase/firestore';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { db } from '../cloud/cloudClient.ts';

type Choice = { text: string; source: 'template' | 'ai'; dateKey?: string; greetingId?: string };

/** A choice as it is stored in a date's `chosenMessage`. */
export const chosenFields = ({ text, source, dateKey = '', greetingId }: Choice) => ({
  text: text.trim().slice(0, READY_MESSAGE_MAX_LENGTH),
  source,
  dateKey: /^\d{4}-\d\d-\d\d$/.test(dateKey) ? dateKey : null,
  greetingId: greetingId || null,
  chosenAt: new Date().toISOString(),
});

/** Saves the message that the user picked for an occurrence; the reminder e-mail uses it too. */
export async function saveChosenMessage(uid: string, eventId: string, choice: Choice) {
  const chosenMessage = chosenFields(choice);
  if (!uid || !eventId || !chosenMessage.text)
    throw new Error('Nothing to save for this reminder.');
  await updateDoc(doc(db, 'events', eventId), { chosenMessage });
}
