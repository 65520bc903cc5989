import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from '../clock.ts';
import { transaction } from '../database/database.ts';
import { invalid } from './failure.ts';
import { storedForm } from './limits.ts';
import { openLookups } from './lookups.ts';
import { type Micros, risingClock } from './time.ts';
import { type Fields, pathOf, type Value } from './values.ts';
import { applyUpdate, unmetPrecondition, type Write } from './writes.ts';

export type StoredDocument = {
  path: string;
  fields: Fields;
  created: Micros;
  updated: Micros;
};

/** A document before and after a commit; without `after` it was deleted. */
export type Change = { path: string; before?: StoredDocument; after?: StoredDocument };

/** Documents of one collection, or only those whose `userId` is the owner. */
export type Scope = { collection: string; owner?: string };

/** The time of a batch, and for each write the results of its transforms. */
export type Commit = { time: Micros; transformResults: Value[][] };

type CommitOptions = {
  /** Sees each change before it is stored, and may throw to reject the batch. */
  admit?: (change: Change, write: Write) => void;
  /** Runs further SQL in the same transaction. */
  alongside?: (commit: Commit) => void;
};

type CommitListener = (changes: Change[]) => void;

/** Sees the changes of a commit, and returns more writes for the same transaction. */
type Trigger = (changes: Change[]) => Write[];

export const collectionOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export function ownerOf(fields: Fields | undefined): string | undefined {
  const userId = fields?.userId;
  return userId && 'stringValue' in userId ? userId.stringValue : undefined;
}

export function documentPath(name: string): string {
  const path = pathOf(name);
  const parts = path.split('/');
  if (parts.length % 2 || parts.includes('')) {
    throw invalid(`Not a document: ${path}`);
  }
  return path;
}

type Row = Record<string, unknown>;

