import type { DateKey } from '#rules/civilDate.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { readyPersonName } from '#rules/messages/readyOccasion.ts';
import { inYearOf, readyMessageTitle } from '#rules/messages/readyTitle.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { isRecord } from '#rules/untrusted.ts';

/** The router state that other screens pass to the message editor at /greetings. */
export type EditorState = {
  /** The account that it belongs to; null if it says nothing private. */
  uid: string | null;
  recipient?: string;
  /** An occasion's key, stored name or label; any other text becomes a custom occasion. */
  occasion?: string;
  style?: string;
  language?: string;
  additionalContext?: string;
  /** The ID of the in-app template to start from. */
  templateId?: string;
  /** A text to start from, such as an example on a public template page. */
  message?: string;
  /** The relative whom that text is for, if its page says so: "mom". */
  messageFor?: string;
  /** The occurrence of a date that the message is for, and the name of the date's person, if known. */
  reminder?: { eventId: string; dateKey: DateKey; title: string; personName: string };
  /** The saved person for whom the editor was opened. */
  contactId?: string;
};

/** The state with which the editor writes for an occurrence of a date. */
export function editorStateFor(
  saved: SavedEvent,
  dateKey: DateKey,
  personName = readyPersonName(saved),
): EditorState {
  const event = inYearOf(saved, dateKey);
  return {
    uid: event.userId,
    recipient: personName,
    occasion: occasionToWrite(event),
    style: event.greetingStyle || 'friendly',
    language: event.language,
    additionalContext: event.notes,
    contactId: event.contactId,
    reminder: { eventId: event.id, dateKey, title: readyMessageTitle(event), personName },
  };
}

/**
 * The router state as far as the user may read it: the browser's history outlives a log-out, and
 * Back shows it to whoever logs in next.
 */
export const readableState = (uid: string | undefined, state: unknown): Record<string, unknown> =>
  isRecord(state) && (state.uid === uid || state.uid === null) ? state : {};
