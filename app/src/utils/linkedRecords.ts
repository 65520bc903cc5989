import { contactDateKey } from './contactKeys.ts';
import { formatDateKey } from './dateLabels.ts';
import { resolveRecurrence } from './eventRecurrence.ts';
import { rawDateKey } from './occasionDates.ts';
import type { Person } from './personData.ts';

/** What a date says of its occasion. Dates of people take it from their person. */
export type DateRecord = {
  userId: string;
  name?: string;
  title?: string;
  eventType?: string;
  type?: string;
  /** ISO text, or in other documents a label: only `rawDate` can be relied on. */
  date?: string;
  rawDate?: string;
  recurrence?: string | null;
  reminderDays?: number[];
  contactId?: string;
  source?: string;
  contactName?: string | null;
  contactEmail?: string | null;
  contactPhone?: string | null;
  notes?: string;
  greeting?: string | null;
  greetingGenerated?: Date | string | null;
};

/** A person who was never asked is reminded of the day before. */
const usualReminderDays = [1];

/** What a person says in their date. One with a name of its own, like "Mom's 60th", keeps it. */
export function buildContactEventPayload(
  userId: string,
  contactId: string,
  person: Person,
  stored: Pick<DateRecord, 'name' | 'title' | 'contactName'> = {},
) {
  const { eventDate, eventType = 'Birthday', email = null, phone = null } = person;
  const hasOwnName = stored.contactName && stored.name !== stored.contactName;
  const name = (hasOwnName && stored.name) || person.name;
  return {
    userId,
    contactId,
    source: 'contact',
    name,
    title: name,
    contactName: person.name,
    eventType,
    type: eventType,
    date: formatDateKey(contactDateKey(eventDate), 'long'),
    rawDate: eventDate.toISOString(),
    contactEmail: email,
    contactPhone: phone,
    notes: person.notes ?? '',
    ...(person.reminderDays && { reminderDays: person.reminderDays }),
  };
}

/** What a date says in its reminder, from which the mails are sent. */
export function buildReminderPayload(eventId: string, date: DateRecord, tags: string[] = []) {
  const type = date.eventType || date.type || 'general';
  const name = date.name || date.title || 'Untitled date';
  const day = rawDateKey(date);
  return {
    userId: date.userId,
    eventId,
    title: date.title || name,
    type,
    eventType: type,
    recurrence: resolveRecurrence(type, date.recurrence),
    eventDate: day ? new Date(`${day}T12:00:00Z`) : undefined,
    reminderDays: date.reminderDays ?? usualReminderDays,
    contactName: date.contactName || 'Unknown Contact',
    contactEmail: date.contactEmail ?? null,
    contactPhone: date.contactPhone ?? null,
    notes: date.notes ?? '',
    greeting: date.greeting ?? null,
    greetingGenerated: date.greetingGenerated ?? null,
    tags,
  };
}

type ReminderLinks = { eventId?: string; reminderId?: string; id?: string };

/**
 * The dates that a reminder can belong to. Older ones name theirs only at the end of their own
 * identifier, after an underscore.
 */
export function eventIdsOfReminder(documentId: string, { eventId, reminderId, id }: ReminderLinks) {
  const endings = [documentId, id ?? ''].flatMap((text) =>
    text
      .split('_')
      .slice(1)
      .map((_, index, parts) => parts.slice(index).join('_')),
  );
  return new Set([eventId ?? '', reminderId ?? '', ...endings]);
}
