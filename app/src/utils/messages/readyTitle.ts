import { type DateKey, dateKey, toMillis } from '../civilDate.ts';
import { speaksOfLoss } from '../lossWords.ts';
import { capitalized } from '../occasionDisplay.ts';
import { isAnnualOccasionType } from '../occasionOptions.ts';
import { nth, YEARLY } from '../occasionTitle.ts';
import { mayBeSomebody, namesDay, occasionInTitle, TITLE_WORDS } from '../occasionWords.ts';
import { isSameName } from '../personName.ts';
import { isTooLongToRead } from '../plainWords.ts';
import { type DayFields, rawDateKey } from '../savedDay.ts';
import { oneSpaced, possessiveName } from '../textForms.ts';
import {
  isFuneral,
  ownOccasion,
  type ReadyContact,
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
  savedName,
  titleOf,
} from './readyOccasion.ts';

/** "Ann's birthday", or the date's own title. */
export function readyMessageTitle(event: ReadyEvent, contact?: ReadyContact): string {
  const name = readyPersonName(event, contact);
  const words = name && TITLE_WORDS[readyOccasionKey(event)];
  if (words) return `${possessiveName(name)} ${words}`;
  const saved = savedName(event, contact);
  const own = ownOccasion(event);
  if (saved && own && isSameName(titleOf(event) || saved, saved)) {
    return `${possessiveName(saved)} ${own}`;
  }
  return oneSpaced(event.title) || oneSpaced(event.name) || saved || name || 'Your occasion';
}

/** What a funeral's day is called in later years. */
export const DAY_OF = 'The day of ';

/** Whether a headline can be said to be tomorrow: not "My wife", "mary smith" or "Tom's death". */
export function isDay(headline: string, event: ReadyEvent): boolean {
  const saved = savedName(event);
  const isSomebody =
    isSameName(headline, titleOf(event) || saved) &&
    (isSameName(headline, saved) ||
      isAnnualOccasionType(readyOccasionKey(event)) ||
      mayBeSomebody(headline));
  if (headline.startsWith(DAY_OF)) return false;
  return namesDay(headline) || !(isSomebody || speaksOfLoss(headline));
}

/** The count in "Mom's 60th wedding anniversary" and "36. Geburtstag von Ann" */
const COUNT = new RegExp(`${nth()} (?=(?:\\w+ )?(?:${YEARLY}))`, 'iu');
/** The count in "Mom's 60th!" and "Moms 60th" */
const LAST_COUNT = new RegExp(`(?<=['’]s? |s )${nth()}\\P{L}*$`, 'iu');

/**
 * A date as its reminders and the dashboard call it. In the years after the saved one, a wedding is an
 * anniversary, a funeral is over, and "Mom's 60th" just her birthday, unless it is the 60th since she was
 * born.
 */
export function inYearOf<Event extends ReadyEvent & DayFields & { createdAt?: unknown }>(
  event: Event,
  occurrence: DateKey,
): Event {
  const title = titleOf(event);
  const saved = rawDateKey(event);
  if (!title || !saved || occurrence.slice(0, 4) <= saved.slice(0, 4)) return event;
  if (isTooLongToRead(title)) return event;
  // A day that had passed when it was saved is the first one, from which a title can count.
  const created = toMillis(event.createdAt);
  const years = Number(occurrence.slice(0, 4)) - Number(saved.slice(0, 4));
  const count = new RegExp(`(?<!\\d)${nth(years)}(?!\\p{L})`, 'iu');
  if (created !== null && saved < dateKey(created) && count.test(title)) return event;
  if (isFuneral(event) && !occasionInTitle(title)) {
    return { ...event, name: DAY_OF + title, title: DAY_OF + title };
  }
  const occasion = readyOccasionKey(event);
  const called = title
    .replace(COUNT, '')
    .replace(LAST_COUNT, (said) => TITLE_WORDS[occasion] ?? said)
    .replace(/\bwedding$/i, '$& anniversary');
  const type = occasion === 'wedding' && { eventType: 'Anniversary', type: 'Anniversary' };
  const name = /^\d/.test(title) ? capitalized(called) : called;
  return { ...event, name, title: name, ...type };
}
