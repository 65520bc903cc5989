import { addDays, DAY, type DateKey, daysBetweenKeys, todayKey } from '#rules/civilDate.ts';
import { nextEventOccurrence, type SavedDate } from '#rules/occasionDates.ts';
import { EMAIL_ON_SAVE_WITHIN_DAYS } from '#rules/reminderDays.ts';
import { momentInZone } from '#rules/timeZones.ts';

/** The hour of the user's day at which mails go out. */
const MORNING = 8;

type Wishes = {
  now: number;
  timeZone: string;
  /** How many days before the date a mail is wanted. */
  days: readonly number[];
  /** The date has just been saved, or moved to another day. */
  isNew: boolean;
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
  date: SavedDate,
  { now, timeZone, days, isNew, lastMail }: Wishes,
): NextMail | undefined {
  const next = nextEventOccurrence(date, { now, timeZone });
  if (!next || next.past || days.length === 0) return;
  const { daysAway } = next;
  const isDue =
    daysAway <= EMAIL_ON_SAVE_WITHIN_DAYS ||
    days.includes(daysAway) ||
    days.every((wanted) => wanted > daysAway); // All reminder days are already past.
  if (isNew && isDue && lastMail(next.dateKey) === undefined) {
    return { occurrence: next.dateKey, due: now, isFirst: true };
  }

  const after = nextEventOccurrence(date, { now: next.date + DAY, timeZone: 'UTC' });
  const today = todayKey({ now, timeZone });
  const mails = [next, after].flatMap((day) => {
    if (!day || day.past) return [];
    const occurrence = day.dateKey;
    const away = daysBetweenKeys(today, occurrence) ?? 0;
    const latest = Math.min(away, (lastMail(occurrence) ?? Number.POSITIVE_INFINITY) - 1);
    const before = days.filter((wanted) => wanted <= latest);
    if (before.length === 0) return [];
    const morning = Date.parse(addDays(occurrence, -Math.max(...before))) + MORNING * 3_600_000;
    return [{ occurrence, due: momentInZone(morning, timeZone), isFirst: false }];
  });
  return mails.toSorted((a, b) => a.due - b.due)[0];
}
