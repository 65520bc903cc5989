import type { DatabaseSync } from 'node:sqlite';
import { setImmediate } from 'node:timers/promises';
import { type Data, toData } from './plain.ts';

const sliceSize = 500;

/**
 * Reads some fields of every document in a top-level collection, and keeps what `pick` makes of
 * them. Other requests run between its slices, so the result is no snapshot of one moment.
 */
export async function scanCollection<Item>(
  database: DatabaseSync,
  collection: string,
  fieldNames: string[],
  pick: (data: Data, id: string) => Item | undefined,
): Promise<Item[]> {
  // "0" is the character after "/". The "+" makes SQLite go through the paths in order.
  const slice = database.prepare(
    `SELECT path, json_object(${fieldNames.map(() => '?, fields -> ?').join(', ')}) AS picked
    FROM documents WHERE path > ? AND path < ? AND +collection = ? AND fields IS NOT NULL
    ORDER BY path LIMIT ${sliceSize}`,
  );
  const wanted = fieldNames.flatMap((name) => [name, `$.${name}`]);
  const items: Item[] = [];
  let last = `${collection}/`;
  for (;;) {
    const rows = slice.all(...wanted, last, `${collection}0`, collection);
    for (const { path, picked } of rows) {
      last = String(path);
      const fields = JSON.parse(String(picked));
      for (const name of fieldNames) fields[name] ??= { nullValue: null };
      const item = pick(toData(fields), last.slice(collection.length + 1));
      if (item !== undefined) items.push(item);
    }
    if (rows.length < sliceSize) return items;
    await setImmediate();
  }
}
