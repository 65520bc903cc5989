import { httpsCallable } from 'firebase/functions';
import type { CallAnswer, CallInput, FunctionName } from '#rules/cloudFunctions.ts';
import { randomId } from '../randomId.ts';
import { auth, functions } from './cloudClient.ts';
import { isUnanswered } from './cloudError.ts';
import { reportError } from './reportError.ts';
import { untilSent } from './unsentChanges.ts';

/** The calls whose failures go to the error reporter, with the flow they are filed under. */
const reportedCalls: { [Name in FunctionName]?: { flow: string; timeout?: number } } = {
  createContact: { flow: 'save_date' },
  createEvent: { flow: 'save_date' },
  ensureContactOccasion: { flow: 'save_date' },
  restoreContact: { flow: 'restore_contact' },
  restoreContacts: { flow: 'restore_contact' },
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

/** The functions whose input has a key, by which the backend recognizes a repeated call. */
type Creating = {
  [Name in FunctionName]: 'idempotencyKey' extends keyof CallInput<Name> ? Name : never;
}[FunctionName];

/** The record that a form creates. After an earlier try it may exist, as the form was then. */
export type Creation = {
  idempotencyKey: string;
  /** What the form held at each try, the latest last. */
  tries: readonly object[];
};

/** The keys of failed calls. They may have succeeded all the same, if only the answer was lost. */
const unconfirmed = new Map<string, string>();

/**
 * Calls a function that recognizes a repeated call, and repeats the call once if its answer was lost,
 * unless somebody else has logged in.
 */
export async function callWithRetry<Name extends FunctionName>(name: Name, input: CallInput<Name>) {
  const uid = auth.currentUser?.uid;
  const call = () => untilSent(callCloud(name, input));
  return call().catch((error) => {
    if (isUnanswered(error) && auth.currentUser?.uid === uid) return call();
    throw error;
  });
}

/**
 * Calls a function that creates something. When the user tries again, the backend recognizes the key
 * and creates nothing twice. `extras` may differ between tries.
 */
export async function createOnce<Name extends Creating>(
  name: Name,
  input: CallInput<Name>,
  { extras, creation }: { extras?: Partial<CallInput<Name>>; creation?: Creation } = {},
) {
  const request = JSON.stringify([name, input]);
  const idempotencyKey = creation?.idempotencyKey ?? unconfirmed.get(request) ?? randomId();
  unconfirmed.set(request, idempotencyKey);
  const answer = await callWithRetry(name, { ...input, ...extras, idempotencyKey });
  unconfirmed.delete(request);
  return answer;
}
