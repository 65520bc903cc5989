import { isEmail } from '#rules/textForms.ts';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { sendRefusals, sendSaved } from './sendSaved.ts';

/** `problem` is empty for a message that was queued. */
export type BatchResult = { greeting: Greeting; to: string; problem: string };

/**
 * Greetings whose call failed, as they were then. The e-mail may have gone out all the same, so
 * the next batch repeats that send instead of starting a new one.
 */
const unconfirmed = new Map<string, Greeting>();

async function sendOne(listed: Greeting, to: string, sender: string): Promise<string> {
  if (!isEmail(to)) return 'Invalid email';
  const greeting = unconfirmed.get(listed.id) ?? listed;
  const result = await sendSaved(greeting, { to, sender, method: 'batch_email' });
  if (result.kind === 'failed') {
    unconfirmed.set(greeting.id, greeting);
    return plainError(result.error, { failed: 'Not sent.' });
  }
  unconfirmed.delete(greeting.id);
  if (result.kind === 'sent') return '';
  return 'error' in result ? String(result.error || 'Send failed') : sendRefusals[result.kind];
}

/** Sends the messages one after another; a failure never stops the rest. */
export async function sendBatch(messages: Omit<BatchResult, 'problem'>[], sender: string) {
  const results: BatchResult[] = [];
  for (const { greeting, to } of messages) {
    results.push({ greeting, to, problem: await sendOne(greeting, to, sender) });
  }
  return results;
}