/** The documents in SQLite. Everything here is synchronous, so requests never interleave. */
export function openStore(database: DatabaseSync, clock: Clock) {
  const one = database.prepare('SELECT * FROM documents WHERE path = ?');
  const all = database.prepare('SELECT * FROM documents WHERE collection = ? AND +updated > ?');
  const owned = database.prepare(
    'SELECT * FROM documents WHERE collection = ? AND owner = ? AND updated > ?',
  );
  const below = database.prepare(
    'SELECT path FROM documents WHERE path > ? AND path < ? AND fields IS NOT NULL',
  );
  const ofUser = database.prepare('SELECT path FROM documents WHERE owner = ?');
  const tree = database.prepare(
    "SELECT path FROM documents WHERE path = ?1 OR path > ?1 || '/' AND path < ?1 || '0'",
  );
  const nextPath = database.prepare('SELECT min(path) AS path FROM documents WHERE path >= ?');
  const forget = database.prepare('DELETE FROM documents WHERE path = ? AND fields IS NULL');
  const forgetOld = database.prepare('DELETE FROM documents WHERE fields IS NULL AND updated < ?');
  const put = database.prepare('INSERT OR REPLACE INTO documents VALUES (?, ?, ?, ?, ?, ?)');
  const lookups = openLookups(database);

  // A document's version is the time of its last commit. Clients ignore one that isn't newer than
  // their copy, so versions rise whatever the clock says, also across restarts.
  const latest = database.prepare(`SELECT max(version) AS version FROM
    (SELECT max(updated) AS version FROM documents UNION SELECT max(version) FROM starts)`);
  const nextVersion = risingClock(Date.now, Number(latest.get()?.version));
  // The data may be a backup that was put back, and older than the clients' copies. So a start counts
  // as a change of every document.
  const firstVersion = nextVersion();
  database.prepare('INSERT INTO starts VALUES (?)').run(firstVersion);
  let version = firstVersion;

  // Server timestamps increase strictly, except when a test sets the clock back.
  const nextServerTime = risingClock(clock, 0, 1_000_000);
  const triggers: Trigger[] = [];
  const listeners: CommitListener[] = [];

  function toDocument(row: Row | undefined): StoredDocument | undefined {
    if (typeof row?.fields !== 'string') return;
    return {
      path: String(row.path),
      fields: JSON.parse(row.fields),
      created: Number(row.created),
      updated: Math.max(Number(row.updated), firstVersion),
    };
  }

  const read = (path: string) => toDocument(one.get(path));

  const rows = ({ collection, owner }: Scope, since: Micros): Row[] =>
    owner === undefined ? all.all(collection, since) : owned.all(collection, owner, since);

  /** Skips through the index from one name to the next, without reading the documents between. */
  function topCollections(from = ''): string[] {
    const path = nextPath.get(from)?.path;
    if (typeof path !== 'string') return [];
    const name = path.slice(0, path.indexOf('/'));
    return [name, ...topCollections(`${name}0`)];
  }

  /** A deleted document stays as a tombstone (a row without fields), for clients that reconnect. */
  function save({ path, before, after }: Change, time: Micros) {
    const collection = collectionOf(path);
    const owner = ownerOf((after ?? before)?.fields) ?? null;
    const json = after ? storedForm(after.fields) : null;
    put.run(path, collection, owner, json, after?.created ?? 0, time);
    const indexed = (fields?: Fields) => ({ path, collection, owner: ownerOf(fields), fields });
    lookups.update(indexed(before?.fields), indexed(after?.fields));
  }

  function changeBy(write: Write, time: Micros, serverTime: Micros) {
    const path = documentPath(write.update?.name ?? write.delete ?? write.verify ?? '');
    const before = read(path);
    if (write.verify) return { change: { path, before, after: before }, results: [] };
    if (!write.update) return { change: { path, before }, results: [] };
    const { fields, results } = applyUpdate(write, before?.fields, serverTime);
    const after = { path, fields, created: before?.created ?? time, updated: time };
    return { change: { path, before, after }, results };
  }

  return {
    read,

    find: (scope: Scope) => rows(scope, 0).flatMap((row) => toDocument(row) ?? []),

    /** The documents in which an indexed field is, or contains, a string. */
    findBy: ({ collection, owner }: Scope, field: string, value: string) =>
      lookups.paths(collection, field, value, owner).flatMap((path) => read(path) ?? []),

    /** What was written or deleted after a time. */
    changedSince: (scope: Scope, since: Micros): Change[] =>
      rows(scope, since).map((row) => ({ path: String(row.path), after: toDocument(row) })),

    /** The paths of everything below a document or collection; without a path, of everything. */
    pathsBelow: (path: string) =>
      // "0" is the character after "/".
      below
        .all(...(path ? [`${path}/`, `${path}0`] : ['', '\u{10ffff}']))
        .map((row) => String(row.path)),

    /** What a user owns and what is filed under their uid (users/{uid}/…), tombstones included. */
    pathsOfUser: (uid: string) =>
      [...ofUser.all(uid), ...topCollections().flatMap((name) => tree.all(`${name}/${uid}`))].map(
        (row) => String(row.path),
      ),

    forgetDeleted: (path: string) => forget.run(path),
    forgetDeletedBefore: (time: Micros) => forgetOld.run(time),

    /** The version of the last commit, which is the read time of anything read now. */
    version: () => version,

    /** Applies a batch atomically. */
    commit(writes: Write[], { admit, alongside }: CommitOptions = {}): Commit {
      const time = nextVersion();
      const serverTime = nextServerTime();
      const changes = new Map<string, Change>();
      const transformResults: Value[][] = [];
      function apply(write: Write, check?: CommitOptions['admit']): Value[] {
        const { change, results } = changeBy(write, time, serverTime);
        const { path, before, after } = change;
        check?.(change, write);
        const unmet = unmetPrecondition(write, path, before);
        if (unmet) throw unmet;
        if (!write.verify && (before || after)) {
          save(change, time);
          changes.set(path, { ...change, before: (changes.get(path) ?? change).before });
        }
        return results;
      }
      transaction(database, () => {
        for (const write of writes) transformResults.push(apply(write, admit));
        const changed = [...changes.values()];
        for (const trigger of triggers) for (const write of trigger(changed)) apply(write);
        alongside?.({ time, transformResults });
      });
      // An empty commit doesn't advance the version: nothing on disk would record it.
      if (!changes.size) return { time, transformResults };
      version = time;
      for (const listener of listeners) listener([...changes.values()]);
      return { time, transformResults };
    },

    addTrigger(trigger: Trigger) {
      triggers.push(trigger);
    },

    onCommit(listener: CommitListener) {
      listeners.push(listener);
    },
  };
}

export type Store = ReturnType<typeof openStore>;
