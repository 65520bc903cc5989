import { effectiveRecurrence } from '../eventRecurrence.ts';
import { occasionId } from '../occasionOptions.ts';
import { isTitleFor, readOccasionTitle, whoseKeys } from '../occasionTitle.ts';
import { type DayFields, rawDateKey } from '../savedDay.ts';
import { type ReadyEvent, savedName, titleOf } from './readyOccasion.ts';

type SavedDate = ReadyEvent & DayFields & { source?: unknown };

function keysOf(date: SavedDate, whose: string): string[] {
  const occasion = readOccasionTitle(titleOf(date))?.occasion;
  const day = rawDateKey(date) ?? '';
  const isYearly = effectiveRecurrence(date) === 'yearly';
  const kind = occasion ?? occasionId(date.eventType || date.type);
  return whoseKeys(whose).map((key) => [kind, key, isYearly ? day.slice(5) : day].join('|'));
}

/**
 * Keys of occasion, name and day; the year of yearly dates doesn't matter. A title that says more than
 * whose occasion it is, like "Ann's birthday party", counts as it stands, unless it is a person's own.
 */
export function sameDateKeys(date: SavedDate): string[] {
  const title = titleOf(date);
  const name = savedName(date);
  const isTheirs = name && (date.source === 'contact' || isTitleFor(name, title));
  // Zoe's "Graduation" isn't Amy's.
  return keysOf(date, isTheirs ? name : `${title} ${name}`);
}

/** The keys by which a saved date is found: also by its bare title, as files have it. */
export const keysOfSaved = (date: SavedDate): string[] => [
  ...sameDateKeys(date),
  ...keysOf(date, titleOf(date)),
];

/** Whether a new date is saved already. Two that come weekly or the like are never the same one. */
export function isSameDate(saved: SavedDate, date: SavedDate): boolean {
  const recurrence = effectiveRecurrence(date);
  return (
    (recurrence === 'yearly' || recurrence === 'one-time') &&
    recurrence === effectiveRecurrence(saved) &&
    sameDateKeys(date).some((key) => keysOfSaved(saved).includes(key))
  );
}
