import { useState } from 'react';
import { type Edit, isSame, withEdits } from '../utils/edits.ts';

/**
 * The values of a form for a saved record. What the user hasn't edited follows the record, which
 * may change while the form is open.
 */
export function useEdits<Values extends object>(saved: Values) {
  const [edits, setEdits] = useState<Edit[]>([]);

  // A saved edit is shown until the record arrives with it.
  const left = edits.filter(
    ({ name, before, isSaved }) => !isSaved || isSame(Reflect.get(saved, name), before),
  );
  if (left.length < edits.length) setEdits(left);

  return {
    values: withEdits(saved, edits),
    /** Whether there is something to save. */
    isEdited: edits.some(({ before, typed, isSaved }) => !isSaved && !isSame(before, typed)),

    change: (change: Partial<Values> | ((values: Values) => Partial<Values>)) =>
      setEdits((now) => {
        const fields = typeof change === 'function' ? change(withEdits(saved, now)) : change;
        const made = Object.entries(fields).map(([name, typed]) => ({
          name,
          before: Reflect.get(saved, name),
          typed,
        }));
        return [...now.filter(({ name }) => !(name in fields)), ...made];
      }),

    /** For a form that stays open: ends the edits that were saved, but none made meanwhile. */
    settle: () =>
      setEdits((now) =>
        now.map((edit) => (edits.includes(edit) ? { ...edit, isSaved: true } : edit)),
      ),

    /** Drops all edits. */
    reset: () => setEdits([]),
  };
}
