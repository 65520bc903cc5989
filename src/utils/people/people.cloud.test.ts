/*
 * Runs the functions that change people, dates and reminders against the backend, then compares
 * what it has stored. A new user is signed up before each test, and the stored documents are
 * filtered by that user, so tests don't see each other's data. Most expectations list only the
 * fields that matter, while the length and order of a list must match. Some tests write to the
 * database directly, or take it offline, to reach states that the app's own functions would not
 * produce.
 */
import {
  addDoc,
  collection,
  deleteDoc,
  disableNetwork,
  doc,
  enableNetwork,
  updateDoc,
} from 'firebase/firestore';
import { beforeEach, expect, test, vi } from 'vitest';
import { callCloud } from '../cloud/callCloud.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { newUser, storedDocuments } from '../cloud/testHelpers.ts';
import { addEvent, deleteEvent, updateEvent, updateEventGreeting } from '../dates/changeDates.ts';
import { followSavedDates, type SavedDates } from '../dates/savedDates.ts';
import { handleSlackCallback, testSlackNotification } from '../notifications/slack.ts';
import {
  bulkUpdateContactEventType,
  bulkUpdateContactReminderDays,
  bulkUpdateContactTags,
} from './bulkEdits.ts';
import { createContactWithSync } from './createPerson.ts';
import { saveOccasionRecipientEmail, updateContactWithSync } from './editPerson.ts';
import { autoMergeDuplicateContacts, mergeContacts } from './merge.ts';
import {
  bulkDeleteContacts,
  purgeAllDeletedContacts,
  purgeContact,
  restoreAllDeletedContacts,
  restoreContact,
  softDeleteContactWithSync,
} from './trash.ts';
import { bulkAlignContactEventYear, bulkShiftContactEventYear } from './yearMoves.ts';

/**
 * Shared by all tests and replaced by each sign-up, so the tests must run one after another. A
 * test that signs up a second user in between has to keep the first ID itself if it still needs
 * it.
 */
let uid: string;

async function signUp() {
  uid = (await newUser()).uid;
}

beforeEach(signUp);

/** The user's documents in a collection, as stored by the backend. */
async function stored(path: string): Promise<Record<string, unknown>[]> {
  // The collections hold the documents of other users, too, so only those of the current one are
  // kept. The document's ID is spread in last, and so wins over a stored field of that name.
  return (await storedDocuments(path))
    .filter(({ data }) => data.userId === uid)
    .map(({ id, data }) => ({ ...data, id }));
}

/**
 * With toMatchObject an empty list here means that the user has no such document at all, and a
 * list of one means exactly one. Extra fields inside a document are ignored.
 */
const everything = async () => ({
  contacts: await stored('contacts'),
  events: await stored('events'),
  reminders: await stored('reminders'),
});

/**
 * The email is stored in lower case and the day as noon UTC, while the phone number stays as it
 * was typed. Several tests build on this person by spreading it and replacing single fields.
 */
const mia = {
  name: 'Mia Stone',
  eventDate: '1990-05-12',
  email: 'Mia@Example.org',
  phone: '+1 (555) 010-0000',
  notes: 'Likes tea',
  tags: ['Family'],
  reminderDays: [1, 60],
};

// Follows one person through saving, editing, the trash and back. After each step all three
// collections are compared, so a leftover or doubled date or reminder fails the test.
test('a person has exactly one date and one reminder, whatever is done to them', async () => {
  const { id, eventId, reminderId } = await createContactWithSync(uid, mia);
  expect(await everything()).toMatchObject({
    contacts: [{ id, email: 'mia@example.org', eventDate: '1990-05-12T12:00:00.000Z' }],
    events: [{ id: eventId, contactId: id, rawDate: '1990-05-12T12:00:00.000Z' }],
    reminders: [{ id: reminderId, eventId, recurrence: 'yearly', reminderDays: [1, 60] }],
  });

  // An emptied email disappears from the contact but becomes null on the date and the reminder.
  // Phone and tags were not part of the edit and have to survive it.
  await updateContactWithSync(uid, id, { name: 'Mia Hill', eventDate: '1990-05-13', email: '' });
  expect(await everything()).toMatchObject({
    contacts: [{ name: 'Mia Hill', phone: mia.phone }],
    events: [{ name: 'Mia Hill', title: 'Mia Hill', contactEmail: null, contactPhone: mia.phone }],
    reminders: [
      {
        title: 'Mia Hill',
        eventDate: '1990-05-13T12:00:00.000Z',
        contactEmail: null,
        tags: ['Family'],
      },
    ],
  });
  // A partial comparison says nothing about fields that it doesn't list, so the missing email
  // needs its own check.
  expect((await stored('contacts'))[0]).not.toHaveProperty('email');

  // The trashed contact remembers the ID of its date, and the date gets the same ID again when the
  // person is restored.
  await softDeleteContactWithSync(uid, id);
  expect(await everything()).toMatchObject({
    contacts: [{ status: 'deleted', trashedEventId: eventId }],
    events: [],
    reminders: [],
  });

  await restoreContact(uid, id);
  // Deleting forever applies only to people in the trash. This one has just been restored, so the
  // call counts nobody and the documents below are still there.
  expect(await purgeAllDeletedContacts(uid, [id])).toEqual({ purged: 0 });
  expect(await everything()).toMatchObject({
    contacts: [{ status: 'active' }],
    events: [{ id: eventId, name: 'Mia Hill' }],
    reminders: [{ eventId, reminderDays: [1, 60] }],
  });
  // The log entry may arrive after the restore has returned, so it is polled for instead of read
  // once.
  await expect
    .poll(async () => (await stored('emailLogs')).map(({ type }) => type))
    .toContain('retention_funnel_contact_restored');
});

