/*
 * Takes a new account through the app's own SDK handles, from sign-up to sign-out. The order
 * matters: the saved session is probed before, during and after the login, and the reads and
 * writes between need the signed-in user.
 */
import { signOut } from 'firebase/auth';
import { doc, getDoc, setDoc } from 'firebase/firestore';
import { httpsCallable } from 'firebase/functions';
import { expect, test } from 'vitest';
import { hasSavedSession } from '../browser/savedSession.ts';
import { auth, db, functions } from './cloudClient.ts';
import { cloudError } from './cloudError.ts';
import { newUser } from './testHelpers.ts';

test('an account saves and reads its own records, and is denied those of others', async () => {
  expect(await hasSavedSession()).toBe(false);
  const user = await newUser();
  expect(await hasSavedSession()).toBe(true);

  await setDoc(doc(db, 'users', user.uid), { name: 'Ada' });
  expect((await getDoc(doc(db, 'users', user.uid))).data()).toEqual({ name: 'Ada' });
  // A write that went through would resolve to undefined and fail the match.
  expect(await setDoc(doc(db, 'users/somebody'), { name: 'Eve' }).catch(cloudError)).toMatchObject({
    code: 'permission-denied',
  });

  const refused = await httpsCallable(functions, 'noSuchFunction')({}).catch(cloudError);
  // No bracket may remain, which shows that `cloudError` cut off the appended status.
  expect(refused).toMatchObject({ code: 'not-found', message: expect.not.stringMatching(/\[/) });

  await signOut(auth);
  expect(await hasSavedSession()).toBe(false);
});
