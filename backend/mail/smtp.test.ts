import { type ParsedMail, simpleParser } from 'mailparser';
import { SMTPServer } from 'smtp-server';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { findPort, startServer } from '../../tests/helpers/server.ts';
import { callerOf } from '../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../database/database.ts';
import { limits } from '../documents/limits.ts';
import refreshGreetingDeliveryStatus from '../functions/refreshGreetingDeliveryStatus.ts';
import sendGreetingEmail from '../functions/sendGreetingEmail.ts';
import { openServices } from '../services.ts';
import { postToSlack } from '../slack/posts.ts';
import { openSmtp } from './smtp.ts';

const password = 'open sesame';

/** A real SMTP server. `answers` holds the codes with which it fails the next commands. */
async function startMailServer() {
  const seen: ParsedMail[] = [];
  const inbox: ParsedMail[] = [];
  const answers: Record<string, number[]> = {};
  function answerTo(command: string) {
    const responseCode = answers[command]?.shift();
    return responseCode ? Object.assign(new Error('Not this one'), { responseCode }) : undefined;
  }
  const server = new SMTPServer({
    allowInsecureAuth: true,
    disabledCommands: ['STARTTLS'],
    disableReverseLookup: true,
    onConnect: (_session, done) => done(answerTo('connect')),
    onAuth: (login, _session, done) =>
      answerTo('login') || login.password !== password
        ? done(new Error(`Wrong password ${login.password}`))
        : done(null, { user: 'tivalune' }),
    onMailFrom: (_address, _session, done) => done(answerTo('sender')),
    onRcptTo: (_address, _session, done) => done(answerTo('recipient')),
    async onData(stream, _session, done) {
      const mail = await simpleParser(stream);
      const error = answerTo('content');
      seen.push(mail);
      if (!error) inbox.push(mail);
      done(error);
    },
  });
  server.on('error', () => {}); // A killed client resets its connection.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = Object(server.server.address());
  const url = `smtp://tivalune:${encodeURIComponent(password)}@127.0.0.1:${port}`;
  return { url, seen, inbox, answers, close: () => server.close() };
}

const ruth = callerOf('ruth');

let server: Awaited<ReturnType<typeof startMailServer>>;
let system: ReturnType<typeof open>;
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});

function open(database = openMemoryDatabase()) {
  const options = { database, clock: () => Date.now(), webOrigin: 'http://localhost' };
  const services = openServices({ ...options, hasMailServer: true });
  const smtp = openSmtp(services, { url: server.url, sender: 'hello@tivalune.example' });
  return { ...services, smtp, withoutServer: openServices(options) };
}

beforeEach(async () => {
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

async function runAfter(seconds: number) {
  vi.setSystemTime(Date.now() + seconds * 1000);
  await system.smtp.run();
}

function sendGreeting(recipientEmail = 'ann@example.com') {
  const words = { recipientName: 'Ann', senderName: 'Zoë', greetingText: 'Grüße 🎂\n.\nBye' };
  const data = { ...words, recipientEmail, occasion: 'birthday', greetingId: 'hi' };
  sendGreetingEmail({ ...system, caller: ruth, data });
}
const greetingStatus = async () =>
  (await refreshGreetingDeliveryStatus({ ...system, caller: ruth, data: { greetingId: 'hi' } }))
    .status;
const states = () => system.mail.list().map(({ state }) => state);

test('a mail arrives as it was written; Slack posts and mails from before do not', async () => {
  system.withoutServer.accountMails.sendWelcome(ruth);
  system.documents
    .batch()
    .set('users/ruth', { slackIntegration: { channelName: 'team' } })
    .commit();
  postToSlack(system, 'ruth', { heading: 'Hi', paragraphs: [], action: { label: 'Go', url: '/' } });
  sendGreeting();
  expect(await greetingStatus()).toBe('accepted');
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
  expect(states()).toEqual(['accepted', 'kept', 'kept']);
  expect(await greetingStatus()).toBe('delivered');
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
  for (const seconds of [0, 1, 1, 3]) await runAfter(seconds);
  expect([states(), server.answers[command]]).toEqual([['queued'], []]);
  expect(JSON.stringify([system.mail.list(), warn.mock.calls])).not.toContain('sesame');
  await runAfter(1);
  expect(server.inbox).toHaveLength(1);
  expect(new Set(server.seen.map(({ messageId }) => messageId)).size).toBe(1);
});

test('a mail that has to wait holds up no other, and its late refusal leaves a newer send alone', async () => {
  server.answers.recipient = [450, 0, 550];
  sendGreeting('typo@example.com');
  sendGreeting();
  await runAfter(0);
  expect(states()).toEqual(['accepted', 'queued']);
  await runAfter(2);
  expect([states(), await greetingStatus()]).toEqual([['accepted', 'refused'], 'delivered']);
});

test('a refusal shows on the greeting, or on the user until a mail reaches them again', async () => {
  const delivery = () => system.documents.get('users/ruth')?.emailDelivery;
  server.answers.recipient = [550, 550];
  sendGreeting();
  await runAfter(0);
  expect([await greetingStatus(), delivery()]).toEqual(['bounced', undefined]);

  system.accountMails.sendWelcome(ruth);
  await runAfter(0);
  expect(delivery()).toMatchObject({ status: 'bouncing' });
  expect(system.documents.list('emailLogs', { type: 'welcome' })).toMatchObject([
    { data: { userId: 'ruth', status: 'failed', error: expect.stringContaining('550') } },
  ]);

  system.mail.send(
    { to: ruth.email, subject: 'Hi', text: 'Hi', html: 'Hi' },
    { log: { userId: 'ruth', type: 'test' } },
  );
  await runAfter(3600);
  expect(delivery()).toMatchObject({ status: 'ok' });
  expect(server.inbox).toHaveLength(1);
});

test('a mail whose outcome cannot be stored goes once, and holds up no other', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  sendGreeting();
  const path = 'users/ruth/greetings/hi';
  const size = JSON.stringify(system.documents.store.read(path)?.fields).length;
  const text = 'x'.repeat(limits.documentBytes - size);
  system.documents.batch().update(path, { text }).commit();
  system.accountMails.sendWelcome(ruth);
  for (const seconds of [0, 3600]) await runAfter(seconds);
  expect([states(), server.inbox.length]).toEqual([['accepted', 'accepted'], 2]);
  logged.mockRestore();
});

test('the welcome mail of a sign-up survives a kill, and keeps its Message-ID', async () => {
  vi.useRealTimers();
  server.answers.content = [451];
  const { url, crashAndRestart, stop } = await startServer(await findPort(), {
    smtpUrl: server.url,
  });
  try {
    const body = JSON.stringify({ email: ruth.email, password });
    await fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signUp`, {
      method: 'POST',
      body,
    });
    await vi.waitUntil(() => server.seen.length > 0, 10_000);
    await crashAndRestart();
    const mail = await vi.waitUntil(() => server.inbox[0], 10_000);
    expect(mail.messageId).toBe(server.seen[0]?.messageId);
    expect(mail.text).toContain(`Notification settings: ${url}/account?tab=notifications`);
  } finally {
    await stop();
  }
});
