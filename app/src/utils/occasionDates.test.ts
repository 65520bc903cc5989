/*
 * Checks the calendar arithmetic behind reminders, from reading a stored day to finding the
 * occurrences around another day. Each test passes its own moment and zone, or a plain day, to
 * keep the results independent of the machine. The tables concentrate on the edges: short months,
 * leap years, midnight in distant zones and dates that are over.
 */
import { expect, test } from 'vitest';
import { parseCivilDate } from './civilDate.ts';
import { nearestOccurrence, nextEventOccurrence, recentlyPassedOccasion } from './occasionDates.ts';
import { canonicalEventDate, rawDateKey } from './savedDay.ts';

test.each([
  ['2028-02-29', '2028-02-29T12:00:00.000Z'],
  ['2028-02-29T08:15:00+05:00', '2028-02-29T12:00:00.000Z'],
  ['2027-02-29', null],
  ['2028-04-31', null],
  ['2028-13-01', null],
  ['2028-5-1', null],
  ['2028-05-01 12:00', null],
  ['0050-01-01', null],
  ['', null],
  [undefined, null],
])('%s as a day of the calendar', (value, noon) => {
  // Keeps an expected null as it is, since `Date.parse(null)` would give NaN.
  expect(parseCivilDate(value)).toBe(noon && Date.parse(noon));
});

// Each occurrence is counted from the first day, not from the one before. So a monthly date of
// January 31 is clamped to February 29 but returns to March 31. A custom interval of 0 days, or of
// more than six digits, counts as no repetition: the first day comes back as past, 9 days ago.
test.each([
  ['yearly', '2028-02-29', '2029-02-10', '2029-02-28', 18],
  ['yearly', '2028-02-29', '2029-03-01', '2030-02-28', 364],
  ['yearly', '2028-02-29', '2031-03-01', '2032-02-29', 365],
  ['yearly', '1990-12-24', '2028-01-05', '2028-12-24', 354],
  ['yearly', '1990-05-01', '2028-05-01', '2028-05-01', 0],
  ['yearly', '2030-05-01', '2028-05-01', '2030-05-01', 730],
  ['monthly', '2028-01-31', '2028-02-10', '2028-02-29', 19],
  ['monthly', '2028-01-31', '2029-02-10', '2029-02-28', 18],
  ['monthly', '2028-01-31', '2028-03-05', '2028-03-31', 26],
  ['quarterly', '2028-01-31', '2028-05-01', '2028-07-31', 91],
  ['quarterly', '2027-11-30', '2028-02-01', '2028-02-29', 28],
  ['weekly', '2028-01-03', '2028-01-12', '2028-01-17', 5],
  ['daily', '2028-01-03', '2028-01-12', '2028-01-12', 0],
  ['custom:10', '2028-01-03', '2028-01-12', '2028-01-13', 1],
  ['custom:0', '2028-01-03', '2028-01-12', '2028-01-03', -9],
  ['custom:99999999999', '2028-01-03', '2028-01-12', '2028-01-03', -9],
  ['one-time', '2028-01-01', '2028-01-10', '2028-01-01', -9],
  ['one-time', '2028-01-01', '2028-01-01', '2028-01-01', 0],
])('%s from %s, seen on %s, is next on %s', (recurrence, rawDate, today, dateKey, daysAway) => {
  const now = Date.parse(`${today}T00:00Z`);
  expect(nextEventOccurrence({ rawDate, recurrence }, { now, timeZone: 'UTC' })).toEqual({
    dateKey,
    daysAway,
    past: daysAway < 0,
  });
});

// Days are counted between calendar days, not in blocks of 24 hours. In Kathmandu, at UTC+5:45,
// May 1 begins at 18:15 UTC on April 30, and the count drops to 0 at that second. In New York the
// count stays at 177 through all 25 hours of November 5.
test.each([
  ['UTC', '2028-05-01T03:00Z', 0],
  ['America/Los_Angeles', '2028-05-01T03:00Z', 1],
  ['Pacific/Honolulu', '2028-05-01T09:59:59Z', 1],
  ['Pacific/Honolulu', '2028-05-01T10:00Z', 0],
  ['Pacific/Kiritimati', '2028-04-30T09:59:59Z', 1],
  ['Pacific/Kiritimati', '2028-04-30T10:00Z', 0],
  ['Asia/Kathmandu', '2028-04-30T18:14:59Z', 1],
  ['Asia/Kathmandu', '2028-04-30T18:15Z', 0],
  // Clocks go forward on March 12 and back on November 5, 2028: days of 23 and 25 hours.
  ['America/New_York', '2028-03-12T04:59Z', 51],
  ['America/New_York', '2028-03-12T05:00Z', 50],
  ['America/New_York', '2028-03-13T03:59Z', 50],
  ['America/New_York', '2028-03-13T04:00Z', 49],
  ['America/New_York', '2028-11-05T04:00Z', 177],
  ['America/New_York', '2028-11-06T04:59Z', 177],
  ['America/New_York', '2028-11-06T05:00Z', 176],
])('in %s at %s, May 1 is %i days away', (timeZone, now, daysAway) => {
  // No recurrence is given, so the birthday type alone has to make this date from 1990 yearly.
  const birthday = { rawDate: '1990-05-01T12:00:00Z', eventType: 'Birthday' };
  expect(nextEventOccurrence(birthday, { now: Date.parse(now), timeZone })?.daysAway).toBe(
    daysAway,
  );
});

