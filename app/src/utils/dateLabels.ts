import { datePartsOf, MONTH_NAMES } from './civilDate.ts';
import { savedDay } from './savedDay.ts';

const WEEKDAY_NAMES = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;

type DayWords = { weekday: string; month: string; day: number; year: number };

/** Formats in English and from the date alone, so the device's time zone can't shift it. */
const FORMS = {
  /** May 1 */
  monthDay: ({ month, day }: DayWords) => `${month} ${day}`,
  /** Oct 8 */
  shortMonthDay: ({ month, day }: DayWords) => `${month.slice(0, 3)} ${day}`,
  /** May 1, 2028 */
  monthDayYear: ({ month, day, year }: DayWords) => `${month} ${day}, ${year}`,
  /** May 2028 */
  monthYear: ({ month, year }: DayWords) => `${month} ${year}`,
  /** Monday */
  weekdayName: ({ weekday }: DayWords) => weekday,
  /** Monday, May 1 */
  weekday: ({ weekday, month, day }: DayWords) => `${weekday}, ${month} ${day}`,
  /** Mon, May 1 */
  shortWeekday: ({ weekday, month, day }: DayWords) => `${weekday.slice(0, 3)}, ${month} ${day}`,
  /** Oct 8, 2028 */
  short: ({ month, day, year }: DayWords) => `${month.slice(0, 3)} ${day}, ${year}`,
  /** Sun, Oct 8, 2028 */
  shortWithWeekday: ({ weekday, month, day, year }: DayWords) =>
    `${weekday.slice(0, 3)}, ${month.slice(0, 3)} ${day}, ${year}`,
  /** Sun, October 8, 2028 */
  weekdayYear: ({ weekday, month, day, year }: DayWords) =>
    `${weekday.slice(0, 3)}, ${month} ${day}, ${year}`,
  /** Monday, May 1, 2028 */
  long: ({ weekday, month, day, year }: DayWords) => `${weekday}, ${month} ${day}, ${year}`,
};

export type DateForm = keyof typeof FORMS;

/** Formats a date key or any stored date value; empty if it is no valid date. */
export function formatDateKey(value: unknown, form: DateForm): string {
  const noon = savedDay({ rawDate: value });
  if (noon === null) return '';
  const { year, month, day } = datePartsOf(noon);
  return FORMS[form]({
    weekday: WEEKDAY_NAMES[new Date(noon).getUTCDay()] ?? '',
    month: MONTH_NAMES[month - 1] ?? '',
    day,
    year,
  });
}
