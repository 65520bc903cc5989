/*
 * Runs the reminders against an in-memory database and a clock that the tests set by hand, from
 * saving a date to the mails listed afterwards. A test saves dates, moves the clock with `at`, and
 * calls `mails`, which first lets the reminders run and then returns every subject so far. Moving
 * the clock sends nothing by itself. Restarts are played by closing the reminders and opening new
 * services on the same database, so only what was stored survives. The user lives in New York,
 * hence offsets of -05:00 in winter and -04:00 from March 8, 2026.
 */
import { setImmediate } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { validateContactData } from '#rules/personData.ts';
import { callerOf, openTestServices } from '../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../database/database.ts';
import { addDate } from '../dates.ts';
import type { Data } from '../documents/plain.ts';
import createEvent from '../functions/createEvent.ts';
import restoreContacts from '../functions/restoreContacts.ts';
import { openReminders } from './reminders.ts';

/**
 * The services get a function that reads this variable, so a new value counts at once, also for a
 * system that is already open.
 */
let now: number;
let system: ReturnType<typeof open>;
let uid: string;

const at = (time: string) => {
  now = Date.parse(time);
};

/** As after a start. */
function open(database = openMemoryDatabase()) {
  const services = openTestServices(() => now, database);
  // The reminders share their service objects with the tests, so a method replaced on
  // `system.mail` or spied on in `system.accounts` is the one that they call.
  return { ...services, reminders: openReminders(services) };
}

beforeEach(() => {
  at('2026-03-02T10:00-05:00');
  system = open();
  const google = { id: '1', email: 'ruth@example.com', name: 'Ruth' };
  system.accounts.logInWithGoogle(google, true);
  uid = system.accounts.withEmail(google.email)?.uid ?? '';
  system.documents.batch().set(`users/${uid}`, { timezone: 'America/New_York' }).commit();
});
afterEach(() => system.reminders.close());

/** Saves a person's birthday; with `eventId` it comes back from the trash. */
async function save(name: string, eventDate: string, more: object = {}, eventId?: string) {
  // `more` comes last and may override the name, which the test with the huge name relies on.
  const person = validateContactData({ name, eventDate, ...more });
  const batch = system.documents.batch();
  const date = buildContactEventPayload(uid, name, person);
  const ids = addDate(batch, date, { now: new Date(now), eventId });
  batch.commit();
  // Plans the date and sends what is due at once, so a near date has been mailed about by the time
  // `save` returns.
  await system.reminders.run();
  return ids;
}

/** The subjects of all mails so far, the oldest first. */
async function mails() {
  await system.reminders.run();
  return system.mail
    .list()
    .map(({ subject }) => subject)
    .reverse();
}

test('a mail goes out on the morning before, once, also over a restart', async () => {
  const { eventId, reminderId } = await save('Ann Lee', '1985-03-09', { email: 'ann@example.com' });
  // Midnight of the right day is still before 8:00, so nothing may go out yet.
  at('2026-03-08T00:00-05:00');
  expect(await mails()).toEqual([]);
  at('2026-03-08T23:00-04:00');
  expect(await mails()).toEqual(["Ann Lee's birthday is tomorrow"]);
  system.reminders.close();
  // The new reminders plan everything again; only the stored note of the sent mail keeps it from
  // going out twice.
  system = open(system.database);
  expect(await mails()).toHaveLength(1);

  const [mail] = system.mail.list();
  expect(mail?.to).toBe('ruth@example.com');
  for (const action of ['send', 'copy', 'edit']) {
    expect(mail?.html).toContain(
      `http://localhost/reminder/${eventId}?on=2026-03-09&amp;action=${action}`,
    );
  }
  expect(system.documents.get(`reminders/${reminderId}`)).toMatchObject({
    reminderSent: true,
    reminderSentAt: new Date(now),
  });
  // A yearly date goes on after its first mail: this is the evening before the birthday in 2027,
  // when New York is still on winter time.
  at('2027-03-08T23:00-05:00');
  expect(await mails()).toHaveLength(2);
});

