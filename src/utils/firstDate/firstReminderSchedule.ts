import { addDays, type DateKey, type Today, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventOccurrence, recentlyPassedOccasion } from '#rules/occasionDates.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS } from '#rules/reminderDays.ts';
import { daysAgoText } from '../dates/occasionCountdown.ts';

type DateToSave = { eventDate: DateKey; eventType?: string; reminderDays?: readonly number[] };

/** When the first reminder of a date comes; null when there is nothing to promise. */
export type FirstReminderSchedule = {
  daysAway: number;
  /** The day of the next occurrence: "March 5", or "March 5, 2062" if it is far ahead. */
  occasionLabel: string;
  /** The day of the first e-mail: "Tuesday, March 3". */
  emailLabel: string;
  emailToday: boolean;
  emailsOnSave: boolean;
  daysBefore: number;
  /** The following e-mail, if the first one is sent right on saving. */
  laterEmail: { label: string; daysBefore: number } | null;
  /** A yearly date that has just gone by, so that the next one is a year away. */
  passed: { daysAgo: number; dateKey: DateKey } | null;
};

/** Whether a day is told with its year. It may be a birthday that was typed as 2062, not 1962. */
export const isFarAhead = (day: DateKey, today?: Today): boolean =>
  day > addDays(todayKey(today), 365);

export function firstReminderSchedule(
  { eventDate, eventType = 'Birthday', reminderDays = [1] }: DateToSave,
  today: Today = {},
): FirstReminderSchedule | null {
  if (reminderDays.length === 0) return null;
  const event = { rawDate: eventDate, eventType };
  const next = nextEventOccurrence(event, today);
  if (!next || next.past) return null;

  const { daysAway, dateKey } = next;
  const now = todayKey(today);
  const firstFrom = (day: DateKey) => {
    const [reminder] = comingReminders(event, reminderDays, day);
    return reminder?.occurrence === dateKey ? reminder : undefined;
  };
  const emailsOnSave = daysAway <= EMAIL_ON_SAVE_WITHIN_DAYS;
  const first = firstFrom(now);
  if (!first && !emailsOnSave) return null;
  const { day, daysBefore } = first ?? { day: now, daysBefore: daysAway };
  const later = emailsOnSave ? firstFrom(addDays(now, 1)) : undefined;
  const passed = recentlyPassedOccasion(event, today);
  const isFar = isFarAhead(dateKey, today);
  return {
    daysAway,
    occasionLabel: formatDateKey(dateKey, isFar ? 'monthDayYear' : 'monthDay'),
    emailLabel: formatDateKey(day, passed || isFar ? 'long' : 'weekday'),
    emailToday: day === now,
    emailsOnSave,
    daysBefore,
    laterEmail: later
      ? { label: formatDateKey(later.day, 'weekday'), daysBefore: later.daysBefore }
      : null,
    passed,
  };
}

export function reminderOffsetPhrase(days: number): string {
  if (days === 0) return 'on the day';
  return days === 1 ? 'the day before' : `${days} days before`;
}

/** A sentence that says when the first e-mail is sent. */
export function firstReminderSentence(schedule: FirstReminderSchedule | null): string {
  if (!schedule) return 'We will email you before it.';
  const { daysBefore, emailLabel, laterEmail } = schedule;
  const first = `${emailLabel}, ${reminderOffsetPhrase(daysBefore)}`;
  if (schedule.passed) return `We will email you on ${first} next year's.`;
  if (laterEmail) {
    const again = `${laterEmail.label}, ${reminderOffsetPhrase(laterEmail.daysBefore)}`;
    return `We are emailing you now, and again on ${again}.`;
  }
  if (schedule.emailsOnSave || schedule.emailToday) return 'We are emailing you now.';
  return `We will email you on ${first}.`;
}

/** The phrase that follows the date's name: "Mom's birthday" + "is tomorrow". */
export function occasionWhenPhrase(schedule: FirstReminderSchedule | null): string {
  if (!schedule) return '';
  if (schedule.passed) return `was ${daysAgoText(schedule.passed.daysAgo)}`;
  if (schedule.daysAway === 0) return 'is today';
  return schedule.daysAway === 1 ? 'is tomorrow' : `is on ${schedule.occasionLabel}`;
}
