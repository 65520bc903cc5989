/*
 * Checks a new account against the owner of the invite code, then raises the owner's `joined`
 * count and marks the new account as credited in one batch. A failed referral check is returned as
 * a reason, not thrown.
 */
import { z } from 'zod';
import { DAY } from '#rules/civilDate.ts';
import type { CallAnswer } from '#rules/cloudFunctions.ts';
import { inboxOf } from '../accounts/address.ts';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({ referralCode: z.string().toUpperCase() });

/**
 * Credits a sign-up to the friend whose invite link was followed. It counts once, on the account's
 * first day, and only between two different, verified e-mail addresses.
 */
export default cloudFunction(
  'recordReferralSignup',
  input,
  ({ caller, data, documents, accounts, clock }) => {
    const { uid, email, emailVerified } = signedIn(caller);
    const code = data.referralCode;
    const referrer = accounts.withInviteCode(code);
    const rejected = (reason: CallAnswer<'recordReferralSignup'>['reason']) => ({
      credited: false,
      reason,
    });
    if (!referrer || inboxOf(referrer.email) === inboxOf(email))
      return rejected('invalid_referrer');
    // Stands before the age check so that a repeated call still answers `credited: true` after the
    // first day, without counting again.
    if (documents.get(`users/${uid}`)?.referralCredited) return { credited: true };
    // An account without a creation time counts as created at 0, and so as too old.
    if (clock() - (accounts.get(uid)?.createdAt ?? 0) > DAY) return rejected('account_too_old');
    if (!emailVerified) return rejected('email_not_verified');
    if (!referrer.emailVerified) return rejected('referrer_not_verified');

    const path = `referrals/${referrer.uid}`;
    const { invited = 0, joined = 0 } = documents.get(path) ?? {};
    // `invited` is kept at least as high as `joined`: from 0 and 0 a sign-up stores 1 and 1, from
    // 3 and 1 it stores 3 and 2.
    const record = { referrerId: referrer.uid, code, joined: Number(joined) + 1 };
    documents
      .batch()
      .set(path, { ...record, invited: Math.max(Number(invited), record.joined) }, { merge: true })
      .set(`users/${uid}`, { referralCredited: true }, { merge: true })
      .commit();
    return { credited: true };
  },
);
