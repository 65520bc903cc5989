/*
 * Exercises the saving, editing, trashing and restoring of people and dates against the backend,
 * and judges the outcome mainly by the documents it then holds. A new user is made before each
 * test, and `stored` filters by that user's id, so documents from other tests don't count. Two
 * fixtures describe the same birthday, one as a date and one as a person, to check when they
 * become one record. Later tests repeat a save under one idempotency key.
 */
import { disableNetwork, doc, enableNetwork, updateDoc } from 'firebase/firestore';
import { beforeEach, expect, test } from 'vitest';
import { type Creation, callCloud } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { newUser, storedDocuments } from '../cloud/testHelpers.ts';
import { addEvent, deleteEvent, updateEvent } from '../dates/changeDates.ts';
import { followSavedDates } from '../dates/savedDates.ts';
import { readGreetingsFor, saveGreeting } from '../greetings/savedGreetings.ts';
import { createContactWithSync } from './createPerson.ts';
import { updateContactWithSync } from './editPerson.ts';
import { contacts, reminders } from './records.ts';
import { restoreContact, softDeleteContactWithSync } from './trash.ts';

let uid: string;

beforeEach(async () => {
  ({ uid } = await newUser());
});

/** The user's documents in a collection, as stored by the backend. */
const stored = async (path: string): Promise<Record<string, unknown>[]> =>
  (await storedDocuments(path))
    .filter(({ data }) => data.userId === uid)
    .map(({ id, data }) => ({ ...data, id }));

/**
 * Meets `sarah` only by month, day and name: the year differs (2020, marked as unknown, against
 * 1990) and the name is in lower case. Its reminder days include hers, so a merge shows as [1, 14]
 * and a plain overwrite as [1].
 */
const imported = {
  name: "sarah's birthday",
  rawDate: '2020-05-12T12:00:00Z',
  dateYearKnown: false,
  eventType: 'birthday',
  notes: 'Imported from contacts',
  reminderDays: [1, 14],
};
const sarah = { name: 'Sarah', eventDate: '1990-05-12', eventType: 'Birthday', reminderDays: [1] };

test('a person takes over the date that was saved for them, with its messages', async () => {
  const stop = followSavedDates(uid, () => {});
  const { eventId } = await addEvent(uid, { ...imported, contactEmail: 'sarah@example.org' });
  const messages = {
    chosenMessage: { text: 'Dear Sarah', source: 'own', dateKey: '2030-05-12' },
    sends: { '2026-05-12': { status: 'sent', at: '2026-05-12T08:00:00Z' } },
  };
  await updateDoc(doc(db, 'events', eventId), messages);
  const idempotencyKey = crypto.randomUUID();
  const creation = { idempotencyKey, tries: [sarah] };
  const created = await createContactWithSync(uid, sarah, creation);
  expect(created.eventId).toBe(eventId);
  const { id: contactId, reminderId } = created;
  // The same key again returns the ids of the first save instead of making a second person.
  const repeated = await callCloud('createContact', { ...sarah, idempotencyKey });
  expect(repeated).toEqual({ contactId, eventId, reminderId });

  // Called after the takeover and again after the restore, because both must end in the same
  // record. The year comes from the person, so 2020-05-12 becomes 1990-05-12, and the mark about
  // the unknown year goes.
  const isTheirs = async () => {
    const day = '1990-05-12T12:00:00.000Z';
    const [date, ...others] = await stored('events');
    expect(others).toEqual([]);
    expect(date).toMatchObject({ id: eventId, contactId, title: 'Sarah', rawDate: day });
    expect(date).toMatchObject(messages);
    expect(date).not.toHaveProperty('dateYearKnown');
    expect(await stored('reminders')).toMatchObject([
      { eventId, eventDate: day, reminderDays: [1, 14], contactEmail: 'sarah@example.org' },
    ]);
  };
  await isTheirs();
  const [person] = await stored('contacts');
  expect(person).toMatchObject({ email: 'sarah@example.org', reminderDays: [1, 14] });
  // The note from the import isn't passed on to the person, unlike the user's words 'Likes tea' in
  // later tests.
  expect(person).not.toHaveProperty('notes');

  await softDeleteContactWithSync(uid, contactId);
  expect(await stored('events')).toEqual([]);
  await restoreContact(uid, contactId);
  await isTheirs();
  await updateEvent(uid, { id: eventId, notes: 'Likes tea' });
  expect(await stored('contacts')).toMatchObject([{ notes: 'Likes tea' }]);
  stop();
});

