import type { CallInput } from '#rules/cloudFunctions.ts';
import type { UserProfile } from '../account/userProfile.ts';
import { callCloud } from '../cloud/callCloud.ts';

/** Increase this to ask every user for consent again. */
const AI_CONSENT_VERSION = 1;

/** Whether the user has agreed to send data to the external AI service. */
export const hasAiConsent = (user: UserProfile | null): boolean =>
  user?.aiConsent?.granted === true && user.aiConsent.version === AI_CONSENT_VERSION;

export type AiDraftRequest = CallInput<'generateGreeting'>;

/** Requests a draft and returns the AI service's raw text. Throws if there is none. */
export async function generateGreetingDraft(request: AiDraftRequest): Promise<string> {
  const { success, message, error = 'no message' } = await callCloud('generateGreeting', request);
  if (success && message?.trim()) return message;
  throw new Error(`generateGreeting reported failure: ${error}`);
}
