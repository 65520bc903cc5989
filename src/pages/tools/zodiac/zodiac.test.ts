/*
 * Checks the sign lookup and the pair scores against the real content tables, without mocks. A
 * change to the signs' dates, their order or the pairings can therefore fail these tests although
 * the code is the same.
 */
import { expect, test } from 'vitest';
import { daysInMonth } from '#rules/civilDate.ts';
import { TOP_PAIRINGS } from '../../../content/tools/zodiac-compatibility.ts';
import { ZODIAC_SIGNS } from '../../../content/tools/zodiacSigns.ts';
import { compatibilityBand, getCompatibility } from './compatibility.ts';
import { findZodiacSign } from './signs.ts';

// Starts from Capricorn so that 1 January doesn't count as a change. 2024 is a leap year, so 29
// February is checked too. A day without a sign would show up as "undefined" in the list.
test('every day of the year has a sign, which changes on these days', () => {
  const changes: string[] = [];
  let previous: string | undefined = 'Capricorn';
  for (let month = 1; month <= 12; month++) {
    for (let day = 1; day <= daysInMonth(2024, month); day++) {
      const sign = findZodiacSign(month, day)?.sign;
      if (sign !== previous) changes.push(`${month}/${day} ${sign}`);
      previous = sign;
    }
  }
  expect(changes.join(', ')).toBe(
    '1/20 Aquarius, 2/19 Pisces, 3/21 Aries, 4/20 Taurus, 5/21 Gemini, 6/21 Cancer, 7/23 Leo, 8/23 Virgo, 9/23 Libra, 10/23 Scorpio, 11/22 Sagittarius, 12/22 Capricorn',
  );
});

// The first two rows show that order matters for pairs rated by elements: with indices 0 and 1, a
// base of 55 gets -2 one way and +2 the other. The scores 90 and 89, and 50 and 49, sit on either
// side of a band's lower edge.
test.each([
  ['Aries', 'Taurus', 53, 'Challenging'],
  ['Taurus', 'Aries', 57, 'Challenging'],
  ['Leo', 'Aries', 93, 'Soulmates'],
  ['Gemini', 'Gemini', 72, 'Good Match'],
  ['Capricorn', 'Scorpio', 90, 'Soulmates'],
  ['Libra', 'Aquarius', 89, 'Highly Compatible'],
  ['Leo', 'Capricorn', 50, 'Challenging'],
  ['Taurus', 'Gemini', 49, 'Opposites Attract?'],
] as const)('%s with %s scores %d: %s', (yours, theirs, score, label) => {
  expect(getCompatibility(yours, theirs).score).toBe(score);
  expect(compatibilityBand(score)?.label).toBe(label);
});

test('a pair without a reading of its own is described by its elements', () => {
  expect(getCompatibility('Scorpio', 'Gemini').desc).toMatch(
    /^Scorpio and Gemini create emotional puzzles together\. With Water meeting Air,/,
  );
});

// Goes through all ordered pairs, including each sign with itself. After the descending sort the
// last score is the lowest.
test('every pair has a score, and none beats the top pairings', () => {
  const scores = ZODIAC_SIGNS.flatMap(({ sign }) =>
    ZODIAC_SIGNS.map((theirs) => getCompatibility(sign, theirs.sign).score),
  ).sort((a, b) => b - a);
  expect(scores.at(-1)).toBe(43);
  // Each of them scores the same in both orders.
  const top = TOP_PAIRINGS.flatMap((pair) => Array(2).fill(getCompatibility(...pair).score));
  // The comparison depends on order, so `TOP_PAIRINGS` must run from the highest score to the
  // lowest.
  expect(scores.slice(0, top.length)).toEqual(top);
});
