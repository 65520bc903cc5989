/*
 * Signs in with Google, through a popup on the web or through the system browser in the desktop
 * app, and returns the same kind of result as the e-mail log-in. Both ways end in a Firebase
 * sign-in, after which new users are tracked and set up. Errors from either way meet in one
 * `catch`, which picks the sentence by their code.
 */
import {
  GoogleAuthProvider,
  getAdditionalUserInfo,
  signInWithCredential,
  signInWithPopup,
  type User,
} from 'firebase/auth';
import { MINUTE } from '#rules/civilDate.ts';
import { type EventFields, track } from '../../analytics/track.ts';
import { getDesktopBridge, isDesktopApp } from '../../browser/environment.ts';
import { logger } from '../../browser/logger.ts';
import { auth } from '../../cloud/cloudClient.ts';
import { cloudError } from '../../cloud/cloudError.ts';
import { reportError } from '../../cloud/reportError.ts';
import { authSentence } from '../authSentences.ts';
import { setUpNewAccount } from '../newAccount.ts';
import type { SignInResult } from './emailSignIn.ts';
import { googlePopupResolver } from './googlePopup.ts';

type Options = { signup?: boolean; signupEventMeta?: EventFields };

/** Logs in with Google, or signs up where there is no account yet. */
export async function googleSignIn({
  signup = false,
  signupEventMeta = {},
}: Options = {}): Promise<SignInResult> {
  const desktop = isDesktopApp();
  const method = desktop ? 'google_desktop' : 'google';
  try {
    const signedIn = desktop
      ? await signInWithCredential(auth, await googleCredentialFromBrowser())
      : await signInWithPopup(auth, googleProvider(), googlePopupResolver);
    const { user } = signedIn;
    // The sign-in page in the browser created the account just before the Mac app signed in.
    const isNewUser =
      getAdditionalUserInfo(signedIn)?.isNewUser || (desktop && isFreshAccount(user));
    // The account decides this, not the `signup` option, which only selects the error sentence:
    // someone who signs up with an existing account is simply logged in.
    if (isNewUser) {
      track('signup_success', { ...signupEventMeta, method });
      await setUpNewAccount(user, user.displayName ?? '');
    }
    track(isNewUser ? 'sign_up' : 'login', { method });
    return { success: true, isNewUser };
  } catch (error) {
    const { code, message } = cloudError(error);
    logger.error('Google sign-in error:', message, { code });
    reportError(error, { flow: 'login', step: desktop ? method : 'google_popup' });
    const sentence = authSentence(signup ? 'googleSignup' : 'googleLogin', code);
    return { success: false, error: sentence, code };
  }
}

export function googleProvider(parameters: Record<string, string> = {}) {
  // Leaves out empty values, so callers can pass optional parameters without checking them.
  const given = Object.entries(parameters).filter(([, value]) => value);
  return new GoogleAuthProvider().setCustomParameters(Object.fromEntries(given));
}

/** The Mac app opens Google's sign-in page in the browser, which returns a token. */
export async function googleCredentialFromBrowser(purpose?: 'confirm') {
  // Without a bridge this is undefined, which leads to the "not configured" code below instead of
  // a TypeError.
  const browserSignIn = getDesktopBridge()?.googleAuth?.browserSignIn;
  const answer = browserSignIn
    ? await browserSignIn(purpose)
    : { ok: false as const, code: 'google/not-configured' };
  if (answer.ok && answer.idToken) return GoogleAuthProvider.credential(answer.idToken);
  // A successful answer that lacks a token also ends up here, as unavailable.
  const code = (!answer.ok && answer.code) || 'google/unavailable';
  throw Object.assign(new Error('Google sign-in did not finish.'), { code });
}

/** Whether this first sign-in also created the account. */
export function isFreshAccount({ metadata }: Pick<User, 'metadata'>): boolean {
  // A missing time parses to NaN. Every comparison with NaN is false, so the account then counts
  // as not fresh.
  const created = Date.parse(metadata.creationTime ?? '');
  const signedIn = Date.parse(metadata.lastSignInTime ?? '');
  // With creation at 10:00 and the last sign-in at 10:01, the account is fresh at 10:05 but no
  // longer at 10:10. An older account fails the first test as well, once its last sign-in is 5
  // minutes or more from its creation.
  return Math.abs(signedIn - created) < 5 * MINUTE && Date.now() - created < 10 * MINUTE;
}
