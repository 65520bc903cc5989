import { callCloud } from '../cloud/callCloud.ts';

/** Whether reminder e-mails are paused for everybody; true if the status can't be loaded. */
export async function loadReminderDeliveryPaused(): Promise<boolean> {
  try {
    return (await callCloud('getReminderDeliveryStatus', {})).paused !== false;
  } catch {
    return true;
  }
}
