/*
 * Runs the blog's text rules on small inputs: which lines count as quoted messages, what can be
 * copied from them, how they are numbered and how a block of text is classified. Each case pairs
 * an input with its full expected result.
 */
import { expect, test } from 'vitest';
import {
  isQuotedMessageLine,
  quotedMessageIndexes,
  quotedMessageText,
  readContentBlock,
} from './blogMarkup.ts';

/**
 * This has 18 characters, so its two quotation marks bring it to the 20 that quotationIn requires;
 * without the comma it comes to 19 and is refused.
 */
const message = 'Happy birthday, Jo';

test.each([
  [`- "${message}"`, true, message],
  ['- "Happy birthday Jo"', false, undefined],
  [`3) **For Jo:** “${message}” 🎂`, true, message],
  [`• **For Jo**: " ${message} ".`, true, message],
  [`**${'x'.repeat(61)}** "${message}"`, false, undefined],
  [`"${message}" works`, false, undefined],
  [`"${message}".....`, false, undefined],
  [`- "${message}" or "Have a good one"`, true, undefined],
])('%s: counted %s, copies %s', (line, counted, copied) => {
  expect(isQuotedMessageLine(line)).toBe(counted);
  expect(quotedMessageText(line)).toBe(copied);
});

test('a repeated message keeps its first number', () => {
  const [a, b] = [`"${message}"`, `"${message}!"`];
  // The second copy of a has a leading space, so lines must be trimmed before duplicates are
  // removed; otherwise b would get 2 instead of 1.
  const sections = [`${a}\nText`, ` ${a}\n${b}`].map((content) => ({ heading: '', content }));
  expect([...quotedMessageIndexes(sections)]).toEqual([
    [a, 0],
    [b, 1],
  ]);
});

// The two "alone" cases stay paragraphs because a table needs at least two filled lines and
// bullets need a hyphen right after a line break.
test.each([
  ['| A | B |\n| c |\n|:--|--|', { kind: 'table', head: ['A', 'B'], rows: [['c']] }],
  ['| alone |', { kind: 'paragraph', lines: ['| alone |'] }],
  ['- alone', { kind: 'paragraph', lines: ['- alone'] }],
  ['Lead:\n- a\nlost\n- b', { kind: 'bullets', lead: 'Lead:', lines: ['- a', '- b'] }],
  ['3. a\n7. b', { kind: 'steps', lines: ['a', 'b'] }],
  [`Try:\n"${message}"`, { kind: 'messages', lines: ['Try:', `"${message}"`] }],
  ['a\nb', { kind: 'paragraph', lines: ['a', 'b'] }],
])('reads the block %j', (text, block) => {
  expect(readContentBlock(text)).toEqual(block);
});
