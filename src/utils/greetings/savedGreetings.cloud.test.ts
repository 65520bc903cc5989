/*
 * Runs saved greetings, the message chosen for a date and unsaved typed text against the database.
 * Each test makes its own user, so that no test finds another's records. Most of them save a
 * message, let something else happen to it or its person, and then read back both the greetings
 * and the date's chosenMessage, which have to agree.
 */
import { doc, setDoc, updateDoc } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { chosenFields } from '#rules/messages/chosenMessage.ts';
import { db } from '../cloud/cloudClient.ts';
import { newUser } from '../cloud/testHelpers.ts';
import { createContactWithSync } from '../people/createPerson.ts';
import { mergeContacts } from '../people/merge.ts';
import { contacts, events } from '../people/records.ts';
import { restoreContact, softDeleteContactWithSync } from '../people/trash.ts';
import {
  deleteGreeting,
  readGreetingsFor,
  readGreetingsTo,
  replaceGreeting,
  saveChosenMessage,
  saveGreeting,
} from './savedGreetings.ts';
import { saveUnsavedMessages, typedMessageSaver } from './saveTypedMessages.ts';
import { readUnsavedMessages } from './unsavedMessages.ts';

const mia = { name: 'Mia', eventDate: '1990-01-03' };

/**
 * The 2027 occurrence of Mia's date above: month and day must stay the same in both.
 */
const dateKey = '2027-01-03';

/** On the reminder page. */
const change = (uid: string, { id, eventId }: { id: string; eventId: string }) =>
  saveChosenMessage(uid, eventId, { text: 'Own', source: 'own', dateKey, greetingId: id });

/**
 * Sets the fields of a mailed greeting directly, so that no e-mail is sent.
 */
const markEmailed = (uid: string, { id }: { id: string }) =>
  updateDoc(doc(db, 'users', uid, 'greetings', id), { sent: true, deliveryMethod: 'email' });

// A rewrite takes the old text's place only if that text is untouched. A deleted message must not
// come back, and one that was mailed or changed for its date stays beside the new text.
test.each([
  { state: 'left alone', meanwhile: undefined, texts: ['New'], chosen: 'New' },
  { state: 'deleted', meanwhile: deleteGreeting, texts: [], chosen: '' },
  { state: 'changed for its date', meanwhile: change, texts: ['New', 'Own'], chosen: 'Own' },
  { state: 'e-mailed', meanwhile: markEmailed, texts: ['New', 'Old'], chosen: 'Old' },
])('a message $state during its rewrite leaves $texts', async ({ meanwhile, texts, chosen }) => {
  const { uid } = await newUser();
  const { eventId, id: contactId } = await createContactWithSync(uid, mia);
  const greetingId = await saveGreeting(uid, { eventId, text: 'Old' });
  // The shared greetingId ties the date's message to the saved greeting, so that a rewrite of one
  // can reach the other.
  await saveChosenMessage(uid, eventId, { text: 'Old', source: 'ai', dateKey, greetingId });

  // Comes between saving the old text and storing its rewrite, as if the user had acted while the
  // new text was being written.
  await meanwhile?.(uid, { id: greetingId, eventId });
  await replaceGreeting(uid, greetingId, { success: true, message: 'New' });

  const person = await contacts.get(uid, contactId);
  expect(person && (await readGreetingsTo(uid, person))).toMatchObject(
    texts.map((text) => ({ text, eventId })),
  );
  const { chosenMessage } = (await events.get(uid, eventId)) ?? {};
  expect(chosenMessage?.text).toBe(chosen);
});

// The later chosenAt wins, not the later call. A typed text that a draft replaces is kept as a
// greeting; one that stays chosen needs no such copy, so `kept` is empty there.
test.each([
  { state: 'typed before a draft was asked for', typed: { text: 'Own' }, kept: ['Own'] },
  { state: 'a corrected draft', typed: { text: 'Own', greetingId: 'old' }, kept: ['Own'] },
  { state: 'typed while a draft is written', typed: { text: 'Own' }, isLater: true, kept: [] },
])('$state is not lost', async ({ typed, isLater = false, kept }) => {
  const { uid } = await newUser();
  const { eventId } = await createContactWithSync(uid, mia);
  const greeting = { text: 'Old', eventId, sent: false };
  // The corrected draft needs a greeting under the ID that it names. Its text "Old" is missing
  // from `kept`, since the correction takes its place.
  if (typed.greetingId) await setDoc(doc(db, 'users', uid, 'greetings', 'old'), greeting);
  const [first, second] = ['2026-12-01T10:00:00Z', '2026-12-01T10:01:00Z'];
  const own = { ...typed, source: 'own', dateKey, chosenAt: isLater ? second : first } as const;
  await saveChosenMessage(uid, eventId, own);

  const draft = {
    text: 'Draft',
    source: 'ai',
    dateKey,
    chosenAt: isLater ? first : second,
  } as const;
  // The result tells whether the draft became the chosen message. In the last row it carries 10:00
  // against 10:01 for the typed text, so it is turned down.
  expect(await saveChosenMessage(uid, eventId, draft)).toBe(!isLater);
  expect((await events.get(uid, eventId))?.chosenMessage?.text).toBe(isLater ? 'Own' : 'Draft');
  const saved = await readGreetingsFor(uid, eventId);
  expect(saved.map(({ text }) => text)).toEqual(kept);
});

