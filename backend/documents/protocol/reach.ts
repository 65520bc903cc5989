/*
 * Maps what targets watch to the targets themselves, so that a commit is matched by key lookups. A
 * target is filed under one key, while a change produces several, and the two meet where the keys
 * are equal. Removal must therefore get the same reach as adding did.
 */
import { type Change, collectionOf, ownerOf, type Scope } from '../store.ts';

/** The index key of what a target watches: a document, or a query's scope. */
const keyOf = (reach: string | Scope) =>
  typeof reach === 'string' ? reach : `${reach.collection}?${reach.owner ?? ''}`;

/**
 * Both owners count, because a document that changes hands leaves one result and enters another.
 * If contacts/1 passes from ada to bob, the keys are contacts/1, contacts?, contacts?ada and
 * contacts?bob. The set keeps an unchanged owner from reporting the change twice.
 */
function keysTouchedBy({ path, before, after }: Change) {
  const collection = collectionOf(path);
  const owners = [undefined, ownerOf(before?.fields), ownerOf(after?.fields)];
  return new Set([path, ...owners.map((owner) => keyOf({ collection, owner }))]);
}

/** An index that finds the targets a commit affects without visiting the others. */
export function openReachIndex<Target>() {
  const targets = new Map<string, Set<Target>>();
  return {
    add(reach: string | Scope, target: Target) {
      const key = keyOf(reach);
      const others = targets.get(key);
      if (others) others.add(target);
      else targets.set(key, new Set([target]));
    },

    remove(reach: string | Scope, target: Target) {
      const key = keyOf(reach);
      const others = targets.get(key);
      others?.delete(target);
      if (!others?.size) targets.delete(key);
    },

    touchedBy(changes: Change[]): Map<Target, Change[]> {
      const touched = new Map<Target, Change[]>();
      for (const change of changes) {
        for (const key of keysTouchedBy(change)) {
          for (const target of targets.get(key) ?? []) {
            const earlier = touched.get(target);
            if (earlier) earlier.push(change);
            else touched.set(target, [change]);
          }
        }
      }
      return touched;
    },
  };
}
