/*
 * Checks the pickers and lookups of the idea pages against the real content lists, not against
 * samples. The expected names, counts and positions therefore depend on that content, and editing
 * the lists can require new numbers here. Random draws are sorted or repeated many times, so that
 * the results don't depend on chance.
 */
import { describe, expect, test } from 'vitest';
import { WHAT_TO_WRITE_QUESTIONS } from '../../content/ideas/what-to-write.ts';
import { cardMessagesFor, cardPhrase } from './cardMessagesFor.ts';
import { drawGiftIdeas } from './drawGiftIdeas.ts';
import { filterPartyIdeas } from './filterPartyIdeas.ts';
import { filterQuotes, quoteForToday } from './quotes.ts';

describe('drawGiftIdeas', () => {
  // The expected names must be in alphabetical order and at most twelve. The budget "nonsense"
  // matches no entry, so the range becomes 0 to Infinity and filters nothing.
  test.each([
    [{ budget: 'over100' }, ['Kindle Paperwhite']],
    [{ recipient: 'toddler', budget: 'under15' }, []],
    [
      { recipient: 'toddler', interest: 'creative', budget: 'nonsense' },
      ['Art Supply Case', 'Wooden Play Kitchen'],
    ],
    [
      { interest: 'travel', budget: 'under15' },
      ['Luggage Tag (Leather, Custom)', 'Travel Journal'],
    ],
    [
      { interest: 'travel', budget: 'under30' },
      ['Neck Pillow (Memory Foam)', 'Packing Cubes Set', 'Scratch-Off World Map', 'Travel Journal'],
    ],
  ])('%o', (choices, names) => {
    // The draw comes in random order, so the names are sorted before the comparison.
    expect(
      drawGiftIdeas(choices)
        .map(({ name }) => name)
        .sort(),
    ).toEqual(names);
  });

  test('shuffles all matches before it keeps twelve', () => {
    // If the list were cut before shuffling, the same twelve gifts would come up each time. With
    // 62 matches, a given gift misses one draw with a chance of 50/62, and all 200 practically
    // never.
    const draws = Array.from({ length: 200 }, () => drawGiftIdeas({ recipient: 'friend' }));
    // A set drops repeated gifts, so a size of 12 also shows that no draw has duplicates.
    expect(new Set(draws.map((draw) => new Set(draw).size))).toEqual(new Set([12]));
    expect(new Set(draws.flat()).size).toBe(62);
  });
});

// Nothing is sorted here, so the titles must follow the order of the content list.
test.each([
  [{ budget: 'premium' }, ['Garden Party', 'Experience Gift Party', 'Cooking Class Party']],
  [{ age: 'toddler', theme: 'adventure' }, []],
  [{ age: 'toddler', theme: 'outdoor', budget: 'free' }, ['Splash Pad Party']],
])('party ideas for %o', (choices, titles) => {
  expect(filterPartyIdeas(choices).map(({ title }) => title)).toEqual(titles);
});

// Days count from the last day of the previous year, so January 1 is day 1. With 80 quotes, day 80
// wraps to 0: March 21, or March 20 in a leap year. December 31 is day 365 or 366, which leaves 45
// or 46. The times have no zone and are read as local time.
test.each([
  ['2026-01-01T00:00', 1],
  ['2026-03-21T12:00', 0],
  ['2028-03-20T12:00', 0],
  ['2026-12-31T23:59', 45],
  ['2028-12-31T23:59', 46],
])('the quote on %s is number %i', (time, position) => {
  expect(quoteForToday(new Date(time))?.position).toBe(position);
});

// A search of only spaces counts as none, but otherwise spaces matter: "Octobers " with its
// trailing space finds nothing. Case is ignored, and `only` applies together with the category.
test.each([
  [{ category: 'all', search: '   ' }, 80],
  [{ category: 'all', search: 'UNKNOWN' }, 13],
  [{ category: 'all', search: 'Octobers' }, 1],
  [{ category: 'all', search: 'Octobers ' }, 0],
  [{ category: 'love', only: [3, 31, 99] }, 1],
])('quotes for %o: %i', (filter, count) => {
  expect(filterQuotes(filter)).toHaveLength(count);
});