// Follows the list of dates while changing a date with a person and one without. The first kind
// also has to change the contact, the second only its reminder.
test('the list of dates is live, and a change there reaches the person', async () => {
  let dates: SavedDates | undefined;
  const stop = followSavedDates(uid, (now) => {
    dates = now;
  });
  const { id, eventId } = await createContactWithSync(uid, mia);
  const { eventId: trip } = await addEvent(uid, {
    name: 'Trip',
    rawDate: '2099-3-7',
    eventType: 'Holiday',
    language: 'french',
  });
  // A function, because each update replaces the whole list; a constant would keep showing the
  // names of the first one.
  const names = () => dates?.events.map(({ name }) => name);
  // There is no polling here: the list must already include a new date when the call that added it
  // returns.
  expect(names()).toEqual(['Mia Stone', 'Trip']);
  expect(dates?.events[1]).toMatchObject({
    rawDate: '2099-03-07T12:00:00Z',
    date: 'Saturday, March 7, 2099',
    language: 'french',
  });

  const birthday = dates?.events.find((event) => event.id === eventId);
  const language = 'german';
  // The whole date from the list is handed back with a new day and language. The day must reach
  // the contact and the reminder as well.
  await updateEvent(uid, { ...birthday, id: eventId, rawDate: '1990-05-13', language });
  await updateEvent(uid, { id: trip, name: 'Journey', language });
  await updateContactWithSync(uid, id, { phone: '' });
  // The order in which the two dates are stored doesn't matter here, so the lists are matched
  // regardless of it. The emptied phone leaves an empty phoneKey on the contact, and must not undo
  // the day or language set before.
  expect(await everything()).toMatchObject({
    contacts: [{ eventDate: '1990-05-13T12:00:00.000Z', phoneKey: '' }],
    events: expect.arrayContaining([
      expect.objectContaining({ id: eventId, rawDate: '1990-05-13T12:00:00.000Z', language }),
      expect.objectContaining({ id: trip, name: 'Journey', title: 'Journey', language }),
    ]),
    reminders: expect.arrayContaining([
      expect.objectContaining({ eventId, eventDate: '1990-05-13T12:00:00.000Z' }),
      expect.objectContaining({ eventId: trip, title: 'Journey', recurrence: 'yearly' }),
    ]),
  });

  await deleteEvent(uid, trip);
  // Deleting a date that belongs to a person moves that person to the trash, and the result says
  // who it was. The trip before it had nobody, so it simply goes.
  expect(await deleteEvent(uid, eventId)).toMatchObject({ movedToTrash: true, name: 'Mia Stone' });
  expect(names()).toEqual([]);
  expect(await stored('reminders')).toEqual([]);
  stop();
});

test('a date comes back from the trash as it was', async () => {
  const { id, eventId } = await createContactWithSync(uid, mia);
  await updateEvent(uid, { id: eventId, name: "Mom's day", recurrence: 'monthly' });
  await softDeleteContactWithSync(uid, id);
  // The person is renamed while in the trash, when there is no date to write to. The restored date
  // has to combine both: its own title and monthly recurrence from before, and the new contact
  // name.
  await updateContactWithSync(uid, id, { name: 'Mia Hill' });
  await restoreContact(uid, id);
  const own = { title: "Mom's day", contactName: 'Mia Hill', recurrence: 'monthly' };
  expect(await everything()).toMatchObject({ events: [{ id: eventId, ...own }], reminders: [own] });
  // What was kept of the date for the way back is removed from the contact once it has been used.
  expect((await stored('contacts'))[0]).not.toHaveProperty('trashedEvent');
});

