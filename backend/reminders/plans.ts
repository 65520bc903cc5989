import { DAY, todayKey } from '#rules/civilDate.ts';
import { effectiveRecurrence } from '#rules/eventRecurrence.ts';
import { effectiveReminderDays } from '#rules/reminderDays.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { transaction } from '../database/database.ts';
import { readDate } from '../dates.ts';
import { mailWishesOf } from '../profile.ts';
import type { Services } from '../services.ts';
import { slackChannelOf } from '../slack/posts.ts';
import { nextMail } from './nextMail.ts';
import type { SentMails } from './sentMails.ts';

/*
 * Each document in `reminders` has a plan: when its next mail is due, and which occurrence it is
 * about. Plans are indexed by due time, so polling is cheap while none is due.
 *
 * - A plan follows its reminder and its user: when either has changed in any way, it is made anew
 *   before mails are sent. After a start all are, because a new version may plan them otherwise.
 * - A new plan starts from the day of the old one, so a mail that is due and unsent stays owed.
 * - Nothing is due for a user who can't be reached, so their reminders cost nothing until they can.
 * - Sent mails are noted by the date's ID, which it keeps when it comes back from the trash.
 * - Once a clock that ran days ahead is right, what was sent then doesn't count, and all that may
 *   have been left out is owed.
 */

/** How long planning may keep requests waiting, in milliseconds. */
const sliceMs = 20;

export function openPlans(
  { database, documents, accounts, clock }: Services,
  sentMails: SentMails,
) {
  const planOf = database.prepare('SELECT * FROM reminder_plans WHERE path = ?');
  const setPlan = database.prepare(
    `INSERT OR REPLACE INTO reminder_plans
     (path, owner, time_zone, is_reachable, series, occurrence, due, planned_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const dropPlan = database.prepare('DELETE FROM reminder_plans WHERE path = ?');
  const duePlans = database.prepare('SELECT path FROM reminder_plans WHERE due <= ? ORDER BY due');
  const plansOf = database.prepare('SELECT path FROM reminder_plans WHERE owner = ?');
  const allPlans = database.prepare('SELECT path FROM reminder_plans');

  const pathsIn = (rows: Record<string, unknown>[]) => rows.map(({ path }) => String(path));

  /** The paths of the reminders and users whose plans may be out of date. */
  const changed = new Set<string>();
  const mark = (paths: string[]) => {
    for (const path of paths) changed.add(path);
  };

  function readUser(uid: string) {
    const { timeZone, wantsReminders } = mailWishesOf(documents, uid);
    const account = accounts.get(uid);
    const hasChannel = wantsReminders || slackChannelOf(documents, uid) !== undefined;
    return { timeZone, isReachable: hasChannel && account?.emailVerified === true };
  }

  function get(path: string) {
    const plan = planOf.get(path);
    return (
      plan && {
        uid: String(plan.owner),
        timeZone: String(plan.time_zone),
        isReachable: plan.is_reachable === 1,
        series: String(plan.series),
        occurrence: String(plan.occurrence),
        due: plan.due === null ? undefined : Number(plan.due),
        plannedAt: Number(plan.planned_at),
      }
    );
  }

  function plan(path: string) {
    const reminder = documents.get(path);
    if (!reminder) return dropPlan.run(path);
    const owner = String(reminder.userId);
    const { timeZone, isReachable } = readUser(owner);
    const eventId = String(reminder.eventId);
    // Only the date itself tells whether its user has chosen how it repeats.
    const { recurrence, isRecurring } = documents.get(`events/${eventId}`) ?? reminder;
    const date = readDate({ ...reminder, recurrence, isRecurring });
    const series = `${rawDateKey(date)} ${effectiveRecurrence(date)}`;
    const old = get(path);
    const now = clock();
    const dayOf = (time: number) => todayKey({ now: time, timeZone });
    const wasAhead = old && old.plannedAt > now && dayOf(old.plannedAt) > dayOf(now);
    if (wasAhead) sentMails.forgetAhead(eventId);
    const lastDue = wasAhead ? now - 365 * DAY : old?.due;
    const next = nextMail(date, {
      now,
      timeZone,
      days: effectiveReminderDays(reminder) ?? [1],
      isNew: old?.series !== series,
      isBack: isReachable && old?.isReachable === false,
      owedSince: lastDue ? todayKey({ now: lastDue, timeZone: old?.timeZone }) : undefined,
      lastMail: (occurrence) => sentMails.last(eventId, occurrence),
    });
    const { occurrence = null, due = null } = isReachable && next ? next : {};
    // A date stays new until its first mail has gone out.
    const known = next?.isFirst ? '' : series;
    const reach = Number(isReachable);
    setPlan.run(path, owner, timeZone, reach, known, occurrence, due, now);
  }

  /** Clients write reminders, so a malformed one must not stop the others. */
  function planAlone(path: string) {
    try {
      plan(path);
    } catch (error) {
      // A storage error ends the transaction, and is no fault of this reminder.
      if (!database.isTransaction) throw error;
      console.error(`No mail could be planned for ${path}:`, error);
      dropPlan.run(path);
    }
  }

  let lastUpdate = Number.POSITIVE_INFINITY;
  /** At the start, and whenever the clock has been set back. A plan may have outlived its reminder. */
  function markAll() {
    const now = clock();
    if (now < lastUpdate) {
      mark([...documents.store.pathsBelow('reminders'), ...pathsIn(allPlans.all())]);
    }
    lastUpdate = now;
  }

  /** Plans what has changed, for one slice of time. Returns whether more is left. */
  function update(): boolean {
    markAll();
    if (changed.size === 0) return false;
    const end = performance.now() + sliceMs;
    const done: string[] = [];
    transaction(database, () => {
      for (const path of changed) {
        const [collection, uid = ''] = path.split('/');
        if (collection === 'reminders') planAlone(path);
        else mark(pathsIn(plansOf.all(uid)));
        done.push(path);
        if (performance.now() > end) break;
      }
    });
    for (const path of done) changed.delete(path);
    return changed.size > 0;
  }

  return {
    get,
    update,
    /** Plans one reminder anew, at once. */
    refresh: (path: string) => transaction(database, () => planAlone(path)),
    /** Has the next `update` plan a reminder anew, or those of a user. */
    markChanged: (path: string) => changed.add(path),
    drop: (path: string) => dropPlan.run(path),
    /** The paths of the reminders whose mail is due, longest first. */
    due: () => pathsIn(duePlans.all(clock())),
  };
}
