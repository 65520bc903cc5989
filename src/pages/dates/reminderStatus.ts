import { addDays, type DateKey, type Today, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { effectiveReminderDays, reminderDayWords } from '#rules/reminderDays.ts';
import { dateKeyInZone } from '../../utils/dates/occasionCountdown.ts';
import type { Reminder, SavedEvent } from '../../utils/people/records.ts';

/** Account-wide conditions for sending reminder e-mails. */
export type ReminderEligibility = {
  needsVerification: boolean;
  emailNotificationsEnabled: boolean;
  /** Also true until the backend has responded. */
  globalReminderDeliveryPaused: boolean;
};

const obstacles = {
  verification: 'Verify your email to get reminders',
  notifications_disabled: 'Email reminders are off in your settings',
  delivery_paused: 'Email reminders are paused for now',
};

type Obstacle = keyof typeof obstacles;

export type ReminderStatus = {
  /** Why no e-mail will be sent, if none will. */
  reason: Obstacle | 'reminders_off' | null;
  label: string;
  /** The label describes an e-mail that was already sent. */
  sent?: boolean;
};

function obstacleTo(eligibility: ReminderEligibility): Obstacle | null {
  if (eligibility.needsVerification) return 'verification';
  if (!eligibility.emailNotificationsEnabled) return 'notifications_disabled';
  return eligibility.globalReminderDeliveryPaused ? 'delivery_paused' : null;
}

type DateWithReminders = Omit<Partial<SavedEvent>, 'id' | 'userId'>;

/** The day on which the next occurrence was mailed; older mails were about earlier ones. */
function reminderSentDay(
  reminder: Reminder | undefined,
  next: DateKey,
  days: readonly number[],
  today: Today,
): DateKey | null {
  if (!reminder?.reminderSent) return null;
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
  const next = nextEventOccurrence(event, today)?.dateKey;
  const now = todayKey(today);
  const [coming] = comingReminders(event, days, now);

  const reason = obstacleTo(eligibility);
  if (reason) {
    const planned =
      coming && coming.occurrence === next
        ? ` Planned: ${reminderDayWords(coming.daysBefore).toLowerCase()} (${short(coming.day)}).`
        : '';
    return { reason, label: `${obstacles[reason]}.${planned}` };
  }
  if (!next) return { reason, label: 'Email reminders scheduled' };

  const sentDay = reminderSentDay(reminder, next, days, today);
  if (sentDay) {
    const [after] = comingReminders(event, days, sentDay === now ? addDays(now, 1) : now);
    const then = after?.occurrence === next ? `. Next on ${short(after.day)}` : '';
    return { reason, sent: true, label: `Reminder emailed ${short(sentDay)}${then}` };
  }
  if (!coming) return { reason, label: 'No reminder for this date' };
  const { daysBefore, day, occurrence } = coming;
  if (occurrence !== next) return { reason, label: `Next reminder: ${short(day)}` };
  const when = daysBefore === 0 ? 'for the day itself' : reminderDayWords(daysBefore);
  return { reason, label: `Email reminder scheduled ${when} (${short(day)})` };
}

/** "We will email you 7 days before and on the day." */
export function reminderDaysSummary(days: readonly number[], condition = ''): string {
  if (days.length === 0) return 'No reminder emails for this date.';
  const words = days.toSorted((a, b) => b - a).map((day) => reminderDayWords(day).toLowerCase());
  return `We will email you ${words.join(' and ')}${condition}.`;
}
