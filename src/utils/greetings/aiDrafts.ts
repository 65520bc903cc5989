import type { UserProfile } from '../account/userProfile.ts';
import { functions } from '../cloud/cloudClient.ts';
import { reportingCallable } from '../cloud/reportingCallable.ts';

/** Rises when the user has to be asked anew. */
const AI_CONSENT_VERSION = 1;

/** Whether the user lets an outside AI service have what it needs to write a message. */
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

/** Has a message written, as the AI service words it. Fails when there is none. */
export async function generateGreetingDraft(request: AiDraftRequest): Promise<string> {
  const { success, message, error = 'no message' } = (await generateGreeting(request)).data;
  if (success && message?.trim()) return message;
  throw new Error(`generateGreeting reported failure: ${error}`);
}
