/*
 * Checks which starter is picked, how the name gets into it and what the table of starters has to
 * keep to.
 */
import { expect, test } from 'vitest';
import { GENERATOR_STARTERS } from '../../../content/tools/greetingStarters.ts';
import { generateStarter } from './generateStarter.ts';

// "casual" begins at 3 in a list of five, so after two starters it wraps round: (3 + 2) % 5 = 0.
test.each([
  ['birthday', 'casual', 0, 3],
  ['birthday', 'casual', 2, 0],
  ['work-anniversary', 'funny', 8, 9],
] as const)('%s in the tone %s, after %i starters, is number %i', (occasion, tone, shown, at) => {
  expect(generateStarter('{name}', occasion, tone, shown)).toBe(GENERATOR_STARTERS[occasion][at]);
});

test('a name is written in as typed', () => {
  // In a plain string replacement, `$&` would stand for the matched text and bring back "{name}".
  expect(generateStarter('$& Co', 'birthday', 'heartfelt', 0)).toMatch('Happy Birthday, $& Co! 🎂');
});

test('each of the 70 starters has an emoji, and the name once, in its first sentence', () => {
  const starters = Object.values(GENERATOR_STARTERS).flat();
  // A set, so a starter that occurs twice would make the count fall short.
  expect(new Set(starters).size).toBe(70);
  for (const starter of starters) {
    expect(starter).toMatch(/^[^.!?{]*\{name\}[^{]*$/);
    expect(starter).toMatch(/\p{Extended_Pictographic}/u);
  }
});
