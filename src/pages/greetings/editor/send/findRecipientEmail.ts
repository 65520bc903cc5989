import type { SavedEvent } from '#rules/dateData.ts';
import { ownerName, readyRecipientEmail } from '#rules/messages/readyOccasion.ts';
import { isSameName } from '#rules/personName.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { getContacts } from '../../../../utils/people/contactLists.ts';
import { type Contact, events } from '../../../../utils/people/records.ts';

/** A saved person, or whom they were merged into. */
const findPerson = (people: readonly Contact[], contactId: string) =>
  people.find(({ id }) => id === contactId) ??
  people.find(({ mergedFromContactIds }) => mergedFromContactIds?.includes(contactId));

/** The only one with a name, also among dates that belong to nobody on People. */
function findNamed(people: readonly Contact[], dates: readonly SavedEvent[], recipient: string) {
  const [person, ...more] = people.filter(({ name }) => isSameName(name, recipient));
  const isOnly = !dates.some((date) => !date.contactId && isSameName(ownerName(date), recipient));
  return isOnly && more.length === 0 ? person : undefined;
}

/**
 * The address of the person or date that a greeting belongs to, else the one that it was sent to
 * before. Only if it belongs to nobody is the recipient looked up by name.
 */
export async function findRecipientEmail(uid: string, greeting: Greeting): Promise<string> {
  const { recipient = '', eventId, sentTo } = greeting;
  const people = await getContacts(uid).catch(() => []);
  const dates = await events.read(uid).catch(() => []);
  const date = dates.find(({ id }) => id === eventId);
  const contactId = date?.contactId ?? greeting.contactId;
  const person = contactId
    ? findPerson(people, contactId)
    : eventId
      ? undefined
      : findNamed(people, dates, recipient);
  return readyRecipientEmail(date ?? {}, person) || String(sentTo ?? '');
}
