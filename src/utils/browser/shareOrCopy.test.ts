/*
 * Runs `shareOrCopy` against a stubbed `navigator` for each outcome: shared, undefined when the
 * sheet rejects, and copied without a sheet, the one case that may touch the clipboard.
 */
import { expect, test, vi } from 'vitest';
import { shareOrCopy } from './shareOrCopy.ts';

test.each([
  ['completes', async () => {}, 'shared', []],
  ['is cancelled', () => Promise.reject(new Error('AbortError')), undefined, []],
  ['is missing', undefined, 'copied', [['https://example.com']]],
])('when the share sheet %s', async (_, share, outcome, copies) => {
  const writeText = vi.fn();
  vi.stubGlobal('navigator', { share, clipboard: { writeText } });
  expect(await shareOrCopy({ text: 'Hello', url: 'https://example.com' })).toBe(outcome);
  expect(writeText.mock.calls).toEqual(copies);
});
