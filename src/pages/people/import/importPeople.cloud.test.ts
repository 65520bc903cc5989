/*
 * Runs imports against Firestore and checks the counts, the skipped rows with their reasons, and
 * what is saved afterwards. Each test makes its own user, so no list holds the people of another
 * test. Rows are saved in order, so many results depend on what earlier rows of the same import
 * have done. The last test also follows the live list while an import runs.
 */
import {
  deleteDoc,
  disableNetwork,
  doc,
  enableNetwork,
  serverTimestamp,
  setDoc,
} from 'firebase/firestore';
import { expect, onTestFinished, test, vi } from 'vitest';
import { db } from '../../../utils/cloud/cloudClient.ts';
import { newUser } from '../../../utils/cloud/testHelpers.ts';
import { writeInBatches } from '../../../utils/people/linked.ts';
import { contacts, events, reminders } from '../../../utils/people/records.ts';
import { importPeople } from './importPeople.ts';

/**
 * All of them share a date and a note, so only the number in the name tells them apart: a count of
 * 90 gives "New 0" to "New 89".
 */
const named = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `${prefix} ${index}`,
    eventDate: '1990-05-12',
    notes: 'Tea',
  }));

const sentences = { source: 'file', notAdded: 'Not added.', notUpdated: 'Not updated.' } as const;
/**
 * Starts with no one saved. Tests that save people first replace `people` with what they read
 * back.
 */
const options = { mode: 'upsert', people: [], sentences } as const;

// Row 1 adds Leo. Row 2 has a new name, but is refused for sharing his email and phone number. Row
// 3 updates Leo and, having no notes, leaves his as they are. Row 4 adds Maya without an address,
// and row 5 can't give her Leo's phone number. That makes two added, one updated and two skipped.
test('an import updates only whoever has the name of a row', async () => {
  const { uid } = await newUser();
  const eventDate = '2014-03-11';
  const twin = { eventDate, email: 'mom@example.com', phone: '555' };
  const rows = [
    { ...twin, name: 'Leo', notes: 'Allergic to nuts' },
    { ...twin, name: 'Maya' },
    { ...twin, name: 'Leo', tags: ['Family'] },
    { eventDate, name: 'Maya' },
    { eventDate, name: 'Maya', phone: '555' },
  ];
  const { skipped, ...counts } = await importPeople(
    uid,
    rows.map((person) => ({ person })),
    options,
  );
  expect(counts).toMatchObject({ added: 2, updated: 1 });
  const exists = 'Leo already exists on this date with this';
  expect(skipped.map(({ reason }) => reason)).toEqual([
    expect.stringContaining(`${exists} email and phone number.`),
    expect.stringContaining(`${exists} phone number.`),
  ]);
  const saved = (await contacts.read(uid)).map(({ name, notes }) => [name, notes]);
  expect(saved.toSorted()).toEqual([
    ['Leo', 'Allergic to nuts'],
    ['Maya', undefined],
  ]);
});

test('an update adds to what is saved, also once its day has passed, and keeps namesakes apart', async () => {
  const { uid } = await newUser();
  const wedding = { name: 'Ben', eventDate: '2020-06-01', eventType: 'Wedding' };
  const ann = { name: 'Ann Lee', eventDate: '2019-03-04', eventType: 'Work anniversary' };
  const times = { createdAt: serverTimestamp(), updatedAt: serverTimestamp() };
  const old = { ...wedding, notes: 'Teacher in Rome', userId: uid, status: 'active', ...times };
  // Written directly, so the import meets Ben as somebody who existed before it, not as one of its
  // own rows.
  await setDoc(doc(db, 'contacts', `${uid}-Ben`), old);
  // Ben's three rows are updates, and the note he already has is not added twice. Ann is added,
  // then "Lee, Ann" finds her by name and adds a phone number without renaming her. The last row
  // has a second email of the same list, so it counts as a namesake's and is skipped.
  const rows = [
    { ...wedding, notes: 'Likes chess', reminderDays: [] },
    { ...wedding, notes: 'Teacher in Rome' },
    { ...wedding, notes: 'Tea' },
    { ...ann, email: 'ann@example.com' },
    { ...ann, name: 'Lee, Ann', phone: '555' },
    { ...ann, email: 'lee@example.com' },
  ];
  const { skipped, ...counts } = await importPeople(
    uid,
    rows.map((person) => ({ person })),
    { ...options, people: await contacts.read(uid) },
  );
  expect(skipped).toMatchObject([
    {
      index: 5,
      reason:
        'Another Ann Lee with this date is in this file, with another email. Change one of the names to save both.',
    },
  ]);
  // Only Ben's first row has an empty `reminderDays`, which means no reminders. Rows without the
  // field don't count.
  expect(counts).toEqual({ added: 1, updated: 4, withoutReminders: 1 });
  expect(await contacts.read(uid)).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ name: 'Ben', notes: 'Teacher in Rome\n\nLikes chess\n\nTea' }),
      expect.objectContaining({ name: 'Ann Lee', email: 'ann@example.com', phone: '555' }),
    ]),
  );
});

