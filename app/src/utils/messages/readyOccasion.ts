import {
  namesFuneral,
  namesSadEvent,
  notesOfDeath,
  notesOfSeparation,
  saysDeceased,
  speaksOfDeath,
  speaksOfHarm,
} from '../lossWords.ts';
import {
  canonicalOccasionKey,
  isAnnualOccasionType,
  isYearlyOption,
  plainOccasion,
} from '../occasionOptions.ts';
import { readOccasionTitle } from '../occasionTitle.ts';
import {
  isHoliday,
  isMovingHoliday,
  isName,
  occasionInOwnWords,
  occasionInTitle,
} from '../occasionWords.ts';
import type { PersonInput } from '../personData.ts';
import {
  isAboutPeople,
  isSameName,
  isSurelyPeople,
  nameForOthers,
  readyFirstName,
} from '../personName.ts';
import { plainWords } from '../plainWords.ts';
import { isEmail, oneSpaced, POSSESSIVE } from '../textForms.ts';
import { textOf } from '../untrusted.ts';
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
  | 'notes'
  | 'recurrence'
>;

/** The stored person that a message is for. */
export type ReadyContact = PersonInput | null | undefined;

/** A person's record is used only if it belongs to the user and isn't in the trash. */
export const usableContact = <Contact extends Unread<'userId' | 'status'>>(
  contact: Contact | null | undefined,
  uid: string,
): Contact | null =>
  contact && contact.userId === uid && contact.status !== 'deleted' ? contact : null;

/** Types that say nothing about the occasion. */
export const GENERIC_TYPES = new Set([
  '',
  'custom',
  'event',
  'other',
  'occasion',
  'date',
  'general',
]);

const typeOf = (event: ReadyEvent) => oneSpaced(event.eventType) || oneSpaced(event.type);
export const titleOf = (event: ReadyEvent) => oneSpaced(event.name) || oneSpaced(event.title);

/** The user's own words for an occasion that isn't listed. */
export function ownOccasion(event: ReadyEvent): string {
  const type = typeOf(event);
  if (GENERIC_TYPES.has(plainOccasion(type))) return oneSpaced(event.occasionLabel);
  return canonicalOccasionKey(type) ? '' : type;
}

const cleanName = (value: unknown) => oneSpaced(value).slice(0, 80).trim();

/** Holidays that people are named after. */
const NAMES_TOO = /^(?:easter|epiphany|eid|ramadan)$/i;

const isNobody = (name: string) =>
  /unknown/i.test(name) || (isHoliday(name) && !NAMES_TOO.test(nameForOthers(name)));

/** Whom a title surely names: "Ann" for "Ann Lees Geburtstag", and nobody for "Sarahs birthday". */
function surelyNamed(title: string): string | undefined {
  const said = readOccasionTitle(title);
  if (!said?.otherName) return said?.name;
  const first = readyFirstName(said.name);
  return said.name.startsWith(`${first} `) ? first : '';
}

/** "Mom" for "Mom's 60th", typed where a name is asked for. "Birthday Girl" stays. */
function nameIn(typed: string): string {
  const name = surelyNamed(typed) ?? typed;
  return typed.startsWith(name) ? name : typed;
}

/** The name saved for a date's person; empty if there is none. */
export const savedName = (event: ReadyEvent, contact?: ReadyContact): string =>
  [contact?.name, event.contactName, event.recipientName, event.recipient]
    .map(cleanName)
    .map(nameIn)
    .find((name) => name && !isNobody(name)) ?? '';

/** What the title says besides the person's name. */
function titleBesideName(event: ReadyEvent): string {
  const title = titleOf(event);
  const name = savedName(event);
  const rest = title.slice(name.length);
  const beginsWithName = isSameName(title.slice(0, name.length), name) && !/^\p{L}/u.test(rest);
  return beginsWithName ? rest.trim() : title;
}

/** What is said in place of a name: "Dad's funeral", "Mom surgery", "Wedding of Ann". */
function saidAsName(event: ReadyEvent): string {
  const name = nameForOthers(savedName(event));
  return POSSESSIVE.test(name) || isAboutPeople(name) || / of /.test(name) ? name : '';
}

