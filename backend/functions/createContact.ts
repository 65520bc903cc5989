import { z } from 'zod';
import { dateOfPerson } from '#rules/dateToSave.ts';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { CallError, cloudFunction, newId, signedIn } from '../callable.ts';
import { addDate, checkDate, isValidDate } from '../dates.ts';
import { checkedPerson, findSamePerson } from '../people.ts';

/** The person's own fields are validated by `checkedPerson`. */
const input = z.looseObject({ idempotencyKey: z.string().optional() });

/** Saves a person, their date and its reminder: all three or nothing. */
export default cloudFunction('createContact', input, ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const id = newId(userId, data.idempotencyKey);
  const ids = { contactId: id, eventId: id, reminderId: id };
  if (documents.get(`contacts/${id}`)?.status === 'active') return ids;
  const person = checkedPerson(data);
  checkDate(dateOfPerson(person), clock);
  const same = findSamePerson(documents, userId, person);
  if (same) throw new CallError('already-exists', same.refusal);
  const now = new Date(clock());
  const state = { userId, status: 'active', createdAt: now, updatedAt: now };
  const batch = documents.batch().set(`contacts/${id}`, { ...person, ...state });
  const date = buildContactEventPayload(userId, id, person);
  // "Mom and Dad's wedding" of 1985, left at Birthday: a day that has passed can only come back.
  const isOver = !isValidDate({ ...date, date: date.rawDate }, clock);
  const saved = { ...date, ...(isOver && { recurrence: 'yearly' }) };
  addDate(batch, saved, { now, tags: person.tags, eventId: id });
  batch.commit();
  return ids;
});
