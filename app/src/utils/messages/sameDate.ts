import { effectiveRecurrence } from '../eventRecurrence.ts';
import { canonicalOccasionKey, occasionId } from '../occasionOptions.ts';
import { readOccasionTitle } from '../occasionTitle.ts';
import { isCalled } from '../personName.ts';
import { type DayFields, rawDateKey } from '../savedDay.ts';
import { type ReadyEvent, readyPersonName, savedName, titleOf } from './readyOccasion.ts';
import { readyMessageTitle } from './readyTitle.ts';

type SavedDate = ReadyEvent & DayFields;

/**
 * What a date is called, whatever is noted beside it: "sarah's birthday", also for Sarah's card. A
 * title that says more, like "Mom's birthday party", counts as it stands.
 */
function calledAs(stored: SavedDate): string {
  const title = titleOf(stored);
  const named = readOccasionTitle(title)?.name;
  const date = { ...stored, contactName: savedName(stored) || named, notes: '', tags: [] };
  const headline = readyMessageTitle(date);
  const saysNoMore =
    named || canonicalOccasionKey(title) || isCalled(title, readyPersonName(date) || title);
  return (saysNoMore ? headline : `${headline}: ${title}`).toLowerCase();
}

/**
 * Whether two saved dates are the same one. Both come back every year on the same day, or both come
 * once and for the same occasion; and they are called the same.
 */
export function isSameDate(a: SavedDate, b: SavedDate): boolean {
  const [day, other] = [rawDateKey(a), rawDateKey(b)];
  // This first, because it is quick: a new date is compared with all others.
  if (!day || day.slice(5) !== other?.slice(5)) return false;
  const recurrence = effectiveRecurrence(a);
  if (recurrence !== effectiveRecurrence(b) || calledAs(a) !== calledAs(b)) return false;
  const occasion = (date: SavedDate) => occasionId(date.eventType || date.type);
  return (
    recurrence === 'yearly' ||
    (recurrence === 'one-time' && day === other && occasion(a) === occasion(b))
  );
}
