import { expect, test } from 'vitest';
import { contactDateKey, contactNameKey } from './contactKeys.ts';

test('names are the same in any letter case and spacing', () => {
  expect(contactNameKey('  Grandma \t Rose ')).toBe(contactNameKey('grandma rose'));
});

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
