/*
 * Chooses which of three texts the sticky bar shows on a page, or that the page has no bar.
 * `barKind` looks at the pages without a bar first, then at the holiday pages, where the date
 * decides, then at the message pages; any path left over gets the general text. The kind it
 * returns is a key of `barWords`.
 */
import { type DateKey, todayKey } from '#rules/civilDate.ts';
import { type HolidayKey, holidayInYear } from '../dates/holidayDates.ts';

const emails = {
  text: 'Get birthday reminders by email',
  more: 'Each one comes with your message ready.',
};

/** The sticky bar's texts, by kind of page. */
export const barWords = {
  seasonal: {
    text: 'Want a reminder next year?',
    more: 'Save the date and Tivalune emails you the day before, with your message ready.',
  },
  messages: {
    text: 'Found the right message?',
    more: 'Save the date. The day before, Tivalune emails you with your message ready to send.',
  },
  other: emails,
};

const seasonalPages: Partial<Record<string, HolidayKey>> = {
  '/mothers-day': 'mothersDay',
  '/fathers-day': 'fathersDay',
  '/easter': 'easter',
  '/st-patricks-day': 'stPatricksDay',
  '/graduation': 'graduationSeason',
  '/ramadan': 'ramadan',
  '/womens-day': 'womensDay',
  '/passover': 'passover',
  '/holi': 'holi',
  '/halloween': 'halloween',
  '/diwali': 'diwali',
  '/nowruz': 'nowruz',
  '/valentines-day': 'valentinesDay',
};

const messagePages = `
  /retirement-messages /farewell-messages /good-luck-messages /thinking-of-you-messages
  /congratulations-messages /wedding-wishes /thank-you-messages`;

/**
 * Pages without the bar: they are about loss, illness or an apology, or offer a reminder in another
 * way.
 */
const pagesWithout = `
  /condolence-messages /get-well-messages /apology-messages /sorry-messages
  /compare /anniversary-gifts /anniversary-messages /milestone-birthday-messages /new-baby-messages
  /teachers-day-messages /relationship-calculator /sms-terms /thank-you-notes`;

const isIn = (list: string, path: string) => list.split(/\s+/).includes(path);

/** Whether this year's day is still to come. */
const isAhead = (holiday: HolidayKey, today: DateKey) =>
  (holidayInYear(holiday, Number(today.slice(0, 4)))?.date ?? '') > today;

export function barKind(path: string, today = todayKey()): keyof typeof barWords | undefined {
  if (isIn(pagesWithout, path) || /^\/(blog|templates)/.test(path)) return;
  const holiday = seasonalPages[path];
  // Mother's Day of 2027 is May 9: on `2027-05-08` it is still ahead and the page counts as a
  // message page, while from `2027-05-09` to the end of the year it is seasonal. A holiday without
  // a date in this year counts as not ahead.
  if (holiday && !isAhead(holiday, today)) return 'seasonal';
  return holiday || isIn(messagePages, path) ? 'messages' : 'other';
}
