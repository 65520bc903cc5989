import { contactNameKey, readLastNameFirst } from './contactKeys.ts';
import { COLLEAGUES, FAMILY, FRIENDS, PARTNERS, RELATIVES } from './relationshipWords.ts';
import { oneSpaced, POSSESSIVE, withoutEmoji } from './textForms.ts';

const oneOf = (...words: string[]) => new RegExp(`^(?:${words.join('|')})$`, 'iu');

/** Words before a name: Dr. Lee, Great Aunt Sue, Little Ben, Best friend. */
const PREFIXES =
  'dr|mr|mister|mrs|ms|miss|mx|frau|herr|señora?|monsieur|madame|signora?|prof|the|sir|dame|rev|fr|rabbi|pastor|coach|step|half|great|god(?:father|mother)?|foster|ex|late|dear|best|good|old|older|young|younger|big|little|lil|baby|twin|favou?rite|first|second';

/** Other words that people use in place of a name. */
const NICKNAMES = 'bro|sis|ma|pa|pops?|oma|opa|gramps|grammy|hubby|wifey';

const DESCRIPTION = oneOf(PREFIXES, NICKNAMES, FAMILY, FRIENDS, COLLEAGUES);
const RELATIVE = oneOf(NICKNAMES, RELATIVES);
/** What nobody is called to their face. */
const UNSPOKEN = new RegExp(`(?<!\\p{L})(?:${PARTNERS}|in[- ]laws?)(?!\\p{L})`, 'iu');
/** What they are called, whatever follows: "Mom Cell", "Dad (new number)". */
const PARENT = oneOf('mom|mum|mommy|mummy|dad|daddy');

const firstWord = (name: string) => name.split(/[ .]/, 1)[0] ?? '';

/** Whether a name begins by saying who somebody is: "Step mom", "Dr. Lee". */
export const isDescription = (name: string): boolean => DESCRIPTION.test(firstWord(name));

const isSeveral = (name: string) => / (?:[Aa]nd|AND|&|y|et|und|e|en|n) |\+/.test(name);

/** Names whose first word isn't what people are called: "J. Smith", "Sgt. Ruiz", "de Jong", "Raj uncle", 田中 太郎. */
const KEPT_WHOLE =
  /^(?:\p{L} |\p{L}+\. |(?:\p{Ll}+ )+\p{Lu})| (?:[Ff]amily|[Uu]ncle|[Aa]unt(?:ie|y))\b|[\p{sc=Han}\p{sc=Hira}\p{sc=Kana}\p{sc=Hang}\p{sc=Arab}\u1EA0-\u1EF9]/u;

/** Whether a name ends with what relatives are called: "Step mom", "Mum & Dad". */
export const isRelative = (name: string): boolean => RELATIVE.test(name.replace(/^.* /, ''));

const withoutS = (text: string) => text.replace(/s$/i, '');

/** Whether a text can only name people: "Dad", "Moms", "Ann & Tom". */
export const isSurelyPeople = (text: string): boolean =>
  isSeveral(text) || RELATIVE.test(firstWord(text)) || RELATIVE.test(withoutS(withoutEmoji(text)));

/** Whether a text names people or is about them: "Dads surgery". */
export const isAboutPeople = (text: string): boolean =>
  isSurelyPeople(text) || RELATIVE.test(withoutS(firstWord(text)));

/** A user's own note: "(noisy neighbor)", ", my friend", " - don't call" */
const NOTE = /[([].*?(?:[)\]]|$)|(?:[,;:]| [-–—]) \p{Ll}.*/gu;

const withoutNote = (saved: string) => oneSpaced(withoutEmoji(saved).replace(NOTE, ' '));

/**
 * "John A. Smith" for "Smith, John A."; empty for "García López, Ana", which looks like "Ann Lee,
 * Realtor".
 */
function firstNameFirst(plain: string): string {
  const { last = '', first = '' } = readLastNameFirst(plain) ?? {};
  const isOneName = /^(?:\p{Ll}+ )*\S+$/u.test(last);
  const isFirstName = /^\p{Lu}\S*\p{Ll}(?: |$)/u.test(first) || plain === plain.toUpperCase();
  return isOneName && isFirstName && !isDescription(first) ? `${first} ${last}` : '';
}

/** A saved name as others may read it, without the user's own note. */
export function nameForOthers(saved: string): string {
  const plain = withoutNote(saved);
  if (isSeveral(plain)) return plain;
  return firstNameFirst(plain) || plain.replace(/[,;:].*/, '').trim();
}

/** "Granddaughter Zoe" and "Our Zoe" are called Zoe, though "Aunt Sue" is called that. Son is a name, too. */
const UNCALLED =
  /^(?:(?:grand|god|step)(?:son|daughter|child)|daughter|niece|nephew|our) (?=\p{Lu})/iu;

/** "Gym buddy", "Next door neighbour" */
const SOME_FRIEND = new RegExp(` (?:${FRIENDS})$`);

/** The name to greet somebody by; empty for "Tom's wife", "My wife", "Wife" and "Gym buddy". */
export function readyFirstName(saved: string): string {
  const plain = withoutNote(saved);
  // "García López, Ana", "Smith, John, MD", but not "Ann, Bob and Kim"
  const isUnsure = readLastNameFirst(plain) !== undefined || /,.*,/.test(plain);
  if (isUnsure && !isSeveral(plain.replace(/^.*,/, '')) && !firstNameFirst(plain)) return '';
  const full = nameForOthers(saved).slice(0, 60);
  const [, owned = ''] = /^(?:my|our) (.+)/i.exec(full) ?? [];
  const isRelation = /^\p{Ll}/u.test(owned) || isDescription(owned);
  const name = full.replace(UNCALLED, '');
  const isUnnamed = [UNSPOKEN, POSSESSIVE, SOME_FRIEND].some((words) => words.test(name));
  if (isRelation || isUnnamed) return '';
  // "My Love", and My is a Vietnamese name.
  const isTitled = /^my /i.test(name) || (isDescription(name) && !PARENT.test(firstWord(name)));
  return isSeveral(name) || isTitled || KEPT_WHOLE.test(name) ? name : name.replace(/ .*/, '');
}

/** A word, and what is left of it without one of its letters. */
const nearly = (word: string) => [
  word,
  ...[...word].map((_, at) => word.slice(0, at) + word.slice(at + 1)),
];

/** Whether a name is another one mistyped: "Jonh" and "John", but not "Dan" and "Ann". */
export const isSlip = (a: string, b: string) =>
  a[0] === b[0] && nearly(a).some((part) => nearly(b).includes(part));

const keyOf = (name: string) => contactNameKey(withoutEmoji(name));
export const isSameName = (a: string, b: string) => keyOf(a) === keyOf(b);

/** Whether all words of a name are in another one. */
function isPart(name: string, other: string): boolean {
  const words = keyOf(other).split(' ');
  return keyOf(name)
    .split(' ')
    .every((word) => words.includes(word));
}

/** Whether a name is somebody's, or a part of it: Ann Lee is "Ann", but Ann's mom isn't "Mom". */
export const isCalled = (name: string, person: string): boolean =>
  isSameName(name, person) ||
  (!POSSESSIVE.test(person) && !isSeveral(person) && isPart(name, person));

/** Whether two names can be one person's, as one is a part of the other: "Ben" and Ben Hill. */
export const namesFit = (a: string, b: string): boolean => isCalled(a, b) || isCalled(b, a);
