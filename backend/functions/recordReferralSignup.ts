import { type CloudFunction, signedIn } from '../callable.ts';

/**
 * Counts a new user for the friend whose link they followed: once, and when their address is
 * verified, so that nobody can invite themselves.
 */
const recordReferralSignup: CloudFunction = ({ caller, data, documents, accounts }) => {
  const { uid, emailVerified } = signedIn(caller);
  const code = String(data.referralCode ?? '').toUpperCase();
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
};

export default recordReferralSignup;
