/*
 * Checks when a greeting may be e-mailed and what a send leaves behind in the outbox, the e-mail
 * log, the user's greetings and the date. Tests call the function directly through `send`, then
 * read the services to see the effect. A refusal usually shows as a thrown error, but an
 * unsubscribed reader gives a result with `success: false`. Bounces are played by committing the
 * changes of `outcomeChanges` for a log entry. The clock stands still, so the daily limits see one
 * single day.
 */
import { beforeEach, expect, test } from 'vitest';
import { callerOf, openTestServices } from '../../tests/helpers/services.ts';
import refreshGreetingDeliveryStatus from '../functions/refreshGreetingDeliveryStatus.ts';
import sendGreetingEmail from '../functions/sendGreetingEmail.ts';
import { outcomeChanges } from '../mail/outcome.ts';
import type { Services } from '../services.ts';

/**
 * The day before Ann's birthday, which makes 2026-03-03 the occurrence that a message counts for.
 */
const now = Date.parse('2026-03-02T12:00Z');
const ruth = callerOf('ruth');

let services: Services;
beforeEach(() => {
  // Opened anew for each test, because sends, keys and daily counts would otherwise carry over.
  services = openTestServices(() => now);
  // Ann's date is Ruth's and Bob's is Adam's, so `bob` can stand for somebody else's date. Both
  // greetings belong to Ann's date, so sending one of them also blocks the other.
  services.documents
    .batch()
    .set('events/ann', { userId: 'ruth', eventType: 'Birthday', rawDate: '1985-03-03T12:00:00Z' })
    .set('events/bob', { userId: 'adam', eventType: 'Birthday', rawDate: '1985-03-03T12:00:00Z' })
    .set('users/ruth/greetings/draft', { text: 'Hi Ann', eventId: 'ann', sent: false })
    .set('users/ruth/greetings/other', { text: 'Hello Ann', eventId: 'ann', sent: false })
    .commit();
});

const message = {
  recipientEmail: ' Ann@Example.com',
  recipientName: 'Ann',
  senderName: 'Ruth',
  greetingText: 'Happy birthday, Ann!',
  occasion: 'birthday',
};
/**
 * The key names the date and the day of its occurrence, and has to match `eventId`:
 * `ready-bob-2026-03-03` is refused for `ann`.
 */
const reminder = { ...message, eventId: 'ann', idempotencyKey: 'ready-ann-2026-03-03' };

const send = (data: object, caller = ruth) =>
  sendGreetingEmail({ ...services, caller, data: { ...data } });

test('a reminder brings its message once, and says so in the log and among the greetings', () => {
  expect(send(reminder)).toEqual({ success: true, isWaiting: false });
  expect(() => send(reminder)).toThrow('already sent');
  expect(services.mail.list()).toMatchObject([
    { to: 'ann@example.com', replyTo: 'ruth@example.com', subject: 'A message from Ruth' },
  ]);
  // A reminder names no greeting, so the one that was created for it has to be found through the
  // log entry.
  const [log] = services.documents.list('emailLogs', { userId: 'ruth', type: 'greeting_email' });
  expect(log?.data).toMatchObject({
    to: 'ann@example.com',
    sendReservationKey: 'ready-ann-2026-03-03',
  });
  expect(services.documents.get(`users/ruth/greetings/${log?.data.greetingId}`)).toMatchObject({
    eventId: 'ann',
    text: 'Happy birthday, Ann!',
    sent: true,
    deliveryStatus: 'accepted',
    deliveryTracking: { trackingEnabled: false },
  });
  // Being sent once is a rule per occurrence, so the key for 2027-03-03 is free although the one
  // for 2026-03-03 is used up.
  send({ ...reminder, idempotencyKey: 'ready-ann-2027-03-03' });
  expect(services.mail.list()).toHaveLength(2);
});

