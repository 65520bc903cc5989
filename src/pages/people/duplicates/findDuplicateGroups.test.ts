/*
 * Checks the grouping of likely duplicates with one list that mixes real matches and near misses.
 */
import { expect, test } from 'vitest';
import { findDuplicateGroups } from './findDuplicateGroups.ts';

const person = (id: string, fields: object = {}) => ({
  id,
  userId: 'user',
  name: id,
  eventDate: '1990-05-12',
  eventType: 'Birthday',
  status: 'active' as const,
  ...fields,
});

test('people saved twice for one occasion are found by name and date, or by e-mail and name', () => {
  const email = 'mia@example.org';
  const people = [
    person('first', { name: 'Mia  Stone', email }),
    person('copy', { name: 'mia stone', email }),
    person('wedding', { name: 'Mia Stone', email, eventType: 'Anniversary' }),
    person('short', { name: 'Mia', email: 'Mia@example.org', eventDate: '2000-05-21' }),
    person('son', { name: 'Leo', email }),
    person('daughter', { name: 'Mia Hill', email }),
    person('namesake', { name: 'Mia Stone', eventDate: '1991-05-12' }),
  ];
  // The short name has another date, so only the shared address links it, whatever its case. The
  // wedding differs in occasion, son and daughter in name, and the namesake in year and address.
  expect(findDuplicateGroups(people).map(({ contacts }) => contacts.map(({ id }) => id))).toEqual([
    ['first', 'copy'],
    ['first', 'copy', 'short'],
  ]);
});
