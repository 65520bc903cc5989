import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { datesWrittenFor } from '#rules/messages/messageDate.ts';
import { readyRecipientEmail } from '#rules/messages/readyOccasion.ts';
import { isSameName } from '#rules/personName.ts';
import { isEmail } from '#rules/textForms.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { contacts, events } from '../../../../utils/people/records.ts';

/** The address of the person that a greeting was written for. */
async function emailOfRecord(uid: string, greeting: Greeting): Promise<string> {
  const dates = datesWrittenFor(greeting, await events.read(uid));
  return dates.map((date) => readyRecipientEmail(date)).find(Boolean) ?? '';
}

async function emailOfName(uid: string, recipient: string): Promise<string> {
  const emails = (await contacts.read(uid))
    .filter(({ status, name }) => status !== 'deleted' && isSameName(name, recipient))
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
  const { recipient, sentTo } = greeting;
  const known = await emailOfRecord(uid, greeting).catch(() => '');
  const named = known || (recipient && (await emailOfName(uid, recipient).catch(() => '')));
  return named || String(sentTo ?? '');
}
