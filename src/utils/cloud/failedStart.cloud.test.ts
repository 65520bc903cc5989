import { createUserWithEmailAndPassword, onAuthStateChanged } from 'firebase/auth';
import { addDoc, collection, doc, getDoc, getDocs, writeBatch } from 'firebase/firestore';
import { httpsCallable } from 'firebase/functions';
import { expect, test, vi } from 'vitest';
import { cloudError } from './cloudError.ts';

/**
 * Returns the result of an operation that succeeds, so a false success fails the match below
 * instead of passing unnoticed.
 */
const failureOf = async (operation: () => Promise<unknown>) => {
  try {
    return await operation();
  } catch (error) {
    return cloudError(error);
  }
};

test('after a failed start nobody is logged in and no operation reports success', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The client starts while its module loads, so this has to come before the dynamic import.
  vi.stubEnv('VITE_CLOUD_PROJECT_ID', 'half-configured');
  const { auth, db, functions } = await import('./cloudClient.ts');

  expect(await new Promise((resolve) => onAuthStateChanged(auth, resolve))).toBeNull();
  const people = () => collection(db, 'people');
  const operations = [
    () => getDocs(people()),
    () => getDoc(doc(db, 'people/ada')),
    () => addDoc(people(), { name: 'Ada' }),
    () => writeBatch(db).delete(doc(db, 'people/ada')).commit(),
    () => httpsCallable(functions, 'sendPasswordResetEmail')({ email: 'ada@tivalune.example' }),
  ];
  for (const operation of operations) {
    expect(await failureOf(operation)).toMatchObject({ code: 'unavailable' });
  }
  // Auth is not wrapped in the throwing proxy; it points at a local port where nothing answers,
  // hence the different code.
  expect(
    await failureOf(() => createUserWithEmailAndPassword(auth, 'a@b.example', 'password')),
  ).toMatchObject({ code: 'network-request-failed' });
});
