/*
 * Checks that the idea lists and the options used to filter them stay in step, and that the texts
 * are unique and of a suitable length. Most tests flatten a nested list with map or flatMap, then
 * pass the result to one of two helpers: expectFound compares ids as sets, expectTexts checks
 * uniqueness and length. Several tests take steps or questions by position, so reordering those
 * arrays changes what is compared. The length limits sit beside each call and have to move when a
 * text outside them is added on purpose.
 */
import { expect, test } from 'vitest';
import { ANNIVERSARY_GIFT_YEARS } from './anniversaryGiftYears.ts';
import { BIRTHDAY_GIFT_STEPS } from './birthday-gift-ideas.ts';
import { PARTY_FILTERS } from './birthday-party-ideas.ts';
import { BIRTHDAY_GIFTS } from './birthdayGifts.ts';
import { CARD_MESSAGES } from './cardMessages.ts';
import { DAILY_QUOTES, QUOTE_CATEGORIES } from './dailyQuotes.ts';
import { PARTY_IDEAS } from './partyIdeas.ts';
import { THANK_YOU_MESSAGES } from './thankYouByOccasion.ts';
import { WHAT_TO_WRITE_QUESTIONS } from './what-to-write.ts';

/** Each option finds something, and everything is found by an option. */
const expectFound = (options: readonly { id: string }[], ids: string[]) =>
  expect(new Set(ids)).toEqual(new Set(options.map(({ id }) => id)));

/**
 * Both bounds are inclusive, so with 51 and 81 a text of exactly 51 or 81 passes. An empty list
 * passes too, so callers need another check that there are texts at all.
 */
function expectTexts(texts: string[], min: number, max: number) {
  // A repeated text shrinks the set: three texts with one duplicate give a size of 2 against a
  // length of 3.
  expect(new Set(texts).size).toBe(texts.length);
  // Comparing the filtered list with an empty one makes a failure print the offending texts. The
  // length counts UTF-16 units, so an emoji such as 🎁 adds two.
  expect(texts.filter(({ length }) => length < min || length > max)).toEqual([]);
}

test('every anniversary has 13 ideas', () => {
  const groups = ANNIVERSARY_GIFT_YEARS.map(({ gifts }) => Object.values(gifts));
  // Each year becomes a string of its list lengths, and the set collapses to one entry only if the
  // years agree. 5 + 5 + 3 gives the 13 ideas. The order counts, so a year with 3,5,5 fails, and
  // so does an empty list of years.
  expect(new Set(groups.map((lists) => lists.map(({ length }) => length).join()))).toEqual(
    new Set(['5,5,3']),
  );
  // Two levels are flattened, years and then lists, so an idea may not be repeated in another year
  // either.
  expectTexts(groups.flat(2), 5, 45);
});

test('there are birthday gifts for every recipient and interest', () => {
  // The steps are read by position, and the second is skipped because this test has no gift field
  // to compare it with.
  const [recipients, , interests] = BIRTHDAY_GIFT_STEPS;
  expectFound(
    recipients.options,
    BIRTHDAY_GIFTS.flatMap(({ tags }) => tags),
  );
  // A gift has one interest but a list of tags, hence map here and flatMap above.
  expectFound(
    interests.options,
    BIRTHDAY_GIFTS.map(({ interest }) => interest),
  );
  expectTexts(
    BIRTHDAY_GIFTS.map(({ desc }) => desc),
    51,
    81,
  );
});

test('there are party ideas for every age, theme and budget', () => {
  // The filter's key is also the name of the field on a party idea, so a new filter is covered
  // here without a new test.
  for (const { key, options } of PARTY_FILTERS) {
    expectFound(
      options,
      PARTY_IDEAS.map((idea) => idea[key]),
    );
  }
  expectTexts(
    PARTY_IDEAS.map(({ desc }) => desc),
    114,
    162,
  );
});

test('the quotes fill their categories, and no author has more than three', () => {
  // The first category is left out of the comparison, so a quote filed under its id would fail the
  // test.
  expectFound(
    QUOTE_CATEGORIES.slice(1),
    DAILY_QUOTES.map(({ category }) => category),
  );
  // Taking Unknown out of the groups exempts quotes with that author from the limit of three.
  const { Unknown, ...named } = Object.groupBy(DAILY_QUOTES, ({ author }) => author);
  // The default covers the groupBy type, in which a group may be undefined. Three quotes pass and
  // a fourth puts the whole group in the failure output.
  expect(Object.values(named).filter((quotes = []) => quotes.length > 3)).toEqual([]);
  expectTexts(
    DAILY_QUOTES.map(({ text }) => text),
    25,
    166,
  );
});

test('every thank-you occasion and tone has a next suggestion', () => {
  const lists = Object.values(THANK_YOU_MESSAGES).flatMap((tones) => Object.values(tones));
  // Both lengths have to occur, so this fails on a list of 1 or 4, and also if every list were
  // brought to 3. Two is the least that leaves another message to move on to.
  expect(new Set(lists.map(({ length }) => length))).toEqual(new Set([2, 3]));
  // The lists are joined before the check, so a message can't be reused under another occasion or
  // tone.
  expectTexts(lists.flat(), 95, 230);
});

/**
 * Taken by position: the first three questions have to stay in the order occasion, relationship,
 * tone.
 */
const [occasions, relationships, tones] = WHAT_TO_WRITE_QUESTIONS;

test('every card message answers some questions', () => {
  const perOccasion = Object.values(CARD_MESSAGES);
  expectFound(occasions.options, Object.keys(CARD_MESSAGES));
  // CARD_MESSAGES nests occasion, then relationship, then tone. The keys one level down are the
  // relationships, and a relationship needs to appear under just one occasion to count as found.
  expectFound(relationships.options, perOccasion.flatMap(Object.keys));
  expectFound(tones.options, perOccasion.flatMap(Object.values).flatMap(Object.keys));
});

// Each row runs as its own test, with the tone and its limits filled into the title. Uniqueness is
// therefore checked within a tone, not between tones.
test.each([
  ['heartfelt', 100, 283],
  ['funny', 89, 205],
  ['professional', 74, 187],
  ['short', 37, 81],
  ['poetic', 100, 283],
  ['inspirational', 100, 283],
])('%s card messages have %i to %i characters', (tone, min, max) => {
  const lists = Object.values(CARD_MESSAGES).flatMap((people) => Object.values(people));
  // A relationship may lack a tone, and the empty fallback skips it. A misspelled tone in the
  // table would match nothing and pass, so the names have to equal the keys in CARD_MESSAGES.
  expectTexts(
    lists.flatMap((byTone) => byTone[tone] ?? []),
    min,
    max,
  );
});
