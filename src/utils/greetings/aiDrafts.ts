import type { CallInput } from '#rules/cloudFunctions.ts';
import { logger } from '../browser/logger.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { reportError } from '../cloud/reportError.ts';
import { AI_DRAFT_UNAVAILABLE_MESSAGE, aiDraftErrorMessage, isRefusal } from './aiDraftError.ts';

export type AiDraftRequest = CallInput<'generateGreeting'>;

/** `template` is set where no AI service wrote the message. */
export type AiDraft = { success: true; message: string; template?: { style: string } };

export type AiDraftResult =
  | AiDraft
  /** `error` is a sentence for the user. */
  | { success: false; error: string; code?: string; details?: unknown };

/** A draft as it is saved. A template is in English, and has its own style or none. */
export const draftFields = ({ message, template }: AiDraft) => ({
  text: message,
  ...(template && { style: template.style, language: '' }),
});

/** Requests a draft and returns its text unchanged; never rejects. Callers get consent first. */
export async function generateGreetingDraft(request: AiDraftRequest): Promise<AiDraftResult> {
  if (navigator.onLine === false) {
    return { success: false, code: 'offline', error: aiDraftErrorMessage({ code: 'offline' }) };
  }
  const { occasion, recipient, style, additionalContext, language } = request;
  try {
    // Only the fields that the consent dialog names.
    const input = { occasion, recipient, style, additionalContext, ...(language && { language }) };
    const { success, message, template, error } = await callCloud('generateGreeting', input);
    if (success && message?.trim()) return { success, message, template };
    reportError(new Error(`generateGreeting reported failure: ${error || 'no message'}`), {
      flow: 'generate_greeting',
      step: 'generateGreeting',
      level: 'warning',
    });
    return { success: false, error: AI_DRAFT_UNAVAILABLE_MESSAGE };
  } catch (error) {
    const { code, details } = cloudError(error);
    if (!isRefusal(code)) logger.error('Error generating greeting via Backend:', error);
    return { success: false, code, details, error: aiDraftErrorMessage(error) };
  }
}