// Lets a restore overtake a deletion. The deletion is started while the database connection is
// off, the backend restores the person meanwhile, and the deletion must then fail instead of
// removing an active person.
test('a person who was restored meanwhile is not deleted forever', async () => {
  const stop = followSavedDates(uid, () => {});
  const { id, eventId } = await createContactWithSync(uid, mia);
  await softDeleteContactWithSync(uid, id);
  await disableNetwork(db);
  const deletion = purgeContact(uid, id);
  // This call doesn't go through the database connection that was just turned off, so it reaches
  // the backend while the deletion is still waiting.
  await callCloud('restoreContact', { contactId: id });
  // The expectation is attached together with going online. Awaiting it first would wait for a
  // connection that nothing turns on, and going online first could let the rejection pass
  // unhandled.
  await Promise.all([
    expect(deletion).rejects.toThrow('Only people in the trash'),
    enableNetwork(db),
  ]);
  expect(await everything()).toMatchObject({
    contacts: [{ id, status: 'active' }],
    events: [{ id: eventId }],
    reminders: [{ eventId }],
  });
  stop();
});

// Takes apart the link between person and date with direct writes, from either side, and checks
// that the half that is left still accepts changes.
test('dates that have lost their person, or people their date, can still be changed', async () => {
  const stop = followSavedDates(uid, () => {});
  const { id, eventId } = await createContactWithSync(uid, mia);
  await updateDoc(doc(db, 'contacts', id), { status: 'deleted' });
  await deleteDoc(doc(db, 'contacts', id));
  await updateEvent(uid, { id: eventId, notes: 'Alone' });
  expect(await stored('reminders')).toMatchObject([{ notes: 'Alone' }]);
  // With no person left to move to the trash, the date is only deleted, and the result is the
  // plain success.
  expect(await deleteEvent(uid, eventId)).toEqual({ success: true });

  const other = await createContactWithSync(uid, mia);
  await deleteDoc(doc(db, 'events', other.eventId));
  await deleteDoc(doc(db, 'reminders', other.reminderId));
  // The person has neither date nor reminder at this point. Two edits in a row must end with a
  // single reminder that has the second name: a new one for each edit would make two.
  await updateContactWithSync(uid, other.id, { name: 'Mia Hill' });
  await updateContactWithSync(uid, other.id, { name: 'Mia Dale' });
  expect(await stored('reminders')).toMatchObject([{ title: 'Mia Dale' }]);
  stop();
});

// Nothing follows the lists in this test, so the reminders are not on the device when the
// connection goes. The deletion still has to take the date's reminder with it.
test('a date deleted offline, before reminders have loaded, is deleted once online', async () => {
  const { eventId } = await addEvent(uid, { name: 'Trip', rawDate: '2099-03-07' });
  await disableNetwork(db);
  const deletion = deleteEvent(uid, eventId);
  // The deletion is awaited while the network is being turned on, since it may not finish before
  // that.
  await Promise.all([expect(deletion).resolves.toEqual({ success: true }), enableNetwork(db)]);
  expect(await stored('reminders')).toEqual([]);
});

test('an invalid date is rejected as input, and left unchanged if already stored', async () => {
  await expect(addEvent(uid, { name: 'Trip', rawDate: 'soon' })).rejects.toThrow('Check the date');
  const trip = { userId: uid, name: 'Trip', rawDate: 'soon', eventType: 'Holiday' };
  // Written directly, because addEvent refuses such a day, as the line above shows. Editing only
  // the notes must then neither fail on the old value nor replace it.
  const { id } = await addDoc(collection(db, 'events'), trip);
  await updateEvent(uid, { id, notes: 'By train' });
  expect(await stored('events')).toMatchObject([{ rawDate: 'soon', notes: 'By train' }]);
});

/**
 * All are born on February 29 of a leap year, and only their names differ. The first matters when
 * years are moved, the second keeps them from counting as duplicates of each other.
 */
const people = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `Person ${index}`,
    eventDate: '1980-02-29',
  }));

