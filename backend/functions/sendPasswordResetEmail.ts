import { z } from 'zod';
import { isAddress } from '../accounts/address.ts';
import { cloudFunction } from '../callable.ts';

const input = z.object({
  email: z.string().refine(isAddress, 'Please enter a valid email address.'),
  attestationToken: z.string().optional(),
});

export default cloudFunction(
  'sendPasswordResetEmail',
  input,
  ({ data: { email }, accountMails }) => {
    accountMails.sendPasswordReset(email);
    return { sent: true };
  },
);
