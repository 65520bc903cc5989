import { onAuthStateChanged, signOut, type User } from 'firebase/auth';
import { DAY } from '#rules/civilDate.ts';
import { rememberDesktopLogin, setAppSignedIn } from '../browser/environment.ts';
import { auth } from '../cloud/cloudClient.ts';
import { setErrorReportUser } from '../cloud/reportError.ts';
import { isStaleSession } from '../cloud/sessionOwner.ts';
import { recordLoginActivity } from './loginActivity.ts';
import { noteMacCopy, removeMacCopy } from './macCopy.ts';
import { creditReferral } from './newAccount.ts';
import { clearAccountDeleted, markSessionEnded, sessionEnded } from './sessionMarks.ts';
import { updateAccount } from './useAuth.ts';
import { accountCreatedAt } from './userChecks.ts';

let started = false;
let user: User | null = null;
let asked = false;
let deletion: Promise<unknown> | undefined;

/** Marks the next sign-out as intentional, so that no "session ended" notice is shown. */
export function expectSignOut(expected = true) {
  asked = expected;
}

/**
 * The deletion of the account ends the session, often before its answer arrives. Only the answer
 * tells why the session ended, so the screens stay as they are until then.
 */
export function awaitDeletion(answer: Promise<unknown>) {
  deletion = answer;
}

/**
 * Keeps `useAuth` up to date from now on, and records the log-in. Further calls do nothing: one
 * subscription serves the whole web app for its lifetime.
 */
export function startSession() {
  if (started) return;
  started = true;
  onAuthStateChanged(auth, async (now) => {
    if (now && isStaleSession(now)) return void signOut(auth);
    const endedElsewhere = !now && !asked;
    asked = false;
    if (user && endedElsewhere) {
      await deletion;
      if (auth.currentUser) return; // Somebody has logged in since.
      markSessionEnded();
    }
    user = now;
    setAppSignedIn(Boolean(now));
    setErrorReportUser(now?.uid);
    if (!endedElsewhere) clearAccountDeleted();
    if (now) {
      sessionEnded.remove();
      rememberDesktopLogin();
      noteMacCopy(now.uid);
      recordLoginActivity(now);
      const isNewcomer = Date.now() - accountCreatedAt(now).getTime() < DAY;
      // The e-mail address may have been verified on another device.
      if (isNewcomer && now.emailVerified) creditReferral(now.uid);
    }
    updateAccount({ known: true, currentUser: now });
    // Also what an earlier run left behind, if the session ended while the Mac app was closed.
    if (endedElsewhere) await removeMacCopy();
  });
  // "Back" can bring the page back as it was, with the data of somebody who has logged out since.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted || !user || !isStaleSession(user)) return;
    document.body.hidden = true;
    window.location.reload();
  });
}

/** Reloads the user, for example after their e-mail address was verified in another tab. */
export async function refreshCurrentUser(): Promise<User | null> {
  const current = auth.currentUser;
  if (!current) return null;
  await current.reload();
  await current.getIdToken(true).catch(() => {});
  if (current.emailVerified) await creditReferral(current.uid);
  // Read again: another tab may have logged out meanwhile.
  updateAccount({ currentUser: auth.currentUser });
  return auth.currentUser;
}
