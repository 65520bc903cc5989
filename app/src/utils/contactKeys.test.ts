/*
 * Checks which spellings of a name and which forms of a date count as equal when people are
 * compared. Names are tested in pairs, key against key, so the key's own form stays free; dates
 * are tested against the exact key.
 */
import { expect, test } from 'vitest';
import { contactDateKey, contactNameKey } from './contactKeys.ts';

test.each([
  ['  Grandma \t Rose ', 'grandma rose'],
  ['Schmidt, Anna', 'Anna Schmidt'],
  ['SCHMIDT , ANNA', 'anna schmidt'],
  ['García López, Ana', 'Ana García López'],
  ['Müller, Dr. Hans', 'Dr. Hans Müller'],
  ["Smith, D'Angelo J.", "D'Angelo J. Smith"],
  ['Smith, J.P.', 'J.P. Smith'],
  ['Smith, Robert "Bob"', 'Robert "Bob" Smith'],
  ['Van Dyke, DJ', 'DJ Van Dyke'],
  ['John Smith, Jr', 'John Smith Jr'],
  ['John Smith, Jr.', 'John Smith Jr'],
  ['Smith, John, Jr.', 'John Smith Jr'],
  ['Smith, John Jr', 'John Smith Jr'],
  ['Ann Lee, M.D.', 'Ann Lee MD'],
])('%j and %j are one name', (name, same) => {
  expect(contactNameKey(name)).toBe(contactNameKey(same));
});

// Word order counts unless a comma marks the last name, and a suffix loses its dots only at the
// end of a name.
test.each([
  ['Luca', 'Lucas'],
  ['Lee Ann', 'Ann Lee'],
  ['José', 'Jose'],
  ['मीना', 'मोना'],
  ['Sam Ray, PhD', 'PhD Sam Ray'],
  ['Ann Lee, M.D.', 'M.D. Ann Lee'],
  ['John Smith, Sr', 'John Smith, Jr'],
])('%j and %j are two names', (name, other) => {
  expect(contactNameKey(name)).not.toBe(contactNameKey(other));
});

// A plain date is cut from the string, not parsed, so even February 30 stays. With an offset the
// instant decides: 01:00 at +05:00 is 20:00 UTC on the day before.
test.each([
  ['2028-02-30', '2028-02-30'],
  [new Date('2028-05-01T12:00Z'), '2028-05-01'],
  [Date.parse('2028-05-01T12:00Z'), '2028-05-01'],
  ['2028-05-01T12:00:00.000Z', '2028-05-01'],
  ['2028-05-01T01:00:00+05:00', '2028-04-30'],
  ['some day', ''],
  [new Date('some day'), ''],
  ['', ''],
  [null, ''],
])('%s is compared as the day "%s"', (value, key) => {
  expect(contactDateKey(value)).toBe(key);
});
