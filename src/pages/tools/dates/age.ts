import { civilDateParts, daysInMonth, type Today } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import {
  AGE_SIGN_TRAITS,
  BIRTH_MONTHS,
  CHINESE_ZODIAC_ANIMALS,
  GENERATIONS,
} from '../../../content/tools/age-calculator.ts';
import { findZodiacSign, mainTraits } from '../zodiac/signs.ts';
import { calculateDuration, getNextAnniversaryDate } from './duration.ts';

/** An age and the facts of its birth date; null for an invalid or future date. */
export function calculateAge(birthDate: string, options?: Today) {
  const birth = civilDateParts(rawDateKey({ rawDate: birthDate }));
  const duration = calculateDuration(birthDate, options);
  const next = getNextAnniversaryDate(birthDate, options);
  const zodiac = birth && findZodiacSign(birth.month, birth.day);
  if (!birth || !duration || !next || !zodiac) return null;
  const { year, month } = birth;
  return {
    ...duration,
    daysUntilBirthday: next.daysAway,
    isBirthdayToday: next.daysAway === 0,
    /**
     * The age on the next birthday, today included. It isn't derived from `years`, which for a
     * February 29 goes up only the day after the birthday.
     */
    turning: Number(next.dateKey.slice(0, 4)) - year,
    zodiac: { ...zodiac, traits: AGE_SIGN_TRAITS[zodiac.sign] ?? mainTraits(zodiac) },
    chineseZodiac: CHINESE_ZODIAC_ANIMALS[(year - 4) % 12],
    ...BIRTH_MONTHS[month - 1],
    bornOnDay: formatDateKey(birthDate, 'weekdayName'),
    bornInLeapYear: daysInMonth(year, 2) === 29,
    generation: GENERATIONS.find(({ from }) => year >= from)?.name,
  };
}

export type AgeResult = NonNullable<ReturnType<typeof calculateAge>>;
