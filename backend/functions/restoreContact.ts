import { z } from 'zod';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { isEntityId } from '#rules/textForms.ts';
import { isRecord, optionalText } from '#rules/untrusted.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { addDate } from '../dates.ts';
import { checkedPerson, findSamePerson } from '../people.ts';

const input = z.object({ contactId: z.string() });

/** Brings a person back from the trash, with their date and its reminder. */
export default cloudFunction('restoreContact', input, ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const { contactId } = data;
  const contact = documents.get(`contacts/${contactId}`);
  if (contact?.userId !== userId) throw new CallError('not-found', 'There is no such person.');
  if (contact.status !== 'deleted') return { alreadyActive: true };
  const person = checkedPerson(contact);
  if (findSamePerson(documents, userId, person, 'monthDay')) {
    throw new CallError('already-exists', 'A matching active contact already exists.');
  }
  const now = new Date(clock());
  const batch = documents.batch();
  const state = { status: 'active', restoredAt: now, updatedAt: now, trashedEvent: undefined };
  batch.update(`contacts/${contactId}`, state);
  // Reuse the date's ID, so that links in earlier e-mails keep working.
  const { trashedEventId, trashedEvent } = contact;
  const isFree = (id: string) =>
    isEntityId(id) &&
    !documents.get(`events/${id}`) &&
    (documents.get(`reminders/${id}`) ?? contact).userId === userId;
  const eventId =
    typeof trashedEventId === 'string' && isFree(trashedEventId) ? trashedEventId : undefined;
  const before = isRecord(trashedEvent) ? trashedEvent : {};
  const names = { name: optionalText(before.name), contactName: optionalText(before.contactName) };
  const said = buildContactEventPayload(userId, contactId, person, names);
  const date = { ...before, ...said, recurrence: optionalText(before.recurrence) };
  addDate(batch, date, { now, tags: person.tags, eventId });
  batch.commit();
  return { alreadyActive: false };
});