test('a person who comes back from the trash is joined with the date that was saved meanwhile', async () => {
  const { id, eventId } = await createContactWithSync(uid, sarah);
  const typed = { text: 'Dear Sarah', source: 'own', dateKey: '2030-05-12' };
  // The two dates hold different things: the old one a chosen message, the new one a sent entry
  // and a greeting. The joined date must have them all under the old id.
  await updateDoc(doc(db, 'events', eventId), { chosenMessage: typed });
  await softDeleteContactWithSync(uid, id);
  const again = await addEvent(uid, { ...imported, notes: 'Likes tea' });
  const sends = { '2026-05-12': { status: 'sent', at: '2026-05-12T08:00:00Z' } };
  await updateDoc(doc(db, 'events', again.eventId), { sends });
  await saveGreeting(uid, { text: 'Happy birthday!', eventId: again.eventId });
  await restoreContact(uid, id);
  expect(await readGreetingsFor(uid, eventId)).toMatchObject([{ text: 'Happy birthday!' }]);
  expect(await stored('events')).toMatchObject([{ id: eventId, chosenMessage: typed, sends }]);
  expect(await stored('contacts')).toMatchObject([{ notes: 'Likes tea', reminderDays: [1, 14] }]);
  expect(await stored('reminders')).toHaveLength(1);
});

test('a date that stood beside a person is still there after trash and undo', async () => {
  // One day off from `sarah`, so the person gets a date of their own. They then move to the 13th,
  // where a restore that matched by day alone would merge the two dates into one.
  await addEvent(uid, { ...imported, rawDate: '2020-05-13T12:00:00Z' });
  const { id } = await createContactWithSync(uid, { ...sarah, reminderDays: [] });
  await updateContactWithSync(uid, id, { eventDate: '1990-05-13' });
  await softDeleteContactWithSync(uid, id);
  await restoreContact(uid, id);
  expect(await stored('events')).toHaveLength(2);
});

test('what the person’s form says comes before what their date knows', async () => {
  await addEvent(uid, {
    ...imported,
    name: "Sarah's 60th birthday",
    contactEmail: 'old@example.org',
    notes: 'Likes tea',
  });
  // Email and reminder days replace those of the date, and here the empty list counts as an
  // answer: [] stays, though [1] would have been merged to [1, 14]. Notes are joined, the person's
  // first.
  const typed = { email: 'new@example.org', notes: 'Allergic to nuts', reminderDays: [] };
  await createContactWithSync(uid, { ...sarah, ...typed });
  const notes = 'Allergic to nuts\n\nLikes tea';
  expect(await stored('contacts')).toMatchObject([{ ...typed, notes }]);
  expect(await stored('events')).toMatchObject([{ title: "Sarah's 60th birthday", notes }]);
  expect(await stored('reminders')).toMatchObject([{ reminderDays: [], notes }]);
});

test.each(['Late Sarah’s birthday', "Late Sarah's 80th birthday", 'Sarahs birthday'])(
  'the title "%s" stays when its person takes it over or comes back to it',
  async (name) => {
    await addEvent(uid, { ...imported, name });
    const { id } = await createContactWithSync(uid, sarah);
    await updateContactWithSync(uid, id, { name: 'Sarah Lee' });
    expect(await stored('events')).toMatchObject([{ name, title: name }]);
    const ben = await createContactWithSync(uid, { ...sarah, name: 'Ben' });
    await softDeleteContactWithSync(uid, ben.id);
    // Gives "Late Ben’s birthday", for example. Ben is in the trash when this date is saved, so it
    // is the restore that joins them; a third date at the end would mean that his old one was put
    // beside it.
    const bens = name.replace('Sarah', 'Ben');
    await addEvent(uid, { ...imported, name: bens });
    await restoreContact(uid, ben.id);
    expect((await stored('events')).map(({ title }) => title)).toContain(bens);
    expect((await stored('reminders')).map(({ title }) => title)).toContain(bens);
    expect(await stored('events')).toHaveLength(2);
  },
);

/** Changes a date offline, while another device saves its person. */
async function changeOffline<Result>(change: (id: string) => Promise<Result>) {
  const { eventId } = await addEvent(uid, imported);
  const stop = followSavedDates(uid, () => {});
  // Loaded while still online, so that the change works from what this device knew: the date and
  // its reminder, but no person.
  await Promise.all([contacts.loaded(uid), reminders.loaded(uid)]);
  await disableNetwork(db);
  // Not awaited yet: Firestore settles a write only once the server has answered, so waiting here,
  // offline, would never end.
  const changed = change(eventId);
  // Goes to the backend by another route than the Firestore connection that is off, so this device
  // doesn't hear of the person yet.
  await callCloud('createContact', { ...sarah, notes: 'Likes tea' });
  await Promise.all([changed, enableNetwork(db)]);
  stop();
}

test('a date that a person took over is not deleted by a device that didn’t know', async () => {
  await changeOffline((id) => expect(deleteEvent(uid, id)).rejects.toThrow('permission'));
  expect(await stored('events')).toMatchObject([{ title: 'Sarah' }]);
  expect(await stored('reminders')).toMatchObject([{ title: 'Sarah' }]);
});

test('a date that a person took over is changed with them by a device that didn’t know', async () => {
  // Only the day and month of the typed date count: 2020-05-13 moves the person's 1990-05-12 to
  // 1990-05-13. The notes that the other device saved are kept in front of the new ones.
  const typed = { rawDate: '2020-05-13', notes: 'Allergic to nuts' };
  await changeOffline((id) => updateEvent(uid, { id, ...typed }));
  const day = '1990-05-13T12:00:00.000Z';
  const notes = 'Likes tea\n\nAllergic to nuts';
  expect(await stored('contacts')).toMatchObject([{ name: 'Sarah', eventDate: day, notes }]);
  expect(await stored('events')).toMatchObject([{ title: 'Sarah', rawDate: day, notes }]);
  expect(await stored('reminders')).toMatchObject([{ eventDate: day, notes }]);
});

