/*
 * Runs the mail queue against a local SMTP server with scripted replies, and checks each mail's
 * state, the records of greetings, reminders and users, and what the server received. Each test
 * starts with a new server and an in-memory database, held in `server` and `system`, which the
 * helpers read at each call. A test that replaces either closes the old one itself, since
 * `afterEach` closes only the current ones. Most tests script `server.answers`, send something and
 * step through time with `runAfter`. The last one starts the backend as a server of its own and
 * uses real time.
 */
import { syncBuiltinESMExports } from 'node:module';
import { Socket } from 'node:net';
import timers from 'node:timers/promises';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { recordOf } from '#rules/untrusted.ts';
import { password, startMailServer } from '../../tests/helpers/mailServer.ts';
import { findPort, startServer } from '../../tests/helpers/server.ts';
import { callerOf } from '../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../database/database.ts';
import { addDate } from '../dates.ts';
import { limits } from '../documents/limits.ts';
import refreshGreetingDeliveryStatus from '../functions/refreshGreetingDeliveryStatus.ts';
import sendGreetingEmail from '../functions/sendGreetingEmail.ts';
import { openReminders } from '../reminders/reminders.ts';
import { openServices } from '../services.ts';
import { postToSlack } from '../slack/posts.ts';
import { openSmtp } from './smtp.ts';

const ruth = callerOf('ruth');

let server: Awaited<ReturnType<typeof startMailServer>>;
let system: ReturnType<typeof open>;
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * Given the database of an earlier system, this acts as a restart: the queue is still there, but
 * pauses and outcomes held in memory are gone. `withoutServer` shares the database, but its mails
 * are kept instead of queued.
 */
function open(database = openMemoryDatabase()) {
  const options = { database, clock: () => Date.now(), webOrigin: 'http://localhost' };
  const services = openServices({ ...options, hasMailServer: true });
  const smtp = openSmtp(services, { url: server.url, sender: 'hello@tivalune.example' });
  return { ...services, smtp, withoutServer: openServices(options) };
}

beforeEach(async () => {
  // Only `Date` is faked. Sockets and the queue's timers need real ones, but a timer that fires
  // finds the clock unmoved, so a postponed mail becomes due only when a test moves the time.
  vi.useFakeTimers({ toFake: ['Date'] });
  server = await startMailServer();
  system = open();
  system.documents.batch().set('users/ruth/greetings/hi', { text: 'Hi' }).commit();
});
afterEach(() => {
  vi.useRealTimers();
  system.smtp.close();
  server.close();
});

/**
 * The seconds count from the previous step, not from the start of the test. `run` also waits for a
 * run already in progress, so the states can be checked right afterwards.
 */
async function runAfter(seconds: number) {
  vi.setSystemTime(Date.now() + seconds * 1000);
  await system.smtp.run();
}

function sendGreeting(recipientEmail = 'ann@example.com') {
  // A line with nothing but a dot ends a message in SMTP, so it arrives only if it is escaped on
  // the way. The umlauts and the emoji check the encoding.
  const words = { recipientName: 'Ann', senderName: 'Zoë', greetingText: 'Grüße 🎂\n.\nBye' };
  const greeting = { greetingId: 'hi', isRepeat: true };
  const data = { ...words, recipientEmail, occasion: 'birthday', ...greeting };
  return sendGreetingEmail({ ...system, caller: ruth, data });
}
const greetingStatus = async () =>
  (await refreshGreetingDeliveryStatus({ ...system, caller: ruth, data: { greetingId: 'hi' } }))
    .status;
/**
 * Newest first, so in the expected arrays the mail that was sent last comes first.
 */
const states = () => system.mail.list().map(({ state }) => state);

