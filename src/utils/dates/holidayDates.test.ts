/*
 * Checks the holiday rules in three stages: the dates within a given year, the choice of the
 * current or next occurrence, and the countdown built on it. The expected values also pin where
 * the tables of known dates end.
 */
import { expect, test } from 'vitest';
import { holidayOccurrenceCountdown } from './holidayCountdown.ts';
import {
  type HolidayKey,
  holidayInYear,
  nextHolidayOccurrence,
  upcomingHolidayOccurrences,
} from './holidayDates.ts';

// Boss day covers its three cases: October 16 is a Sunday in 2022 and moves to the 17th, a Friday
// in 2026 and stays, and a Saturday in 2027 and moves to the 15th.
test.each<[HolidayKey, object]>([
  ['easter', { 2024: '03-31', 2026: '04-05', 2027: '03-28', 2028: '04-16', 2038: '04-25' }],
  ['thanksgiving', { 2026: '11-26', 2027: '11-25', 2029: '11-22' }],
  ['memorialDay', { 2026: '05-25', 2027: '05-31' }],
  ['mothersDay', { 2026: '05-10', 2027: '05-09' }],
  ['fathersDay', { 2026: '06-21' }],
  ['laborDay', { 2026: '09-07' }],
  ['canadianThanksgiving', { 2026: '10-12' }],
  ['remembranceSunday', { 2026: '11-08' }],
  ['bossDay', { 2022: '10-17', 2026: '10-16', 2027: '10-15' }],
  ['friendshipDay', { 2026: '08-02' }],
])('%s falls on %j', (holiday, days) => {
  for (const [year, day] of Object.entries(days)) {
    expect(holidayInYear(holiday, Number(year))?.date).toBe(`${year}-${day}`);
  }
});

// These days are partly read from a table row and partly derived from it, so `toEqual` also
// catches a derived field that goes missing.
test('names the other days of a holiday', () => {
  expect(holidayInYear('teacherAppreciationWeek', 2028)).toEqual({
    year: 2028,
    date: '2028-05-01',
    end: '2028-05-05',
    teacherDay: '2028-05-02',
  });
  expect(holidayInYear('nowruz', 2026)).toEqual({
    year: 2026,
    date: '2026-03-20',
    equinox: '2026-03-20T14:46:00Z',
    farvardin1: '2026-03-21',
    chaharshanbeSuri: '2026-03-17',
    sizdahBedar: '2026-04-02',
    end: '2026-04-02',
    persianYear: 1405,
  });
  expect(holidayInYear('passover', 2026)).toMatchObject({
    secondSeder: '2026-04-02',
    israelEnd: '2026-04-08',
  });
  expect(holidayInYear('diwali', 2027)?.end).toBe('2027-10-31');
});

// A holiday stays current through its `end`: on 2028-01-01 Kwanzaa is still that of 2027. Diwali
// of 2028 is the last one listed, so it comes alone on its last day and the list is empty a day
// later.
test.each<[HolidayKey, string, string[]]>([
  ['christmas', '2026-12-26', ['2027-12-25', '2028-12-25']],
  ['newYear', '2028-01-10', ['2028-01-01', '2029-01-01']],
  ['newYear', '2028-01-16', ['2029-01-01', '2030-01-01']],
  ['kwanzaa', '2028-01-01', ['2027-12-26', '2028-12-26']],
  ['diwali', '2027-10-31', ['2027-10-29', '2028-10-17']],
  ['diwali', '2028-10-19', ['2028-10-17']],
  ['diwali', '2028-10-20', []],
  ['hanukkah', '2028-12-21', []],
  ['ramadan', '2030-02-05', []],
])('%s, seen on %s, comes on %j', (holiday, today, dates) => {
  expect(upcomingHolidayOccurrences(holiday, today).map(({ date }) => date)).toEqual(dates);
});

test('counts to a holiday by the calendar of a zone, and says when no date is known', () => {
  const at = (now: string, timeZone = 'UTC') => ({ now: Date.parse(now), timeZone });
  expect(holidayOccurrenceCountdown('christmas', at('2028-12-25T23:59Z'))).toMatchObject({
    daysAway: 0,
    isToday: true,
  });
  // The same moment is already December 26 at UTC+14, so the count runs to Christmas of 2029.
  expect(
    holidayOccurrenceCountdown('christmas', at('2028-12-25T23:59Z', 'Pacific/Kiritimati')),
  ).toMatchObject({ occurrence: { year: 2029 }, daysAway: 364, isToday: false });
  // Passover began two days ago but lasts until April 18, so it is still the occurrence and its
  // start counts negative.
  expect(holidayOccurrenceCountdown('passover', at('2028-04-12T12:00Z'))).toMatchObject({
    days: { date: -2, secondSeder: -1, end: 6 },
    daysAway: -2,
  });
  expect(holidayOccurrenceCountdown('holi', at('2029-03-02T12:00Z'))).toBe(null);
  expect(nextHolidayOccurrence('holi', '2029-03-02')).toBe(null);
});
