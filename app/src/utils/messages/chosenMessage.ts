import { toMillis } from '../civilDate.ts';
import { occasionToWrite } from '../occasionDisplay.ts';
import { recordOf, textOf } from '../untrusted.ts';
import { READY_MESSAGE_MAX_LENGTH } from './readyMessage.ts';
import { readyPersonName } from './readyOccasion.ts';
import { type MessagedDate, occurrenceOfText } from './readyOccurrence.ts';
import { inYearOf } from './readyTitle.ts';

/*
 * The message that the user has chosen for a date: picked, written for them, or typed on the date's
 * reminder page
 *
 * It is stored with the date. What is typed may correct one of the user's saved messages, and becomes
 * one itself before another text takes its place, so that it is never lost.
 */

export type Choice = {
  text: string;
  /** "own" is what the user typed for the date. */
  source: 'template' | 'ai' | 'own';
  dateKey?: string;
  /** The saved message that it comes from or corrects. */
  greetingId?: string;
  /** When the user typed or asked for it. */
  chosenAt?: string;
  /** For what is typed: the same while the user types in one go. */
  editId?: string;
  /** For what is typed: the `chosenAt` of the text that the box showed before. */
  shownAt?: string;
};

/** A choice as it is stored in a date's `chosenMessage`. */
export const chosenFields = ({
  text,
  source,
  dateKey = '',
  greetingId,
  chosenAt,
  ...edit
}: Choice) => ({
  text: text.trim().slice(0, READY_MESSAGE_MAX_LENGTH),
  source,
  dateKey: /^\d{4}-\d\d-\d\d$/.test(dateKey) ? dateKey : null,
  greetingId: greetingId || null,
  chosenAt: chosenAt ?? new Date().toISOString(),
  ...edit,
});

export type ChosenMessage = Required<Omit<Choice, 'source'>> & { isTyped: boolean };

/** Reads a date's `chosenMessage`. An emptied box has no text. */
export function readChosenMessage(chosenMessage: unknown): ChosenMessage {
  const { text, source, greetingId, dateKey, chosenAt, editId, shownAt } = recordOf(chosenMessage);
  return {
    isTyped: source === 'own',
    text: textOf(text),
    greetingId: textOf(greetingId),
    dateKey: textOf(dateKey),
    chosenAt: textOf(chosenAt),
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
    ? { text: textOf(greeting), dateKey: greetingFor, chosenAt: greetingGenerated }
    : undefined;

type OwnDate = MessagedDate & { id: string; contactId?: unknown };

type DateText = { text: string; dateKey?: unknown; chosenAt?: unknown };

/** The fields of the saved message that a date's text becomes. */
export function keptMessage(date: OwnDate, { text, dateKey, chosenAt }: DateText) {
  const occurrence = occurrenceOfText(date, { dateKey, writtenAt: chosenAt }) ?? '';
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
    createdAt: new Date(toMillis(chosenAt) ?? Date.now()),
  };
}
