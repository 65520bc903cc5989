import { occasionInTitle } from '../occasionDisplay.ts';
import { isEmail, oneSpaced, possessiveName } from '../textForms.ts';
import type { ReadyOccasion } from './readyTemplates.ts';

type Unread<Field extends string> = { [field in Field]?: unknown };

/** The stored fields of a saved date that messages use. */
export type ReadyEvent = Unread<
  | 'eventType'
  | 'type'
  | 'name'
  | 'title'
  | 'occasionLabel'
  | 'contactName'
  | 'recipientName'
  | 'recipient'
  | 'contactEmail'
  | 'relationship'
  | 'tags'
  | 'chosenMessage'
>;

/** The stored fields of a person that messages use. */
export type ReadyContact = Unread<'name' | 'email' | 'relationship' | 'tags'> | null | undefined;

/** A person's record is used only if it belongs to the user and isn't in the trash. */
export const usableContact = <Contact extends Unread<'userId' | 'status'>>(
  contact: Contact | null | undefined,
  uid: string,
): Contact | null =>
  contact && contact.userId === uid && contact.status !== 'deleted' ? contact : null;

/** Matched against a text's letters; the first match wins, so a Christmas holiday is a holiday. */
const OCCASION_WORDS: [ReadyOccasion, RegExp][] = [
  ['workAnniversary', /workanniversary|jobanniversary|workiversary/],
  ['birthday', /birthday|bday/],
  ['anniversary', /anniversary/],
  ['graduation', /graduat/],
  ['wedding', /wedding|marriage/],
  ['newBaby', /baby/],
  ['retirement', /retire/],
  ['getWell', /getwell|recover/],
  ['sympathy', /sympathy|condolence|funeral|passedaway|memorial|bereave/],
  ['holiday', /holiday|thanksgiving|hanukkah|diwali|easter/],
  ['thankYou', /thank/],
  ['congratulations', /congrat|promotion/],
  ['christmas', /christmas|xmas/],
  ['newYear', /newyear/],
  ['valentinesDay', /valentine/],
  ['meeting', /meeting/],
];

const GENERIC_TYPES = new Set(['', 'custom', 'event', 'other', 'occasion', 'date', 'general']);

const letters = (text: string) => text.toLowerCase().replace(/[^a-z]/g, '');
const occasionInWords = (text: string) =>
  OCCASION_WORDS.find(([, words]) => words.test(letters(text)))?.[0];

const typeOf = (event: ReadyEvent) => oneSpaced(event.eventType) || oneSpaced(event.type);
const titleOf = (event: ReadyEvent) => oneSpaced(event.name) || oneSpaced(event.title);

/** The occasion whose message templates apply to a date. */
export function readyOccasionKey(event: ReadyEvent): ReadyOccasion {
  const type = typeOf(event);
  const inTitle = occasionInTitle(titleOf(event));
  const said =
    (GENERIC_TYPES.has(letters(type)) ? undefined : occasionInWords(type)) ??
    occasionInWords(oneSpaced(event.occasionLabel)) ??
    inTitle ??
    'other';
  const isLoose = said === 'birthday' || said === 'anniversary';
  return isLoose && inTitle === 'workAnniversary' ? inTitle : said;
}

const NAME_BEFORE_OCCASION =
  /^(.+?)['’]s?\s+(?:birthday|work anniversary|anniversary|graduation|wedding|retirement)/i;
const IMPERSONAL = new Set<ReadyOccasion>(['other', 'meeting', 'holiday', 'christmas', 'newYear']);

/** The name of the person whose date it is; empty if unknown. */
export function readyPersonName(event: ReadyEvent, contact?: ReadyContact): string {
  const clean = (value: unknown) => oneSpaced(value).slice(0, 80).trim();
  const named = [contact?.name, event.contactName, event.recipientName, event.recipient]
    .map(clean)
    .find((name) => name && !/unknown/i.test(name));
  if (named) return named;
  const title = clean(titleOf(event));
  const before = NAME_BEFORE_OCCASION.exec(title)?.[1]?.trim();
  if (before) return before;
  // "Mom" alone, on a birthday.
  const isName = !IMPERSONAL.has(readyOccasionKey(event)) && !occasionInWords(title);
  return isName && title.split(' ').length <= 4 ? title : '';
}

/** The recipient's e-mail address; empty if unknown. */
export function readyRecipientEmail(event: ReadyEvent, contact?: ReadyContact): string {
  const addresses = [contact?.email, event.contactEmail].map((value) =>
    typeof value === 'string' ? value.trim().toLowerCase() : '',
  );
  return addresses.find(isEmail) ?? '';
}

/** The occasions that a headline names after the person. */
const TITLE_WORDS: { [occasion in ReadyOccasion]?: string } = {
  birthday: 'birthday',
  anniversary: 'anniversary',
  workAnniversary: 'work anniversary',
  graduation: 'graduation',
  wedding: 'wedding',
  retirement: 'retirement',
};

/** "Ann's birthday", or the date's own title. */
export function readyMessageTitle(event: ReadyEvent, contact?: ReadyContact): string {
  const name = readyPersonName(event, contact);
  const words = name && TITLE_WORDS[readyOccasionKey(event)];
  if (words) return `${possessiveName(name)} ${words}`;
  return oneSpaced(event.title) || oneSpaced(event.name) || name || 'Your occasion';
}
