import { useState } from 'react';
import type { Write } from '../../components/public/dated.ts';
import { useFavorites } from '../../components/public/messages/favorites.ts';
import type { Group, MessageFilter } from '../../content/messages/page.ts';
import {
  type Chip,
  type Choice,
  chipState,
  choose,
  limitingGroup,
  withoutFavorites,
} from './filterChoice.ts';

export type ShownMessage = { text: string; by?: string; group: Group; index: number };

/** The text for the clipboard; a quote is copied with its author. */
export const copyOf = ({ text, by }: ShownMessage) => (by ? `"${text}" (${by})` : text);

/** Every message of the page with its group and its index, in display order. */
function allMessages({ groups, tail = [] }: MessageFilter, write: Write): ShownMessage[] {
  const entries = [
    ...groups.flatMap((group) => group.messages.map((entry) => ({ entry, group }))),
    ...tail.flatMap(([label, entry]) => {
      const group = groups.find((group) => group.label === label);
      return group ? { entry, group } : [];
    }),
  ];
  return entries.flatMap(({ entry, group }, index) => {
    const words = write(entry);
    if (words === undefined) return [];
    return { ...(typeof words === 'string' ? { text: words } : words), group, index };
  });
}

/** The state of a page's message list: chosen group, search, favorites and "Show all". */
export function useMessageFilter(
  filter: MessageFilter = { mode: 'filter', groups: [] },
  write: Write,
) {
  const { mode, groups, favorites, limit, indexFrom } = filter;
  const coupling = favorites?.coupling ?? 'combined';
  const [choice, setChoice] = useState<Choice>({
    group: mode === 'tabs' ? (filter.defaultTab ?? groups[0]?.label) : undefined,
    favorites: false,
  });
  const [words, setWords] = useState('');
  const [expanded, setExpanded] = useState(false);
  const { favoriteCount, isFavorite, toggleFavorite } = useFavorites(
    favorites?.key ?? '',
    favorites?.store,
  );

  const all = allMessages(filter, write);
  const group = limitingGroup(coupling, choice);
  const query = words.trim() && words.toLowerCase();
  const found = all.filter(
    (message) =>
      (!group || message.group.label === group) &&
      (!choice.favorites || isFavorite(message.text, message.group.label)) &&
      `${message.text}\n${message.by ?? ''}`.toLowerCase().includes(query),
  );
  const isCut = limit !== undefined && !expanded && found.length > limit;

  function change(next: Choice) {
    setChoice(next);
    setExpanded(false);
  }

  return {
    filter,
    anchor: filter.anchor ?? 'message-list',
    all,
    found,
    /** The messages to render, each with the index that its copy event reports. */
    shown: (isCut ? found.slice(0, limit) : found).map((message, place) => ({
      ...message,
      index: indexFrom === undefined ? place : message.index + indexFrom,
    })),
    isCut,
    expand: () => setExpanded(true),
    /** The chosen group's label, even while the favorites view ignores it. */
    groupLabel: choice.group,
    words,
    setWords,
    favoriteCount,
    isFavorite: ({ text, group }: ShownMessage) => isFavorite(text, group.label),
    press: (chip: Chip) => change(choose(coupling, choice, chip)),
    chipState: (chip: Chip) => chipState(coupling, choice, chip),
    /** Returns whether the message disappears from the list. */
    toggleFavorite({ text, group }: ShownMessage): boolean {
      const left = toggleFavorite(text, group.label);
      if (left === 0) setChoice(withoutFavorites(coupling, choice));
      return choice.favorites;
    },
  };
}

export type FilterState = ReturnType<typeof useMessageFilter>;