test('a mail arrives as it was written; Slack posts and mails from before do not', async () => {
  system.withoutServer.accountMails.sendWelcome(ruth);
  system.documents
    .batch()
    .set('users/ruth', { slackIntegration: { channelName: 'team' } })
    .commit();
  postToSlack(system, 'ruth', { heading: 'Hi', paragraphs: [], action: { label: 'Go', url: '/' } });
  sendGreeting();
  expect(await greetingStatus()).toBe('queued');
  await runAfter(0);
  expect(server.seen).toMatchObject([
    {
      from: { value: [{ name: 'Tivalune', address: 'hello@tivalune.example' }] },
      to: { text: 'ann@example.com' },
      replyTo: { text: 'ruth@example.com' },
      subject: 'A message from Zoë',
      text: expect.stringContaining('Grüße 🎂\n.\nBye'),
      html: expect.stringContaining('Grüße 🎂'),
    },
  ]);
  // The greeting, the Slack post and the welcome mail. The last two were stored as `kept`, and the
  // queue selects only `queued` rows.
  expect(states()).toEqual(['accepted', 'kept', 'kept']);
  expect(await greetingStatus()).toBe('delivered');
});

test('no mail carries a tracking picture, since its address leads to this machine only', async () => {
  sendGreeting();
  await runAfter(0);
  expect(server.inbox[0]?.html).not.toMatch(/<img|\?mail/);
  expect(system.documents.get('users/ruth/greetings/hi')).toMatchObject({
    deliveryTracking: { trackingEnabled: false },
  });
});

test('mails that nobody wrote ask for no out-of-office reply', async () => {
  system.accountMails.sendWelcome(ruth);
  sendGreeting();
  await runAfter(0);
  // The welcome mail has no reply address and therefore gets the header. The greeting has Ruth's,
  // so an out-of-office reply would reach a person.
  const headers = server.inbox.map((mail) => mail.headers.get('auto-submitted'));
  expect(headers).toEqual(['auto-generated', undefined]);
});

test.each([
  ['connect', 421],
  ['login', 535],
  ['sender', 553],
  ['recipient', 450],
  ['recipient', 530],
  ['content', 451],
])('after %s fails with %i, the mail is tried again with growing pauses', async (command, code) => {
  server.answers[command] = [code, code];
  sendGreeting();
  // The first try fails at 0 s and sets a pause of 2 s, so nothing happens at 1 s. The second
  // fails at 2 s and doubles the pause to 4 s, so the run at 5 s does nothing either. The mail
  // goes at 6 s, with the step of one second below.
  for (const seconds of [0, 1, 1, 3]) await runAfter(seconds);
  expect([states(), server.answers[command]]).toEqual([['queued'], []]);
  expect(JSON.stringify([system.mail.list(), warn.mock.calls])).not.toContain('sesame');
  await runAfter(1);
  expect(server.inbox).toHaveLength(1);
  expect(warn).toHaveBeenLastCalledWith('The mail server takes e-mails again.');
  // The Message-ID is made from the stored `uuid`, so every try that gets as far as the content
  // carries the same one.
  expect(new Set(server.seen.map(({ messageId }) => messageId)).size).toBe(1);
});

// The code alone does not decide. With the same 550 5.1.0, a reply that names the sender's address
// leaves the mail queued, while one that names the recipient's ends it. The word "relay" does not
// decide either: it also occurs in the reply about an unknown user, which is final.
test.each([
  ['recipient', '554 5.7.1 <ann@example.com>: Relay access denied', 'queued'],
  ['recipient', '553 5.7.1 <hello@tivalune.example>: Sender address rejected', 'queued'],
  ['recipient', '550 5.1.0 <hello@tivalune.example>: Sender address rejected', 'queued'],
  ['recipient', '550 relay not permitted', 'queued'],
  ['content', '550 5.4.5 Daily user sending limit exceeded', 'queued'],
  ['content', '554 Message rejected: Email address is not verified.', 'queued'],
  ['recipient', '550 5.1.1 <ann@example.com>: User unknown in relay recipient table', 'refused'],
  ['recipient', '550 5.1.0 <ann@example.com>: Address rejected', 'refused'],
  ['content', '552 5.2.2 Mailbox full', 'refused'],
])('the reply to the %s "%s" leaves the mail %s', async (command, reply, state) => {
  server.answers[command] = [reply];
  sendGreeting();
  await runAfter(0);
  expect(states()).toEqual([state]);
});

