// For the `*.cloud.test.ts` files, which share one local backend.

import { createUserWithEmailAndPassword } from 'firebase/auth';
import { settings } from '../../config/settings.ts';
import { auth } from './cloudClient.ts';

export const password = 'birthdays';

export const newEmail = () => `${crypto.randomUUID()}@example.com`;

/** Creates an account and signs in with it, without the app's own sign-up steps. */
export const newUser = async () =>
  (await createUserWithEmailAndPassword(auth, newEmail(), password)).user;

/** Calls one of the backend's /test/ endpoints. */
export const testSwitch = (name: string, values: object) =>
  fetch(`${settings.servedOrigin}/test/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(values),
  });

type StoredDocument = { id: string; data: Record<string, unknown> };

/** All documents of a collection, bypassing the access rules. */
export const storedDocuments = async (path: string): Promise<StoredDocument[]> =>
  (await testSwitch('documents', { path })).json();
