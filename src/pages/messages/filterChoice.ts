import type { Coupling } from '../../content/messages/page.ts';

/** The chosen group's label (none means all groups), and whether only favorites are shown. */
export type Choice = { group?: string; favorites: boolean };

/** A chip: all messages, the favorites, or a group. */
export type Chip = 'all' | 'favorites' | { group: string };

type Rules = {
  /** Choosing "All" or a group ends the favorites view. */
  allEnds?: boolean;
  groupEnds?: boolean;
  /** Pressing the favorites chip clears the chosen group. */
  favoritesReset?: boolean;
  /** The favorites view ignores the chosen group, which applies again afterward. */
  favoritesOfAll?: boolean;
  /** While favorites are on, "All" still looks selected, or is `aria-pressed` as well. */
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

/**
 * The favorites chip disappears with the last favorite. Where "All" can't end the favorites view,
 * it has to end by itself.
 */
export const withoutFavorites = (coupling: Coupling, now: Choice): Choice =>
  couplings[coupling].allEnds ? now : { ...now, favorites: false };

/** Whether a chip looks selected, and whether it is `aria-pressed`. */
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