test('what is wrong with the settings is logged once, loses nothing and holds up no other mail', async () => {
  const denied = `554 5.7.1 <${ruth.email}>: Relay access denied`;
  // The welcome mail takes the first reply and the greeting the 0, which accepts it in the same
  // run. The other two meet the welcome mail's tries at 2 s and 6 s.
  server.answers.recipient = [denied, 0, denied, denied];
  system.accountMails.sendWelcome(ruth);
  sendGreeting();
  warn.mockClear();
  for (const seconds of [0, 2, 4]) await runAfter(seconds);
  expect([states(), server.answers.recipient]).toEqual([['accepted', 'queued'], []]);
  expect(warn.mock.calls.flat()).toEqual([expect.stringContaining('Relay access denied')]);
  expect(warn.mock.calls.join()).not.toContain(ruth.email);
  // A failure that is not final only postpones the mail, so the user's address is not marked as
  // bouncing.
  expect(system.documents.get('users/ruth')).toBeUndefined();

  // After the third failure the mail would pause for 8 s. Opening the queue again sets
  // `next_try_at` to 0, so it goes although the clock has not moved.
  system.smtp.close();
  system = open(system.database);
  await system.smtp.run();
  expect(states()).toEqual(['accepted', 'accepted']);
});

test('a password leaves this machine only encrypted', async () => {
  const elsewhere = (url: string) => url.replace('127.0.0.1', '0.0.0.0');
  system.smtp.close();
  server.url = elsewhere(server.url);
  system = open();
  system.accountMails.sendWelcome(ruth);
  await system.smtp.run();
  expect([states(), server.passwords]).toEqual([['queued'], []]);

  system.smtp.close();
  server.close();
  server = await startMailServer({});
  // For a host that is not local the certificate is checked, and this server's own would fail. The
  // option lets the test get as far as the login.
  server.url = `${elsewhere(server.url)}?tls.rejectUnauthorized=false`;
  system = open(system.database);
  await system.smtp.run();
  expect([states(), server.passwords]).toEqual([['accepted'], [password]]);
});

// A local host may have any certificate, unless the URL asks for the check or names the server in
// the certificate, which points to a tunnel. The last row is the same server under an address that
// does not count as local, so its certificate is checked and the mail waits.
test.each([
  ['smtp:', 'localhost', '', 'accepted'],
  ['smtps:', '127.0.0.1', '', 'accepted'],
  ['smtps:', '127.0.0.1', '?tls.rejectUnauthorized=true', 'queued'],
  ['smtp:', 'localhost', '?tls.servername=mail.example', 'queued'],
  ['smtps:', '0.0.0.0', '', 'queued'],
])(
  'with a certificate of its own, the server at %s//%s%s leaves a mail %s',
  async (scheme, host, options, state) => {
    system.smtp.close();
    server.close();
    server = await startMailServer({ secure: scheme === 'smtps:' });
    server.url = server.url.replace('smtp:', scheme).replace('127.0.0.1', host) + options;
    system = open();
    system.accountMails.sendWelcome(ruth);
    await system.smtp.run();
    expect(states()).toEqual([state]);
  },
);

