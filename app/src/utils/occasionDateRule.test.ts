/*
 * Checks which days may be saved and which message explains a refusal. Raw input is parsed to a
 * year, month and day, then validated against a fixed today, so that the results don't depend on
 * the clock. The error helpers are tested on errors thrown here and on ones shaped like the
 * backend's.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { assertOccasionDate, dateOfPerson, validateOccasionDate } from './dateToSave.ts';
import {
  isOccasionDateError,
  OccasionDateError,
  occasionDateErrorMessage,
  parseOccasionDate,
} from './occasionDateRule.ts';
import { validateContactData } from './personData.ts';

afterEach(() => vi.unstubAllEnvs());

const today = { year: 2028, month: 5, day: 10 };
const invalid = "That date doesn't exist. Check the day and month.";
const year = 'Check the year. Use four digits, like 2027.';
const passed = 'That date has passed. Pick today or a later date.';

// The checks run in order: February 29, 2027 as a one-time date is both impossible and past, and
// is reported as impossible. Without a known year the range is skipped, so 1604 passes. Today
// itself has not passed yet.
test.each([
  [{ date: '2000-02-29', dateYearKnown: false }, undefined],
  [{ date: '2027-02-29', dateYearKnown: false }, undefined],
  [{ date: '2027-02-29' }, invalid],
  [{ date: '2028-04-31', dateYearKnown: false }, invalid],
  [{ date: '1899-12-31' }, year],
  [{ date: '1900-01-01' }, undefined],
  [{ date: '2100-12-31' }, undefined],
  [{ date: '2101-01-01' }, year],
  [{ date: '20280-01-01' }, year],
  [{ date: '1604-04-12', dateYearKnown: false }, undefined],
  [{ date: '2028-05-09', recurrence: 'once' }, passed],
  [{ date: '2028-05-10', recurrence: 'one-time' }, undefined],
  [{ date: '2028-05-09', eventType: 'Graduation' }, passed],
  [{ date: '2028-05-09', eventType: 'work_anniversary' }, undefined],
  [{ date: '2028-05-09' }, undefined],
  [{ date: '2027-02-29', recurrence: 'one-time' }, invalid],
  [{ date: '2028-2-3' }, undefined],
  [{ date: undefined }, undefined],
])('%j may be saved unless: %s', (occasion, message) => {
  expect(validateOccasionDate({ today, ...occasion })?.message).toBe(message);
});

// Noon UTC on March 1 is already March 2 in Kiritimati, so stored dates must be read in UTC. Local
// midnight in Tokyo is still February 29 in UTC, so picked ones must not.
test.each(['Pacific/Honolulu', 'UTC', 'Asia/Tokyo', 'Pacific/Kiritimati'])(
  'in %s, stored dates keep their day and picked ones the local day',
  (zone) => {
    vi.stubEnv('TZ', zone);
    const march1 = { year: 2028, month: 3, day: 1 };
    expect(parseOccasionDate(new Date('2028-03-01T12:00Z'))).toMatchObject(march1);
    expect(parseOccasionDate(new Date(2028, 2, 1))).toMatchObject(march1);
  },
);

test('tells its errors, and those of the backend, from others', () => {
  const fault = () => assertOccasionDate({ today, date: '2028-05-09', recurrence: 'none' });
  expect(fault).toThrow(new OccasionDateError('occasion_date_passed'));

  const fromBackend = { message: 'invalid', details: { reason: 'occasion_date_passed' } };
  expect(isOccasionDateError(fromBackend)).toBe(true);
  expect(occasionDateErrorMessage(fromBackend)).toBe(passed);
  // A plain error carries no reason, so its message text alone identifies it.
  expect(isOccasionDateError(new Error(invalid))).toBe(true);

  expect(isOccasionDateError(new Error('Offline'))).toBe(false);
  expect(occasionDateErrorMessage(new Error('Offline'))).toBe('Offline');
  expect(occasionDateErrorMessage(undefined)).toBe(year);
});

// The saved day has today's month and day, so only its year, 2020, puts it in the past.
test.each([
  [{ name: 'Eid' }, undefined],
  [{ name: "Mom and Dad's wedding" }, undefined],
  [{ name: "Mother's Day" }, passed],
  [{ name: 'Mom', eventType: "Mother's Day" }, passed],
])('%j can be saved with a day in the past, unless it moves each year', (person, message) => {
  const date = dateOfPerson(validateContactData({ ...person, eventDate: '2020-05-10' }));
  expect(validateOccasionDate({ today, ...date })?.message).toBe(message);
});
