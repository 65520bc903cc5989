import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { readyRecipientEmail, usableContact } from '#rules/messages/readyOccasion.ts';
import { isEmail, oneSpaced } from '#rules/textForms.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { contacts, events } from '../../../../utils/people/records.ts';

async function emailOfDate(uid: string, eventId: string): Promise<string> {
  const event = await events.get(uid, eventId);
  if (!event) return '';
  const contact = event.contactId ? await contacts.get(uid, event.contactId) : null;
  return readyRecipientEmail(event, usableContact(contact, uid));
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

/** The e-mail address of a greeting's date, else the only one saved under its recipient's name. */
export async function findRecipientEmail(uid: string, { eventId, recipient }: Greeting) {
  const ofDate = eventId && (await emailOfDate(uid, eventId).catch(() => ''));
  const name = comparable(recipient);
  return ofDate || (name && (await emailOfName(uid, name).catch(() => '')));
}
