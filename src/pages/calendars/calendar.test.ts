/*
 * Checks the holiday dates against fixed examples and against the separate event calendar, along
 * with the rules for sorting, month grouping and picking the next dates. Days are counted from a
 * date written in each case rather than from the clock, so results don't depend on when the tests
 * run.
 */
import { expect, test } from 'vitest';
import { daysBetweenKeys } from '#rules/civilDate.ts';
import { isHoliday, isMovingHoliday } from '#rules/occasionWords.ts';
import { CALENDAR_EVENTS, eventsIn } from '../../content/calendars/event-calendar.ts';
import { comingUp } from './calendar.ts';
import { holidaysIn } from './holidaysIn.ts';

/**
 * Fixes today and returns a function of the shape `comingUp` expects:
 * `from('2026-12-24')('2026-12-25')` is 1.
 */
const from = (today: string) => (date: string) => daysBetweenKeys(today, date);
const firstWord = ({ name }: { name: string }) => name.split(' ')[0];

test.each([
  ['Martin Luther King', '2027-01-18', '2028-01-17'],
  ['Lunar New Year', '2027-02-06', '2028-01-26'],
  ['Palm Sunday', '2027-03-21', '2028-04-09'],
  ['Good Friday', '2027-03-26', '2028-04-14'],
  ['National Teacher Day', '2027-05-04', '2028-05-02'],
  ['Grandparents Day', '2027-09-12', '2028-09-10'],
  ["Boss's Day", '2027-10-15', '2028-10-16'],
])('%s is on %s and %s', (name, ...dates) => {
  // Matching by prefix lets the table use short names. If nothing matches, `holiday?.dates` is
  // undefined and the comparison fails.
  const holiday = holidaysIn([2027, 2028]).find((each) => each.name.startsWith(name));
  expect(holiday?.dates).toEqual(dates);
});

test.each(holidaysIn([2026, 2027, 2028]))(
  '$name, saved as a date, is a holiday, and comes once if its day moves',
  ({ name, dates }) => {
    // Only month and day are compared, so a fixed holiday leaves one value in the set over three
    // years and a moving one leaves more. A null date adds undefined as a value of its own.
    const days = new Set(dates.map((date) => date?.slice(5)));
    // One entry may carry several names joined by " / ", and each must be recognised alone.
    // Putting the name into the compared array makes a failure say which one it was.
    for (const each of name.split(' / ')) {
      expect([each, isHoliday(each), isMovingHoliday(each)]).toEqual([each, true, days.size > 1]);
    }
  },
);

test("a month follows the first year's dates, and undated holidays end December", () => {
  // Months count from 0 here, so 2 below is March and 11 is December.
  const inMonth = (year: number, month: number) =>
    holidaysIn([year, year + 1])
      .filter((holiday) => holiday.month === month)
      .map(firstWord)
      .join(' ');
  expect(inMonth(2026, 2)).toMatch(/Holi .*Nowruz .*Palm/);
  // The undated ones must come after Kwanzaa, since their sort key 12-99 is greater than that of
  // any real December day.
  expect(inMonth(2030, 11)).toMatch(/Christmas .*Kwanzaa .*Lunar .*Passover .*Hanukkah$/);
});

test.each([
  ['2026-12-24', 'Christmas 1, Kwanzaa 2, New 8, Epiphany 13, Lunar 44'],
  ['2026-12-26', 'Kwanzaa 0, New 6, Epiphany 11, Lunar 42, Holi 86'],
  ['2027-12-26', 'Kwanzaa 0'],
])('the next holidays on %s', (today, expected) => {
  // Limits the list to a few holidays, so adding others to the calendar doesn't change the
  // expected text. On 2026-12-24 Holi is the sixth still ahead, 88 days away, and the limit of
  // five cuts it off; two days later Christmas has passed and Holi moves in at 86.
  const known = /^(New Year's Day|Epiphany|Lunar|Holi|Hanukkah|Christmas|Kwanzaa)/;
  const holidays = holidaysIn([2026, 2027]).filter(({ name }) => known.test(name));
  const next = comingUp(holidays, from(today));
  expect(next.map((entry) => `${firstWord(entry)} ${entry.days}`).join(', ')).toBe(expected);
});

test.each([2026, 2027, 2028])('both calendars agree about %s', (year) => {
  const holidays = holidaysIn([year]);
  // Evens out spelling between the two calendars by removing a bracketed ending, apostrophes and a
  // final " Sunday": "Mother's Day" becomes "Mothers Day".
  const plain = (name: string) => name.replace(/ \(.*|'| Sunday$/g, '');
  const pairs = eventsIn(year).flatMap(({ name, date }) => {
    const same = holidays.findLast((holiday) => plain(holiday.name) === plain(name));
    return same ? [{ name, date, inOther: same.dates[0] }] : [];
  });
  // Without this floor, names that stopped matching would leave no pairs, and the next check would
  // pass on an empty list.
  expect(pairs.length).toBeGreaterThan(20);
  expect(pairs.filter(({ date, inOther }) => date !== inOther)).toEqual([]);
});

test('events that the holiday calendar lacks or names otherwise move with the year', () => {
  const days = new Map(eventsIn(2027).map(({ name, date }) => [name, date]));
  expect(days.get('Chinese New Year (varies)')).toBe('2027-02-06');
  expect(days.get('Teacher Appreciation Day')).toBe('2027-05-04');
  expect(days.get('Black Friday')).toBe('2027-11-26');
});

test('movingHolidays.ts knows every event of the year that the event calendar shows', () => {
  const shown = CALENDAR_EVENTS.map(({ name }) => name);
  expect(shown).toEqual(expect.arrayContaining(eventsIn(2026).map(({ name }) => name)));
});
