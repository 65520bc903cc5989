/** Increase this to ask every user for consent again. */
export const AI_CONSENT_VERSION = 1;

/** The `details.reason` of the backend's refusal to write a draft without consent. */
export const AI_CONSENT_REQUIRED = 'ai-consent-required';

/** Whether a user's document allows sending data to the outside AI service. */
export function hasAiConsent(user: { aiConsent?: unknown } | null | undefined): boolean {
  const { granted, version } = Object(user?.aiConsent);
  return granted === true && version === AI_CONSENT_VERSION;
}
