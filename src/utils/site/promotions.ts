/*
 * Holds the wording of the seasonal banners and how early each may appear. An entry points to its
 * holiday by key and contains no date itself, so the dates come from elsewhere and the list needs
 * no yearly update. A separate evergreen text is tied to no holiday.
 */
import type { HolidayKey } from '../dates/holidayDates.ts';

/**
 * Periods can overlap: Christmas has a lead of 24 days and so starts on December 1, when the
 * Hanukkah banner may be due as well.
 */
export type Promotion = {
  /**
   * Different for each entry, and not derivable from the holiday key: "teachers_day" belongs to
   * worldTeachersDay.
   */
  id: string;
  holiday: HolidayKey;
  /** How many days before the holiday the banner appears. */
  lead: number;
  /** A season has none: it is never "tomorrow". */
  name?: string;
  /**
   * Written without a date or a number of days, so it holds for the whole period.
   */
  headline: string;
  text: string;
};

/** What the seasonal banner says, by holiday. */
export const promotions: readonly Promotion[] = [
  {
    id: 'mothers_day',
    holiday: 'mothersDay',
    lead: 21,
    name: "Mother's Day",
    headline: "Mother's Day is coming",
    text: "Don't forget Mom: set reminders and draft a thoughtful note",
  },
  {
    id: 'fathers_day',
    holiday: 'fathersDay',
    lead: 21,
    name: "Father's Day",
    headline: "Father's Day is coming",
    text: "Don't forget Dad: set reminders and prepare your message",
  },
  {
    id: 'graduation',
    holiday: 'graduationSeason',
    lead: 0,
    headline: 'Graduation season',
    text: 'Track the date and prepare congratulations before the ceremony',
  },
  {
    id: 'teachers_day',
    holiday: 'worldTeachersDay',
    lead: 14,
    name: "Teachers' Day",
    headline: "Teachers' Day is coming",
    text: 'Thank the teachers who shaped your life',
  },
  {
    id: 'halloween',
    holiday: 'halloween',
    lead: 14,
    name: 'Halloween',
    headline: 'Halloween is coming',
    text: 'Send fun Halloween messages to everyone you love',
  },
  {
    id: 'diwali',
    holiday: 'diwali',
    lead: 21,
    name: 'Diwali',
    headline: 'Diwali is coming',
    text: 'Prepare personal Diwali wishes for family and friends',
  },
  {
    id: 'thanksgiving',
    holiday: 'thanksgiving',
    lead: 21,
    name: 'Thanksgiving',
    headline: 'Thankful season',
    text: 'Send gratitude messages to people who matter',
  },
  {
    id: 'hanukkah',
    holiday: 'hanukkah',
    lead: 14,
    name: 'Hanukkah',
    headline: 'Hanukkah is coming',
    text: 'Save the birthdays on your list and get an email the day before each one',
  },
  {
    id: 'christmas',
    holiday: 'christmas',
    lead: 24,
    name: 'Christmas',
    headline: 'The holidays are coming',
    text: 'An email the day before each birthday you save, with your message ready',
  },
];

/**
 * Has no holiday or lead, so it isn't a Promotion and can't join the list. Code that takes either
 * kind can rely on the id, headline and text.
 */
export const evergreenPromotion = {
  id: 'evergreen',
  headline: 'Never forget a birthday',
  text: 'Reminders with your message ready, for every occasion, starting free',
};
