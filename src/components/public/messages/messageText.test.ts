/*
 * Checks that labels lose double quotes and extra white space, and that a seventh word is replaced
 * by an ellipsis.
 */
import { expect, test } from 'vitest';
import { shortMessageLabel } from './messageText.ts';

test.each([
  ['“Happy birthday, Mom!”', 'Happy birthday, Mom!'],
  ['One two three four five six', 'One two three four five six'],
  ['One  two three\nfour five six seven', 'One two three four five six…'],
])('%j is called %j', (text, label) => expect(shortMessageLabel(text)).toBe(label));
