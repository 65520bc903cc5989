/*
 * Calls the contact form's function directly against test services, with no signed-in caller and a
 * clock that moves only when a test moves it. Each test opens its own services, as messages and
 * tries from another would upset its counts. The tests cover the mail's form, repeated sends,
 * invalid input and the two hourly limits.
 */
import { expect, test } from 'vitest';
import { MINUTE } from '#rules/civilDate.ts';
import { openTestServices } from '../../tests/helpers/services.ts';
import submitPublicContact from './submitPublicContact.ts';

const usual = {
  name: 'Ann',
  email: 'ann@example.com',
  subject: 'Help',
  message: 'Where is my list?',
};

function open() {
  let now = Date.parse('2026-03-05T12:00Z');
  const services = openTestServices(() => now);
  return {
    ...services,
    send: (differences = {}) =>
      submitPublicContact({ ...services, caller: undefined, data: { ...usual, ...differences } }),
    waitMinutes: (minutes: number) => (now += minutes * MINUTE),
  };
}

test('a message is kept, and mailed to support as plain text with one-line headers', () => {
  const { send, mail, documents } = open();
  const message = '<b>Hello</b>\nthere';
  send({ name: 'Ann\nLee', subject: 'Help\r\nBcc: eve@example.com', message });
  expect(mail.list()).toMatchObject([
    {
      to: 'support@tivalune.example',
      replyTo: 'ann@example.com',
      subject: 'Contact form: Help Bcc: eve@example.com',
      text: `From: Ann Lee <ann@example.com>\n\n${message}\n`,
      html: '',
    },
  ]);
  expect(documents.list('contactMessages')).toMatchObject([{ data: { name: 'Ann Lee', message } }]);
});

// The second '1' finds the first one's record and mails nothing, so three calls give two mails.
test('a message whose answer was lost is sent again without a second copy', () => {
  const { send, mail } = open();
  for (const idempotencyKey of ['1', '1', '2']) send({ idempotencyKey });
  expect(mail.list()).toHaveLength(2);
});

// The lengths sit just past the limits once trimmed: one letter in the name, 181 in the subject,
// nine characters in the message.
test.each([
  [{ email: 'ann@example.com\n' }, /valid email/],
  [{ email: 'eve,ann@example.com' }, /valid email/],
  [{ name: ' A ' }, /your name \(at least 2/],
  [{ subject: 'x'.repeat(181) }, /subject \(at most 180/],
  [{ message: '123456789   ' }, /a message \(at least 10/],
])('rejects invalid input (%#)', (differences, sentence) => {
  const { send, mail } = open();
  expect(() => send(differences)).toThrow(sentence);
  expect(mail.list()).toEqual([]);
});

// Sends at minutes 0, 10, 20, 30 and 40 leave the clock at 50. The first stops counting at 60,
// hence the 10 minutes to wait; a try exactly an hour old no longer counts. The aliases and the
// plain address share one inbox.
test('an inbox can send five messages an hour, however its address is spelled', () => {
  const { send, waitMinutes } = open();
  for (const alias of [1, 2, 3, 4, 5]) {
    send({ email: `Ann+${alias}@example.com` });
    waitMinutes(10);
  }
  expect(send).toThrow('try again in 10 minutes');
  send({ email: 'ben@example.com' });
  waitMinutes(10);
  expect(send()).toEqual({ sent: true });
});

// Each sender is a different inbox with one message, so only the shared limit can refuse the next.
test('made-up senders together get fifty messages an hour through', () => {
  const { send, waitMinutes } = open();
  for (let sender = 0; sender < 50; sender++) send({ email: `ann${sender}@example.com` });
  expect(send).toThrow('write to support@');
  waitMinutes(60);
  expect(send()).toEqual({ sent: true });
});
