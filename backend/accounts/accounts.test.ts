/*
 * Tests accounts, sessions, e-mailed codes and mail limits through the real services, on a
 * database in memory. Before each test, `beforeEach` opens new services, so no accounts, mails or
 * counted tries carry over. Time stands still until a test calls `wait`, which lets limits and
 * expiry be checked to the exact moment. Codes are taken from the text of the newest mail, as a
 * user would get them.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { HOUR, MINUTE } from '#rules/civilDate.ts';
import { openMemoryDatabase } from '../database/database.ts';
import sendAuthVerificationEmail from '../functions/sendAuthVerificationEmail.ts';
import { openServices } from '../services.ts';
import { answerWith } from '../web/server.ts';
import { serveAccounts } from './accountRequests.ts';

const email = 'ruth@example.com';
const password = 'birthdays';

/**
 * The services read the time through the closure over `now`, so `wait` moves it for all of them at
 * once, without any real delay.
 */
function openWithClock() {
  let now = Date.parse('2026-03-05T12:00:00Z');
  const database = openMemoryDatabase();
  const webOrigin = 'http://localhost:5173';
  const wait = (ms: number) => {
    now += ms;
  };
  return { ...openServices({ database, clock: () => now, webOrigin }), wait };
}

let services: ReturnType<typeof openWithClock>;
beforeEach(() => {
  services = openWithClock();
});

/**
 * Passes no welcome callback, so this sign-up sends no mail and the tests can count from an empty
 * outbox.
 */
async function signUp(address = email) {
  const tokens = await services.accounts.signUp(address, password);
  if (!tokens) throw new Error('The sign-up gave no tokens.');
  return tokens;
}

/** Calls a cloud function as whoever has the token. */
const callAs = (idToken: string) => ({
  ...services,
  caller: services.accounts.sessions.callerOf(idToken),
  data: {},
});

/**
 * The newest mail comes first in the list. Without a mail or a code in it, the result is an empty
 * string.
 */
const newestCode = () => /oobCode=([\w-]+)/.exec(services.mail.list()[0]?.text ?? '')?.[1] ?? '';

test('a sign-up says when nothing can be saved', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { accounts, accountMails, tokens, database } = services;
  const handler = serveAccounts(accounts, accountMails, tokens);
  const server = createServer(answerWith([handler], [])).listen(0, '127.0.0.1');
  await once(server, 'listening');
  // `fetch` may keep its connection open, which would hold up the closing of the server, so the
  // connections are closed as well.
  onTestFinished(() => void server.close().closeAllConnections());
  // From here on SQLite refuses to write, so the sign-up fails for a reason that isn't the user's.
  // The handler must report that as UNAVAILABLE.
  database.exec('PRAGMA query_only = ON');
  const path = 'identitytoolkit.googleapis.com/v1/accounts:signUp';
  const answer = await fetch(`http://127.0.0.1:${Object(server.address()).port}/${path}`, {
    method: 'POST',
    body: JSON.stringify({ email: 'new@example.com', password }),
  });
  expect(await answer.json()).toMatchObject({
    error: { message: expect.stringMatching(/^UNAVAILABLE : \w/) },
  });
  logged.mockRestore();
});

test('log-in hides who has an account, and is blocked after too many attempts', async () => {
  const { accounts, accountMails, wait } = services;
  await signUp();
  // An address without an account gets the same error as a wrong password.
  const unknown = accounts.logIn('somebody@example.com', password);
  await expect(unknown).rejects.toThrow('INVALID_LOGIN_CREDENTIALS');
  for (let tries = 0; tries < 20; tries++) {
    await expect(accounts.logIn(email, 'wrong')).rejects.toThrow('INVALID_LOGIN_CREDENTIALS');
  }
  // After 20 wrong passwords even the right one is refused, until 15 minutes have passed. The
  // log-in after that also shows that spaces and capitals in the address don't matter.
  await expect(accounts.logIn(email, password)).rejects.toThrow('TOO_MANY_ATTEMPTS_TRY_LATER');
  wait(15 * MINUTE);
  expect(await accounts.logIn(' Ruth@Example.com', password)).toMatchObject({ email });

  // Blocks the account again. This time no wait follows: choosing a new password lifts the block.
  for (let tries = 0; tries < 20; tries++) await accounts.logIn(email, 'wrong').catch(() => {});
  accountMails.sendPasswordReset(email);
  await accounts.resetPassword(newestCode(), 'anniversaries');
  expect(await accounts.logIn(email, 'anniversaries')).toMatchObject({ email });
});

