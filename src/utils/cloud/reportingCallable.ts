import { type Functions, type HttpsCallableOptions, httpsCallable } from 'firebase/functions';
import { reportError } from './reportError.ts';

/** Wraps a cloud function so that its errors are reported, then rethrown. */
export function reportingCallable<Payload, Answer>(
  functions: Functions,
  name: string,
  flow: string,
  options?: HttpsCallableOptions,
) {
  const call = httpsCallable<Payload, Answer>(functions, name, options);
  return async (payload: Payload) => {
    try {
      return await call(payload);
    } catch (error) {
      reportError(error, { flow, step: name });
      throw error;
    }
  };
}
