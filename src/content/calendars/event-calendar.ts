/*
 * Turns a table of date rules into the sorted event list for one year, then builds the FAQ from
 * that list. The work happens once, when the module loads: each row's rule gets the calendar year,
 * rows without a date drop out, and the count and major holidays in the first answer come from
 * what remains. The constants depend on each other from top to bottom, so the year and the table
 * must stay above the list, and the list above the FAQ.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import type { FaqEntry } from '../../components/head/schemas.ts';
import { type HolidayKey, nextHolidayOccurrence } from '../../utils/dates/holidayDates.ts';
import { type DayRule, fixed, holiday, monday } from './dayRules.ts';

/** To renew the calendar, change the year. */
export const EVENT_CALENDAR_YEAR = 2026;

/**
 * Nothing ties these names to the filter values below, so a new category needs an entry in both
 * places.
 */
type Category = 'holiday' | 'cultural' | 'appreciation' | 'awareness' | 'fun';

/**
 * No event carries 'all', so comparing it with an event's category would match nothing. The other
 * values must equal a category exactly.
 */
export const EVENT_CATEGORIES = [
  { value: 'all', label: 'All events' },
  { value: 'holiday', label: 'Holidays' },
  { value: 'cultural', label: 'Cultural' },
  { value: 'appreciation', label: 'Appreciation' },
  { value: 'awareness', label: 'Awareness' },
  { value: 'fun', label: 'Fun & quirky' },
];

/** Events on the same day are shown in this order. */
const rows: [on: DayRule, name: string, emoji: string, category: Category, link?: string][] = [
  [fixed(1, 1), "New Year's Day", '🎆', 'holiday', '/new-year-messages'],
  [monday(1, 3), 'Martin Luther King Jr. Day', '✊', 'holiday'],
  [fixed(2, 2), 'Groundhog Day', '🦫', 'fun'],
  [fixed(2, 14), "Valentine's Day", '❤️', 'holiday', '/valentines-day'],
  [monday(2, 3), "Presidents' Day", '🇺🇸', 'holiday'],
  [holiday('lunarNewYear'), 'Chinese New Year (varies)', '🐉', 'cultural'],
  [fixed(2, 20), 'World Day of Social Justice', '⚖️', 'awareness'],
  [fixed(3, 8), "International Women's Day", '💜', 'awareness', '/womens-day'],
  [fixed(3, 17), "St. Patrick's Day", '☘️', 'holiday', '/st-patricks-day'],
  [holiday('nowruz'), 'Nowruz (Persian New Year)', '🌷', 'cultural', '/nowruz'],
  [holiday('holi'), 'Holi (varies)', '🎨', 'cultural'],
  [fixed(3, 31), 'World Backup Day', '💾', 'fun'],
  [fixed(4, 1), "April Fools' Day", '🤡', 'fun'],
  [holiday('passover'), 'Passover (varies)', '✡️', 'cultural', '/passover'],
  [holiday('easter'), 'Easter (varies)', '🐣', 'holiday', '/easter'],
  [fixed(4, 22), 'Earth Day', '🌍', 'awareness'],
  [fixed(5, 1), "May Day / Workers' Day", '✊', 'holiday'],
  [fixed(5, 4), 'Star Wars Day', '⚔️', 'fun'],
  [fixed(5, 5), 'Cinco de Mayo', '🇲🇽', 'cultural'],
  [
    holiday('teacherAppreciationWeek', 1),
    'Teacher Appreciation Day',
    '🍎',
    'appreciation',
    '/teachers-day-messages',
  ],
  [holiday('mothersDay'), "Mother's Day", '💐', 'holiday', '/mothers-day'],
  [holiday('memorialDay'), 'Memorial Day', '🇺🇸', 'holiday'],
  [fixed(6, 1), 'Pride Month Begins', '🏳️‍🌈', 'awareness'],
  [holiday('fathersDay'), "Father's Day", '👔', 'holiday', '/fathers-day'],
  [fixed(6, 19), 'Juneteenth', '✊', 'holiday'],
  [fixed(6, 21), 'Summer Solstice', '☀️', 'fun'],
  [fixed(7, 4), 'Independence Day (US)', '🇺🇸', 'holiday'],
  [fixed(7, 17), 'World Emoji Day', '😊', 'fun'],
  [fixed(7, 30), 'International Friendship Day', '👯', 'awareness', '/friendship-messages'],
  [fixed(8, 8), 'International Cat Day', '🐱', 'fun'],
  [fixed(8, 19), 'World Humanitarian Day', '🤝', 'awareness'],
  [fixed(8, 26), "Women's Equality Day", '⚖️', 'awareness'],
  [holiday('laborDay'), 'Labor Day', '💼', 'holiday'],
  [fixed(9, 8), 'International Literacy Day', '📚', 'awareness'],
  [holiday('laborDay', 6), "Grandparents' Day", '👴👵', 'appreciation'],
  [fixed(9, 21), 'International Day of Peace', '🕊️', 'awareness'],
  [fixed(10, 1), 'Breast Cancer Awareness Month', '🎀', 'awareness'],
  [fixed(10, 5), "World Teachers' Day", '🍎', 'appreciation', '/teachers-day-messages'],
  [holiday('bossDay'), "Boss's Day", '💼', 'appreciation', '/boss-day-messages'],
  [fixed(10, 31), 'Halloween', '🎃', 'holiday', '/halloween'],
  [fixed(11, 1), 'Día de los Muertos', '💀', 'cultural'],
  [holiday('diwali'), 'Diwali (varies)', '🪔', 'cultural', '/diwali'],
  [fixed(11, 11), 'Veterans Day', '🎖️', 'holiday'],
  [holiday('thanksgiving'), 'Thanksgiving', '🦃', 'holiday'],
  [holiday('thanksgiving', 1), 'Black Friday', '🛍️', 'fun'],
  [fixed(12, 10), 'Human Rights Day', '✊', 'awareness'],
  [fixed(12, 21), 'Winter Solstice', '❄️', 'fun'],
  [fixed(12, 25), 'Christmas', '🎄', 'holiday', '/christmas-messages'],
  [fixed(12, 26), 'Kwanzaa Begins', '🕯️', 'cultural'],
  [fixed(12, 31), "New Year's Eve", '🎊', 'holiday'],
];