// A row holds a label, what it changes in the reminder, what it changes in the caller, and the
// expected error. A string only has to occur in the error's message.
test.each([
  [
    'an address that nobody has shown to be theirs',
    {},
    { emailVerified: false },
    /verify your email/i,
  ],
  ['the date of somebody else', { eventId: 'bob' }, {}, 'not found'],
  ['a date outside the collection', { eventId: 'ann/x/y' }, {}, 'not found'],
  ['a key of another date', { idempotencyKey: 'ready-bob-2026-03-03' }, {}, 'which day'],
  ['two recipients', { recipientEmail: 'a@b.example, c@d.example' }, {}, 'Check the email'],
  [
    'words that are no text',
    { greetingText: { a: 1 } },
    {},
    'greetingText is missing or not valid',
  ],
  ['an address in a list', { recipientEmail: 'x,ann@example.com' }, {}, 'Check the email'],
  ['an address in brackets', { recipientEmail: '<ann@example.com>' }, {}, 'Check the email'],
  ['an address with a final dot', { recipientEmail: 'ann@example.com.' }, {}, 'Check the email'],
  ['no words', { greetingText: ' ' }, {}, 'needs words'],
])('nothing is sent for %s', (_, data, caller, reason) => {
  expect(() => send({ ...reminder, ...data }, { ...ruth, ...caller })).toThrow(reason);
  expect(services.mail.list()).toEqual([]);
});

// The draft is sent without a date or key of its own. Its stored `eventId` is what makes it count
// for Ann's date, so the reminder is refused afterwards.
test('a saved greeting counts as the message of its date, and may be sent again', () => {
  send({ ...message, greetingId: 'draft' });
  expect(() => send(reminder)).toThrow('already sent');
  // `draft` is refused as sent already, and `other` because its date has had its message. Only
  // `isRepeat` gets past this.
  for (const greetingId of ['draft', 'other']) {
    expect(() => send({ ...message, greetingId })).toThrow('already sent');
  }
  send({ ...message, greetingId: 'draft', isRepeat: true });
  expect(services.mail.list()).toHaveLength(2);

  const refresh = (greetingId: string) =>
    refreshGreetingDeliveryStatus({ ...services, caller: ruth, data: { greetingId } });
  expect(refresh('draft')).toMatchObject({ status: 'delivered', greeting: { id: 'draft' } });
  // This greeting exists, but it was never e-mailed, so there is no delivery to ask about.
  expect(() => refresh('other')).toThrow('not found');
});

test.each([
  ['alone', undefined, 'Hi Ann'],
  ['as a correction', 'other', 'Hi Ann'],
  ['as a correction that is sent itself', 'draft', 'A letter'],
])(
  'what was typed for a date, %s, is kept when a message is sent',
  (_, greetingId, greetingText) => {
    // Without a `greetingId` the typed text stands alone; with one it is a correction of that
    // greeting.
    const typed = { text: 'A letter', source: 'own', dateKey: '2026-03-03', greetingId };
    services.documents.batch().update('events/ann', { chosenMessage: typed }).commit();
    send({ ...message, greetingText, greetingId: 'draft' });
    const texts = services.documents.list('users/ruth/greetings').map(({ data }) => data.text);
    expect(texts.filter((text) => text === 'A letter')).toHaveLength(1);
    // Two greetings exist beforehand. Text that stands alone is kept as a third, while a
    // correction goes into the greeting that it names, which leaves two.
    expect(texts).toHaveLength(greetingId ? 2 : 3);
    expect(services.documents.get('events/ann')?.chosenMessage).toBeNull();
  },
);

test('a message that was marked as sent stays beside the one that is e-mailed for its date, too', () => {
  services.documents.batch().update('users/ruth/greetings/draft', { sent: true }).commit();
  // The e-mailed text differs from the draft that was marked as sent, and must not overwrite it:
  // both texts are among the sent greetings afterwards.
  send({ ...reminder, greetingId: 'draft' });
  const sent = services.documents.list('users/ruth/greetings', { sent: true });
  expect(sent.map(({ data }) => data.text).toSorted()).toEqual(['Happy birthday, Ann!', 'Hi Ann']);
});

