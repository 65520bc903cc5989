import { type Auth, beforeAuthStateChanged, type User } from 'firebase/auth';
import { storedText } from '../browser/storage.ts';

/*
 * A loading tab reads the stored session, checks it with the server and then stores it again, even
 * if another tab has logged out in between. So the last deliberate log-in or log-out is recorded,
 * and a session that contradicts it is stale.
 */
const owner = storedText('tivalune_session_owner', 'local');

export function recordSessionOwner(auth: Auth) {
  // The SDK calls this for log-ins and log-outs in this tab, not for sessions that it restores.
  beforeAuthStateChanged(auth, (user) => {
    owner.remove(); // If the write fails, no record is better than a wrong one.
    owner.set(user?.uid ?? 'nobody');
  });
}

export const isStaleSession = ({ uid }: User) => (owner.get() || uid) !== uid;
