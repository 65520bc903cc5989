import type { DatabaseSync } from 'node:sqlite';
import type { Fields } from './values.ts';

/**
 * The fields by which documents are found without reading their whole collection: a string, or each
 * string of an array. A subcollection goes by its own name. A field that is added here needs a
 * migration that indexes stored documents.
 */
const indexedFields = new Map([
  ['contacts', ['eventDateKey']],
  ['greetings', ['eventId']],
  ['reminders', ['eventId']],
  ['groupCards', ['creatorUid', 'contributorUids']],
]);

const indexedIn = (collection: string) =>
  indexedFields.get(collection.slice(collection.lastIndexOf('/') + 1)) ?? [];

export const isIndexed = (collection: string, field: string) =>
  indexedIn(collection).includes(field);

type Indexed = { path: string; collection: string; owner?: string; fields?: Fields };

function entriesOf({ collection, owner = '', path, fields }: Indexed) {
  return indexedIn(collection).flatMap((field) => {
    const value = fields?.[field];
    const items = value && 'arrayValue' in value ? (value.arrayValue.values ?? []) : [value];
    return items.flatMap((item) =>
      item && 'stringValue' in item
        ? [[`${collection}.${field}`, item.stringValue, owner, path]]
        : [],
    );
  });
}

/** A secondary index over the documents, which the store keeps in step with them. */
export function openLookups(database: DatabaseSync) {
  const add = database.prepare('INSERT OR IGNORE INTO lookups VALUES (?, ?, ?, ?)');
  const remove = database.prepare(
    'DELETE FROM lookups WHERE field = ? AND value = ? AND owner = ? AND path = ?',
  );
  const select = 'SELECT path FROM lookups WHERE field = ? AND value = ?';
  const all = database.prepare(select);
  const owned = database.prepare(`${select} AND owner = ?`);

  return {
    update(before: Indexed, after: Indexed) {
      for (const entry of entriesOf(before)) remove.run(...entry);
      for (const entry of entriesOf(after)) add.run(...entry);
    },

    paths(collection: string, field: string, value: string, owner?: string) {
      const key = `${collection}.${field}`;
      const rows = owner === undefined ? all.all(key, value) : owned.all(key, value, owner);
      return rows.map(({ path }) => String(path));
    },
  };
}
