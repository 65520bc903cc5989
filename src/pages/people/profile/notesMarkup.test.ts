/*
 * Pins how notes are parsed, first the inline marks and then the splitting into blocks.
 */
import { expect, test } from 'vitest';
import { readInline, readNotes } from './notesMarkup.ts';

// A link needs an http or https address; otherwise its source stays plain text, as does a star
// without a partner.
test.each([
  [
    'a **b** *c*',
    ['a ', { kind: 'strong', children: ['b'] }, ' ', { kind: 'em', children: ['c'] }],
  ],
  ['`*as it is*`', [{ kind: 'code', text: '*as it is*' }]],
  [
    '[her **list**](https://example.com/a?b=1) ok',
    [
      {
        kind: 'link',
        to: 'https://example.com/a?b=1',
        children: ['her ', { kind: 'strong', children: ['list'] }],
      },
      ' ok',
    ],
  ],
  ['[x](javascript:alert(1))', ['[x](javascript:alert(1))']],
  ['<b>2 * 3 * 4</b>', ['<b>2 ', { kind: 'em', children: [' 3 '] }, ' 4</b>']],
  ['one star * only', ['one star * only']],
])('%s', (text, pieces) => {
  expect(readInline(text)).toEqual(pieces);
});

// Only the leading marker and its spaces are stripped, so " * **bold** stays" keeps its double
// stars. Three line breaks in a row still separate just two blocks.
test('the list of a block comes before its other lines', () => {
  const block = { bullets: ['tea', '**bold** stays'], lines: ['Likes:'] };
  expect(readNotes('Likes:\n- tea\n * **bold** stays\n\n\nMore')).toEqual([
    block,
    { bullets: [], lines: ['More'] },
  ]);
});
