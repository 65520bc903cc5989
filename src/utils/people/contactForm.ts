/** Offered on every person next to the user's own tags. */
export const PREDEFINED_TAGS = ['Family', 'Friends', 'Work', 'Neighbors', 'Other'] as const;

export type ContactForm = {
  name: string;
  email: string;
  phone: string;
  eventDate: string;
  eventType: string;
  notes: string;
  tags: string[];
  reminderDays: number[];
};

export const EMPTY_CONTACT_FORM: Readonly<ContactForm> = {
  name: '',
  email: '',
  phone: '',
  eventDate: '',
  eventType: 'Birthday',
  notes: '',
  tags: [],
  reminderDays: [1],
};