// The changes are functions because this table is built before `beforeEach` has set `services`.
test.each([
  ['is reset', () => services.accounts.resetPassword(newestCode(), 'anniversaries')],
  [
    'goes to its owner',
    () => services.accounts.logInWithGoogle({ id: '1', email, name: 'Ruth' }, true),
  ],
  ['is deleted', () => services.accounts.remove(services.accounts.withEmail(email)?.uid ?? '')],
])(
  'a log-in with the old password while an account %s gets no lasting session',
  async (_, change) => {
    const { accounts, accountMails } = services;
    await signUp();
    accountMails.sendPasswordReset(email);
    const logIn = () => accounts.logIn(email, password).catch(({ message }) => message);
    // This log-in starts before the change and the eight others right after it, so that hashing
    // and change overlap in different orders. Nothing here may be awaited until all have started.
    const early = logIn();
    const changed = change();
    // More than are hashed side by side, so that the last ones end after a reset.
    const late = Array.from({ length: 8 }, logIn);
    await changed;
    // Either outcome is fine for a log-in: it is refused, or it gets tokens whose session has
    // already been revoked.
    for (const answer of await Promise.all([early, ...late])) {
      if (answer !== 'INVALID_LOGIN_CREDENTIALS') {
        expect(accounts.sessions.refresh(answer.refreshToken)).toBeUndefined();
      }
    }
  },
);

test('an ID token is valid for an hour and can be refreshed until the session is revoked', async () => {
  const { accounts, accountMails, wait } = services;
  const { sessions } = accounts;
  const { idToken, refreshToken, localId: uid } = await signUp();
  expect(sessions.callerOf(idToken)).toMatchObject({ uid, email, emailVerified: false });
  expect(sessions.callerOf(refreshToken)).toBeUndefined();
  const [header, claims = '', signature] = idToken.split('.');
  // Puts another address into the claims but keeps the old signature, which then no longer fits.
  const forged = Buffer.from(claims, 'base64url').toString().replace(email, 'ada@example.com');
  const forgedToken = [header, Buffer.from(forged).toString('base64url'), signature].join('.');
  expect(sessions.callerOf(forgedToken)).toBeUndefined();

  // At exactly one hour the ID token has already expired, while the refresh token still works.
  wait(HOUR);
  expect(sessions.callerOf(idToken)).toBeUndefined();
  const renewed = sessions.refresh(refreshToken);
  expect(sessions.callerOf(renewed?.idToken ?? '')).toMatchObject({ uid });

  accountMails.sendPasswordReset(email);
  await accounts.resetPassword(newestCode(), 'anniversaries');
  expect(sessions.refresh(refreshToken)).toBeUndefined();
  // This ID token is still within its hour; it fails because the reset revoked its session.
  expect(sessions.callerOf(renewed?.idToken ?? '')).toBeUndefined();
});

