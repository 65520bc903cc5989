/*
 * Gives the days-until page its text, its list of holidays to count down to, and its signup link.
 * The holiday list comes before the tool object because an FAQ answer reads its length while the
 * module loads. The rest is plain content: three numbered steps and an offer that uses the signup
 * link defined just above it. The dates themselves aren't stored here; a holiday is named by a
 * key.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import type { HolidayKey } from '../../utils/dates/holidayDates.ts';

/**
 * Used for the tool, its schema and the last breadcrumb, which stands for the page itself.
 */
const path = '/days-until-calculator';
/**
 * Kept free of tagline and brand, since the head title adds both and the heading, breadcrumb and
 * schema want neither.
 */
const name = 'Days Until Calculator';

/**
 * The `HolidayKey` type makes a misspelled key a compile error. Rows aren't in date order, as
 * Christmas comes first, so the "nearest first" promised in the FAQ needs sorting by date when
 * they are shown. Adding a row also raises the number in that answer, which is 12 now.
 */
export const HOLIDAY_COUNTDOWNS: { name: string; emoji: string; key: HolidayKey }[] = [
  { name: 'Christmas', emoji: '🎄', key: 'christmas' },
  { name: 'New Year', emoji: '🎆', key: 'newYearsDay' },
  { name: "Valentine's Day", emoji: '💕', key: 'valentinesDay' },
  { name: "Mother's Day", emoji: '💐', key: 'mothersDay' },
  { name: "Father's Day", emoji: '👔', key: 'fathersDay' },
  { name: 'Halloween', emoji: '🎃', key: 'halloween' },
  { name: 'Thanksgiving', emoji: '🦃', key: 'thanksgiving' },
  { name: 'Easter', emoji: '🐣', key: 'easter' },
  { name: 'Independence Day', emoji: '🇺🇸', key: 'independenceDay' },
  { name: "St. Patrick's Day", emoji: '☘️', key: 'stPatricksDay' },
  { name: 'Labor Day', emoji: '🔨', key: 'laborDay' },
  { name: 'Memorial Day', emoji: '🎖️', key: 'memorialDay' },
];

/**
 * The FAQ sets this page apart from the birthday countdown: it takes one exact date with its year,
 * and a past date shows days ago instead of moving on to the next year. It also counts calendar
 * days, so at 23:00 tomorrow is still one day away, not zero.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name}: Countdown to Any Date | Tivalune`,
    description:
      'Free days until calculator. Count days until birthday, Christmas, New Year, holidays, or any custom date. Includes hours, minutes, and seconds breakdown.',
    keywords:
      'days until calculator, countdown calculator, days until birthday, days until christmas, how many days until, date countdown, days between dates',
    social: {
      description:
        'Free days until calculator. Count days until birthday, Christmas, holidays, or any date.',
    },
    schemas: [
      webAppSchema({
        name,
        path,
        operatingSystem: 'Web',
        description:
          'Free online days until calculator. Count days until birthday, Christmas, holidays, or any date.',
      }),
    ],
    graph: true,
  },
  crumbs: [
    { label: 'Free Tools', to: '/free-tools' },
    { label: name, to: path },
  ],
  title: name,
  lead: 'Count the days to a birthday, a holiday or any other date, and see them in weeks, hours, minutes and seconds.',
  faq: [
    {
      q: 'How does the days until calculator work?',
      a: "It counts the calendar days from today, in your device's time zone, to the date you pick. Tomorrow is one day away, whatever time it is now.",
    },
    {
      q: 'How do I count the days until a birthday?',
      a: 'Pick the date of the next birthday, with the year it falls in. If you enter the year of birth instead, you see how many days ago that was.',
    },
    {
      q: 'Does it account for leap years?',
      a: 'Yes. February 29 is counted whenever it falls between today and your date.',
    },
    {
      q: 'Can I count the days until a holiday?',
      a: `Yes. This page counts down to ${HOLIDAY_COUNTDOWNS.length} holidays, nearest first, on their dates in the United States. For any other holiday, enter its date above.`,
    },
    {
      q: 'What if the date has already passed?',
      a: "The calculator shows how many days ago it was. It doesn't move the date to next year.",
    },
  ],
  more: {
    links: [
      ['/age-calculator', 'Age Calculator'],
      ['/greeting-generator', 'Greeting Generator'],
      ['/birthday-party-ideas', 'Party Ideas'],
      ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
      ['/templates', 'Greeting Templates'],
      ['/anniversary-gifts', 'Anniversary Gifts'],
    ],
  },
};

/**
 * The numbers are part of the titles, so moving or inserting a step means renumbering by hand.
 */
export const steps: Cards = {
  kind: 'cards',
  heading: 'How to use the days until calculator',
  items: [
    {
      emoji: '📅',
      title: '1. Enter a date',
      text: 'Type or pick the date you want to count down to.',
    },
    {
      emoji: '⏰',
      title: '2. See the countdown',
      text: 'The time left shows in days, weeks, hours, minutes and seconds.',
    },
    {
      emoji: '🔔',
      title: '3. Set a reminder',
      text: 'Sign up free and Tivalune emails you before the dates you save.',
    },
  ],
};

/**
 * Opens the login page on its signup tab and carries the campaign names in the query. It starts
 * with a slash, so it stays on whichever host serves the page.
 */
export const signupUrl =
  '/login?tab=signup&utm_source=days_until_calculator&utm_campaign=countdown_to_reminder';

/**
 * Passes a complete link in `to`, where the age and baby name offers pass a `source`. The campaign
 * tags are already in that link.
 */
export const offer = {
  heading: 'Never miss what matters',
  text: 'Save a date once, and Tivalune emails you before every birthday, anniversary and special day.',
  signup: { label: 'Sign up free', signedInLabel: 'Open dashboard →', to: signupUrl },
};
