/*
 * Erases the caller's own account, but only if they signed in within the last five minutes; after
 * that the call is refused and nothing is erased.
 */
import { z } from 'zod';
import { MINUTE } from '#rules/civilDate.ts';
import { eraseAccount } from '../accounts/eraseAccount.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';

const input = z.object({});

const recent = 5 * MINUTE;

export default cloudFunction('deleteSelfAccount', input, (call) => {
  const { uid, signedInAt } = signedIn(call.caller);
  if (call.clock() - signedInAt > recent) {
    throw new CallError('failed-precondition', 'For your security, recent sign-in required.');
  }
  eraseAccount(call, uid);
  return { deleted: true };
});
