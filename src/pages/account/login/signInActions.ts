/*
 * Runs the sign-in calls under a time limit and reports their outcome to analytics. A rejected
 * call is turned into a failed result, so the form reads `success` and doesn't have to catch
 * anything. Email log-in, email sign-up and Google each have their own limit and events, and all
 * hand the result back to the form.
 */
import { login, type SignInResult, signup } from '../../../utils/account/login/emailSignIn.ts';
import { googleSignIn } from '../../../utils/account/login/googleSignIn.ts';
import { type EventFields, track } from '../../../utils/analytics/track.ts';
import { isDesktopApp } from '../../../utils/browser/environment.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { limitTime } from '../../../utils/limitTime.ts';

/** The screen's properties in funnel analytics events. */
export type Visit = {
  intent: string;
  /** The page or campaign that the visitor came from, and its template. */
  origin: EventFields;
  /**
   * Used here only as a property of events; the navigation happens elsewhere.
   */
  newUserDestination: string;
};

const second = 1000;

/**
 * Reports a timeout without cancelling the sign-in: if it succeeds later, the screen still closes.
 */
const tooLate = (error: string) => (): SignInResult => ({
  success: false,
  error,
  code: 'client/timeout',
});

/**
 * Shared by the result and the checks on it below, so that the two can't drift apart.
 */
const unexpectedCode = 'client/unexpected';

/** Turns an exception into a result, so that the form never stays busy. */
const unexpected = (error: unknown): SignInResult => ({
  success: false,
  error:
    cloudError(error).message ||
    'Something unexpected happened. Please try again or refresh the page.',
  code: unexpectedCode,
});

export async function submitLogin(email: string, password: string, { intent }: Visit) {
  track('login_submitted', { method: 'email', form: 'login', intent });
  // The `catch` sits inside the time limit, so a rejection that comes after the 15 seconds is
  // handled too.
  const result = await limitTime(
    login(email, password).catch(unexpected),
    15 * second,
    tooLate('Email login did not finish. Please try again, or refresh the page and log in again.'),
  );
  if (result.success) track('login_success', { method: 'email', intent });
  else {
    const code = result.code ?? 'local/too_many_tries';
    track('login_error', { method: 'email', code, intent });
  }
  return result;
}

const SIGNUP_TIMEOUT_MESSAGE =
  'This is taking longer than it should. Your account may already be created: press Log in and use the same email and password. If that does not work, press Sign up again.';

/**
 * Lives outside the component, so the count goes on when the form is remounted and starts again
 * with a page load. The first submit reports 1.
 */
let signupAttempts = 0;

export async function submitSignup(
  { email, password, name }: { email: string; password: string; name: string },
  { origin, newUserDestination }: Visit,
  onSlow: () => void,
) {
  const event = { ...origin, method: 'email' };
  const attempt = { ...event, attempt: ++signupAttempts };
  track('signup_started', attempt);
  track('signup_submit_attempted', attempt);

  const started = Date.now();
  const ms = () => Date.now() - started;
  let isSlow = false;
  // The first timer only reports a slow call after 12 seconds; the second lets the form show its
  // waiting message after 15.
  const timers = [
    setTimeout(() => {
      isSlow = true;
      const reason = 'auth_signup_pending_timeout';
      track('signup_slow', { ...event, reason, stage: 'signup_call' });
    }, 12 * second),
    setTimeout(onSlow, 15 * second),
  ];
  // Serves both the timely and the late success; `ms` is measured when it is called.
  const succeeded = (more: EventFields) =>
    track('signup_success', { ...event, destination: newUserDestination, ms: ms(), ...more });

  // Kept in a variable because it is needed twice: for the time limit and, after a timeout, for
  // the late result.
  const operation = signup(email, password, name).catch(unexpected);
  const result = await limitTime(operation, 60 * second, tooLate(SIGNUP_TIMEOUT_MESSAGE));
  // Runs on every outcome, so the waiting message can't appear once the form has its result.
  timers.forEach(clearTimeout);
  if (result.success) succeeded({ recovered: result.recovered || undefined });
  else if (result.code === 'client/timeout') {
    const reason = 'auth_signup_timeout';
    track('signup_error', { ...event, reason, code: result.code, stage: 'signup_call' });
    // An attempt that timed out can still send `signup_success`, marked `late`, after its
    // `signup_error`. A late failure sends nothing more. `operation` can't reject, because its
    // `catch` is already attached.
    operation.then((late) => late.success && succeeded({ late: true }));
  } else {
    // A failure after 20 seconds reports about 20000 `ms` and `priorTimeoutTerminal: true`, since
    // the 12-second event went out before it. After 3 seconds the flag stays undefined.
    track('signup_error', {
      ...event,
      reason: result.code === unexpectedCode ? 'unexpected_submit_error' : 'auth_signup_failed',
      code: result.code,
      stage: 'create_account',
      ms: ms(),
      priorTimeoutTerminal: isSlow || undefined,
    });
  }
  return result;
}

const googleReasons: Record<string, string> = {
  'client/timeout': 'google_timeout',
  [unexpectedCode]: 'unexpected_google_error',
};
/**
 * Matches anywhere in the code, so a prefix such as `auth/` makes no difference.
 */
const cancelled = /popup-closed-by-user|cancelled-popup-request|user-cancelled|google\/cancelled/;

export async function continueWithGoogle(isSignup: boolean, visit: Visit) {
  const { intent, origin, newUserDestination } = visit;
  const form = isSignup ? 'signup' : 'login';
  const event = { method: 'google', intent };
  track('signup_google_clicked', { ...origin, form, intent });
  const signupEventMeta = { ...origin, destination: newUserDestination };
  const result = await limitTime(
    googleSignIn({ signup: isSignup, signupEventMeta }).catch(unexpected),
    (isDesktopApp() ? 300 : 180) * second, // The Mac app has to open the browser first.
    tooLate(
      isSignup
        ? 'Signing up with Google did not finish. If the Google window is still open, finish there; otherwise press Continue with Google again.'
        : 'Logging in with Google did not finish. If the Google window is still open, finish there; otherwise try again.',
    ),
  );
  if (result.success) {
    // Only existing accounts get a success event here. For new ones `googleSignIn` was handed the
    // event properties beforehand.
    if (!result.isNewUser) {
      if (isSignup) track('signup_existing_account', { ...origin, method: 'google' });
      track('login_success', event);
    }
    return result;
  }
  const code = result.code || 'unknown';
  if (!isSignup) track('login_error', { ...event, code });
  else {
    // Exact codes come first, then the cancelled pattern, then the general reason:
    // `client/timeout` gives `google_timeout`, while a missing code, turned into `unknown`, ends
    // as `google_failed`.
    const reason =
      googleReasons[code] ?? (cancelled.test(code) ? 'google_cancelled' : 'google_failed');
    track('signup_error', { ...origin, method: 'google', reason, code, stage: 'google_popup' });
  }
  return result;
}
