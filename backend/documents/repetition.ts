import { hash } from 'node:crypto';
import { documentPath, type Store } from './store.ts';
import { parseFieldPath, readField, type Value } from './values.ts';
import type { Write } from './writes.ts';

/*
 * The SDK resends a batch whose response was lost (when the token is refreshed, say). The rules
 * reject a second write to a create-only document, although the first was stored. So each document
 * records the fingerprint of the batch that wrote it, by which a resend is told from a violation.
 */

export const fingerprintOf = (uid: string | undefined, writes: Write[]) =>
  hash('sha256', JSON.stringify([uid, writes]), 'base64url').slice(0, 22);

/** A write's transform results, rebuilt from the stored document; array transforms yield null. */
function transformResultsOf(store: Store, { update, updateTransforms = [] }: Write): Value[] {
  const stored = update && store.read(documentPath(update.name))?.fields;
  return updateTransforms.map((transform) => {
    const isList = 'appendMissingElements' in transform || 'removeAllFromArray' in transform;
    const value = stored && !isList && readField(stored, parseFieldPath(transform.fieldPath));
    return value || { nullValue: null };
  });
}

/** The original result, if the document at which a batch was rejected was written by that batch. */
export function originalResult(
  store: Store,
  writes: Write[],
  fingerprint: string,
  rejectedPath: string,
): ReturnType<Store['commit']> | undefined {
  const stored = store.read(rejectedPath);
  if (stored?.batch !== fingerprint) return;
  const transformResults = writes.map((write) => transformResultsOf(store, write));
  return { time: stored.updated, transformResults };
}
