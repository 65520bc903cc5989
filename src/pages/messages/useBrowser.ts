import { useState } from 'react';
import type { Write } from '../../components/public/dated.ts';
import { useFavorites } from '../../components/public/favorites.ts';
import type { Browser, Group } from '../../content/page.ts';
import { type Chip, type Choice, chipState, choose, limitingGroup } from './browserChoice.ts';

export type ShownMessage = { text: string; by?: string; group: Group; index: number };

/** What a copy holds: the words alone, or a quote with its author. */
export const copyOf = ({ text, by }: ShownMessage) => (by ? `"${text}" (${by})` : text);

/** Every message of the page with its group and its place, in the order in which they stand. */
function allMessages({ groups, tail = [] }: Browser, write: Write): ShownMessage[] {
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

/** What the visitor sees of the page's messages, and what chips and hearts do to it. */
export function useBrowser(browser: Browser = { mode: 'filter', groups: [] }, write: Write) {
  const { mode, groups, favorites, limit, indexFrom } = browser;
  const coupling = favorites?.coupling ?? 'combined';
  const [choice, setChoice] = useState<Choice>({
    group: mode === 'tabs' ? groups[0]?.label : undefined,
    favorites: false,
  });
  const [words, setWords] = useState('');
  const [expanded, setExpanded] = useState(false);
  const { favoriteCount, isFavorite, toggleFavorite } = useFavorites(
    favorites?.key ?? '',
    favorites?.store,
  );

  const all = allMessages(browser, write);
  const group = limitingGroup(coupling, choice);
  const found = all.filter(
    (message) =>
      (!group || message.group.label === group) &&
      (!choice.favorites || isFavorite(message.text, message.group.label)) &&
      `${message.text}\n${message.by ?? ''}`.toLowerCase().includes(words.trim().toLowerCase()),
  );
  const isCut = limit !== undefined && !expanded && found.length > limit;

  function change(next: Choice) {
    setChoice(next);
    setExpanded(false);
  }

  return {
    browser,
    all,
    found,
    /** The found messages that stand on the page, each with the place that its copy reports. */
    shown: (isCut ? found.slice(0, limit) : found).map((message, place) => ({
      ...message,
      index: indexFrom === undefined ? place : message.index + indexFrom,
    })),
    isCut,
    expand: () => setExpanded(true),
    /** The chosen group's label, also while the favorites view looks past it. */
    groupLabel: choice.group,
    words,
    setWords,
    favoriteCount,
    isFavorite: ({ text, group }: ShownMessage) => isFavorite(text, group.label),
    press: (chip: Chip) => change(choose(coupling, choice, chip)),
    chipState: (chip: Chip) => chipState(coupling, choice, chip),
    /** Says whether the message leaves the list by it. */
    toggleFavorite({ text, group }: ShownMessage): boolean {
      const left = toggleFavorite(text, group.label);
      // Without favorites there is nothing to view, and no chip that would lead out.
      if (left === 0) setChoice({ ...choice, favorites: false });
      return choice.favorites;
    },
  };
}

export type BrowserState = ReturnType<typeof useBrowser>;
