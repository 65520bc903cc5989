import { hash, randomUUID } from 'node:crypto';
import { readdirSync } from 'node:fs';
import type { z } from 'zod';
import type { CallAnswer, CallInput, FunctionName } from '#rules/cloudFunctions.ts';
import { OccasionDateError } from '#rules/occasionDateRule.ts';
import { isRecord } from '#rules/untrusted.ts';
import { type Caller, hasAdminAddress } from './caller.ts';
import { Failure } from './documents/failure.ts';
import type { Services } from './services.ts';
import { asRequestError, type Fields, type Handler, readFields, sendJson } from './web/http.ts';

type Call<Data = Fields> = Services & { caller: Caller | undefined; data: Data };

/** In bytes: room for a date with long notes. */
const inputLimit = 256 * 1024;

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
  if (error instanceof Failure && error.status === 'INVALID_ARGUMENT') {
    return new CallError('invalid-argument', error.message);
  }
  const { status, message } = asRequestError(error);
  if (status < 500) return new CallError('invalid-argument', message);
  return new CallError(status === 503 ? 'unavailable' : 'internal', message);
}

/** Runs a validation rule of the web app's and rethrows its error as invalid-argument. */
export function checked<T>(check: () => T): T {
  try {
    return check();
  } catch (error) {
    if (!(error instanceof Error)) throw error;
    const details = error instanceof OccasionDateError ? error.details : undefined;
    throw new CallError('invalid-argument', error.message, details);
  }
}

/** Returns the caller, or rejects a signed-out call with unauthenticated. */
export function signedIn(caller: Caller | undefined): Caller {
  if (!caller) throw new CallError('unauthenticated', 'Log in to do this.');
  return caller;
}

/** Returns the caller, or rejects the call unless it is the administrator's. */
export function administratorOnly({ caller, adminEmail }: Pick<Call, 'caller' | 'adminEmail'>) {
  const user = signedIn(caller);
  if (hasAdminAddress(user, adminEmail)) return user;
  throw new CallError('permission-denied', 'Only the administrator may do this.');
}

/** The ID of a new document; calls that are repeated with the same key get the same one. */
export const newId = (owner: string, idempotencyKey: string = randomUUID()) =>
  hash('sha256', `${owner} ${idempotencyKey}`).slice(0, 32);

/** An object schema that validates every field of the function's input, except unknown ones. */
type InputSchema<Input> = z.ZodType & {
  shape: {
    [Field in keyof Input as unknown extends Input[Field] ? never : Field]-?: z.ZodType<
      unknown,
      Input[Field]
    >;
  };
};

function parseInput<Schema extends z.ZodType>(schema: Schema, data: Fields): z.output<Schema> {
  // The SDK sends `undefined` as null, so a null field counts as absent.
  const given = Object.entries(data).filter(([, value]) => value !== null);
  const parsed = schema.safeParse(Object.fromEntries(given), {
    error: ({ path = [] }) => `The field ${String(path[0])} is missing or not valid.`,
  });
  if (parsed.success) return parsed.data;
  throw new CallError('invalid-argument', parsed.error.issues[0]?.message ?? '');
}

/**
 * Defines a cloud function; the compiler checks schema and answer against the shared contract.
 * `run` gets validated input, and throws a `CallError` to tell the web app what is wrong.
 */
export function cloudFunction<
  Name extends FunctionName,
  Schema extends InputSchema<CallInput<Name>>,
>(
  functionName: Name,
  schema: Schema,
  run: (call: Call<z.output<Schema>>) => CallAnswer<Name> | Promise<CallAnswer<Name>>,
) {
  const validated = (call: Call) => run({ ...call, data: parseInput(schema, call.data) });
  return Object.assign(validated, { functionName });
}

type CloudFunction = ((call: Call) => unknown) & { functionName: string };

/** Every file in `functions/` exports one cloud function as its default. */
async function loadFunctions() {
  const folder = new URL('./functions/', import.meta.url);
  const files = readdirSync(folder).filter((file) => /^\w+\.ts$/.test(file));
  const modules: { default: CloudFunction }[] = await Promise.all(
    files.map((file) => import(new URL(file, folder).href)),
  );
  return new Map(modules.map(({ default: run }) => [run.functionName, run]));
}

/** Serves the SDK's function calls. Tests make one fail by throwing in `beforeCall`. */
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
      const { data } = await readFields(request, inputLimit);
      const caller = callerOf(request.headers.authorization);
      beforeCall?.(name);
      const result = await run({ ...services, caller, data: isRecord(data) ? data : {} });
      return sendJson(response, { result });
    } catch (error) {
      const { code, message, details } = asCallError(error);
      const status = code.toUpperCase().replaceAll('-', '_');
      return sendJson(response, { error: { status, message, details } }, statuses[code]);
    }
  };
}
