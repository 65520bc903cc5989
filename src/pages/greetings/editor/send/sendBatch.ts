import { isEmail } from '#rules/textForms.ts';
import { isUnanswered } from '../../../../utils/cloud/cloudError.ts';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { randomId } from '../../../../utils/randomId.ts';
import { sendRefusals, sendSaved } from './sendSaved.ts';

/** `problem` is empty for a message that was queued. */
export type BatchResult = { greeting: Greeting; to: string; problem: string };

/**
 * The keys of failed calls, by greeting ID. The e-mail may have gone out all the same, so the next
 * batch repeats that send instead of starting a new one.
 */
const unconfirmed = new Map<string, string>();

async function sendOne(greeting: Greeting, to: string, sender: string): Promise<string> {
  if (!isEmail(to)) return 'Invalid email';
  const key = unconfirmed.get(greeting.id) ?? randomId();
  const result = await sendSaved(greeting, { key, to, sender, method: 'batch_email' });
  if (result.kind === 'failed') {
    unconfirmed.set(greeting.id, key);
    const failed = isUnanswered(result.error) ? 'This may not have been sent.' : 'Not sent.';
    return plainError(result.error, { failed });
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