test('a message to a person counts for their date, and goes out although that had one', () => {
  const path = 'users/ruth/greetings/fromCard';
  const changes = services.documents.batch();
  // The greeting knows only the person, so the date has to be found through the shared `contactId`
  // and the occasion. The send then writes `eventId` and `dateKey` to the greeting.
  changes.update('events/ann', { contactId: 'a' });
  changes.set(path, { text: 'Hi', contactId: 'a', occasion: 'birthday' }).commit();
  send({ ...message, greetingId: 'fromCard' });
  expect(() => send(reminder)).toThrow('already sent');
  expect(services.documents.get(path)).toMatchObject({ eventId: 'ann', dateKey: '2026-03-03' });

  services.documents
    .batch()
    .set(path, { text: 'Hi', contactId: 'a', occasion: 'birthday' })
    .commit();
  // Unlike `other` above, which names its date, a message to a person isn't held back by an
  // earlier one for that date.
  expect(send({ ...message, greetingId: 'fromCard' })).toMatchObject({ success: true });
  expect(services.mail.list()).toHaveLength(2);
});

test('a message that could not be delivered may go again, to a corrected address, once', () => {
  const logs = () => services.documents.list('emailLogs', { type: 'greeting_email' });
  const bounce = () => {
    // Relies on one entry at a time being `sent`: those of earlier rounds have bounced by then.
    const [sent] = logs().filter(({ data }) => data.status === 'sent');
    outcomeChanges(services, sent?.id ?? '', '550 No such user').commit();
  };
  send({ ...reminder, recipientEmail: 'typo@example.com' });
  bounce();
  // The same key works again, because the bounce gave the occurrence back.
  expect(send(reminder)).toMatchObject({ success: true });
  expect(() => send(reminder)).toThrow('already sent');
  const greetings = services.documents.list('users/ruth/greetings', { sent: true });
  expect(greetings).toMatchObject([{ data: { sentTo: 'ann@example.com' } }]);

  // The editor may still have a copy of the message from before the failed send.
  bounce();
  const fromEditor = { ...message, greetingId: greetings[0]?.id, idempotencyKey: 'first' };
  // The key `first` is used in both rounds and goes through twice, since a bounce lies between
  // them.
  for (const _ of ['first', 'again']) {
    expect(send(fromEditor)).toMatchObject({ success: true });
    bounce();
  }
  expect(send({ ...message, greetingId: 'other' })).toMatchObject({ success: true });
  expect(() => send(fromEditor)).toThrow('already sent');
  // The typo, the reminder, two from the editor and `other` make five; the refused calls add
  // nothing.
  expect(services.mail.list()).toHaveLength(5);
});

test('a message that bounces is noted in the trash, too, and at the date that a merge kept', () => {
  const { documents } = services;
  send(reminder);
  // Read before the date is deleted, so that both copies carry the same send as the original.
  const { sends } = documents.get('events/ann') ?? {};
  const trashed = { userId: 'ruth', status: 'deleted', trashedEvent: { name: 'Ann', sends } };
  const kept = { userId: 'ruth', sends };
  documents
    .batch()
    .set('contacts/ann', trashed)
    .set('events/kept', kept)
    .delete('events/ann')
    .commit();
  const [log] = documents.list('emailLogs', { type: 'greeting_email' });
  outcomeChanges(services, log?.id ?? '', '550 No such user').commit();
  // `to` must survive beside the new status, which shows that the outcome is merged into the
  // stored send.
  const failed = { sends: { '2026-03-03': { status: 'failed', to: 'ann@example.com' } } };
  expect(documents.get('events/kept')).toMatchObject(failed);
  expect(documents.get('contacts/ann')).toMatchObject({
    trashedEvent: { name: 'Ann', ...failed },
  });
});

