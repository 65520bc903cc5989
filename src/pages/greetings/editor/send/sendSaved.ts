import { track } from '../../../../utils/analytics/track.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { type SendResult, sendGreeting } from '../../../../utils/greetings/sendGreeting.ts';

type Envelope = { to: string; sender: string; method: 'email_delivery' | 'batch_email' };

/**
 * E-mails a saved greeting. The key names the send that this one follows, so a retry with the same
 * copy of the greeting has the same key, and the backend sends one e-mail.
 */
export async function sendSaved(greeting: Greeting, envelope: Envelope): Promise<SendResult> {
  const { id, recipient = '', text = '', occasion = '', providerMessageId } = greeting;
  const result = await sendGreeting({
    greetingId: id,
    recipientEmail: envelope.to,
    recipientName: recipient,
    greetingText: text,
    senderName: envelope.sender,
    occasion,
    idempotencyKey: `greeting-${id}-${providerMessageId ?? 'first'}`,
  });
  if (result.kind === 'sent') track('greeting_sent', { method: envelope.method, occasion });
  return result;
}

/** Why a send was turned down, for the results that carry no error. */
export const sendRefusals = {
  duplicate:
    "This date's message was already sent, or is on its way. Nothing else was sent. Refresh the page in a minute to see it.",
  unverified: 'Verify your email address first. The link is in the email we sent you.',
};
