import { documentPath, type Store } from './store.ts';
import { equalValues, parseFieldPath, readField, type Value, writeField } from './values.ts';
import type { Write } from './writes.ts';

/** A write's transform results, rebuilt from the stored document; array transforms yield null. */
function filledIn(store: Store, { update, updateTransforms = [] }: Write): Value[] {
  const stored = update && store.read(documentPath(update.name))?.fields;
  return updateTransforms.map((transform) => {
    const isList = 'appendMissingElements' in transform || 'removeAllFromArray' in transform;
    const value = stored && !isList && readField(stored, parseFieldPath(transform.fieldPath));
    return value || { nullValue: null };
  });
}

/**
 * The SDK resends a batch whose response was lost (when the token is refreshed, say). The rules
 * would reject a second write to a create-only collection, although the first was stored. This
 * recognises such a resend, by its new documents being stored unchanged, and returns the original
 * result.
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
