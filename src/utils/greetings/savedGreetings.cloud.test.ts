import { doc, updateDoc } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { db } from '../cloud/cloudClient.ts';
import { newUser } from '../cloud/testHelpers.ts';
import { createContactWithSync } from '../people/createPerson.ts';
import { events } from '../people/records.ts';
import { saveChosenMessage } from './chosenMessage.ts';
import {
  deleteGreeting,
  readRecentGreetings,
  replaceGreeting,
  saveGreeting,
} from './savedGreetings.ts';

const markEmailed = (uid: string, { id }: { id: string }) =>
  updateDoc(doc(db, 'users', uid, 'greetings', id), { sent: true, deliveryMethod: 'email' });

test.each([
  { state: 'left alone', meanwhile: undefined, texts: ['New'], chosen: 'New' },
  { state: 'deleted', meanwhile: deleteGreeting, texts: [], chosen: undefined },
  { state: 'e-mailed', meanwhile: markEmailed, texts: ['New', 'Old'], chosen: 'Old' },
])('a message $state during its rewrite leaves $texts', async ({ meanwhile, texts, chosen }) => {
  const { uid } = await newUser();
  const { eventId } = await createContactWithSync(uid, { name: 'Mia', eventDate: '1990-01-03' });
  const greetingId = await saveGreeting(uid, { eventId, text: 'Old' });
  const dateKey = '2027-01-03';
  await saveChosenMessage(uid, eventId, { text: 'Old', source: 'ai', dateKey, greetingId });

  await meanwhile?.(uid, { id: greetingId, eventId });
  await replaceGreeting(uid, greetingId, { success: true, message: 'New' });

  expect(await readRecentGreetings(uid, 5)).toMatchObject(texts.map((text) => ({ text, eventId })));
  const { chosenMessage } = (await events.get(uid, eventId)) ?? {};
  expect(chosenMessage?.text).toBe(chosen);
});