test('a mail that is not accepted leaves the way free for the next try', () => {
  const { send: accept } = services.mail;
  services.mail.send = () => {
    throw new Error('No space is left.');
  };
  expect(() => send(reminder)).toThrow('No space');
  services.mail.send = accept;
  // Uses the same key as the failed call, so a reservation left behind by it would show here as
  // 'already sent'.
  expect(send(reminder)).toMatchObject({ success: true });
});

test('what people type stays text, and the subject one line', () => {
  // The line break would start a new header line in a mail, so it has to become a space in the
  // subject. In the HTML, the tags have to arrive escaped.
  const senderName = 'Ruth\r\nBcc: all@example.com <b>';
  send({ ...reminder, senderName, greetingText: '<script>1</script>\n  two' });
  const [mail] = services.mail.list();
  expect(mail?.subject).toBe('A message from Ruth Bcc: all@example.com <b>');
  expect(mail?.html).toContain('&lt;script&gt;1&lt;/script&gt;<br>  two');
  expect(mail?.html).not.toContain('<b>');
});

test.each([
  ['birthday', true],
  ['sympathy', false],
  ['getWell', false],
  ['Death anniversary', false],
])('a mail for the occasion %s invites its reader to Tivalune: %s', (occasion, invites) => {
  send({ ...reminder, occasion });
  const [mail] = services.mail.list();
  for (const part of [mail?.text, mail?.html]) {
    expect(part?.includes('Want a reminder')).toBe(invites);
  }
});

test('who has unsubscribed gets nothing, and the sender hears of it', () => {
  const { unsubscribes } = services;
  unsubscribes.set(unsubscribes.keyOf('ann@example.com'), true);
  expect(send(reminder)).toMatchObject({
    success: false,
    error: expect.stringContaining('not sent'),
  });
  // The domain holds a full-width `ｅ`, which has to count as the same address as the plain one.
  expect(send({ ...reminder, recipientEmail: 'ann@ｅxample.com' })).toMatchObject({
    success: false,
  });
  unsubscribes.set(unsubscribes.keyOf('ann@example.com'), false);
  // The refused calls didn't use up the key, so it still works once the reader is subscribed
  // again.
  expect(send(reminder)).toMatchObject({ success: true });
});

test('a saved greeting is e-mailed once per key and address', () => {
  const first = { ...message, greetingId: 'draft', idempotencyKey: 'first' };
  // Repeating a call with the same key and address reports success without a second mail, where a
  // reminder throws.
  expect([send(first), send(first)]).toMatchObject([{ success: true }, { success: true }]);
  expect(services.mail.list()).toHaveLength(1);
  // The key is the same, but a corrected address makes it a new send. The call after it needs a
  // new key and `isRepeat` to reach that address again.
  send({ ...first, recipientEmail: 'corrected@example.com' });
  send({
    ...first,
    recipientEmail: 'corrected@example.com',
    idempotencyKey: 'again',
    isRepeat: true,
  });
  expect(services.mail.list()).toHaveLength(3);
});

test('a user sends five messages a day to one inbox, and 200 in all', () => {
  const sendTo = (recipientEmail: string) =>
    send({ ...message, greetingId: 'draft', recipientEmail, isRepeat: true });
  for (let sent = 0; sent < 5; sent++) sendTo('ann@example.com');
  // The part after the plus sign doesn't make another inbox, so this would be the sixth message to
  // Ann.
  expect(() => sendTo('ann+more@example.com')).toThrow('5 messages to this address');
  // Adds 195 messages to the first five. The refused one mustn't count, or the last of these would
  // fail.
  for (let sent = 5; sent < 200; sent++) sendTo(`friend${sent}@example.com`);
  expect(() => sendTo('bob@example.com')).toThrow('200 messages');
  expect(services.mail.list()).toHaveLength(200);
});
