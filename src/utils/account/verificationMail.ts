import { sendEmailVerification, type User } from 'firebase/auth';
import { collection, getDocsFromServer, limit, query, where } from 'firebase/firestore';
import type { CallAnswer, CallInput } from '#rules/cloudFunctions.ts';
import { nextTryText } from '#rules/nextTry.ts';
import { scoreTokenFor } from '../analytics/scoreToken.ts';
import { getDesktopBridge } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { storedText } from '../browser/storage.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { plainError, SESSION_ENDED_MESSAGE } from '../cloud/plainError.ts';
import { reportError } from '../cloud/reportError.ts';

type Payload = CallInput<'sendAuthVerificationEmail'>;
type Answer = Partial<CallAnswer<'sendAuthVerificationEmail'>>;

const signupWarning = storedText('tivalune_signup_verification_warning', 'session');
/** The warning that this page shows. Another banner can replace the first one at once. */
let shownWarning: string | null = null;
/** The uid of an account that no verification e-mail has been sent to yet. */
const unsent = storedText('tivalune_verification_unsent', 'local');
let firstMail = Promise.resolve();

/** Asks the backend to send the verification e-mail. */
async function requestVerificationMail(user: User, payload: Payload): Promise<Answer> {
  const send = getDesktopBridge()?.desktop?.sendVerificationEmail;
  if (!send) return (await callCloud('sendAuthVerificationEmail', payload)) ?? {};
  const answer = await send(await user.getIdToken());
  if (answer.ok) return answer.data;
  throw Object.assign(new Error('Verification email request failed'), { code: answer.code });
}

/** Sends the verification e-mail, falling back to the authentication service's own. */
async function sendVerificationMail(user: User, payload: Payload = {}): Promise<Answer> {
  const answer = await requestVerificationMail(user, payload).catch(async (error) => {
    logger.warn('The verification email takes the other way:', error);
    await sendEmailVerification(user);
    return {};
  });
  unsent.remove();
  return answer;
}

/** Sends a new account's verification e-mail. The dashboard reports a failure. */
export function sendFirstVerificationMail(user: User) {
  firstMail = tryFirstMail(user);
}

/**
 * Sends the e-mail to an account that never got one. The answer to its sign-up was lost, so that the
 * user could only log in.
 */
export function sendMissingVerificationMail(user: User) {
  firstMail = hasVerificationMail(user.uid).then((has) => (has ? undefined : tryFirstMail(user)));
}

async function hasVerificationMail(uid: string) {
  const own = [where('userId', '==', uid), where('type', '==', 'verification')];
  try {
    const sent = query(collection(db, 'emailLogs'), ...own, limit(1));
    return !(await getDocsFromServer(sent)).empty;
  } catch (error) {
    logger.warn('Whether a verification email was sent is unknown:', error);
    return true;
  }
}

async function tryFirstMail(user: User) {
  try {
    const token = await scoreTokenFor('signup');
    const { throttled, retryAfterSeconds = 90 } = await sendVerificationMail(user, {
      signupCheck: { token },
    });
    if (throttled)
      logger.info('Verification email send skipped; retry available in', retryAfterSeconds);
  } catch (error) {
    logger.error('Signup verification email failed after account creation:', error);
    reportError(error, { flow: 'signup', step: 'verification_email', level: 'warning' });
    unsent.set(user.uid);
    signupWarning.set(
      'Your account was created, but we could not send the verification email yet. Use Resend link below.',
    );
  }
}

/** Waits for the sign-up's e-mail, which may fail after the dashboard has opened. */
export async function firstMailOutcome(uid: string) {
  await firstMail;
  const isUnsent = unsent.get() === uid;
  shownWarning = signupWarning.get() ?? shownWarning;
  signupWarning.remove();
  return { isUnsent, warning: isUnsent && shownWarning };
}

type Resent =
  | { success: true; error?: undefined }
  | { error: string; throttled?: true; dailyLimit?: boolean; retryAfterSeconds?: number };

const longestThrottle = 600;

export async function resendVerification(): Promise<Resent> {
  const user = auth.currentUser;
  if (!user) return { error: SESSION_ENDED_MESSAGE };
  if (user.emailVerified) return { error: 'Email already verified' };
  try {
    const { throttled, retryAfterSeconds = 90, reason } = await sendVerificationMail(user);
    if (!throttled) return { success: true };
    const dailyLimit = reason === 'daily_limit' || retryAfterSeconds > longestThrottle;
    const again = nextTryText(Date.now() + retryAfterSeconds * 1000);
    const error = dailyLimit
      ? `We already sent several verification links today. Check spam, or try again ${again}.`
      : `Verification email was just sent. Try again in about ${retryAfterSeconds} seconds.`;
    return { throttled: true, dailyLimit, retryAfterSeconds, error };
  } catch (error) {
    logger.error('Failed to send verification email:', cloudError(error));
    return { error: plainError(error, { failed: 'The verification link was not sent.' }) };
  }
}
