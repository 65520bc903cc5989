import { httpsCallable } from 'firebase/functions';
import { isRecord } from '../browser/storage.ts';
import { functions } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';

type GreetingRequest = {
  recipientEmail: string;
  recipientName: string;
  greetingText: string;
  senderName: string;
  occasion: string;
  /** A saved greeting, or a date with the idempotency key of its occurrence. */
  greetingId?: string;
  eventId?: string;
  idempotencyKey?: string;
};

/** The result of sending; pass `error` to `plainError`. */
export type SendResult =
  | { kind: 'sent' }
  /** The message for this occurrence was sent before, or is just being sent. */
  | { kind: 'duplicate' }
  /** The user's own e-mail address isn't verified. */
  | { kind: 'unverified' }
  | { kind: 'refused' | 'failed'; error: unknown };

const call = httpsCallable<GreetingRequest, unknown>(functions, 'sendGreetingEmail');

/** E-mails a message to its recipient. */
export async function sendGreeting(request: GreetingRequest): Promise<SendResult> {
  try {
    const { data } = await call(request);
    const answer = isRecord(data) && isRecord(data.result) ? data.result : data;
    if (!isRecord(answer)) return { kind: 'refused', error: undefined };
    return answer.success === true ? { kind: 'sent' } : { kind: 'refused', error: answer.error };
  } catch (error) {
    const { code, message } = cloudError(error);
    if (code.includes('already-exists') || /already being processed/i.test(message)) {
      return { kind: 'duplicate' };
    }
    if (/verify your email/i.test(message)) return { kind: 'unverified' };
    return { kind: 'failed', error };
  }
}
