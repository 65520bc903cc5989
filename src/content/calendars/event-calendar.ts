import { formatDateKey } from '#rules/dateLabels.ts';
import type { FaqEntry } from '../../components/head/schemas.ts';
import { type HolidayKey, nextHolidayOccurrence } from '../../utils/dates/holidayDates.ts';

/** To renew the calendar, change the year and the days of the events that move. */
export const EVENT_CALENDAR_YEAR = 2026;

type Category = 'holiday' | 'cultural' | 'appreciation' | 'awareness' | 'fun';

export const EVENT_CATEGORIES = [
  { value: 'all', label: 'All events' },
  { value: 'holiday', label: 'Holidays' },
  { value: 'cultural', label: 'Cultural' },
  { value: 'appreciation', label: 'Appreciation' },
  { value: 'awareness', label: 'Awareness' },
  { value: 'fun', label: 'Fun & quirky' },
];

/** Events on the same day are shown in this order. */
const rows: [monthDay: string, name: string, emoji: string, category: Category, link?: string][] = [
  ['01-01', "New Year's Day", '🎆', 'holiday', '/new-year-messages'],
  ['01-19', 'Martin Luther King Jr. Day', '✊', 'holiday'],
  ['02-02', 'Groundhog Day', '🦫', 'fun'],
  ['02-14', "Valentine's Day", '❤️', 'holiday', '/valentines-day'],
  ['02-16', "Presidents' Day", '🇺🇸', 'holiday'],
  ['02-17', 'Chinese New Year (varies)', '🐉', 'cultural'],
  ['02-20', 'World Day of Social Justice', '⚖️', 'awareness'],
  ['03-08', "International Women's Day", '💜', 'awareness', '/womens-day'],
  ['03-17', "St. Patrick's Day", '☘️', 'holiday', '/st-patricks-day'],
  ['03-20', 'Nowruz (Persian New Year)', '🌷', 'cultural', '/nowruz'],
  ['03-04', 'Holi (varies)', '🎨', 'cultural'],
  ['03-31', 'World Backup Day', '💾', 'fun'],
  ['04-01', "April Fools' Day", '🤡', 'fun'],
  ['04-01', 'Passover (varies)', '✡️', 'cultural', '/passover'],
  ['04-05', 'Easter (varies)', '🐣', 'holiday', '/easter'],
  ['04-22', 'Earth Day', '🌍', 'awareness'],
  ['05-01', "May Day / Workers' Day", '✊', 'holiday'],
  ['05-04', 'Star Wars Day', '⚔️', 'fun'],
  ['05-05', 'Cinco de Mayo', '🇲🇽', 'cultural'],
  ['05-05', 'Teacher Appreciation Day', '🍎', 'appreciation', '/teachers-day-messages'],
  ['05-10', "Mother's Day", '💐', 'holiday', '/mothers-day'],
  ['05-25', 'Memorial Day', '🇺🇸', 'holiday'],
  ['06-01', 'Pride Month Begins', '🏳️‍🌈', 'awareness'],
  ['06-21', "Father's Day", '👔', 'holiday', '/fathers-day'],
  ['06-19', 'Juneteenth', '✊', 'holiday'],
  ['06-21', 'Summer Solstice', '☀️', 'fun'],
  ['07-04', 'Independence Day (US)', '🇺🇸', 'holiday'],
  ['07-17', 'World Emoji Day', '😊', 'fun'],
  ['07-30', 'International Friendship Day', '👯', 'awareness', '/friendship-messages'],
  ['08-08', 'International Cat Day', '🐱', 'fun'],
  ['08-19', 'World Humanitarian Day', '🤝', 'awareness'],
  ['08-26', "Women's Equality Day", '⚖️', 'awareness'],
  ['09-07', 'Labor Day', '💼', 'holiday'],
  ['09-08', 'International Literacy Day', '📚', 'awareness'],
  ['09-13', "Grandparents' Day", '👴👵', 'appreciation'],
  ['09-21', 'International Day of Peace', '🕊️', 'awareness'],
  ['10-01', 'Breast Cancer Awareness Month', '🎀', 'awareness'],
  ['10-05', "World Teachers' Day", '🍎', 'appreciation', '/teachers-day-messages'],
  ['10-16', "Boss's Day", '💼', 'appreciation', '/boss-day-messages'],
  ['10-31', 'Halloween', '🎃', 'holiday', '/halloween'],
  ['11-01', 'Día de los Muertos', '💀', 'cultural'],
  ['11-08', 'Diwali (varies)', '🪔', 'cultural', '/diwali'],
  ['11-11', 'Veterans Day', '🎖️', 'holiday'],
  ['11-26', 'Thanksgiving', '🦃', 'holiday'],
  ['11-27', 'Black Friday', '🛍️', 'fun'],
  ['12-10', 'Human Rights Day', '✊', 'awareness'],
  ['12-21', 'Winter Solstice', '❄️', 'fun'],
  ['12-25', 'Christmas', '🎄', 'holiday', '/christmas-messages'],
  ['12-26', 'Kwanzaa Begins', '🕯️', 'cultural'],
  ['12-31', "New Year's Eve", '🎊', 'holiday'],
];

export const CALENDAR_EVENTS = rows
  .map(([monthDay, name, emoji, category, link]) => ({
    date: `${EVENT_CALENDAR_YEAR}-${monthDay}`,
    name,
    emoji,
    category,
    link,
  }))
  .sort((a, b) => a.date.localeCompare(b.date));

export type CalendarEvent = (typeof CALENDAR_EVENTS)[number];

const majorHolidays = CALENDAR_EVENTS.filter(({ name }) =>
  /^(New Year's Day|Valentine|Easter|Mother|Father|Independence|Halloween|Thanksgiving|Christmas)/.test(
    name,
  ),
).map(({ name, date }) => `${name.replace(/ \(.*/, '')} (${formatDateKey(date, 'monthDay')})`);

/** Asks for the next occurrence, which may be after the calendar's year. */
function dateQuestion(key: HolidayKey, name: string, rule: string): FaqEntry[] {
  const next = nextHolidayOccurrence(key);
  if (!next) return [];
  return [
    {
      q: `When is ${name} ${next.year}?`,
      a: `${name} ${next.year} falls on ${formatDateKey(next.date, 'weekday')}. In the US, it's always the ${rule}.`,
    },
  ];
}

export const EVENT_FAQ: FaqEntry[] = [
  {
    q: `Which holidays fall in ${EVENT_CALENDAR_YEAR}?`,
    a: `This calendar lists ${rows.length} holidays and events. The major ones are ${new Intl.ListFormat('en-US').format(majorHolidays)}.`,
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
