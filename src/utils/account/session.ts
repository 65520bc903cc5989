import { onAuthStateChanged, type User } from 'firebase/auth';
import { rememberDesktopLogin, setAppSignedIn } from '../browser/environment.ts';
import { auth } from '../cloud/cloudClient.ts';
import { setErrorReportUser } from '../cloud/reportError.ts';
import { recordLoginActivity } from './loginActivity.ts';
import { creditReferral } from './newAccount.ts';
import { clearAccountDeleted, sessionEnded } from './sessionMarks.ts';
import { updateAccount } from './useAuth.ts';

let user: User | null = null;
let asked = false;

/** Says that the next sign-out is wanted here, so that nobody is told their session ended. */
export function expectSignOut(expected = true) {
  asked = expected;
}

// The page has one account, so it is followed once, for as long as the page lives.
onAuthStateChanged(auth, (now) => {
  if (user && !now && !asked) sessionEnded.set('1');
  asked = false;
  user = now;
  setAppSignedIn(Boolean(now));
  setErrorReportUser(now?.uid);
  if (now) {
    sessionEnded.remove();
    clearAccountDeleted();
    rememberDesktopLogin();
    recordLoginActivity(now);
  }
  updateAccount({ known: true, currentUser: now });
});

/** Reads the user again, for example after their address was verified in another tab. */
export async function refreshCurrentUser(): Promise<User | null> {
  const current = auth.currentUser;
  if (!current) return null;
  await current.reload();
  await current.getIdToken(true).catch(() => {});
  if (current.emailVerified) await creditReferral(current.uid);
  // Who continues with Google in between is the same user in another object.
  updateAccount({ currentUser: auth.currentUser });
  return auth.currentUser;
}