test('bulk edits reach dates and reminders, and duplicates merge into one person', async () => {
  const saved = await Promise.all(people(3).map((person) => createContactWithSync(uid, person)));
  // Each person is listed twice, beside an ID that belongs to nobody. Of these seven entries three
  // are updated, so repeated and unknown ones must not be counted.
  const all = [...saved, ...saved, { id: 'gone' }];
  expect(await bulkUpdateContactTags(uid, all, [' Work ', ''], 'append')).toMatchObject({
    updated: 3,
    tags: ['Work'],
  });
  // The text 3 becomes a number, the second 1 is dropped, 400 and 2.5 are not accepted, and the
  // rest is sorted: 1 and 3 remain.
  expect(await bulkUpdateContactReminderDays(uid, all, ['3', 1, 1, 400, 2.5])).toMatchObject({
    reminderDays: [1, 3],
  });
  await expect(bulkUpdateContactReminderDays(uid, [], [400])).rejects.toThrow(
    'Select at least one',
  );
  // One year after 1980 there is no February 29, so all three are skipped rather than moved to a
  // neighbouring day.
  expect(await bulkShiftContactEventYear(uid, all, 1)).toMatchObject({
    updated: 0,
    skippedLeapDay: 3,
  });
  // 2004 is a leap year, so the day can stay. Only the first two people are passed, which is why
  // one reminder below still says 1980.
  expect(await bulkAlignContactEventYear(uid, all.slice(0, 2), 2004)).toMatchObject({ updated: 2 });
  const tagged = { tags: ['Work'], reminderDays: [1, 3] };
  expect((await stored('reminders')).map(({ eventDate }) => eventDate).sort()).toEqual([
    '1980-02-29T12:00:00.000Z',
    '2004-02-29T12:00:00.000Z',
    '2004-02-29T12:00:00.000Z',
  ]);
  expect(await stored('reminders')).toMatchObject([tagged, tagged, tagged]);

  const details = { phone: '555', notes: 'A note' };
  // The same person as Person 0 for the merge: case and spaces in the name don't count, and
  // neither does the year, 1984 instead of 1980. The phone and the note exist only on this copy.
  const copy = { name: ' person  0', eventDate: '1984-02-29', ...details };
  const { eventId } = await createContactWithSync(uid, copy);
  const chosenMessage = { text: 'Hi', source: 'own' };
  const said = { sends: { '2027-02-28': { status: 'sent' } }, chosenMessage };
  // The sent mail and the typed message are put on the copy's date alone, so finding them on the
  // kept date below proves that the merge carried them over.
  await updateDoc(doc(db, 'events', eventId), said);
  expect(await autoMergeDuplicateContacts(uid)).toEqual({ merged: 1, groups: 1 });
  // The person saved first is the one kept. They keep their own tags and reminder days and gain
  // the phone and the note that they lacked.
  const kept = (await stored('contacts')).find(({ id }) => id === saved[0]?.id);
  expect(kept).toMatchObject({ ...tagged, ...details, status: 'active' });
  const keptDate = (await stored('events')).find(({ id }) => id === saved[0]?.eventId);
  expect(keptDate).toMatchObject(said);
  // Four people had four reminders; the copy's went with it to the trash.
  expect(await stored('reminders')).toHaveLength(3);
});

// Name, email, phone and month with day are all equal, and only the occasion differs. That alone
// must keep the two apart when they are saved, renamed, restored or merged.
test("a person's birthday and wedding day are no duplicates, even on the same day", async () => {
  const wedding = { ...mia, eventDate: '2015-05-12', eventType: 'Anniversary' };
  const saved = await Promise.all(
    [mia, wedding].map((occasion) => createContactWithSync(uid, occasion)),
  );
  for (const { id } of saved) await updateContactWithSync(uid, id, { name: 'Mia Hill' });
  await softDeleteContactWithSync(uid, saved[1]?.id ?? '');
  await restoreContact(uid, saved[1]?.id ?? '');
  expect(await autoMergeDuplicateContacts(uid)).toEqual({ merged: 0, groups: 0 });
  const [birthday = '', anniversary = ''] = saved.map(({ id }) => id);
  // A merge that is asked for by hand checks the occasion, too, and refuses before it writes
  // anything. Both reminders are therefore still there.
  await expect(mergeContacts(uid, birthday, [anniversary])).rejects.toThrow('different occasions');
  expect(await stored('reminders')).toHaveLength(2);
});

