import { setImmediate as nextTurn } from 'node:timers/promises';
import { MINUTE } from '#rules/civilDate.ts';
import type { Services } from '../services.ts';
import { openPlans } from './plans.ts';
import { reminderOf, sendReminder } from './sendReminder.ts';
import { openSentMails } from './sentMails.ts';

/** For one user. Far beyond any real need, but a few crafted dates could ask for any number. */
const mostInADay = 1000;

/**
 * The reminder job. Every occurrence gets one mail for each reminder day, in the user's morning. One
 * that was held up still goes while its occurrence is ahead, and says the right number of days.
 */
export function openReminders(services: Services) {
  const { documents, accounts, clock } = services;
  const sentMails = openSentMails(services);
  const plans = openPlans(services, sentMails);
  let isClosed = false;

  /** Sends a reminder's mail if it is still due. Returns whether that settled one. */
  function send(path: string): boolean {
    const plan = plans.get(path);
    if (!plan?.due || plan.due > clock()) return false;
    const { uid, occurrence } = plan;
    const eventId = String(documents.get(path)?.eventId);
    const reminder = reminderOf(services, { uid, eventId, occurrence });
    if (!reminder) {
      plans.drop(path);
      return false;
    }
    const noteSent = () => sentMails.note(eventId, occurrence, reminder.daysAway);
    const limited = `reminder ${uid}`;
    if (accounts.tries.within(limited).length >= mostInADay) noteSent();
    else {
      sendReminder(services, { ...reminder, path }, () => {
        noteSent();
        accounts.tries.add(limited, uid);
      });
    }
    return true;
  }

  /** Waiting requests get their turn after each mail and each slice of planning. */
  async function sendDue(): Promise<number> {
    let sent = 0;
    const failed = new Set<string>();
    // A date with a short recurrence can have several mails due, one in each round.
    for (let hasMore = true; hasMore; ) {
      await nextTurn();
      if (isClosed) return sent;
      hasMore = plans.update();
      for (const path of plans.due()) {
        if (failed.has(path)) continue;
        await nextTurn();
        if (isClosed) return sent;
        // The plan may be old: its occurrence may have passed, or a request may have changed it.
        plans.refresh(path);
        try {
          if (!send(path)) continue;
          sent++;
          hasMore = true;
          plans.markChanged(path);
        } catch (error) {
          failed.add(path);
          console.error(`The mail of ${path} could not be sent:`, error);
        }
      }
    }
    sentMails.forgetPast();
    return sent;
  }

  let running: Promise<number> = Promise.resolve(0);
  /** Sends what is due now, after any run in progress. Returns the number of reminders sent. */
  const run = () => (running = running.then(sendDue, sendDue));
  const runAlone = () => run().catch((error) => console.error('No reminders were sent:', error));

  let soon: NodeJS.Timeout | undefined;
  function replan(path: string) {
    if (isClosed) return;
    plans.markChanged(path);
    soon ??= setTimeout(() => {
      soon = undefined;
      runAlone();
    });
  }
  documents.store.onCommit((changes) => {
    for (const { path } of changes) if (/^(reminders|users)\/[^/]+$/.test(path)) replan(path);
  });
  accounts.onVerified((uid) => replan(`users/${uid}`));
  const everyMinute = setInterval(runAlone, MINUTE);
  runAlone();

  return {
    run,
    close() {
      isClosed = true;
      clearTimeout(soon);
      clearInterval(everyMinute);
    },
  };
}

export type Reminders = ReturnType<typeof openReminders>;
