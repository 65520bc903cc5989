import {
  canonicalOccasionKey,
  isAnnualOccasionType,
  isYearlyOption,
  plainOccasion,
} from '../occasionOptions.ts';
import {
  isName,
  occasionInOwnWords,
  occasionInTitle,
  plainWords,
  saysDeceased,
  speaksOfDeath,
  speaksOfHarm,
  speaksOfLoss,
  speaksOfSadEvent,
} from '../occasionWords.ts';
import type { PersonInput } from '../personData.ts';
import { isSameName, isSurelyPeople, nameForOthers } from '../personName.ts';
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

const YEARLY = 'birthday|b-?day|(?:work |wedding )?anniversary';
const OCCASIONS = `${YEARLY}|graduation|wedding|retirement`;

/** "Ann's 60th birthday", "Ann's 60th!" */
const NAME_BEFORE_OCCASION = new RegExp(
  `^(.+?)['’]s?\\s+(?:(?:\\d+\\w* )?(?:${OCCASIONS})|\\d+(?:st|nd|rd|th)\\P{L}*$)`,
  'iu',
);

/** "Mom's 60th" and "Mom birthday", typed where a name is asked for, mean Mom; "Our anniversary" nobody. */
const OCCASION_BEHIND_NAME = new RegExp(
  `(?:['’]s?(?: (?:\\d+\\w+|${OCCASIONS}))+|(?:^(?:my |our |happy )?|(?: \\d+\\w+)? )(?:${YEARLY}))[^\\p{L}\\p{N})]*$`,
  'iu',
);
const NOBODY = /unknown|^(?:christmas|thanksgiving|(?:mother|father)['’]?s['’]? day)$/i;

/** The name saved for a date's person; empty if there is none. */
export const savedName = (event: ReadyEvent, contact?: ReadyContact): string =>
  [contact?.name, event.contactName, event.recipientName, event.recipient]
    .map((name) => cleanName(name).replace(OCCASION_BEHIND_NAME, ''))
    .find((name) => name && !NOBODY.test(name)) ?? '';

/** What the title says besides the person's name, and what is said in place of a name. */
function saidBesideName(event: ReadyEvent): string {
  const title = titleOf(event);
  const name = savedName(event);
  const rest = title.slice(name.length);
  const beginsWithName = isSameName(title.slice(0, name.length), name) && !/^\p{L}/u.test(rest);
  const plain = nameForOthers(name);
  // "Dad's funeral" and "Mom surgery", typed where a name is asked for
  const inName = POSSESSIVE.test(plain) || isSurelyPeople(plain) ? plain : '';
  return `${inName} ${beginsWithName ? rest : title}`;
}

/** A note that opens with a death is about its person: "Died in May", but not "Her dad died". */
const DIED = /(?:^|[.!?;] )(?:died|passed away|deceased)(?!\p{L})/imu;

/** All that is saved about what somebody is to the user. */
export const tagsOf = ({ relationship, tags }: ReadyEvent): string[] =>
  [relationship, ...(Array.isArray(tags) ? tags : [])].map(oneSpaced);

/** Whether the person has died, as their name, notes or tags say. */
export const isDeceased = (event: ReadyEvent): boolean =>
  speaksOfDeath(savedName(event)) ||
  DIED.test(textOf(event.notes)) ||
  tagsOf(event).some(saysDeceased);

/** The chosen occasion. A birthday comes once a year: "Weekly" says that it was only left there. */
function chosenOccasion(event: ReadyEvent): ReadyOccasion | null {
  const chosen = canonicalOccasionKey(typeOf(event));
  const isOften = /^(?:dai|week|month|quarter|custom)/.test(textOf(event.recurrence));
  return chosen === 'birthday' && isOften ? null : chosen;
}

/** These two can be the form's default, or a day of loss or harm. */
const isDoubted = (chosen: ReadyOccasion | null) =>
  !chosen || chosen === 'birthday' || chosen === 'anniversary';

/** Their messages suit a loss, or news that only sounds like one: "Driving test passed". */
const SOBER = new Set<ReadyOccasion | null>([
  'sympathy',
  'getWell',
  'thankYou',
  'meeting',
  'congratulations',
]);

/** Whether a couple is known to be divorced, ill or the like. Each of them has birthdays, too. */
const isHardAnniversary = (event: ReadyEvent): boolean =>
  chosenOccasion(event) === 'anniversary' &&
  speaksOfHarm([savedName(event), ...tagsOf(event), textOf(event.notes)].join(' '));

/** Whether the words of a date say something, or its person is known to have such a day. */
const says = (event: ReadyEvent, isSaid: (text: string) => boolean): boolean =>
  isDeceased(event) ||
  isHardAnniversary(event) ||
  isSaid(ownOccasion(event)) ||
  isSaid(saidBesideName(event));

/** Whether a date may be about a loss: then nothing cheerful is said, and nobody is named. */
function isOfLoss(event: ReadyEvent): boolean {
  const chosen = chosenOccasion(event);
  return !SOBER.has(chosen) && says(event, isDoubted(chosen) ? speaksOfLoss : speaksOfDeath);
}

/** Whether a date is of loss or harm: no matter for colleagues, nor for advertising. */
export const isSad = (event: ReadyEvent): boolean =>
  ['sympathy', 'getWell'].includes(readyOccasionKey(event)) || says(event, speaksOfLoss);

/** The occasion whose message templates apply to a date: what the user chose, or says it is. */
export function readyOccasionKey(event: ReadyEvent): ReadyOccasion {
  const chosen = chosenOccasion(event);
  const own = ownOccasion(event);
  const inOwnWords = occasionInOwnWords(own);
  if (inOwnWords === 'sympathy') return inOwnWords;
  if (isOfLoss(event)) return 'other';
  if (chosen && !isDoubted(chosen)) return chosen;
  if (own) return inOwnWords ?? 'other';
  const inTitle = occasionInTitle(saidBesideName(event));
  if (chosen === 'anniversary' && inTitle !== 'workAnniversary') return chosen;
  return inTitle ?? chosen ?? 'other';
}

/** Whether a date comes back every year if nobody has said so: as the occasion of its messages does. */
export function isYearly(event: ReadyEvent): boolean {
  const occasion = readyOccasionKey(event);
  if (occasion !== 'other') return isYearlyOption(occasion);
  const chosen = chosenOccasion(event);
  const own = ownOccasion(event);
  // "Mother's Day", "Gotcha day"
  if (!chosen) return isAnnualOccasionType(own) || / day$/i.test(own);
  // The birthday of somebody who has died comes back. Their funeral was only left at Birthday.
  const said = saidBesideName(event);
  const isLeftAtBirthday =
    chosen === 'birthday' && speaksOfSadEvent(said) && !occasionInTitle(said);
  return isYearlyOption(chosen) && !isLeftAtBirthday;
}

/** The name of the person whose date it is; empty if unknown. */
export function readyPersonName(event: ReadyEvent, contact?: ReadyContact): string {
  if (isOfLoss(event)) return '';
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
  const named = NAME_BEFORE_OCCASION.exec(title)?.[1];
  if (named) return isName(named) ? named : '';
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
