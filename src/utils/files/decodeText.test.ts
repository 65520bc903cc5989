/*
 * Checks which encoding is chosen for a file's bytes when no charset is declared.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { decodeText } from './decodeText.ts';

afterEach(() => vi.unstubAllGlobals());

// The fourth row is invalid Shift JIS, so it falls back to windows-1252; the last is valid UTF-8,
// which precedes the language's encoding.
test.each([
  ['ja-JP', [0x8d, 0xb2, 0x93, 0xa1], '佐藤'],
  ['pl', [0xa3, 0x75, 0x6b, 0x61, 0x73, 0x7a], 'Łukasz'],
  ['en-GB', [0x52, 0x65, 0x6e, 0xe9], 'René'],
  ['ja-JP', [0x52, 0x65, 0x6e, 0xe9], 'René'],
  ['ja-JP', [0xe4, 0xbd, 0x90], '佐'],
])('a spreadsheet saved where people speak %s: %j', (language, bytes, text) => {
  vi.stubGlobal('navigator', { language });
  expect(decodeText(new Uint8Array(bytes))).toBe(text);
});
