import { effectiveRecurrence } from '../eventRecurrence.ts';
import { occasionId } from '../occasionOptions.ts';
import { readOccasionTitle, whoseKey } from '../occasionTitle.ts';
import { type DayFields, rawDateKey } from '../savedDay.ts';
import { oneSpaced } from '../textForms.ts';
import { type ReadyEvent, savedName, titleOf } from './readyOccasion.ts';

type SavedDate = ReadyEvent & DayFields & { source?: unknown };

/**
 * A key of occasion, name and day; the year of yearly dates doesn't matter. A title that says more than
 * whose occasion it is, like "Ann's birthday party", counts as it stands.
 */
export function sameDateKey(date: SavedDate, called = titleOf(date)): string {
  const said = readOccasionTitle(called);
  const occasion = said?.occasion ?? occasionId(date.eventType || date.type);
  const day = rawDateKey(date) ?? '';
  const isYearly = effectiveRecurrence(date) === 'yearly';
  const whose = said && !said.name ? savedName(date) : called;
  return [occasion, whoseKey(whose), isYearly ? day.slice(5) : day].join('|');
}

/** The keys by which a saved date is found: a person's date is known by their name as well. */
export const keysOfSaved = (date: SavedDate): string[] => [
  sameDateKey(date),
  ...(date.source === 'contact' ? [sameDateKey(date, oneSpaced(date.contactName))] : []),
];

/** Whether a new date is saved already. Two that come weekly or the like are never the same one. */
export function isSameDate(saved: SavedDate, date: SavedDate): boolean {
  const recurrence = effectiveRecurrence(date);
  return (
    // This first, because it is quick: a new date is compared with many.
    rawDateKey(saved)?.slice(5) === rawDateKey(date)?.slice(5) &&
    (recurrence === 'yearly' || recurrence === 'one-time') &&
    recurrence === effectiveRecurrence(saved) &&
    keysOfSaved(saved).includes(sameDateKey(date))
  );
}