test('a date that is saved already is not saved again', async () => {
  const party = { ...imported, name: "Sarah's birthday party" };
  await createContactWithSync(uid, sarah);
  const again = addEvent(uid, imported);
  await expect(again).rejects.toThrow("Sarah's birthday is already saved.");
  await expect(again).rejects.toMatchObject({ code: 'functions/already-exists' });
  await addEvent(uid, party);
  await expect(addEvent(uid, party)).rejects.toThrow("Sarah's birthday party is already saved.");
  const { eventId: id } = await addEvent(uid, { ...imported, name: "Zara's birthday" });
  // A date may be saved again under its own name; taking the name of another one on that day is
  // refused.
  await updateEvent(uid, { id, notes: 'Likes tea' });
  await expect(updateEvent(uid, { id, name: "Sarah's birthday" })).rejects.toThrow(
    "Sarah's birthday is already saved.",
  );
  const dentist = { name: 'Dentist', rawDate: '2020-05-12', eventType: 'birthday' };
  await addEvent(uid, dentist);
  await expect(addEvent(uid, dentist)).rejects.toThrow('Dentist is already saved.');
  ({ uid } = await newUser());
  await addEvent(uid, imported);
  expect(await stored('events')).toHaveLength(1);
});

const eve = { name: 'Eve', eventDate: '1990-03-04', notes: '', tags: [], reminderDays: [1] };
const withNotes = { ...eve, notes: 'Tea' };

// Each row lists the form at every try and what must be stored at the end. In the second, 7 was
// added to [1], so it is added to the stored [1, 14]. In the third, the typed 'Tea' goes below the
// notes from the other device. In the fourth it was cleared before it was ever saved, which leaves
// nothing to write.
test.each([
  { tries: [eve, eve], saved: { notes: 'From the computer', reminderDays: [1, 14] } },
  { tries: [eve, { ...eve, reminderDays: [1, 7] }], saved: { reminderDays: [1, 14, 7] } },
  { tries: [eve, withNotes], saved: { notes: 'From the computer\n\nTea' } },
  { tries: [eve, withNotes, eve], saved: { notes: 'From the computer' } },
])('a repeated save writes only what was typed since the first: %o', async ({ tries, saved }) => {
  const idempotencyKey = crypto.randomUUID();
  const creation: Creation = { idempotencyKey, tries: [eve] };
  const { id } = await createContactWithSync(uid, eve, creation);
  const elsewhere = { notes: 'From the computer', email: 'eve@example.org', reminderDays: [1, 14] };
  await updateContactWithSync(uid, id, elsewhere);
  await createContactWithSync(uid, tries.at(-1) ?? eve, { idempotencyKey, tries });
  expect(await stored('contacts')).toMatchObject([{ ...elsewhere, ...saved }]);
});

test('a repeated save brings back who was moved to the trash meanwhile, as they were', async () => {
  const idempotencyKey = crypto.randomUUID();
  const { id } = await createContactWithSync(uid, eve, { idempotencyKey, tries: [eve] });
  await updateContactWithSync(uid, id, { notes: 'From the computer' });
  await softDeleteContactWithSync(uid, id);
  // Both tries are alike, so there is nothing typed to write; the person only returns, with the
  // notes they had.
  await createContactWithSync(uid, eve, { idempotencyKey, tries: [eve, eve] });
  expect(await stored('contacts')).toMatchObject([
    { status: 'active', notes: 'From the computer' },
  ]);
  expect(await stored('events')).toMatchObject([{ contactId: id, notes: 'From the computer' }]);
});

test('a repeated save takes back what an earlier try has saved', async () => {
  const idempotencyKey = crypto.randomUUID();
  await createContactWithSync(uid, withNotes, { idempotencyKey, tries: [eve, withNotes] });
  // The first and last try are alike, yet 'Tea' was stored in between, so the field has to be
  // removed. Comparing only the ends would keep it.
  await createContactWithSync(uid, eve, { idempotencyKey, tries: [eve, withNotes, eve] });
  expect((await stored('contacts'))[0]).not.toHaveProperty('notes');
});

test('a repeated save of a date leaves what was changed elsewhere', async () => {
  const trip = { name: 'Trip', rawDate: '2099-03-07T12:00:00Z', eventType: 'meeting', notes: '' };
  const idempotencyKey = crypto.randomUUID();
  const { eventId } = await addEvent(uid, trip, { idempotencyKey, tries: [trip] });
  await updateEvent(uid, { id: eventId, notes: 'By train', language: 'french' });
  // The blank notes are the same in both tries, so they don't count as a change and 'By train'
  // stays.
  await addEvent(uid, trip, { idempotencyKey, tries: [trip, trip] });
  expect(await stored('events')).toMatchObject([{ notes: 'By train', language: 'french' }]);
});
