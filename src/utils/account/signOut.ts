/*
 * Ends the session and clears what the browser and the Mac app keep for the user. `logout` reports
 * failure as a result instead of throwing, and `logoutAndClearMac` wraps it with the Mac clean-up
 * and the flag that holds back redirects.
 */
import { signOut } from 'firebase/auth';
import { logger } from '../browser/logger.ts';
import { auth } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { clearPendingFirstDate } from '../firstDate/pendingFirstDate.ts';
import { forgetUnsavedMessages } from '../greetings/saveTypedMessages.ts';
import { clearReturnPath } from './login/returnPath.ts';
import { clearDesktopAccountData, removeMacCopy } from './macCopy.ts';
import { expectSignOut } from './session.ts';
import { setSignOutInProgress } from './sessionMarks.ts';

type SignOutResult = { success: true } | { success: false; error: string };

export async function logout(): Promise<SignOutResult> {
  try {
    // Must precede `signOut`, because the auth listener in `session.ts` reads this mark when the
    // user becomes null.
    expectSignOut();
    await signOut(auth);
    clearReturnPath();
    clearPendingFirstDate();
    forgetUnsavedMessages();
    return { success: true };
  } catch (error) {
    // Otherwise a later, unexpected end of the session would pass as intended.
    expectSignOut(false);
    logger.error('Logout error:', error);
    return { success: false, error: cloudError(error).message };
  }
}

const guardedScreensLeaveWithin = 5000;

/** Logs out, removes the account's dates and reminders from this Mac, then calls `goOn`. */
export async function logoutAndClearMac(goOn?: () => void): Promise<SignOutResult> {
  await clearDesktopAccountData();
  let success = false;
  try {
    setSignOutInProgress(Boolean(goOn));
    const result = await logout();
    success = result.success;
    // Runs after a failed log-out too; it comes before the clean-up, which may reload the page.
    goOn?.();
    // Clears again: the signed-in app may have synced a last change in the meantime.
    if (success) await removeMacCopy();
    return result;
  } finally {
    // The flag outlasts a successful log-out by five seconds, while guarded screens are still
    // leaving; after a failure it drops at the next timer turn.
    setTimeout(setSignOutInProgress, success ? guardedScreensLeaveWithin : 0, false);
  }
}
