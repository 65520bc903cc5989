import { buildContactEventPayload, eventIdsOfReminder } from '#rules/linkedRecords.ts';
import { CallError, type CloudFunction, signedIn } from '../callable.ts';
import { addDate, addReminder, checkDate, checkedPerson, text } from '../dates.ts';

/** Gives a person the date or the reminder that they lack. */
const ensureContactOccasion: CloudFunction = ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const contactId = String(data.contactId);
  const contact = documents.get(`contacts/${contactId}`);
  if (contact?.userId !== userId || contact.status === 'deleted') {
    throw new CallError('not-found', 'There is no such person.');
  }
  const person = checkedPerson(contact);
  const said = buildContactEventPayload(userId, contactId, person);
  const dates = documents.list('events', { userId, contactId, source: 'contact' });
  const now = new Date(clock());
  const batch = documents.batch();
  if (dates.length === 0) {
    checkDate({ date: person.eventDate, eventType: person.eventType }, clock);
    addDate(batch, said, { now, tags: person.tags });
  }
  const reminded = new Set(
    documents.list('reminders', { userId }).flatMap(({ id, data }) => [
      ...eventIdsOfReminder(id, {
        eventId: text(data.eventId),
        reminderId: text(data.reminderId),
        id: text(data.id),
      }),
    ]),
  );
  for (const { id, data } of dates.filter(({ id }) => !reminded.has(id))) {
    const recurrence = text(data.recurrence);
    checkDate({ date: person.eventDate, eventType: person.eventType, recurrence }, clock);
    addReminder(batch, id, { ...said, recurrence }, { now, tags: person.tags });
  }
  batch.commit();
  return {};
};

export default ensureContactOccasion;
