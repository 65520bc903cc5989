import type { Documents } from '../documents/documents.ts';
import { isRecord, type Plain } from '../documents/plain.ts';

/** Deletes whatever is stored about an account, in any collection. */
export function eraseRecords(documents: Documents, uid: string) {
  const changes = documents.batch();
  const collections = new Set<string>();
  for (const path of documents.store.pathsBelow('')) {
    // Documents keyed by the uid: users/…, publicProfiles/…
    if (path.split('/')[1] === uid) changes.delete(path);
    else collections.add(path.slice(0, path.lastIndexOf('/')));
  }
  const deleteWhere = (collection: string, where: Record<string, string>) => {
    for (const { id } of documents.list(collection, where)) changes.delete(`${collection}/${id}`);
  };
  for (const collection of collections) deleteWhere(collection, { userId: uid });
  deleteWhere('referrals', { referrerId: uid });

  // A group card belongs to everybody who signed it, so it is anonymised and kept.
  const hide = (value: Plain) => (value === uid ? 'anonymous' : value);
  for (const { id, data } of documents.list('groupCards')) {
    const { creatorUid, contributorUids, messages } = data;
    const signers = Array.isArray(contributorUids) ? contributorUids : [];
    if (creatorUid !== uid && !signers.includes(uid)) continue;
    changes.update(`groupCards/${id}`, {
      ...(creatorUid === uid && { creatorUid: 'anonymous', creatorName: 'Anonymous' }),
      contributorUids: [...new Set(signers.map(hide))],
      messages: (Array.isArray(messages) ? messages : []).map((message) =>
        isRecord(message) ? { ...message, uid: hide(message.uid ?? null) } : message,
      ),
    });
  }
  changes.commit();
}
