import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';

export type Choice = {
  text: string;
  /** "own" is what the user typed for the date. */
  source: 'template' | 'ai' | 'own';
  dateKey?: string;
  greetingId?: string;
  /** When the user asked for it, if that was a while ago. */
  chosenAt?: string;
  /** For what is typed: the same while the user types in one go. */
  editId?: string;
  /** For what is typed: when the text had been chosen that the box showed before. */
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
