/*
 * Holds the holiday table, its filters and the FAQ text for a calendar that isn't bound to one
 * year. Each entry pairs words for the reader with a rule from `dayRules.ts`, and no date exists
 * until a caller passes a year to that rule. Nothing here runs the rules, drops entries without a
 * date or sorts the result, so that falls to the code that reads the table. The FAQ likewise waits
 * for its years, which should be the ones whose dates are shown beside it.
 */
import type { FaqEntry } from '../../components/head/schemas.ts';
import { TEMPLATE_COUNT } from '../templates/templateStats.ts';
import { type DayRule, fixed, holiday, monday } from './dayRules.ts';

/**
 * An entry describes its date twice: `when` tells the reader and `on` computes it. Nothing checks
 * that the two agree, so change them together. Good Friday, for example, says "The Friday before
 * Easter" and uses Easter with an offset of -2: Easter 2026 is April 5, which gives April 3. Palm
 * Sunday uses -7 and lands on March 29. A positive offset counts forward in the same way.
 */
export type HolidayEntry = {
  /**
   * Carries a note in brackets where the bare name would be unclear. The table has two
   * Thanksgivings, on different dates, and only "(Canada)" and "(US)" tell them apart, so keep the
   * names distinct.
   */
  name: string;
  /**
   * Not unique: Palm Sunday and Nowruz share one, as do Memorial Day and Veterans Day. It can't
   * serve as a key for an entry.
   */
  emoji: string;
  /**
   * An entry has exactly one category, so a holiday that would suit several appears under the one
   * chosen here. Christmas Day is 'major' and therefore doesn't match 'national'. A new category
   * also needs an option in `HOLIDAY_FILTERS`, or readers could reach its entries only through
   * 'all'.
   */
  category: 'major' | 'people' | 'national' | 'religious' | 'cultural';
  /** How the date is set, in words. */
  when: string;
  /**
   * Call it with a full year, such as 2026, and be ready for null, which means that the day isn't
   * known for that year. Grandparents Day shows how an offset works: Labor Day is a Monday, so 6
   * days later is always the Sunday after it. In 2026 that takes September 7 to September 13. The
   * rule keeps no state, so the same entry can be asked about several years in any order.
   */
  on: DayRule;
  link?: { to: string; label: string };
};

/**
 * The order here is separate from the order of the categories in the type. The value 'all' belongs
 * to no entry, so it has to be handled as "no filter" rather than compared with a category. The
 * values are plain strings to the compiler, which won't report one that matches no category.
 */
export const HOLIDAY_FILTERS = [
  { value: 'all', label: 'All Holidays' },
  { value: 'people', label: 'For the people in your life' },
  { value: 'major', label: 'Major Holidays' },
  { value: 'national', label: 'US Public Holidays' },
  { value: 'religious', label: 'Religious' },
  { value: 'cultural', label: 'Cultural' },
];

