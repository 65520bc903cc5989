import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { recordOf } from '#rules/untrusted.ts';

export type Choice = {
  text: string;
  /** "own" is what the user typed for the date. */
  source: 'template' | 'ai' | 'own';
  dateKey?: string;
  greetingId?: string;
  /** When the user asked for it, if that was a while ago. */
  chosenAt?: string;
};

/** A choice as it is stored in a date's `chosenMessage`. */
export const chosenFields = ({ text, source, dateKey = '', greetingId, chosenAt }: Choice) => ({
  text: text.trim().slice(0, READY_MESSAGE_MAX_LENGTH),
  source,
  dateKey: /^\d{4}-\d\d-\d\d$/.test(dateKey) ? dateKey : null,
  greetingId: greetingId || null,
  chosenAt: chosenAt ?? new Date().toISOString(),
});

/** Whether a date's message is a saved one, and not yet changed by the user for the date. */
export const isChosen = (chosenMessage: unknown, greetingId: string) => {
  const chosen = recordOf(chosenMessage);
  return chosen.greetingId === greetingId && chosen.source !== 'own';
};
