import { type CloudFunction, signedIn } from '../functions.ts';

const sendAuthVerificationEmail: CloudFunction = ({ caller, accountMails }) =>
  accountMails.sendVerification(signedIn(caller));

export default sendAuthVerificationEmail;
