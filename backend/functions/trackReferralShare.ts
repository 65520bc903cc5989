import { z } from 'zod';
import { inviteCode } from '#rules/textForms.ts';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({ channel: z.enum(['copy_link', 'web_share']) });

/** Counts a shared invite link as one invitation. Only a sign-up counts as a referral. */
export default cloudFunction('trackReferralShare', input, ({ caller, documents }) => {
  const { uid } = signedIn(caller);
  const path = `referrals/${uid}`;
  const { invited = 0, joined = 0 } = documents.get(path) ?? {};
  const record = { referrerId: uid, code: inviteCode(uid), invited: Number(invited) + 1, joined };
  documents.batch().set(path, record, { merge: true }).commit();
  return {};
});
