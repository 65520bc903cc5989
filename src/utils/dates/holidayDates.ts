/*
 * Works out on which dates a holiday falls. Each holiday key has a rule that takes a year and
 * returns its dates, either calculated or looked up in a table of known years, where a missing
 * year gives null. `holidayInYear` runs the rule and adds the year, and the functions after it
 * search neighbouring years for the occurrence that isn't over yet. Dates are year-first,
 * zero-padded strings, so comparing them as text puts them in order of time.
 */
import {
  addDays,
  type DateKey,
  daysInMonth,
  keyOfParts,
  todayKey,
  weekdayOf,
} from '#rules/civilDate.ts';
import {
  DIWALI,
  HANUKKAH,
  HOLI,
  LUNAR_NEW_YEAR,
  NOWRUZ,
  PASSOVER,
  RAMADAN,
} from './movingHolidays.ts';

/** `date` is the countdown's target, `end` the last day of a holiday that lasts several. */
type HolidayDates = { readonly date: DateKey } & {
  readonly [day in
    | 'end'
    | 'sixteenth'
    | 'teacherDay'
    | 'holikaDahan'
    | 'northAmerica'
    | 'northAmericaHolikaDahan'
    | 'start'
    | 'lastFast'
    | 'dhanteras'
    | 'bhaiDooj'
    | 'secondSeder'
    | 'israelEnd'
    | 'farvardin1'
    | 'chaharshanbeSuri'
    | 'sizdahBedar']?: DateKey;
} & {
  /** The time of the March equinox, as an ISO string. */
  readonly equinox?: string;
  readonly persianYear?: number;
};

/**
 * `year` is the year given to the rule. The `end` may lie in the next one, as with Kwanzaa.
 */
export type HolidayOccurrence = HolidayDates & { readonly year: number };

/** Weekdays count from 0, Sunday. */
export function nthWeekdayOfMonth(
  year: number,
  month: number,
  weekday: number,
  n: number,
): DateKey {
  const first = keyOfParts({ year, month, day: 1 });
  // Steps from the 1st to the first such weekday, then on by whole weeks. For the fourth Thursday
  // of November 2026, the 1st is a Sunday, so 4 + 21 days lead to the 26th.
  return addDays(first, ((weekday - weekdayOf(first) + 7) % 7) + (n - 1) * 7);
}

function lastWeekdayOfMonth(year: number, month: number, weekday: number): DateKey {
  const last = keyOfParts({ year, month, day: daysInMonth(year, month) });
  // Steps back from the month's last day by 0 to 6 days. May 31, 2026 is a Sunday, so the last
  // Monday is 6 days earlier, the 25th.
  return addDays(last, -((weekdayOf(last) - weekday + 7) % 7));
}

/** Easter Sunday of the Western churches, by the anonymous Gregorian computus. */
function easterSunday(year: number): DateKey {
  // For 2026, a = 12, h = 12, l = 2 and m = 0, so days = 128. Then 128 / 31 gives month 4, and the
  // remainder 4 plus 1 gives April 5.
  const a = year % 19;
  const b = Math.floor(year / 100);
  const c = year % 100;
  const leap = Math.floor(b / 4);
  const moon = Math.floor((b - Math.floor((b + 8) / 25) + 1) / 3);
  const h = (19 * a + b - leap - moon + 15) % 30;
  const l = (32 + 2 * (b % 4) + 2 * Math.floor(c / 4) - h - (c % 4)) % 7;
  const m = Math.floor((a + 11 * h + 22 * l) / 451);
  const days = h + l - 7 * m + 114;
  return keyOfParts({ year, month: Math.floor(days / 31), day: (days % 31) + 1 });
}

const yearly = (month: number, day: number) => (year: number) => ({
  date: keyOfParts({ year, month, day }),
});

const nth = (month: number, weekday: number, n: number) => (year: number) => ({
  date: nthWeekdayOfMonth(year, month, weekday, n),
});

/** Holidays of other calendars are looked up in a table by year. */
const listed =
  <Row extends HolidayDates>(rows: readonly Row[], more?: (row: Row) => Partial<HolidayDates>) =>
  (year: number): HolidayDates | null => {
    // A row belongs to the year in which its `date` falls, even if it ends later: the Hanukkah
    // that ends on 2028-01-01 is found under 2027.
    const row = rows.find(({ date }) => date.startsWith(`${year}-`));
    // Derived days are spread last, so they would replace fields of the same name in the row.
    return row ? { ...row, ...more?.(row) } : null;
  };

/**
 * `satisfies` checks each rule's result but keeps the literal keys, from which `HolidayKey` is
 * made.
 */
