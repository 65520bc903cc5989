/*
 * Restores one of the caller's own contacts through the same `restorePeople` that serves bulk
 * restores. Where a bulk restore returns its result as it is, this one turns a duplicate into an
 * error that names the matching person.
 */
import { z } from 'zod';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { checkedPerson, findCopy } from '../people.ts';
import { restorePeople } from '../restorePeople.ts';

const input = z.object({ contactId: z.string() });

/** Brings a person back from the trash, with their date and its reminder. */
export default cloudFunction('restoreContact', input, ({ caller, data, ...services }) => {
  const { uid: userId } = signedIn(caller);
  const { contactId } = data;
  const contact = services.documents.get(`contacts/${contactId}`);
  if (contact?.userId !== userId) throw new CallError('not-found', 'There is no such person.');
  // A repeated call ends here, so it succeeds without restoring twice.
  if (contact.status !== 'deleted') return { alreadyActive: true };
  const { duplicateIds } = restorePeople(services, userId, [contactId]);
  if (duplicateIds.length > 0) {
    const found = findCopy(services.documents, userId, checkedPerson(contact));
    const why = `${found?.name} has the same date, and the same name, email or phone`;
    throw new CallError('already-exists', `A matching active contact already exists: ${why}.`);
  }
  return { alreadyActive: false };
});
