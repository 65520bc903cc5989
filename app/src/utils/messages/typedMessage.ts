import { toMillis } from '../civilDate.ts';
import { occasionToWrite } from '../occasionDisplay.ts';
import { recordOf, textOf } from '../untrusted.ts';
import { readyPersonName } from './readyOccasion.ts';
import { type MessagedDate, occurrenceOfText } from './readyOccurrence.ts';
import { inYearOf } from './readyTitle.ts';

/*
 * What the user has typed for a date, on its reminder page
 *
 * It is stored with the date, and may correct one of the user's saved messages. Before another
 * message takes its place, the backend makes it a saved message itself, so that it is never lost.
 */

type ChosenMessage = {
  /** Typed by the user; not picked, nor written for them. */
  isTyped: boolean;
  /** Empty if there is no message, or if the user has emptied the box. */
  text: string;
  /** The saved message that it comes from or corrects, if any. */
  greetingId: string;
  dateKey: string;
  typedAt: string;
  /** What was typed in one go has one ID. */
  editId: string;
  /** When the text had been chosen that the box showed before. */
  shownAt: string;
};

export function readChosenMessage(chosenMessage: unknown): ChosenMessage {
  const { text, source, greetingId, dateKey, chosenAt, editId, shownAt } = recordOf(chosenMessage);
  return {
    isTyped: source === 'own',
    text: textOf(text),
    greetingId: textOf(greetingId),
    dateKey: textOf(dateKey),
    typedAt: textOf(chosenAt),
    editId: textOf(editId),
    shownAt: textOf(shownAt),
  };
}

/** A date's chosen message; undefined if the user hasn't typed it. */
export function typedMessage(chosenMessage: unknown): ChosenMessage | undefined {
  const chosen = readChosenMessage(chosenMessage);
  if (chosen.isTyped && chosen.text) return chosen;
}

type SavedMessage = { id: string; text?: unknown; sent?: unknown };

/** Saved messages as their dates have them: corrected, unless they were sent. */
export function withCorrections<Saved extends SavedMessage>(
  messages: readonly Saved[],
  dates: readonly Pick<MessagedDate, 'chosenMessage'>[],
): Saved[] {
  const typed = dates.map(({ chosenMessage }) => typedMessage(chosenMessage));
  const texts = new Map(typed.map((message) => [message?.greetingId, message?.text]));
  return messages.map((message) => {
    const text = message.sent === true ? undefined : texts.get(message.id);
    return text ? { ...message, text } : message;
  });
}

/** The draft that was written when a date was added, and is stored nowhere else. */
export const draftOn = ({ greeting, greetingFor, greetingGenerated }: MessagedDate) =>
  textOf(greeting)
    ? { text: textOf(greeting), dateKey: greetingFor, typedAt: greetingGenerated }
    : undefined;

type OwnDate = MessagedDate & { id: string; contactId?: unknown };

type DateText = { text: string; dateKey?: unknown; typedAt?: unknown };

/** The fields of the saved message that a date's text becomes. */
export function keptMessage(date: OwnDate, { text, dateKey, typedAt }: DateText) {
  const occurrence = occurrenceOfText(date, { dateKey, writtenAt: typedAt }) ?? '';
  const event = inYearOf(date, occurrence);
  return {
    recipient: readyPersonName(event),
    occasion: occasionToWrite(event),
    style: '',
    additionalContext: '',
    text,
    eventId: date.id,
    dateKey: occurrence,
    ...(textOf(date.contactId) && { contactId: textOf(date.contactId) }),
    sent: false,
    createdAt: new Date(toMillis(typedAt) ?? Date.now()),
  };
}
