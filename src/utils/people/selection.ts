/*
 * Looks people up by ID in the user's contacts: readContact throws if the person is missing, while
 * selectPeople leaves them out.
 */
import { type Contact, contacts } from './records.ts';

const notFound = () =>
  new Error('This person was not found. They may have been deleted.', { cause: 'not-found' });

export async function readContact(userId: string, contactId: string): Promise<Contact> {
  const people = await contacts.read(userId);
  if (!contactId) throw new Error('Invalid contactId');
  // Status isn't checked, so people in the trash are found too; callers that need one status must
  // test it.
  const contact = people.find(({ id }) => id === contactId);
  if (!contact) throw notFound();
  return contact;
}

/**
 * Keeps the first of each value and drops empty ones: ['b', 'a', 'b', ''] gives ['b', 'a'].
 */
export const distinct = <T>(values: readonly T[]): T[] => [...new Set(values)].filter(Boolean);

/** The people with these IDs, in that order, skipping those who no longer exist. */
export async function selectPeople(
  userId: string,
  contactIds: readonly string[],
  status: Contact['status'] = 'active',
): Promise<Contact[]> {
  const people = new Map((await contacts.read(userId)).map((person) => [person.id, person]));
  return distinct(contactIds).flatMap((id) => {
    const person = people.get(id);
    return person?.status === status ? [person] : [];
  });
}
