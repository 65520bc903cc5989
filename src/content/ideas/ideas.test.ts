import { expect, test } from 'vitest';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import { ANNIVERSARY_GIFT_YEARS } from './anniversaryGiftYears.ts';
import { BIRTHDAY_GIFT_STEPS } from './birthday-gift-ideas.ts';
import { PARTY_FILTERS } from './birthday-party-ideas.ts';
import { BIRTHDAY_GIFTS } from './birthdayGifts.ts';
import { CARD_MESSAGES } from './cardMessages.ts';
import { DAILY_QUOTES, QUOTE_CATEGORIES } from './dailyQuotes.ts';
import { PARTY_IDEAS } from './partyIdeas.ts';
import { THANK_YOU_MESSAGES } from './thankYouByOccasion.ts';
import { WHAT_TO_WRITE_QUESTIONS } from './what-to-write.ts';

const countsOf = (options: readonly { id: string }[], ids: string[]) =>
  options.map((option) => ids.filter((id) => id === option.id).length);

function expectTexts(texts: string[], count: number, min: number, max: number) {
  expect([texts.length, new Set(texts).size]).toEqual([count, count]);
  expect(texts.filter(({ length }) => length < min || length > max)).toEqual([]);
}

test('every anniversary has 13 ideas', () => {
  const groups = ANNIVERSARY_GIFT_YEARS.map(({ gifts }) => Object.values(gifts));
  expect(new Set(groups.map((lists) => lists.map(({ length }) => length).join()))).toEqual(
    new Set(['5,5,3']),
  );
  expectTexts(groups.flat(2), pageCounts['/anniversary-gifts'], 5, 45);
});

test('there are birthday gifts for every recipient and interest', () => {
  const [recipients, , interests] = BIRTHDAY_GIFT_STEPS;
  expect(
    countsOf(
      recipients.options,
      BIRTHDAY_GIFTS.flatMap(({ tags }) => tags),
    ),
  ).toEqual([48, 38, 46, 38, 43, 36, 62, 45, 38, 17, 11, 23, 40, 15, 5]);
  expect(
    countsOf(
      interests.options,
      BIRTHDAY_GIFTS.map(({ interest }) => interest),
    ),
  ).toEqual([7, 9, 7, 5, 9, 6, 6, 5, 6, 5, 6, 5]);
  expectTexts(
    BIRTHDAY_GIFTS.map(({ desc }) => desc),
    pageCounts['/birthday-gift-ideas'],
    51,
    81,
  );
});

test('there are party ideas for every age, theme and budget', () => {
  const counts = PARTY_FILTERS.map(({ key, options }) =>
    countsOf(
      options,
      PARTY_IDEAS.map((idea) => idea[key]),
    ),
  );
  expect(counts).toEqual([
    [6, 8, 7, 7, 8, 7],
    [9, 7, 5, 7, 6, 9],
    [8, 15, 17, 3],
  ]);
  expectTexts(
    PARTY_IDEAS.map(({ desc }) => desc),
    pageCounts['/birthday-party-ideas'],
    114,
    162,
  );
});

test('the quotes fill their categories, and no author has more than three', () => {
  const perCategory = (quotes: typeof DAILY_QUOTES) =>
    countsOf(
      QUOTE_CATEGORIES.slice(1),
      quotes.map(({ category }) => category),
    );
  expect(perCategory(DAILY_QUOTES)).toEqual([15, 15, 10, 10, 10, 10, 10]);
  const { Unknown = [], ...named } = Object.groupBy(DAILY_QUOTES, ({ author }) => author);
  expect(perCategory(Unknown)).toEqual([0, 10, 0, 1, 0, 1, 1]);
  expect(Object.values(named).filter((quotes = []) => quotes.length > 3)).toEqual([]);
  expectTexts(
    DAILY_QUOTES.map(({ text }) => text),
    pageCounts['/quote-of-the-day'],
    25,
    166,
  );
});

test('every thank-you occasion and tone has a next suggestion', () => {
  const lists = Object.values(THANK_YOU_MESSAGES).flatMap((tones) => Object.values(tones));
  expect(new Set(lists.map(({ length }) => length))).toEqual(new Set([2, 3]));
  expectTexts(lists.flat(), pageCounts['/thank-you-messages'], 95, 230);
});

const [occasions, relationships, tones] = WHAT_TO_WRITE_QUESTIONS;

// Collected through the wizard's options, so that a list under a misspelled key is missed.
test.each([
  ['heartfelt', 59, 100, 283],
  ['funny', 50, 89, 205],
  ['professional', 58, 74, 187],
  ['short', 60, 37, 81],
  ['poetic', 43, 100, 283],
  ['inspirational', 50, 100, 283],
])('%s card messages: %i of %i to %i characters', (tone, count, min, max) => {
  expect(tones.options.map(({ id }) => id)).toContain(tone);
  const messages = occasions.options.flatMap((occasion) =>
    relationships.options.flatMap(({ id }) => CARD_MESSAGES[occasion.id]?.[id]?.[tone] ?? []),
  );
  expectTexts(messages, count, min, max);
});
