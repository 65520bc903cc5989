import { useState } from 'react';
import { stored } from '../../../utils/browser/storage.ts';

/** A message is identified by its first characters. */
const beginning = (text: string) => text.slice(0, 80);

/** The storage key of each favorites list, and how it identifies a message. */
const stores = {
  text: { key: 'tivalune_favorites', idOf: beginning },
  group: {
    key: 'tivalune_favorite_messages',
    idOf: (text: string, group: string) => `${group}-${beginning(text)}`,
  },
};

export type FavoriteStore = keyof typeof stores;

const readList = (found: unknown) =>
  Array.isArray(found) && found.every((entry) => typeof entry === 'string') ? found : undefined;

/** A page's favorite messages. One list in local storage holds those of all pages. */
export function useFavorites(pageKey: string, store: FavoriteStore = 'text') {
  const { key: storageKey, idOf } = stores[store];
  const storage = stored(storageKey, 'local', { read: readList });
  const [list, setList] = useState(() => storage.get() ?? []);
  const keyOf = (text: string, group: string) => `${pageKey}::${idOf(text, group)}`;
  const countIn = (keys: string[]) => keys.filter((key) => key.startsWith(`${pageKey}::`)).length;

  return {
    favoriteCount: countIn(list),
    isFavorite: (text: string, group: string) => list.includes(keyOf(text, group)),
    /** Returns the page's new number of favorites. */
    toggleFavorite(text: string, group: string): number {
      const key = keyOf(text, group);
      // Other tabs may have changed the list meanwhile.
      const others = (storage.get() ?? list).filter((entry) => entry !== key);
      const next = list.includes(key) ? others : [...others, key];
      storage.set(next);
      setList(next);
      return countIn(next);
    },
  };
}
