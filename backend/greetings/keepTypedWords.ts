import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { toMillis } from '#rules/civilDate.ts';
import { keptMessage, readChosenMessage } from '#rules/messages/chosenMessage.ts';
import { type MessagedDate, occurrenceOfText, sendFor } from '#rules/messages/readyOccurrence.ts';
import { isEntityId } from '#rules/textForms.ts';
import { readDate } from '../dates.ts';
import type { Documents } from '../documents/documents.ts';
import { type Data, toData } from '../documents/plain.ts';

/*
 * What the user types for a date is stored as its chosen message. Whatever takes its place, words that
 * nobody has replaced knowingly become one of the user's unsent messages:
 *
 * - Words are replaced by what was typed on in one go, and by words whose writer had seen them.
 * - Otherwise the later text is the date's message, and the earlier one is kept.
 * - An emptied box removes only what its writer had seen.
 * - Once the message for a day was sent, other words for that day are kept, and those that were sent
 *   need no copy.
 */

type Changes = ReturnType<Documents['batch']>;
type Words = ReturnType<typeof readChosenMessage>;

/** Keeps what commits would take from their dates, whoever makes them. */
export function keepTypedWords(documents: Documents) {
  documents.addTrigger((changes, more) => {
    for (const { path, before, after } of changes) {
      if (!path.startsWith('events/') || !before || !after) continue;
      if (isDeepStrictEqual(before.fields.chosenMessage, after.fields.chosenMessage)) continue;
      const id = path.slice('events/'.length);
      settle(documents, more, { id, before: toData(before.fields), after: toData(after.fields) });
    }
  });
}

/** Decides which of two texts is a date's message from now on, and what that would lose. */
function choose(date: MessagedDate, old: Words, next: Words) {
  const dayOf = ({ dateKey, chosenAt }: Words) =>
    occurrenceOfText(date, { dateKey, writtenAt: chosenAt }) ?? '';
  const sendOf = (words: Words) => sendFor(date, dayOf(words));
  const hasSeen = (words: Words, other: Words) =>
    words.isTyped &&
    ((words.shownAt !== '' && words.shownAt === other.chosenAt) ||
      (words.editId === other.editId && words.chosenAt >= other.chosenAt));
  const replaces = (words: Words, other: Words) =>
    dayOf(words) === dayOf(other) && (words.text === other.text || hasSeen(words, other));

  const isSent = (sendOf(next)?.status ?? 'failed') !== 'failed';
  const isEarlier = old.text !== '' && (next.text === '' || next.chosenAt < old.chosenAt);
  const isRejected =
    next.isTyped && !replaces(next, old) && (isSent || isEarlier || replaces(old, next));
  const [stays, other] = isRejected ? [old, next] : [next, old];
  const isLost = other.isTyped && other.text !== '' && !replaces(stays, other);
  return { isRejected, stays, lost: isLost ? other : undefined, sentId: sendOf(other)?.greetingId };
}

type DateChange = { id: string; before: Data; after: Data };

function settle(documents: Documents, changes: Changes, { id, before, after }: DateChange) {
  const old = readChosenMessage(before.chosenMessage);
  const next = readChosenMessage(after.chosenMessage);
  const { isRejected, stays, lost, sentId = '' } = choose(readDate(after), old, next);
  if (isRejected) changes.update(`events/${id}`, { chosenMessage: before.chosenMessage ?? null });

  const greetings = `users/${after.userId}/greetings`;
  const saved = (greetingId: string) =>
    isEntityId(greetingId) ? documents.get(`${greetings}/${greetingId}`) : undefined;
  // What was kept before of the same words, or of those that they replace, is out of date.
  const seen = toMillis(next.shownAt);
  const isOutOfDate = (message: { id: string; data: Data }) =>
    message.id === next.editId || (seen !== null && toMillis(message.data.createdAt) === seen);
  const outOfDate = next.isTyped
    ? documents.list(greetings, { eventId: id, sent: false }).filter(isOutOfDate)
    : [];
  for (const message of outOfDate) changes.delete(`${greetings}/${message.id}`);

  if (!lost || saved(sentId)?.text === lost.text) return;
  const { greetingId, editId } = lost;
  const isCorrection =
    greetingId !== stays.greetingId &&
    saved(greetingId)?.sent === false &&
    !outOfDate.some((message) => message.id === greetingId);
  if (isCorrection) {
    changes.update(`${greetings}/${greetingId}`, { text: lost.text });
  } else {
    const isFree = isEntityId(editId) && saved(editId)?.sent !== true;
    const message = keptMessage({ ...readDate(isRejected ? after : before), id }, lost);
    changes.set(`${greetings}/${isFree ? editId : randomUUID()}`, message);
  }
}
