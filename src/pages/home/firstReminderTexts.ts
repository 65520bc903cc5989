import { formatDateKey } from '#rules/dateLabels.ts';
import { isAnnualOccasionType } from '#rules/eventRecurrence.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { reminderDayWords } from '#rules/reminderDays.ts';
import type { FirstDatePreset } from '../../utils/firstDate/firstDatePicks.ts';
import {
  type FirstReminderSchedule,
  firstReminderSchedule,
  firstReminderSentence,
  occasionWhenPhrase,
  reminderOffsetPhrase,
} from '../../utils/firstDate/firstReminderSchedule.ts';

type DateToSave = { name: string; eventDate: string; eventType: string; reminderDays: number[] };

export const occasionWord = (eventType: string) =>
  (occasionTypeLabel(eventType) || 'Birthday').toLowerCase();

/** "Mom's birthday" */
const whoseOccasion = ({ name, eventType }: DateToSave) =>
  `${name.trim() || 'This'}'s ${occasionWord(eventType)}`;

/** [1, 7] is "7 days before and 1 day before". */
function reminderDaysPhrase(days: number[]): string {
  const words = days
    .toSorted((a, b) => b - a)
    .map((n) => (n === 0 ? 'same day' : reminderDayWords(n)));
  return words.join(' and ');
}

/** Hints for the two steps of a first date, then when the first reminder will be sent. */
export function progressText(
  date: DateToSave,
  { whose, pronoun }: FirstDatePreset,
  needsVerification: boolean,
): string {
  if (!date.name.trim()) return `Step 1 of 2: add ${whose} name.`;
  if (!date.eventDate) return `Step 2 of 2: choose ${pronoun} ${occasionWord(date.eventType)}.`;
  return readyText(date, firstReminderSchedule(date), needsVerification);
}

function readyText(
  date: DateToSave,
  schedule: FirstReminderSchedule | null,
  needsVerification: boolean,
): string {
  const occasion = whoseOccasion(date);
  if (needsVerification) return `Ready to save ${occasion}. ${afterVerifying(schedule)}`;
  if (!schedule) {
    return `Ready to save ${occasion}. We will email you ${reminderDaysPhrase(date.reminderDays)}.`;
  }
  const { daysAway, emailsOnSave, laterEmail } = schedule;
  const when = occasionWhenPhrase(schedule);
  if (schedule.passed) return `Ready. ${occasion} ${when}. ${firstReminderSentence(schedule)}`;
  if (daysAway <= 1) return `Ready. ${occasion} ${when}, so we will email you today.`;
  if (emailsOnSave && laterEmail) {
    const again = `${laterEmail.label}, ${reminderOffsetPhrase(laterEmail.daysBefore)} ${occasion}`;
    return `Ready. We will email you as soon as you save, and again on ${again}.`;
  }
  const before = `${reminderOffsetPhrase(schedule.daysBefore)} ${occasion}`;
  return `Ready. We will email you on ${schedule.emailLabel}, ${before}.`;
}

/** Confirms one more saved date. */
export function savedText(date: DateToSave, needsVerification: boolean): string {
  const schedule = firstReminderSchedule(date);
  const form = isAnnualOccasionType(date.eventType) ? 'monthDay' : 'monthDayYear';
  const day = formatDateKey(date.eventDate, form);
  const when = schedule?.passed ? `${occasionWhenPhrase(schedule)}, ${day}` : `is on ${day}`;
  const start = `Saved. ${whoseOccasion(date)} ${when}.`;
  if (needsVerification) return `${start} ${afterVerifying(schedule)}`;
  return schedule?.emailsOnSave || schedule?.passed
    ? `${start} ${firstReminderSentence(schedule)}`
    : `${start} We'll email you ${reminderDaysPhrase(date.reminderDays)}.`;
}

/** Confirms the first date, and says what is still needed for its reminders to be sent. */
export function firstReceiptText(date: DateToSave, needsVerification: boolean): string {
  const schedule = firstReminderSchedule(date);
  const when = schedule
    ? occasionWhenPhrase(schedule)
    : `is saved for ${formatDateKey(date.eventDate, 'monthDay')}`;
  return `${whoseOccasion(date)} ${when}. ${needsVerification ? afterVerifying(schedule) : firstReminderSentence(schedule)}`;
}

function afterVerifying(schedule: FirstReminderSchedule | null): string {
  if (!schedule || schedule.daysAway === 0) return 'Reminders start once you verify your email.';
  if (schedule.emailToday) return 'Verify your email today so we can email you in time.';
  return `Verify your email and we will email you on ${schedule.emailLabel}.`;
}