describe('cardMessagesFor', () => {
  // Removing a message from one result must not shorten the shared list, or the second call would
  // return two. Written messages are used as they are, so the name doesn't appear.
  test('returns a copy of the written messages, without the name', () => {
    const choices = { occasion: 'birthday', relationship: 'friend', tone: 'funny', name: 'Ann' };
    cardMessagesFor(choices).pop();
    expect(cardMessagesFor(choices)).toHaveLength(3);
    expect(cardMessagesFor(choices).join()).not.toContain('Ann');
  });

  // Besides the wording, these cover the name: "Ann " is trimmed, an empty one leaves no stray
  // comma, and "$&" must appear literally instead of acting as a replacement pattern.
  // "constructor" must not find a property inherited from Object.
  test.each([
    ['christmas', 'coworker', 'heartfelt', 'Ann ', /^Merry Christmas, Ann! /],
    ['wedding', 'sibling', 'funny', 'Ann', /^Hey Ann! Congratulations on your wedding! /],
    ['wedding', 'partner', 'short', '', /^Happy wedding day! I can't wait /],
    ['anniversary', 'boss', 'professional', 'Ann', /^Dear Ann, happy anniversary! /],
    ['anniversary', 'boss', 'professional', '', /^Happy anniversary! /],
    ['sympathy', 'boss', 'professional', 'Ann', /^Dear Ann, I'm so sorry for your loss\. /],
    ['valentines', 'boss', 'short', '$&', /^Happy Valentine's Day, \$&! /],
    ['constructor', 'constructor', 'constructor', '', /^constructor! /],
  ])('falls back for %s, %s, %s, "%s"', (occasion, relationship, tone, name, text) => {
    expect(cardMessagesFor({ occasion, relationship, tone, name })).toEqual([
      expect.stringMatching(text),
    ]);
  });

  // The first question, the occasion, is skipped because the tests name it themselves.
  const [, relationships, tones] = WHAT_TO_WRITE_QUESTIONS;
  const cardsFor = (occasion: string, relationship: string) =>
    tones.options.flatMap(({ id }) =>
      cardMessagesFor({ occasion, relationship, tone: id, name: 'Ann' }),
    );

  test.each([
    ['anniversary', /happy anniversary/i],
    ['wedding', /congratulations on your wedding/i],
    ['graduation', /congratulations on your graduation/i],
    ['baby', /congratulations on the new baby/i],
    ['thankyou', /thank you/i],
    ['sympathy', /sorry for your loss/],
    ['getwell', /better days/],
    ['retirement', /happy retirement/i],
    ['christmas', /merry Christmas/i],
    ['valentines', /happy Valentine's Day/i],
    ['farewell', /miss you/],
  ])('a %s card names its wish in every tone', (occasion, wish) => {
    // One match per tone is expected, so each tone must give exactly one message for a neighbor,
    // as the fallback does.
    expect(cardsFor(occasion, 'neighbor')).toEqual(
      tones.options.map(() => expect.stringMatching(wish)),
    );
  });

  test('no card jokes at a death', () => {
    const cards = relationships.options.flatMap(({ id }) => cardsFor('sympathy', id));
    // The u flag makes the emoji a single character in the set; without it, half of another emoji
    // could match.
    expect(cards.filter((text) => /[!😄]/u.test(text))).toEqual([]);
  });
});

// Only letters at the start or after a space are capitalized, so the s in "Valentine's" stays
// small.
test.each([
  [undefined, 'a Card'],
  ['anniversary', 'an Anniversary Card'],
  ['valentines', "a Valentine's Card"],
])('the card phrase of %s is %s', (occasion, phrase) => {
  expect(cardPhrase(occasion)).toBe(phrase);
});
