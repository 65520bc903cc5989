import { HOLIDAYS } from '../../content/calendars/holiday-calendar.ts';
import { monthOfKey } from './calendar.ts';

/** Sorts after every real day, so a holiday without a known date ends December. */
const undated = '0000-12-99';

/** The holidays with their dates in these years, ordered by the first date that is known. */
export function holidaysIn(years: number[]) {
  return HOLIDAYS.map((holiday) => {
    const dates = years.map(holiday.on);
    const first = dates.find((date) => date !== null) ?? undated;
    return { ...holiday, dates, month: monthOfKey(first), monthDay: first.slice(5) };
  }).sort((a, b) => a.monthDay.localeCompare(b.monthDay));
}

export type CalendarHoliday = ReturnType<typeof holidaysIn>[number];
