import { dateKey, instantOf, isValidCivilDay, parseCivilDate } from './civilDate.ts';
import { isValidContactEmail, normalizeContactEmail } from './contactEmail.ts';
import { contactNameKey, contactPhoneKey } from './contactKeys.ts';
import { OccasionDateError } from './occasionDateRule.ts';

/** Unvalidated input about a person, from a form, a file or a cloud function call. */
export type PersonInput = {
  name?: unknown;
  eventDate?: unknown;
  eventType?: unknown;
  notes?: unknown;
  email?: unknown;
  phone?: unknown;
  tags?: unknown;
  reminderDays?: unknown;
  relationship?: unknown;
};

/** A person's data as stored, with the keys used to query for duplicates. */
export type Person = ReturnType<typeof validateContactData>;

const filled = (value: unknown): string | undefined =>
  typeof value === 'string' && value.trim() ? value.trim() : undefined;

const isText = (value: unknown) => typeof value === 'string';
const isNumber = (value: unknown) => typeof value === 'number';

export function validateContactData(input: PersonInput) {
  const { name, eventDate, eventType, notes, email, phone, tags, reminderDays } = input;
  if (typeof name !== 'string' || !name) throw new Error('Missing required field: name');
  if (!eventDate) throw new Error('Missing required field: eventDate');
  if (email && !(typeof email === 'string' && isValidContactEmail(email))) {
    throw new Error('Invalid email format');
  }
  const date = contactDate(eventDate);
  const number = filled(phone);
  return {
    name,
    eventDate: date,
    eventType: typeof eventType === 'string' && eventType ? eventType : undefined,
    notes: typeof notes === 'string' && notes ? notes : undefined,
    email: normalizeContactEmail(filled(email)) || undefined,
    phone: number,
    tags: Array.isArray(tags) ? tags.filter(isText) : undefined,
    reminderDays: Array.isArray(reminderDays) ? reminderDays.filter(isNumber) : undefined,
    relationship: filled(input.relationship)?.slice(0, 80),
    nameKey: contactNameKey(name),
    phoneKey: contactPhoneKey(number),
    eventDateKey: dateKey(date.getTime()).slice(5),
  };
}

function contactDate(value: unknown): Date {
  const date = parseContactDate(value);
  if (date) return date;
  if (typeof value === 'string' || value instanceof Date) throw contactDateError(value);
  throw new Error('eventDate must be a date, an ISO date text or a stored time.');
}

/** The instant stored for a person's date: 12:00 UTC of its day, unless a time was given. */
export function parseContactDate(value: unknown): Date | null {
  const instant = instantOf(value);
  if (instant !== null) return new Date(instant);
  if (typeof value !== 'string') return null;
  const text = value.trim();
  const [, year, month, day] = /^(\d{4,6})-(\d\d?)-(\d\d?)(?:$|[T\s])/.exec(text) ?? [];
  const named = { year: Number(year), month: Number(month), day: Number(day) };
  if (year && !isValidCivilDay(named)) return null;
  const noon = /^\d{4}-\d\d-\d\d$/.test(text) && parseCivilDate(text);
  if (noon) return new Date(noon);

  const read = new Date(text);
  if (Number.isNaN(read.getTime())) return null;
  // February 30 would otherwise become a day in March.
  const typed = /^(\d\d?)\/(\d\d?)\/(?:\d\d|\d{4})$/.exec(text);
  if (typed && (Number(typed[1]) !== read.getMonth() + 1 || Number(typed[2]) !== read.getDate())) {
    return null;
  }
  if (/T\d\d:/.test(text)) return read;
  return new Date(Date.UTC(read.getFullYear(), read.getMonth(), read.getDate(), 12));
}

/** The error message for a date that can't be parsed. */
export function contactDateError(value: unknown): Error {
  return /^\s*\d{1,6}[-/.]\d{1,2}[-/.]\d{1,6}/.test(String(value))
    ? new OccasionDateError('occasion_date_invalid')
    : new Error('Check the date. Write it like 2027-06-12.');
}
