import { bothNotes } from '#rules/textForms.ts';

/*
 * A form that edits a saved record saves only what was changed in it, because the record may change
 * meanwhile: on another device, or elsewhere on the same screen.
 */

export const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** The given fields whose values differ from the record's. */
export function changesOf<Fields extends object>(record: object, fields: Fields) {
  const changes: Partial<Fields> = { ...fields };
  for (const name in changes) {
    const value = changes[name];
    if (value === undefined || isSame(Reflect.get(record, name), value)) delete changes[name];
  }
  return changes;
}

/**
 * The fields to save from a form, given the record and how the form shows it. Fields that the
 * record lacks are saved too: their defaults were on the screen.
 */
export function editedFields<Fields extends object>(record: object, shown: Fields, input: Fields) {
  const stored: Partial<Fields> = { ...shown };
  for (const name in stored) if (Reflect.get(record, name) === undefined) delete stored[name];
  return changesOf(stored, input);
}

/** A record as it is now, or as last seen if it has left the list. */
export const latest = <Item extends { id: string }>(list: readonly Item[], seen: Item): Item =>
  list.find(({ id }) => id === seen.id) ?? seen;

/** What the user typed into a form's field, and the record's value at that time. */
export type Edit = { name: string; before: unknown; typed: unknown; isSaved?: boolean };

/** Applies edits to the record's current values. */
export const withEdits = <Values extends object>(now: Values, edits: readonly Edit[]): Values => ({
  ...now,
  ...Object.fromEntries(
    edits.map((edit) => [edit.name, edited(Reflect.get(now, edit.name), edit)]),
  ),
});

/**
 * What a form changes in a record that one of its own tries has created, of which only the answer was
 * lost. It holds the last try. The record may have changed since, so other values stay, and its notes
 * are added to.
 */
export function typedSince(record: object, tries: readonly object[]) {
  const typed = Object.entries(tries.at(-1) ?? {}).map(([name, typed]) => {
    const now = Reflect.get(record, name);
    const tried = tries.map((input) => Reflect.get(input, name));
    const before = tried.find((value) => isSame(value, now)) ?? tried[0];
    const isNoted = name === 'notes' && !isSame(before, now) && !isSame(before, typed);
    return [name, isNoted ? bothNotes(now, typed) : edited(now, { name, before, typed })];
  });
  return changesOf<object>(record, Object.fromEntries(typed));
}

/** The user's value wins. Of a list only what they added or removed counts. */
function edited(now: unknown, { before, typed }: Edit) {
  if (isSame(before, typed)) return now;
  if (isSame(before, now) || !Array.isArray(now) || !Array.isArray(before)) return typed;
  const chosen: unknown[] = Array.isArray(typed) ? typed : [];
  const kept = now.filter((item) => chosen.includes(item) || !before.includes(item));
  return [...new Set([...kept, ...chosen.filter((item) => !before.includes(item))])];
}
