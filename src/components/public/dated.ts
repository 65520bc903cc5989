import type { HolidayOccurrence } from '../../utils/dates/holidayDates.ts';

/** A holiday's next occurrence and, if it is known, the one after. */
export type Upcoming = [day: HolidayOccurrence, next?: HolidayOccurrence];

type NeedsDates<T> = (
  day: HolidayOccurrence,
  next: HolidayOccurrence | undefined,
  ...otherHolidays: Upcoming[]
) => T;

/** Content that may depend on the dates of the page's holidays. */
export type Dated<T> = T | NeedsDates<T>;

const needsDates = <T>(content: Dated<T>): content is NeedsDates<T> =>
  typeof content === 'function';

/**
 * Returns a function that fills in the dates of a page's holiday and of its other holidays. Some
 * dates come from a table that ends: past its end, content that needs dates is left out.
 */
export function writerFor([day, next]: HolidayOccurrence[], ...others: HolidayOccurrence[][]) {
  const known = others.flatMap(([day, next]): Upcoming[] => (day ? [[day, next]] : []));
  return <T>(content: Dated<T> | undefined): T | undefined => {
    if (content === undefined || !needsDates(content)) return content;
    return day && known.length === others.length ? content(day, next, ...known) : undefined;
  };
}

export type Write = ReturnType<typeof writerFor>;

/** For pages without a holiday. */
export const undated = writerFor([]);
