import { asRequestError } from '../web/http.ts';

/** Each status with its gRPC code (for live channels) and its HTTP status. */
const codes = {
  INVALID_ARGUMENT: { code: 3, http: 400 },
  NOT_FOUND: { code: 5, http: 404 },
  ALREADY_EXISTS: { code: 6, http: 409 },
  PERMISSION_DENIED: { code: 7, http: 403 },
  FAILED_PRECONDITION: { code: 9, http: 400 },
  UNAVAILABLE: { code: 14, http: 503 },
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

export const invalid = (message: string) => new Failure('INVALID_ARGUMENT', message);

/**
 * After a storage error the SDK must keep its write and retry. Any other unexpected error is
 * reported as a bad request: the SDK would retry it for ever, and hold back all later writes.
 */
export function asFailure(error: unknown): Failure {
  if (error instanceof Failure) return error;
  const { status, message } = asRequestError(error);
  return status === 503 ? new Failure('UNAVAILABLE', message) : invalid(message);
}
