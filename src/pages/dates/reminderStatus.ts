import { addDays, type DateKey, type Today, todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventOccurrence, occurrenceFrom } from '#rules/occasionDates.ts';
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

/** The reminder e-mails for a date's next occurrence, earliest first. */
function reminderSchedule(event: DateWithReminders, days: number[], today: Today) {
  const next = nextEventOccurrence(event, today);
  if (!next) return null;
  const reminders = days
    .toSorted((a, b) => b - a)
    .map((daysBefore) => ({ daysBefore, dateKey: addDays(next.dateKey, -daysBefore) }));
  const now = todayKey(today);
  return {
    occurrence: next,
    reminders,
    ahead: reminders.filter(({ dateKey }) => dateKey >= now),
  };
}

type Schedule = NonNullable<ReturnType<typeof reminderSchedule>>;

/** The day a reminder for this occurrence was sent; older sends belong to earlier occurrences. */
function reminderSentDay(
  reminder: Reminder | undefined,
  { occurrence, reminders }: Schedule,
  today: Today,
): DateKey | null {
  if (!reminder?.reminderSent) return null;
  const { reminderSentAt, lastReminderSentAt, sentAt } = reminder;
  const day = dateKeyInZone(reminderSentAt || lastReminderSentAt || sentAt, today);
  const earliest = addDays(reminders[0]?.dateKey ?? occurrence.dateKey, -1);
  // A day to come was written by a clock that ran ahead.
  const hasPassed = day !== null && day <= todayKey(today);
  return hasPassed && day >= earliest && day <= occurrence.dateKey ? day : null;
}

/** The day of the next e-mail. With a short recurrence it can be about a much later occurrence. */
function nextReminderDay(event: DateWithReminders, days: number[], today: Today) {
  const mails = days.flatMap((daysBefore) => {
    const occurrence = occurrenceFrom(event, addDays(todayKey(today), daysBefore));
    return occurrence ? addDays(occurrence, -daysBefore) : [];
  });
  return mails.toSorted()[0];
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
  const schedule = reminderSchedule(event, days, today);
  const [upcoming] = schedule?.ahead ?? [];

  const reason = obstacleTo(eligibility);
  if (reason) {
    const planned = upcoming
      ? ` Planned: ${reminderDayWords(upcoming.daysBefore).toLowerCase()} (${short(upcoming.dateKey)}).`
      : '';
    return { reason, label: `${obstacles[reason]}.${planned}` };
  }
  if (!schedule) return { reason, label: 'Email reminders scheduled' };

  const sentDay = reminderSentDay(reminder, schedule, today);
  if (sentDay) {
    const next = schedule.ahead.find(({ dateKey }) => dateKey > sentDay);
    const then = next ? `. Next on ${short(next.dateKey)}` : '';
    return { reason, sent: true, label: `Reminder emailed ${short(sentDay)}${then}` };
  }
  const nextDay = nextReminderDay(event, days, today);
  if (upcoming && upcoming.dateKey === nextDay) {
    const { daysBefore, dateKey } = upcoming;
    const when = daysBefore === 0 ? 'for the day itself' : reminderDayWords(daysBefore);
    return { reason, label: `Email reminder scheduled ${when} (${short(dateKey)})` };
  }
  const label = nextDay ? `Next reminder: ${short(nextDay)}` : 'No reminder for this date';
  return { reason, label };
}

/** "We will email you 7 days before and on the day." */
export function reminderDaysSummary(days: readonly number[], condition = ''): string {
  if (days.length === 0) return 'No reminder emails for this date.';
  const words = days.toSorted((a, b) => b - a).map((day) => reminderDayWords(day).toLowerCase());
  return `We will email you ${words.join(' and ')}${condition}.`;
}
