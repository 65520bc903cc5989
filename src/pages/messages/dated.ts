import type { Dated } from '../../content/page.ts';
import type { HolidayOccurrence } from '../../utils/dates/holidayDates.ts';

type NeedsDate<T> = (day: HolidayOccurrence, next?: HolidayOccurrence) => T;

const needsDate = <T>(words: Dated<T>): words is NeedsDate<T> => typeof words === 'function';

/** Puts the holiday's days into words that need them; without a known day there are no such words. */
export const writerFor =
  ([day, next]: HolidayOccurrence[]) =>
  <T>(words: Dated<T> | undefined): T | undefined => {
    if (words === undefined || !needsDate(words)) return words;
    return day && words(day, next);
  };

export type Write = ReturnType<typeof writerFor>;
