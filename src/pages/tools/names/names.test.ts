/*
 * Checks two name lists as data, then the functions that search them. Small helpers reduce records
 * to counts, names or uncovered letters, which the tests compare with literal figures. Adding or
 * removing a record therefore usually means updating numbers here as well.
 */
import { expect, test } from 'vitest';
import { NUMEROLOGY_CARDS } from '../../../content/tools/name-meaning.ts';
import { BABY_NAMES } from '../../../content/tools/names/babyNames.ts';
import { NAME_MEANINGS } from '../../../content/tools/names/nameMeanings.ts';
import { findNameMeanings } from './findNameMeanings.ts';
import { letterOptions } from './letters.ts';
import { type NameFilter, NO_FILTER, visibleBabyNames } from './visibleBabyNames.ts';

/**
 * Counts rows per key. Keys become strings, and whole-number keys are listed in ascending order
 * whatever the order of the rows.
 */
function tally<Row>(rows: Row[], key: (row: Row) => string | number) {
  const counts: Record<string, number> = {};
  for (const row of rows) counts[key(row)] = (counts[key(row)] ?? 0) + 1;
  return counts;
}
const namesOf = (records: { name: string }[]) => records.map(({ name }) => name);
/**
 * Disabled chips yield their letter and the others an empty array, which flatMap drops.
 */
const missingLetters = (records: { name: string }[]) =>
  letterOptions(records).flatMap(({ value, disabled }) => (disabled ? value : []));

test('the name lookup has its planned make-up', () => {
  const names = namesOf(NAME_MEANINGS);
  // Comparing with a sorted copy without duplicates makes one check fail on a repeated name as
  // well as on a misplaced one.
  expect(names).toEqual([...new Set(names)].sort());
  expect(missingLetters(NAME_MEANINGS)).toEqual([]);
  expect(tally(NAME_MEANINGS, ({ gender }) => gender)).toEqual({ F: 72, M: 65, U: 12 });
  const lucky = tally(NAME_MEANINGS, ({ lucky }) => lucky);
  expect(Object.keys(lucky)).toEqual(Object.keys(NUMEROLOGY_CARDS));
  // The counts add up to 149, the same total as 72 + 65 + 12 for the genders.
  expect(Object.values(lucky)).toEqual([16, 11, 20, 16, 19, 18, 19, 15, 13, 2]);
  const origins = tally(NAME_MEANINGS, ({ origin }) => origin);
  expect(Object.keys(origins)).toHaveLength(35);
  expect(origins).toMatchObject({ Hebrew: 32, Latin: 23, English: 20, Greek: 16 });
  // Collects the offending records instead of a yes or no, so a failure prints which ones are too
  // long or don't have three traits.
  const misfits = NAME_MEANINGS.filter(
    ({ meaning, traits, famous }) =>
      meaning.length > 33 ||
      famous.length > 38 ||
      traits.length > 41 ||
      traits.split(', ').length !== 3,
  );
  expect(misfits).toEqual([]);
});

test('the baby names have their planned make-up', () => {
  // Only uniqueness is checked here, not order, because visibleBabyNames sorts the list itself.
  expect(new Set(namesOf(BABY_NAMES)).size).toBe(BABY_NAMES.length);
  expect(missingLetters(BABY_NAMES)).toEqual(['G', 'U', 'X']);
  const origins = tally(BABY_NAMES, ({ origin }) => origin);
  expect(Object.keys(origins)).toHaveLength(34);
  expect(origins).toMatchObject({ Latin: 17, English: 14, Hebrew: 13, Greek: 12, Irish: 7 });
});

// The rows show that the query is trimmed and ignores case, matches inside a name ("z" finds
// Elizabeth), and treats accented letters as different ("Zoë" misses Zoe).
test.each([
  [' EMMA ', '', 'Emma'],
  ['z', '', 'Elizabeth Hazel Zachary Zara Zion Zoe'],
  ['Zoë', '', ''],
  ['', 'Q', 'Quinn'],
])('the query %j with the letter %j finds %j', (query, letter, names) => {
  expect(namesOf(findNameMeanings(query, letter)).join(' ')).toBe(names);
});

// The 60 names for F include the 10 unisex ones. Unlike the lookup above, this search isn't
// trimmed, so the trailing space in "kenji " has to match too.
test.each<[Partial<NameFilter>, number]>([
  [{ gender: 'F' }, 60],
  [{ gender: 'U' }, 10],
  [{ style: 'classic' }, 46],
  [{ style: 'classic', gender: 'M' }, 23],
  [{ style: 'modern' }, 18],
  [{ style: 'nature' }, 18],
  [{ style: 'international' }, 39],
  [{ letter: 'K' }, 2],
  [{ search: 'JAPAN' }, 3],
  [{ search: 'cherry b' }, 1],
  [{ search: 'kenji ' }, 0],
  [{ favoritesOnly: true, gender: 'M' }, 1],
])('%j shows %d baby names', (filter, count) => {
  expect(visibleBabyNames({ ...NO_FILTER, ...filter }, ['Emma', 'Sage'])).toHaveLength(count);
});