// A wrong zone must fail loudly, because another zone used in its place could shift the count by a
// day.
test('refuses a time zone that does not exist', () => {
  expect(() => nextEventOccurrence({ rawDate: '2028-05-01' }, { timeZone: 'Mars/Base' })).toThrow(
    RangeError,
  );
});

const noon = new Date('2028-05-01T12:00Z');

// The two readers differ in strictness. "Sept 1, 2028" or a day with text after it has no
// canonical form, yet still gives a key. If `rawDate` can't be read, as with "soon", the tolerant
// reader goes on to `date`. Neither accepts a day that doesn't exist, such as February 30.
test.each([
  [{ rawDate: '2028-05-01T12:00:00.000Z' }, '2028-05-01', '2028-05-01'],
  [{ date: 'Monday, May 1, 2028' }, '2028-05-01', '2028-05-01'],
  [{ date: 'may 1, 2028' }, '2028-05-01', '2028-05-01'],
  [{ date: 'Sept 1, 2028' }, null, '2028-09-01'],
  [{ date: 'Mon 1, 2028' }, null, null],
  [{ date: 'February 30, 2028' }, null, null],
  [{ rawDate: 'soon', date: '2028-05-01' }, null, '2028-05-01'],
  [{ rawDate: ' 2028-05-01 in the morning' }, null, '2028-05-01'],
  [{ eventDate: { toDate: () => noon } }, null, '2028-05-01'],
  [{ rawDate: noon }, null, '2028-05-01'],
  [{ rawDate: new Date(Number.NaN) }, null, null],
  [{}, null, null],
])('reads the day of %j', (event, canonical, tolerant) => {
  expect(canonicalEventDate(event)).toBe(canonical && `${canonical}T12:00:00Z`);
  expect(rawDateKey(event)).toBe(tolerant);
});

// A birthday repeats each year even if it is marked as one-time, while an anniversary obeys that
// mark and stays on its past day. Without a mark, an anniversary is yearly.
test.each([
  [{ eventType: 'birthday', recurrence: 'one-time' }, '2029-01-01'],
  [{ eventType: 'anniversary', recurrence: 'one-time' }, '2028-01-01'],
  [{ type: 'Anniversary' }, '2029-01-01'],
  [{ type: 'Work anniversary' }, '2029-01-01'],
  [{ recurrence: 'Monthly ' }, '2028-06-01'],
  [{ type: 'meeting', isRecurring: true }, '2029-01-01'],
])('a date of January 1, 2028 with %j is next on %s', (event, next) => {
  const options = { now: Date.parse('2028-05-02T12:00Z'), timeZone: 'UTC' };
  expect(nextEventOccurrence({ rawDate: '2028-01-01', ...event }, options)?.dateKey).toBe(next);
});

// On the day itself the last occurrence is a year back, so nothing has recently passed. April 1 is
// 31 days after March 1, one more than `recentDays` allows.
test.each([
  ['2020-03-01', '2028-03-05', { daysAgo: 4, dateKey: '2028-03-01' }],
  ['2020-03-01', '2028-03-01', null],
  ['2020-03-01', '2028-04-01', null],
  ['2020-12-30', '2028-01-02', { daysAgo: 3, dateKey: '2027-12-30' }],
  ['2020-02-29', '2029-03-05', { daysAgo: 5, dateKey: '2029-02-28' }],
  ['2028-06-01', '2028-05-31', null],
])('a birthday of %s, seen on %s, passed %j', (rawDate, today, passed) => {
  const options = { now: Date.parse(`${today}T12:00Z`), timeZone: 'UTC' };
  expect(recentlyPassedOccasion({ rawDate, type: 'birthday' }, options)).toEqual(passed);
  // Only yearly dates can be belated, so the same days give null when monthly.
  expect(recentlyPassedOccasion({ rawDate, recurrence: 'monthly' }, options)).toBe(null);
});

// The occurrences on both sides are compared: for March 10, the weekly March 8 is 2 days away and
// March 15 is 5. A one-time date has just one side, which is returned however far it is.
test.each([
  ['yearly', '2020-03-12', '2027-03-10', '2027-03-12'],
  ['yearly', '2020-03-08', '2027-03-10', '2027-03-08'],
  ['yearly', '2020-12-30', '2027-01-02', '2026-12-30'],
  ['weekly', '2027-03-01', '2027-03-10', '2027-03-08'],
  ['one-time', '2027-09-01', '2027-03-10', '2027-09-01'],
  ['one-time', '2027-01-01', '2027-03-10', '2027-01-01'],
])('of a %s date from %s, the occurrence nearest to %s is %s', (recurrence, rawDate, day, key) => {
  expect(nearestOccurrence({ rawDate, recurrence }, day)).toBe(key);
});
