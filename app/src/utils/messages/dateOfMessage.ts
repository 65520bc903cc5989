import { type DateKey, daysBetweenKeys } from '../civilDate.ts';
import { nearestOccurrence, recentDays } from '../occasionDates.ts';
import { occasionToWrite } from '../occasionDisplay.ts';
import { occasionId, withoutBelated } from '../occasionOptions.ts';
import { isSameName, namesFit } from '../personName.ts';
import { textOf } from '../untrusted.ts';
import { isTyped } from './readyMessage.ts';
import {
  ownerName,
  type ReadyEvent,
  readyOccasionKey,
  readyRecipientEmail,
} from './readyOccasion.ts';
import { isCurrent, type MessagedDate, occurrenceOfSend, sendFor } from './readyOccurrence.ts';
import type { ReadyOccasion } from './readyTemplates.ts';

type SavedMessage = {
  [field in 'recipient' | 'occasion' | 'eventId' | 'dateKey' | 'contactId' | 'createdAt']?: unknown;
};

type OwnDate = MessagedDate & { id: string; contactId?: unknown };

const occasionOf = (date: MessagedDate) => occasionId(occasionToWrite(date));

/** Dates of these kinds take a message for any occasion. */
const OPEN = new Set<ReadyOccasion>(['other', 'meeting', 'holiday']);

/** The only occasion whose messages are a date's own, unless all are. */
export function acceptedOccasion(date: ReadyEvent): ReadyOccasion | undefined {
  const occasion = readyOccasionKey(date);
  return OPEN.has(occasion) ? undefined : occasion;
}

/** Whether a message can be a date's own: one for a "60th birthday" is a birthday's. */
export function isOwnOccasion(occasion: string, date: ReadyEvent): boolean {
  const only = acceptedOccasion(date);
  return !only || only === readyOccasionKey({ eventType: withoutBelated(occasion) });
}

/**
 * The date that a message counts for once it is sent, and the occurrence: the one that it was written
 * for, else the nearest of its person's date for the same occasion, if that is near enough and the
 * user hasn't typed another message for it. An e-mail is for whoever has its address and a name that
 * fits, as "Ben" fits Ben Hill, else for whoever has exactly that name and no address.
 */
export function dateOfMessage<Saved extends OwnDate>(
  message: SavedMessage,
  dates: readonly Saved[],
  { today, address }: { today: DateKey; address?: string },
): { date: Saved; dateKey: DateKey } | undefined {
  const { recipient, occasion, eventId, dateKey, contactId, createdAt } = message;
  /** The editor may have found the person by name alone: an e-mail to another address isn't for them. */
  const mayBeAt = (date: Saved) => !address || [address, ''].includes(readyRecipientEmail(date));
  const written = dates.filter(
    (date) =>
      isCurrent(message, date) &&
      (date.id === eventId || (contactId && date.contactId === contactId && mayBeAt(date))),
  );
  const own = written.find(({ id }) => id === eventId);
  if (own) {
    const text = { dateKey, writtenAt: createdAt };
    return { date: own, dateKey: occurrenceOfSend(own, text, today) };
  }
  const name = textOf(recipient);
  const wanted = occasionId(withoutBelated(textOf(occasion)));
  const named = dates.filter((date) => name && isSameName(ownerName(date), name));
  const atAddress = dates.filter(
    (date) => address && readyRecipientEmail(date) === address && namesFit(ownerName(date), name),
  );
  const others = named.filter((date) => !address || !readyRecipientEmail(date));
  const [date, ...more] =
    [written, atAddress, others]
      .map((theirs) => theirs.filter((each) => occasionOf(each) === wanted))
      .find((theirs) => theirs.length > 0) ?? [];
  const nearest = date && more.length === 0 && nearestOccurrence(date, today);
  const isNear = nearest && Math.abs(daysBetweenKeys(today, nearest) ?? Infinity) <= recentDays;
  if (!isNear || isTyped(date, nearest)) return;
  // Only guessed to be for the date, it doesn't replace what was sent for it.
  const send = sendFor(date, nearest);
  if (!send || send.status === 'failed') return { date, dateKey: nearest };
}
