import { contactDateKey } from './contactKeys.ts';
import type { DateFields, PersonsDateField, SavedEvent } from './dateData.ts';
import { formatDateKey } from './dateLabels.ts';
import { resolveRecurrence } from './eventRecurrence.ts';
import { speaksOfDeath } from './lossWords.ts';
import { canonicalOccasionKey } from './occasionOptions.ts';
import { isTitleFor, readOccasionTitle } from './occasionTitle.ts';
import { TITLE_WORDS } from './occasionWords.ts';
import type { Person } from './personData.ts';
import { isSameName, readyFirstName } from './personName.ts';
import { rawDateKey } from './savedDay.ts';
import { literal, possessiveName } from './textForms.ts';

/** Without a choice of reminder days, the reminder comes the day before. */
const usualReminderDays = [1];

/** A title after its person was renamed: "Ann Roe's" for "Ann Lee's", "Christine's" for "Chris'". */
function renamed(text: string, before: string, after: string): string {
  if (!before || !after || before === after) return text;
  const name = `${literal(before)}(?:(?: (?!And )\\p{Lu}[\\p{L}-]*)*(?=['’]))?`;
  return text.replace(new RegExp(`(?<!\\p{L})${name}(['’]s?)?(?!\\p{L})`, 'gu'), (_, possessive) =>
    possessive ? possessiveName(after) : after,
  );
}

/**
 * The same for a title that may call them by their first name only, or end their name with an s: "Annas
 * Geburtstag" for "Anna Schmidts Geburtstag", once she is called Meier.
 */
function withNewName(title: string, before: string, after: string): string {
  const oldFirst = readyFirstName(before);
  const first = readyFirstName(after);
  const byName = renamed(title, before, after);
  const called = byName === title ? renamed(title, oldFirst, first) : byName;
  const { name = '', otherName = name } = readOccasionTitle(title) ?? {};
  const nameWithS = `${otherName}s`;
  const isOld = [before, oldFirst].some((old) => old && isSameName(otherName, old));
  if (!isOld || !title.includes(nameWithS) || !first || isTitleFor(after, called)) return called;
  // "Thomas Geburtstag"
  return title.replace(nameWithS, () => (/[sxzß]$/i.test(first) ? first : `${first}s`));
}

type Titled = Pick<SavedEvent, 'name' | 'contactName' | 'eventType'>;

/**
 * A date's own title after its person was renamed. One that says only whose occasion it is follows the
 * occasion, too, and one that tells of a death stays.
 */
export function retitled(date: Titled, { contactName, eventType }: Titled): string {
  const title = date.name ?? '';
  const before = date.contactName ?? '';
  const after = contactName || before;
  if (speaksOfDeath(title) && !isSameName(title, before)) return title;
  const called = withNewName(title, before, after);
  const said = readOccasionTitle(called);
  const [was, is] = [canonicalOccasionKey(date.eventType), canonicalOccasionKey(eventType)];
  if (!said?.name || !called.startsWith(said.name)) return called;
  if (!is || is === was || said.occasion !== was) return called;
  const words = TITLE_WORDS[is];
  const whose = said.otherName ? said.name : possessiveName(said.name);
  return words ? `${whose} ${words}` : said.name;
}

/** The fields that a date copies from its person. A custom title like "Mom's 60th" is kept. */
export function buildContactEventPayload(
  userId: string,
  contactId: string,
  person: Person,
  stored: Titled = {},
) {
  const { eventDate, eventType = 'Birthday', email = null, phone = null } = person;
  const hasTitle = stored.name && stored.contactName;
  const name = hasTitle ? retitled(stored, { contactName: person.name, eventType }) : person.name;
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
    tags: person.tags ?? [],
    ...(person.reminderDays && { reminderDays: person.reminderDays }),
  } satisfies Record<Exclude<PersonsDateField, 'reminderDays'>, unknown> & Record<string, unknown>;
}

/** The fields that a reminder copies from its date; reminder e-mails are built from them. */
export function buildReminderPayload(
  eventId: string,
  date: DateFields & Pick<SavedEvent, 'userId' | 'title' | 'type' | 'date'>,
  tags: string[] = [],
) {
  const type = date.eventType || date.type || 'general';
  const name = date.name || date.title || 'Untitled date';
  const day = rawDateKey(date);
  return {
    userId: date.userId,
    eventId,
    title: date.title || name,
    type,
    eventType: type,
    recurrence: resolveRecurrence(date),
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
 * The IDs of the dates that a reminder may belong to. It can also name its date only in the suffix
 * of its own ID, after an underscore; IDs have 160 characters at most.
 */
export function eventIdsOfReminder(documentId: string, { eventId, reminderId, id }: ReminderLinks) {
  const endings = [documentId, id ?? ''].flatMap((text) =>
    text
      .slice(-161)
      .split('_')
      .slice(1)
      .map((_, index, parts) => parts.slice(index).join('_')),
  );
  return new Set([eventId ?? '', reminderId ?? '', ...endings]);
}
