import { contactNameKey, type SamenessKeys, samenessKeys } from '#rules/contactKeys.ts';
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
  /** Names that fit share a word, so most groups needn't be compared. */
  const byWord = new Map<string, Set<Contact[]>>();
  for (const person of people) {
    const words = contactNameKey(person.name).split(' ');
    const near = words.flatMap((word) => [...(byWord.get(word) ?? [])]);
    const own = near.find((group) => group.every(({ name }) => namesFit(name, person.name))) ?? [];
    if (own.length === 0) groups.push(own);
    own.push(person);
    for (const word of words) byWord.set(word, (byWord.get(word) ?? new Set()).add(own));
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
