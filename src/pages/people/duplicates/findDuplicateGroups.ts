import { type SamenessKeys, samenessKeys } from '#rules/contactKeys.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import type { Contact } from '../../../utils/people/records.ts';

export type DuplicateGroup = { key: string; contacts: Contact[] };

/** Groups people who share a key, ignoring empty keys. */
function sharers(
  people: readonly Contact[],
  keyOf: (keys: SamenessKeys) => string,
): DuplicateGroup[] {
  const groups = groupBy(people, (person) => keyOf(samenessKeys(person)));
  return [...groups].flatMap(([key, contacts]) =>
    key && contacts.length > 1 ? [{ key, contacts }] : [],
  );
}

/**
 * Likely duplicates: the same occasion with the same name and date, or with the same e-mail
 * address. Identical groups are listed once.
 */
export function findDuplicateGroups(people: readonly Contact[]): DuplicateGroup[] {
  const found = [
    ...sharers(
      people,
      ({ name, day, occasion }) => name && day && `name-date:${name}|${day}|${occasion}`,
    ),
    ...sharers(people, ({ email, occasion }) => email && `email:${email}|${occasion}`),
  ];
  const groups = new Map<string, DuplicateGroup>();
  for (const group of found) {
    const members = group.contacts
      .map(({ id }) => id)
      .sort()
      .join();
    if (!groups.has(members)) groups.set(members, group);
  }
  return [...groups.values()];
}
