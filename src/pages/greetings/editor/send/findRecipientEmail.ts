import { readyRecipientEmail } from '#rules/messages/readyOccasion.ts';
import { isSameName } from '#rules/personName.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { getContacts } from '../../../../utils/people/contactLists.ts';
import { type Contact, events } from '../../../../utils/people/records.ts';

/** A saved person, or whom they were merged into. */
const findPerson = (people: readonly Contact[], contactId: string) =>
  people.find(({ id }) => id === contactId) ??
  people.find(({ mergedFromContactIds }) => mergedFromContactIds?.includes(contactId));

function findNamed(people: readonly Contact[], recipient: string) {
  const [person, ...more] = people.filter(({ name }) => isSameName(name, recipient));
  return more.length === 0 ? person : undefined;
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
      : findNamed(people, recipient);
  return readyRecipientEmail(date ?? {}, person) || String(sentTo ?? '');
}
