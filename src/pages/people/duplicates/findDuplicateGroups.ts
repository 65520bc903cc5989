import { samenessKeys } from '../../../../app/src/utils/contactKeys.ts';
import type { Contact } from '../../../utils/people/records.ts';

export type DuplicateGroup = { key: string; contacts: Contact[] };

/**
 * People who look saved more than once: by name and date, or by email whatever the date. The same
 * people are one group.
 */
export function findDuplicateGroups(people: readonly Contact[]): DuplicateGroup[] {
  const keyed = people.map((contact) => ({ contact, keys: samenessKeys(contact) }));
  const byNameAndDate = Map.groupBy(keyed, ({ keys: { name, day } }) =>
    name && day ? `name-date:${name}|${day}` : '',
  );
  const byEmail = Map.groupBy(keyed, ({ keys: { email } }) => email && `email:${email}`);
  const groups = new Map<string, DuplicateGroup>();
  for (const [key, members] of [...byNameAndDate, ...byEmail]) {
    if (!key || members.length < 2) continue;
    const contacts = members.map(({ contact }) => contact);
    const signature = contacts
      .map(({ id }) => id)
      .sort()
      .join();
    if (!groups.has(signature)) groups.set(signature, { key, contacts });
  }
  return [...groups.values()];
}
