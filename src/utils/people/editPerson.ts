/*
 * Changes saved people and keeps their dates and reminders in step. A full edit reads the person,
 * merges the changes, checks for duplicates and an acceptable date, and then writes everything in
 * one batch; afterwards the backend fills in what is missing. Notes take a shorter way through the
 * same `write`, while gift ideas and pins touch only the person's document. An edit of someone in
 * the trash leaves out their dates and the backend's part.
 */
import {
  arrayRemove,
  arrayUnion,
  doc,
  serverTimestamp,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import { isValidContactEmail, normalizeContactEmail } from '#rules/contactEmail.ts';
import { contactDateKey } from '#rules/contactKeys.ts';
import type { DateFields } from '#rules/dateData.ts';
import { assertOccasionDate, dateOfPerson, validateOccasionDate } from '#rules/dateToSave.ts';
import { findDuplicate } from '#rules/duplicatePerson.ts';
import { normalizeRecurrence, resolveRecurrence } from '#rules/eventRecurrence.ts';
import { isOccasionDateError } from '#rules/occasionDateRule.ts';
import { type Person, type PersonInput, validateContactData } from '#rules/personData.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { changesOf } from '../edits.ts';
import { logCoverage, logDuplicateBlocked } from './engagement.ts';
import {
  changesArrived,
  type LinkedDate,
  readDates,
  readLinked,
  writeDate,
  writePerson,
} from './linked.ts';
import { type Contact, contacts, type GiftIdea } from './records.ts';
import { readContact, selectPeople } from './selection.ts';

/** Applies changes to a person. Omitted fields stay; an empty string clears a field. */
export const changedPerson = (contact: Contact, changes: PersonInput): Person =>
  validateContactData({ ...contact, ...changesOf(contact, changes) });

/** Changes a person, and their date and reminder with them. */
export async function updateContactWithSync(
  userId: string,
  contactId: string,
  changes: PersonInput,
  /** Changes to what only the date has, like how it repeats. */
  dateFields: DateFields = {},
) {
  const contact = await readContact(userId, contactId);
  const person = changedPerson(contact, changes);
  await refuseDuplicate(contact, person);
  const dates = await datesOf(contact);
  const isNewDate = contactDateKey(contact.eventDate) !== contactDateKey(person.eventDate);
  // An omitted recurrence is no change, and neither is one equal to what the date already resolves
  // to.
  const isNewRecurrence = dates.some(
    ({ date }) => dateFields.recurrence && dateFields.recurrence !== resolveRecurrence(date),
  );
  // Checked only if the day or the recurrence changes, so that a new name can still be saved for a
  // date that wouldn't be accepted today.
  if (isNewDate || isNewRecurrence) {
    // The first usable value wins: what this edit asks for, then what the dates have.
    const recurrences = [dateFields, ...dates.map(({ date }) => date)];
    const changed = {
      ...dateOfPerson(person),
      recurrence: recurrences.find(({ recurrence }) => normalizeRecurrence(recurrence))?.recurrence,
      dateYearKnown: contact.dateYearKnown,
    };
    // Throws before anything is written. The check after it runs with the person's own `eventType`
    // and doesn't throw; a refusal there makes the date yearly instead.
    assertOccasionDate(changed);
    // A day that has passed can only come back.
    const isOver = validateOccasionDate({ ...changed, eventType: person.eventType }) !== null;
    if (isOver) dateFields = { ...dateFields, recurrence: 'yearly' };
  }
  await write(contact, person, dates, dateFields);
  if (contact.status === 'active') {
    await replaceMissing(contactId, dates, isNewDate);
    logCoverage(userId, contactId, { before: contact, after: person, source: 'update_contact' });
  }
  return { id: contactId, ...person };
}

/**
 * Empty for anyone who isn't active, so that `write` gets no dates to change.
 */
async function datesOf({ userId, id, status }: Contact): Promise<LinkedDate[]> {
  return status === 'active' ? ((await readLinked(userId, [id])).get(id) ?? []) : [];
}

async function write(
  contact: Contact,
  person: Person,
  dates: LinkedDate[],
  dateFields?: DateFields,
) {
  // One batch, so that person, date and reminder change together or not at all.
  const batch = writeBatch(db);
  writePerson(batch, { contact, person, dates, dateFields });
  await batch.commit();
}

async function refuseDuplicate(before: Contact, person: Person) {
  const { userId } = before;
  const people = (await contacts.read(userId)).filter(({ status }) => status === 'active');
  const duplicate = findDuplicate(people, person, { before, nameDate: 'monthDay' });
  if (!duplicate) return;
  logDuplicateBlocked(userId, person, 'update_contact');
  const { refusal, found } = duplicate;
  // `saveOccasionRecipientEmail` relies on both: the code to recognise a duplicate, the holder to
  // name them.
  throw Object.assign(new Error(refusal), { code: 'already-exists', holder: found.name });
}

/** Has the backend recreate a person's date or reminder if it is missing. */
export async function replaceMissing(
  contactId: string,
  dates: LinkedDate[] = [],
  isNewDate = false,
) {
  // The length is checked first because `every` is true for an empty list, and a person without a
  // date needs the backend, too.
  if (dates.length > 0 && dates.every(({ reminders }) => reminders.length > 0)) return;
  try {
    await callCloud('ensureContactOccasion', { contactId });
    await changesArrived('contacts', contactId);
  } catch (error) {
    // A past date gets no new reminder; that is no reason to reject other changes.
    if (isNewDate || !isOccasionDateError(error)) throw error;
  }
}

/** Saves the recipient's e-mail address for a date, and returns it as stored. */
export async function saveOccasionRecipientEmail(
  userId: string,
  { eventId, contactId }: { eventId?: string; contactId?: string },
  typed: string,
): Promise<string> {
  const email = normalizeContactEmail(typed);
  if (!isValidContactEmail(email)) throw new Error('Invalid email format');
  // Goes through the person, so that the address reaches their date and reminder, too, and the
  // duplicate check applies. Without a person only the date is written.
  if (contactId) {
    await updateContactWithSync(userId, contactId, { email }).catch((error) => {
      if (error.code !== 'already-exists') throw error;
      throw new Error(
        `${error.holder} already has this email on this date. Copy the message instead.`,
      );
    });
    return email;
  }
  if (!eventId) throw new Error('Invalid eventId');
  const [linked] = await readDates(userId, ({ id }) => id === eventId);
  if (!linked) throw new Error('This date could not be found. Refresh the page and try again.');
  const batch = writeBatch(db);
  writeDate(batch, linked, { contactEmail: email });
  await batch.commit();
  return email;
}

/** Saves a person's notes. Returns false if the person no longer exists. */
export async function saveContactNotes(
  userId: string,
  contactId: string,
  notes: string,
): Promise<boolean> {
  const [contact] = await selectPeople(userId, [contactId]);
  if (!contact) return false;
  await write(contact, changedPerson(contact, { notes: notes.trim() }), await datesOf(contact));
  return true;
}

type IdeaChange = { remove?: GiftIdea; add?: GiftIdea };

/** Changes single gift ideas, so that others can be added on another device at the same time. */
export async function updateContactGiftIdeas(
  userId: string,
  contactId: string,
  { remove, add }: IdeaChange,
) {
  await readContact(userId, contactId);
  const contact = doc(db, 'contacts', contactId);
  const now = serverTimestamp();
  const batch = writeBatch(db);
  if (remove) {
    // It may have been ticked or unticked elsewhere.
    const versions = [true, false].map((bought) => ({ ...remove, bought }));
    // `arrayRemove` takes out only elements that are equal in all fields, so both versions are
    // given; one that isn't there is ignored.
    batch.update(contact, { giftIdeas: arrayRemove(...versions) });
  }
  // Comes after the removal, in an update of its own: to tick an idea, both versions go and then
  // the ticked one is added. The other way round it would be removed again.
  if (add) batch.update(contact, { giftIdeas: arrayUnion(add) });
  batch.update(contact, { updatedAt: now, editedAt: now });
  await batch.commit();
  return { id: contactId };
}

/**
 * `pinChangedAt` is set on unpinning, too, when `pinnedAt` becomes null, so the time of the last
 * change isn't lost.
 */
export function pinFields(pinned: boolean) {
  const now = serverTimestamp();
  return { pinned, pinnedAt: pinned ? now : null, pinChangedAt: now, updatedAt: now };
}

export async function toggleContactPinned(userId: string, contactId: string, pinned: boolean) {
  const { status } = await readContact(userId, contactId);
  if (status === 'deleted')
    throw new Error('Restore this person from the trash before pinning them.');
  await updateDoc(doc(db, 'contacts', contactId), pinFields(pinned));
  return { id: contactId, pinned };
}
