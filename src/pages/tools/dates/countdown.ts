import {
  civilDateParts,
  clampedDay,
  DAY,
  type DateKey,
  type Today,
  todayInZone,
} from '#rules/civilDate.ts';
import { clockInZone } from '#rules/timeZones.ts';
import { BIRTHDAY_FUN_FACTS } from '../../../content/tools/birthday-countdown.ts';
import { getNextAnniversaryDate } from './duration.ts';
import { hasFullYear } from './hasFullYear.ts';

/** The next birthday; null for an invalid date, or while its year is still being typed. */
export function birthdayCountdown(birthDate: DateKey, options?: Today) {
  const birth = civilDateParts(birthDate);
  const next = getNextAnniversaryDate(birthDate, options);
  if (!birth || !next || !hasFullYear(birthDate)) return null;
  return {
    ...next,
    /** 0 when there is no age to tell: people enter 1900 for a year they don't know. */
    turning: birth.year > 1900 ? Number(next.dateKey.slice(0, 4)) - birth.year : 0,
    funFact: BIRTHDAY_FUN_FACTS[(birth.month + birth.day) % BIRTHDAY_FUN_FACTS.length],
  };
}

export type NextBirthday = NonNullable<ReturnType<typeof birthdayCountdown>>;

/** How much of the year that ends on the next birthday has passed, from 0 to 100. */
export function getProgressPercent(next: DateKey, { now = Date.now(), timeZone }: Today = {}) {
  const parts = civilDateParts(next);
  if (!parts) return 0;
  const { year, month, day } = parts;
  const last = clampedDay(year - 1, month, day);
  const { hour, minute } = clockInZone(now, timeZone);
  const elapsed = todayInZone(now, timeZone) - last + ((hour * 60 + minute) / 1440) * DAY;
  return Math.min(100, Math.max(0, (elapsed / (clampedDay(year, month, day) - last)) * 100));
}
