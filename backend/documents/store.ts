import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from '../clock.ts';
import { transaction } from '../database/database.ts';
import { Failure } from './failure.ts';
import { type Micros, risingClock } from './time.ts';
import { type Fields, pathOf, type Value } from './values.ts';
import { applyUpdate, checkPrecondition, type Write } from './writes.ts';

export type StoredDocument = { path: string; fields: Fields; created: Micros; updated: Micros };

/** A document before and after a commit; without `after` it was deleted. */
export type Change = { path: string; before?: StoredDocument; after?: StoredDocument };

/** Documents of one collection, or only those whose `userId` is the owner. */
export type Scope = { collection: string; owner?: string };

type CommitListener = (changes: Change[]) => void;

export const collectionOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export function ownerOf(fields: Fields | undefined): string | undefined {
  const userId = fields?.userId;
  return userId && 'stringValue' in userId ? userId.stringValue : undefined;
}

export function documentPath(name: string): string {
  const path = pathOf(name);
  const parts = path.split('/');
  if (parts.length % 2 || parts.includes('')) {
    throw new Failure('INVALID_ARGUMENT', `Not a document: ${path}`);
  }
  return path;
}

type Row = Record<string, unknown>;

function toDocument(row: Row | undefined): StoredDocument | undefined {
  if (typeof row?.fields !== 'string') return;
  return {
    path: String(row.path),
    fields: JSON.parse(row.fields),
    created: Number(row.created),
    updated: Number(row.updated),
  };
}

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
  const put = database.prepare('INSERT OR REPLACE INTO documents VALUES (?, ?, ?, ?, ?, ?)');
  const last = Number(database.prepare('SELECT max(updated) AS time FROM documents').get()?.time);

  // Clients ignore versions older than their own, so versions must keep rising across restarts.
  const nextVersion = risingClock(Date.now, last);
  // Server timestamps increase strictly, except when a test sets the clock back.
  const nextServerTime = risingClock(clock, 0, 1_000_000);
  let version = last || nextVersion();
  const listeners: CommitListener[] = [];

  const read = (path: string) => toDocument(one.get(path));

  const rows = ({ collection, owner }: Scope, since: Micros): Row[] =>
    owner === undefined ? all.all(collection, since) : owned.all(collection, owner, since);

  function apply(write: Write, time: Micros, serverTime: Micros) {
    const path = documentPath(write.update?.name ?? write.delete ?? write.verify ?? '');
    const before = read(path);
    checkPrecondition(write, path, before);
    if (write.verify) return { change: { path, before, after: before }, results: [] };
    if (!write.update) {
      const owner = ownerOf(before?.fields) ?? null;
      put.run(path, collectionOf(path), owner, null, 0, time);
      return { change: { path, before }, results: [] };
    }
    const { fields, results } = applyUpdate(write, before?.fields, serverTime);
    const after = { path, fields, created: before?.created ?? time, updated: time };
    const owner = ownerOf(fields) ?? null;
    put.run(path, collectionOf(path), owner, JSON.stringify(fields), after.created, time);
    return { change: { path, before, after }, results };
  }

  return {
    read,

    find: (scope: Scope) => rows(scope, 0).flatMap((row) => toDocument(row) ?? []),

    /** What was written or deleted after a time. */
    changedSince: (scope: Scope, since: Micros): Change[] =>
      rows(scope, since).map((row) => ({ path: String(row.path), after: toDocument(row) })),

    /** The paths of everything below a document or collection; without a path, of everything. */
    pathsBelow: (path: string) =>
      // "0" is the character after "/".
      below
        .all(...(path ? [`${path}/`, `${path}0`] : ['', '\u{10ffff}']))
        .map((row) => String(row.path)),

    /** The time of the last commit, which is the read time of anything read now. */
    version: () => version,

    /**
     * Applies a batch atomically; `admit` may throw to reject a change. `alongside` runs further
     * SQL in the same transaction.
     */
    commit(
      writes: Write[],
      admit?: (change: Change, write: Write) => void,
      alongside?: () => void,
    ) {
      const time = nextVersion();
      const serverTime = nextServerTime();
      const changes = new Map<string, Change>();
      const transformResults: Value[][] = [];
      transaction(database, () => {
        for (const write of writes) {
          const { change, results } = apply(write, time, serverTime);
          admit?.(change, write);
          const before = changes.get(change.path) ?? change;
          if (!write.verify) changes.set(change.path, { ...change, before: before.before });
          transformResults.push(results);
        }
        alongside?.();
      });
      // An empty commit doesn't advance the version: nothing on disk would record it.
      if (!changes.size) return { time, transformResults };
      version = time;
      for (const listener of listeners) listener([...changes.values()]);
      return { time, transformResults };
    },

    onCommit(listener: CommitListener) {
      listeners.push(listener);
    },
  };
}

export type Store = ReturnType<typeof openStore>;
