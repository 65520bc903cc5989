/*
 * Runs the whole life of a deleted account against a database in a temporary folder, with a clock
 * that the test moves by hand. It fills the store with records of two people, deletes one of them,
 * and then checks the rows and the raw bytes on disk. Afterwards it steps the clock on twice, to
 * see what the expiry job still removes. The order matters, since each check relies on the state
 * and the time left by the steps before.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { DAY, MINUTE } from '#rules/civilDate.ts';
import { openTestServices } from '../../tests/helpers/services.ts';
import { tempFolder } from '../../tests/helpers/tempFolder.ts';
import { openDatabase } from '../database/database.ts';
import { deleteExpired } from '../expiry.ts';
import deleteSelfAccount from '../functions/deleteSelfAccount.ts';
import trackVisitorEvent from '../functions/trackVisitorEvent.ts';

const email = 'ruth@example.com';

test('deleting an account takes a recent sign-in, and leaves only what the privacy policy names', async () => {
  const folder = tempFolder();
  const database = openDatabase(folder);
  onTestFinished(() => database.close());
  // The services read this variable through a closure, so raising it ages sessions, tries and
  // deleted records together.
  let now = Date.now();
  const services = openTestServices(() => now, database);
  const { accounts, accountMails, documents } = services;
  deleteExpired(services);
  const signIn = (address: string) =>
    accounts.logInWithGoogle({ id: address, email: address, name: '' }, true).tokens;
  const remove = (idToken = '') =>
    deleteSelfAccount({ ...services, caller: accounts.sessions.callerOf(idToken), data: {} });
  const { localId: uid = '', idToken } = signIn(email) ?? {};
  const other = signIn('ada@example.com')?.localId ?? '';

  const card = (creatorUid: string, recipient: string) => ({
    creatorUid,
    recipient,
    contributorUids: [uid, other],
    messages: [{ uid, text: 'All the best!', sender: 'Ruth' }],
  });
  // The phrase 'a secret' marks text that must be gone from the disk later. The long notes come to
  // 18,000 characters, enough that deleting them leaves whole pages free.
  documents
    .batch()
    .set(`users/${uid}`, { email })
    .set(`users/${uid}/greetings/1`, { text: 'a secret' })
    .set(`publicProfiles/${uid}`, { displayName: 'a secret' })
    .set('contacts/1', { userId: uid, eventDateKey: 'a secret', notes: 'a secret '.repeat(2000) })
    .set('contacts/2', { userId: other })
    .set('events/1', { userId: uid })
    .set('contacts/3', { userId: uid, name: 'a secret' })
    .set('somethingNew/1', { userId: uid })
    .set(`referrals/${uid}`, { referrerId: uid })
    .set('groupCards/1', card(uid, 'a secret'))
    .set('groupCards/2', card(other, 'Eve'))
    .commit();
  // Deleted before the account is, so the search of the files also covers what an earlier deletion
  // left behind.
  documents.batch().delete('contacts/3').commit();
  database.exec("INSERT INTO reminder_mails VALUES ('2026-03-02', '1', 1, 0)");
  accountMails.sendVerification({ uid, email });
  accountMails.sendPasswordReset(email);
  for (const eventName of ['utm_visit', 'first_date_abandoned']) {
    const data = { eventName, visitorId: 'v', sessionId: 's', metadata: { path: 'a secret' } };
    trackVisitorEvent({ ...services, caller: accounts.sessions.callerOf(idToken ?? ''), data });
  }
  // Leaves an attempt linked to the uid, which must be gone from `tries` after the erasure.
  await accounts.logIn(email, 'wrong').catch(() => {});

  // One millisecond over five minutes makes the first sign-in too old; the fresh one below is
  // accepted.
  now += 5 * MINUTE + 1;
  expect(() => remove(idToken)).toThrow(/recent sign-in required/);
  await remove(signIn(email)?.idToken);

  const column = (sql: string) => database.prepare(sql).all().flatMap(Object.values);
  const paths = () => column('SELECT path FROM documents ORDER BY path');
  // The other person's contact and card stay, as does the referral. The user path beside them is
  // the tombstone of the deleted profile.
  const kept = ['contacts/2', 'groupCards/2', `referrals/${uid}`];
  expect(paths()).toEqual([...kept, `users/${uid}`]);
  expect(documents.get('groupCards/2')).toMatchObject({
    contributorUids: ['anonymous', other],
    messages: [{ uid: 'anonymous', text: 'All the best!' }],
  });
  // Reads every file in the folder, whatever its name. Latin-1 turns each byte into one character,
  // so binary content can be searched as text.
  const files = readdirSync(folder).map((name) => readFileSync(join(folder, name), 'latin1'));
  expect(files.join().match(/a secret|ruth@example/g)).toBeNull();
  // Only the limits on mails to the inbox are left, which no account is linked to.
  expect(column('SELECT uid FROM tries')).toEqual([null, null]);
  expect(column('SELECT * FROM reminder_mails')).toEqual([]);
  expect(accounts.sessions.callerOf(idToken ?? '')).toBeUndefined();

  const freePages = () => column('PRAGMA freelist_count')[0];
  expect(freePages()).toBeGreaterThan(0);
  // After 29 days the free pages are gone but the tombstone is still there; two days later it has
  // expired too, along with the remaining tries.
  now += 29 * DAY;
  deleteExpired(services);
  expect(freePages(), 'the file has been rewritten').toBe(0);
  expect(paths()).toContain(`users/${uid}`);
  now += 2 * DAY;
  deleteExpired(services);
  expect([paths(), column('SELECT * FROM tries')]).toEqual([kept, []]);
});
