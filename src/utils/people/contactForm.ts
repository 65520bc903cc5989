import {
  findSameOccasion,
  keepStoredOccasionName,
  OCCASION_OPTIONS,
} from '#rules/occasionOptions.ts';
import type { PersonFields } from '#rules/personData.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { editedFields } from '../edits.ts';
import type { Contact } from './records.ts';

/** Offered on every person next to the user's own tags. */
export const PREDEFINED_TAGS = ['Family', 'Friends', 'Work', 'Neighbors', 'Other'] as const;

type Shown = Omit<PersonFields, 'eventDate' | 'relationship'>;

/** The values of the person forms; none is undefined. */
export type ContactFormValues = { [Name in keyof Shown]: NonNullable<Shown[Name]> } & {
  /** A day, or empty. */
  eventDate: string;
  /** Filled in if `eventType` is `CUSTOM_OCCASION`. */
  customEventType: string;
};

/** Chosen where the user names the occasion themselves. */
export const CUSTOM_OCCASION = 'Custom';

const occasionNames = OCCASION_OPTIONS.map(({ storedName }) => storedName);

export function contactToFormValues(contact: Partial<Contact>): ContactFormValues {
  const occasion = contact.eventType?.trim() || 'Birthday';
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
    reminderDays: contact.reminderDays ?? [1],
  };
}

export const EMPTY_CONTACT_FORM: Readonly<ContactFormValues> = contactToFormValues({});

/** The fields of a saved person that the form changes. */
export const contactChanges = (values: ContactFormValues, stored: Contact) =>
  editedFields(
    stored,
    formToContact(contactToFormValues(stored), stored),
    formToContact(values, stored),
  );

/** Converts form values to a contact. An unchanged occasion keeps its stored spelling. */
export function formToContact(
  { customEventType, ...values }: ContactFormValues,
  stored?: Pick<Contact, 'eventType'>,
) {
  const { name, email, phone, notes, eventType } = values;
  return {
    ...values,
    name: name.trim(),
    email: email.trim(),
    phone: phone.trim(),
    notes: notes.trim(),
    eventType:
      eventType === CUSTOM_OCCASION
        ? customEventType.trim()
        : keepStoredOccasionName(eventType, stored?.eventType),
  };
}
