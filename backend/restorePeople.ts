import { randomUUID } from 'node:crypto';
import { toMillis } from '#rules/civilDate.ts';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import type { Person } from '#rules/personData.ts';
import { isEntityId } from '#rules/textForms.ts';
import { isRecord, optionalText } from '#rules/untrusted.ts';
import { addDate } from './dates.ts';
import type { Documents } from './documents/documents.ts';
import type { Data } from './documents/plain.ts';
import { checkedPerson, findCopy } from './people.ts';
import { openSentMails } from './reminders/sentMails.ts';
import type { Services } from './services.ts';
import { findUnowned, joined, withDetailsOf } from './takeOver.ts';

/** The date that went to the trash with a person, with what they have changed there since. */
function trashedDate(contact: Data, userId: string, contactId: string, person: Person) {
  const before = isRecord(contact.trashedEvent) ? contact.trashedEvent : {};
  const names = {
    name: optionalText(before.name),
    contactName: optionalText(before.contactName),
    eventType: optionalText(before.eventType),
  };
  const said = buildContactEventPayload(userId, contactId, person, names);
  return { ...before, ...said, recurrence: optionalText(before.recurrence) };
}

/** The date's earlier ID if it is free, so that links in earlier e-mails keep working. */
function trashedDateId(documents: Documents, { userId, trashedEventId: id }: Data) {
  if (typeof id !== 'string' || !isEntityId(id) || documents.get(`events/${id}`)) return;
  const reminder = documents.get(`reminders/${id}`);
  return !reminder || reminder.userId === userId ? id : undefined;
}

/**
 * Brings people back from the trash in one batch, with their dates and reminders. Those who match
 * an active person stay there, and with `exceptMerged` also those who were merged into somebody.
 */
export function restorePeople(
  services: Pick<Services, 'database' | 'documents' | 'clock'>,
  userId: string,
  contactIds: readonly string[],
  { exceptMerged = false } = {},
) {
  const { documents, clock } = services;
  const now = new Date(clock());
  const batch = documents.batch();
  const restored = new Map<string, Person>();
  const duplicateIds: string[] = [];
  const joinedDates: { from: string; to: string }[] = [];
  for (const contactId of new Set(contactIds)) {
    const contact = documents.get(`contacts/${contactId}`);
    if (contact?.userId !== userId || contact.status !== 'deleted') continue;
    const person = checkedPerson(contact);
    const isMerged = documents.get(`contacts/${contact.mergedIntoContactId}`) !== undefined;
    const isLeftOut = exceptMerged && isMerged;
    if (isLeftOut || findCopy(documents, userId, person, restored.values())) {
      duplicateIds.push(contactId);
      continue;
    }
    restored.set(contactId, person);
    const gone = { trashedEvent: undefined, mergedIntoContactId: undefined };
    const state = { status: 'active', restoredAt: now, updatedAt: now, ...gone };
    const eventId = trashedDateId(documents, contact) ?? randomUUID();
    const trashed = trashedDate(contact, userId, contactId, person);
    // Their date may have been saved again meanwhile. One that stood beside them before stays there.
    const same = findUnowned(services, trashed);
    const isNew = (toMillis(same?.data.createdAt) ?? 0) > (toMillis(contact.deletedAt) ?? 0);
    const copy = isNew ? same : undefined;
    const known = copy ? withDetailsOf(copy, person) : person;
    const date = trashedDate(contact, userId, contactId, known);
    if (copy) joinedDates.push({ from: copy.id, to: eventId });
    const takenOver = copy && joined(documents, batch, { date, eventId, copy });
    batch.update(`contacts/${contactId}`, { ...(copy && known), ...state });
    addDate(batch, { ...date, ...takenOver }, { now, tags: person.tags, eventId });
  }
  batch.commit(() => {
    const sentMails = openSentMails(services);
    for (const { from, to } of joinedDates) sentMails.copy(from, to);
  });
  return { restoredIds: [...restored.keys()], duplicateIds };
}
