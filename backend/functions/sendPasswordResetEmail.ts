/*
 * Requests a password reset mail for an address, without needing a signed-in caller. Only
 * throttling becomes an error here; any other returned result gives the same `sent: true`.
 */
import { z } from 'zod';
import { isAddress } from '../accounts/address.ts';
import { CallError, cloudFunction } from '../callable.ts';

const input = z.object({
  email: z.string().refine(isAddress, 'Please enter a valid email address.'),
  attestationToken: z.string().optional(),
});

export default cloudFunction(
  'sendPasswordResetEmail',
  input,
  ({ data: { email }, accountMails }) => {
    if (accountMails.sendPasswordReset(email).throttled) {
      throw new CallError('resource-exhausted', 'Too many requests. Try again later.');
    }
    return { sent: true };
  },
);