test('an e-mailed code works once, for its own purpose, until it expires', async () => {
  const { accounts, accountMails, mail, wait } = services;
  await signUp();
  accountMails.sendPasswordReset('somebody@example.com');
  expect(mail.list()).toEqual([]);

  accountMails.sendPasswordReset(email);
  const code = newestCode();
  // A reset code can't confirm an address, and neither this attempt nor the weak password below
  // uses it up: the reset after them succeeds with the same code.
  expect(() => accounts.verifyEmail(code)).toThrow('INVALID_OOB_CODE');
  await expect(accounts.resetPassword(code, 'short')).rejects.toThrow('WEAK_PASSWORD');
  await accounts.resetPassword(code, 'anniversaries');
  await expect(accounts.resetPassword(code, password)).rejects.toThrow('INVALID_OOB_CODE');
  await accounts.logIn(email, 'anniversaries');

  accountMails.sendPasswordReset(email);
  wait(HOUR);
  await expect(accounts.resetPassword(newestCode(), password)).rejects.toThrow('EXPIRED_OOB_CODE');
});

test('verification e-mails are limited to one in 90 seconds and five a day', async () => {
  const { mail, wait } = services;
  const { idToken } = await signUp();
  const send = () => sendAuthVerificationEmail(callAs(idToken));
  expect(send()).toMatchObject({ throttled: false });
  wait(30_000);
  // Of the 90 seconds, 30 have passed, so 60 are left.
  expect(send()).toEqual({ throttled: true, retryAfterSeconds: 60, reason: 'recent' });
  // Four more make five. The next attempt also comes two minutes after the last, so the pause is
  // over and the daily limit is what stops it.
  for (let more = 0; more < 4; more++) {
    wait(2 * MINUTE);
    expect(send()).toMatchObject({ throttled: false });
  }
  wait(2 * MINUTE);
  expect(send()).toMatchObject({ throttled: true, reason: 'daily_limit' });
  expect(mail.list()).toHaveLength(5);
});

test('Google sign-in links by e-mail address and removes the password of an unverified account', async () => {
  const { accounts } = services;
  const { localId: uid, refreshToken } = await signUp();
  const google = { id: '1', email, name: 'Ruth' };
  // The address was never confirmed, so whoever chose the password may not own it. Google's user
  // gets the same account, but the old password and session end.
  const { tokens, isNew } = accounts.logInWithGoogle(google, true);
  expect([tokens?.localId, isNew]).toEqual([uid, false]);
  expect(accounts.sessions.refresh(refreshToken)).toBeUndefined();
  await expect(accounts.logIn(email, password)).rejects.toThrow('INVALID_LOGIN_CREDENTIALS');
  const stranger = { id: '2', email: 'ada@example.com', name: '' };
  expect(() => accounts.logInWithGoogle(stranger, false)).toThrow('EMAIL_NOT_FOUND');
});

/** Runs `work` on a disk that is full when a statement comes, and again when it has space. */
async function againWithSpace<Result>(statement: string, work: () => Result) {
  const { database } = services;
  // The trigger aborts the chosen statement, as a full disk would, and `work` has to fail as a
  // whole. The async wrapper below turns a direct throw into a rejection, so `work` may be
  // synchronous or not.
  database.exec(`CREATE TRIGGER full BEFORE ${statement} BEGIN SELECT RAISE(ABORT, 'full'); END`);
  await expect((async () => work())()).rejects.toThrow('full');
  database.exec('DROP TRIGGER full');
  return work();
}

test.each(['UPDATE OF password ON accounts', 'INSERT ON sessions', 'INSERT ON mails'])(
  'a sign-up that a full disk interrupts at "%s" leaves nothing behind',
  async (statement) => {
    const { accounts, accountMails, mail } = services;
    const signUp = () => accounts.signUp(email, password, accountMails.sendWelcome);
    expect(await againWithSpace(statement, signUp)).toMatchObject({ email });
    // Exactly one welcome proves that the failed attempt wasn't counted either: `sendWelcome`
    // allows an inbox one a day and would have skipped this one.
    expect(mail.list()).toMatchObject([{ to: email, subject: 'Welcome to Tivalune!' }]);
  },
);

