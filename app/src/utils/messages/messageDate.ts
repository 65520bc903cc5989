import { type DateKey, daysBetweenKeys } from '../civilDate.ts';
import { contactNameKey } from '../contactKeys.ts';
import { nearestOccurrence, recentDays } from '../occasionDates.ts';
import { occasionToWrite } from '../occasionDisplay.ts';
import { occasionId } from '../occasionOptions.ts';
import { textOf } from '../untrusted.ts';
import { savedName } from './readyOccasion.ts';
import { type MessagedDate, occurrenceOfSend } from './readyOccurrence.ts';

type SavedMessage = {
  [field in 'recipient' | 'occasion' | 'eventId' | 'dateKey' | 'contactId' | 'createdAt']?: unknown;
};

type OwnDate = MessagedDate & { id: string; contactId?: unknown };

/**
 * The date that a message counts for once it is sent, and the occurrence: the one that it was written
 * for, else the nearest of its person's date for the same occasion, if that is near enough.
 */
export function dateOfMessage<Saved extends OwnDate>(
  message: SavedMessage,
  dates: readonly Saved[],
  today: DateKey,
): { date: Saved; dateKey: DateKey } | undefined {
  const { recipient, occasion, eventId, dateKey, contactId, createdAt } = message;
  const own = dates.find(({ id }) => id === eventId);
  if (own) {
    const text = { dateKey, writtenAt: createdAt };
    return { date: own, dateKey: occurrenceOfSend(own, text, today) };
  }
  const name = contactNameKey(textOf(recipient));
  const sameOccasion = dates.filter(
    (date) => occasionId(occasionToWrite(date)) === occasionId(occasion),
  );
  const ofRecord = sameOccasion.filter((date) => contactId && date.contactId === contactId);
  const ofName = sameOccasion.filter((date) => name && contactNameKey(savedName(date)) === name);
  const [date, ...others] = ofRecord.length > 0 ? ofRecord : ofName;
  const nearest = date && others.length === 0 && nearestOccurrence(date, today);
  const isNear = nearest && Math.abs(daysBetweenKeys(today, nearest) ?? Infinity) <= recentDays;
  if (isNear) return { date, dateKey: nearest };
}
