import { type SamenessKeys, samenessKeys } from '#rules/contactKeys.ts';
import { namesFit } from '#rules/personName.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import type { Contact } from '../../../utils/people/records.ts';

export type DuplicateGroup = { key: string; contacts: Contact[] };

/** Groups people who share a key, ignoring empty keys. */
function sharers(people: readonly Contact[], keyOf: (keys: SamenessKeys) => string): Contact[][] {
  const groups = groupBy(people, (person) => keyOf(samenessKeys(person)));
  groups.delete('');
  return [...groups.values()];
}

/** Divides people so that in each group every name fits every other: siblings share an address, too. */
function withFittingNames(people: readonly Contact[]): Contact[][] {
  const groups: Contact[][] = [];
  for (const person of people) {
    const own = groups.find((group) => group.every(({ name }) => namesFit(name, person.name)));
    if (own) own.push(person);
    else groups.push([person]);
  }
  return groups;
}

/**
 * Likely duplicates: the same occasion with the same name and date, or with the same e-mail address
 * and names that fit. Identical groups are listed once.
 */
export function findDuplicateGroups(people: readonly Contact[]): DuplicateGroup[] {
  const found = [
    ...sharers(people, ({ name, day, occasion }) => name && day && `${name}|${day}|${occasion}`),
    ...sharers(people, ({ email, occasion }) => email && `${email}|${occasion}`).flatMap(
      withFittingNames,
    ),
  ];
  const groups = new Map<string, DuplicateGroup>();
  for (const contacts of found) {
    const key = contacts
      .map(({ id }) => id)
      .sort()
      .join();
    if (contacts.length > 1 && !groups.has(key)) groups.set(key, { key, contacts });
  }
  return [...groups.values()];
}
