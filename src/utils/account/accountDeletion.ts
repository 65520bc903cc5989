import { cloudError } from '../cloud/cloudError.ts';

/** Deleting an account requires reauthentication if the sign-in is older than this. */
export const REAUTH_AFTER_SECONDS = 240;

export function classifyDeletionError(error: unknown): 'recent-login' | 'other' {
  const { code } = cloudError(error);
  return ['requires-recent-login', 'failed-precondition'].includes(code) ? 'recent-login' : 'other';
}

/** The providers that the user can reauthenticate with. */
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
