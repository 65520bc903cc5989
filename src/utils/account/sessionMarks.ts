import { storedText } from '../browser/storage.ts';

/** Set when a session ends unexpectedly; cleared once the log-in screen has shown the notice. */
export const sessionEnded = storedText('tivalune_session_ended', 'session');

const deleted = storedText('tivalune_account_deleted', 'session');
export const markAccountDeleted = () => deleted.set('1');
export const wasAccountDeleted = () => deleted.get() === '1';
export const clearAccountDeleted = deleted.remove;

let signingOut = false;

/** During a sign-out with its own destination, protected routes don't redirect to log-in. */
export const isSignOutInProgress = () => signingOut;
export function setSignOutInProgress(inProgress: boolean) {
  signingOut = inProgress;
}
