import { callCloud } from '../cloud/callCloud.ts';
import { isOfflineError } from '../cloud/plainError.ts';

/**
 * Whether reminder e-mails are paused for everybody; true if the backend can't tell. Being offline
 * says nothing about them.
 */
export async function loadReminderDeliveryPaused(): Promise<boolean> {
  try {
    return (await callCloud('getReminderDeliveryStatus', {})).paused !== false;
  } catch (error) {
    return !isOfflineError(error);
  }
}
