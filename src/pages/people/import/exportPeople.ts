import { toCsv } from '../../../utils/files/csv.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { columnList, columnNames } from './fileColumns.ts';

/** Exports people as CSV that the import can read back. */
export function contactsToCsv(people: readonly Contact[]): string {
  const rows = people.map((person) =>
    columnList.map(([field, { write }]) => write?.(person) ?? Reflect.get(person, field)),
  );
  return toCsv([columnNames, ...rows]);
}
