import { isRecord } from '#rules/untrusted.ts';

export type CloudError = { code: string; message: string; details?: unknown };

/**
 * Normalises the error of a cloud call: the code without its service prefix ("not-found"), the
 * message without the HTTP status that the SDK appends ("Too small [400]").
 */
export function cloudError(error: unknown): CloudError {
  const { code, message, details } = isRecord(error) ? error : { message: error };
  return {
    code: String(code ?? '')
      .replace(/^(functions|auth|firestore)\//, '')
      .toLowerCase(),
    message: typeof message === 'string' ? message.replace(/ \[\d+\]$/, '').trim() : '',
    details,
  };
}

/**
 * Whether a call got no answer: the SDK then appends the status 0 to the message. It may have done
 * its work all the same.
 */
export const isUnanswered = (error: unknown) =>
  error instanceof Error && error.message.endsWith(' [0]');