test('an early mail leads to the message, which says that there is time; a later one to sending', async () => {
  const more = { email: 'ann@example.com', reminderDays: [14, 2, 1, 0] };
  const { eventId } = await save('Ann', '1985-03-20', more);
  // For March 20, the wishes of 14, 2, 1 and 0 days fall on March 6, 18, 19 and 20, so each round
  // sends one mail.
  for (const day of ['06', '18', '19', '20']) {
    at(`2026-03-${day}T23:00-04:00`);
    await system.reminders.run();
  }
  const links = system.mail.list().map(({ text }) => /Review and send: (\S+)/.exec(text)?.[1]);
  const page = `http://localhost/reminder/${eventId}?on=2026-03-20`;
  expect(links.reverse()).toEqual([page, page, `${page}&action=send`, `${page}&action=send`]);
});

test('a date repeats as its occasion does, also where an older reminder says otherwise', async () => {
  const { reminderId } = await save('Ann', '2025-12-25', { eventType: 'Christmas' });
  const changes = system.documents.batch();
  // Planning takes the recurrence from the event, not from this copy. If the copy counted, a
  // one-time date in 2025 would already be past and no mail would follow.
  changes.update(`reminders/${reminderId}`, { recurrence: 'one-time' }).commit();
  for (const year of ['2026', '2027']) {
    at(`${year}-12-24T23:00-05:00`);
    await system.reminders.run();
  }
  expect(await mails()).toEqual(Array(2).fill('Tomorrow: a Christmas message for Ann'));
});

test('a date two days away is mailed about at once, and again as its user wishes', async () => {
  await save('Mom', '1960-03-04');
  expect(await mails()).toEqual(["Mom's birthday is in 2 days"]);
  at('2026-03-03T23:00-05:00');
  expect(await mails()).toEqual(["Mom's birthday is in 2 days", "Mom's birthday is tomorrow"]);
});

test('a mail that fails goes out later, and a late one says how late it is', async () => {
  const { reminderId } = await save('Ann', '1985-03-20', { reminderDays: [7, 1] });
  at('2026-03-13T23:00-04:00');
  const { send } = system.mail;
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The failure strikes on March 13, seven days before the date. The mail isn't noted as sent, so
  // it stays owed.
  system.mail.send = () => {
    throw new Error('No space is left.');
  };
  expect(await mails()).toEqual([]);
  expect(system.documents.get(`reminders/${reminderId}`)?.reminderSent).toBeUndefined();
  system.mail.send = send;
  logged.mockRestore();
  // The owed mail goes out two days late and counts from the day of sending: five days, not seven.
  at('2026-03-15T23:00-04:00');
  expect(await mails()).toEqual(["Ann's birthday is in 5 days"]);
  // The birthday is over, so the mail for one day before, missed on March 19, is dropped rather
  // than sent late.
  at('2026-03-21T23:00-04:00');
  expect(await mails()).toHaveLength(1);
});

test('no mail for who does not want any; what is near goes out once they do', async () => {
  const setMails = (emailNotifications: boolean) =>
    system.documents
      .batch()
      .set(`users/${uid}`, { notificationPreferences: { emailNotifications } }, { merge: true })
      .commit();
  setMails(false);
  // Three dates that behave differently once mails are on: Ann's is today, Bob's has no wanted
  // days and so never gets a mail, and Cid's is wanted on March 5.
  await save('Ann', '1985-03-02');
  await save('Bob', '1985-03-03', { reminderDays: [] });
  await save('Cid', '1985-03-12', { reminderDays: [7] });
  expect(await mails()).toEqual([]);
  at('2026-03-02T23:00-05:00');
  setMails(true);
  expect(await mails()).toEqual(["Ann's birthday is today"]);

  setMails(false);
  // Cid's day passed while mails were off. The plan of a user who can't be reached holds no due
  // time, so nothing is owed afterwards, and a date six days away is not near enough to be caught
  // up on.
  at('2026-03-06T23:00-05:00');
  expect(await mails()).toHaveLength(1);
  setMails(true);
  expect(await mails()).toHaveLength(1);
});

