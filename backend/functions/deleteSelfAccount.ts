import { z } from 'zod';
import { eraseRecords } from '../accounts/eraseRecords.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';

const input = z.object({});

const recent = 5 * 60_000;

export default cloudFunction(
  'deleteSelfAccount',
  input,
  ({ caller, documents, accounts, clock }) => {
    const { uid, signedInAt } = signedIn(caller);
    if (clock() - signedInAt > recent) {
      throw new CallError('failed-precondition', 'For your security, recent sign-in required.');
    }
    eraseRecords(documents, uid);
    accounts.remove(uid);
    return { deleted: true };
  },
);
