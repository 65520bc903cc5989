/*
 * Asks `accountMails` to mail the signed-in caller a verification; `signupCheck` is accepted but
 * not used.
 */
import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({ signupCheck: z.object({ token: z.string().nullable() }).optional() });

export default cloudFunction('sendAuthVerificationEmail', input, ({ caller, accountMails }) =>
  accountMails.sendVerification(signedIn(caller)),
);
