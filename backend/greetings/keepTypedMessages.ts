import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { toMillis } from '#rules/civilDate.ts';
import {
  type ChosenMessage,
  keptMessage,
  readChosenMessage,
} from '#rules/messages/chosenMessage.ts';
import { type MessagedDate, occurrenceOfText, sendFor } from '#rules/messages/readyOccurrence.ts';
import { isEntityId } from '#rules/textForms.ts';
import { readDate } from '../dates.ts';
import type { Batch, Documents } from '../documents/documents.ts';
import { type Data, toData } from '../documents/plain.ts';

/*
 * What the user types for a date is stored as its chosen message. Whatever takes its place, a typed text
 * that nobody has replaced knowingly becomes one of the user's unsent messages:
 *
 * - A text is replaced by what was typed on in one go, and by one whose writer had seen it.
 * - Otherwise the later text is the date's message, and the earlier one is kept.
 * - An emptied box removes only what its writer had seen.
 * - Once a message for a day was e-mailed, other texts for that day are kept, and the one that was sent
 *   needs no copy.
 */

/** Keeps what commits would take from their dates, whoever makes them. */
export function keepTypedMessages(documents: Documents) {
  documents.addTrigger((changes, more) => {
    for (const { path, before, after } of changes) {
      if (!path.startsWith('events/') || !before || !after) continue;
      if (isDeepStrictEqual(before.fields.chosenMessage, after.fields.chosenMessage)) continue;
      const id = path.slice('events/'.length);
      settle(documents, more, { id, before: toData(before.fields), after: toData(after.fields) });
    }
  });
}

/** Decides which of two messages is a date's from now on, and what that would lose. */
function choose(date: MessagedDate, old: ChosenMessage, next: ChosenMessage) {
  const dayOf = ({ dateKey, chosenAt }: ChosenMessage) =>
    occurrenceOfText(date, { dateKey, writtenAt: chosenAt }) ?? '';
  const sendOf = (message: ChosenMessage) => sendFor(date, dayOf(message));
  const hasSeen = (message: ChosenMessage, other: ChosenMessage) =>
    message.isTyped &&
    ((message.shownAt !== '' && message.shownAt === other.chosenAt) ||
      (message.editId === other.editId && message.chosenAt >= other.chosenAt));
  const replaces = (message: ChosenMessage, other: ChosenMessage) =>
    dayOf(message) === dayOf(other) && (message.text === other.text || hasSeen(message, other));

  const isSent = sendOf(next)?.status === 'sent';
  // Without a time, there is no next message: the old one was taken away on purpose.
  const isOutdated =
    old.text !== '' && next.chosenAt !== '' && (next.text === '' || next.chosenAt < old.chosenAt);
  const isRejected =
    !replaces(next, old) && (isOutdated || (next.isTyped && (isSent || replaces(old, next))));
  const [stays, other] = isRejected ? [old, next] : [next, old];
  const isLost = other.isTyped && other.text !== '' && !replaces(stays, other);
  return { isRejected, stays, lost: isLost ? other : undefined, sentId: sendOf(other)?.greetingId };
}

type DateChange = { id: string; before: Data; after: Data };

function settle(documents: Documents, changes: Batch, { id, before, after }: DateChange) {
  const old = readChosenMessage(before.chosenMessage);
  const next = readChosenMessage(after.chosenMessage);
  const { isRejected, stays, lost, sentId = '' } = choose(readDate(after), old, next);
  if (isRejected) changes.update(`events/${id}`, { chosenMessage: before.chosenMessage ?? null });

  const greetings = `users/${after.userId}/greetings`;
  const saved = (greetingId: string) =>
    isEntityId(greetingId) ? documents.get(`${greetings}/${greetingId}`) : undefined;
  // A copy that was kept of an earlier state of this text, or of the one that it replaces. Once
  // corrected, it holds other words.
  const shownAt = toMillis(next.shownAt);
  const isOutOfDate = (message: { id: string; data: Data }) =>
    !message.data.correctedBy &&
    (message.id === next.editId ||
      (shownAt !== null && toMillis(message.data.createdAt) === shownAt));
  const outOfDate = next.isTyped
    ? documents.list(greetings, { eventId: id, sent: false }).filter(isOutOfDate)
    : [];
  for (const message of outOfDate) changes.delete(`${greetings}/${message.id}`);

  if (!lost || saved(sentId)?.text === lost.text) return;
  const { greetingId, editId } = lost;
  const corrected = saved(greetingId);
  // Another device may have corrected the same one.
  const isCorrection =
    greetingId !== stays.greetingId &&
    corrected?.sent === false &&
    (corrected.correctedBy ?? editId) === editId &&
    !outOfDate.some((message) => message.id === greetingId);
  if (isCorrection) {
    changes.update(`${greetings}/${greetingId}`, { text: lost.text, correctedBy: editId });
  } else {
    // The date's message hides the one that it corrects.
    const { sent, correctedBy } = saved(editId) ?? {};
    const isFree =
      isEntityId(editId) && editId !== stays.greetingId && sent !== true && !correctedBy;
    const message = keptMessage({ ...readDate(isRejected ? after : before), id }, lost);
    changes.set(`${greetings}/${isFree ? editId : randomUUID()}`, message);
  }
}