test('neither do a Google sign-up, links and the e-mails with them', async () => {
  const { accounts, accountMails } = services;
  const { localId: uid } = await signUp();
  const sendVerification = () => accountMails.sendVerification({ uid, email });
  const sent = await againWithSpace('INSERT ON mails', sendVerification);
  // Had the failed attempt been counted, the 90-second pause would throttle this one.
  expect(sent).toMatchObject({ throttled: false });
  const verification = newestCode();
  // The second run uses the same code, so a failed confirmation must leave it valid. The reset
  // below checks the same.
  await againWithSpace('UPDATE ON accounts', () => accounts.verifyEmail(verification));
  accountMails.sendPasswordReset(email);
  const reset = newestCode();
  await againWithSpace('UPDATE ON accounts', () => accounts.resetPassword(reset, 'anniversaries'));
  await accounts.logIn(email, 'anniversaries');

  const ada = { id: '2', email: 'ada@example.com', name: 'Ada' };
  const signInAda = () => accounts.logInWithGoogle(ada, true, accountMails.sendWelcome);
  expect(await againWithSpace('INSERT ON sessions', signInAda)).toMatchObject({ isNew: true });
});

test('reset e-mails are limited to five an hour, alike for known and unknown addresses', async () => {
  const { accountMails, mail } = services;
  await signUp();
  const ask = (address: string) =>
    Array.from({ length: 7 }, () => accountMails.sendPasswordReset(address).throttled);
  // Both lists hold five times false, then twice true. The clock stands still, so the five stay
  // used up for the other spelling below.
  expect(ask('nobody@example.com')).toEqual(ask(email));
  expect(ask(' RUTH@example.com')).not.toContain(false);
  expect(mail.list()).toHaveLength(5);

  await signUp('ruth@bücher.example');
  // The domain's Unicode and ASCII forms are one address: asking with the first uses up the limit
  // of the second, with or without an account.
  for (const name of ['ruth', 'nobody']) {
    expect(ask(`${name}@bücher.example`)).toContain(false);
    expect(ask(`${name}@xn--bcher-kva.example`)).not.toContain(false);
  }
});

test('whoever asks for aliases of an address keeps no reset e-mail from it', async () => {
  const { accounts, accountMails } = services;
  const { localId: uid } = await signUp();
  const askAfter = (alias: string) => {
    for (let asked = 0; asked < 7; asked++) accountMails.sendPasswordReset(alias);
    return accountMails.sendPasswordReset(email);
  };
  // No account has this alias, so its requests count for the alias alone and not for the inbox.
  expect(askAfter('ruth+1@example.com')).toEqual({ throttled: false });

  accountMails.sendVerification({ uid, email });
  accounts.verifyEmail(newestCode());
  await signUp('ruth+2@example.com');
  // Now the alias has an unverified account, whose requests do count for the inbox. Ruth's address
  // is verified by then, so that limit no longer applies to her.
  expect(askAfter('ruth+2@example.com')).toEqual({ throttled: false });
});

test('after ten reset e-mails in a day, one an hour still goes out', async () => {
  const { accountMails, mail, wait } = services;
  await signUp();
  const sentEachHour = Array.from({ length: 26 }, () => {
    const before = mail.list().length;
    for (let asked = 0; asked < 7; asked++) accountMails.sendPasswordReset(email);
    wait(HOUR);
    return mail.list().length - before;
  });
  // The first two hours reach ten mails. From then on the last day holds at least ten, so one of
  // the seven requests in an hour gets through, for the other 24 hours.
  expect(sentEachHour).toEqual([5, 5, ...Array(24).fill(1)]);
});

test("neither aliases nor deleted accounts get more mails into a stranger's inbox", async () => {
  const { accounts, accountMails, mail } = services;
  for (const address of [email, email, 'ruth+2@example.com']) {
    const { localId: uid } = await signUp(address);
    accountMails.sendWelcome({ uid, email: address, emailVerified: false });
    for (let asked = 0; asked < 5; asked++) accountMails.sendPasswordReset(address);
    accounts.remove(uid);
  }
  // One welcome and five resets for all three accounts together, since the counts belong to the
  // inbox and outlive `remove`.
  expect(mail.list()).toHaveLength(1 + 5);
});
