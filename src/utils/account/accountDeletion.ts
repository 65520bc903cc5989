import { cloudError } from '../cloud/cloudError.ts';

/** Before an account is deleted, a sign-in older than this has to be confirmed. */
export const REAUTH_AFTER_SECONDS = 240;

export function classifyDeletionError(error: unknown): 'recent-login' | 'other' {
  const { code, message } = cloudError(error);
  const tooOld = /recent sign-in required|requires-recent-login/i;
  return code === 'requires-recent-login' || tooOld.test(message) ? 'recent-login' : 'other';
}

/** How the user can show that it is them. */
export function signInProviders(
  user: { providerData: { providerId: string }[] },
  { googleAvailable = true } = {},
) {
  const has = (id: string) => user.providerData.some(({ providerId }) => providerId === id);
  return { password: has('password'), google: googleAvailable && has('google.com') };
}

export function secondsSince(time: string): number {
  const then = Date.parse(time);
  return Number.isNaN(then) ? Number.POSITIVE_INFINITY : Math.max(0, (Date.now() - then) / 1000);
}
