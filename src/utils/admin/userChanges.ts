import { doc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import { commitNow } from '../cloud/commitNow.ts';

/* What the administrator does to users, one after the other: a failure keeps the earlier writes. */

/** An empty tag clears it. */
export async function tagUsers(ids: string[], adminTag: 'churning' | 'vip' | '') {
  const adminTaggedAt = adminTag ? new Date() : null;
  for (const id of ids) {
    await commitNow((changes) => changes.update(doc(db, 'users', id), { adminTag, adminTaggedAt }));
  }
}

/** Deletes profiles only. The users' accounts, people and dates stay. */
export async function deleteUserDocuments(ids: string[]) {
  for (const id of ids) await commitNow((changes) => changes.delete(doc(db, 'users', id)));
}
