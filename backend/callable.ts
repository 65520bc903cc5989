import { readdirSync } from 'node:fs';
import type { Caller } from './caller.ts';
import type { Services } from './services.ts';
import {
  type Fields,
  type Handler,
  isFields,
  RequestError,
  readFields,
  sendJson,
} from './web/http.ts';

type Call = Services & { caller: Caller | undefined; data: Fields };

/** Answers a call of the page; a `CallError` tells the page what is wrong. */
export type CloudFunction = (call: Call) => unknown;

const statuses = {
  'invalid-argument': 400,
  'failed-precondition': 400,
  'out-of-range': 400,
  unauthenticated: 401,
  'permission-denied': 403,
  'not-found': 404,
  'already-exists': 409,
  aborted: 409,
  'resource-exhausted': 429,
  internal: 500,
  unavailable: 503,
  'deadline-exceeded': 504,
};
export type CallErrorCode = keyof typeof statuses;

export const isCallErrorCode = (code: unknown): code is CallErrorCode =>
  typeof code === 'string' && Object.hasOwn(statuses, code);

export class CallError extends Error {
  readonly code: CallErrorCode;
  readonly details: unknown;
  constructor(code: CallErrorCode, message: string, details?: unknown) {
    super(message);
    this.code = code;
    this.details = details;
  }
}

function asCallError(error: unknown): CallError {
  if (error instanceof CallError) return error;
  if (error instanceof RequestError) return new CallError('invalid-argument', error.message);
  console.error(error);
  return new CallError('internal', 'INTERNAL');
}

/** The caller, for functions that are there for signed-in people only. */
export function signedIn(caller: Caller | undefined): Caller {
  if (!caller) throw new CallError('unauthenticated', 'Log in to do this.');
  return caller;
}

/** Every file in `functions/` is a cloud function and bears its name. */
async function loadFunctions() {
  const folder = new URL('./functions/', import.meta.url);
  const files = readdirSync(folder).filter((file) => /^\w+\.ts$/.test(file));
  const load = async (file: string): Promise<[string, CloudFunction]> => {
    const module: { default: CloudFunction } = await import(new URL(file, folder).href);
    return [file.slice(0, -3), module.default];
  };
  return new Map(await Promise.all(files.map(load)));
}

/** Answers the SDK's calls; `beforeCall` may throw in a function's place. */
export async function serveFunctions(
  services: Services,
  beforeCall?: (name: string) => void,
): Promise<Handler> {
  const functions = await loadFunctions();

  function callerOf(authorization: string | undefined) {
    if (!authorization) return;
    const caller = services.accounts.sessions.callerOf(authorization.replace(/^Bearer /, ''));
    if (!caller) throw new CallError('unauthenticated', 'Your session ended. Log in again.');
    return caller;
  }

  return async (request, response, url) => {
    const name = url.pathname.match(/^\/[\w-]+\/us-central1\/(\w+)$/)?.[1];
    if (!name || request.method !== 'POST') return false;
    try {
      const run = functions.get(name);
      if (!run) throw new CallError('not-found', `There is no function ${name}.`);
      const { data } = await readFields(request);
      const caller = callerOf(request.headers.authorization);
      beforeCall?.(name);
      const result = await run({ ...services, caller, data: isFields(data) ? data : {} });
      return sendJson(response, { result: result ?? null });
    } catch (error) {
      const { code, message, details } = asCallError(error);
      const status = code.toUpperCase().replaceAll('-', '_');
      return sendJson(response, { error: { status, message, details } }, statuses[code]);
    }
  };
}
