import { signOut } from 'firebase/auth';
import { clearIndexedDbPersistence, terminate } from 'firebase/firestore';
import { getDesktopBridge, isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { clearPendingFirstDate } from '../firstDate/pendingFirstDate.ts';
import { clearReturnPath } from './login/returnPath.ts';
import { expectSignOut } from './session.ts';
import { setSignOutInProgress } from './sessionMarks.ts';

type SignOutResult = { success: true } | { success: false; error: string };

export async function logout(): Promise<SignOutResult> {
  try {
    expectSignOut();
    await signOut(auth);
    clearReturnPath();
    clearPendingFirstDate();
    return { success: true };
  } catch (error) {
    expectSignOut(false);
    logger.error('Logout error:', error);
    return { success: false, error: cloudError(error).message };
  }
}

const guardedScreensLeaveWithin = 5000;

/** Logs out, removes the account's dates and reminders from this Mac, then calls `goOn`. */
export async function logoutAndClearMac(goOn?: () => void): Promise<SignOutResult> {
  const uid = auth.currentUser?.uid;
  await clearDesktopAccountData(uid);
  let success = false;
  try {
    setSignOutInProgress(Boolean(goOn));
    const result = await logout();
    success = result.success;
    // Clear again: the signed-in app may have synced a last change in the meantime.
    if (success) await clearDesktopAccountData(uid);
    goOn?.();
    if (success) await resetDesktopLocalDatabase();
    return result;
  } finally {
    setTimeout(setSignOutInProgress, success ? guardedScreensLeaveWithin : 0, false);
  }
}

/** Ignores failures, which must not block signing out. */
export async function clearDesktopAccountData(uid?: string) {
  if (!uid || !isDesktopApp()) return;
  const bridge = getDesktopBridge();
  await bridge?.macReminders?.clear?.(uid).catch(() => {});
  await bridge?.desktop?.clearOccasions?.().catch(() => {});
}

/** Clears the Mac app's offline document cache and reloads the web app. */
export async function resetDesktopLocalDatabase(): Promise<boolean> {
  if (!isDesktopApp()) return false;
  try {
    await terminate(db);
  } catch {
    return false;
  }
  await clearIndexedDbPersistence(db).catch(() => {});
  // A deleted database can stay readable in Chromium's files, which only the main process removes.
  await getDesktopBridge()
    ?.desktop?.eraseCache?.()
    .catch(() => {});
  window.location.reload();
  return true;
}
