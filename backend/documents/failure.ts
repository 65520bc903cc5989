import { RequestError } from '../web/http.ts';

/** Each status with its gRPC code (for live channels) and its HTTP status. */
const codes = {
  INVALID_ARGUMENT: { code: 3, http: 400 },
  NOT_FOUND: { code: 5, http: 404 },
  ALREADY_EXISTS: { code: 6, http: 409 },
  PERMISSION_DENIED: { code: 7, http: 403 },
  FAILED_PRECONDITION: { code: 9, http: 400 },
  UNAUTHENTICATED: { code: 16, http: 401 },
};

/** An error that is reported to the SDK with its status. */
export class Failure extends Error {
  readonly status: keyof typeof codes;

  constructor(status: keyof typeof codes, message: string) {
    super(message);
    this.status = status;
  }

  get code() {
    return codes[this.status].code;
  }

  get http() {
    return codes[this.status].http;
  }
}

export const denied = () =>
  new Failure('PERMISSION_DENIED', 'Missing or insufficient permissions.');

/**
 * Unexpected errors are reported as bad requests: the SDK would retry an internal error for ever.
 */
export function asFailure(error: unknown): Failure {
  if (error instanceof Failure) return error;
  if (error instanceof RequestError) return new Failure('INVALID_ARGUMENT', error.message);
  console.error(error);
  return new Failure('INVALID_ARGUMENT', 'The request could not be understood.');
}
