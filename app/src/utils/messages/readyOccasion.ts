import { canonicalOccasionKey, plainOccasion } from '../occasionOptions.ts';
import { isHeld, isName, occasionInTitle, occasionInWords, plainWords } from '../occasionWords.ts';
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

const GENERIC_TYPES = new Set(['', 'custom', 'event', 'other', 'occasion', 'date', 'general']);

const typeOf = (event: ReadyEvent) => oneSpaced(event.eventType) || oneSpaced(event.type);
const titleOf = (event: ReadyEvent) => oneSpaced(event.name) || oneSpaced(event.title);

/** The user's own words for an occasion that isn't listed. */
export function ownOccasion(event: ReadyEvent): string {
  const type = typeOf(event);
  if (GENERIC_TYPES.has(plainOccasion(type))) return oneSpaced(event.occasionLabel);
  return canonicalOccasionKey(type) ? '' : type;
}

const cleanName = (value: unknown) => oneSpaced(value).slice(0, 80).trim();

/** The name saved for a date's person; empty if there is none. */
export const savedName = (event: ReadyEvent, contact?: ReadyContact): string =>
  [contact?.name, event.contactName, event.recipientName, event.recipient]
    .map(cleanName)
    .find((name) => name && !/unknown/i.test(name)) ?? '';

const isSame = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

/**
 * The occasion whose message templates apply to a date. Words of loss go before all else, and the
 * title before "Birthday", which is often just the form's default.
 */
export function readyOccasionKey(event: ReadyEvent): ReadyOccasion {
  const title = titleOf(event);
  const inTitle = occasionInTitle(title);
  const inOwnWords = occasionInWords(ownOccasion(event));
  if (inTitle === 'sympathy' || inOwnWords === 'sympathy') return 'sympathy';
  const chosen = canonicalOccasionKey(typeOf(event)) ?? inOwnWords;
  // "Joy Christmas" can be the person's name.
  const said = isSame(title, savedName(event)) ? undefined : inTitle;
  const isLoose =
    chosen === 'birthday' ||
    (chosen === 'anniversary' && (said === 'workAnniversary' || said === 'other')) ||
    ((chosen === 'newBaby' || chosen === 'wedding') && /shower/i.test(title));
  return (isLoose && said) || chosen || said || 'other';
}

/** "Ann's 60th birthday" */
const NAME_BEFORE_OCCASION =
  /^(.+?)['’]s?\s+(?:\d+\w* )?(?:birthday|work anniversary|anniversary|graduation|wedding|retirement)/i;
const IMPERSONAL = new Set<ReadyOccasion>(['other', 'meeting', 'holiday', 'christmas', 'newYear']);

/** Whether the saved person may be the one who died, and not the one who grieves. */
function mayHaveDied(event: ReadyEvent, name: string): boolean {
  const title = titleOf(event) || name;
  if (isSame(title, name)) return occasionInWords(`${name}, ${ownOccasion(event)}`) === 'sympathy';
  const inTitle = plainWords(title)
    .replace(/'s?(?= |$)/g, '')
    .split(' ');
  return plainWords(name)
    .split(' ')
    .some((word) => inTitle.includes(word));
}

/** The name of the person whose date it is; empty if unknown. */
export function readyPersonName(event: ReadyEvent, contact?: ReadyContact): string {
  const saved = savedName(event, contact);
  const occasion = readyOccasionKey(event);
  if (occasion === 'sympathy') return mayHaveDied(event, saved) ? '' : saved;
  if (saved) return saved;
  const title = cleanName(titleOf(event));
  const isWhole = !IMPERSONAL.has(occasion) && title.split(' ').length <= 4;
  const named = NAME_BEFORE_OCCASION.exec(title)?.[1] ?? (isWhole ? title : '');
  return isName(named) ? named : '';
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
  const saved = savedName(event, contact);
  const own = ownOccasion(event);
  const isSayable = own && (readyOccasionKey(event) !== 'sympathy' || isHeld(own));
  if (saved && isSayable && isSame(titleOf(event) || saved, saved)) {
    return `${possessiveName(saved)} ${own}`;
  }
  return oneSpaced(event.title) || oneSpaced(event.name) || saved || name || 'Your occasion';
}
