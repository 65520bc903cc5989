import { addDays, type DateKey, type Today } from '#rules/civilDate.ts';
import { type DateForm, formatDateKey } from '#rules/dateLabels.ts';
import { isAnnualOccasionType } from '#rules/eventRecurrence.ts';
import { nextEventOccurrence, recentlyPassedOccasion } from '#rules/occasionDates.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS } from '#rules/reminderDays.ts';
import { daysAgoText } from '../dates/occasionCountdown.ts';

type DateToSave = { eventDate: DateKey; eventType?: string; reminderDays?: readonly number[] };

/** When the first reminder of a date comes; null when there is nothing to promise. */
export type FirstReminderSchedule = {
  daysAway: number;
  /** The day of the next occurrence: "March 5". */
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

export function firstReminderSchedule(
  { eventDate, eventType = 'Birthday', reminderDays = [1] }: DateToSave,
  today: Today = {},
): FirstReminderSchedule | null {
  if (reminderDays.length === 0) return null;
  const isAnnual = isAnnualOccasionType(eventType);
  const event = { rawDate: eventDate, eventType, recurrence: isAnnual ? 'yearly' : null };
  const next = nextEventOccurrence(event, today);
  if (!next || next.past) return null;

  const { daysAway, dateKey } = next;
  const emailsOnSave = daysAway <= EMAIL_ON_SAVE_WITHIN_DAYS;
  const latest = (fits: (days: number) => boolean) => {
    const days = reminderDays.filter(fits);
    return days.length ? Math.max(...days) : undefined;
  };
  const first = latest((days) => days <= daysAway);
  if (first === undefined && !emailsOnSave) return null;
  const daysBefore = first ?? daysAway;
  const later = emailsOnSave ? latest((days) => days < daysAway) : undefined;
  const passed = isAnnual ? recentlyPassedOccasion(event, today) : null;
  const dayBefore = (days: number, form: DateForm) => formatDateKey(addDays(dateKey, -days), form);
  return {
    daysAway,
    occasionLabel: formatDateKey(dateKey, 'monthDay'),
    emailLabel: dayBefore(daysBefore, passed ? 'long' : 'weekday'),
    emailToday: daysBefore === daysAway,
    emailsOnSave,
    daysBefore,
    laterEmail:
      later === undefined ? null : { label: dayBefore(later, 'weekday'), daysBefore: later },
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
