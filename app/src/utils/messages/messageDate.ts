import { type DateKey, daysBetweenKeys } from '../civilDate.ts';
import { nearestOccurrence, recentDays } from '../occasionDates.ts';
import { occasionToWrite } from '../occasionDisplay.ts';
import { occasionId, withoutBelated } from '../occasionOptions.ts';
import { isSameName } from '../personName.ts';
import { textOf } from '../untrusted.ts';
import { isTyped } from './readyMessage.ts';
import { ownerName, readyRecipientEmail } from './readyOccasion.ts';
import { isCurrent, type MessagedDate, occurrenceOfSend } from './readyOccurrence.ts';

type SavedMessage = {
  [field in 'recipient' | 'occasion' | 'eventId' | 'dateKey' | 'contactId' | 'createdAt']?: unknown;
};

type OwnDate = MessagedDate & { id: string; contactId?: unknown };

const occasionOf = (date: MessagedDate) => occasionId(occasionToWrite(date));

/** The dates that a message was written for: its own, and those of its person. */
export const datesWrittenFor = <Saved extends OwnDate>(
  message: SavedMessage,
  dates: readonly Saved[],
): Saved[] =>
  dates.filter(
    (date) =>
      isCurrent(message, date) &&
      (date.id === message.eventId || (message.contactId && date.contactId === message.contactId)),
  );

/**
 * The date that a message counts for once it is sent, and the occurrence: the one that it was written
 * for, else the nearest of its person's date for the same occasion, if that is near enough and the
 * user hasn't typed another message for it. The address tells who it is if nobody is saved under the
 * recipient's name: Ben Hill may be "Ben".
 */
export function dateOfMessage<Saved extends OwnDate>(
  message: SavedMessage,
  dates: readonly Saved[],
  { today, address }: { today: DateKey; address?: string },
): { date: Saved; dateKey: DateKey } | undefined {
  const { recipient, occasion, eventId, dateKey, createdAt } = message;
  const written = datesWrittenFor(message, dates);
  const own = written.find(({ id }) => id === eventId);
  if (own) {
    const text = { dateKey, writtenAt: createdAt };
    return { date: own, dateKey: occurrenceOfSend(own, text, today) };
  }
  const name = textOf(recipient);
  const wanted = occasionId(withoutBelated(textOf(occasion)));
  const named = dates.filter((date) => name && isSameName(ownerName(date), name));
  const atAddress = (named.length > 0 ? named : dates).filter(
    (date) => readyRecipientEmail(date) === address,
  );
  // Then a namesake with another address isn't meant, but their record without one may be.
  const others = atAddress.length > 0 ? named.filter((date) => !readyRecipientEmail(date)) : named;
  const [date, ...more] =
    [written, atAddress, others]
      .map((theirs) => theirs.filter((each) => occasionOf(each) === wanted))
      .find((theirs) => theirs.length > 0) ?? [];
  const nearest = date && more.length === 0 && nearestOccurrence(date, today);
  const isNear = nearest && Math.abs(daysBetweenKeys(today, nearest) ?? Infinity) <= recentDays;
  if (isNear && !isTyped(date, nearest)) return { date, dateKey: nearest };
}
