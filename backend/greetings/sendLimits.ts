import { inboxOf } from '../accounts/address.ts';
import { CallError } from '../callable.ts';
import type { Services } from '../services.ts';

/** Rejects a greeting beyond the user's daily limits. Returns a function that counts it. */
export function checkSendLimits({ accounts: { tries } }: Services, uid: string, to: string) {
  const limits = [
    { what: `greeting ${uid} ${inboxOf(to)}`, most: 5, whom: ' to this address' },
    { what: `greeting ${uid}`, most: 200, whom: '' },
  ];
  for (const { what, most, whom } of limits) {
    if (tries.within(what).length < most) continue;
    const message = `You have sent ${most} messages${whom} in the last day. Try again tomorrow.`;
    throw new CallError('resource-exhausted', message);
  }
  return () => {
    for (const { what } of limits) tries.add(what, uid);
  };
}
