/*
 * Checks both sides of each length limit and one password for each strength label.
 */
import { expect, test } from 'vitest';
import { passwordProblem, passwordStrength } from './passwordRules.ts';

test.each([
  ['', 'Use at least 6 characters.'],
  ['😀😀😀😀😀', 'Use at least 6 characters.'],
  ['😀😀😀😀😀😀', ''],
  ['x'.repeat(4096), ''],
  ['x'.repeat(4097), 'Use at most 4096 characters.'],
])('a new password is validated by its length in characters', (password, problem) => {
  expect(passwordProblem(password)).toBe(problem);
});

// "Abcdefghij" scores three points, two for its length and one for mixed case, which makes it
// "Good".
test.each([
  ['abcdef', 'Weak'],
  ['abcdefghij', 'Fair'],
  ['Abcdefghij', 'Good'],
  ['Abcdefghi1!', 'Strong'],
])('%s is %s', (password, strength) => {
  expect(passwordStrength(password)).toBe(strength);
});
