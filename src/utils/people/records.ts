import type { SavedEvent } from '#rules/dateData.ts';
import { eventIdsOfReminder } from '#rules/linkedRecords.ts';
import type { PersonFields } from '#rules/personData.ts';
import { ownRecords } from '../cloud/ownRecords.ts';

export type GiftIdea = { text: string; bought: boolean; addedAt: string };

/** A person with one occasion. Times are ISO strings, null until the server has set them. */
export type Contact = Partial<Omit<PersonFields, 'name' | 'eventDate' | 'eventType'>> & {
  id: string;
  userId: string;
  name: string;
  eventDate: string;
  eventType: string;
  giftIdeas?: GiftIdea[];
  /** In the trash people are "deleted". */
  status: 'active' | 'deleted';
  pinned?: boolean;
  pinnedAt?: string | null;
  pinChangedAt?: string | null;
  createdAt?: string | null;
  updatedAt?: string | null;
  editedAt?: string | null;
  deletedAt?: string | null;
  restoredAt?: string | null;
  /** The date that went to the trash with the person, and returns with them. */
  trashedEventId?: string;
  trashedEvent?: Omit<SavedEvent, 'id'>;
  mergedAt?: string | null;
  mergedFromContactIds?: string[];
  mergedIntoContactId?: string;
  dateYearKnown?: boolean;
  /** On the People screen: how the person's date repeats, which the date itself stores. */
  recurrence?: string;
};

export type Reminder = {
  id: string;
  userId: string;
  eventId?: string;
  reminderId?: string;
  reminderDays?: number[];
  tags?: string[];
  reminderSent?: boolean;
  reminderSentAt?: string | null;
  lastReminderSentAt?: string | null;
  sentAt?: string | null;
  /** The dates that it can belong to; see `eventIdsOfReminder`. */
  eventIds: ReadonlySet<string>;
};

export const contacts = ownRecords<Contact>('contacts', (id, fields) => ({
  ...fields,
  id,
  userId: fields.userId,
  name: fields.name ?? '',
  eventDate: fields.eventDate ?? '',
  eventType: fields.eventType || 'Birthday',
  status: fields.status,
}));

export const events = ownRecords<SavedEvent>('events', (id, fields) => ({
  ...fields,
  id,
  userId: fields.userId,
}));

export const reminders = ownRecords<Reminder>('reminders', (id, fields) => ({
  ...fields,
  id,
  userId: fields.userId,
  eventIds: eventIdsOfReminder(id, fields),
}));

/** With people and reminders cached too, edits need no read before they write, and work offline. */
export function preloadForEdits(uid: string) {
  contacts.preload(uid);
  reminders.preload(uid);
}
