import { nextHolidayOccurrence } from '../../utils/dates/holidayDates.ts';

/** The year that New Year texts greet: the current one until January 15, then the next. */
export const TEMPLATE_YEAR = nextHolidayOccurrence('newYear')?.year;
