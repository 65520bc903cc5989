/*
 * Creates records of the kinds that deleteExpired clears, then runs it on day 399 and on day 401
 * and counts the rows left in each table. The services share a clock that reads `now`, so adding
 * to it ages everything at once.
 */
import { expect, test } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { callerOf, openTestServices } from '../tests/helpers/services.ts';
import { deleteExpired } from './expiry.ts';
import sendGreetingEmail from './functions/sendGreetingEmail.ts';
import trackVisitorEvent from './functions/trackVisitorEvent.ts';
import { startInstall } from './slack/installs.ts';

test('after 400 days only what users wrote, and sessions in use, are left', () => {
  let now = Date.now();
  const services = openTestServices(() => now);
  const { accounts, accountMails, database, documents } = services;
  const google = { id: '1', email: 'ruth@example.com', name: 'Ruth' };
  const signIn = () => accounts.logInWithGoogle(google, true).tokens;
  // Two sessions of one account: only the second is refreshed later on.
  const [unused, used] = [signIn(), signIn()];
  const uid = used?.localId ?? '';
  const caller = { ...callerOf(uid), email: google.email };

  for (const eventName of ['utm_visit', 'first_date_abandoned']) {
    const data = { eventName, visitorId: 'v', sessionId: 's', metadata: {} };
    trackVisitorEvent({ ...services, caller, data });
  }
  startInstall(documents, uid, now);
  accountMails.sendPasswordReset(google.email);
  documents.batch().set(`users/${uid}/greetings/1`, { text: 'Hi' }).commit();
  const message = { recipientName: 'Ann', senderName: 'Ruth', greetingText: 'Hi', occasion: '' };
  const data = { ...message, recipientEmail: 'ann@example.com', greetingId: '1' };
  sendGreetingEmail({ ...services, caller, data });

  const count = () =>
    ['codes', 'mails', 'sessions', 'visitor_events', 'documents'].map(
      (table) => database.prepare(`SELECT count(*) AS count FROM ${table}`).get()?.count,
    );
  now += 399 * DAY;
  // Refreshing on day 399 renews this session's time of use, so on day 401 it is two days old
  // while the other is past the limit.
  accounts.sessions.refresh(used?.refreshToken ?? '');
  deleteExpired(services);
  // The counts follow the order of the tables above. At 399 days these records are still within
  // their lifetime.
  expect(count()).toEqual([1, 2, 2, 2, 7]);
  now += 2 * DAY;
  deleteExpired(services);
  expect(count()).toEqual([0, 0, 1, 0, 3]);
  // The log of a greeting that was sent is exempt from deletion, unlike other log entries of the
  // same age.
  expect(documents.list('emailLogs')).toMatchObject([{ data: { type: 'greeting_email' } }]);
  expect(accounts.sessions.refresh(unused?.refreshToken ?? '')).toBeUndefined();
  expect(accounts.sessions.refresh(used?.refreshToken ?? '')).toMatchObject({ localId: uid });
});
