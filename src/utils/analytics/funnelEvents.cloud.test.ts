import { createUserWithEmailAndPassword } from 'firebase/auth';
import { collection, getDocsFromServer, query, where } from 'firebase/firestore';
import { expect, test, vi } from 'vitest';
import { auth, db } from '../cloud/cloudClient.ts';
import { saveFunnelEvent } from './funnelEvents.ts';

test('every event of a burst is stored, once', async () => {
  const email = `${crypto.randomUUID()}@tivalune.example`;
  const { user } = await createUserWithEmailAndPassword(auth, email, 'a long password');
  for (const row of [1, 2, 3]) saveFunnelEvent('contact_added', { row });
  const own = query(collection(db, 'funnelEvents'), where('userId', '==', user.uid));
  await vi.waitFor(async () => {
    const { docs } = await getDocsFromServer(own);
    expect(docs.map((event) => event.get('params.row')).sort()).toEqual([1, 2, 3]);
  }, 10_000);
});
