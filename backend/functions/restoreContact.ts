import { buildContactEventPayload } from '../../app/src/utils/linkedRecords.ts';
import { addDate, checkedPerson, findSamePerson } from '../dates.ts';
import { CallError, type CloudFunction, signedIn } from '../functions.ts';

/** Brings a person back from the trash, with their date and its reminder. */
const restoreContact: CloudFunction = ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const contactId = String(data.contactId);
  const contact = documents.get(`contacts/${contactId}`);
  if (contact?.userId !== userId) throw new CallError('not-found', 'There is no such person.');
  if (contact.status !== 'deleted') return { alreadyActive: true };
  const person = checkedPerson(contact);
  if (findSamePerson(documents, userId, person, 'monthDay')) {
    throw new CallError('already-exists', 'A matching active contact already exists.');
  }
  const now = new Date(clock());
  const batch = documents.batch();
  batch.update(`contacts/${contactId}`, { status: 'active', restoredAt: now, updatedAt: now });
  // Mails that were sent before lead to the date by its identifier.
  const before = contact.trashedEventId;
  const eventId =
    typeof before === 'string' && !documents.get(`events/${before}`) ? before : undefined;
  const date = buildContactEventPayload(userId, contactId, person);
  addDate(batch, date, { now, tags: person.tags, eventId });
  batch.commit();
  return { alreadyActive: false };
};

export default restoreContact;
