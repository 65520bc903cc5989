import { storedText } from '../browser/storage.ts';

/** Set when a session ended by itself, until the log-in screen says so. */
export const sessionEnded = storedText('tivalune_session_ended', 'session');

const deleted = storedText('tivalune_account_deleted', 'session');
export const markAccountDeleted = () => deleted.set('1');
export const wasAccountDeleted = () => deleted.get() === '1';
export const clearAccountDeleted = deleted.remove;

let signingOut = false;

/** While a sign-out that leads somewhere is under way, guarded screens send nobody to log in. */
export const isSignOutInProgress = () => signingOut;
export function setSignOutInProgress(inProgress: boolean) {
  signingOut = inProgress;
}
