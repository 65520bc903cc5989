import { documentPath, type Store } from './store.ts';
import { equalValues, parseFieldPath, readField, type Value, writeField } from './values.ts';
import type { Write } from './writes.ts';

/** What the server filled in, as it is stored now; lists have no result of their own. */
function filledIn(store: Store, { update, updateTransforms = [] }: Write): Value[] {
  const stored = update && store.read(documentPath(update.name))?.fields;
  return updateTransforms.map((transform) => {
    const isList = 'appendMissingElements' in transform || 'removeAllFromArray' in transform;
    const value = stored && !isList && readField(stored, parseFieldPath(transform.fieldPath));
    return value || { nullValue: null };
  });
}

/**
 * The SDK sends a batch again when its answer got lost, such as by a new token. What may only be
 * added is then refused, although it is stored. Here such a batch gets its answer: one whose new
 * documents all stand as it made them, to be read by whoever sent it.
 */
export function answerRepetition(
  store: Store,
  writes: Write[],
  mayRead: (path: string) => boolean,
): ReturnType<Store['commit']> | undefined {
  const times = new Set<number | undefined>();
  for (const { update, updateMask, updateTransforms = [] } of writes) {
    if (!update || updateMask) continue;
    const path = documentPath(update.name);
    const stored = store.read(path);
    if (!stored || stored.created !== stored.updated || !mayRead(path)) return;
    const fields = updateTransforms.reduce((given, { fieldPath }) => {
      const name = parseFieldPath(fieldPath);
      return writeField(given, name, readField(stored.fields, name));
    }, update.fields ?? {});
    if (!equalValues({ mapValue: { fields } }, { mapValue: { fields: stored.fields } })) return;
    times.add(stored.created);
  }
  const [time] = times;
  if (time === undefined || times.size > 1) return;
  return { time, transformResults: writes.map((write) => filledIn(store, write)) };
}
