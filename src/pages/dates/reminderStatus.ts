import { addDays, type DateKey, type Today, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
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
import type { Reminder, SavedEvent } from '../../utils/people/records.ts';

export type ReminderStatus = {
  /** Why no e-mail will be sent, if none will. */
  reason: Obstacle | 'reminders_off' | null;
  label: string;
  /** The label describes an e-mail that has gone out, or that the mail server refused. */
  outcome?: 'sent' | 'failed';
};

type DateWithReminders = Omit<Partial<SavedEvent>, 'id' | 'userId'>;

/** The day of the last e-mail about the next occurrence; older ones were about earlier ones. */
function lastMailDay(
  reminder: Reminder | undefined,
  next: DateKey,
  days: readonly number[],
  today: Today,
): DateKey | null {
  if (reminder?.reminderSent === undefined) return null;
  const { reminderSentAt, lastReminderSentAt, sentAt } = reminder;
  const day = dateKeyInZone(reminderSentAt || lastReminderSentAt || sentAt, today);
  const earliest = addDays(next, -Math.max(...days) - 1);
  // A day to come was written by a clock that ran ahead.
  const hasPassed = day !== null && day <= todayKey(today);
  return hasPassed && day >= earliest && day <= next ? day : null;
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
  const now = todayKey(today);
  const [coming] = comingReminders(event, days, now);

  const reason = obstacleTo(eligibility);
  if (reason) {
    const planned =
      coming && coming.occurrence === next
        ? ` Planned: ${reminderDayWords(coming.daysBefore).toLowerCase()} (${short(coming.day)}).`
        : '';
    return { reason, label: obstacles[reason] + planned };
  }

  const mailDay = next && lastMailDay(reminder, next, days, today);
  if (mailDay) {
    const [after] = comingReminders(event, days, mailDay === now ? addDays(now, 1) : now);
    const then = after?.occurrence === next ? `. Next on ${short(after.day)}` : '';
    const outcome = reminder?.reminderSent ? 'sent' : 'failed';
    const what = outcome === 'sent' ? 'Reminder emailed' : "Reminder couldn't be emailed";
    return { reason, outcome, label: `${what} ${short(mailDay)}${then}` };
  }
  if (!coming) return { reason, label: 'No reminder for this date' };
  const { daysBefore, day, occurrence } = coming;
  if (occurrence !== next) return { reason, label: `Next reminder: ${short(day)}` };
  const when = daysBefore === 0 ? 'for the day itself' : reminderDayWords(daysBefore);
  return { reason, label: `Email reminder scheduled ${when} (${short(day)})` };
}

/** "We will email you 7 days before and on the day.", as far as that is still to come. */
export function reminderDaysSummary(
  event: DateWithReminders,
  days: readonly number[],
  eligibility: ReminderEligibility,
  today: Today = {},
): string {
  if (days.length === 0) return 'No reminder emails for this date.';
  const now = todayKey(today);
  const [first] = comingReminders(event, days, now);
  if (!first) return 'No email will come: these days have passed.';
  const left = days
    .filter((day) => !comingReminders(event, [day], now).next().done)
    .toSorted((a, b) => b - a);
  const isLate =
    first.daysBefore !== left[0] || first.occurrence !== nextEventDateKey(event, today);
  const words = left.map((day) => reminderDayWords(day).toLowerCase()).join(' and ');
  const next = isLate ? `, next on ${short(first.day)}` : '';
  return reminderPromise(`We will email you ${words}${next}.`, eligibility);
}
