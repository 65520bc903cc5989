/*
 * Checks the date tools against fixed moments: ages and durations, birthday countdowns, the
 * progress of a year, and relationship milestones. Most of the tables pass a clock and a zone, so
 * their results don't depend on the day or the machine they run on. The cases gather around the
 * edges: midnight, February 29, half-typed years, future dates and clock changes.
 */
import { expect, test } from 'vitest';
import { calculateAge } from './age.ts';
import { birthdayCountdown, getProgressPercent } from './countdown.ts';
import { calculateDuration } from './duration.ts';
import {
  anniversaryGiftTheme,
  milestoneTimeline,
  nextRelationshipMilestone,
} from './milestones.ts';

/**
 * The time is read as UTC; the zone only says on which local day and hour that instant falls.
 */
const at = (time: string, timeZone = 'UTC') => ({ now: Date.parse(`${time}Z`), timeZone });

// The first case has 10 days of 24 hours plus 15 more, so 255 hours and 42 minutes. Someone born
// on February 29 has the birthday on February 28, so "turning" is 26 that day while the full years
// stay 25 until March 1.
test.each([
  ['2000-01-01', '2000-01-11T15:42', { totalDays: 10, totalWeeks: 1, totalMinutes: 255 * 60 + 42 }],
  ['1990-06-15', '2026-06-14T23:59', { years: 35, daysUntilBirthday: 1, turning: 36 }],
  ['1990-06-15', '2026-06-15T00:00', { years: 36, days: 0, isBirthdayToday: true, turning: 36 }],
  ['2026-06-15', '2026-06-15T08:00', { years: 0, totalHours: 8, turning: 0 }],
  ['2000-02-29', '2026-02-28T12:00', { years: 25, months: 11, days: 30, turning: 26 }],
  ['2000-02-29', '2026-03-01T12:00', { years: 26, months: 0, days: 0, turning: 27 }],
  ['2026-01-31', '2026-03-01T12:00', { months: 0, days: 29, totalDays: 29 }],
])('born %s, on %s: %j', (birth, now, age) => {
  expect(calculateAge(birth, at(now))).toMatchObject(age);
});

// These facts come from the birth date alone, so no clock is passed. For 1900, (1900 - 4) % 12 is
// 0, the first animal; the year isn't a leap year, being divisible by 100 but not by 400.
test.each([
  ['2000-02-29', { bornOnDay: 'Tuesday', bornInLeapYear: true, birthstone: 'Amethyst' }],
  ['1900-01-19', { bornInLeapYear: false, chineseZodiac: { animal: 'Rat' } }],
  [
    '1997-12-22',
    { generation: 'Generation Z', zodiac: { traits: 'Ambitious, disciplined, patient' } },
  ],
  [
    '1996-12-21',
    { generation: 'Millennial', zodiac: { traits: 'Generous, idealistic, adventurous' } },
  ],
  ['1927-05-01', { generation: 'Greatest Generation', birthFlower: 'Lily of the Valley' }],
])('the facts of %s', (birth, facts) => expect(calculateAge(birth)).toMatchObject(facts));

// In order: empty, a day that doesn't exist, two years still being typed, and the day after the
// given today.
test.each(['', '2023-02-29', '0002-05-03', '0199-05-03', '2026-06-16'])(
  '%j gives no age',
  (birth) => {
    expect(calculateAge(birth, at('2026-06-15T12:00'))).toBeNull();
  },
);

test('totals follow the local calendar and clock across a clock change', () => {
  // 11:30:15 p.m. on March 8 in New York, the day that has only 23 hours.
  const duration = calculateDuration('2026-03-07', at('2026-03-09T03:30:15', 'America/New_York'));
  // One full day plus 23 hours makes 47, although only 46 and a half hours had really gone by.
  expect(duration).toMatchObject({ totalDays: 1, totalSeconds: (47 * 60 + 30) * 60 + 15 });
});

// The year 1900 stands for an unknown one and gives 0. A future date is its own next occurrence,
// so it also gives 0.
test.each([
  ['1990-07-01', { dateKey: '2026-07-01', turning: 36 }],
  ['2000-02-29', { dateKey: '2026-02-28', turning: 26 }],
  ['1900-01-01', { daysAway: 0, turning: 0 }],
  ['2030-05-03', { dateKey: '2030-05-03', turning: 0 }],
  ['0002-05-03', null],
  ['0199-05-03', null],
])('the countdown of %s is %j', (birth, next) => {
  const found = birthdayCountdown(birth, at('2026-01-01T12:00'));
  expect(found).toEqual(next && expect.objectContaining(next));
});

// From July 1, 2025 to noon on January 1 is 184.5 of 365 days, or 50.55%. The year before February
// 29, 2028 starts on February 28, 2027 and has 366 days, 183 of them over. A date more than a year
// off is held at 0.
test.each([
  ['2026-07-01', '2026-01-01T12:00', 50.55],
  ['2028-02-29', '2027-08-30T00:00', 50],
  ['2030-05-03', '2026-01-01T12:00', 0],
])('the year until %s, on %s, is %d%% over', (next, now, percent) => {
  expect(getProgressPercent(next, at(now))).toBeCloseTo(percent);
});

// The range is the first and last milestone of the timeline. After 365 days nothing beyond 865 may
// show, so it ends at 730.
test.each([
  [0, 1, [1, 500]],
  [365, 135, [1, 730]],
  [5000, 475, [182, 5475]],
  [18250, undefined, [1000, 18250]],
])('after %d days the next milestone is %s days away', (totalDays, daysUntil, range) => {
  const timeline = milestoneTimeline(totalDays);
  expect(nextRelationshipMilestone(totalDays)?.daysUntil).toBe(daysUntil);
  expect([timeline[0]?.days, timeline.at(-1)?.days]).toEqual(range);
});

test('a year without a gift theme takes the one before', () => {
  const years = [0, 1, 12, 75].map((years) => anniversaryGiftTheme(years)?.year);
  expect(years).toEqual([undefined, 1, 10, 60]);
});
