/*
 * Renames the user, confirms who they are and deletes their account, and returns failures as
 * sentences to show instead of throwing them. Both confirmations go through `confirm`, which words
 * the errors. Deletion is the delicate part, because the answer to the request can get lost: a
 * mark set before the request outlives a reload and tells the next attempt that the account may
 * already be gone. That mark is cleared only when the account is known to still exist.
 */
import {
  EmailAuthProvider,
  reauthenticateWithCredential,
  reauthenticateWithPopup,
  signOut,
  type User,
  updateProfile as updateAuthProfile,
} from 'firebase/auth';
import { doc, getDoc } from 'firebase/firestore';
import { forgetDesktopLogin, isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { commitNow } from '../cloud/commitNow.ts';
import { plainError, SESSION_ENDED_MESSAGE } from '../cloud/plainError.ts';
import { classifyDeletionError, secondsSince } from './accountDeletion.ts';
import { authSentence } from './authSentences.ts';
import { googlePopupResolver, withoutSignUp } from './login/googlePopup.ts';
import { googleCredentialFromBrowser, googleProvider } from './login/googleSignIn.ts';
import { renamePublicProfile } from './publicProfile.ts';
import { awaitDeletion } from './session.ts';
import { clearAccountDeleted, markAccountDeleted, wasAccountDeleted } from './sessionMarks.ts';
import { redrawUser } from './useAuth.ts';

type Result = { success: true } | { success: false; error: string; code?: string };

/**
 * `as const` keeps `success` as the literal false, so the object fits `Result` and, with a reason
 * added, `Deletion`.
 */
const sessionEnded = { success: false, error: SESSION_ENDED_MESSAGE } as const;
const stillThere = 'Your account was not deleted.';
const connectionLost =
  'We lost the connection, so your account may already be deleted. Reconnect, then try again.';

/** Changes the user's display name, also on their public profile. */
export async function updateProfile(newName: string): Promise<Result> {
  const user = auth.currentUser;
  if (!user) return sessionEnded;
  try {
    const userDocument = doc(db, 'users', user.uid);
    const stored = (await getDoc(userDocument)).data() ?? {};
    // An input of only spaces trims to an empty string and falls through to the first name that is
    // already known.
    const name =
      newName.trim() || stored.displayName || stored.name || user.displayName || 'Tivalune User';
    await updateAuthProfile(user, { displayName: name });
    // Firebase changes the user object in place and announces nothing, so components would go on
    // showing the old name.
    redrawUser();
    await commitNow((changes) => changes.update(userDocument, { name, displayName: name }));
    // Comes last, after the slower steps, and is awaited so that its failure is reported too.
    await renamePublicProfile(user.uid, name);
    return { success: true };
  } catch (error) {
    return { success: false, error: cloudError(error).message };
  }
}

/** Counted from the last authentication, not from page load. */
export async function secondsSinceSignIn(): Promise<number> {
  const token = await auth.currentUser?.getIdTokenResult().catch(() => undefined);
  // Without a user or a readable token the time does not parse, and `secondsSince` returns
  // infinity, which counts as too long ago.
  return secondsSince(token?.authTime ?? '');
}

export async function confirmPassword(password: string): Promise<Result> {
  const user = auth.currentUser;
  if (!user?.email) return sessionEnded;
  const { email } = user;
  return confirm(() => {
    // Thrown inside the callback so that `confirm` words it like an error from Firebase: 'Enter
    // your password.'
    if (!password) throw Object.assign(new Error('No password'), { code: 'missing-password' });
    return reauthenticateWithCredential(user, EmailAuthProvider.credential(email, password));
  });
}

/** `failed` is the first sentence of the error message. */
export async function confirmWithGoogle(failed?: string): Promise<Result> {
  const user = auth.currentUser;
  if (!user) return sessionEnded;
  // The hint merely suggests the account. If the user picks another one, Firebase answers with
  // 'user-mismatch'.
  const provider = googleProvider({ login_hint: user.email ?? '' });
  return confirm(
    async () =>
      isDesktopApp()
        ? reauthenticateWithCredential(user, await googleCredentialFromBrowser('confirm'))
        : withoutSignUp(() => reauthenticateWithPopup(user, provider, googlePopupResolver)),
    failed,
  );
}

async function confirm(
  reauthenticate: () => Promise<unknown>,
  failed = stillThere,
): Promise<Result> {
  try {
    await reauthenticate();
    return { success: true };
  } catch (error) {
    const { code } = cloudError(error);
    // The 'confirm' table has no default row, so an unlisted code gives an empty string and
    // `plainError` takes over, starting with `failed`.
    const sentence = authSentence('confirm', code) || plainError(error, { failed });
    return { success: false, error: sentence, code };
  }
}

type Deletion =
  { success: true } | { success: false; reason: 'recent-login' | 'other'; error: string };

/** Deletes the account and its data. The end of the session then removes this device's copies. */
export async function deleteAccount(user: User): Promise<Deletion> {
  // Somebody else may have logged in while the user confirmed who they are.
  if (auth.currentUser?.uid !== user.uid) return { ...sessionEnded, reason: 'other' };
  // An earlier request may have got through before its answer was lost.
  const isUnsure = wasAccountDeleted();
  // Being offline normally ends the attempt here. After an unsure one it goes on, so that the user
  // does not hear that the account still exists when it may not. The mark must be read before
  // `requestDeletion` sets it again.
  if (!navigator.onLine && !isUnsure) return notDeleted(undefined);
  const deletion = requestDeletion(user, isUnsure);
  // Gets the promise while it is still pending, before the sign-out below ends the session.
  awaitDeletion(deletion);
  const result = await deletion;
  // After a failure the user stays signed in and can confirm or try again.
  if (result.success) await signOut(auth);
  return result;
}

async function requestDeletion(user: User, isUnsure: boolean): Promise<Deletion> {
  // Before the answer, for whoever reloads the page instead of waiting, and for other tabs.
  markAccountDeleted();
  try {
    await callCloud('deleteSelfAccount', {});
  } catch (error) {
    // 'unauthenticated' after an unsure attempt is taken to mean that the account is gone; on a
    // first attempt it is a plain refusal. Other errors are settled by asking Firebase about the
    // user.
    const isGone = cloudError(error).code === 'unauthenticated' ? isUnsure : await hasGone(user);
    // The mark stays set here, so the next attempt starts as unsure.
    if (isGone === undefined) return { success: false, reason: 'other', error: connectionLost };
    if (!isGone) {
      clearAccountDeleted();
      return notDeleted(error);
    }
  }
  forgetDesktopLogin();
  return { success: true };
}

/** A deletion whose answer was lost may have been carried out. Undefined if nobody can tell. */
async function hasGone(user: User): Promise<boolean | undefined> {
  try {
    // Succeeds only while the account exists. An expired token is taken as proof of deletion;
    // other errors, such as a lost connection, prove nothing and give undefined.
    await user.reload();
    return false;
  } catch (error) {
    return cloudError(error).code === 'user-token-expired' || undefined;
  }
}

function notDeleted(cause: unknown): Deletion {
  const reason = classifyDeletionError(cause);
  logger.warn(`Delete account refused (${reason})`, cause);
  const sentence =
    reason === 'recent-login'
      ? 'For your security, confirm it is you, then delete your account.'
      : plainError(cause, { failed: stillThere });
  return { success: false, reason, error: sentence };
}
