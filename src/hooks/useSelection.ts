/*
 * Keeps the picked ids in state and derives the rest from them on each render. Ids that leave the
 * full list are dropped while rendering; the shown ids only steer the toggle for the whole visible
 * list.
 */
import { useState } from 'react';

/** Multi-selection. Removed items are deselected; items hidden by a filter stay selected. */
export function useSelection(allIds: readonly string[], shownIds: readonly string[]) {
  const [isOn, setIsOn] = useState(false);
  const [picked, setPicked] = useState<string[]>([]);
  // Setting state during render makes React start over at once. It can't loop, because the next
  // pass finds no absent id.
  if (picked.length > 0) {
    const all = new Set(allIds);
    const present = picked.filter((id) => all.has(id));
    if (present.length < picked.length) setPicked(present);
  }
  const selected = new Set(picked);
  // `every` is true for an empty list, hence the length check.
  const hasAllShown = shownIds.length > 0 && shownIds.every((id) => selected.has(id));

  const remove = (ids: readonly string[]) => {
    const removed = new Set(ids);
    setPicked((now) => now.filter((id) => !removed.has(id)));
  };
  // The set ignores repeats and keeps the first place: a, b plus b, c gives a, b, c.
  const add = (ids: readonly string[]) => setPicked((now) => [...new Set([...now, ...ids])]);

  return {
    /** In the order in which they were picked. */
    ids: picked,
    selected,
    isActive: isOn || picked.length > 0,
    hasAllShown,
    start: () => setIsOn(true),
    /** Exits selection mode. */
    end() {
      setIsOn(false);
      setPicked([]);
    },
    clear: () => setPicked([]),
    remove,
    toggle: (id: string) => (selected.has(id) ? remove([id]) : add([id])),
    toggleShown: () => (hasAllShown ? remove(shownIds) : add(shownIds)),
  };
}

export type Selection = ReturnType<typeof useSelection>;
