import {
  GENERIC_TYPES,
  isPersonTitle,
  isSad,
  ownerName,
  type ReadyEvent,
  readyOccasionKey,
  sadNotes,
  savedName,
  titleOf,
} from './messages/readyOccasion.ts';
import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { DAY_OF, isDay } from './messages/readyTitle.ts';
import { capitalized } from './occasionDisplay.ts';
import { findSameOccasion, isAnnualOccasionType, occasionOption } from './occasionOptions.ts';
import { isTitleFor, readOccasionTitle } from './occasionTitle.ts';
import { isName, occasionInOwnWords, TITLE_WORDS } from './occasionWords.ts';
import { nameForOthers } from './personName.ts';
import { oneSpaced, possessiveName, withArticle, withoutEmoji } from './textForms.ts';

const REMINDER_SUBJECT_MAX = 60;
const REMINDER_UNNAMED_TITLE = 'A saved date';

/** Types that can't follow a person's name; the last two are left over only for a day of loss. */
const NON_OCCASION_LABELS = new Set([...GENERIC_TYPES, 'birthday', 'anniversary']);

/** Occasions that are not the person's own, keyed by letters only: "a Christmas message for Ann". */
const MESSAGE_OCCASIONS = new Map([
  ['christmas', 'Christmas'],
  ['newyear', 'New Year'],
  ['newyears', 'New Year'],
  ['newyearsday', 'New Year'],
  ['valentinesday', "Valentine's Day"],
  ['valentines', "Valentine's Day"],
  ['mothersday', "Mother's Day"],
  ['fathersday', "Father's Day"],
  ['easter', 'Easter'],
  ['thanksgiving', 'Thanksgiving'],
  ['hanukkah', 'Hanukkah'],
  ['diwali', 'Diwali'],
  ['eid', 'Eid'],
  ['nowruz', 'Nowruz'],
  ['holi', 'Holi'],
  ['lunarnewyear', 'Lunar New Year'],
  ['holiday', 'holiday'],
  ['congratulations', 'congratulations'],
  ['thankyou', 'thank-you'],
  ['getwell', 'get-well'],
  ['sympathy', 'sympathy'],
  ['sympathycondolence', 'sympathy'],
  ['condolences', 'sympathy'],
]);

const occasionLetters = (text: string) => text.toLowerCase().replace(/[^a-z]/g, '');

export type ReminderSubject = {
  eventTitle: string;
  /** The date has no title of its own. */
  isTitleFallback?: boolean;
  eventType?: string;
  occasionLabel?: string;
  recurrence?: unknown;
  contactName?: string;
  timeframe: 'today' | 'tomorrow' | 'upcoming';
  daysAway?: number;
};

function whenPhrase({ timeframe, daysAway = 0 }: ReminderSubject): string {
  if (timeframe !== 'upcoming') return timeframe;
  return Number.isInteger(daysAway) && daysAway >= 2 ? `in ${daysAway} days` : 'coming up';
}

/** What a date is called, and the subject line of its reminder: whose occasion it is, and when. */
function describe(subject: ReminderSubject): { title: string; line: string } {
  const { isTitleFallback = false, occasionLabel = '', recurrence } = subject;
  const title = withoutEmoji(subject.eventTitle);
  const type = (subject.eventType ?? '').toLowerCase();
  const when = whenPhrase(subject);
  const day = (title: string) => ({ title, line: `${title} is ${when}` });

  const person = withoutEmoji(subject.contactName);
  const name = isTitleFallback ? '' : title;
  const event = { eventType: type, occasionLabel, recurrence, name, contactName: person };
  const occasion = readyOccasionKey(event);
  const yearly = isAnnualOccasionType(occasion) && TITLE_WORDS[occasion];
  if (yearly && isTitleFallback) return day(capitalized(withArticle(yearly)));
  if (isTitleFallback) return day(REMINDER_UNNAMED_TITLE);

  const isPerson = person.toLowerCase() === title.toLowerCase();
  if (yearly && (isPerson || isPersonTitle(title, event)))
    return day(`${possessiveName(title)} ${yearly}`);

  const onTheDay = `${capitalized(when)}: `;
  const letters = occasionLetters(occasionLabel);
  const message = MESSAGE_OCCASIONS.get(letters) ?? MESSAGE_OCCASIONS.get(occasionLetters(type));
  if (isPerson && message) {
    const purpose = `${message} message for ${title}`;
    return { title: capitalized(purpose), line: onTheDay + withArticle(purpose) };
  }

  const label = oneSpaced(occasionLabel.replace(/([a-z])([A-Z])/g, '$1 $2')).toLowerCase();
  const saysAll =
    NON_OCCASION_LABELS.has(label) ||
    title.toLowerCase().includes(label) ||
    occasionInOwnWords(title) === occasion;
  // Any other occasion is shown as the user typed it.
  const isBuiltIn = occasionOption(letters) !== null || letters === 'retirement';
  const words = isBuiltIn ? label : oneSpaced(occasionLabel);
  const said = isPerson && !saysAll ? `${possessiveName(title)} ${words}` : title;
  if (isDay(said, event)) return day(said);
  return { title: said, line: onTheDay + said.replace(DAY_OF, DAY_OF.toLowerCase()) };
}

