import { dateKey, instantOf, isValidCivilDay, MONTH_NAMES } from './civilDate.ts';
import { isValidContactEmail, normalizeContactEmail } from './contactEmail.ts';
import { contactNameKey, contactPhoneKey } from './contactKeys.ts';
import { OccasionDateError } from './occasionDateRule.ts';
import { textOf } from './untrusted.ts';

const isText = (value: unknown) => typeof value === 'string';
const isNumber = (value: unknown) => typeof value === 'number';

const asTyped = (value: unknown) => textOf(value) || undefined;
const trimmed = (value: unknown) => textOf(value).trim() || undefined;

const listOf =
  <Item>(isItem: (item: unknown) => item is Item) =>
  (value: unknown) =>
    Array.isArray(value) ? value.filter(isItem) : undefined;

function emailAddress(value: unknown) {
  if (value && !(isText(value) && isValidContactEmail(value))) {
    throw new Error('Invalid email format');
  }
  return normalizeContactEmail(textOf(value)) || undefined;
}

type Field = {
  /** Returns the value to store, or undefined to remove the field. */
  clean: (value: unknown) => unknown;
  /** A merge replaces a text that is shorter than this with a duplicate's. */
  fillBelow?: number;
};

/** What a person has. Types, saving, editing and merging follow from this table. */
const personFields = {
  name: { clean: String },
  email: { clean: emailAddress, fillBelow: 1 },
  phone: { clean: trimmed, fillBelow: 1 },
  eventDate: { clean: contactDate },
  eventType: { clean: asTyped },
  notes: { clean: asTyped, fillBelow: 4 },
  tags: { clean: listOf(isText) },
  reminderDays: { clean: listOf(isNumber) },
  relationship: { clean: (value: unknown) => trimmed(value)?.slice(0, 80) },
} satisfies Record<string, Field>;

const fieldList: [string, Field][] = Object.entries(personFields);

type Fields = typeof personFields;

/** Unvalidated input about a person, from a form, a file or a cloud function call. */
export type PersonInput = { [Name in keyof Fields]?: unknown };

export type PersonFields = { [Name in keyof Fields]: ReturnType<Fields[Name]['clean']> };

/** A person's data as stored, with the keys used to query for duplicates. */
export type Person = ReturnType<typeof validateContactData>;

export function validateContactData(input: PersonInput) {
  const { name, eventDate } = input;
  if (!isText(name) || !name) throw new Error('Missing required field: name');
  if (!eventDate) throw new Error('Missing required field: eventDate');
  const cleaned = fieldList.map(([field, { clean }]) => [field, clean(Reflect.get(input, field))]);
  const person: PersonFields = Object.fromEntries(cleaned);
  return {
    ...person,
    nameKey: contactNameKey(name),
    phoneKey: contactPhoneKey(person.phone),
    eventDateKey: dateKey(person.eventDate.getTime()).slice(5),
  };
}

/** What a merge writes to the kept person: its texts, completed from the duplicates. */
export function mergedTexts(kept: PersonInput, duplicates: PersonInput[]): PersonInput {
  const merged = fieldList.flatMap(([name, { fillBelow }]) => {
    if (!fillBelow) return [];
    const texts = [kept, ...duplicates].map((person) => textOf(Reflect.get(person, name)));
    return [[name, texts.reduce((own, other) => (own.length < fillBelow && other) || own)]];
  });
  return Object.fromEntries(merged);
}

function contactDate(value: unknown): Date {
  const date = parseContactDate(value);
  if (date) return date;
  if (typeof value === 'string' || value instanceof Date) throw contactDateError(value);
  throw new Error('eventDate must be a date, an ISO date text or a stored time.');
}

/** Ways to write a day that leave no doubt. Slashes are American, dots European. */
const dayForms = [
  /^(?<year>\d{4,6})[-/.] ?(?<month>\d\d?)[-/.] ?(?<day>\d\d?)\.?/,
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
