/*
 * Takes a message from the contact form, stores it and mails it to support. Validation comes
 * first, then the check for a repeated message, then the limits per inbox and for all senders
 * together; only after these is anything written. The record, the mail and the counting of tries
 * are handed to `mail.send` together.
 */
import { z } from 'zod';
import { HOUR } from '#rules/civilDate.ts';
import {
  CONTACT_SENDS_PER_HOUR,
  contactFormProblem,
  contactLimitText,
  INVALID_EMAIL_TEXT,
} from '#rules/contactMessage.ts';
import { oneSpaced } from '#rules/textForms.ts';
import { settings } from '../../src/config/settings.ts';
import { inboxOf, isAddress } from '../accounts/address.ts';
import { CallError, cloudFunction, newId } from '../callable.ts';

/** Anybody can make up sender addresses, so all of them together have a limit too. */
const fromAnybody = { what: 'contact', mostInAnHour: 50 };

const input = z.object({
  name: z.string(),
  email: z.string().refine(isAddress, INVALID_EMAIL_TEXT),
  subject: z.string(),
  message: z.string(),
  recaptchaToken: z.string().nullish(),
  idempotencyKey: z.string().optional(),
});

/** Open to anyone. The record names no account, so it outlives one. */
export default cloudFunction('submitPublicContact', input, (call) => {
  const { data, accounts, documents, mail, clock } = call;
  const problem = contactFormProblem(data);
  if (problem) throw new CallError('invalid-argument', problem);
  // The id is built from the address and the key, so a repeat with both the same finds the stored
  // record. It is answered before the limits, which could otherwise refuse the retry of a message
  // already taken.
  const record = `contactMessages/${newId(data.email, data.idempotencyKey)}`;
  if (documents.get(record)) return { sent: true };

  const limited = `contact from ${inboxOf(data.email)}`;
  // Counts back from the latest try; undefined when there are fewer than the limit, which means
  // there is room.
  const oldest = accounts.tries.within(limited, HOUR).at(-CONTACT_SENDS_PER_HOUR);
  if (oldest !== undefined) {
    throw new CallError('resource-exhausted', contactLimitText(oldest + HOUR - clock()));
  }
  if (accounts.tries.within(fromAnybody.what, HOUR).length >= fromAnybody.mostInAnHour) {
    const busy = `We can't take more messages right now. Please write to ${settings.supportEmail}.`;
    throw new CallError('resource-exhausted', busy);
  }
  function alongside() {
    for (const what of [limited, fromAnybody.what]) accounts.tries.add(what);
  }

  const { email } = data;
  // Name and subject are put on one line because they go into the mail's `From:` line and its
  // subject; the message keeps its inner line breaks.
  const name = oneSpaced(data.name);
  const subject = oneSpaced(data.subject);
  const message = data.message.trim();
  const changes = documents.batch();
  changes.set(record, {
    name,
    email,
    subject,
    message,
    createdAt: new Date(clock()),
  });
  mail.send(
    {
      to: settings.supportEmail,
      replyTo: email,
      subject: `Contact form: ${subject}`,
      text: `From: ${name} <${email}>\n\n${message}\n`,
      html: '',
    },
    { log: null, changes, alongside },
  );
  return { sent: true };
});