/** All that is saved about what somebody is to the user. */
export const tagsOf = ({ relationship, tags }: ReadyEvent): string[] =>
  [relationship, ...(Array.isArray(tags) ? tags : [])].map(oneSpaced);

/** Whether the person has died, as their name or tags say. */
export const isDeceased = (event: ReadyEvent): boolean =>
  speaksOfDeath(savedName(event)) || tagsOf(event).some(saysDeceased);

/** The chosen occasion. A birthday comes once a year: "Weekly" says that it was only left there. */
function chosenOccasion(event: ReadyEvent): ReadyOccasion | null {
  const chosen = canonicalOccasionKey(typeOf(event));
  const isOften = /^(?:dai|week|month|quarter|custom)/.test(textOf(event.recurrence));
  return chosen === 'birthday' && isOften ? null : chosen;
}

/** What the user has said of a date. */
type Said = {
  /** The occasion picked from the list. */
  chosen: ReadyOccasion | null;
  /** An occasion in their own words. */
  own: string;
  title: string;
  /** The title, and what is said in place of a name. */
  words: string;
  tellsOfDeath: boolean;
  tellsOfHarm: boolean;
};

function saidOf(event: ReadyEvent): Said {
  const chosen = chosenOccasion(event);
  const own = ownOccasion(event);
  const title = titleBesideName(event);
  const words = `${saidAsName(event)} ${title}`.trim();
  // A couple is known to be divorced, ill or the like. Each of them has birthdays, too.
  const couple = chosen === 'anniversary' ? [savedName(event), ...tagsOf(event)] : [];
  return {
    chosen,
    own,
    title,
    words,
    tellsOfDeath: isDeceased(event) || [own, words].some(speaksOfDeath),
    tellsOfHarm: [own, words, ...couple].some(speaksOfHarm),
  };
}

/** Their messages suit a loss, or news that only sounds like one: "Driving test passed". */
const SOBER = new Set<ReadyOccasion | null>([
  'sympathy',
  'getWell',
  'thankYou',
  'meeting',
  'congratulations',
]);

/** These two are the form's defaults, so they may just have been left there. */
const isDefault = (chosen: ReadyOccasion | null) =>
  !chosen || chosen === 'birthday' || chosen === 'anniversary';

/** Whether a date may be about a loss: then nothing cheerful is said, and nobody is named. */
const isOfLoss = ({ chosen, tellsOfDeath, tellsOfHarm }: Said): boolean =>
  !SOBER.has(chosen) && (tellsOfDeath || (tellsOfHarm && isDefault(chosen)));

/** What a date is about: the answer of the first rule that has one. */
const RULES: ((said: Said) => ReadyOccasion | null | undefined | false)[] = [
  // A bereavement in the user's own words asks for condolences.
  ({ own }) => occasionInOwnWords(own) === 'sympathy' && 'sympathy',
  // Nothing cheerful stands beside a loss.
  (said) => isOfLoss(said) && 'other',
  // A title that is only a holiday's name is that holiday, if no other occasion was chosen.
  ({ chosen, title }) =>
    (isDefault(chosen) || chosen === 'holiday') &&
    isHoliday(title) &&
    (occasionInOwnWords(title) ?? 'other'),
  // Any occasion that isn't a default was chosen on purpose.
  ({ chosen }) => !isDefault(chosen) && chosen,
  // An occasion in the user's own words is the one that they name, if any.
  ({ own }) => own !== '' && (occasionInOwnWords(own) ?? 'other'),
  // An anniversary is of a marriage, unless the title says that it is one of work.
  ({ chosen, words }) =>
    chosen === 'anniversary' && occasionInTitle(words) !== 'workAnniversary' && chosen,
  // A title tells more than a default.
  ({ words }) => occasionInTitle(words),
  ({ chosen }) => chosen,
];

function aboutOf(said: Said): ReadyOccasion {
  for (const rule of RULES) {
    const occasion = rule(said);
    if (occasion) return occasion;
  }
  return 'other';
}

/** The occasion whose message templates apply to a date: what the user chose, or says it is. */
export const readyOccasionKey = (event: ReadyEvent): ReadyOccasion => aboutOf(saidOf(event));

