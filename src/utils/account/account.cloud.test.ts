/*
 * Runs the account functions against a local backend with real sign-ups, documents and mails, and
 * checks what is stored afterwards. The tests share one `auth` object and one database, so each
 * creates its own user with a fresh address and searches the stored data for that user's id or
 * code. Profile writes that sign-up does not wait for are polled. `testSwitch` makes the backend
 * slow or makes it refuse, to reach the cases that depend on timing or errors.
 */
import { setTimeout } from 'node:timers/promises';
import { applyActionCode } from 'firebase/auth';
import { addDoc, collection, doc, getDoc, onSnapshot, setDoc } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { settings } from '../../config/settings.ts';
import { auth, db } from '../cloud/cloudClient.ts';
import { newEmail, newUser, password, storedDocuments, testSwitch } from '../cloud/testHelpers.ts';
import {
  confirmPassword,
  confirmWithGoogle,
  deleteAccount,
  secondsSinceSignIn,
  updateProfile,
} from './accountChanges.ts';
import { REAUTH_AFTER_SECONDS, signInProviders } from './accountDeletion.ts';
import { login, signup } from './login/emailSignIn.ts';
import { googleSignIn } from './login/googleSignIn.ts';
import { setPublicProfile } from './publicProfile.ts';
import { rememberReferral } from './referral.ts';
import { refreshCurrentUser, startSession } from './session.ts';
import { logout } from './signOut.ts';
import { followUserProfile, type UserProfile } from './userProfile.ts';
import { resendVerification } from './verificationMail.ts';

startSession();

function currentUser() {
  if (!auth.currentUser) throw new Error('Nobody is signed in.');
  return auth.currentUser;
}

/**
 * A document that does not exist yet reads as an empty profile, so polling goes on instead of
 * failing on undefined.
 */
const profileOf = async (uid: string): Promise<UserProfile> =>
  (await getDoc(doc(db, 'users', uid))).data() ?? {};

/** A collection as text, to search in. */
const storedIn = async (path: string) => JSON.stringify(await storedDocuments(path));

/** A token as the local Google account chooser issues it. */
async function googleToken(email: string): Promise<string> {
  const address = `${settings.servedOrigin}/emulator/auth/handler?authType=signInViaPopup`;
  const answer = await fetch(address, { method: 'POST', body: new URLSearchParams({ email }) });
  return /id_token=([\w.-]+)/.exec(await answer.text())?.[1] ?? '';
}

test('a log-in is recorded once, and keeps the time of the previous one', async () => {
  const email = newEmail();
  expect(await signup(email, password, ' Ada ')).toMatchObject({ success: true, isNewUser: true });
  const { uid } = currentUser();
  await expect
    .poll(() => profileOf(uid))
    .toMatchObject({
      name: 'Ada',
      email,
      createdAt: expect.anything(),
      lastLoginAt: expect.any(String),
      previousLoginAt: null,
      firstTouch: { platform: 'web' },
    });
  expect(currentUser().displayName).toBe('Ada');
  // Sign-up has just sent a verification mail, so asking for another right away must be refused
  // with a waiting time.
  expect(await resendVerification()).toMatchObject({
    error: expect.stringMatching(
      /^Verification email was just sent. Try again in about \d+ seconds.$/,
    ),
  });
  const before = await profileOf(uid);
  await logout();
  await login(email, password);
  // The second log-in follows within moments and must leave the recorded time as it was.
  expect((await profileOf(uid)).lastLoginAt).toBe(before.lastLoginAt);
});

test('a user whose sign-up saved no profile still gets its date', async () => {
  const user = await newUser();
  // `creationTime` is a UTC string without milliseconds, so the stored timestamp is put into the
  // same form before comparing.
  await expect
    .poll(async () => (await profileOf(user.uid)).createdAt?.toDate().toUTCString())
    .toBe(user.metadata.creationTime);
});

test('the time zone for e-mails is that of the browser opened last until the user chooses one', async () => {
  const user = await newUser();
  const stored = doc(db, 'users', user.uid);
  const save = (change: UserProfile) => setDoc(stored, change, { merge: true });
  await save({ timezone: 'UTC' });
  const seen: (UserProfile | null)[] = [];
  const stop = followUserProfile(user, ({ userData }) => seen.push(userData));
  // Waits until the server has confirmed the document and no local write is pending. Otherwise a
  // time zone written by `followUserProfile` could land after the saves below and overwrite them.
  await new Promise<void>((resolve) => {
    onSnapshot(stored, { includeMetadataChanges: true }, ({ metadata }) => {
      if (!metadata.fromCache && !metadata.hasPendingWrites) resolve();
    });
  });
  await save({ timezone: 'Australia/Sydney' }); // As another device does.
  // An unrelated change delivers a new snapshot to the running listener, which must not put this
  // device's time zone back.
  await save({ phoneNumber: '555 0199' });
  expect((await profileOf(user.uid)).timezone).toBe('Australia/Sydney');
  await save({ notificationPreferences: { timeZone: 'Europe/Paris' } });
  // An explicit choice in the preferences has to win over 'Australia/Sydney' and reach the
  // listener as the plain `timezone` field.
  await expect.poll(() => seen.at(-1)?.timezone).toBe('Europe/Paris');
  stop();
});

/**
 * Does what a click on the mailed link would do: finds the first mail to this address that
 * contains a code and applies that code.
 */
