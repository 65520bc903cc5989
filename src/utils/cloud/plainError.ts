import { CANNOT_SAVE_MESSAGE } from '#rules/cannotSave.ts';
import { cloudError, isUnanswered } from './cloudError.ts';

export const SESSION_ENDED_MESSAGE = 'Your session ended. Log in again, then try once more.';

type Cause = { codes: string[]; message?: RegExp; says: string };

const offline: Cause = {
  codes: ['unavailable', 'network-request-failed'],
  message:
    /client is offline|failed to fetch(?! dynamic)|network ?error|network-request-failed|err_internet_disconnected|load failed|you appear to be offline/i,
  says: "You're offline. Reconnect to the internet and try again.",
};

const slow: Cause = {
  codes: ['deadline-exceeded'],
  message: /timed out|timeout|deadline/i,
  says: 'The connection is slow. Try again in a moment.',
};

/** The first match wins. */
const causes: Cause[] = [
  // The SDKs have one code for this and for being offline.
  { codes: [], message: new RegExp(CANNOT_SAVE_MESSAGE), says: CANNOT_SAVE_MESSAGE },
  offline,
  {
    codes: [],
    message: /dynamically imported module|importing a module script|unable to preload css/i,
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
  slow,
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

function causeOf(error: unknown): Cause | undefined {
  if (globalThis.navigator?.onLine === false || isUnanswered(error)) return offline;
  const { code, message } = cloudError(error);
  return causes.find((cause) => cause.codes.includes(code) || cause.message?.test(message));
}

/** Whether an error's message is a sentence that users can be shown. */
export const isReadable = (text: string) =>
  /\s/.test(text) && text.length <= 240 && !technical.test(text);

export const isOfflineError = (error: unknown) => causeOf(error) === offline;

/**
 * Turns any error into a user-facing message: what failed (`failed`), and what to do next. An
 * error that already has a user-facing message keeps it.
 */
export function plainError(error: unknown, { failed = 'That did not go through.' } = {}): string {
  const cause = causeOf(error);
  // Without an answer, nobody knows whether it worked.
  if (isUnanswered(error) || cause === slow) {
    failed = failed.replace(/(was|were) not/, 'may not have been');
  }
  if (cause) return `${failed} ${cause.says}`;
  const { message } = cloudError(error);
  if (isReadable(message)) return message;
  return `${failed} Our server had a problem. Try again in a moment.`;
}
