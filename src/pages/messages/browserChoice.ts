import type { Coupling } from '../../content/page.ts';

/** What the visitor chose: a group by its label or none for all, and whether to see favorites only. */
export type Choice = { group?: string; favorites: boolean };

/** A chip: all messages, the favorites, or a group. */
export type Chip = 'all' | 'favorites' | { group: string };

type Rules = {
  /** Choosing "All" or a group ends the favorites view. */
  allEnds?: boolean;
  groupEnds?: boolean;
  /** The favorites chip gives up the group. */
  favoritesReset?: boolean;
  /** The favorites view shows those of all groups; the group comes back after it. */
  favoritesOfAll?: boolean;
  /** How "All" behaves while favorites are on: it looks chosen, and maybe says so. */
  allStays?: 'looks' | 'pressed';
};

const couplings: Record<Coupling, Rules> = {
  combined: { allStays: 'pressed' },
  strict: { allStays: 'looks' },
  exclusive: { allEnds: true, groupEnds: true, favoritesReset: true },
  'favorites first': { allEnds: true, favoritesReset: true },
  separate: { allEnds: true, groupEnds: true, favoritesOfAll: true },
};

export function choose(coupling: Coupling, now: Choice, chip: Chip): Choice {
  const rules = couplings[coupling];
  if (chip === 'favorites') {
    return { group: rules.favoritesReset ? undefined : now.group, favorites: !now.favorites };
  }
  const ends = chip === 'all' ? rules.allEnds : rules.groupEnds;
  return {
    group: chip === 'all' ? undefined : chip.group,
    favorites: now.favorites && !ends,
  };
}

/** How a chip shows itself, to eyes and to screen readers. */
export function chipState(coupling: Coupling, { group, favorites }: Choice, chip: Chip) {
  const { allStays, favoritesOfAll } = couplings[coupling];
  const both = (chosen: boolean) => ({ selected: chosen, pressed: chosen });
  if (chip === 'favorites') return both(favorites);
  if (chip === 'all') {
    const isAll = group === undefined;
    return {
      selected: isAll && (!favorites || allStays !== undefined),
      pressed: isAll && (!favorites || allStays === 'pressed'),
    };
  }
  return both(group === chip.group && !(favorites && favoritesOfAll));
}

/** The group that limits the list; the favorites view may span all of them. */
export const limitingGroup = (coupling: Coupling, { group, favorites }: Choice) =>
  favorites && couplings[coupling].favoritesOfAll ? undefined : group;
