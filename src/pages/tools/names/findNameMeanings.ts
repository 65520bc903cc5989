/*
 * Filters the name list by a case-sensitive beginning and a case-insensitive substring, and a name
 * must pass both.
 */
import { NAME_MEANINGS } from '../../../content/tools/names/nameMeanings.ts';

export function findNameMeanings(query: string, letter = '') {
  const wanted = query.trim().toLowerCase();
  return NAME_MEANINGS.filter(
    ({ name }) => name.startsWith(letter) && name.toLowerCase().includes(wanted),
  );
}
