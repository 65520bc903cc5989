import { addDays, type DateKey, type Today, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { effectiveReminderDays, reminderDayWords } from '#rules/reminderDays.ts';
import { dateKeyInZone } from '../../utils/dates/occasionCountdown.ts';
import {
  type Obstacle,
  obstacles,
  obstacleTo,
  type ReminderEligibility,
  reminderPromise,
} from '../../utils/notifications/reminderPromise.ts';
import type { Reminder } from '../../utils/people/records.ts';

export type ReminderStatus = {
  /** Why no e-mail will be sent, if none will. */
  reason: Obstacle | 'reminders_off' | null;
  label: string;
  /** The label describes an e-mail that has gone out, or that the mail server refused. */
  outcome?: 'sent' | 'failed';
};

type DateWithReminders = Omit<Partial<SavedEvent>, 'id' | 'userId'>;

/** The day of the last reminder e-mail. A day to come was written by a clock that ran ahead. */
function lastMailDay(reminder: Reminder | undefined, today: Today): DateKey | null {
  if (reminder?.reminderSent === undefined) return null;
  const { reminderSentAt, lastReminderSentAt, sentAt } = reminder;
  const day = dateKeyInZone(reminderSentAt || lastReminderSentAt || sentAt, today);
  return day !== null && day <= todayKey(today) ? day : null;
}

/** The first day that can still bring an e-mail: today, unless today's is out. */
function firstOpenDay(reminder: Reminder | undefined, today: Today): DateKey {
  const now = todayKey(today);
  return lastMailDay(reminder, today) === now ? addDays(now, 1) : now;
}

const short = (key: DateKey) => formatDateKey(key, 'short');

/** The reminder status shown on a date's card. */
export function reminderStatusLine(
  event: DateWithReminders,
  eligibility: ReminderEligibility,
  reminder?: Reminder,
  today: Today = {},
): ReminderStatus {
  const days = effectiveReminderDays(event, reminder) ?? [1];
  if (days.length === 0) {
    return { reason: 'reminders_off', label: 'No reminders for this person' };
  }
  const next = nextEventDateKey(event, today);
  const [coming] = comingReminders(event, days, firstOpenDay(reminder, today));
  const isForNext = coming?.occurrence === next;

  const reason = obstacleTo(eligibility);
  if (reason) {
    const planned =
      coming && isForNext
        ? ` Planned: ${reminderDayWords(coming.daysBefore).toLowerCase()} (${short(coming.day)}).`
        : '';
    return { reason, label: obstacles[reason] + planned };
  }

  const mailDay = lastMailDay(reminder, today);
  // Older e-mails were about earlier occurrences.
  const earliest = next && addDays(next, -Math.max(...days) - 1);
  if (earliest && mailDay && mailDay >= earliest && mailDay <= next) {
    const then = coming && isForNext ? `. Next on ${short(coming.day)}` : '';
    const outcome = reminder?.reminderSent ? 'sent' : 'failed';
    const what = outcome === 'sent' ? 'Reminder emailed' : "Reminder couldn't be emailed";
    return { reason, outcome, label: `${what} ${short(mailDay)}${then}` };
  }
  if (!coming) return { reason, label: 'No reminder for this date' };
  const { daysBefore, day } = coming;
  if (!isForNext) return { reason, label: `Next reminder: ${short(day)}` };
  const when = daysBefore === 0 ? 'for the day itself' : reminderDayWords(daysBefore);
  return { reason, label: `Email reminder scheduled ${when} (${short(day)})` };
}

/** "We will email you 7 days before and on the day.", as far as that is still to come. */
export function reminderDaysSummary(
  event: DateWithReminders,
  days: readonly number[],
  eligibility: ReminderEligibility,
  reminder?: Reminder,
  today: Today = {},
): string {
  if (days.length === 0) return 'No reminder emails for this date.';
  const from = firstOpenDay(reminder, today);
  const [first] = comingReminders(event, days, from);
  if (!first) return 'No email will come: these days have passed.';
  const left = days
    .filter((day) => !comingReminders(event, [day], from).next().done)
    .toSorted((a, b) => b - a);
  const isLate =
    first.daysBefore !== left[0] || first.occurrence !== nextEventDateKey(event, today);
  const words = left.map((day) => reminderDayWords(day).toLowerCase()).join(' and ');
  const next = isLate ? `, next on ${short(first.day)}` : '';
  return reminderPromise(`We will email you ${words}${next}.`, eligibility);
}
