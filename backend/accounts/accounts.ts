/*
 * Opens the account store on a SQLite database: it signs people up, logs them in by password or
 * through Google, and redeems mailed codes. Statements are prepared once and shared by the
 * returned methods, along with one session store, one code store and one record of log-in
 * attempts. Passwords are hashed before a transaction begins, because hashing is asynchronous and
 * the transaction callbacks run synchronously. Whatever can have changed during the hashing is
 * therefore looked up afterwards. The log-in and sign-up methods end in `signIn`, which starts the
 * session whose tokens the caller receives.
 */
import { randomBytes } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { MINUTE } from '#rules/civilDate.ts';
import type { Clock } from '../clock.ts';
import { transaction } from '../database/database.ts';
import { openTries } from '../tries.ts';
import { AccountError } from './accountError.ts';
import { isAddress, normalAddress } from './address.ts';
import { openCodes } from './codes.ts';
import { hashPassword, isPassword } from './passwords.ts';
import { openSessions } from './sessions.ts';
import type { Tokens } from './tokens.ts';

/** Looser than the web app's own limit of five attempts for each tab. */
const wrongPasswords = { most: 20, within: 15 * MINUTE };
/**
 * The key under which log-in attempts are counted. `logIn` and `resetPassword` must build it from
 * the same normalised address, or a reset would not lift the limit.
 */
const loginTo = (email: string) => `log-in ${email}`;

/**
 * Spreading the string counts code points rather than UTF-16 units, so six emoji count as 6
 * although their `length` is 12. Callers run this before hashing, so a refused password costs no
 * scrypt run.
 */
function checkNewPassword(password: string) {
  const length = [...password].length;
  if (length < 6) throw new AccountError('WEAK_PASSWORD : Use at least 6 characters.');
  if (length > 4096) throw new AccountError('WEAK_PASSWORD : Use at most 4096 characters.');
}

export type GoogleAccount = { id: string; email: string; name: string };

export type Account = {
  uid: string;
  email: string;
  emailVerified: boolean;
  name: string | null;
  photo: string | null;
  googleId: string | null;
  hasPassword: boolean;
  createdAt: number;
  signedInAt: number;
};

type Welcome = (account: Pick<Account, 'uid' | 'email' | 'emailVerified'>) => void;

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null);