/** Whether a date is of loss or harm: no matter for colleagues, nor for advertising. */
export function isSad(event: ReadyEvent): boolean {
  const said = saidOf(event);
  return said.tellsOfDeath || said.tellsOfHarm || ['sympathy', 'getWell'].includes(aboutOf(said));
}

/**
 * The notes if they tell of a death or, on an anniversary, of a separation. They may be about somebody
 * else, so they only take away the cheerful text that would be offered.
 */
export function sadNotes(event: ReadyEvent, occasion = readyOccasionKey(event)): string {
  const notes = textOf(event.notes);
  const isSad = notesOfDeath(notes) || (occasion === 'anniversary' && notesOfSeparation(notes));
  return isSad && !SOBER.has(occasion) ? notes : '';
}

/** Whether a date is or may be about a loss, and no message for that was asked for. */
export const isHushed = (event: ReadyEvent): boolean =>
  (isOfLoss(saidOf(event)) && !SOBER.has(readyOccasionKey(event))) || sadNotes(event) !== '';

/** Whether a date is a funeral, also if that was typed where a name is asked for. */
export const isFuneral = (event: ReadyEvent): boolean => namesFuneral(saidOf(event).words);

/** Whether a date is a holiday that falls on another day next year. */
export const isOfMovingHoliday = (event: ReadyEvent): boolean =>
  [ownOccasion(event), titleBesideName(event)].some(isMovingHoliday);

/** Whether a date comes back every year if nobody has said so. The first of these that fits counts. */
export function isYearly(event: ReadyEvent): boolean {
  const said = saidOf(event);
  const { chosen, own, title, words } = said;
  const occasion = aboutOf(said);
  if (isOfMovingHoliday(event)) return false;
  if ([own, title].some(isHoliday)) return true;
  // A funeral or an operation was only left at Birthday.
  if (chosen === 'birthday' && namesSadEvent(words) && !occasionInTitle(words)) return false;
  if (occasion !== 'other') return isYearlyOption(occasion);
  // The birthday of somebody who has died comes back.
  if (chosen) return isYearlyOption(chosen);
  // "Adoption anniversary", "Gotcha day"
  return isAnnualOccasionType(own) || / day$/i.test(own);
}

/** The name of the person whose date it is; empty if unknown. */
export function readyPersonName(event: ReadyEvent, contact?: ReadyContact): string {
  if (isOfLoss(saidOf(event))) return '';
  const saved = savedName(event, contact);
  const title = cleanName(titleOf(event));
  const occasion = readyOccasionKey(event);
  if (occasion === 'sympathy') {
    // "Dad's funeral" isn't Dad's loss.
    const isAbout = !isSameName(title, saved) && plainWords(title).includes(plainWords(saved));
    return isAbout ? '' : saved;
  }
  // Nobody congratulates "Baby Ruiz" on the new baby.
  if (saved) return occasionInOwnWords(saved) === occasion ? '' : saved;
  // "Ann's 60th", "Ann's birthday party"
  const [, owner = '', day = ''] = /^(.+?)['’]s? (.+)/.exec(title) ?? [];
  const said = occasionInTitle(day);
  const named = surelyNamed(title) || (said && said !== 'other' && owner);
  // "mums bday" is nobody's name.
  if (named) return isName(named) && (owner || /^\P{Ll}/u.test(named)) ? named : '';
  const chosen = ownOccasion(event) || chosenOccasion(event);
  return isAnnualOccasionType(chosen) && isPersonTitle(title, event) ? title : '';
}

/** Whose date it is, also on a day of loss, whose messages name nobody. */
export const ownerName = (event: ReadyEvent): string => savedName(event) || readyPersonName(event);

/** Whether a bare title is a name. On an anniversary it may be the day's, such as "Engagement". */
export const isPersonTitle = (title: string, event: ReadyEvent): boolean =>
  isName(title) && (readyOccasionKey(event) !== 'anniversary' || isSurelyPeople(title));

/** The recipient's e-mail address; empty if unknown. */
export function readyRecipientEmail(event: ReadyEvent, contact?: ReadyContact): string {
  const addresses = [contact?.email, event.contactEmail].map((value) =>
    typeof value === 'string' ? value.trim().toLowerCase() : '',
  );
  return addresses.find(isEmail) ?? '';
}
