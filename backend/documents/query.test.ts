/*
 * Runs each row of a table as a query through `select` over four sample people and compares the
 * ids found with a string. The people are written as plain data and converted once into stored
 * documents, and small builders give filters and orders the shape that a query needs. As the ids
 * are joined in result order, a row checks order and count as well as membership.
 */
import { expect, test } from 'vitest';
import { type Data, type Plain, toFields, toValue } from './plain.ts';
import { type Query, select } from './query.ts';

/**
 * `pinned` is true, null, missing and false in turn, and `age` mixes numbers with a text. So the
 * rows can tell null from missing, and a value of another type from one out of range.
 */
const people: Record<string, Data> = {
  ada: { name: 'Ada', age: 36, tags: ['maths', 'friend'], pinned: true },
  bob: { name: 'Bob', age: 4.5, tags: [], pinned: null },
  cleo: { name: 'Cléo', age: 36, tags: ['friend'] },
  dan: { name: 'Dan', age: 'unknown', pinned: false },
};
const documents = Object.entries(people).map(([id, data]) => ({
  path: `people/${id}`,
  fields: toFields(data),
  created: 1,
  updated: 1,
}));

const where = (fieldPath: string, op: string, value: Plain) => ({
  fieldFilter: { field: { fieldPath }, op, value: toValue(value) },
});
const is = (fieldPath: string, op: string) => ({ unaryFilter: { field: { fieldPath }, op } });
const by = (fieldPath: string, direction: 'ASCENDING' | 'DESCENDING' = 'ASCENDING') => ({
  field: { fieldPath },
  direction,
});
/**
 * For `__name__`, `readDocument` yields `/documents/people/bob` without project and database, so
 * the rows that use this also need a comparison that disregards the prefix.
 */
const reference = (id: string) => ({
  referenceValue: `projects/p/databases/d/documents/people/${id}`,
});

/**
 * Without a limit the ids come in the order of `people`, whatever `orderBy` says. With limit 2 by
 * age, bob (4.5) comes first, then ada before cleo by `__name__`, as both are 36. Descending
 * starts with dan, because text sorts after numbers.
 */
const cases: [string, Omit<Query, 'from'>, string][] = [
  ['everything', {}, 'ada bob cleo dan'],
  ['equality on numbers', { where: where('age', 'EQUAL', 36) }, 'ada cleo'],
  ['ranges match one type only', { where: where('age', 'GREATER_THAN', 1) }, 'ada bob cleo'],
  ['not-equal skips null and missing fields', { where: where('pinned', 'NOT_EQUAL', true) }, 'dan'],
  ['null', { where: is('pinned', 'IS_NULL') }, 'bob'],
  ['not null', { where: is('pinned', 'IS_NOT_NULL') }, 'ada dan'],
  ['one of several', { where: where('name', 'IN', ['Ada', 'Dan', 'Eve']) }, 'ada dan'],
  ['none of several', { where: where('pinned', 'NOT_IN', [true]) }, 'dan'],
  ['in a list', { where: where('tags', 'ARRAY_CONTAINS', 'friend') }, 'ada cleo'],
  ['any in a list', { where: where('tags', 'ARRAY_CONTAINS_ANY', ['maths', 'x']) }, 'ada'],
  [
    'AND with a nested OR',
    {
      where: {
        compositeFilter: {
          op: 'AND',
          filters: [
            where('age', 'EQUAL', 36),
            {
              compositeFilter: {
                op: 'OR',
                filters: [where('pinned', 'EQUAL', true), where('name', 'EQUAL', 'Bob')],
              },
            },
          ],
        },
      },
    },
    'ada',
  ],
  [
    'by document ID',
    {
      where: {
        fieldFilter: { field: { fieldPath: '__name__' }, op: 'EQUAL', value: reference('bob') },
      },
    },
    'bob',
  ],
  ['an ordered field must exist', { orderBy: [by('pinned'), by('__name__')] }, 'ada bob dan'],
  ['the first ones', { orderBy: [by('age'), by('__name__')], limit: 2 }, 'bob ada'],
  [
    'the last ones',
    { orderBy: [by('age', 'DESCENDING'), by('__name__', 'DESCENDING')], limit: 2 },
    'dan cleo',
  ],
  [
    'an exclusive start cursor',
    { orderBy: [by('age'), by('__name__')], startAt: { values: [toValue(36), reference('ada')] } },
    'cleo dan',
  ],
  [
    'inclusive start and end cursors',
    {
      orderBy: [by('name')],
      startAt: { values: [toValue('Bob')], before: true },
      endAt: { values: [toValue('Cléo')] },
    },
    'bob cleo',
  ],
];

test.each(cases)('%s', (_name, query, expected) => {
  const found = select({ from: [{ collectionId: 'people' }], ...query }, documents);
  // `people/` has seven characters, so the slice leaves the id.
  expect(found.map(({ path }) => path.slice(7)).join(' ')).toBe(expected);
});
