import { storedText } from '../browser/storage.ts';

/** Set when a session ends unexpectedly; cleared once the log-in screen has shown the notice. */
export const sessionEnded = storedText('tivalune_session_ended', 'session');

/** Each tab says once that the account was deleted; the browser knows it until the next log-in. */
const deletedForTab = storedText('tivalune_account_deleted', 'session');
const deletedForBrowser = storedText('tivalune_account_deleted', 'local');

export const wasAccountDeleted = () => deletedForTab.get() === '1';
export const deletionWasShown = deletedForTab.remove;

export function markAccountDeleted() {
  deletedForTab.set('1');
  deletedForBrowser.set('1');
}

export function clearAccountDeleted() {
  deletedForTab.remove();
  deletedForBrowser.remove();
}

/** Keeps the reason for a session's end, which another tab may have caused. */
export function markSessionEnded() {
  if (deletedForBrowser.get()) deletedForTab.set('1');
  else sessionEnded.set('1');
}

let signingOut = false;

/** During a sign-out with its own destination, protected routes don't redirect to log-in. */
export const isSignOutInProgress = () => signingOut;
export function setSignOutInProgress(inProgress: boolean) {
  signingOut = inProgress;
}
