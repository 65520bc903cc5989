/*
 * Translates error codes from Firebase and the Mac app into sentences for the user. `sentences`
 * holds one table per situation, because the same code can mean different things:
 * 'invalid-credential' is a wrong password at log-in, but a problem on our side during a Google
 * log-in. `authSentence` picks the table by its context and takes the first row that lists the
 * code, then the default row. Shared code lists and messages are constants above the tables, so a
 * new code for a known problem is added in one place.
 */
import { CANNOT_SAVE_MESSAGE } from '#rules/cannotSave.ts';
import { settings } from '../../config/settings.ts';
import { PASSWORD_TOO_SHORT_MESSAGE } from './login/passwordRules.ts';

/**
 * Avoids saying which way the account was created, since the error alone does not tell.
 */
export const EXISTING_ACCOUNT_MESSAGE =
  'This email already has a Tivalune account. Log in instead. If you first signed up with Google, use Continue with Google.';
export const INCOMPLETE_EMAIL_MESSAGE =
  'That email address is not complete. Check it for a typo, like a missing @ or .com.';
export const OFFLINE_MESSAGE = 'You appear to be offline. Reconnect to the internet and try again.';
export const LOCKED_OUT_MESSAGE =
  'Too many tries to log in. Please try again later or reset your password.';

const support = settings.supportEmail;
/**
 * The host alone, without the scheme, because it is read in the middle of sentences.
 */
const site = new URL(settings.siteOrigin).host;

/**
 * The codes in these lists are separated by single spaces, as `authSentence` splits them there.
 * Lists can be joined in a template, as in the `signup` row for weak and missing passwords, if a
 * space is kept between them.
 */
const popupClosed = 'popup-closed-by-user cancelled-popup-request user-cancelled';
const wrongPassword = 'wrong-password invalid-credential invalid-login-credentials';
const weakPassword = 'weak-password password-does-not-meet-requirements';
const offline = 'network-request-failed';

/**
 * Used for two codes: 'user-not-found' on the browser page of the Mac app and 'user-mismatch' when
 * confirming a deletion.
 */
const otherGoogleAccount =
  'That Google account is not the one you use for Tivalune. Choose the right account and try again.';

/** Space-separated error codes and their message; the row without codes is the default. */
type Sentences = [codes: string, sentence: string][];

/** Error codes of the Mac app, which opens Google's sign-in page in the browser. */
const googleInBrowser: Sentences = [
  ['google/cancelled', 'Logging in with Google was canceled. Please try again.'],
  ['google/timeout', 'Logging in with Google took too long. Please try again.'],
  [
    'google/busy',
    'The Google log-in is already open in your browser. Finish it there, or try again.',
  ],
  ['google/browser-failed', 'Tivalune could not open your web browser. Please try again.'],
];
/**
 * Kept out of `googleInBrowser` because the two tables that use these codes word them differently.
 */
const googleInBrowserFailed = 'google/invalid-response google/listener-failed google/unavailable';

/**
 * Builds the table for a Google log-in or sign-up. `action` starts a sentence, so it needs a
 * capital; `instead` follows "or" or "Please", so it is a lower-case command without a full stop.
 * With 'Signing up with Google' and 'sign up with your email below', the default row reads
 * "Signing up with Google did not finish. Try again, or sign up with your email below."
 */
function google(action: string, instead: string): Sentences {
  return [
    [
      popupClosed,
      `The Google window was closed before you finished. Press Continue with Google to try again, or ${instead}.`,
    ],
    [
      'popup-blocked',
      `Your browser blocked the Google window. Allow pop-ups for ${site} and press Continue with Google again, or ${instead}.`,
    ],
    [
      'account-exists-with-different-credential credential-already-in-use email-already-in-use',
      'This email already has a Tivalune account with a password. Log in with your email and password instead.',
    ],
    [offline, `${action} could not reach the internet. Check your connection and try again.`],
    ['user-disabled', `This account has been turned off. Write to ${support} and we will help.`],
    ['too-many-requests', 'Too many tries in a short time. Wait a few minutes, then try again.'],
    [
      'web-storage-unsupported operation-not-supported-in-this-environment',
      `Google does not work in this browser (often an app's built-in browser). Open ${site} in Safari or Chrome, or ${instead}.`,
    ],
    [
      'unauthorized-domain operation-not-allowed invalid-credential',
      `${action} is not working on our side right now. Please ${instead}, or try again later.`,
    ],
    ...googleInBrowser,
    [
      'google/not-configured',
      'Logging in with Google is not available in this version of the app. Log in with your email and password.',
    ],
    [googleInBrowserFailed, 'Logging in with Google did not finish. Please try again.'],
    ['', `${action} did not finish. Try again, or ${instead}.`],
  ];
}

/**
 * `satisfies` checks the rows but keeps the table names, so a misspelled context in a call to
 * `authSentence` does not compile. Every table ends with a default row except `confirm`, whose
 * caller has its own fallback for unlisted codes.
 */
