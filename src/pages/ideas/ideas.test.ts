import { describe, expect, test } from 'vitest';
import { cardMessagesFor, cardPhrase } from './cardMessagesFor.ts';
import { drawGiftIdeas } from './drawGiftIdeas.ts';
import { filterPartyIdeas } from './filterPartyIdeas.ts';
import { filterQuotes, quoteForToday } from './quotes.ts';

describe('drawGiftIdeas', () => {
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
    expect(
      drawGiftIdeas(choices)
        .map(({ name }) => name)
        .sort(),
    ).toEqual(names);
  });

  test('shuffles all matches before it keeps twelve', () => {
    const draws = Array.from({ length: 200 }, () => drawGiftIdeas({ recipient: 'friend' }));
    expect(new Set(draws.map((draw) => new Set(draw).size))).toEqual(new Set([12]));
    expect(new Set(draws.flat()).size).toBe(62);
  });
});

test.each([
  [{ budget: 'premium' }, ['Garden Party', 'Experience Gift Party', 'Cooking Class Party']],
  [{ age: 'toddler', theme: 'adventure' }, []],
  [{ age: 'toddler', theme: 'outdoor', budget: 'free' }, ['Splash Pad Party']],
])('party ideas for %o', (choices, titles) => {
  expect(filterPartyIdeas(choices).map(({ title }) => title)).toEqual(titles);
});

test.each([
  ['2026-01-01T00:00', 1],
  ['2026-03-21T12:00', 0],
  ['2028-03-20T12:00', 0],
  ['2026-12-31T23:59', 45],
  ['2028-12-31T23:59', 46],
])('the quote on %s is number %i', (time, position) => {
  expect(quoteForToday(new Date(time))?.position).toBe(position);
});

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
  test('returns a copy of the written messages, without the name', () => {
    const choices = { occasion: 'birthday', relationship: 'friend', tone: 'funny', name: 'Ann' };
    cardMessagesFor(choices).pop();
    expect(cardMessagesFor(choices)).toHaveLength(3);
    expect(cardMessagesFor(choices).join()).not.toContain('Ann');
  });

  test.each([
    ['christmas', 'heartfelt', 'Ann ', /thoughts, Ann! .* Christmas card/],
    ['christmas', 'funny', 'Ann', /^Hey Ann! .* Christmas section/],
    ['christmas', 'inspirational', '', /^Merry Christmas! /],
    ['sympathy', 'poetic', 'Ann', /sympathy card .*window, Ann\. /],
    ['sympathy', 'inspirational', 'Ann', /^With sympathy, Ann\. /],
    ['anniversary', 'professional', 'Ann', /^Dear Ann, I am/],
    ['anniversary', 'professional', '', /^I am/],
    ['valentines', 'short', '$&', /^Happy Valentine's Day, \$&! /],
    ['constructor', 'constructor', '', /thoughts! .* constructor card/],
  ])('falls back for %s, %s, "%s"', (occasion, tone, name, text) => {
    expect(cardMessagesFor({ occasion, relationship: 'coworker', tone, name })).toEqual([
      expect.stringMatching(text),
    ]);
  });
});

test.each([
  [undefined, 'a Card'],
  ['anniversary', 'an Anniversary Card'],
  ['valentines', "a Valentine's Card"],
])('the card phrase of %s is %s', (occasion, phrase) => {
  expect(cardPhrase(occasion)).toBe(phrase);
});