test('Slack is connected only by whoever began it, and only once', async () => {
  const { url } = await callCloud('startSlackInstall', {});
  const state = URL.parse(url)?.searchParams.get('state') ?? '';
  // Finishes the same installation each time it is called, as whoever is logged in at that moment.
  // The state was given out to the user who started.
  const finish = () => handleSlackCallback('birthdays', state);

  // Signing up logs in the new user, so the one who began is remembered here and logged in again
  // below.
  const owner = auth.currentUser;
  await signUp();
  expect(await finish()).toMatchObject({ success: false });
  expect(await testSlackNotification()).toMatchObject({ success: false });
  await auth.updateCurrentUser(owner);
  // The failed try of the other user must not have used up the state, or its owner could no longer
  // finish.
  expect(await finish()).toMatchObject({
    success: true,
    channel: 'birthdays',
  });
  expect(await testSlackNotification()).toEqual({ success: true });
  // The state is used up by the first success, even for its owner.
  expect(await finish()).toEqual({
    success: false,
    error: 'This link to Slack has expired. Connect Slack again from Account.',
  });
});

// The error carries its reason as the cause, which can be told apart without reading the message.
test('an address for a person who was deleted for good is refused as "not found"', async () => {
  const saving = saveOccasionRecipientEmail(uid, { contactId: 'gone' }, 'mia@example.org');
  await expect(saving).rejects.toMatchObject({ cause: 'not-found' });
});

// Tries saving, editing and restoring, one by one and in bulk. Each has to notice another active
// person with the same name on that day.
test('a duplicate person is rejected, however they are added', async () => {
  const { id } = await createContactWithSync(uid, mia);
  const copy = { name: 'mia stone', eventDate: '1990-05-12' };
  await expect(createContactWithSync(uid, copy)).rejects.toMatchObject({
    code: 'functions/already-exists',
    message: expect.stringContaining('already exists'),
  });
  // The same day of another year may be somebody else's, until an edit says that they are one.
  const other = await createContactWithSync(uid, { ...copy, eventDate: '1991-05-12' });
  // Neither year is the 1990 of the first person, and yet the edit is refused: an edit compares
  // only month and day, while adding a person compares the full date.
  await expect(updateContactWithSync(uid, other.id, { eventDate: '1992-05-12' })).rejects.toThrow(
    'already exists',
  );

  // Whoever was saved beside them comes back to them.
  await bulkDeleteContacts(uid, [id, other.id]);
  // Both share a name, month and day, but they were already saved side by side, so restoring them
  // is not stopped by the rule for edits.
  expect(await restoreAllDeletedContacts(uid, [id, other.id])).toMatchObject({ restored: 2 });

  await softDeleteContactWithSync(uid, id);
  // While the first person is in the trash the name and day are free, so the copy can be saved and
  // then blocks the way back. The ID given twice counts as one failure.
  const again = await createContactWithSync(uid, copy);
  expect(await restoreAllDeletedContacts(uid, [id, id])).toMatchObject({
    restored: 0,
    skippedDuplicate: 1,
    failures: [{ contactId: id, reason: 'duplicate_exists' }],
  });
  await expect(restoreContact(uid, id)).rejects.toThrow('already exists: mia stone has');
  await softDeleteContactWithSync(uid, again.id);
  // The order decides: the copy comes back first, and the first person is then its duplicate.
  expect(await restoreAllDeletedContacts(uid, [again.id, id])).toMatchObject({
    restored: 1,
    skippedDuplicate: 1,
  });
  // One date belongs to the person of 1991 and one to the restored copy.
  expect(await stored('events')).toHaveLength(2);

  // Calls the backend directly, so the refusal and its reason come from there and not from a check
  // on the device.
  await expect(
    callCloud('createContact', { ...copy, eventDate: '2020-01-01', eventType: 'Graduation' }),
  ).rejects.toThrow(expect.objectContaining({ details: { reason: 'occasion_date_passed' } }));
});

// The day has long passed, and a wedding would by itself happen only once. The recurrence chosen
// in the same save has to win, on the date and on its reminder.
test('a date keeps repeating as chosen when its occasion changes', async () => {
  const { eventId } = await createContactWithSync(uid, { ...mia, eventType: 'Anniversary' });
  await updateEvent(uid, { id: eventId, eventType: 'Wedding', recurrence: 'yearly' });
  const yearly = [{ eventType: 'Wedding', recurrence: 'yearly' }];
  expect(await everything()).toMatchObject({ events: yearly, reminders: yearly });
});