/**
 * Puts the rows in date order whatever their place in the table. In 2026, Father's Day is June 21:
 * its row stands above Juneteenth, but the sort moves it below. It shares that day with the Summer
 * Solstice and stays ahead of it, because the sort is stable and its row comes first.
 */
export const eventsIn = (year: number) =>
  rows
    .flatMap(([on, name, emoji, category, link]) => {
      // A row whose day isn't known for this year becomes an empty array, which flatMap removes,
      // so each event in the result has a date.
      const date = on(year);
      return date ? [{ date, name, emoji, category, link }] : [];
    })
    .sort((a, b) => a.date.localeCompare(b.date));

/**
 * The FAQ reads this same list, so its count can't differ from the events shown here.
 */
export const CALENDAR_EVENTS = eventsIn(EVENT_CALENDAR_YEAR);

/**
 * Taken from the list itself, so a field added in `eventsIn` appears here without a second edit.
 */
export type CalendarEvent = (typeof CALENDAR_EVENTS)[number];

/**
 * Picks events by the start of their name, so renaming a row can drop it from the answer. "New
 * Year's Day" is spelled out to keep New Year's Eve out. The replace cuts a note in brackets, so
 * "Independence Day (US)" becomes "Independence Day" before its date is added in brackets.
 */
const majorHolidays = CALENDAR_EVENTS.filter(({ name }) =>
  /^(New Year's Day|Valentine|Easter|Mother|Father|Independence|Halloween|Thanksgiving|Christmas)/.test(
    name,
  ),
).map(({ name, date }) => `${name.replace(/ \(.*/, '')} (${formatDateKey(date, 'monthDay')})`);

/** Asks for the next occurrence, which may be after the calendar's year. */
function dateQuestion(key: HolidayKey, name: string, rule: string): FaqEntry[] {
  // Without a next occurrence, the empty array adds no question to the FAQ. The `rule` text is
  // only printed and has no part in finding the date, so it must agree with the rule behind the
  // key.
  const next = nextHolidayOccurrence(key);
  if (!next) return [];
  return [
    {
      q: `When is ${name} ${next.year}?`,
      a: `${name} ${next.year} falls on ${formatDateKey(next.date, 'weekday')}. In the US, it's always the ${rule}.`,
    },
  ];
}

/**
 * The cultural holidays in the last answer are written by hand, so a change to those rows needs a
 * change there too.
 */
export const EVENT_FAQ: FaqEntry[] = [
  {
    q: `Which holidays fall in ${EVENT_CALENDAR_YEAR}?`,
    a: `This calendar lists ${CALENDAR_EVENTS.length} holidays and events. The major ones are ${new Intl.ListFormat('en-US').format(majorHolidays)}.`,
  },
  {
    q: 'How can I remember all these dates?',
    a: "Save the ones that matter to you in Tivalune. It's free, and you get an email before each one.",
  },
  ...dateQuestion('mothersDay', "Mother's Day", 'second Sunday of May'),
  ...dateQuestion('fathersDay', "Father's Day", 'third Sunday of June'),
  {
    q: 'Which cultural holidays are worth knowing?',
    a: 'Start with the ones your friends and coworkers celebrate. This calendar includes Chinese New Year, Holi, Nowruz, Passover, Día de los Muertos, Diwali and Kwanzaa.',
  },
];
