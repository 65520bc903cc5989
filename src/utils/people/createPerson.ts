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
  // The live queries bring them from the server, which saves two requests.
  await Promise.all([events.arrival(userId, eventId), reminders.arrival(userId, reminderId)]);
  const readBack = (...path: [string, string]) => {
    const record = doc(db, ...path);
    return getDocFromCache(record).catch(() => getDoc(record));
  };
  const read = async () => {
    // A date that the person took over may be here already, as it was before.
    if ((await readBack('events', eventId)).get('contactId') !== contactId) {
      await changesArrived('events', eventId);
    }
    return Promise.all([readBack('events', eventId), readBack('reminders', reminderId)]);
  };
  const [event, reminder] = await read()
    .catch(read)
    .catch(read)
    .catch((cause) => {
      const message =
        'Your reminder was saved, but we could not verify its receipt. Please refresh before trying again.';
      throw Object.assign(new Error(message, { cause }), { code: 'created-but-unverified' });
    });
  const isLinked =
    event.get('userId') === userId &&
    event.get('contactId') === contactId &&
    event.get('rawDate') &&
    reminder.get('userId') === userId &&
    reminder.get('eventId') === eventId;
  if (isLinked) return;
  const found = { eventFound: event.exists(), reminderFound: reminder.exists() };
  const message = 'Your reminder was not fully saved. Please retry.';
  throw reported(message, 'verify_created_reminder', found);
}

function reported(message: string, step: string, extra?: Record<string, unknown>): Error {
  const error = new Error(message);
  reportError(error, { flow: 'save_date', step, force: true, extra });
  return error;
}
