import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({ referralCode: z.string().toUpperCase() });

/**
 * Credits a sign-up to the friend whose invite link was followed. It counts once, and only with a
 * verified e-mail address, so that nobody can invite themselves.
 */
export default cloudFunction(
  'recordReferralSignup',
  input,
  ({ caller, data, documents, accounts }) => {
    const { uid, emailVerified } = signedIn(caller);
    const code = data.referralCode;
    const referrer = accounts.withInviteCode(code);
    if (!referrer || referrer.uid === uid) return { credited: false, reason: 'invalid_referrer' };
    if (!emailVerified) return { credited: false, reason: 'email_not_verified' };
    if (documents.get(`users/${uid}`)?.referralCredited) return { credited: true };

    const path = `referrals/${referrer.uid}`;
    const { invited = 0, joined = 0 } = documents.get(path) ?? {};
    const record = { referrerId: referrer.uid, code, joined: Number(joined) + 1 };
    documents
      .batch()
      .set(path, { ...record, invited: Math.max(Number(invited), record.joined) }, { merge: true })
      .set(`users/${uid}`, { referralCredited: true }, { merge: true })
      .commit();
    return { credited: true };
  },
);
