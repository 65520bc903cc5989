import { setImmediate as breathe } from 'node:timers/promises';
import { addDays, daysBetweenKeys, todayKey } from '#rules/civilDate.ts';
import { rawDateKey } from '#rules/occasionDates.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS, effectiveReminderDays } from '#rules/reminderDays.ts';
import { readDate } from '../dates.ts';
import { mailWishesOf } from '../profile.ts';
import type { Services } from '../services.ts';
import { nextMail } from './nextMail.ts';
import { reminderMail } from './reminderMail.ts';

/*
 * How reminder mails go out
 *
 * Each document in `reminders` has a plan: when its next mail goes out, and which occurrence
 * it is about. Plans are indexed by due time, so polling is cheap while none is due.
 *
 * - A plan follows its reminder and its user's time zone: whatever has changed since is planned
 *   anew before mails are sent, also after a crash.
 * - A mail, the note that it went out and the mark on the reminder are written together or not at
 *   all. A date that comes back from the trash keeps its identifier, and with it these notes.
 * - A mail that was held up still goes out, with the right number of days, while the date is ahead.
 */

const minute = 60_000;
/** After this many e-mails the job yields to waiting requests. */
const mailsAtOnce = 20;

/** Sends the reminder mails, each when it is due and once. */
export function openReminders({ database, documents, accounts, mail, clock, webOrigin }: Services) {
  const planOf = database.prepare('SELECT * FROM reminder_plans WHERE path = ?');
  const setPlan = database.prepare(
    'INSERT OR REPLACE INTO reminder_plans VALUES (?, ?, ?, ?, ?, ?, ?)',
  );
  const dropPlan = database.prepare('DELETE FROM reminder_plans WHERE path = ?');
  const duePlans = database.prepare('SELECT path FROM reminder_plans WHERE due <= ? ORDER BY due');
  const plansElsewhere = database.prepare(
    'SELECT path FROM reminder_plans WHERE owner = ? AND time_zone <> ?',
  );
  const mailOf = database.prepare(
    'SELECT days_away FROM reminder_mails WHERE occurrence = ? AND event = ?',
  );
  const noteMail = database.prepare('INSERT OR REPLACE INTO reminder_mails VALUES (?, ?, ?)');
  const forgetMails = database.prepare('DELETE FROM reminder_mails WHERE occurrence < ?');

  const { store } = documents;
  const planned = database.prepare('SELECT max(version) AS version FROM reminder_plans').get();
  const since = Number(planned?.version);
  const changed = new Set(
    ['reminders', 'users'].flatMap((collection) =>
      store.changedSince({ collection }, since).map(({ path }) => path),
    ),
  );

  /** How many days before an occurrence its last mail went out. */
  function lastMail(eventId: string, occurrence: string) {
    const last = mailOf.get(occurrence, eventId);
    return last && Number(last.days_away);
  }

  function plan(path: string) {
    const reminder = documents.get(path);
    if (!reminder) return dropPlan.run(path);
    const date = readDate(reminder);
    const owner = String(reminder.userId);
    const { timeZone } = mailWishesOf(documents, owner);
    const series = `${rawDateKey(date)} ${date.recurrence}`;
    const next = nextMail(date, {
      now: clock(),
      timeZone,
      days: effectiveReminderDays(reminder) ?? [1],
      isNew: planOf.get(path)?.series !== series,
      lastMail: (occurrence) => lastMail(String(reminder.eventId), occurrence),
    });
    const { occurrence = null, due = null, isFirst = false } = next ?? {};
    // A date stays new until its first mail has gone out.
    const known = isFirst ? '' : series;
    setPlan.run(path, owner, timeZone, known, occurrence, due, store.version());
  }

  /** Clients write reminders, so a malformed one must not stop the others. */
  function planAlone(path: string) {
    try {
      plan(path);
    } catch (error) {
      console.error(`No mail could be planned for ${path}:`, error);
      dropPlan.run(path);
    }
  }

  function planChanged() {
    if (changed.size === 0) return;
    database.exec('BEGIN IMMEDIATE');
    try {
      for (const path of changed) {
        const [collection, uid = ''] = path.split('/');
        if (collection === 'reminders') planAlone(path);
        else {
          const { timeZone } = mailWishesOf(documents, uid);
          // Added to the set being iterated, so this loop plans them too.
          for (const plan of plansElsewhere.all(uid, timeZone)) changed.add(String(plan.path));
        }
      }
      database.exec('COMMIT');
      changed.clear();
    } catch (error) {
      database.exec('ROLLBACK');
      throw error;
    }
  }

  /** Sends a mail that is due. Returns whether it went out. */
  function send(path: string): boolean {
    const plan = planOf.get(path);
    const now = clock();
    if (!plan || plan.due === null || Number(plan.due) > now) return false;
    const [uid, timeZone] = [String(plan.owner), String(plan.time_zone)];
    const occurrence = String(plan.occurrence);
    const today = todayKey({ now, timeZone });
    const daysAway = daysBetweenKeys(today, occurrence) ?? -1;
    const account = accounts.get(uid);

    if (daysAway >= 0 && !(account?.emailVerified && mailWishesOf(documents, uid).wantsReminders)) {
      // Near dates stay due until the user can be reached; the others are skipped.
      const isOver = todayKey({ now: Number(plan.due), timeZone }) < today;
      if (isOver && daysAway > EMAIL_ON_SAVE_WITHIN_DAYS) changed.add(path);
      return false;
    }
    const eventId = String(documents.get(path)?.eventId);
    const event = documents.get(`events/${eventId}`);
    const isSent = (lastMail(eventId, occurrence) ?? Number.POSITIVE_INFINITY) <= daysAway;
    changed.add(path);
    if (daysAway < 0 || isSent || !account || event?.userId !== uid) return false;

    const reminder = { uid, to: account.email, eventId, event, occurrence, daysAway };
    documents
      .batch()
      .update(path, { reminderSent: true, reminderSentAt: new Date(now) })
      .commit(() => {
        mail.send(reminderMail(documents, webOrigin, reminder));
        noteMail.run(occurrence, eventId, daysAway);
      });
    return true;
  }

  async function sendDue(): Promise<number> {
    let sent = 0;
    planChanged();
    const due = duePlans.all(clock());
    for (const [index, { path }] of due.entries()) {
      if (index % mailsAtOnce === mailsAtOnce - 1) await breathe();
      try {
        if (send(String(path))) sent++;
      } catch (error) {
        console.error(`The mail of ${path} could not be sent:`, error);
      }
    }
    planChanged();
    forgetMails.run(addDays(todayKey({ now: clock(), timeZone: 'UTC' }), -2));
    return sent;
  }

  let running: Promise<number> = Promise.resolve(0);
  /** Sends what is due now, after any run in progress. Returns the number of e-mails. */
  const run = () => (running = running.then(sendDue, sendDue));
  const runAlone = () => run().catch((error) => console.error('No reminders were sent:', error));

  let soon: NodeJS.Timeout | undefined;
  store.onCommit((changes) => {
    const before = changed.size;
    for (const { path } of changes) if (/^(reminders|users)\/[^/]+$/.test(path)) changed.add(path);
    if (changed.size === before) return;
    clearTimeout(soon);
    soon = setTimeout(runAlone);
  });
  const everyMinute = setInterval(runAlone, minute);
  runAlone();

  return {
    run,
    close() {
      clearTimeout(soon);
      clearInterval(everyMinute);
    },
  };
}

export type Reminders = ReturnType<typeof openReminders>;