test('reminders wait for verification without being read again, then what is near goes out', async () => {
  system.database.exec('UPDATE accounts SET email_verified = 0');
  await save('Ann', '1985-03-09');
  at('2026-03-09T23:00-04:00');
  // `save` has already made the plan, so the spy sees only the polling after it. With no due time
  // in the plan, that polling must not look at the account.
  const read = vi.spyOn(system.accounts, 'get');
  expect(await mails()).toEqual([]);
  expect(read).not.toHaveBeenCalled();
  // Verification makes the user reachable, which has the plan made anew. The wanted day before has
  // gone by, but the date is today and therefore still worth a mail.
  system.accounts.verifyEmail(system.accounts.codes.create(uid, 'VERIFY_EMAIL'));
  expect(await mails()).toEqual(["Ann's birthday is today"]);
});

test('a reminder is logged, and links its message on the web and the settings', async () => {
  await save('Ann', '1985-03-03');
  const text = system.mail.list()[0]?.text;
  const [shared] = system.documents.list('sharedGreetings');
  expect(shared?.data).toMatchObject({ userId: uid, recipientName: 'Ann', senderName: 'Ruth' });
  expect(text).toContain(shared?.data.greetingText);
  expect(text).toContain('Copy the message and paste it into a text, or give Ann a call.');
  expect(text).toContain(`http://localhost/g/${shared?.id}`);
  expect(text).toContain('http://localhost/account?tab=notifications');
  const subject = "Ann's birthday is tomorrow";
  // The lists must also be equally long, so this proves that exactly one mail was logged.
  expect(system.documents.list('emailLogs')).toMatchObject([
    {
      data: { userId: uid, to: 'ruth@example.com', subject, status: 'sent', sentAt: new Date(now) },
    },
  ]);
});

test("a reminder tells nothing of somebody else's date or person", async () => {
  const { eventId } = await save('Ann', '1985-03-09');
  await save('Bob', '1985-03-09');
  const foreign = { userId: 'eve', name: 'Secret' };
  // Ann's date now belongs to somebody else and must cause no mail. Bob's date stays the user's
  // own, so his mail goes out, but without the foreign name "Secret".
  system.documents
    .batch()
    .update(`events/${eventId}`, foreign)
    .set('contacts/Bob', foreign)
    .commit();
  at('2026-03-08T23:00-04:00');
  expect(await mails()).toEqual(["Bob's birthday is tomorrow"]);
  expect(system.mail.list()[0]?.text).toContain('Your message to Bob is ready.');
});

test('Slack gets each reminder once, without message or mention, also while e-mails are off', async () => {
  const setUser = (data: Data) =>
    system.documents.batch().set(`users/${uid}`, data, { merge: true }).commit();
  setUser({ slackIntegration: { status: 'connected', channelName: 'team' } });
  await save('@@Channel Ann', '1985-03-03');
  setUser({ notificationPreferences: { emailNotifications: false } });
  await save('Bob', '1985-03-03');
  await save('Late Dad', '1935-03-03');
  // E-mails are off already, so this takes away the last way to reach the user, and Cid gets
  // neither mail nor post.
  setUser({ slackIntegration: null });
  await save('Cid', '1985-03-03');

  const sent = system.mail.list();
  // The newest comes first here, as `mails` isn't used. Ann was saved while both ways were open
  // and appears twice; Bob and "Late Dad" went to Slack only, the latter without being named.
  expect(sent.map(({ to, subject }) => `${to}: ${subject}`)).toEqual([
    '#team in Slack: A saved date is tomorrow',
    "#team in Slack: Bob's birthday is tomorrow",
    "#team in Slack: Channel Ann's birthday is tomorrow",
    "ruth@example.com: @@Channel Ann's birthday is tomorrow",
  ]);
  expect(sent[2]?.text).toMatch(/March 3, 2026.*\/reminder\/.*set up by Ruth/s);
  expect(sent[2]?.html).not.toMatch(/Happy birthday|\/g\/|@channel/);
});

