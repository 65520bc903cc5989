import { readyOccasionKey, readyPersonName, savedName } from './messages/readyOccasion.ts';
import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { capitalized } from './occasionDisplay.ts';
import { isDay, isName } from './occasionWords.ts';
import { oneSpaced, possessiveName, withArticle } from './textForms.ts';

const REMINDER_SUBJECT_MAX = 60;
const REMINDER_UNNAMED_TITLE = 'A saved date';

/** Words that cannot follow a person's name as their own occasion. */
const NON_OCCASION_LABELS = new Set([
  '',
  // These two are left over only for a day of loss.
  'birthday',
  'anniversary',
  'event',
  'other',
  'occasion',
  'date',
  'general',
  'custom',
  'congratulations',
  'thank you',
  'sympathy',
  'sympathy/condolence',
  'get well',
]);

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

/** Built-in occasions; any other is shown as the user typed it. */
const OWN_OCCASION_WORDS = new Map([
  ['graduation', 'graduation'],
  ['wedding', 'wedding'],
  ['newbaby', 'new baby'],
  ['retirement', 'retirement'],
  ['meeting', 'meeting'],
]);

/** Occasions that are named after the person, whatever else the user calls them. */
const YEARLY_OCCASIONS: { [occasion in ReadyOccasion]?: string } = {
  birthday: 'birthday',
  anniversary: 'anniversary',
  workAnniversary: 'work anniversary',
};
const NAME_EMOJI = /\p{Extended_Pictographic}|\uFE0F|\u200D|\u20E3|[\u{1F3FB}-\u{1F3FF}]/gu;

const occasionLetters = (text: string) => text.toLowerCase().replace(/[^a-z]/g, '');

/** Cleans a name for the subject line; a name of only emoji is kept. */
function withoutEmoji(text?: string | null): string {
  return oneSpaced((text ?? '').replace(NAME_EMOJI, '')) || (text ?? '').trim();
}

export type ReminderSubject = {
  eventTitle: string;
  /** The date has no title of its own. */
  isTitleFallback?: boolean;
  eventType?: string;
  occasionLabel?: string;
  contactName?: string;
  timeframe: 'today' | 'tomorrow' | 'upcoming';
  daysAway?: number;
};

function whenPhrase({ timeframe, daysAway = 0 }: ReminderSubject): string {
  if (timeframe !== 'upcoming') return timeframe;
  return Number.isInteger(daysAway) && daysAway >= 2 ? `in ${daysAway} days` : 'coming up';
}

/** The subject line of every reminder: whose occasion it is, and when. */
function buildReminderSubjectFor(subject: ReminderSubject): string {
  const { isTitleFallback = false, occasionLabel = '' } = subject;
  const title = withoutEmoji(subject.eventTitle);
  const type = (subject.eventType ?? '').toLowerCase();
  const when = whenPhrase(subject);

  const person = withoutEmoji(subject.contactName);
  const occasion = readyOccasionKey({
    eventType: type,
    occasionLabel,
    name: isTitleFallback ? '' : title,
    contactName: person,
  });
  const yearly = YEARLY_OCCASIONS[occasion];
  if (yearly && isTitleFallback) return `${capitalized(withArticle(yearly))} is ${when}`;
  if (isTitleFallback) return `${REMINDER_UNNAMED_TITLE} is ${when}`;

  const isPerson = person.toLowerCase() === title.toLowerCase();
  if (yearly && (isPerson || isName(title))) return `${possessiveName(title)} ${yearly} is ${when}`;

  const onTheDay = `${capitalized(when)}: `;
  const letters = occasionLetters(occasionLabel);
  const message = MESSAGE_OCCASIONS.get(letters) ?? MESSAGE_OCCASIONS.get(occasionLetters(type));
  if (isPerson && message) return `${onTheDay}${withArticle(message)} message for ${title}`;

  const label = oneSpaced(occasionLabel.replace(/([a-z])([A-Z])/g, '$1 $2')).toLowerCase();
  const saysAll = NON_OCCASION_LABELS.has(label) || title.toLowerCase().includes(label);
  const words = OWN_OCCASION_WORDS.get(letters) ?? oneSpaced(occasionLabel);
  const line = isPerson && !saysAll ? `${possessiveName(title)} ${words}` : title;
  return isDay(line, isPerson && saysAll) ? `${line} is ${when}` : onTheDay + line;
}

/** The same line, with the person's first name where the full one makes it too long. */
export function buildReminderSubject(subject: ReminderSubject & { shortName?: string }): string {
  const full = buildReminderSubjectFor(subject);
  const shortName = withoutEmoji(subject.shortName);
  const title = withoutEmoji(subject.eventTitle);
  const isPerson = title.toLowerCase() === withoutEmoji(subject.contactName).toLowerCase();
  const canShorten = isPerson && !subject.isTitleFallback && shortName && shortName !== title;
  if (full.length <= REMINDER_SUBJECT_MAX || !canShorten) return full;
  return buildReminderSubjectFor({ ...subject, eventTitle: shortName, contactName: shortName });
}

/** The stored fields of a saved date that the subject line uses. */
export type ReminderEvent = {
  title?: unknown;
  name?: unknown;
  contactName?: unknown;
  recipientName?: unknown;
  recipient?: unknown;
  eventType?: unknown;
  type?: unknown;
  occasionLabel?: unknown;
};

export function reminderHeadline(event: ReminderEvent, daysAway?: number | null): string {
  const person = savedName(event) || readyPersonName(event);
  const title = oneSpaced(event.title) || oneSpaced(event.name) || person;
  const type = oneSpaced(event.eventType) || oneSpaced(event.type);
  return buildReminderSubject({
    eventTitle: title,
    isTitleFallback: !title,
    eventType: type,
    occasionLabel: oneSpaced(event.occasionLabel) || type,
    contactName: person,
    timeframe: daysAway === 0 ? 'today' : daysAway === 1 ? 'tomorrow' : 'upcoming',
    daysAway: daysAway ?? 0,
  });
}
