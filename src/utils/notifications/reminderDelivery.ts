import { callCloud } from '../cloud/callCloud.ts';
import { isOfflineError } from '../cloud/plainError.ts';

let lastAnswer: boolean | undefined;

/** What was said last; undefined before the first answer. */
export const lastReminderDeliveryPaused = () => lastAnswer;

/**
 * Whether reminder e-mails are paused for everybody; true if the backend can't tell. Being offline
 * says nothing about them, so the last answer stands.
 */
export async function loadReminderDeliveryPaused(): Promise<boolean> {
  try {
    lastAnswer = (await callCloud('getReminderDeliveryStatus', {})).paused !== false;
  } catch (error) {
    if (!isOfflineError(error)) lastAnswer = true;
  }
  return lastAnswer ?? false;
}
