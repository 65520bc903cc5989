import { eraseRecords } from '../accounts/eraseRecords.ts';
import { CallError, type CloudFunction, signedIn } from '../callable.ts';

const recent = 5 * 60_000;

const deleteSelfAccount: CloudFunction = ({ caller, documents, accounts, clock }) => {
  const { uid, signedInAt } = signedIn(caller);
  if (clock() - signedInAt > recent) {
    throw new CallError('failed-precondition', 'For your security, recent sign-in required.');
  }
  eraseRecords(documents, uid);
  accounts.remove(uid);
  return { deleted: true };
};

export default deleteSelfAccount;
