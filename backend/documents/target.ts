import { matches, type Query, select } from './query.ts';
import type { Change, Scope, Store, StoredDocument } from './store.ts';
import type { Micros } from './time.ts';

/** A live query, or a live document: one whose reach is a single path. */
export type Target = {
  /** What must change for the target to be looked at. */
  reach: string | Scope;
  query: Query;
  /** The documents that the query's limit lets in, if it has one. */
  window?: Set<string>;
};

/**
 * What a client has to hear: documents of the result, and paths outside of it. The latter matter
 * also where they never were inside: the client may have written them, and goes on showing its own
 * version until it is told of the stored one.
 */
export type News = { inside: StoredDocument[]; outside: string[] };

const pathsOf = (documents: { path: string }[]) => new Set(documents.map(({ path }) => path));

/** The whole result, and what has changed outside of it since the client last heard something. */
export function firstNews(store: Store, target: Target, seen: Micros): News {
  const { reach, query } = target;
  if (typeof reach === 'string') {
    const document = store.read(reach);
    return { inside: document ? [document] : [], outside: [] };
  }
  const inside = select(query, store.find(reach));
  const paths = pathsOf(inside);
  if (query.limit) target.window = paths;
  const changed = pathsOf(store.changedSince(reach, seen));
  return { inside, outside: [...changed].filter((path) => !paths.has(path)) };
}

/** What a commit means for the target. Only a limit makes it necessary to run the query again. */
export function nextNews(store: Store, target: Target, changes: Change[]): News {
  const { reach, query, window } = target;
  const changed = pathsOf(changes);
  if (!window || typeof reach === 'string') {
    const inside = changes.flatMap(({ after }) => (after && matches(query, after) ? after : []));
    for (const { path } of inside) changed.delete(path);
    return { inside, outside: [...changed] };
  }
  const found = select(query, store.find(reach));
  const paths = pathsOf(found);
  target.window = paths;
  return {
    inside: found.filter(({ path }) => changed.has(path) || !window.has(path)),
    outside: [...new Set([...changed, ...window])].filter((path) => !paths.has(path)),
  };
}
