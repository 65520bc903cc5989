import { storageProblem } from '../database/database.ts';
import type { Data } from '../documents/plain.ts';
import { waitingReminder } from '../reminders/sendReminder.ts';
import type { Services } from '../services.ts';
import type { Failure } from './failure.ts';

/** Clients write reminders, so a malformed one must not stop the queue. */
function isWanted(services: Services, log: Data): boolean {
  try {
    return waitingReminder(services, log) !== undefined;
  } catch (error) {
    if (storageProblem(error)) throw error;
    return false;
  }
}

/** Why a mail from the queue is not to go, though it was when it was written. */
export function objectionTo(services: Services, uuid: string, to: string): Failure | undefined {
  const log = services.documents.get(`emailLogs/${uuid}`);
  if (log?.type === 'greeting_email') {
    const reason = services.unsubscribes.objectionOf(to);
    return reason ? { blames: 'mail', isFinal: true, reason, kind: 'unsubscribed' } : undefined;
  }
  // It stays in the queue until its day is over: its date may come back from the trash.
  if (log?.reminder && !isWanted(services, log)) {
    return { blames: 'mail', reason: 'This reminder is not wanted now.', kind: 'unwanted' };
  }
}
