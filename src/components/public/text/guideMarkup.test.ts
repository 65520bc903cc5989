/*
 * Pins down both parsing stages as plain data, without rendering: how readGuideMarkup sorts blocks
 * by their lines, and how readInline cuts one line into strings and tokens under the guide and
 * blog syntaxes.
 */
import { expect, test } from 'vitest';
import { readGuideMarkup } from './guideMarkup.ts';
import { readInline } from './inlineMarkup.ts';

test('blocks are told apart by how all their lines begin', () => {
  const kinds = (text: string) => readGuideMarkup(text).map(({ kind, lines }) => [kind, lines]);
  // Indentation is trimmed before the marks are tested, and the written numbers are dropped, so a
  // 3 may follow a 1.
  expect(kinds('  - One\n  - Two\n\n1. First\n3. Third')).toEqual([
    ['bullets', ['One', 'Two']],
    ['steps', ['First', 'Third']],
  ]);
  // One line without the mark makes the whole block a paragraph, and a hyphen counts only with a
  // space after it.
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
  expect(readInline('**[a](/b)**')).toEqual([{ bold: '[a](/b)' }]);
  expect(readInline('[a **b**](/c)')).toEqual([{ label: 'a **b**', to: '/c' }]);
});

test('the blog also reads links to other sites, and marks that take the rest of the line', () => {
  expect(readInline('[name], see [this](https://example.com) ❌ **no**', 'blog')).toEqual([
    '[name], see ',
    { label: 'this', to: 'https://example.com' },
    ' ',
    { marked: '❌ **no**' },
  ]);
});
