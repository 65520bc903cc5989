import {
  findSameOccasion,
  keepStoredOccasionName,
  OCCASION_OPTIONS,
} from '#rules/occasionOptions.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { editedFields } from '../edits.ts';
import type { Contact } from './records.ts';

/** Offered on every person next to the user's own tags. */
export const PREDEFINED_TAGS = ['Family', 'Friends', 'Work', 'Neighbors', 'Other'] as const;

/** The values of the person forms. */
export type ContactFormValues = {
  name: string;
  email: string;
  phone: string;
  /** A day, or empty. */
  eventDate: string;
  /** The stored name of an occasion, or `CUSTOM_OCCASION`. */
  eventType: string;
  customEventType: string;
  notes: string;
  tags: string[];
  reminderDays: number[];
};

/** Chosen where the user names the occasion themselves. */
export const CUSTOM_OCCASION = 'Custom';

export const EMPTY_CONTACT_FORM: Readonly<ContactFormValues> = {
  name: '',
  email: '',
  phone: '',
  eventDate: '',
  eventType: 'Birthday',
  customEventType: '',
  notes: '',
  tags: [],
  reminderDays: [1],
};

const occasionNames = OCCASION_OPTIONS.map(({ storedName }) => storedName);

export function contactToFormValues(contact: Partial<Contact>): ContactFormValues {
  const occasion = contact.eventType?.trim() || EMPTY_CONTACT_FORM.eventType;
  const offered = findSameOccasion(occasion, occasionNames);
  return {
    name: contact.name ?? '',
    email: contact.email ?? '',
    phone: contact.phone ?? '',
    eventDate: rawDateKey({ eventDate: contact.eventDate }) ?? '',
    eventType: offered ?? CUSTOM_OCCASION,
    customEventType: offered ? '' : occasion,
    notes: contact.notes ?? '',
    tags: contact.tags ?? [],
    reminderDays: contact.reminderDays ?? EMPTY_CONTACT_FORM.reminderDays,
  };
}

/** The fields of a saved person that the form changes. */
export const contactChanges = (values: ContactFormValues, stored: Contact) =>
  editedFields(
    stored,
    formToContact(contactToFormValues(stored), stored),
    formToContact(values, stored),
  );

/** Converts form values to a contact. An unchanged occasion keeps its stored spelling. */
export function formToContact(values: ContactFormValues, stored?: Pick<Contact, 'eventType'>) {
  const { name, email, phone, notes, eventDate, tags, reminderDays } = values;
  return {
    name: name.trim(),
    email: email.trim(),
    phone: phone.trim(),
    notes: notes.trim(),
    eventType:
      values.eventType === CUSTOM_OCCASION
        ? values.customEventType.trim()
        : keepStoredOccasionName(values.eventType, stored?.eventType),
    eventDate,
    tags,
    reminderDays,
  };
}
