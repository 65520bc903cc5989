/*
 * Pins down the order of values and the handling of field paths. The first test sorts a list that
 * runs through the types of value and their edge cases. The second parses a quoted path, then
 * writes and removes nested fields in one shared object, so its steps build on each other.
 */
import { expect, test } from 'vitest';
import { compareValues, parseFieldPath, type Value, writeField } from './values.ts';

test('values of all types have one total order', () => {
  const ordered: Value[] = [
    { nullValue: null },
    { booleanValue: false },
    { booleanValue: true },
    { doubleValue: 'NaN' },
    { doubleValue: '-Infinity' },
    { integerValue: '2' },
    { doubleValue: 2.5 },
    { integerValue: '10' },
    { timestampValue: '2026-12-26T05:12:09Z' },
    { timestampValue: '2026-12-26T05:12:09.3Z' },
    { timestampValue: '2026-12-26T05:12:09.344001Z' },
    { stringValue: 'Z' },
    { stringValue: 'a' },
    { stringValue: 'ａ' },
    { stringValue: '🌒' },
    { bytesValue: 'AQ==' },
    { referenceValue: 'projects/p/databases/d/documents/a/b' },
    { referenceValue: 'projects/p/databases/d/documents/a/b/c/d' },
    { referenceValue: 'projects/p/databases/d/documents/a/b-' },
    { geoPointValue: { latitude: 1, longitude: 2 } },
    { geoPointValue: { latitude: 1, longitude: 3 } },
    { arrayValue: {} },
    { arrayValue: { values: [{ integerValue: '1' }] } },
    { arrayValue: { values: [{ integerValue: '1' }, { nullValue: null }] } },
    { mapValue: { fields: { a: { integerValue: '1' } } } },
    { mapValue: { fields: { a: { integerValue: '2' } } } },
    { mapValue: { fields: { b: { integerValue: '1' } } } },
  ];
  // Sorting is stable, so two neighbours that compared as equal would stay in their reversed order
  // and fail here. The list must therefore be strictly ascending.
  expect(ordered.toReversed().sort(compareValues)).toEqual(ordered);
  // Integers and doubles are compared by number alone.
  expect(compareValues({ integerValue: '3' }, { doubleValue: 3 })).toBe(0);
  expect(
    compareValues(
      { timestampValue: '2026-01-01T00:00:00Z' },
      { timestampValue: '2026-01-01T00:00:00.000Z' },
    ),
  ).toBe(0);
});

test('field paths name fields at any depth', () => {
  expect(parseFieldPath('nest.`we.ird\\`-name`.x')).toEqual(['nest', 'we.ird`-name', 'x']);
  const one = { integerValue: '1' };
  const fields = { a: one };
  writeField(fields, ['b', 'c'], one);
  expect(fields).toEqual({ a: one, b: { mapValue: { fields: { c: one } } } });
  // Removing c leaves b behind as an empty map, and removing below the missing x doesn't create x.
  writeField(fields, ['b', 'c'], undefined);
  writeField(fields, ['x', 'y'], undefined);
  expect(fields).toEqual({ a: one, b: { mapValue: { fields: {} } } });
});
