/*
 * Saves a person in one backend call and doesn't report success before their date and reminder
 * have been read back. Input is checked on the client first, the answer must name all three
 * records, and the read-back must show them linked to each other and to the user. Only then does a
 * repeated save add what was typed since the first try, and only after that is the new person
 * logged.
 */
import { doc, getDoc, getDocFromCache } from 'firebase/firestore';
import { assertOccasionDate, dateOfPerson } from '#rules/dateToSave.ts';
import { type PersonInput, validateContactData } from '#rules/personData.ts';
import { track } from '../analytics/track.ts';
import { assertSignedIn } from '../cloud/assertSignedIn.ts';
import { type Creation, createOnce } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { reportError } from '../cloud/reportError.ts';
import { typedSince } from '../edits.ts';
import { updateContactWithSync } from './editPerson.ts';
import { logDuplicateBlocked, logNewContact } from './engagement.ts';
import { changesArrived } from './linked.ts';
import { events, reminders } from './records.ts';
import { readContact } from './selection.ts';

/**
 * Saves a new person with their date and its reminder. An earlier try from the same form may have
 * saved them already, as the form was then.
 */
export async function createContactWithSync(
  userId: string,
  input: PersonInput,
  creation?: Creation,
) {
  if (!userId) throw new Error('Invalid userId');
  assertSignedIn(userId);
  const person = validateContactData(input);
  assertOccasionDate(dateOfPerson(person));
  const answer = await createOnce('createContact', person, { creation }).catch((error) => {
    // Only a duplicate is logged; the caller gets the error in any case.
    if (cloudError(error).code === 'already-exists')
      logDuplicateBlocked(userId, person, 'create_contact');
    throw error;
  });
  const { contactId, eventId, reminderId } = answer ?? {};
  if (!contactId || !eventId || !reminderId) {
    throw reported(
      'Tivalune could not confirm the save. Refresh the page to check it, then try again.',
      'createContact_response',
    );
  }
  await verifyCreated(userId, { contactId, eventId, reminderId });
  // With one try the backend has saved this very form. With more it may have kept an earlier one,
  // so the stored person is compared with the tries: after '' and then 'Tea', only the notes are
  // written. The wait comes first, since an outdated copy would give wrong differences.
  if (creation && creation.tries.length > 1) {
    await changesArrived('contacts', contactId);
    const typed = typedSince(await readContact(userId, contactId), creation.tries);
    if (Object.keys(typed).length > 0) await updateContactWithSync(userId, contactId, typed);
  }
  logNewContact(userId, contactId, person);
  track('contact_added', { source: 'manual' });
  return { id: contactId, eventId, reminderId, ...person };
}

type CreatedIds = { contactId: string; eventId: string; reminderId: string };

/** Reads the new records back, so that the user never relies on a reminder that wasn't saved. */
async function verifyCreated(userId: string, { contactId, eventId, reminderId }: CreatedIds) {
  const readWith = (read: typeof getDoc) =>
    Promise.all([read(doc(db, 'events', eventId)), read(doc(db, 'reminders', reminderId))]);
  const areLinked = ([event, reminder]: Awaited<ReturnType<typeof readWith>>) =>
    event.get('userId') === userId &&
    event.get('contactId') === contactId &&
    event.get('rawDate') &&
    reminder.get('userId') === userId &&
    reminder.get('eventId') === eventId;

  // The live queries bring them from the server, which saves two requests.
  await Promise.all([events.arrival(userId, eventId), reminders.arrival(userId, reminderId)]);
  // A record that isn't in the cache makes the read fail, which counts as no answer and leads on
  // to the server.
  const cached = await readWith(getDocFromCache).catch(() => null);
  // A date that the person took over may be here as it was before.
  if (cached && areLinked(cached)) return;
  const read = () => readWith(getDoc);
  // Up to three reads. If the last one fails too, the backend has still confirmed the save, so the
  // error has a code of its own that callers can tell from a failed save.
  const found = await read()
    .catch(read)
    .catch(read)
    .catch((cause) => {
      const message =
        'Your reminder was saved, but we could not verify its receipt. Please refresh before trying again.';
      throw Object.assign(new Error(message, { cause }), { code: 'created-but-unverified' });
    });
  if (areLinked(found)) return;
  const [event, reminder] = found;
  const extra = { eventFound: event.exists(), reminderFound: reminder.exists() };
  const message = 'Your reminder was not fully saved. Please retry.';
  throw reported(message, 'verify_created_reminder', extra);
}

/**
 * Returns the error instead of throwing it, so that `throw` stands at the call and TypeScript
 * knows that the ids are set after it.
 */
function reported(message: string, step: string, extra?: Record<string, unknown>): Error {
  const error = new Error(message);
  reportError(error, { flow: 'save_date', step, force: true, extra });
  return error;
}
