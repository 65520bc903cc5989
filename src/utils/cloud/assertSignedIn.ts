import { auth } from './cloudClient.ts';

/**
 * Cloud functions act for whoever is signed in. A long import checks this before each call, so that
 * its remaining rows never end up in the next user's account.
 */
export function assertSignedIn(uid: string) {
  if (auth.currentUser?.uid !== uid) throw new Error('Please log in first.');
}
