import { isAddress } from '../accounts/address.ts';
import { CallError, type CloudFunction } from '../callable.ts';

const sendPasswordResetEmail: CloudFunction = ({ data: { email }, accountMails }) => {
  if (typeof email !== 'string' || !isAddress(email)) {
    throw new CallError('invalid-argument', 'Please enter a valid email address.');
  }
  accountMails.sendPasswordReset(email);
  return { sent: true };
};

export default sendPasswordResetEmail;
