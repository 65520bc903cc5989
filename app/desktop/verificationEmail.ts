/*
 * Asks the backend to send a verification email and turns each outcome into a result with a code.
 * A malformed token, a failed request and an error answer all come back as `ok: false` instead of
 * an exception.
 */
import type { VerificationResult } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';

/**
 * Accepts 21 to 8191 characters in three parts separated by dots; the last part may be empty.
 */
const validIdToken = (token: unknown) =>
  typeof token === 'string' && /^(?=.{21,8191}$)[\w-]+\.[\w-]+\.[\w-]*$/.test(token);

/** Calls the cloud function from the main process, so that the request has no page origin. */
export async function sendVerificationEmailFromApp(
  idToken: unknown,
  functionsOrigin: string,
): Promise<VerificationResult> {
  if (!validIdToken(idToken)) return { ok: false, code: 'invalid-argument' };
  const response = await fetch(`${functionsOrigin}/sendAuthVerificationEmail`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${idToken}` },
    body: '{"data":{}}',
    redirect: 'error',
    signal: AbortSignal.timeout(20_000),
  }).catch(() => undefined);
  if (!response) return { ok: false, code: 'unavailable' };

  const body = recordOf(await response.json().catch(() => undefined));
  if (response.ok && 'result' in body) {
    const { throttled, retryAfterSeconds } = recordOf(body.result);
    // A missing, zero or non-numeric wait becomes undefined.
    const wait = Number(retryAfterSeconds) || undefined;
    return { ok: true, data: { throttled: throttled === true, retryAfterSeconds: wait } };
  }
  // A status such as `RESOURCE_EXHAUSTED` becomes `resource-exhausted`. A successful response
  // without `result` also ends here, as `unknown` if it names no status.
  const status = recordOf(body.error).status || (response.status >= 500 ? 'internal' : 'unknown');
  return { ok: false, code: String(status).toLowerCase().replaceAll('_', '-') };
}
