import { inboxOf } from '../accounts/address.ts';
import { checkDailyLimit } from '../dailyLimit.ts';
import type { Services } from '../services.ts';

/** Rejects a greeting beyond the user's daily limits. Returns a function that counts it. */
export function checkSendLimits(services: Services, uid: string, to: string) {
  const limits = [
    { what: `greeting ${uid} ${inboxOf(to)}`, most: 5, whom: ' to this address' },
    { what: `greeting ${uid}`, most: 200, whom: '' },
  ];
  for (const { what, most, whom } of limits) {
    const problem = `You have sent ${most} messages${whom} in the last day.`;
    checkDailyLimit(services, uid, { what, most, problem });
  }
  return () => {
    for (const { what } of limits) services.accounts.tries.add(what, uid);
  };
}