test.each([
  ['Birthday', '1990-05-12'],
  ['Hire date', '2090-03-02'],
])('a %s of %s becomes a hire date on a day that has passed', async (eventType, eventDate) => {
  const { id } = await createContactWithSync(uid, { ...mia, eventType, eventDate });
  // Occasion and day change in one save, so they have to be judged together. Afterwards the hire
  // date repeats yearly, whether the old occasion lay in the past or in the future.
  await updateContactWithSync(uid, id, { eventType: 'Hire date', eventDate: '2015-03-02' });
  const hireDate = [{ eventType: 'Hire date', recurrence: 'yearly' }];
  expect(await everything()).toMatchObject({ events: hireDate, reminders: hireDate });
});

test('a date that has passed is refused as a one-time one, not saved otherwise', async () => {
  const piano = { name: 'Piano', rawDate: '2020-05-12', recurrence: 'weekly' };
  // A past day is fine for a date that repeats weekly, as it still has days to come. Only making
  // it a one-time date leaves it without any.
  const { eventId: id } = await addEvent(uid, piano);
  const change = updateEvent(uid, { id, recurrence: 'one-time', isRecurring: false });
  await expect(change).rejects.toThrow('That date has passed');
});

// First changes that leave the occasion alone, which must keep the greeting, then a change to
// sympathy, which must remove it and keep it from coming back.
test('a text leaves the date when it is for another occasion', async () => {
  const greeting = 'Happy birthday, Grandpa!';
  const { eventId: id } = await addEvent(uid, {
    name: "Grandpa's birthday",
    rawDate: '1940-05-12',
    eventType: 'birthday',
    greeting,
  });
  await updateEvent(uid, { id, name: "Grandpa's 90th birthday", notes: 'Likes tea' });
  expect(await stored('reminders')).toMatchObject([{ greeting }]);
  // The old greeting is sent along with the new occasion, as if it had been left in the form. It
  // is dropped all the same.
  await updateEvent(uid, { id, eventType: 'sympathy', contactName: 'Grandma', greeting });
  await updateEventGreeting(uid, id, greeting); // The AI writer was slow.
  expect(await stored('reminders')).toMatchObject([{ greeting: null }]);
  expect(await stored('events')).toMatchObject([
    { greeting: null, messagesSince: expect.any(String) },
  ]);
});

// Goes through three cases in turn: a corrected name with a new occasion on the same day, then a
// new occasion on a new day, then a person with a wholly different name.
test('what was written and sent for a date stays until it is another date', async () => {
  const { eventId: id } = await createContactWithSync(uid, { ...mia, relationship: 'Partner' });
  const chosenMessage = { text: 'You are 40, Mia!', source: 'own' };
  const sends = { '2027-05-12': { status: 'sent' } };
  // Stores the message and the sent mail directly on the date. It is called again later, because
  // the change to another date clears both.
  const write = () => updateDoc(doc(db, 'events', id), { chosenMessage, sends });
  const nothing = { chosenMessage: null, sends: {} };

  await write();
  await updateEvent(uid, { id, contactName: 'Mai Stone' });
  // The day stays and neither occasion is one of loss, so the user's own words and the record of
  // what was sent remain. The name in them was corrected just before, from Mia to Mai.
  await updateEvent(uid, { id, eventType: 'Anniversary' });
  const corrected = { ...chosenMessage, text: 'You are 40, Mai!' };
  expect(await stored('events')).toMatchObject([{ chosenMessage: corrected, sends }]);
  // Day and occasion change together, which makes it another date: message and sends are cleared.
  // The user's own words are not lost but saved among their messages, marked as not sent.
  await updateEvent(uid, { id, eventType: 'Christmas', rawDate: '2027-12-24' });
  expect(await stored('events')).toMatchObject([nothing]);
  const [kept] = await storedDocuments(`users/${uid}/greetings`);
  expect(kept?.data).toMatchObject({ text: corrected.text, recipient: 'Mai Stone', sent: false });

  await write();
  // Eve is no slip of Mai, so the user's own text keeps its Mia. The new title must not change the
  // occasion either, and the contact keeps email, phone and relationship.
  await updateEvent(uid, { id, contactName: 'Eve', name: "Eve's ex-hospital friend" });
  expect(await everything()).toMatchObject({
    contacts: [
      { name: 'Eve', email: 'mia@example.org', phone: mia.phone, relationship: 'Partner' },
    ],
    events: [{ name: "Eve's ex-hospital friend", chosenMessage, sends }],
  });
});

