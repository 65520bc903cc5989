/** How many items have each key, in the order in which the keys first occur. */
export function countBy<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) {
  const counts = new Map<Key, number>();
  for (const item of items) {
    const key = keyOf(item);
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return counts;
}

/** The highest counts first; equal ones keep their order. */
export const ranked = <Key>(counts: Map<Key, number>) => [...counts].sort(([, a], [, b]) => b - a);