test('a mail that is confirmed after minutes goes once, and holds up no other', async () => {
  const wait = timers.setTimeout;
  const { setTimeout } = Socket.prototype;
  // A minute takes a second.
  const faster = [
    vi.spyOn(timers, 'setTimeout').mockImplementation((ms = 0, value) => wait(ms / 60, value)),
    vi.spyOn(Socket.prototype, 'setTimeout').mockImplementation(function (this: Socket, ms, run) {
      return setTimeout.call(this, ms / 60, run);
    }),
  ];
  // The queue imports `setTimeout` by name, and such a binding follows the changed module object
  // only after this call. It is needed again after the spies are restored, or the fast version
  // would stay in use.
  syncBuiltinESMExports();
  // `wait` is the real function, so these 3 s stand for three minutes: longer than the one minute
  // a mail may hold up others, but shorter than the ten the server has to confirm it.
  server.waits.push(wait(3000));
  system.accountMails.sendWelcome(ruth);
  sendGreeting();
  await runAfter(0);
  expect(states()).toEqual(['accepted', 'queued']);
  await vi.waitUntil(() => states()[1] === 'accepted', 30_000);
  // Two messages for two mails: the late one was not sent a second time while its confirmation was
  // pending.
  expect(server.seen).toHaveLength(2);
  for (const spy of faster) spy.mockRestore();
  syncBuiltinESMExports();
});

test('a mail that was accepted while the disk was full goes once', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  sendGreeting();
  // The code is SQLite's for a full database or disk. Only the first commit of the run fails, the
  // one that stores the outcome.
  const full = Object.assign(new Error('database or disk is full'), { errcode: 13 });
  vi.spyOn(system.documents.store, 'commit').mockImplementationOnce(() => {
    throw full;
  });
  // The failed run keeps the outcome in memory and the mail among those being sent, so it is not
  // selected again. An hour later, after the pause of 15 minutes, the next run stores the outcome
  // before it looks for mails.
  for (const seconds of [0, 3600]) await runAfter(seconds);
  expect([states(), server.seen.length]).toEqual([['accepted'], 1]);
  logged.mockRestore();
});

test('a message that a filter rejects for days ends as not delivered', async () => {
  server.answers.content = ['550 5.7.1 Rejected as spam', '550 5.7.1 Rejected as spam'];
  sendGreeting();
  for (const seconds of [0, (2 * DAY) / 1000]) await runAfter(seconds);
  expect([states(), await greetingStatus()]).toEqual([['queued'], 'queued']);
  // This is exactly three days after sending, when the mail expires. Both scripted rejections are
  // used up, so another try would succeed, but the expiry is checked before a mail is sent.
  await runAfter(DAY / 1000);
  expect([states(), await greetingStatus()]).toEqual([['expired'], 'bounced']);
  expect(system.documents.list('emailLogs')).toMatchObject([{ data: { status: 'failed' } }]);
});

test.each([
  [0, 'sent'],
  [550, 'failed'],
])(
  'a date says of its message that it is on its way, and after %i that it is %s',
  async (answer, status) => {
    server.answers.recipient = [answer];
    system.documents
      .batch()
      .set('events/ann', { userId: 'ruth', eventType: 'Birthday', rawDate: '1985-03-02T12:00:00Z' })
      .update('users/ruth/greetings/hi', { eventId: 'ann' })
      .commit();
    // The status reads `sent` from the start; `isWaiting` tells whether the mail server's answer
    // is still to come.
    const sends = () => Object.values(recordOf(system.documents.get('events/ann')?.sends));
    expect(sendGreeting()).toEqual({ success: true, isWaiting: true });
    expect(sends()).toMatchObject([{ status: 'sent', isWaiting: true }]);
    await runAfter(0);
    expect(sends()).toMatchObject([{ status, isWaiting: false }]);
  },
);

test('a clock that is set back makes no mail wait', async () => {
  server.answers.connect = [421];
  sendGreeting();
  await runAfter(0);
  // The next try now seems 30 days away. A pause longer than the longest possible one counts as
  // over, so the mail goes at once.
  await runAfter((-30 * DAY) / 1000);
  expect(states()).toEqual(['accepted']);
});

