/*
 * Checks when a changed name means another person. Typos, a new surname, shortened names and
 * family words do not; a different first name does.
 */
import { expect, test } from 'vitest';
import { isAnotherPerson } from './personName.ts';

test.each([
  ['Jonh Smith', 'John Smith', false],
  ['Ann Lee', 'Ann Ray', false],
  ['Ann', 'Ann and Tom', false],
  ['Juan Pablo Diaz', 'Pablo Diaz', false],
  ['Grandma', 'Grandma Rose', false],
  ['Mom', 'Maria Lopez', false],
  ['Mom', 'Mommy', false],
  ['Samantha Lee', 'Sam', false],
  ['', 'Ann', false],
  ['Ben Hill', 'Tom Hill', true],
  ['Aunt May', 'Aunt Sue', true],
  ['Dan', 'Ann', true],
  ['John', 'Mary Johnson', true],
  ['Dan Reed', 'Daniela Cruz', true],
])('that %s becomes %s means another person: %s', (before, after, expected) => {
  expect(isAnotherPerson({ name: before }, { name: after })).toBe(expected);
  // A shared address outweighs the names, so even rows expecting true must give false here.
  const email = 'same@example.com';
  expect(isAnotherPerson({ name: before, email }, { name: after, email })).toBe(false);
});