const sentences = {
  signup: [
    ['email-already-in-use', EXISTING_ACCOUNT_MESSAGE],
    ['invalid-email missing-email', INCOMPLETE_EMAIL_MESSAGE],
    [`${weakPassword} missing-password`, PASSWORD_TOO_SHORT_MESSAGE],
    [
      `${offline} timeout`,
      'We could not reach Tivalune. Check your internet connection, then press Sign up again.',
    ],
    [
      'too-many-requests quota-exceeded',
      'Too many tries from this connection in a short time. Wait a few minutes, then press Sign up again.',
    ],
    [
      'operation-not-allowed admin-restricted-operation',
      'Signing up with email is not working on our side right now. Use Continue with Google, or try again in a few minutes.',
    ],
    [
      'internal-error invalid-api-key api-key-not-valid.-please-pass-a-valid-api-key. app-not-authorized unauthorized-domain configuration-not-found',
      `Sign up did not finish because of a problem on our side. Try again in a minute, or use Continue with Google. If it keeps happening, write to ${support}.`,
    ],
    [
      'web-storage-unsupported',
      `Your browser is blocking what Tivalune needs to keep you logged in. Turn off private browsing or allow site data for ${site}, then try again.`,
    ],
    [
      '',
      `Sign up did not finish. Press Sign up again. If it keeps happening, write to ${support}.`,
    ],
  ],
  login: [
    ['user-not-found', 'No account found with this email. Please check your email or sign up.'],
    [
      wrongPassword,
      "That email and password don't match. If you usually use Continue with Google, use that instead. Otherwise try again, or reset your password.",
    ],
    ['missing-password', 'Enter your password.'],
    ['invalid-email', 'Invalid email format. Please enter a valid email address.'],
    ['user-disabled', 'This account has been disabled. Please contact support.'],
    ['too-many-requests', LOCKED_OUT_MESSAGE],
    [offline, 'Network error. Please check your internet connection and try again.'],
    ['', 'Logging in did not work. Please try again later.'],
  ],
  googleLogin: google('Logging in with Google', 'log in with your email'),
  googleSignup: google('Signing up with Google', 'sign up with your email below'),
  /** The page in the browser that logs in the Mac app. */
  desktopGooglePage: [
    [popupClosed, 'The Google window was closed before you finished. Try again.'],
    ['user-not-found', otherGoogleAccount],
    [
      'popup-blocked',
      `Your browser blocked the Google window. Allow pop-ups for ${site} and try again.`,
    ],
    [
      'account-exists-with-different-credential',
      'This email already has a Tivalune account with a password. Go back to the app and log in with your email and password.',
    ],
    ['', 'Logging in with Google did not finish. Try again, or log in with your email in the app.'],
  ],
  /** Reauthentication before an account is deleted. */
  confirm: [
    [wrongPassword, 'That password is not right. Try again.'],
    ['missing-password', 'Enter your password.'],
    ['user-mismatch', otherGoogleAccount],
    [popupClosed, 'The Google window was closed before it finished. Try again.'],
    [
      'popup-blocked',
      `Your browser blocked the Google window. Allow pop-ups for ${site} and try again.`,
    ],
    ...googleInBrowser,
    [
      'google/not-configured',
      'Google is not available in this version of the app. Log out, log in again, then delete your account.',
    ],
    [googleInBrowserFailed, 'Google did not finish. Try again.'],
  ],
  resetMail: [
    ['invalid-argument invalid-email', 'Please enter a valid email address.'],
    [
      'too-many-requests resource-exhausted',
      'Too many requests. Please wait a moment and try again.',
    ],
    [offline, 'Network error. Please check your connection and try again.'],
    ['', 'Failed to send reset email. Please try again.'],
  ],
  newPassword: [
    [weakPassword, PASSWORD_TOO_SHORT_MESSAGE],
    [offline, 'Check your connection and try again.'],
    ['too-many-requests', 'Too many tries. Wait a moment and try again.'],
    ['', "We couldn't save your new password. Try again."],
  ],
} satisfies Record<string, Sentences>;

/** The message for an authentication error; empty if the code has none. */
export function authSentence(context: keyof typeof sentences, code = ''): string {
  // Checked before the tables, so the message is the same in every context and no table needs a
  // row for it.
  if (code === 'unavailable') return CANNOT_SAVE_MESSAGE;
  const rows: Sentences = sentences[context];
  // Whole codes are compared, not parts of the text: 'google/timeout' does not match the 'timeout'
  // of the `signup` table. If two rows listed the same code, the upper one would win. The second
  // search finds the row with empty codes, so a missing code also ends at the default.
  const row =
    rows.find(([codes]) => code && codes.split(' ').includes(code)) ??
    rows.find(([codes]) => !codes);
  // For an unknown code such as 'abc', `login` gives its default sentence, while `confirm` finds
  // no row and gives an empty string. Callers can therefore chain their own text with `||`.
  return row?.[1] ?? '';
}