/** The same line, with the person's first name where the full one makes it too long. */
export function buildReminderSubject(subject: ReminderSubject & { shortName?: string }): string {
  const full = describe(subject).line;
  const shortName = withoutEmoji(subject.shortName);
  const title = withoutEmoji(subject.eventTitle);
  const isPerson = title.toLowerCase() === withoutEmoji(subject.contactName).toLowerCase();
  const canShorten = isPerson && !subject.isTitleFallback && shortName && shortName !== title;
  if (full.length <= REMINDER_SUBJECT_MAX || !canShorten) return full;
  return describe({ ...subject, eventTitle: shortName, contactName: shortName }).line;
}

function subjectOf(event: ReadyEvent, daysAway?: number | null): ReminderSubject {
  const person = ownerName(event);
  const type = oneSpaced(event.eventType) || oneSpaced(event.type);
  const said = oneSpaced(event.title) || oneSpaced(event.name);
  // A date that is only called "Birthday" is its person's.
  const title = (!findSameOccasion(said, [type]) && said) || person || said;
  return {
    eventTitle: title,
    isTitleFallback: !title,
    eventType: type,
    occasionLabel: oneSpaced(event.occasionLabel) || type,
    recurrence: event.recurrence,
    contactName: person,
    timeframe: daysAway === 0 ? 'today' : daysAway === 1 ? 'tomorrow' : 'upcoming',
    daysAway: daysAway ?? 0,
  };
}

export const reminderHeadline = (event: ReadyEvent, daysAway?: number | null): string =>
  buildReminderSubject(subjectOf(event, daysAway));

/**
 * Whose birthday or work anniversary a date is, if it is nothing else: that of its person, or of whom the
 * title names with the occasion. A bare title isn't enough for a birthday, which is the form's default,
 * and "IVF appointment" is nobody's name.
 */
function celebratedName(event: ReadyEvent, occasion: ReadyOccasion): string {
  const title = nameForOthers(titleOf(event));
  const person = nameForOthers(savedName(event));
  if (person) return isTitleFor(person, title) && isName(person) ? person : '';
  const named = readOccasionTitle(title)?.name ?? (occasion === 'workAnniversary' ? title : '');
  return title.startsWith(named) && isName(named) ? named : '';
}

/** What colleagues may know: whose birthday or work anniversary it is, and no more of any other date. */
export function headlineForOthers(event: ReadyEvent, daysAway: number): string {
  const occasion = readyOccasionKey(event);
  const isForAll = occasion === 'birthday' || occasion === 'workAnniversary';
  const isPrivate = !isForAll || isSad(event) || sadNotes(event, occasion);
  const name = isPrivate ? '' : celebratedName(event, occasion);
  return reminderHeadline(name ? { name, contactName: name, eventType: occasion } : {}, daysAway);
}

/** What its reminders call a date: "Ann's birthday", "Christmas message for Ann". */
export const reminderTitle = (event: ReadyEvent): string => describe(subjectOf(event)).title;
