import { DAY } from '#rules/civilDate.ts';
import { nextTryText } from '#rules/nextTry.ts';
import { CallError } from './callable.ts';
import { mailWishesOf } from './profile.ts';
import type { Services } from './services.ts';

type Limit = { what: string; most: number; problem: string };

/** Rejects what a user has tried too often in the last 24 hours, and says when it works again. */
export function checkDailyLimit(
  { accounts, documents, clock }: Pick<Services, 'accounts' | 'documents' | 'clock'>,
  uid: string,
  { what, most, problem }: Limit,
) {
  const oldest = accounts.tries.within(what).at(-most);
  if (oldest === undefined) return;
  const { timeZone } = mailWishesOf(documents, uid);
  const again = nextTryText(oldest + DAY, { now: clock(), timeZone });
  throw new CallError('resource-exhausted', `${problem} Try again ${again}.`);
}
