/*
 * Checks that cells are guarded against running as formulas, quoted where CSV needs it, and
 * restored.
 */
import { expect, test } from 'vitest';
import { csvCell, stripCsvGuard } from './csv.ts';

test.each([
  ['=SUM(A1)', "'=SUM(A1)"],
  [-5, "'-5"],
  ['Rose, Ann', '"Rose, Ann"'],
  ['@a "b"', `"'@a ""b"""`],
  [null, ''],
  ["'quoted", "'quoted"],
])('writes %j so that no spreadsheet runs it', (value, cell) => {
  expect(csvCell(value)).toBe(cell);
});

test('removes only the formula guard that it added', () => {
  expect(csvCell('Ann', { always: true })).toBe('"Ann"');
  expect(stripCsvGuard("'=SUM(A1)")).toBe('=SUM(A1)');
  expect(stripCsvGuard("'quoted")).toBe("'quoted");
  // The guard is removed only directly before a formula character; here another quote follows it.
  expect(stripCsvGuard("''=1")).toBe("''=1");
});
