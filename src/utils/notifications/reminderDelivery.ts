import { httpsCallable } from 'firebase/functions';
import { functions } from '../cloud/cloudClient.ts';

const getStatus = httpsCallable<void, { paused?: unknown } | null>(
  functions,
  'getReminderDeliveryStatus',
);

/** Whether reminder mails are paused for everybody; they count as paused while nobody can tell. */
export async function loadReminderDeliveryPaused(): Promise<boolean> {
  try {
    return (await getStatus()).data?.paused !== false;
  } catch {
    return true;
  }
}