/** User accounts with their passwords and Google identities. */
export function openAccounts(database: DatabaseSync, clock: Clock, tokens: Tokens) {
  const sessions = openSessions(database, clock, tokens);
  const codes = openCodes(database, clock);
  const tries = openTries(database, clock);

  const byUid = database.prepare('SELECT * FROM accounts WHERE uid = ?');
  const byEmail = database.prepare('SELECT * FROM accounts WHERE email = ?');
  // Comparing with NULL is never true in SQL, so an account without a password cannot match here.
  const byPassword = database.prepare('SELECT uid FROM accounts WHERE email = ? AND password = ?');
  const byGoogleId = database.prepare('SELECT * FROM accounts WHERE google_id = ?');
  // Finds a uid by its beginning as a range: '12ab34cd' looks from '12ab34cd' up to '12ab34cdg'.
  // Since 'g' sorts after every hex digit, each continuation of the prefix lies inside.
  const byUidStart = database.prepare("SELECT * FROM accounts WHERE uid >= ?1 AND uid < ?1 || 'g'");
  const add = database.prepare(
    'INSERT INTO accounts (uid, email, created_at, signed_in_at) VALUES (?, ?, ?, ?)',
  );
  const setPassword = database.prepare('UPDATE accounts SET password = ? WHERE uid = ?');
  const setVerified = database.prepare('UPDATE accounts SET email_verified = 1 WHERE uid = ?');
  const setGoogleId = database.prepare('UPDATE accounts SET google_id = ? WHERE uid = ?');
  const setProfile = database.prepare('UPDATE accounts SET name = ?, photo = ? WHERE uid = ?');
  const setSignedIn = database.prepare('UPDATE accounts SET signed_in_at = ? WHERE uid = ?');
  const remove = database.prepare('DELETE FROM accounts WHERE uid = ?');

  // Passes a missing row on as undefined. The password hash stays behind; callers learn just
  // whether there is one.
  function toAccount(row: ReturnType<typeof byUid.get>): Account | undefined {
    return (
      row && {
        uid: String(row.uid),
        email: String(row.email),
        emailVerified: row.email_verified === 1,
        name: textOrNull(row.name),
        photo: textOrNull(row.photo),
        googleId: textOrNull(row.google_id),
        hasPassword: row.password !== null,
        createdAt: Number(row.created_at),
        signedInAt: Number(row.signed_in_at),
      }
    );
  }

  // Listeners run synchronously inside the transaction of whoever calls `markVerified`. They can
  // hear the same uid again, as a later Google log-in or password reset marks it once more.
  const verifiedListeners: ((uid: string) => void)[] = [];
  function markVerified(uid: string) {
    setVerified.run(uid);
    for (const listener of verifiedListeners) listener(uid);
  }

  // The uid is 28 lower-case hex digits, a form on which the prefix search for invite codes
  // depends. The address must already be normalised, since lookups compare it exactly.
  function create(email: string) {
    const uid = randomBytes(14).toString('hex');
    add.run(uid, email, clock(), clock());
    return uid;
  }

  // Checks nothing itself: callers must have established who is signing in.
  function signIn(uid: string, provider: 'password' | 'google.com') {
    setSignedIn.run(clock(), uid);
    return sessions.start(uid, provider);
  }

  return {
    sessions,
    codes,
    tries,
    onVerified: (listener: (uid: string) => void) => verifiedListeners.push(listener),
    get: (uid: string) => toAccount(byUid.get(uid)),
    withEmail: (email: string) => toAccount(byEmail.get(normalAddress(email))),
    /** An invite code is the first eight characters of the sender's uid. */
    withInviteCode: (code: string) =>
      /^[0-9a-f]{8}$/i.test(code) ? toAccount(byUidStart.get(code.toLowerCase())) : undefined,
    googleAccounts: () =>
      database
        .prepare('SELECT email, name FROM accounts WHERE google_id IS NOT NULL ORDER BY email')
        .all()
        .map(({ email, name }) => ({ email: String(email), name: String(name ?? '') })),

    /** `welcome` runs in the same transaction, as everything that is stored for a new account. */
    async signUp(address: string, password: string, welcome: Welcome = () => {}) {
      const email = normalAddress(address);
      if (!isAddress(email)) throw new AccountError('INVALID_EMAIL');
      checkNewPassword(password);
      const hash = await hashPassword(password);
      // Looked up after the hashing, during which another sign-up can have taken the address.
      // Nothing is awaited from here to the insert.
      if (byEmail.get(email)) throw new AccountError('EMAIL_EXISTS');
      return transaction(database, () => {
        const uid = create(email);
        setPassword.run(hash, uid);
        welcome({ uid, email, emailVerified: false });
        return signIn(uid, 'password');
      });
    },

    async logIn(address: string, password: string) {
      const email = normalAddress(address);
      const what = loginTo(email);
      if (tries.within(what, wrongPasswords.within).length >= wrongPasswords.most) {
        throw new AccountError('TOO_MANY_ATTEMPTS_TRY_LATER');
      }
      const found = byEmail.get(email);
      // Counted before the hashing is awaited, so attempts made in parallel count as well. With 20
      // on record inside 15 minutes the next one is refused, even with the right password; a
      // success clears the count.
      tries.add(what, textOrNull(found?.uid) ?? undefined);
      const stored = found?.password instanceof Uint8Array ? found.password : null;
      const isRight = await isPassword(password, stored);
      return transaction(database, () => {
        // While the hash was computed, the account can have got another password, or been deleted.
        const account = isRight && byPassword.get(email, stored);
        if (!account) throw new AccountError('INVALID_LOGIN_CREDENTIALS');
        tries.clear(what);
        return signIn(String(account.uid), 'password');
      });
    },

    /**
     * Google has verified the e-mail address, so this signs in to the account that already has it.
     */
    logInWithGoogle(google: GoogleAccount, mayCreate: boolean, welcome: Welcome = () => {}) {
      const email = normalAddress(google.email);
      // The Google id goes first, so somebody whose Google address has changed still reaches the
      // same account, which keeps its stored address.
      const found = toAccount(byGoogleId.get(google.id) ?? byEmail.get(email));
      if (!found && !mayCreate) throw new AccountError('EMAIL_NOT_FOUND');
      return transaction(database, () => {
        const uid = found?.uid ?? create(email);
        if (found && !found.emailVerified) {
          // Whoever set this password never proved that they own the e-mail address.
          setPassword.run(null, uid);
          sessions.endAll(uid);
        }
        setGoogleId.run(google.id, uid);
        markVerified(uid);
        // The statement writes both columns, so the existing photo is handed back to survive. A
        // name that is already set is left alone, and an empty one from Google is stored as null.
        if (!found?.name) setProfile.run(google.name || null, found?.photo ?? null, uid);
        if (!found) welcome({ uid, email, emailVerified: true });
        return { tokens: signIn(uid, 'google.com'), isNew: !found };
      });
    },

    setProfile(uid: string, { name, photo }: Pick<Account, 'name' | 'photo'>) {
      setProfile.run(name, photo, uid);
    },

    verifyEmail: (code: string) =>
      transaction(database, () => {
        const uid = codes.redeem(code, 'VERIFY_EMAIL');
        markVerified(uid);
        return uid;
      }),

    /** Revokes all sessions. Following the link also verifies the e-mail address. */
    async resetPassword(code: string, password: string) {
      // A weak password fails before the code is redeemed, so the link can be used again with a
      // better one.
      checkNewPassword(password);
      const hash = await hashPassword(password);
      return transaction(database, () => {
        const uid = codes.redeem(code, 'PASSWORD_RESET');
        setPassword.run(hash, uid);
        markVerified(uid);
        sessions.endAll(uid);
        // Somebody locked out by wrong guesses can log in with the new password at once.
        tries.clear(loginTo(String(byUid.get(uid)?.email)));
        return uid;
      });
    },

    // Deletes the row in `accounts`; `eraseAccount` calls this amid its other deletions, in one
    // transaction.
    remove: (uid: string) => remove.run(uid),
  };
}

export type Accounts = ReturnType<typeof openAccounts>;