test.each([false, true])(
  'a clock that ran 30 days ahead loses and repeats no reminder once it is right; restart: %j',
  async (restarts) => {
    await save('Ann', '1985-03-04');
    await save('Bob', '1985-03-09', { reminderDays: [7, 1] });
    await save('Cid', '1985-04-01');
    await save('Dan', '1985-03-11', { reminderDays: [7] });
    const sent = ["Ann's birthday is in 2 days", "Bob's birthday is in 7 days"];
    expect(await mails()).toEqual(sent);
    // Each step sets the clock and names the mails that it adds. The clock jumps to April 1 and
    // back to March 2, and what was sent in between no longer counts: Cid is mailed about again on
    // March 31. Ann's mail of March 2 was sent on a right day and does count, so hers is next due
    // on March 3 and goes out late, on March 4.
    const days: [string, string[]][] = [
      ['2026-04-01T23:00-04:00', ["Cid's birthday is today"]],
      ['2026-03-02T23:00-05:00', []],
      ['2026-03-04T23:00-05:00', ["Ann's birthday is today", "Dan's birthday is in 7 days"]],
      ['2026-03-08T23:00-04:00', ["Bob's birthday is tomorrow"]],
      ['2026-03-31T23:00-04:00', ["Cid's birthday is tomorrow"]],
    ];
    for (const [time, due] of days) {
      at(time);
      if (restarts) {
        system.reminders.close();
        system = open(system.database);
      }
      sent.push(...due);
      expect(await mails()).toEqual(sent);
    }
  },
);

test('a date back from the trash is not mailed about again; one that moved is', async () => {
  const { eventId, reminderId } = await save('Ann', '1985-03-03');
  expect(await mails()).toHaveLength(1);
  system.documents.batch().delete(`events/${eventId}`).delete(`reminders/${reminderId}`).commit();
  expect(await mails()).toHaveLength(1);
  // The same event ID comes back, and sent mails are noted by it, so the one from before still
  // counts.
  const again = await save('Ann', '1985-03-03', {}, eventId);
  expect(await mails()).toHaveLength(1);
  const eventDate = new Date('1985-03-04T12:00Z');
  // Moving the date to March 4 makes it new again. No mail has gone out about that occurrence, and
  // it is two days away, so one is sent at once.
  system.documents.batch().update(`reminders/${again.reminderId}`, { eventDate }).commit();
  expect(await mails()).toEqual(["Ann's birthday is tomorrow", "Ann's birthday is in 2 days"]);
});

test('a date saved again while its person was in the trash is not mailed about twice', async () => {
  const caller = callerOf(uid);
  const person = { eventDate: '1985-03-04', eventType: 'Birthday', reminderDays: [2, 1, 0] };
  // Only Ann was mailed about before.
  await save('Ann', person.eventDate, person, 'Ann');
  // Puts both people in the trash by hand: their dates and reminders are gone, and
  // `trashedEventId` holds the ID that each date is to get back.
  const batch = system.documents.batch().delete('events/Ann').delete('reminders/Ann');
  for (const name of ['Ann', 'Bob']) {
    const trashed = { status: 'deleted', deletedAt: new Date(now), trashedEventId: name };
    batch.set(`contacts/${name}`, { userId: uid, name, ...person, ...trashed });
  }
  batch.commit();
  at('2026-03-03T10:00-05:00');
  for (const name of ['Ann', 'Bob']) {
    createEvent({ ...system, caller, data: { name, rawDate: person.eventDate, ...person } });
  }
  const tomorrow = ["Ann's birthday is tomorrow", "Bob's birthday is tomorrow"];
  // Skips Ann's first mail, sent on March 2 when her date was two days away.
  expect((await mails()).slice(1)).toEqual(tomorrow);
  restoreContacts({ ...system, caller, data: { contactIds: ['Ann', 'Bob'] } });
  // After the restore, one date per person is left, under its old ID, and the mails of this day
  // must not be repeated for it.
  expect(system.documents.list('events')).toMatchObject([{ id: 'Ann' }, { id: 'Bob' }]);
  expect((await mails()).slice(1)).toEqual(tomorrow);
  at('2026-03-04T10:00-05:00');
  // Three mails came before: Ann's first and the two of March 3.
  expect((await mails()).slice(3)).toEqual(["Ann's birthday is today", "Bob's birthday is today"]);
});