test('a draft that is deleted leaves its date, too, also if it was corrected there', async () => {
  const { uid } = await newUser();
  const { eventId } = await createContactWithSync(uid, mia);
  const id = await saveGreeting(uid, { eventId, text: 'Old' });
  // The date now holds "Own" while the greeting was saved as "Old", so the two can only be matched
  // by ID, not by text.
  await change(uid, { id, eventId });
  await deleteGreeting(uid, { id });
  expect((await events.get(uid, eventId))?.chosenMessage?.text).toBe('');
  expect(await readGreetingsFor(uid, eventId)).toEqual([]);
});

test("a person's messages are found after a new name and merges, and no namesake's", async () => {
  const { uid } = await newUser();
  const { eventId, id: contactId } = await createContactWithSync(uid, mia);
  // Same name, but another date and address, so that only the links and the address can tell the
  // two people apart.
  const other = { ...mia, eventDate: '1991-05-05', email: 'mia@example.com' };
  const namesake = await createContactWithSync(uid, other);
  const copies = ['1990-01-04', '1990-01-05'].map((eventDate) => ({ ...mia, eventDate }));
  const copyIds: string[] = [];
  for (const copy of copies) copyIds.push((await createContactWithSync(uid, copy)).id);
  for (const id of copyIds) await mergeContacts(uid, contactId, [id]);
  // The second copy is a person of its own again, so its messages must no longer count as Mia's,
  // while those of the first copy still do.
  await restoreContact(uid, copyIds[1] ?? '');
  // "Mia Old" stands for a former name: these greetings can only be found by the ID of the person
  // or the date. A bare name counts only where no ID points to somebody else.
  const texts = [
    { text: 'to her', recipient: 'Mia Old', contactId },
    { text: 'for her date', recipient: 'Mia Old', eventId },
    { text: 'to her name', recipient: 'Mia' },
    { text: 'to a copy', recipient: 'Mia Old', contactId: copyIds[0] },
    { text: 'to a copy that came back', recipient: 'Mia', contactId: copyIds[1] },
    { text: 'to a namesake', recipient: 'Mia', contactId: namesake.id },
    { text: "for a namesake's date", recipient: 'Mia', eventId: namesake.eventId },
    { text: 'to Miriam', recipient: 'Miriam' },
  ];
  // Saved one after another, because the expected list below is in the reverse order, newest
  // first.
  for (const greeting of texts) await saveGreeting(uid, greeting);
  const emailed = await saveGreeting(uid, { text: "to a namesake's address", recipient: 'Mia' });
  // The name alone would match Mia; the address that it was sent to shows that it was for the
  // namesake.
  await updateDoc(doc(db, 'users', uid, 'greetings', emailed), { sentTo: other.email });
  const person = await contacts.get(uid, contactId);
  const found = person && (await readGreetingsTo(uid, person));
  expect(found?.map(({ text }) => text)).toEqual([
    'to a copy',
    'to her name',
    'for her date',
    'to her',
  ]);
});

test('what was typed for somebody who is in the trash is saved once they are back', async () => {
  const { uid } = await newUser();
  const { id, eventId } = await createContactWithSync(uid, mia);
  await softDeleteContactWithSync(uid, id);
  const chosenMessage = chosenFields({ text: 'Own', source: 'own', dateKey });
  // The resolve function serves as onFailure, so the test goes on only once the write has been
  // refused. If it went through, this would wait until the test times out.
  await new Promise((onFailure) => {
    const saver = typedMessageSaver(onFailure);
    saver.save({ userId: uid, eventId, chosenMessage });
    // Starts the write now instead of after the pause of one second. As it fails, the message
    // stays in the unsaved list.
    saver.flush();
  });
  await restoreContact(uid, id);
  // The first call for this user reads the kept messages and starts their writes, but doesn't wait
  // for them; hence the polling below.
  await saveUnsavedMessages(uid); // When the page has loaded again.
  await expect.poll(() => events.get(uid, eventId)).toMatchObject({ chosenMessage });
});

test('a reload saves a text also if another one has replaced it, but no half sentence', async () => {
  const { uid: userId } = await newUser();
  const { eventId } = await createContactWithSync(userId, mia);
  for (const [editId, text] of [
    ['one', 'Dear'],
    ['one', 'Dear Mia'],
    ['two', 'Hello'],
  ] as const) {
    const chosenMessage = chosenFields({ text, source: 'own', dateKey, editId });
    // Each text gets a new saver, yet "Dear Mia" still replaces "Dear": the unsaved list is shared
    // by the savers, and entries with the same editId replace each other.
    typedMessageSaver(() => {}).save({ userId, eventId, chosenMessage });
  }
  // Nothing was flushed, so the writes are still waiting for their timers when this read begins.
  const texts = (await readUnsavedMessages()).map(({ chosenMessage }) => chosenMessage.text);
  expect(texts).toEqual(['Dear Mia', 'Hello']);
});
