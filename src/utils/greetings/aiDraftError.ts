/*
 * Turns a failed draft request into a sentence for the user. Connection and session problems come
 * first, then the backend's own words if they are readable, then fixed texts by code.
 */
import { cloudError } from '../cloud/cloudError.ts';

export const AI_DRAFT_UNAVAILABLE_MESSAGE =
  'AI drafts are not available right now. Please try again later. No message was written and you were not charged.';

/** Whether the backend turned the request down on purpose. */
export const isRefusal = (code: string): boolean =>
  ['invalid-argument', 'permission-denied', 'resource-exhausted', 'failed-precondition'].includes(
    code,
  );

const technical =
  /^(functions|auth|firestore)\/|firebase|deadline-exceeded|status code|\bat \S+:\d/i;

/**
 * A single word is taken for a code, not an explanation, and so is longer or technical text such
 * as "Failed at writer.js:12".
 */
const isSentence = (text: string) => /\s/.test(text) && text.length <= 300 && !technical.test(text);

/** Tells the user why no draft was written, in the backend's words where they are readable. */
export function aiDraftErrorMessage(error: unknown): string {
  const { code, message } = cloudError(error);
  if (navigator.onLine === false || code === 'offline') {
    return "You're offline. Reconnect to the internet and try again. No message was written.";
  }
  if (code === 'unauthenticated') {
    return 'Your session ended. Log in again, then try once more. No message was written.';
  }
  // Other codes, such as "unknown", never show the backend's message, however readable it is.
  const mayExplain = isRefusal(code) || code === 'unavailable' || code === 'deadline-exceeded';
  if (mayExplain && isSentence(message)) return message;
  if (code === 'deadline-exceeded') {
    return 'The AI writer took too long to answer. No message was written. Please try again.';
  }
  // A message that merely repeats the code is treated as a failed connection; any other internal
  // error gets the general text.
  if (code === 'internal' && message.toLowerCase() === 'internal') {
    return 'Tivalune could not reach the AI writer. Check your connection, then try again. No message was written.';
  }
  return AI_DRAFT_UNAVAILABLE_MESSAGE;
}
