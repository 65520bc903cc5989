import { useAuth } from '../utils/account/useAuth.ts';
import { needsEmailVerification } from '../utils/account/userChecks.ts';

/** Completes a promise of reminders: an address that isn't verified gets none. */
export const useOnceVerified = () =>
  needsEmailVerification(useAuth().currentUser) ? ', once you verify your email' : '';
