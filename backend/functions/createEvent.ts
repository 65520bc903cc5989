/*
 * Validates the typed fields, refuses a date that the user already has, and writes the date and
 * its reminder in one batch. The ID comes from the user and the idempotency key, so a retry finds
 * its own document.
 */
import { z } from 'zod';
import { dateDocument, validateDateData } from '#rules/dateData.ts';
import { titleOf } from '#rules/messages/readyOccasion.ts';
import { reminderTitle } from '#rules/reminderSubject.ts';
import { CallError, checked, cloudFunction, newId, signedIn } from '../callable.ts';
import { addDate, checkDate, findSameDates } from '../dates.ts';

/** The date's own fields are validated by `validateDateData`. */
const input = z.looseObject({
  idempotencyKey: z.string().optional(),
  serverCreatesReminder: z.boolean().optional(),
});

/** Saves a date that belongs to no person, with its reminder. */
export default cloudFunction('createEvent', input, ({ caller, data, ...services }) => {
  const { documents, clock } = services;
  const { uid: userId } = signedIn(caller);
  const eventId = newId(userId, data.idempotencyKey);
  // This has to come before the search for the same date, which would find the first try and
  // refuse the retry.
  if (documents.get(`events/${eventId}`)) return { eventId, reminderId: eventId };
  const date = { ...dateDocument(checked(() => validateDateData(data))), userId };
  if (!date.rawDate) throw new CallError('invalid-argument', 'Check the date.');
  checkDate(date, clock);
  const [same] = findSameDates(services, date);
  if (same) {
    // The date found may belong to a person, and is then named by its reminder's title.
    const isPersons = same.data.source === 'contact';
    const title = isPersons ? reminderTitle(same.data) : titleOf(same.data);
    throw new CallError('already-exists', `${title} is already saved.`);
  }
  const batch = documents.batch();
  const ids = addDate(batch, date, { now: new Date(clock()), eventId });
  batch.commit();
  return ids;
});
