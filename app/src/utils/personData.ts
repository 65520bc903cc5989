import { dateKey, instantOf, isValidCivilDay, MONTH_NAMES } from './civilDate.ts';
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

/** Ways to write a day that leave no doubt. Slashes are American, dots European. */
const dayForms = [
  /^(?<year>\d{4,6})[-/.](?<month>\d\d?)[-/.](?<day>\d\d?)/,
  /^(?<year>\d{4})(?<month>\d\d)(?<day>\d\d)/,
  /^(?<month>\d\d?)\/(?<day>\d\d?)\/(?<year>\d+)/,
  /^(?<day>\d\d?)\. ?(?<month>\d\d?)\. ?(?<year>\d+)/,
  /^(?:[a-z]+,? )?(?<month>[a-z]{3,})\.? (?<day>\d\d?)(?:st|nd|rd|th)?,? (?<year>\d+)/i,
  /^(?:[a-z]+,? )?(?<day>\d\d?)(?:st|nd|rd|th|\.)?[ -](?<month>[a-z]{3,})[.,]?[ -](?<year>\d+)/i,
];

/** The day that a text names, not yet validated. Only a time may follow it. */
function namedDay(text: string) {
  const found = dayForms.map((form) => form.exec(text)).find(Boolean);
  if (!found || !/^(?:$|(?:T|,? +)\d\d?:)/.test(text.slice(found[0].length))) return;
  const { year = '', month = '', day } = found.groups ?? {};
  const named = MONTH_NAMES.findIndex((name) => name.toLowerCase().startsWith(month.toLowerCase()));
  if (named < 0 && !/\d/.test(month)) return;
  const hasFullYear = /^[1-9]\d{3,4}$/.test(year);
  return { year: Number(year), month: named + 1 || Number(month), day: Number(day), hasFullYear };
}

/** The instant stored for a person's date: 12:00 UTC of its day, unless a UTC time was given. */
export function parseContactDate(value: unknown): Date | null {
  const instant = instantOf(value);
  if (instant !== null) return new Date(instant);
  if (typeof value !== 'string') return null;
  const text = value.trim();
  // Not `new Date(text)`, which guesses: it reads "unknown 1" as January 1, 2001.
  const named = namedDay(text);
  if (!named?.hasFullYear || !isValidCivilDay(named)) return null;
  const exact = /T[\d:.]+Z$/.test(text) && Date.parse(text);
  return new Date(exact || Date.UTC(named.year, named.month - 1, named.day, 12));
}

/** The error for a date that can't be parsed. */
export function contactDateError(value: unknown): Error {
  const named = namedDay(String(value).trim());
  if (!named) return new Error('Check the date. Write it like 2027-06-12.');
  return new OccasionDateError(named.hasFullYear ? 'occasion_date_invalid' : 'occasion_date_year');
}
