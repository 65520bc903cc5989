import type { ErrorEvent } from '@sentry/browser';

const email = /[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,}/gi;
const secretParameter =
  /([?&#](?:email|token|id_token|access_token|state|key|code|oobCode|apiKey|password|auth|session_id|client_secret|returnTo)=)[^&#\s]*/gi;
const longNumber = /\b\d{12,19}\b/g;
const personalKey = /^(e-?mail|password|phone|token|idToken|address)$/i;
const deepest = 6;

export function scrubText(text: string): string {
  return text
    .replace(email, '[email]')
    .replace(secretParameter, '$1[redacted]')
    .replace(longNumber, '[number]');
}

/** Redacts e-mail addresses, secrets and long numbers in all strings of a value. */
export function scrubDeep<T>(value: T, depth?: number): T;
export function scrubDeep(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return scrubText(value);
  if (typeof value !== 'object' || value === null || depth > deepest) return value;
  if (Array.isArray(value)) return value.map((each) => scrubDeep(each, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([key, each]) => [
      key,
      personalKey.test(key) ? '[redacted]' : scrubDeep(each, depth + 1),
    ]),
  );
}

/** Makes a report safe to send: of the user only the ID remains. */
export function scrubEvent(event: ErrorEvent, userId?: string): ErrorEvent {
  // The SDK's processing metadata is never sent, and must stay intact.
  const { sdkProcessingMetadata, request, ...sent } = event;
  return {
    ...scrubDeep(sent),
    ...(request && {
      request: scrubDeep({ url: request.url, query_string: request.query_string }),
    }),
    user: userId ? { id: userId } : undefined,
    sdkProcessingMetadata,
  };
}
