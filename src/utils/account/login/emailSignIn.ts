/*
 * Logs in or signs up with an e-mail address and password, and turns failures of those requests
 * into a result with a sentence for the user. `login` is guarded by the lockout, which it feeds on
 * failure and clears on success. `signup` leaves the creation to `createAccount`, which repeats
 * timed-out requests, and then sets up the account.
 */
import {
  createUserWithEmailAndPassword,
  signInWithEmailAndPassword,
  type User,
} from 'firebase/auth';
import { track } from '../../analytics/track.ts';
import { logger } from '../../browser/logger.ts';
import { auth } from '../../cloud/cloudClient.ts';
import { cloudError } from '../../cloud/cloudError.ts';
import { reportError } from '../../cloud/reportError.ts';
import { authSentence, LOCKED_OUT_MESSAGE } from '../authSentences.ts';
import { setUpNewAccount } from '../newAccount.ts';
import { needsEmailVerification } from '../userChecks.ts';
import { sendFirstVerificationMail, sendMissingVerificationMail } from '../verificationMail.ts';
import { clearLockout, countFailedLogin, isLockedOut } from './loginLockout.ts';

/** The result of signing in, with a message for the user on failure. */
export type SignInResult =
  | { success: true; isNewUser?: boolean; recovered?: boolean }
  | { success: false; error: string; code?: string };

export async function login(email: string, password: string): Promise<SignInResult> {
  if (isLockedOut()) return { success: false, error: LOCKED_OUT_MESSAGE };
  try {
    const { user } = await signInWithEmailAndPassword(auth, email, password);
    if (needsEmailVerification(user)) sendMissingVerificationMail(user);
  } catch (error) {
    const { code, message } = cloudError(error);
    logger.error('Login error:', message, { code });
    reportError(error, { flow: 'login', step: 'email_password' });
    // Any error caught here counts towards the lockout, whatever its code.
    countFailedLogin();
    return { success: false, error: authSentence('login', code), code };
  }
  clearLockout();
  track('login', { method: 'email' });
  return { success: true };
}

export async function signup(email: string, password: string, name = ''): Promise<SignInResult> {
  // Declared outside the `try` so that an error in the later set-up steps isn't presented as a
  // failed creation.
  let created: { user: User; recovered: boolean };
  try {
    created = await createAccount(email, password);
  } catch (error) {
    const { code, message } = cloudError(error);
    logger.error('Signup error:', message, { code });
    // An address that is already taken is an ordinary answer, so it is logged but not reported.
    if (code !== 'email-already-in-use') {
      reportError(error, { flow: 'signup', step: 'create_account' });
    }
    return { success: false, error: authSentence('signup', code), code: code || 'unknown' };
  }
  const { user, recovered } = created;
  sendFirstVerificationMail(user);
  track('sign_up', { method: 'email' });
  track('utm_conversion', { conversionType: 'signup' });
  await setUpNewAccount(user, name.trim());
  return { success: true, isNewUser: true, recovered };
}

/** The SDK times out after 30 seconds, although the account may exist by then. */
const sdkPatience = 29_000;
/**
 * At 30 seconds each, four timed-out tries take about two minutes.
 */
const mostTries = 4;

/** The e-mail address whose sign-up request got no response. */
let unanswered = '';

/**
 * Creates an account, or signs in to the one that an earlier, timed-out attempt created with the
 * same password.
 */
async function createAccount(email: string, password: string) {
  for (let tries = 1; ; tries++) {
    const started = Date.now();
    try {
      const { user } = await createUserWithEmailAndPassword(auth, email, password);
      unanswered = '';
      return { user, recovered: false };
    } catch (error) {
      const { code } = cloudError(error);
      // Say the first try times out but the account was created: the second then gets this code,
      // and signing in with the same password recovers the account. Without a timeout noted for
      // this address, the account counts as someone's existing one.
      if (code === 'email-already-in-use' && unanswered === email) {
        const found = await signInWithEmailAndPassword(auth, email, password).catch(() => {});
        // If the password doesn't fit, the user gets the original error about the address, not one
        // about logging in.
        if (!found) throw error;
        unanswered = '';
        return { user: found.user, recovered: true };
      }
      // A failure after 2 seconds has the same code but is no timeout, so it is thrown at once.
      const gaveUpWaiting =
        code === 'network-request-failed' && Date.now() - started >= sdkPatience;
      if (!gaveUpWaiting) throw error;
      // Noted before the last try gives up, so that a later call to `signup` can still recover the
      // account.
      unanswered = email;
      if (tries === mostTries) throw error;
    }
  }
}
