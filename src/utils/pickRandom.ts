/**
 * Picks one item at random: Math.random() stays below 1, so the index never reaches the length,
 * and an empty list gives undefined.
 */
export const pickRandom = <Item>(items: readonly Item[]): Item | undefined =>
  items[Math.floor(Math.random() * items.length)];
