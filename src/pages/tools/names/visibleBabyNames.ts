/*
 * Selects the baby names to show, in alphabetical order, by applying one combined filter to a list
 * sorted in advance. A name has to pass every part of the filter, and NO_FILTER supplies a value
 * for each part that lets everything through.
 */
import { NAME_STYLES } from '../../../content/tools/baby-names.ts';
import { BABY_NAMES } from '../../../content/tools/names/babyNames.ts';
import type { Gender } from '../../../content/tools/names/sharedNames.ts';

export type NameFilter = {
  gender: Gender | 'all';
  letter: string;
  style: string;
  search: string;
  favoritesOnly: boolean;
};

export const NO_FILTER: NameFilter = {
  gender: 'all',
  letter: '',
  style: '',
  search: '',
  favoritesOnly: false,
};

/**
 * Sorted once at load into a copy, which leaves the shared list untouched. Filtering keeps this
 * order, so no later sort is needed.
 */
const alphabetical = BABY_NAMES.toSorted((a, b) => a.name.localeCompare(b.name));

/** Unisex names count as girls' names and as boys' names. */
export function visibleBabyNames(filter: NameFilter, favorites: string[]) {
  // An id that matches no style leaves the style filter off instead of hiding every name.
  const style = NAME_STYLES.find(({ id }) => id === filter.style);
  const wanted = filter.search.toLowerCase();
  return alphabetical.filter((record) => {
    const { name, meaning, origin, gender } = record;
    return (
      (filter.gender === 'all' || gender === filter.gender || gender === 'U') &&
      name.startsWith(filter.letter) &&
      (!style || style.filter(record)) &&
      [name, meaning, origin].some((text) => text.toLowerCase().includes(wanted)) &&
      (!filter.favoritesOnly || favorites.includes(name))
    );
  });
}