/** Saves birthdays on March 2, and starts the reminder job. */
function remindOf(dates: Record<string, [rawDate: string, reminderDays: number[]]>) {
  vi.setSystemTime('2026-03-02T18:00Z');
  system.accounts.logInWithGoogle({ id: '1', email: ruth.email, name: 'Ruth' }, true);
  const userId = system.accounts.withEmail(ruth.email)?.uid ?? '';
  const batch = system.documents.batch();
  for (const [name, [rawDate, reminderDays]] of Object.entries(dates)) {
    const date = { userId, name, eventType: 'Birthday', rawDate, reminderDays };
    // The name serves as the event's ID, which lets the tests find `events/Ann` and
    // `reminders/Ann`.
    addDate(batch, date, { now: new Date(), eventId: name });
  }
  batch.commit();
  const reminders = openReminders(system);
  onTestFinished(reminders.close);
  return { userId, reminders };
}

test('a reminder that waited says how it is on the day it goes, and not once its day is over', async () => {
  const { reminders } = remindOf({
    Ann: ['1985-03-03', [1]],
    Bob: ['1985-03-09', [7, 3]],
    Cid: ['1985-03-10', [7]],
  });
  // Each of the first two days uses up one failed connection, since a server failure makes all
  // mails wait. Ann's reminder is due on March 2, Bob's on the 2nd and the 6th, and Cid's on the
  // 3rd. When the server answers on the 6th, Ann's birthday is over, Bob's is 3 days off and Cid's
  // 4.
  server.answers.connect = [421, 421];
  for (const day of ['02', '03', '06']) {
    vi.setSystemTime(`2026-03-${day}T18:00Z`);
    await reminders.run();
    await system.smtp.run();
  }
  expect(server.inbox.map(({ subject }) => subject).sort()).toEqual([
    "Bob's birthday is in 3 days",
    "Cid's birthday is in 4 days",
  ]);
  // The date in a mail is the time it was written, so the 6 shows that these are not the mails of
  // the earlier days.
  expect(server.inbox.map(({ date }) => date?.getDate())).toEqual([6, 6]);
  expect(states()).not.toContain('queued');
  const isSent = (name: string) => system.documents.get(`reminders/${name}`)?.reminderSent;
  expect(['Ann', 'Bob', 'Cid'].map(isSent)).toEqual([false, true, true]);
});

test('a mail that waited goes only if it is still wanted, and a reminder also if it is again', async () => {
  const { userId, reminders } = remindOf({
    Ann: ['1985-03-03', [1]],
    Bob: ['1985-03-09', [7]],
    Cid: ['1985-03-09', [7]],
  });
  const { documents, unsubscribes } = system;
  const setMails = (emailNotifications: boolean) =>
    documents.batch().set(`users/${userId}`, { notificationPreferences: { emailNotifications } });
  server.answers.connect = [421];
  sendGreeting('ann@example.com');
  await reminders.run();
  await runAfter(0);
  expect(states()).toEqual(['queued', 'queued', 'queued', 'queued']);
  // A postponed mail has no outcome yet, so its reminder is noted neither as sent nor as failed.
  expect(documents.get('reminders/Cid')?.reminderSent).toBeUndefined();

  unsubscribes.set(unsubscribes.keyOf('ann@example.com'), true);
  // Each mail loses its reason in another way: Ann's date is deleted, Bob's reminder moves to
  // another day, and Cid's is stopped only by the user's setting, which can be turned on again.
  setMails(false)
    .delete('events/Ann')
    .delete('reminders/Ann')
    .update('reminders/Bob', { reminderDays: [1] })
    .commit();
  await runAfter(60);
  // The objection to the greeting is final, so it counts as bounced without the server having seen
  // it. The reminders are only postponed.
  expect([server.seen, await greetingStatus()]).toEqual([[], 'bounced']);
  setMails(true).commit();
  await runAfter(3600);
  expect(server.inbox.map(({ subject }) => subject)).toEqual(["Cid's birthday is in 7 days"]);
});

