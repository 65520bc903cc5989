import { httpsCallable } from 'firebase/functions';
import type { CallAnswer, CallInput, FunctionName } from '#rules/cloudFunctions.ts';
import { functions } from './cloudClient.ts';
import { reportError } from './reportError.ts';

/** The calls whose failures go to the error reporter, with the flow they are filed under. */
const reportedCalls: { [Name in FunctionName]?: { flow: string; timeout?: number } } = {
  createContact: { flow: 'save_date' },
  createEvent: { flow: 'save_date' },
  ensureContactOccasion: { flow: 'save_date' },
  restoreContact: { flow: 'restore_contact' },
  sendPasswordResetEmail: { flow: 'password_reset' },
  generateGreeting: { flow: 'generate_greeting', timeout: 50_000 },
};

/** Calls a cloud function and returns its answer. A failure is rethrown unchanged. */
export async function callCloud<Name extends FunctionName>(name: Name, input: CallInput<Name>) {
  const { flow, timeout } = reportedCalls[name] ?? {};
  try {
    const call = httpsCallable<CallInput<Name>, CallAnswer<Name>>(functions, name, { timeout });
    return (await call(input)).data;
  } catch (error) {
    if (flow) reportError(error, { flow, step: name });
    throw error;
  }
}
