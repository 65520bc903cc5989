/*
 * Checks both levels of guide markup: splitting a text into blocks, and splitting a line into
 * plain, bold and linked pieces.
 */
import { expect, test } from 'vitest';
import { readGuideMarkup, readInline } from './guideMarkup.ts';

test('blocks are told apart by how all their lines begin', () => {
  const kinds = (text: string) => readGuideMarkup(text).map(({ kind, lines }) => [kind, lines]);
  // Indents are trimmed before the marks are tested, and step numbers are dropped unchecked, so 3
  // may follow 1.
  expect(kinds('  - One\n  - Two\n\n1. First\n3. Third')).toEqual([
    ['bullets', ['One', 'Two']],
    ['steps', ['First', 'Third']],
  ]);
  // A single line without the mark makes the whole block a paragraph, which keeps its "- ".
  expect(kinds('- One\nand more\n\n-no list')).toEqual([
    ['paragraph', ['- One and more']],
    ['paragraph', ['-no list']],
  ]);
  expect(kinds('')).toEqual([]);
});

test('bold and links inside the site are read, everything else stays as it is', () => {
  expect(readInline('Try **this**, or [all](/messages?a=1#b).')).toEqual([
    'Try ',
    { bold: 'this' },
    ', or ',
    { label: 'all', to: '/messages?a=1#b' },
    '.',
  ]);
  expect(readInline('[out](https://example.com)')).toEqual(['[out](https://example.com)']);
  // The outer mark wins, and marks inside it stay as plain text.
  expect(readInline('**[a](/b)**')).toEqual([{ bold: '[a](/b)' }]);
  expect(readInline('[a **b**](/c)')).toEqual([{ label: 'a **b**', to: '/c' }]);
});
