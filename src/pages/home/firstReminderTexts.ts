/*
 * Builds the sentences around a first date: hints while it is typed, then a confirmation once it
 * is saved. A date goes through firstReminderSchedule, and the schedule decides which wording
 * fits; the account's eligibility can replace the promise of an email by what stands in its way.
 * The texts shown after saving get their reminder part from reminderText, as does the ready text
 * when something blocks the emails.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { isYearly, savedName } from '#rules/messages/readyOccasion.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { reminderDayWords } from '#rules/reminderDays.ts';
import { whoseDay } from '#rules/textForms.ts';
import { checkFirstDate } from '../../utils/firstDate/checkFirstDate.ts';
import { type FirstDatePreset, findFirstDatePick } from '../../utils/firstDate/firstDatePicks.ts';
import {
  type FirstReminderSchedule,
  firstReminderSchedule,
  firstReminderSentence,
  isFarAhead,
  occasionWhenPhrase,
  reminderOffsetPhrase,
} from '../../utils/firstDate/firstReminderSchedule.ts';
import {
  obstacleTo,
  type ReminderEligibility,
  reminderPromise,
} from '../../utils/notifications/reminderPromise.ts';

type Occasion = { name: string; eventType: string };
type DateToSave = Occasion & { eventDate: string; reminderDays: number[] };

export const occasionWord = (eventType: string) =>
  (occasionTypeLabel(eventType) || 'Birthday').toLowerCase();

/** "Mom's birthday", but "Thanksgiving" */
export const whoseOccasion = ({ name, eventType }: Occasion) =>
  savedName({ contactName: name }) ? whoseDay(name, occasionWord(eventType)) : name.trim();

/** Hints for the two steps of a first date, then when the first reminder will be sent. */
export function progressText(
  date: DateToSave,
  { whose, pronoun }: FirstDatePreset,
  eligibility: ReminderEligibility,
): string {
  if (!date.name.trim()) return `Step 1 of 2: add ${whose} name.`;
  if (!date.eventDate) {
    // A typed name that matches a pick uses that pick's pronoun, so the hint follows the name even
    // if the form was opened for somebody else.
    const whoseDate = findFirstDatePick(date.name)?.pronoun ?? pronoun;
    return `Step 2 of 2: choose ${whoseDate} ${occasionWord(date.eventType)}.`;
  }
  const schedule = firstReminderSchedule(date);
  if (schedule) return readyText(date, schedule, eligibility);
  // Without a schedule the date error of checkFirstDate is the hint, as for a graduation that was
  // yesterday; if it finds none, the text is empty.
  return checkFirstDate({ ...date, date: date.eventDate })?.errors.date ?? '';
}

function readyText(
  date: DateToSave,
  schedule: FirstReminderSchedule,
  eligibility: ReminderEligibility,
): string {
  const occasion = whoseOccasion(date);
  // Comes first, because the sentences below promise emails without looking at the eligibility.
  if (obstacleTo(eligibility)) {
    return `Ready to save ${occasion}. ${reminderText(schedule, eligibility)}`;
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

/** [1, 7] is "7 days before and 1 day before". */
function reminderDaysPhrase(days: number[]): string {
  // toSorted leaves the caller's array in its order. The longest time comes first, so [0, 7] gives
  // "7 days before and same day".
  const words = days
    .toSorted((a, b) => b - a)
    .map((n) => (n === 0 ? 'same day' : reminderDayWords(n)));
  return words.join(' and ');
}

/** Confirms one more saved date. */
export function savedText(date: DateToSave, eligibility: ReminderEligibility): string {
  const schedule = firstReminderSchedule(date);
  // The year is left out only for a yearly date that is not far ahead: a birthday in 1960 reads
  // March 20, one typed as 2062 keeps its year.
  const needsNoYear = isYearly(date) && !isFarAhead(date.eventDate);
  const day = formatDateKey(date.eventDate, needsNoYear ? 'monthDay' : 'monthDayYear');
  const when = schedule?.passed ? `${occasionWhenPhrase(schedule)}, ${day}` : `is on ${day}`;
  // Without a schedule, emailsOnSave defaults to true, which makes allAreAhead false, so no list
  // of days is promised.
  const { daysAway = 0, emailsOnSave = true, passed } = schedule ?? {};
  // With 18 days to go, 1 and 7 both lie ahead and are listed. With 5 to go, 7 is over, so the
  // list would promise a day that has gone.
  const allAreAhead = !emailsOnSave && !passed && date.reminderDays.every((n) => n <= daysAway);
  // Has to be undefined rather than empty, as only undefined lets reminderText use its default
  // sentence.
  const promise = allAreAhead
    ? `We'll email you ${reminderDaysPhrase(date.reminderDays)}.`
    : undefined;
  return `Saved. ${whoseOccasion(date)} ${when}. ${reminderText(schedule, eligibility, promise)}`;
}

/** Confirms the first date, and says what is still needed for its reminders to be sent. */
export function firstReceiptText(date: DateToSave, eligibility: ReminderEligibility): string {
  const schedule = firstReminderSchedule(date);
  const when = schedule
    ? occasionWhenPhrase(schedule)
    : `is saved for ${formatDateKey(date.eventDate, 'monthDay')}`;
  return `${whoseOccasion(date)} ${when}. ${reminderText(schedule, eligibility)}`;
}

/** When the first e-mail comes, or why none does. */
const reminderText = (
  schedule: FirstReminderSchedule | null,
  eligibility: ReminderEligibility,
  promise = firstReminderSentence(schedule),
) => reminderPromise(promise, eligibility, afterVerifying(schedule));

function afterVerifying(schedule: FirstReminderSchedule | null): string {
  // Names no day, because none is known or the occasion is today.
  if (!schedule || schedule.daysAway === 0) return 'Reminders start once you verify your email.';
  if (schedule.emailToday) return 'Verify your email today so we can email you in time.';
  return `Verify your email and we will email you on ${schedule.emailLabel}.`;
}
