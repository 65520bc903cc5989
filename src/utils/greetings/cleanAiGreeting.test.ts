/*
 * Compares whole results, so leftovers count: two cuts leave three spaces in "Joy.   Love.", and
 * only the last two of several final dots become one.
 */
import { expect, test } from 'vitest';
import { cleanAiGreeting } from './cleanAiGreeting.ts';

test.each([
  ['Here is a warm birthday greeting: Happy birthday, Ann!', 'Happy birthday, Ann!'],
  ['Sure! Here is your message:\nHappy birthday, Ann! 🎂', 'Happy birthday, Ann! 🎂'],
  ['"Happy birthday, Ann!"', 'Happy birthday, Ann!'],
  ['Joy. Make it celebratory and joyful. IMPORTANT: Love.', 'Joy.   Love.'],
  ['Wishing you joy..', 'Wishing you joy.'],
  ['Wishing you joy...', 'Wishing you joy..'],
])('%j is cleaned', (draft, message) => {
  expect(cleanAiGreeting(draft)).toBe(message);
});
