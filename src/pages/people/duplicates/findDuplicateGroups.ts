import { contactDateKey, contactNameKey } from '#rules/contactKeys.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import type { Contact } from '../../../utils/people/records.ts';

export type DuplicateGroup = { key: string; contacts: Contact[] };

/** Groups people who share a key, ignoring empty keys. */
function sharers(people: readonly Contact[], keyOf: (person: Contact) => string): DuplicateGroup[] {
  return [...groupBy(people, keyOf)].flatMap(([key, contacts]) =>
    key && contacts.length > 1 ? [{ key, contacts }] : [],
  );
}

/**
 * Likely duplicates: same name and date, or same e-mail address. Identical groups are listed once.
 */
export function findDuplicateGroups(people: readonly Contact[]): DuplicateGroup[] {
  const sameNames = sharers(people, ({ name }) => contactNameKey(name));
  const sameDays = sameNames.flatMap(({ key, contacts }) =>
    sharers(contacts, ({ eventDate }) => {
      const day = contactDateKey(eventDate);
      return day && `name-date:${key}|${day}`;
    }),
  );
  const sameEmails = sharers(people, ({ email }) =>
    email ? `email:${contactNameKey(email)}` : '',
  );
  const groups = new Map<string, DuplicateGroup>();
  for (const group of [...sameDays, ...sameEmails]) {
    const members = group.contacts
      .map(({ id }) => id)
      .sort()
      .join();
    if (!groups.has(members)) groups.set(members, group);
  }
  return [...groups.values()];
}
