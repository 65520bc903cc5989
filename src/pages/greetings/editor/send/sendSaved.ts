import { track } from '../../../../utils/analytics/track.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { type SendResult, sendGreeting } from '../../../../utils/greetings/sendGreeting.ts';
import { emailSendStatus, longDateOf } from '../../../../utils/greetings/sendStatus.ts';

type Envelope = {
  /** The same for every try, so that only one e-mail goes out. */
  key: string;
  to: string;
  sender: string;
  method: 'email_delivery' | 'batch_email';
};

/** What became of the earlier send; empty if this is the first. */
export function repeatWarning(greeting: Greeting): string {
  const status = emailSendStatus(greeting);
  const to = greeting.sentTo ? ` to ${greeting.sentTo}` : '';
  const day = longDateOf(greeting.sentAt);
  if (!status) return '';
  return status === 'failed'
    ? `This couldn't be delivered${to}. Check the address, then send it again.`
    : `You already sent this${to}${day && ` on ${day}`}. Sending it again emails it a second time.`;
}

/** E-mails a saved greeting. */
export async function sendSaved(greeting: Greeting, envelope: Envelope): Promise<SendResult> {
  const { id, recipient = '', text = '', occasion = '' } = greeting;
  const status = emailSendStatus(greeting);
  const result = await sendGreeting({
    greetingId: id,
    recipientEmail: envelope.to,
    recipientName: recipient,
    greetingText: text,
    senderName: envelope.sender,
    occasion,
    idempotencyKey: envelope.key,
    isRepeat: status !== null && status !== 'failed',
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
