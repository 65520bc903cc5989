/*
 * Checks the typed person and date, then writes all the linked documents in one batch, so that an
 * error before the commit leaves nothing half saved. A call repeated with its key gets the earlier
 * IDs back before the check for the same person, which would otherwise refuse the retry. If the
 * user already has a matching date that belongs to no person, that date is taken over instead of a
 * second one being added.
 */
import { z } from 'zod';
import { dateOfPerson } from '#rules/dateToSave.ts';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { CallError, cloudFunction, newId, signedIn } from '../callable.ts';
import { addDate, checkDate, yearlyIfPast } from '../dates.ts';
import { checkedPerson, findSamePerson } from '../people.ts';
import { restorePeople } from '../restorePeople.ts';
import { findUnowned, takeOver, withDetailsOf } from '../takeOver.ts';

/** The person's own fields are validated by `checkedPerson`. */
const input = z.looseObject({ idempotencyKey: z.string().optional() });

/** Saves a person, their date and its reminder: all three or nothing. */
export default cloudFunction('createContact', input, ({ caller, data, ...services }) => {
  const { documents, clock } = services;
  const { uid: userId } = signedIn(caller);
  const contactId = newId(userId, data.idempotencyKey);
  // Whoever was moved to the trash since the first try comes back as they are now.
  restorePeople(services, userId, [contactId]);
  if (documents.get(`contacts/${contactId}`)?.status === 'active') {
    // A newly added date shares the contact's ID, but one that was taken over may have another, so
    // the stored records are asked first.
    const [date] = documents.list('events', { userId, contactId });
    const eventId = date?.id ?? contactId;
    const [reminder] = documents.list('reminders', { userId, eventId });
    return { contactId, eventId, reminderId: reminder?.id ?? eventId };
  }
  const typed = checkedPerson(data);
  const same = findSamePerson(documents, userId, typed);
  if (same) throw new CallError('already-exists', same.refusal);
  checkDate(dateOfPerson(typed), clock);
  const date = yearlyIfPast(buildContactEventPayload(userId, contactId, typed), clock);
  const unowned = findUnowned(services, date);
  const person = unowned ? withDetailsOf(unowned, typed) : typed;
  const now = new Date(clock());
  // These fields are spread after the person's, so nothing typed can replace the owner or the
  // status.
  const state = { userId, status: 'active', createdAt: now, updatedAt: now };
  const batch = documents.batch().set(`contacts/${contactId}`, { ...person, ...state });
  const ids = unowned
    ? takeOver(documents, batch, unowned, {
        userId,
        contactId,
        person,
        recurrence: date.recurrence,
        now,
      })
    : addDate(batch, date, { now, tags: person.tags, eventId: contactId });
  batch.commit();
  return { contactId, ...ids };
});
