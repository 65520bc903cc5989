import { collection, getDocsFromServer, query, where } from 'firebase/firestore';
import { expect, test, vi } from 'vitest';
import { db } from '../cloud/cloudClient.ts';
import { newUser } from '../cloud/testHelpers.ts';
import { saveFunnelEvent } from './funnelEvents.ts';

test('every event of a burst is stored, once', async () => {
  const user = await newUser();
  for (const row of [1, 2, 3]) saveFunnelEvent('contact_added', { row });
  const own = query(collection(db, 'funnelEvents'), where('userId', '==', user.uid));
  await vi.waitFor(async () => {
    const { docs } = await getDocsFromServer(own);
    expect(docs.map((event) => event.get('params.row')).sort()).toEqual([1, 2, 3]);
  }, 10_000);
});
