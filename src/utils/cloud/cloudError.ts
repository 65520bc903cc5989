import { isRecord } from '../browser/storage.ts';

export type CloudError = { code: string; message: string; details?: unknown };

/**
 * One form for whatever a cloud call throws: the code without its service ("not-found"), the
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
