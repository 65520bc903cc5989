import { type Change, collectionOf, ownerOf, type Scope } from './store.ts';

/** What has to change for a live target to be looked at: a document, or a scope of a query. */
const keyOf = (reach: string | Scope) =>
  typeof reach === 'string' ? reach : `${reach.collection}?${reach.owner ?? ''}`;

function keysTouchedBy({ path, before, after }: Change) {
  const collection = collectionOf(path);
  const owners = [undefined, ownerOf(before?.fields), ownerOf(after?.fields)];
  return new Set([path, ...owners.map((owner) => keyOf({ collection, owner }))]);
}

/** Finds the targets that a commit touches, however many others there are. */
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
