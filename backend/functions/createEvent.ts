import { z } from 'zod';
import { rawDateKey } from '#rules/savedDay.ts';
import { CallError, cloudFunction, newId, signedIn } from '../callable.ts';
import { addDate, checkDate } from '../dates.ts';

const text = z.string().optional();

const input = z
  .object({
    name: text,
    title: text,
    eventType: text,
    type: text,
    date: text,
    rawDate: text,
    dateYearKnown: z.boolean().optional(),
    recurrence: text,
    reminderDays: z.array(z.number()).optional(),
    contactId: text,
    source: text,
    contactName: text,
    contactEmail: text,
    contactPhone: text,
    notes: text,
    greeting: z.string().nullable().default(null),
    greetingGenerated: z.string().nullable().default(null),
    serverCreatesReminder: z.boolean().optional(),
    idempotencyKey: text,
  })
  .catchall(z.json());

/** Saves a date that belongs to no person, including fields that only the web app knows. */
export default cloudFunction('createEvent', input, ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const { serverCreatesReminder, id, idempotencyKey, ...fields } = data;
  const eventId = newId(userId, idempotencyKey);
  if (documents.get(`events/${eventId}`)) return { eventId, reminderId: eventId };
  const date = { ...fields, userId };
  checkDate({ ...date, date: date.rawDate || date.date }, clock);
  if (!rawDateKey(date)) throw new CallError('invalid-argument', 'Check the date.');
  const batch = documents.batch();
  const ids = addDate(batch, date, { now: new Date(clock()), eventId });
  batch.commit();
  return ids;
});