const HOLIDAY_RULES = {
  easter: (year) => ({ date: easterSunday(year) }),
  mothersDay: nth(5, 0, 2),
  fathersDay: nth(6, 0, 3),
  stPatricksDay: yearly(3, 17),
  womensDay: yearly(3, 8),
  valentinesDay: yearly(2, 14),
  halloween: yearly(10, 31),
  christmas: yearly(12, 25),
  // The `end` keeps this occurrence current until January 15, unlike `newYearsDay`, which is over
  // on January 2.
  newYear: (year) => ({ date: `${year}-01-01`, end: `${year}-01-15` }),
  newYearsDay: yearly(1, 1),
  independenceDay: yearly(7, 4),
  laborDay: nth(9, 1, 1),
  memorialDay: (year) => ({ date: lastWeekdayOfMonth(year, 5, 1) }),
  thanksgiving: nth(11, 4, 4),
  veteransDay: yearly(11, 11),
  canadianThanksgiving: nth(10, 1, 2),
  remembranceSunday: nth(11, 0, 2),
  diaDeLosMuertos: (year) => ({ date: `${year}-11-01`, end: `${year}-11-02` }),
  kwanzaa: (year) => ({ date: `${year}-12-26`, end: `${year + 1}-01-01` }),
  orthodoxChristmas: yearly(1, 7),
  newYearsEve: yearly(12, 31),
  holidaySeason: (year) => ({
    date: nthWeekdayOfMonth(year, 11, 4, 4),
    end: `${year + 1}-01-01`,
  }),
  bossDay: (year) => {
    const sixteenth = `${year}-10-16`;
    const weekday = weekdayOf(sixteenth);
    // A Saturday moves back to Friday and a Sunday on to Monday.
    const moved = weekday === 6 ? -1 : weekday === 0 ? 1 : 0;
    return { date: addDays(sixteenth, moved), sixteenth };
  },
  friendshipDay: nth(8, 0, 1),
  graduationSeason: (year) => ({ date: `${year}-05-01`, end: `${year}-06-15` }),
  worldTeachersDay: yearly(10, 5),
  teacherAppreciationWeek: (year) => {
    const monday = nthWeekdayOfMonth(year, 5, 1, 1);
    return { date: monday, end: addDays(monday, 4), teacherDay: addDays(monday, 1) };
  },
  internationalFriendshipDay: yearly(7, 30),
  lunarNewYear: listed(LUNAR_NEW_YEAR),
  holi: listed(HOLI),
  ramadan: listed(RAMADAN),
  hanukkah: listed(HANUKKAH),
  diwali: listed(DIWALI, ({ bhaiDooj }) => ({ end: bhaiDooj })),
  passover: listed(PASSOVER, ({ date, end }) => ({
    secondSeder: addDays(date, 1),
    israelEnd: addDays(end, -1),
  })),
  nowruz: listed(NOWRUZ, ({ date, farvardin1 }) => {
    // The thirteenth day of the year, counting the first: 2026-03-21 plus 12 days is April 2.
    const sizdahBedar = addDays(farvardin1, 12);
    // The evening before the last Wednesday of the old year.
    const wednesday = addDays(farvardin1, -(((weekdayOf(farvardin1) + 3) % 7) + 1));
    // In 2026 the year begins on a Saturday, so the Wednesday is 3 days earlier, March 18, and its
    // eve is March 17. A year that begins on a Wednesday goes back a full 7 days, since that day
    // is already in the new year.
    return {
      chaharshanbeSuri: addDays(wednesday, -1),
      sizdahBedar,
      end: sizdahBedar,
      persianYear: Number(date.slice(0, 4)) - 621,
    };
  }),
} satisfies Record<string, (year: number) => HolidayDates | null>;

export type HolidayKey = keyof typeof HOLIDAY_RULES;

/** Null in a year for which the holiday's date is not known. */
export function holidayInYear(holiday: HolidayKey, year: number): HolidayOccurrence | null {
  const dates = HOLIDAY_RULES[holiday](year);
  return dates && { year, ...dates };
}

/** The current or next occurrence; null after the last known date. */
export function nextHolidayOccurrence(
  holiday: HolidayKey,
  today: DateKey = todayKey(),
): HolidayOccurrence | null {
  const year = Number(today.slice(0, 4));
  // Starts a year back because an occurrence may run past New Year: on 2028-01-01 the Kwanzaa of
  // 2027 is still on. A year without known dates is skipped and doesn't end the search.
  for (const candidate of [year - 1, year, year + 1, year + 2]) {
    const occurrence = holidayInYear(holiday, candidate);
    if (occurrence && (occurrence.end ?? occurrence.date) >= today) return occurrence;
  }
  return null;
}

/** The next occurrence and, when it is known, the one of the year after. */
export function upcomingHolidayOccurrences(
  holiday: HolidayKey,
  today?: DateKey,
): HolidayOccurrence[] {
  const next = nextHolidayOccurrence(holiday, today);
  // Counts from the year of the occurrence found, not from today's, which may be a year later or
  // earlier.
  const after = next && holidayInYear(holiday, next.year + 1);
  return [next, after].filter((occurrence) => occurrence !== null);
}
