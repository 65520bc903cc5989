import { cloudError } from './cloudError.ts';

export const SESSION_ENDED_MESSAGE = 'Your session ended. Log in again, then try once more.';

type Cause = { codes: string[]; message?: RegExp; says: string };

const offline: Cause = {
  codes: ['unavailable', 'network-request-failed'],
  message:
    /client is offline|failed to fetch(?! dynamic)|network ?error|network-request-failed|err_internet_disconnected|load failed|you appear to be offline/i,
  says: "You're offline. Reconnect to the internet and try again.",
};

/** The first match wins. */
const otherCauses: Cause[] = [
  {
    codes: [],
    message: /dynamically imported module|importing a module script/i,
    says: 'A part of Tivalune did not load. Try again, or copy what you typed and reload the page.',
  },
  {
    codes: ['unauthenticated', 'user-token-expired', 'id-token-expired'],
    message:
      /token.?expired|requires-recent-login|not authori[sz]ed|unauthenticated|(sign|log) in first/i,
    says: SESSION_ENDED_MESSAGE,
  },
  {
    codes: ['too-many-requests'],
    message: /too-many-requests|too many attempts/i,
    says: 'Too many tries in a short time. Wait a few minutes, then try again.',
  },
  {
    codes: ['deadline-exceeded'],
    message: /timed out|timeout|deadline/i,
    says: 'The connection is slow. Try again in a moment.',
  },
  {
    codes: ['permission-denied'],
    says: 'Tivalune could not confirm this account. Refresh the page; if it keeps happening, log out and back in.',
  },
  {
    codes: ['not-found'],
    says: 'It may have been deleted. Refresh the page to see the latest.',
  },
];

/** Matches messages unfit for users: error codes and the SDK's own wording. */
const technical =
  /^[a-z_]+$|^(functions|auth|firestore)\/|firebase|firestore|@ L\d+|false for '|missing or insufficient permissions|failed to get document|\(auth\//i;

const fits = ({ codes, message }: Cause, error: { code: string; message: string }) =>
  codes.includes(error.code) || (message?.test(error.message) ?? false);

/** Whether an error's message is a sentence that users can be shown. */
export const isReadable = (text: string) =>
  /\s/.test(text) && text.length <= 240 && !technical.test(text);

export function isOfflineError(error: unknown): boolean {
  return globalThis.navigator?.onLine === false || fits(offline, cloudError(error));
}

/**
 * Turns any error into a user-facing message: what failed (`failed`), and what to do next. An
 * error that already has a user-facing message keeps it.
 */
export function plainError(error: unknown, { failed = 'That did not go through.' } = {}): string {
  if (isOfflineError(error)) return `${failed} ${offline.says}`;
  const plain = cloudError(error);
  const cause = otherCauses.find((each) => fits(each, plain));
  if (cause) return `${failed} ${cause.says}`;
  if (isReadable(plain.message)) return plain.message;
  return `${failed} Our server had a problem. Try again in a moment.`;
}
