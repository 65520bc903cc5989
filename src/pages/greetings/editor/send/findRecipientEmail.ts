import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { readyRecipientEmail, usableContact } from '#rules/messages/readyOccasion.ts';
import { isEmail, oneSpaced } from '#rules/textForms.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { contacts, events } from '../../../../utils/people/records.ts';

/** The address of the person that a greeting is for, or of its date. */
async function emailOfRecord(uid: string, { eventId, contactId }: Greeting): Promise<string> {
  const event = eventId ? await events.get(uid, eventId) : null;
  const personId = contactId ?? event?.contactId;
  const contact = personId ? await contacts.get(uid, personId) : null;
  return readyRecipientEmail(event ?? {}, usableContact(contact, uid));
}

const comparable = (name: unknown) => oneSpaced(name).toLowerCase();

async function emailOfName(uid: string, recipient: string): Promise<string> {
  const emails = (await contacts.read(uid))
    .filter(({ status, name }) => status !== 'deleted' && comparable(name) === recipient)
    .map(({ email }) => normalizeContactEmail(email))
    .filter(isEmail);
  const [email = '', ...others] = new Set(emails);
  return others.length === 0 ? email : '';
}

/**
 * A greeting's address by its person or date, else the only one saved under its recipient's name.
 * Where it was sent before comes last, as the person may have another address by now.
 */
export async function findRecipientEmail(uid: string, greeting: Greeting) {
  const known = await emailOfRecord(uid, greeting).catch(() => '');
  const name = comparable(greeting.recipient);
  const named = known || (name && (await emailOfName(uid, name).catch(() => '')));
  return named || String(greeting.sentTo ?? '');
}
