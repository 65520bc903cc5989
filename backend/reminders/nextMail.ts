import { type DateKey, HOUR, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS } from '#rules/reminderDays.ts';
import type { DayFields } from '#rules/savedDay.ts';
import { momentInZone } from '#rules/timeZones.ts';

/** The hour of the user's day at which mails go out: "in the morning", as screens and pages say. */
export const MAIL_HOUR = 8;

type Wishes = {
  now: number;
  timeZone: string;
  /** How many days before the date a mail is wanted. */
  days: readonly number[];
  /** The date has just been saved, or moved to another day. */
  isNew: boolean;
  /** The user could not be reached until now. They still hear of a date that is near. */
  isBack?: boolean;
  /** The reminder day of the mail planned last. If it is past, mails from then on are still owed. */
  owedSince?: DateKey;
  /** How many days before an occurrence its last mail went out. */
  lastMail: (occurrence: DateKey) => number | undefined;
};

export type NextMail = {
  occurrence: DateKey;
  due: number;
  /** This is the immediate e-mail for a newly saved date. */
  isFirst: boolean;
};

/** When the next reminder of a date goes out, and which occurrence it is about. */
export function nextMail(
  date: DayFields,
  { now, timeZone, days, isNew, isBack, owedSince, lastMail }: Wishes,
): NextMail | undefined {
  const next = nextEventOccurrence(date, { now, timeZone });
  if (!next || next.past || days.length === 0) return;
  const { daysAway } = next;
  const isNear = daysAway <= EMAIL_ON_SAVE_WITHIN_DAYS;
  const isMissed = isBack && isNear && days.some((wanted) => wanted > daysAway);
  const areAllPast = days.every((wanted) => wanted > daysAway);
  const isDue = isNear || areAllPast || days.includes(daysAway);
  if (((isNew && isDue) || isMissed) && lastMail(next.dateKey) === undefined) {
    return { occurrence: next.dateKey, due: now, isFirst: true };
  }

  const today = todayKey({ now, timeZone });
  const since = owedSince && owedSince < today ? owedSince : today;
  const mail = comingReminders(date, days, since).find(
    ({ occurrence, daysBefore }) =>
      occurrence >= today && (lastMail(occurrence) ?? Number.POSITIVE_INFINITY) > daysBefore,
  );
  if (!mail) return;
  const due = momentInZone(Date.parse(mail.day) + MAIL_HOUR * HOUR, timeZone);
  return { occurrence: mail.occurrence, due, isFirst: false };
}
