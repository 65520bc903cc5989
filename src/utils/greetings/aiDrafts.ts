import type { UserProfile } from '../account/userProfile.ts';
import { functions } from '../cloud/cloudClient.ts';
import { reportingCallable } from '../cloud/reportingCallable.ts';

/** Increase this to ask every user for consent again. */
const AI_CONSENT_VERSION = 1;

/** Whether the user has agreed to send data to the external AI service. */
export const hasAiConsent = (user: UserProfile | null): boolean =>
  user?.aiConsent?.granted === true && user.aiConsent.version === AI_CONSENT_VERSION;

export type AiDraftRequest = {
  occasion: string;
  recipient: string;
  style: string;
  additionalContext: string;
};

const generateGreeting = reportingCallable<
  AiDraftRequest,
  { success?: boolean; message?: string; error?: string }
>(functions, 'generateGreeting', 'generate_greeting', { timeout: 50_000 });

/** Requests a draft and returns the AI service's raw text. Throws if there is none. */
export async function generateGreetingDraft(request: AiDraftRequest): Promise<string> {
  const { success, message, error = 'no message' } = (await generateGreeting(request)).data;
  if (success && message?.trim()) return message;
  throw new Error(`generateGreeting reported failure: ${error}`);
}