// Some of these titles contain another name or hint at another occasion. A title alone must
// neither rename the person nor touch the occasion, the message or the sends.
test.each(["Tom's birthday", 'Sweet Sixteen', 'Brunch', "Jake's friend Emma", "Tom's wedding"])(
  'a date that is now called "%s" changes nothing else',
  async (name) => {
    const thomas = { ...mia, name: 'Thomas Green', relationship: 'Friend' };
    const alone = { name: "Thomas's birthday", eventType: 'Birthday', rawDate: '1960-05-13' };
    // One date has a person and the other stands alone with the same email address, so both ways
    // of renaming are covered.
    const ids = [
      (await createContactWithSync(uid, thomas)).eventId,
      (await addEvent(uid, { ...alone, contactEmail: thomas.email })).eventId,
    ];
    const chosenMessage = { text: 'See you on Sunday, Thomas!', source: 'own' };
    const sends = { '2027-05-12': { status: 'sent' } };
    for (const id of ids) await updateDoc(doc(db, 'events', id), { chosenMessage, sends });
    const { contacts, events } = await everything();
    for (const id of ids) await updateEvent(uid, { id, name });
    const updatedAt = expect.anything();
    // Everything stored before is expected again, apart from the new title and the times of the
    // change. A field that changes as a side effect fails here without being listed.
    expect(await everything()).toMatchObject({
      contacts: contacts.map((person) => ({ ...person, updatedAt, editedAt: updatedAt })),
      events: events.map((event) => ({ ...event, name, title: name, updatedAt })),
    });
  },
);

test('a name is corrected where a text addresses somebody, not in other words', async () => {
  // May is a name before the exclamation mark, at the end of a line and before the possessive, and
  // another word in front of "all". Only the three names may change.
  const greeting = "Happy birthday, May!\nMay all your wishes come true, May\nMay's friends";
  const may = { name: "May's birthday", eventType: 'Birthday', rawDate: '1960-05-12', greeting };
  const { eventId: id } = await addEvent(uid, may);
  const chosenMessage = { text: 'Will you come, Will? Yours, Ann', source: 'own' };
  await updateDoc(doc(db, 'events', id), { chosenMessage });
  await updateEvent(uid, { id, name: "Maya's birthday" });
  const corrected = "Happy birthday, Maya!\nMay all your wishes come true, Maya\nMaya's friends";
  expect(await stored('events')).toMatchObject([{ greeting: corrected, chosenMessage }]);
  // This title has no possessive and consists of the name alone, which must be recognised as well.
  await updateEvent(uid, { id, name: 'Robin' });
  const greetsRobin = { greeting: expect.stringContaining('Happy birthday, Robin!') };
  expect(await stored('events')).toMatchObject([greetsRobin]);
  await updateEvent(uid, { id, contactName: 'Will' });
  // The question mark after the second Will makes it look like a name, so a composed text would
  // now say William. The message is the user's own, though, and William is not a slip of Will.
  await updateEvent(uid, { id, contactName: 'William' });
  expect(await stored('events')).toMatchObject([{ chosenMessage }]);
});

// Only the contact name is edited here, and the title that contains it has to follow.
test("a person's new name stands in their date's title, too", async () => {
  const moms = { name: "Mom's birthday", contactName: 'Mom', contactEmail: 'mom@example.com' };
  const { eventId: id } = await addEvent(uid, { ...moms, rawDate: '1960-05-12' });
  await updateEvent(uid, { id, contactName: 'Mother' });
  const mothers = { ...moms, name: "Mother's birthday", contactName: 'Mother' };
  expect(await stored('events')).toMatchObject([mothers]);
});

// An anniversary repeats and a wedding happens once. In 1990 the day has passed, so the change
// would end the reminders and the yearly recurrence is kept; in 2090 it is still to come, and the
// wedding becomes a one-time date.
test.each([
  ['1990-05-12', 'yearly'],
  ['2090-05-12', 'one-time'],
])('an anniversary of %s that is changed to a wedding is %s', async (eventDate, recurrence) => {
  const anniversary = { eventDate, eventType: 'Anniversary' };
  // One person is changed alone and the other through the bulk edit, and both ways must come to
  // the same recurrence.
  const alone = await createContactWithSync(uid, { name: 'Mia', ...anniversary });
  const inBulk = await createContactWithSync(uid, { name: 'Leo', ...anniversary });
  await updateContactWithSync(uid, alone.id, { eventType: 'Wedding' });
  await bulkUpdateContactEventType(uid, [inBulk], 'Wedding');
  const wedding = { eventType: 'Wedding', recurrence };
  expect(await stored('reminders')).toMatchObject([wedding, wedding]);
});

