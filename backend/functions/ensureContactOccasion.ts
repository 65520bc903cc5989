/*
 * Compares a person with their stored dates and reminders, and adds what is missing in one batch.
 * With no date, a new one is built from the person's own fields; with dates, each that no reminder
 * points to gets one. A second call finds the records of the first and adds nothing.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { buildContactEventPayload, eventIdsOfReminder } from '#rules/linkedRecords.ts';
import { optionalText } from '#rules/untrusted.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { addDate, addReminder, checkDate, yearlyIfPast } from '../dates.ts';
import { checkedPerson } from '../people.ts';

const input = z.object({ contactId: z.string() });

/** Recreates a person's date or reminder if it is missing. */
export default cloudFunction(
  'ensureContactOccasion',
  input,
  ({ caller, data, documents, clock }) => {
    const { uid: userId } = signedIn(caller);
    const { contactId } = data;
    const contact = documents.get(`contacts/${contactId}`);
    // Someone else's person, a trashed one and an unknown ID all get the same answer, so a caller
    // can't tell whether an ID exists.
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
      addDate(batch, yearlyIfPast(said, clock), { now, tags: person.tags });
    }
    // A reminder may name its date in several fields or by its own ID, so the IDs from all of them
    // are collected.
    const reminded = new Set(
      documents.list('reminders', { userId }).flatMap(({ id, data }) => [
        ...eventIdsOfReminder(id, {
          eventId: optionalText(data.eventId),
          reminderId: optionalText(data.reminderId),
          id: optionalText(data.id),
        }),
      ]),
    );
    for (const { id, data } of dates.filter(({ id }) => !reminded.has(id))) {
      // The stored date's recurrence replaces the one derived from the person, so that the
      // reminder repeats as its date does.
      const recurrence = optionalText(data.recurrence);
      checkDate({ date: person.eventDate, eventType: person.eventType, recurrence }, clock);
      // Clients choose a date's ID, so it may be that of somebody else's reminder.
      const reminderId = documents.get(`reminders/${id}`) ? randomUUID() : id;
      addReminder(batch, id, { ...said, recurrence }, { now, tags: person.tags, id: reminderId });
    }
    batch.commit();
    return {};
  },
);
