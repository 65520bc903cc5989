/*
 * Follows a contact list through a long task and waits for it to narrow and widen twice, once
 * around a bulk edit and once around a deletion. Each step waits for the published state that the
 * next one depends on.
 */
import { doc, serverTimestamp, updateDoc } from 'firebase/firestore';
import { expect, onTestFinished, test, vi } from 'vitest';
import { writeInBatches } from '../people/linked.ts';
import { contacts } from '../people/records.ts';
import { purgeContact } from '../people/trash.ts';
import { db } from './cloudClient.ts';
import { type OwnList, withFewerUpdates } from './liveList.ts';
import { newUser } from './testHelpers.ts';

/** In milliseconds: a small machine may be busy with other tests. */
const patience = 30_000;

test('during a long task, a long list shows bulk edits and deletions, and never seems offline', async () => {
  const { uid } = await newUser();
  // One more than the 500 records from which a list may narrow.
  const ids = Array.from({ length: 501 }, (_, index) => `${uid}-${index}`);
  const write = (some: string[], notes: string) =>
    writeInBatches(some, (batch, id) => {
      const person = { userId: uid, name: id, eventDate: '1990-05-12', status: 'deleted', notes };
      batch.set(doc(db, 'contacts', id), { ...person, updatedAt: serverTimestamp() });
    });
  await write(ids, 'Tea');
  const shown: OwnList<{ notes?: string }>[] = [];
  onTestFinished(contacts.follow(uid, (own) => shown.push(own)));
  const expectShown = (notes: string, count: number) =>
    vi.waitFor(() => {
      expect(shown.at(-1)?.list.filter((person) => person.notes === notes).length).toBe(count);
    }, patience);
  // Once widened, a list narrows again only after 50 updates within the task, so this keeps
  // touching one record until that shows.
  async function writeUntilNarrow() {
    do await updateDoc(doc(db, 'contacts', `${uid}-0`), { updatedAt: serverTimestamp() });
    while (!shown.at(-1)?.isNarrow);
  }

  await expectShown('Tea', 501);
  await withFewerUpdates(100, async () => {
    await vi.waitFor(() => expect(shown.at(-1)?.isNarrow).toBe(true), patience);
    // Sixty edits exceed the 20 records that a narrow listener follows, so the list has to widen
    // to show them all.
    await write(ids.slice(0, 60), 'Coffee');
    await expectShown('Coffee', 60);
    await vi.waitFor(() => expect(shown.at(-1)?.isNarrow).toBe(false), patience);

    await writeUntilNarrow();
    await purgeContact(uid, `${uid}-300`);
    // 501 records less 60 edited and one purged leave 440.
    await expectShown('Tea', 440);
    await vi.waitFor(() => expect(shown.at(-1)?.isNarrow).toBe(false), patience);
  });
  expect(shown.filter(({ fromCache }) => fromCache).length).toBe(0);
});