test('two people who share a phone and a birthday stay editable', async () => {
  const { id, eventId } = await createContactWithSync(uid, mia);
  // The same phone, month and day as Mia, but another year, so he can be saved. From then on the
  // two would collide if every edit compared all their fields.
  const son = { name: 'Leo', eventDate: '2015-05-12', phone: mia.phone };
  await createContactWithSync(uid, son);
  const twin = { name: 'Eli', eventDate: '1991-05-12', email: 'eli@example.org' };
  await createContactWithSync(uid, twin);
  await updateEvent(uid, { id: eventId, notes: 'Likes coffee', reminderDays: [3] });
  // Name and email are new but match nobody on that day. The phone that is shared with Leo was not
  // edited and must not block the change.
  await updateContactWithSync(uid, id, { email: 'new@example.org', name: 'Mia Hill' });
  expect(await bulkShiftContactEventYear(uid, [{ id }])).toMatchObject({ updated: 1 });
  // Here the edited field itself matches somebody. For the email the message names the other
  // person and the way out, which is to leave it empty.
  for (const [change, why] of [
    [{ name: 'Leo' }, 'A person with the same name, email or phone already exists on this date.'],
    [
      { email: twin.email },
      'Eli already exists on this date with this email. Leave it empty to save Mia Hill.',
    ],
  ] as const) {
    await expect(updateContactWithSync(uid, id, change)).rejects.toThrow(why);
  }
  // The same collision while an address is added for a message has its own advice, since the
  // message can still be copied.
  await expect(saveOccasionRecipientEmail(uid, { contactId: id }, twin.email)).rejects.toThrow(
    'Eli already has this email on this date. Copy the message instead.',
  );
});

test("twins can't be saved with one address, but come back from the trash with it", async () => {
  // Takes the name out of the shared details, so each twin has to be given one.
  const { name: _, ...shared } = mia;
  const max = await createContactWithSync(uid, { ...shared, name: 'Max' });
  await expect(createContactWithSync(uid, { ...shared, name: 'Zoe' })).rejects.toThrow(
    'Max already exists on this date with this email and phone number. Leave them empty to save Zoe.',
  );
  await softDeleteContactWithSync(uid, max.id);
  // With Max in the trash the address is free, so Zoe can be saved. Max may still come back beside
  // her because their names differ, although email and phone are the same.
  await createContactWithSync(uid, { ...shared, name: 'Zoe' });
  await restoreContact(uid, max.id);
  expect(await stored('reminders')).toHaveLength(2);
});

test('a duplicate that was merged away comes back only if it is picked', async () => {
  const [kept, copy, ben] = await Promise.all(
    people(3).map((person) => createContactWithSync(uid, person)),
  );
  const ids = [kept, copy, ben].map((person) => person?.id ?? '');
  const [keptId = '', copyId = ''] = ids;
  // Merging by hand asks only for the same occasion, so people with different names can be merged,
  // too.
  await mergeContacts(uid, keptId, [copyId]);
  await bulkDeleteContacts(uid, ids);
  const restoreAll = () => restoreAllDeletedContacts(uid, ids, { exceptMerged: true });
  // All three are in the trash, but the copy got there through the merge and is skipped. The other
  // two come back.
  expect(await restoreAll()).toMatchObject({ restored: 2, skipped: 1 });
  // Picking the copy by itself restores it and ends its state as merged away. Put in the trash
  // again, it is an ordinary deleted person, and the next restore of all includes it.
  await restoreContact(uid, copyId);
  await softDeleteContactWithSync(uid, copyId);
  expect(await restoreAll()).toMatchObject({ restored: 1 });
});

test('neither the rest of an import nor a lost call goes to the user who logs in next', async () => {
  const first = uid;
  const { fetch } = globalThis;
  const calls = vi.spyOn(globalThis, 'fetch');
  // On the first request to create a contact another user signs up, and then the request fails as
  // if the connection had been lost. A retry after that would run under the new login.
  calls.mockImplementation(async (...request) => {
    if (!String(request[0]).endsWith('/createContact')) return fetch(...request);
    // Restored before signing up, so that everything from here on uses the real function and the
    // interruption happens only once.
    calls.mockRestore();
    await signUp();
    throw new TypeError('The connection was lost.');
  });
  await expect(createContactWithSync(first, mia)).rejects.toThrow();
  // Proves that the sign-up in the middle of the call really took place.
  expect(uid).not.toBe(first);
  // The rest of an import would still pass the first user's ID. It is refused, because somebody
  // else is logged in now.
  await expect(createContactWithSync(first, mia)).rejects.toThrow('log in');
  // Reads as the second user, who must not have received the person from either call.
  expect(await stored('contacts')).toEqual([]);
});
