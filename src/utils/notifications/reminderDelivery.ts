import { httpsCallable } from 'firebase/functions';
import { functions } from '../cloud/cloudClient.ts';

const getStatus = httpsCallable<void, { paused?: unknown } | null>(
  functions,
  'getReminderDeliveryStatus',
);

/** Whether reminder e-mails are paused for everybody; true if the status can't be loaded. */
export async function loadReminderDeliveryPaused(): Promise<boolean> {
  try {
    return (await getStatus()).data?.paused !== false;
  } catch {
    return true;
  }
}