/** Holidays on the same day are shown in this order. */
export const HOLIDAYS: HolidayEntry[] = [
  {
    name: "New Year's Day",
    emoji: '🎆',
    category: 'major',
    when: 'January 1',
    on: holiday('newYearsDay'),
    link: { to: '/new-year-messages', label: 'New Year messages' },
  },
  {
    name: 'Epiphany / Three Kings Day',
    emoji: '👑',
    category: 'religious',
    when: 'January 6. Día de Reyes in Spain and much of Latin America.',
    on: fixed(1, 6),
  },
  {
    name: 'Martin Luther King Jr. Day',
    emoji: '✊',
    category: 'national',
    when: 'Third Monday of January',
    on: monday(1, 3),
  },
  {
    name: 'Lunar New Year (Chinese New Year)',
    emoji: '🧧',
    category: 'cultural',
    when: 'Set by the lunar calendar, between January 21 and February 20',
    on: holiday('lunarNewYear'),
  },
  {
    name: "Valentine's Day",
    emoji: '❤️',
    category: 'people',
    when: 'February 14',
    on: holiday('valentinesDay'),
    link: { to: '/valentines-day', label: "Valentine's Day messages" },
  },
  {
    name: "Presidents' Day",
    emoji: '🇺🇸',
    category: 'national',
    when: "Third Monday of February (officially Washington's Birthday)",
    on: monday(2, 3),
  },
  {
    name: "International Women's Day",
    emoji: '💪',
    category: 'cultural',
    when: 'March 8',
    on: holiday('womensDay'),
    link: { to: '/womens-day', label: "Women's Day messages" },
  },
  {
    name: "St. Patrick's Day",
    emoji: '☘️',
    category: 'cultural',
    when: 'March 17',
    on: holiday('stPatricksDay'),
    link: { to: '/st-patricks-day', label: "St. Patrick's Day messages" },
  },
  {
    name: 'Holi',
    emoji: '🎨',
    category: 'religious',
    when: 'Set by the Hindu lunar calendar, in March or late February',
    on: holiday('holi'),
    link: { to: '/holi', label: 'Holi messages' },
  },
  {
    name: 'Nowruz (Persian New Year)',
    emoji: '🌿',
    category: 'cultural',
    when: 'The March equinox, March 20 or 21',
    on: holiday('nowruz'),
    link: { to: '/nowruz', label: 'Nowruz messages' },
  },
  {
    name: 'Eid al-Fitr',
    emoji: '🌙',
    category: 'religious',
    when: 'The end of Ramadan, set by the Islamic lunar calendar. It can fall a day earlier or later than shown, depending on the moon sighting.',
    on: holiday('ramadan'),
    link: { to: '/ramadan', label: 'Ramadan and Eid messages' },
  },
  {
    name: 'Palm Sunday',
    emoji: '🌿',
    category: 'religious',
    when: 'The Sunday before Easter',
    on: holiday('easter', -7),
  },
  {
    name: 'Good Friday',
    emoji: '✝️',
    category: 'religious',
    when: 'The Friday before Easter',
    on: holiday('easter', -2),
  },
  {
    name: 'Easter Sunday',
    emoji: '🐣',
    category: 'major',
    when: 'The first Sunday after the first full moon on or after March 21 (Western churches)',
    on: holiday('easter'),
    link: { to: '/easter', label: 'Easter messages' },
  },
  {
    name: 'Passover (begins at sundown)',
    emoji: '🍷',
    category: 'religious',
    when: 'Set by the Hebrew calendar, in March or April',
    on: holiday('passover'),
    link: { to: '/passover', label: 'Passover messages' },
  },
  { name: 'Cinco de Mayo', emoji: '🇲🇽', category: 'cultural', when: 'May 5', on: fixed(5, 5) },
  {
    name: 'National Teacher Day (US)',
    emoji: '🍎',
    category: 'people',
    when: 'Tuesday of Teacher Appreciation Week, the first full week of May',
    on: holiday('teacherAppreciationWeek', 1),
    link: { to: '/teachers-day-messages', label: 'Teacher messages' },
  },
  {
    name: "Mother's Day (US)",
    emoji: '💐',
    category: 'people',
    when: "Second Sunday of May in the US and Canada. The UK's Mothering Sunday is three weeks before Easter.",
    on: holiday('mothersDay'),
    link: { to: '/mothers-day', label: "Mother's Day messages" },
  },
  {
    name: 'Memorial Day',
    emoji: '🎖️',
    category: 'national',
    when: 'Last Monday of May',
    on: holiday('memorialDay'),
  },
  {
    name: 'Juneteenth',
    emoji: '✊',
    category: 'national',
    when: 'June 19, a US federal holiday since 2021',
    on: fixed(6, 19),
  },
  {
    name: "Father's Day",
    emoji: '👔',
    category: 'people',
    when: 'Third Sunday of June in the US, the UK and Canada',
    on: holiday('fathersDay'),
    link: { to: '/fathers-day', label: "Father's Day messages" },
  },
  {
    name: 'Independence Day (US)',
    emoji: '🎇',
    category: 'national',
    when: 'July 4',
    on: holiday('independenceDay'),
  },
  {
    name: 'Friendship Day',
    emoji: '🤝',
    category: 'people',
    when: "First Sunday of August in the US and India. The UN's International Day of Friendship is July 30.",
    on: holiday('friendshipDay'),
    link: { to: '/friendship-day-messages', label: 'Friendship Day messages' },
  },
  {
    name: 'Labor Day (US)',
    emoji: '🔨',
    category: 'national',
    when: 'First Monday of September',
    on: holiday('laborDay'),
  },
  {
    name: 'Grandparents Day (US)',
    emoji: '👵',
    category: 'people',
    when: 'The first Sunday after Labor Day',
    on: holiday('laborDay', 6),
  },
  {
    name: "World Teachers' Day",
    emoji: '📚',
    category: 'people',
    when: 'October 5 (UNESCO). Australia marks it on the last Friday of October.',
    on: holiday('worldTeachersDay'),
    link: { to: '/teachers-day-messages', label: 'Teacher messages' },
  },
  {
    name: "Columbus Day / Indigenous Peoples' Day",
    emoji: '🌎',
    category: 'national',
    when: 'Second Monday of October',
    on: monday(10, 2),
  },
  {
    name: 'Thanksgiving (Canada)',
    emoji: '🍁',
    category: 'major',
    when: 'Second Monday of October',
    on: holiday('canadianThanksgiving'),
    link: { to: '/thanksgiving-messages', label: 'Thanksgiving messages' },
  },
  {
    name: "Boss's Day (US)",
    emoji: '💼',
    category: 'people',
    when: 'October 16, or the nearest weekday when it falls on a weekend',
    on: holiday('bossDay'),
    link: { to: '/boss-day-messages', label: "Boss's Day messages" },
  },
  {
    name: 'Diwali',
    emoji: '🪔',
    category: 'religious',
    when: 'Set by the Hindu lunar calendar, in October or November (the day of Lakshmi Puja)',
    on: holiday('diwali'),
    link: { to: '/diwali', label: 'Diwali messages' },
  },
  {
    name: 'Halloween',
    emoji: '🎃',
    category: 'major',
    when: 'October 31',
    on: holiday('halloween'),
    link: { to: '/halloween', label: 'Halloween messages' },
  },
  {
    name: 'Día de los Muertos',
    emoji: '🌼',
    category: 'cultural',
    when: 'November 1 and 2',
    on: holiday('diaDeLosMuertos'),
  },
  {
    name: 'Veterans Day (US)',
    emoji: '🎖️',
    category: 'national',
    when: 'November 11. Remembrance Day in Canada, the UK, Australia and other Commonwealth countries.',
    on: holiday('veteransDay'),
    link: { to: '/veterans-day', label: 'Veterans Day messages' },
  },
  {
    name: 'Thanksgiving (US)',
    emoji: '🦃',
    category: 'major',
    when: 'Fourth Thursday of November',
    on: holiday('thanksgiving'),
    link: { to: '/thanksgiving-messages', label: 'Thanksgiving messages' },
  },
  {
    name: 'Hanukkah (begins at sundown)',
    emoji: '🕎',
    category: 'religious',
    when: 'Eight nights, set by the Hebrew calendar, in November or December',
    on: holiday('hanukkah'),
    link: { to: '/hanukkah', label: 'Hanukkah messages' },
  },
  {
    name: 'Christmas Day',
    emoji: '🎄',
    category: 'major',
    when: 'December 25',
    on: holiday('christmas'),
    link: { to: '/christmas-messages', label: 'Christmas messages' },
  },
  {
    name: 'Kwanzaa (begins)',
    emoji: '🕯️',
    category: 'cultural',
    when: 'December 26 to January 1',
    on: holiday('kwanzaa'),
    link: { to: '/holiday-messages', label: 'Kwanzaa and holiday card messages' },
  },
  {
    name: "New Year's Eve",
    emoji: '🥂',
    category: 'major',
    when: 'December 31',
    on: holiday('newYearsEve'),
    link: { to: '/new-year-messages', label: 'New Year messages' },
  },
];