test('whoever is saved counts as imported, also if they can’t be read back', async () => {
  const { uid } = await newUser();
  await disableNetwork(db);
  // The client is shared, so it must go online again even if the test fails.
  onTestFinished(() => enableNetwork(db));
  const rows = named('New', 3).map((person) => ({ person }));
  expect(await importPeople(uid, rows, options)).toMatchObject({ added: 3, skipped: [] });
});

test('a long import into a long list builds on its own rows, and leaves the list whole and live', async () => {
  const { uid } = await newUser();
  // The id is made from the name without its space, so "Old 1" can be found again for deleting.
  const saved = (name: string) => doc(db, 'contacts', `${uid}-${name.replace(' ', '')}`);
  // Only people in the trash can be deleted.
  const inTrash = { userId: uid, status: 'deleted', updatedAt: serverTimestamp() };
  await writeInBatches(named('Old', 500), (batch, person) =>
    batch.set(saved(person.name), { ...person, ...inTrash }),
  );
  // Names are unique here, so the size of the map is the number of people in the live list.
  let shown = new Map<string, string | undefined>();
  onTestFinished(
    contacts.follow(uid, ({ list }) => {
      shown = new Map(list.map(({ name, notes }) => [name, notes]));
    }),
  );
  for (const { follow } of [events, reminders]) onTestFinished(follow(uid, () => {}));

  const added = named('New', 90).map((person) => ({ ...person, eventType: 'Anniversary' }));
  // These rows have no event type, so they match the saved anniversaries by name and day. The two
  // for "New 55" follow each other directly: the second must build on the notes that the first has
  // just saved.
  const changes = [
    { name: 'New 55', notes: 'Coffee' },
    { name: 'New 55', notes: 'Cake' },
    { name: 'New 89', notes: 'Cocoa' },
  ].map((change) => ({ ...change, eventDate: '1990-05-12' }));
  const rows = [...added, ...changes].map((person) => ({ person }));
  const result = await importPeople(uid, rows, {
    ...options,
    people: await contacts.read(uid),
    // With 93 rows, progress is reported before every row, so this runs once, in the middle of the
    // import. Nothing waits for the deletion.
    onProgress: ({ done }) => done === 70 && deleteDoc(saved('Old 1')),
  });

  expect(result).toMatchObject({ added: 90, updated: 3, skipped: [] });
  // The live list may catch up only after the import has returned, so this waits up to 30 seconds.
  await vi.waitFor(() => expect(shown.has('Old 1')).toBe(false), 30_000);
  // 500 old and 90 new people, less the one deleted during the import, make 589.
  expect([shown.size, shown.get('New 55'), shown.get('New 89')]).toEqual([
    589,
    'Tea\n\nCoffee\n\nCake',
    'Tea\n\nCocoa',
  ]);
  // There is no waiting this time: after the import, the list must show a deletion as soon as it
  // is done.
  await deleteDoc(saved('Old 2'));
  expect(shown.has('Old 2')).toBe(false);
});