test('a mail that has to wait holds up no other, and its late refusal leaves a newer send alone', async () => {
  // The first mail takes the 450 and pauses for 2 s, the second is accepted meanwhile, and the
  // first one's retry meets the 550.
  server.answers.recipient = [450, 0, 550];
  sendGreeting('typo@example.com');
  sendGreeting();
  await runAfter(0);
  expect(states()).toEqual(['accepted', 'queued']);
  await runAfter(2);
  expect(states()).toEqual(['accepted', 'refused']);
  // The greeting already carries the ID of the newer mail, so `outcomeChanges` leaves its status
  // alone when the older one is refused.
  const sends = system.documents.list('users/ruth/greetings', { sentTo: 'ann@example.com' });
  expect(sends).toMatchObject([{ data: { deliveryStatus: 'delivered' } }]);
});

test('a refusal shows on the greeting, and on the user until a mail reaches them', async () => {
  const delivery = () => system.documents.get('users/ruth')?.emailDelivery;
  server.answers.recipient = [550, 550];
  sendGreeting();
  await runAfter(0);
  // The greeting went to somebody else, so its refusal says nothing about Ruth's own address. The
  // welcome mail below went to her and does.
  expect([await greetingStatus(), delivery()]).toEqual(['bounced', undefined]);

  system.accountMails.sendWelcome(ruth);
  await runAfter(0);
  expect(delivery()).toMatchObject({ status: 'bouncing' });
  expect(system.documents.list('emailLogs', { type: 'welcome' })).toMatchObject([
    { data: { userId: 'ruth', status: 'failed', error: expect.stringContaining('550') } },
  ]);

  const mail = { to: ruth.email, subject: 'Hi', text: 'Hi', html: 'Hi' };
  // An accepted mail writes `ok` only if the address was bouncing before.
  system.mail.send(mail, { log: { userId: 'ruth', type: 'test' } });
  await runAfter(3600);
  expect(delivery()).toMatchObject({ status: 'ok' });
  expect(server.inbox).toHaveLength(1);
});

test('a mail whose outcome cannot be stored goes once, and holds up no other', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  sendGreeting();
  const path = 'users/ruth/greetings/hi';
  const size = JSON.stringify(system.documents.store.read(path)?.fields).length;
  // Fills the greeting up to its size limit, less the old text that this one replaces. This update
  // still fits, but the fields of the outcome do not. That error is no storage problem, so it is
  // logged and the mail leaves the queue all the same.
  const text = 'x'.repeat(limits.documentBytes - size);
  system.documents.batch().update(path, { text }).commit();
  system.accountMails.sendWelcome(ruth);
  for (const seconds of [0, 3600]) await runAfter(seconds);
  expect([states(), server.inbox.length]).toEqual([['accepted', 'accepted'], 2]);
  logged.mockRestore();
});

test('the welcome mail of a sign-up survives a kill with its Message-ID, and a stop waits for it', async () => {
  vi.useRealTimers();
  // The first try is turned away after the content, so the server has seen the mail while it is
  // still queued when the process is killed.
  server.answers.content = [451];
  const { url, crashAndRestart, restart, stop } = await startServer(await findPort(), {
    smtpUrl: server.url,
  });
  try {
    const body = JSON.stringify({ email: ruth.email, password });
    await fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signUp`, {
      method: 'POST',
      body,
    });
    await vi.waitUntil(() => server.seen.length === 1, 30_000);
    const { promise, resolve } = Promise.withResolvers<void>();
    // Holds back the confirmation of the next try, which the new process makes at once because
    // opening the queue ends the pause.
    server.waits.push(promise);
    await crashAndRestart();
    await vi.waitUntil(() => server.seen.length === 2, 30_000);
    // Has to be set before the restart is awaited, so that the confirmation arrives while the
    // stopping process waits for it. If it did not wait, the mail would stay queued and arrive
    // twice.
    setTimeout(resolve, 1000);
    await restart();
    const [mail] = await (await fetch(`${url}/outbox.json`)).json();
    expect(mail.state).toBe('accepted');
    expect(server.inbox).toHaveLength(1);
    expect(server.inbox[0]?.messageId).toBe(server.seen[0]?.messageId);
    expect(server.inbox[0]?.text).toContain(
      `Notification settings: ${url}/account?tab=notifications`,
    );
  } finally {
    await stop();
  }
});