async function verify(email: string) {
  const outbox = await fetch(`${settings.servedOrigin}/outbox.json`);
  const mails: { to: string; text: string }[] = await outbox.json();
  const mail = mails.find(({ to, text }) => to === email && text.includes('oobCode'))?.text ?? '';
  await applyActionCode(auth, /oobCode=([\w-]+)/.exec(mail)?.[1] ?? '');
}

test('a referral is credited once the new user has verified their e-mail address', async () => {
  const [inviter, email] = [newEmail(), newEmail()];
  await signup(inviter, password);
  await verify(inviter);
  // The referral code is the start of the inviter's id in capitals: an id beginning with
  // 'aB3dE6gH9k' gives 'AB3DE6GH'.
  const code = currentUser().uid.slice(0, 8).toUpperCase();
  rememberReferral(code);
  await signup(email, password);
  // The new user is still unverified here, so this refresh must not credit anybody. The same call
  // after `verify` must, and then drops the remembered code from local storage.
  await refreshCurrentUser();
  expect(await storedIn('referrals')).not.toContain(code);

  await verify(email);
  await refreshCurrentUser();
  expect(await storedIn('referrals')).toContain(`"code":"${code}"`);
  expect(localStorage.getItem('tivalune_referral')).toBeNull();
});

test('a Google account cannot be reauthenticated with another one', async () => {
  const [ada, eve] = [newEmail(), newEmail()];
  // The tokens are handed out in this order: Ada signs in, Eve's is refused as a mismatch, and
  // Ada's second one is accepted.
  const tokens = await Promise.all([ada, eve, ada].map(googleToken));
  const browserSignIn = async () => ({ ok: true as const, idToken: tokens.shift() ?? '' });
  window.desktopBridge = { isDesktopShell: true, googleAuth: { browserSignIn } };
  expect(await googleSignIn()).toEqual({ success: true, isNewUser: true });
  expect(await confirmWithGoogle()).toMatchObject({ code: 'user-mismatch' });
  expect(await confirmWithGoogle()).toEqual({ success: true });
  // The tests share `window`, so a bridge left behind would affect those that follow.
  delete window.desktopBridge;
});

test('a profile that is turned off during a slow rename stays private', async () => {
  await signup(newEmail(), password, 'Ada');
  const user = currentUser();
  await setPublicProfile(user, true);
  // Holds up the first step of the rename, the change in the auth service, for 1000 ms. The
  // profile is turned off after 300 ms, so the rename reaches its public step when the profile is
  // already private, and must not publish it again.
  await testSwitch('delay', { path: 'accounts:update', ms: 1000, times: 1 });
  const [renamed] = await Promise.all([
    updateProfile('Ada Byron'),
    setTimeout(300).then(() => setPublicProfile(user, false)),
  ]);
  expect(renamed).toEqual({ success: true });
  expect(await storedIn('publicProfiles')).not.toContain(user.uid);
});

test('a deleted account leaves nothing behind', async () => {
  const email = newEmail();
  await signup(email, password, 'Ada');
  const user = currentUser();
  const { uid } = user;
  expect(signInProviders(user)).toEqual({ password: true, google: false });
  await setPublicProfile(currentUser(), true);
  expect(await updateProfile(' Ada Byron ')).toEqual({ success: true });
  // The id marks each of these documents as the user's own, so one search for it finds whatever
  // was not deleted.
  const own = { userId: uid, name: 'Mom' };
  for (const name of ['contacts', 'events', 'reminders', 'emailLogs']) {
    await addDoc(collection(db, name), own);
  }
  await addDoc(collection(db, `users/${uid}/greetings`), own);
  const paths = ['contacts', 'events', 'reminders', 'emailLogs', 'users', 'publicProfiles'];
  const everywhere = async () =>
    (await Promise.all([...paths, `users/${uid}/greetings`].map(storedIn))).join();
  // Shows that the search does find the user's data; without this, the check for nothing left
  // could pass on an empty result.
  expect(await everywhere()).toContain('Ada Byron');

  // A user who signed in long ago has to reauthenticate.
  const [code, message] = ['failed-precondition', 'Recent sign-in required.'];
  // `classifyDeletionError` maps this code to 'recent-login', the reason expected next.
  await testSwitch('fail', { function: 'deleteSelfAccount', code, message });
  expect(await deleteAccount(user)).toMatchObject({ success: false, reason: 'recent-login' });
  expect(await confirmPassword('guessed')).toMatchObject({
    error: 'That password is not right. Try again.',
  });
  expect(await confirmPassword(password)).toEqual({ success: true });
  // The confirmed password counts as a new sign-in, so its age is now below the 240 seconds
  // allowed.
  expect(await secondsSinceSignIn()).toBeLessThan(REAUTH_AFTER_SECONDS);
  expect(await deleteAccount(user)).toEqual({ success: true });
  expect(auth.currentUser).toBeNull();
  expect(await everywhere()).not.toContain(uid);
  expect(sessionStorage.getItem('tivalune_account_deleted')).toBe('1');
  // A deletion that the user asked for must not be marked as a session that ended by itself.
  expect(sessionStorage.getItem('tivalune_session_ended')).toBeNull();

  // Whoever has logged in since keeps their account.
  await newUser();
  // Refused before any request is sent, because the id of the deleted user no longer matches the
  // current one.
  expect(await deleteAccount(user)).toMatchObject({ success: false, reason: 'other' });
});
