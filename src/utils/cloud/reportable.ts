/*
 * Sorts thrown values into those worth reporting and those that aren't, and turns them into errors
 * with a key for deduplication. There are two filters: `isUnreportable` is skipped for forced
 * reports, while `isIgnorableError` applies to them too. The functions accept anything, since any
 * value can be thrown.
 */
import { isRecord } from '#rules/untrusted.ts';

/** Errors that the web app recovers from, or that don't come from it. */
export const ignoredErrorPatterns = [
  /failed to fetch dynamically imported module/i,
  /importing a module script failed/i,
  /error loading dynamically imported module/i,
  /unable to preload css/i,
  /does not provide an export named/i,
  /expected a javascript/i,
  /is not a valid javascript mime type/i,
  /loading (css )?chunk \d+ failed/i,
  /resizeobserver loop/i,
  /Object Not Found Matching Id:\d+, MethodName:update, ParamCount:\d+/,
  /^Script error\.?$/,
  /AbortError/,
];

/** Error codes, without the service prefix, that don't indicate a bug. */
const expectedCodes = new Set([
  'network-request-failed',
  'unavailable',
  'cancelled',
  'timeout',
  'popup-blocked',
  'popup-closed-by-user',
  'cancelled-popup-request',
  'email-already-in-use',
  'invalid-credential',
  'invalid-email',
  'user-disabled',
  'user-not-found',
  'weak-password',
  'wrong-password',
  'too-many-requests',
  'requires-recent-login',
]);

/**
 * Keeps the service prefix, as in 'auth/wrong-password'. Without a code or type the result is an
 * empty string.
 */
export function errorCodeOf(thrown: unknown): string {
  return isRecord(thrown) ? String(thrown.code || thrown.type || '').trim() : '';
}

/**
 * Falls back to the message of a nested `reason`, then to an empty string, which none of the
 * ignored patterns match.
 */
function errorMessageOf(thrown: unknown): string {
  if (typeof thrown === 'string') return thrown;
  if (!isRecord(thrown)) return '';
  return String(thrown.message || (isRecord(thrown.reason) && thrown.reason.message) || '');
}

export function isIgnorableError(thrown: unknown): boolean {
  if (!thrown) return true;
  const message = errorMessageOf(thrown);
  return ignoredErrorPatterns.some((pattern) => pattern.test(message));
}

/** Whether a failure is expected: nothing failed, the device is offline or a person mistyped. */
export function isUnreportable(thrown: unknown): boolean {
  // Removes everything up to the last slash: 'functions/unavailable' becomes 'unavailable', and a
  // code without a slash stays whole.
  const code = errorCodeOf(thrown).replace(/^.*\//, '');
  return !thrown || expectedCodes.has(code) || navigator.onLine === false;
}

export function toError(thrown: unknown): Error {
  // The same object is returned, so its stack and extra fields survive.
  if (thrown instanceof Error) return thrown;
  if (isRecord(thrown) && typeof thrown.message === 'string') {
    // The code and name are carried over because `errorReportKey` reads both; empty ones add
    // nothing.
    const { message, code, name } = thrown;
    return Object.assign(new Error(message), code && { code }, name && { name });
  }
  return new Error(typeof thrown === 'string' ? thrown : `Non-Error value: ${asText(thrown)}`);
}

function asText(value: unknown): string {
  try {
    // `JSON.stringify` gives undefined for a function or a symbol, hence the fallback.
    return (JSON.stringify(value) ?? String(value)).slice(0, 200);
  } catch {
    // Reached when the value can't be serialised, for example because it contains itself or a
    // BigInt.
    return String(value);
  }
}

/** The key by which errors are deduplicated. */
export function errorReportKey(error: Error, flow = ''): string {
  // A TypeError 'x' without a code in the flow 'login' gives 'login|TypeError||x'.
  return [flow, error.name, errorCodeOf(error), error.message.slice(0, 200)].join('|');
}
