import { isRecord } from '#rules/untrusted.ts';
import { emptyLog, requestRewrite } from '../database/wipe.ts';
import { type Data, type Plain, toData } from '../documents/plain.ts';
import type { Services } from '../services.ts';

/** The privacy policy names these as outliving an account. */
const keptCollections = ['referrals'];

/** A signature on somebody else's card stays, but no longer points to the account. */
function withoutSigner({ contributorUids, messages }: Data, uid: string): Data {
  const hide = (value: Plain) => (value === uid ? 'anonymous' : value);
  const listOf = (value: Plain | undefined) => (Array.isArray(value) ? value : []);
  return {
    contributorUids: [...new Set(listOf(contributorUids).map(hide))],
    messages: listOf(messages).map((message) =>
      isRecord(message) ? { ...message, uid: hide(message.uid ?? null) } : message,
    ),
  };
}

/** Deletes an account and everything that is stored about it, in one transaction. */
export function eraseAccount({ database, documents, accounts }: Services, uid: string) {
  const { store } = documents;
  const cardsBy = (field: string) => store.findBy({ collection: 'groupCards' }, field, uid);
  const doomed = new Set([
    ...store.pathsOfUser(uid).filter((path) => !keptCollections.includes(path.split('/')[0] ?? '')),
    ...cardsBy('creatorUid').map(({ path }) => path),
  ]);

  const changes = documents.batch();
  for (const path of doomed) changes.delete(path);
  for (const { path, fields } of cardsBy('contributorUids')) {
    if (!doomed.has(path)) changes.update(path, withoutSigner(toData(fields), uid));
  }
  changes.commit(() => {
    // The profile's tombstone is the marker of the deleted account: its uid and the time.
    for (const path of doomed) if (path !== `users/${uid}`) store.forgetDeleted(path);
    database.prepare('DELETE FROM mails WHERE owner = ?').run(uid);
    database.prepare('DELETE FROM reminder_plans WHERE owner = ?').run(uid);
    database
      .prepare(
        "DELETE FROM reminder_mails WHERE 'events/' || event IN (SELECT value FROM json_each(?))",
      )
      .run(JSON.stringify([...doomed]));
    accounts.remove(uid);
    requestRewrite(database);
  });
  emptyLog(database);
}
