import type { CallInput } from '#rules/cloudFunctions.ts';
import { callWithRetry } from '../cloud/callCloud.ts';
import { cloudError } from '../cloud/cloudError.ts';

/** The result of sending; pass `error` to `plainError`. */
export type SendResult =
  | { kind: 'sent'; isWaiting: boolean }
  /** The message for this occurrence was sent before, or is just being sent. */
  | { kind: 'duplicate' }
  /** The user's own e-mail address isn't verified. */
  | { kind: 'unverified' }
  | { kind: 'refused' | 'failed'; error: unknown };

/** E-mails a message to its recipient. */
export async function sendGreeting(request: CallInput<'sendGreetingEmail'>): Promise<SendResult> {
  try {
    const answer = await callWithRetry('sendGreetingEmail', request);
    const { success, error, isWaiting = false } = answer?.result ?? answer ?? {};
    return success === true ? { kind: 'sent', isWaiting } : { kind: 'refused', error };
  } catch (error) {
    const { code } = cloudError(error);
    if (code === 'already-exists') return { kind: 'duplicate' };
    if (code === 'failed-precondition') return { kind: 'unverified' };
    return { kind: 'failed', error };
  }
}
