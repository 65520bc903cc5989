import { contactDateKey, contactNameKey } from '#rules/contactKeys.ts';
import type { Contact } from '../../../utils/people/records.ts';

export type DuplicateGroup = { key: string; contacts: Contact[] };

/** Those who share a key with somebody. An empty key is none. */
function sharers(people: readonly Contact[], keyOf: (person: Contact) => string): DuplicateGroup[] {
  return [...Map.groupBy(people, keyOf)].flatMap(([key, contacts]) =>
    key && contacts.length > 1 ? [{ key, contacts }] : [],
  );
}

/**
 * People who look saved more than once: by name and date, or by email whatever the date. The same
 * people are one group.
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
