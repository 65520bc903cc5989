import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from '../clock.ts';
import { openAnswers } from './answers.ts';
import { isIndexed } from './lookups.ts';
import { type Data, type Plain, toData, toFields } from './plain.ts';
import { type Change, openStore } from './store.ts';
import { equalValues, type Fields } from './values.ts';
import type { Write } from './writes.ts';

const quote = (name: string) => `\`${name.replace(/[\\`]/g, '\\$&')}\``;

/** The field paths that a merge sets; nested objects are merged field by field. */
function leaves(fields: Fields, above = ''): string[] {
  return Object.entries(fields).flatMap(([name, value]) => {
    const path = above + quote(name);
    const inner = 'mapValue' in value ? value.mapValue.fields : undefined;
    return inner && Object.keys(inner).length ? leaves(inner, `${path}.`) : [path];
  });
}

/** The document database for the backend's own code, which bypasses the access rules. */
export function openDocuments(database: DatabaseSync, clock: Clock) {
  const store = openStore(database, clock);

  /** Writes that are committed atomically. */
  function batch(writes: Write[] = []) {
    const changes = {
      /** Writes the whole document, or with `merge` only the given values, at any depth. */
      set(path: string, data: Data, { merge = false } = {}) {
        const fields = toFields(data);
        const updateMask = merge ? { fieldPaths: leaves(fields) } : undefined;
        writes.push({ update: { name: `/documents/${path}`, fields }, updateMask });
        return changes;
      },
      /** Replaces the given fields of a document, which must exist. */
      update(path: string, data: Data) {
        writes.push({
          update: { name: `/documents/${path}`, fields: toFields(data) },
          updateMask: { fieldPaths: Object.keys(data).map(quote) },
          currentDocument: { exists: true },
        });
        return changes;
      },
      delete(path: string) {
        writes.push({ delete: `/documents/${path}` });
        return changes;
      },
      /** `alongside` runs further SQL in the same transaction. */
      commit(alongside?: () => void) {
        store.commit(writes.splice(0), { alongside });
      },
    };
    return changes;
  }

  return {
    store,
    answers: openAnswers(database),
    batch,

    /** Lets `react` write more in the transaction of each commit. */
    addTrigger(react: (changes: Change[], more: ReturnType<typeof batch>) => void) {
      store.addTrigger((changes) => {
        const writes: Write[] = [];
        react(changes, batch(writes));
        return writes;
      });
    },

    get(path: string): Data | undefined {
      const document = store.read(path);
      return document && toData(document.fields);
    },

    /** The documents of a collection whose fields have the given values. */
    list(collection: string, where: Record<string, Plain> = {}): { id: string; data: Data }[] {
      const wanted = Object.entries(toFields(where));
      const owner = typeof where.userId === 'string' ? where.userId : undefined;
      const [field, key] =
        Object.entries(where).find(([name]) => isIndexed(collection, name)) ?? [];
      const candidates =
        field && typeof key === 'string'
          ? store.findBy({ collection, owner }, field, key)
          : store.find({ collection, owner });
      return candidates
        .filter(({ fields }) =>
          wanted.every(([name, value]) => {
            const stored = fields[name];
            return stored && equalValues(stored, value);
          }),
        )
        .map(({ path, fields }) => ({
          id: path.slice(collection.length + 1),
          data: toData(fields),
        }));
    },

    /** Deletes a document with everything below it, a collection, or (path "") everything. */
    deleteTree(path: string) {
      const changes = batch();
      for (const below of store.pathsBelow(path)) changes.delete(below);
      if (store.read(path)) changes.delete(path);
      changes.commit();
    },
  };
}

export type Documents = ReturnType<typeof openDocuments>;
export type Batch = ReturnType<Documents['batch']>;
