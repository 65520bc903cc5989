import { type CloudFunction, signedIn } from '../callable.ts';

const sendAuthVerificationEmail: CloudFunction = ({ caller, accountMails }) =>
  accountMails.sendVerification(signedIn(caller));

export default sendAuthVerificationEmail;
