import {
  EmailAuthProvider,
  reauthenticateWithCredential,
  reauthenticateWithPopup,
  signOut,
  updateProfile as updateAuthProfile,
} from 'firebase/auth';
import { doc, getDoc } from 'firebase/firestore';
import { forgetDesktopLogin, isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { commitNow } from '../cloud/commitNow.ts';
import { plainError } from '../cloud/plainError.ts';
import { classifyDeletionError, secondsSince } from './accountDeletion.ts';
import { authSentence, SESSION_ENDED_MESSAGE } from './authSentences.ts';
import { googlePopupResolver } from './login/googlePopup.ts';
import { googleCredentialFromBrowser, googleProvider } from './login/googleSignIn.ts';
import { renamePublicProfile } from './publicProfile.ts';
import { expectSignOut } from './session.ts';
import { markAccountDeleted } from './sessionMarks.ts';
import { clearDesktopAccountData, resetDesktopLocalDatabase } from './signOut.ts';
import { redrawUser } from './useAuth.ts';

type Result = { success: true } | { success: false; error: string; code?: string };

const sessionEnded = { success: false, error: SESSION_ENDED_MESSAGE } as const;
const notDeleted = { failed: 'Your account was not deleted.' };

/** Changes the user's display name, also on their public profile. */
export async function updateProfile(newName: string): Promise<Result> {
  const user = auth.currentUser;
  if (!user) return sessionEnded;
  try {
    const userDocument = doc(db, 'users', user.uid);
    const stored = (await getDoc(userDocument)).data() ?? {};
    const name =
      newName.trim() || stored.displayName || stored.name || user.displayName || 'Tivalune User';
    await updateAuthProfile(user, { displayName: name });
    redrawUser();
    await commitNow((changes) => changes.update(userDocument, { name, displayName: name }));
    await renamePublicProfile(user.uid, name);
    return { success: true };
  } catch (error) {
    return { success: false, error: cloudError(error).message };
  }
}

/** Counted from the last authentication, not from page load. */
export async function secondsSinceSignIn(): Promise<number> {
  const token = await auth.currentUser?.getIdTokenResult().catch(() => undefined);
  return secondsSince(token?.authTime ?? '');
}

export async function confirmPassword(password: string): Promise<Result> {
  const user = auth.currentUser;
  if (!user?.email) return sessionEnded;
  const { email } = user;
  return confirm(() => {
    if (!password) throw Object.assign(new Error('No password'), { code: 'missing-password' });
    return reauthenticateWithCredential(user, EmailAuthProvider.credential(email, password));
  });
}

export async function confirmWithGoogle(): Promise<Result> {
  const user = auth.currentUser;
  if (!user) return sessionEnded;
  return confirm(async () =>
    isDesktopApp()
      ? reauthenticateWithCredential(user, await googleCredentialFromBrowser())
      : reauthenticateWithPopup(user, googleProvider({}), googlePopupResolver),
  );
}

async function confirm(reauthenticate: () => Promise<unknown>): Promise<Result> {
  try {
    await reauthenticate();
    return { success: true };
  } catch (error) {
    const { code } = cloudError(error);
    const sentence = authSentence('confirm', code) || plainError(error, notDeleted);
    return { success: false, error: sentence, code };
  }
}

type Deletion =
  { success: true } | { success: false; reason: 'recent-login' | 'other'; error: string };

/** Deletes the account and its data, then the copies on this device. */
export async function deleteAccount(): Promise<Deletion> {
  const uid = auth.currentUser?.uid;
  if (!uid) return { ...sessionEnded, reason: 'other' };
  try {
    await callCloud('deleteSelfAccount', {});
  } catch (error) {
    const reason = classifyDeletionError(error);
    logger.warn(`Delete account refused (${reason})`, error);
    const sentence =
      reason === 'recent-login'
        ? 'For your security, confirm it is you, then delete your account.'
        : plainError(error, notDeleted);
    return { success: false, reason, error: sentence };
  }
  markAccountDeleted();
  try {
    await clearDesktopAccountData(uid);
    expectSignOut();
    await signOut(auth);
    await clearDesktopAccountData(uid);
    forgetDesktopLogin();
    await resetDesktopLocalDatabase();
  } catch (error) {
    logger.error('Cleanup after account deletion failed:', error);
  }
  return { success: true };
}
