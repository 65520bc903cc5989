import { keyOfParts } from './civilDate.ts';
import { normalizeRecurrence } from './eventRecurrence.ts';
import { contactDateError, type PersonInput } from './personData.ts';
import { normalizeEventReminderDays } from './reminderDays.ts';
import { rawDateKey } from './savedDay.ts';
import { optionalText, textOf } from './untrusted.ts';

/** For what every date has: emptying it in a form changes nothing. */
const filledText = (value: unknown) => textOf(value) || undefined;
const textOrNull = (value: unknown) => (value === null ? null : optionalText(value));

/** The stored form of a day; also accepts 2025-3-7. */
function noon(value: unknown): string | undefined {
  const text = filledText(value);
  if (!text) return;
  const [, year, month, day] = /^(\d{4,6})-(\d\d?)-(\d\d?)(?:T|$)/.exec(text) ?? [];
  const typed = { year: Number(year), month: Number(month), day: Number(day) };
  const key = year ? keyOfParts(typed) : rawDateKey({ rawDate: text });
  if (!key) throw contactDateError(text);
  return `${key}T12:00:00Z`;
}

/** What an import notes on a date of which its file says nothing. */
export const importNote = (source: 'calendar' | 'contacts') => `Imported from ${source}`;

type Field = {
  /** Returns the value to store, or undefined to leave the field as it is. */
  clean: (value: unknown) => unknown;
  /** The person's field that `buildContactEventPayload` copies to their date. It is changed there. */
  person?: keyof PersonInput;
};

/** What a date has. Types, adding and editing follow from this table. */
const dateFields = {
  name: { clean: filledText },
  rawDate: { clean: noon, person: 'eventDate' },
  eventType: { clean: filledText, person: 'eventType' },
  recurrence: { clean: (value): string | undefined => normalizeRecurrence(value) ?? undefined },
  isRecurring: { clean: (value) => (typeof value === 'boolean' ? value : undefined) },
  recurrenceCustomDays: { clean: (value) => (typeof value === 'number' ? value : undefined) },
  dateYearKnown: { clean: (value) => (typeof value === 'boolean' ? value : undefined) },
  reminderDays: { clean: normalizeEventReminderDays, person: 'reminderDays' },
  contactName: { clean: textOrNull, person: 'name' },
  contactEmail: { clean: textOrNull, person: 'email' },
  contactPhone: { clean: textOrNull, person: 'phone' },
  notes: { clean: optionalText, person: 'notes' },
  greeting: { clean: textOrNull },
  greetingFor: { clean: optionalText },
  greetingGenerated: { clean: (value) => (value instanceof Date ? value : textOrNull(value)) },
  greetingStyle: { clean: optionalText },
  language: { clean: optionalText },
} satisfies Record<string, Field>;

const fieldList: [string, Field][] = Object.entries(dateFields);

type Fields = typeof dateFields;

/** The fields that a date copies from its person. */
export type PersonsDateField = {
  [Name in keyof Fields]: Fields[Name] extends { person: string } ? Name : never;
}[keyof Fields];

/** Unvalidated input about a date, from a form, a file or a cloud function call. */
export type DateInput = { [Name in keyof Fields]?: unknown };

/** The user's own facts about a date. */
export type DateFields = { [Name in keyof Fields]?: ReturnType<Fields[Name]['clean']> };

/** A saved date: a person's, or a standalone one. */
export type SavedEvent = DateFields & {
  id: string;
  userId: string;
  title?: string;
  type?: string;
  /** An ISO string, or a display label in some documents: only `rawDate` can be relied on. */
  date?: string;
  /** "contact" if the date is a person's, whose fields it copies. */
  source?: string;
  contactId?: string;
  occasionLabel?: string;
  /** The person's name, where the date has it in this field. */
  recipientName?: string;
  chosenMessage?: Record<string, unknown> | null;
  /** What was sent for its occurrences; see `readyOccurrence.ts`. */
  sends?: Record<string, unknown>;
  /** Messages saved before this were for another occasion. */
  messagesSince?: unknown;
  notified?: boolean;
};

/** The date's fields in the input; those that are missing or can't be used are undefined. */
export function validateDateData(input: object): DateFields {
  const cleaned = fieldList.map(([name, { clean }]) => [name, clean(Reflect.get(input, name))]);
  return Object.fromEntries(cleaned);
}

/** The fields as a document holds them: some under a second name as well. */
export const dateDocument = (fields: DateFields) => ({
  ...fields,
  title: fields.name,
  type: fields.eventType,
  date: fields.rawDate,
});

/** Divides changes to a person's date into the person's and its own. */
export function divideDateChanges(changes: DateFields) {
  const ofPerson: PersonInput = {};
  const own: DateFields = {};
  for (const [name, { person }] of fieldList) {
    const value = Reflect.get(changes, name);
    if (value !== undefined) Reflect.set(person ? ofPerson : own, person ?? name, value);
  }
  return { ofPerson, own };
}