/**
 * Takes the years from the caller because the first answer names them: [2026, 2027] ends it with
 * "its date for 2026 and 2027". Only the first two numbers are used. The type allows a shorter
 * array, which would print "undefined" in the text, so pass at least two. The answer on accuracy
 * says that Passover and Hanukkah begin at sundown on the date shown. It holds only while those
 * two rules give the evening on which the holiday starts, not the first full day.
 */
export const holidayFaq = ([first, second]: number[]): FaqEntry[] => [
  {
    q: 'Why do some holidays change date every year?',
    a: `Some follow a weekday rule, such as the second Sunday of May. Easter depends on the spring full moon, and holidays such as Diwali, Passover and Eid al-Fitr follow lunar or lunisolar calendars. Each holiday here shows its date for ${first} and ${second}.`,
  },
  {
    q: 'How accurate are these dates?',
    a: 'Dates that follow a rule are exact. Eid al-Fitr can move by a day, depending on the moon sighting. Passover and Hanukkah begin at sundown on the date shown.',
  },
  {
    q: 'Can I get a reminder before a holiday?',
    a: "Yes. Save the date and Tivalune emails you the day before, or at other times you choose. A birthday repeats on the same day every year. A holiday that moves comes once, so save its date again each year. Reminders don't come by text message.",
  },
  {
    q: 'Does Tivalune write holiday messages?',
    a: 'Many of the holidays above link to a page of messages. You can copy any of them for free, without an account.',
  },
  {
    q: "What if my holiday isn't listed?",
    a: "Add it to your account as a custom date, and you'll be reminded of it like any other.",
  },
];

/**
 * Each item is a path followed by its label. With `as const` they stay read-only pairs with a
 * fixed order, so code can take them apart by position without checking for a missing value. The
 * template label takes its number from `TEMPLATE_COUNT`, so it follows that count without an edit
 * here.
 */
export const HOLIDAY_TOOL_LINKS = [
  ['/greeting-generator', 'Greeting Generator'],
  ['/age-calculator', 'Age Calculator'],
  ['/birthday-countdown', 'Birthday Countdown'],
  ['/what-to-write', 'What to Write'],
  ['/templates', `${TEMPLATE_COUNT} Templates`],
  ['/birthday-reminder', 'Birthday Reminder App'],
] as const;
