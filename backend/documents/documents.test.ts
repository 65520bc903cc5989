/*
 * Runs the document database against a real SQLite database in memory, both through the
 * plain-value methods that the backend uses and through the store beneath them. Each test starts
 * with an empty database. The clock is a variable that the tests move by hand, so timestamps can
 * be compared exactly and a clock that runs backwards can be tried.
 */
import type { DatabaseSync } from 'node:sqlite';
import { beforeEach, expect, test } from 'vitest';
import { openMemoryDatabase } from '../database/database.ts';
import { type Documents, openDocuments } from './documents.ts';

let database: DatabaseSync;
let documents: Documents;
/**
 * Shared by all tests and not reset between them: the last one moves it back a day, so a test
 * added after that starts with the earlier time.
 */
let now = Date.UTC(2027, 0, 1);
const clock = () => now;

beforeEach(() => {
  database = openMemoryDatabase();
  documents = openDocuments(database, clock);
});

test('the backend reads and writes plain values', () => {
  const date = new Date('2027-06-12T12:00:00Z');
  const person = {
    userId: 'ada',
    eventDate: date,
    tags: ['a'],
    likes: { tea: true },
    pinned: null,
  };
  documents
    .batch()
    .set('contacts/1', { ...person, nothing: undefined })
    .commit();
  expect(documents.get('contacts/1')).toEqual(person);

  // The merge names only `likes.milk`, so `tea` stays, while the update replaces `tags` as a
  // whole.
  documents
    .batch()
    .set('contacts/1', { likes: { milk: 0.5 } }, { merge: true })
    .update('contacts/1', { tags: [] })
    .set('contacts/2', { userId: 'bob' })
    .commit();
  const likes = { tea: true, milk: 0.5 };
  expect(documents.list('contacts', { userId: 'ada' })).toEqual([
    { id: '1', data: { ...person, likes, tags: [] } },
  ]);
  expect(documents.get('contacts/3')).toBeUndefined();
});

test('a batch is applied whole or not at all', () => {
  // The valid write comes first, so it would remain if writes were kept one by one.
  const batch = documents.batch().set('events/1', {}).update('events/missing', { name: 'Eve' });
  expect(() => batch.commit()).toThrow('No document to update');
  expect(documents.list('events')).toEqual([]);
});

test('deleteTree deletes subcollections but not siblings', () => {
  const batch = documents.batch();
  // The last two paths also begin with "users/a", so matching by bare prefix would delete them
  // too.
  for (const path of ['users/a', 'users/a/greetings/1', 'users/ab', 'users/a-/greetings/1']) {
    batch.set(path, {});
  }
  batch.commit();
  documents.deleteTree('users/a');
  expect(documents.store.pathsBelow('')).toEqual(['users/a-/greetings/1', 'users/ab']);
  documents.deleteTree('');
  expect(documents.store.pathsBelow('')).toEqual([]);
});

test('versions rise across restarts whatever the clock says; deletions leave tombstones', () => {
  const first = documents.store.commit([{ update: { name: '/documents/events/1' } }]).time;
  // Puts the stored version a minute, in microseconds, ahead of the clock, which stands still
  // here. Opening the documents again then acts as a restart.
  database.exec(`UPDATE documents SET updated = ${first + 60_000_000}`);
  const ahead = openDocuments(database, clock).store.version();
  expect(ahead).toBeGreaterThan(first + 60_000_000);
  const { store } = openDocuments(database, clock);
  const seen = store.version();
  expect(seen).toBeGreaterThan(ahead);
  // The data may be a backup, of which clients have newer copies.
  expect(store.read('events/1')?.updated).toBe(seen);

  store.commit([]);
  expect(store.version()).toBe(seen);
  const { time } = store.commit([{ delete: '/documents/events/1' }]);
  expect(time).toBeGreaterThan(seen);
  // The deletion is still reported, as a path without fields.
  expect(store.changedSince({ collection: 'events' }, seen)).toEqual([{ path: 'events/1' }]);
  // The bound is exclusive: a change made at exactly the given version is not returned.
  expect(store.changedSince({ collection: 'events' }, time)).toEqual([]);
});

test('transforms set timestamps, increment numbers and edit arrays', () => {
  documents
    .batch()
    .set('users/ada', { visits: 2, tags: ['a', 'b'] })
    .commit();
  // Transforms apply in order, each to the result of the one before: `visits` goes from 2 to 5,
  // and the maximum with 4 leaves it there. `tags` becomes a, b, c and then loses a. The missing
  // `rating` counts from 0. The empty mask keeps the stored fields, which a write without a mask
  // would replace.
  const { transformResults } = documents.store.commit([
    {
      update: { name: '/documents/users/ada' },
      updateMask: {},
      updateTransforms: [
        { fieldPath: 'seen.at', setToServerValue: 'REQUEST_TIME' },
        { fieldPath: 'visits', increment: { integerValue: '3' } },
        { fieldPath: 'rating', increment: { doubleValue: 0.5 } },
        {
          fieldPath: 'tags',
          appendMissingElements: { values: [{ stringValue: 'b' }, { stringValue: 'c' }] },
        },
        { fieldPath: 'tags', removeAllFromArray: { values: [{ stringValue: 'a' }] } },
        { fieldPath: 'visits', maximum: { integerValue: '4' } },
      ],
    },
  ]);
  expect(documents.get('users/ada')).toEqual({
    visits: 5,
    rating: 0.5,
    tags: ['b', 'c'],
    seen: { at: new Date(now) },
  });
  expect(transformResults[0]).toHaveLength(6);

  now -= 86_400_000;
  documents.store.commit([
    {
      update: { name: '/documents/users/bob' },
      updateTransforms: [{ fieldPath: 'at', setToServerValue: 'REQUEST_TIME' }],
    },
  ]);
  // The timestamp follows the clock back, and isn't held above that of the earlier commit.
  expect(documents.get('users/bob')).toEqual({ at: new Date(now) });
});