test('a reminder that makes no sense holds up no other', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Once "broken" has become "toString", neither `valueOf` nor `toString` of this value is a
  // function, so converting it to a number or text throws. Planning must log that once and go on
  // to Ann.
  const broken = {
    userId: uid,
    eventType: 'Birthday',
    reminderDays: [{ valueOf: 1, broken: 1 }],
  };
  system.documents.batch().set('reminders/broken', broken).commit();
  // No client can write such a field name, but a data folder may hold it.
  system.database.exec("UPDATE documents SET fields = replace(fields, 'broken', 'toString')");
  await save('Ann', '1985-03-03');
  expect(await mails()).toEqual(["Ann's birthday is tomorrow"]);
  expect(logged).toHaveBeenCalledOnce();
  logged.mockRestore();
});

test('the morning is that of the time zone that the user has chosen last', async () => {
  await save('Ann', '1985-03-09');
  system.documents.batch().update(`users/${uid}`, { timezone: 'Pacific/Kiritimati' }).commit();
  // This is 5:00 on March 8 in New York, too early for a mail there. It goes out only if the plan
  // follows the new time zone.
  at('2026-03-08T23:00+14:00');
  expect(await mails()).toEqual(["Ann's birthday is tomorrow"]);
});

test.each(['the user has changed', 'a restart'])(
  'a plan that was made by other rules is made anew after %s',
  async (event) => {
    await save('Ann', '1985-03-09');
    await save('Bob', '1985-06-09');
    await save('Cid', '1985-07-09');
    // Moves each mail by about eleven and a half days, which puts Ann's past her birthday. She is
    // mailed about in time only if her plan is made anew.
    system.database.exec('UPDATE reminder_plans SET due = due + 1000000000');
    if (event === 'a restart') {
      system.reminders.close();
      system = open(system.database);
    } else system.documents.batch().update(`users/${uid}`, { wishes: 'new' }).commit();
    // The field means nothing to planning: any change to the user's document is enough.
    at('2026-03-08T23:00-04:00');
    expect(await mails()).toEqual(["Ann's birthday is tomorrow"]);
  },
);

test('requests get their turn during long planning, and a restart goes on with the rest', async () => {
  const batch = system.documents.batch();
  for (const name of ['Ann', 'Bob', 'Cid']) {
    const person = validateContactData({ name, eventDate: '1985-03-09' });
    addDate(batch, buildContactEventPayload(uid, name, person), { now: new Date(now) });
  }
  batch.commit();
  let spent = 0;
  // Each reading of the timer is a second later than the last, far more than a slice of 20 ms, so
  // an update stops after a single path.
  const slow = vi.spyOn(performance, 'now').mockImplementation(() => (spent += 1000));
  const planned = () => system.database.prepare('SELECT 1 FROM reminder_plans').all().length;
  // Gives way to the event loop until the reminders have planned the first date on their own;
  // `run` is not called here.
  while (planned() === 0) await setImmediate();
  system.reminders.close();
  slow.mockRestore();
  // One plan out of three was stored before closing. The other two must come from the planning
  // that follows a start.
  expect(planned()).toBe(1);
  system = open(system.database);
  at('2026-03-08T23:00-04:00');
  expect(await mails()).toHaveLength(3);
});

test('a user gets a thousand reminders a day at most, and a huge name makes no huge mail', async () => {
  // Uses up 999 of the day's thousand, so Ann's mail is the last one allowed and Bob's is held
  // back.
  for (let sent = 1; sent < 1000; sent++) system.accounts.tries.add(`reminder ${uid}`, uid);
  await save('Ann', '1985-03-02', { name: 'A'.repeat(50_000) });
  await save('Bob', '1985-03-02');
  expect(await mails()).toEqual([`${'A'.repeat(199)}…`]);
  // A day and a minute later there is room again for Cid. Bob's birthday is over by now, so his
  // mail doesn't follow, and the total is two.
  at('2026-03-03T10:01-05:00');
  await save('Cid', '1985-03-03');
  expect(await mails()).toHaveLength(2);
});
