import { matches, type Query, select } from '../query.ts';
import type { Change, Scope, Store, StoredDocument } from '../store.ts';
import type { Micros } from '../time.ts';

/** A live query, or a listener on one document (whose reach is its path). */
export type Target = {
  /** The documents whose changes can affect the target. */
  reach: string | Scope;
  query: Query;
  /** The scope also holds documents that the client may not read, and must not even hear of. */
  isRestricted?: boolean;
  /** For a query with a limit: its current result. */
  window?: StoredDocument[];
};

/**
 * An update for a client: documents in the result, and changed paths outside it. The latter matter
 * even if they never matched: the client may have written them, and shows its local version until
 * it is told the stored one.
 */
export type News = { inside: StoredDocument[]; outside: string[] };

const pathsOf = (documents: { path: string }[]) => new Set(documents.map(({ path }) => path));

/** The whole result, plus what has changed outside it since the client's resume point. */
export function firstNews(store: Store, target: Target, seen: Micros): News {
  const { reach, query } = target;
  if (typeof reach === 'string') {
    const document = store.read(reach);
    return { inside: document ? [document] : [], outside: [] };
  }
  const inside = select(query, store.find(reach));
  const paths = pathsOf(inside);
  if (query.limit) target.window = inside;
  if (target.isRestricted) return { inside, outside: [] };
  const changed = pathsOf(store.changedSince(reach, seen));
  return { inside, outside: [...changed].filter((path) => !paths.has(path)) };
}

/** Those of a commit's changes that the target's client may hear of. */
export const visibleChanges = ({ isRestricted, query }: Target, changes: Change[]) =>
  changes.filter(
    ({ before, after }) =>
      !isRestricted || [before, after].some((document) => document && matches(query, document)),
  );

/** How a commit affects the target. Only a query with a limit may have to be run again. */
export function nextNews(store: Store, target: Target, changes: Change[]): News {
  const { reach, query, window } = target;
  const changed = pathsOf(changes);
  if (!window || typeof reach === 'string') {
    const inside = changes.flatMap(({ after }) => (after && matches(query, after) ? after : []));
    for (const { path } of inside) changed.delete(path);
    return { inside, outside: [...changed] };
  }
  // An unchanged document can enter the result only if one that was in it has changed.
  const candidates = window.some(({ path }) => changed.has(path))
    ? store.find(reach)
    : [...window, ...changes.flatMap(({ after }) => after ?? [])];
  target.window = select(query, candidates);
  const [before, now] = [pathsOf(window), pathsOf(target.window)];
  return {
    inside: target.window.filter(({ path }) => changed.has(path) || !before.has(path)),
    outside: [...new Set([...changed, ...before])].filter((path) => !now.has(path)),
  };
}
