import { sendPasswordResetEmail } from 'firebase/auth';
import { scoreTokenFor } from '../../analytics/scoreToken.ts';
import { callCloud } from '../../cloud/callCloud.ts';
import { auth } from '../../cloud/cloudClient.ts';
import { cloudError } from '../../cloud/cloudError.ts';
import { reportError } from '../../cloud/reportError.ts';
import { authSentence } from '../authSentences.ts';

/** Shown whether or not the account exists, to prevent account enumeration. */
export const RESET_SENT_MESSAGE =
  'If an account uses that email, we sent a link to reset the password. Check your inbox.';

/** These codes mean the backend is down; the authentication service can still send the e-mail. */
const backendIsDown = ['internal', 'unavailable', 'deadline-exceeded', 'unknown', 'not-found'];

/** Returns an error message for the user if no e-mail was sent. */
export async function requestPasswordReset(typedEmail: string): Promise<string> {
  const email = typedEmail.trim().toLowerCase();
  const attestationToken = await scoreTokenFor('password_reset');
  try {
    await callCloud('sendPasswordResetEmail', {
      email,
      ...(attestationToken && { attestationToken }),
    });
    return '';
  } catch (error) {
    const { code } = cloudError(error);
    if (code === 'invalid-argument' || code === 'resource-exhausted')
      return authSentence('resetMail', code);
    if (!backendIsDown.includes(code)) return "Couldn't send the reset email. Please try again.";
  }
  try {
    await sendPasswordResetEmail(auth, email);
    return '';
  } catch (error) {
    const { code } = cloudError(error);
    if (code === 'user-not-found') return '';
    if (!['invalid-email', 'too-many-requests', 'network-request-failed'].includes(code)) {
      reportError(error, { flow: 'password_reset', step: 'auth_service_fallback' });
    }
    return authSentence('resetMail', code);
  }
}
