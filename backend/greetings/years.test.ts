/*
 * Plays through several years of one saved date and checks after each step that the reminder page,
 * the dashboard and the reminder e-mail tell the same story. Each life is a table of days and
 * actions that run in order on one set of test services, so a step builds on what earlier ones
 * stored. save prepares the user and the date; its live function moves the clock, acts, and
 * returns what is then shown and mailed.
 */
import { expect, test } from 'vitest';
import { type OccurrenceMessage, occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { reservationKeyFor } from '#rules/messages/readyOccurrence.ts';
import { callerOf, openTestServices } from '../../tests/helpers/services.ts';
import { addDate, readDate } from '../dates.ts';
import sendGreetingEmail from '../functions/sendGreetingEmail.ts';
import { outcomeChanges } from '../mail/outcome.ts';
import { mailReminder, reminderOf } from '../reminders/sendReminder.ts';

/**
 * Fixed, so that the actions can address the event's document and build its reservation key.
 */
const eventId = 'ann';
const recipientEmail = 'ann@example.com';

/** A user who has saved one date of Ann's. */
function save(date: object) {
  // The services read this variable through their clock, so assigning to it in live moves time for
  // them too.
  let now = Date.parse('2027-01-01T12:00Z');
  const services = openTestServices(() => now);
  const { accounts, documents, mail } = services;
  accounts.logInWithGoogle({ id: '1', email: 'ruth@example.com', name: 'Ruth' }, true);
  const uid = accounts.withEmail('ruth@example.com')?.uid ?? '';
  const batch = documents.batch().set(`users/${uid}`, { timezone: 'UTC' });
  const ann = { userId: uid, contactName: 'Ann', contactEmail: recipientEmail };
  addDate(batch, { ...ann, ...date }, { now: new Date(now), eventId });
  batch.commit();

  // Merges, so that storing a chosen message or a mark leaves the event's other fields alone.
  const change = (path: string, fields: object) =>
    documents
      .batch()
      .set(path, { ...fields }, { merge: true })
      .commit();
  const messages = () =>
    documents.list(`users/${uid}/greetings`).map(({ id, data }) => ({ ...data, id }));
  // Reads the event afresh on each call, so it sees what the last action changed. Called without
  // arguments it works from the event alone, as for the dashboard; page adds the stored greetings
  // and perhaps a wanted day.
  const message = (around: object = {}) => {
    const event = readDate(documents.get(`events/${eventId}`) ?? {});
    return occurrenceMessage(event, { now, timeZone: 'UTC', ...around });
  };
  const page = (wanted?: string) => message({ greetings: messages(), wanted });
  // The given fields come last and override the defaults. Nothing is awaited, so the checks in
  // live rely on the sending being recorded by the time the call returns.
  const email = (data: object) => {
    const call = {
      recipientEmail,
      recipientName: 'Ann',
      senderName: 'Ruth',
      occasion: '',
      ...data,
    };
    sendGreetingEmail({ ...services, caller: callerOf(uid), data: call });
  };

  const actions: Record<string, (detail?: string) => void> = {
    look() {},
    /** In the editor that the reminder page opens. */
    write() {
      // The day serves as the greeting's ID, which lets a later "resend 2027-03-02" name it. The
      // text begins with "For " because the pattern for a draft in the mail looks for that.
      const { dateKey } = page().occurrence;
      const written = { text: `For ${dateKey}`, dateKey };
      const greeting = { ...written, eventId, createdAt: new Date(now) };
      change(`users/${uid}/greetings/${dateKey}`, greeting);
      const chosenMessage = { ...written, source: 'ai', greetingId: dateKey };
      change(`events/${eventId}`, { chosenMessage });
    },
    /** From the reminder page, which the link for a day may have opened. */
    send(day) {
      // The key is built from the occurrence that the page settles on, not from today. On
      // 2027-03-20, "send 2027-03-10" sends for the past anniversary while the screens stay with
      // 2028-03-10.
      const { occurrence, ready } = page(day);
      const idempotencyKey = reservationKeyFor(eventId, occurrence.dateKey);
      email({ eventId, idempotencyKey, greetingText: ready.text, greetingId: ready.greetingId });
    },
    /** From "Your messages", what was written for a day. */
    resend: (day) => email({ greetingId: day, greetingText: 'Once more', isRepeat: true }),
    mark(day = '') {
      const marked = { status: 'marked', at: new Date(now).toISOString() };
      change(`events/${eventId}`, { sends: { [day]: marked } });
    },
    // Fails the newest greeting, whichever occurrence it was for. The type filter keeps logs of
    // other mails, such as reminders, out of the choice.
    bounce() {
      const [log] = documents
        .list('emailLogs', { type: 'greeting_email' })
        .sort((a, b) => Number(b.data.createdAt) - Number(a.data.createdAt));
      outcomeChanges(services, log?.id ?? '', '550 No such user').commit();
    },
    correct: (rawDate) => change(`events/${eventId}`, { rawDate }),
  };

  /** The reminder e-mail for the occurrence that the screens show. */
  function mailed({ occurrence }: OccurrenceMessage) {
    // Asks for the very occurrence that the screens show. Taking the first mail relies on the list
    // beginning with the newest.
    const about = { uid, eventId, occurrence: occurrence.dateKey };
    const reminder = reminderOf(services, about);
    if (reminder) mailReminder(services, reminder);
    return mail.list()[0]?.text ?? '';
  }

  return {
    /** Does something on a day. Returns what all then say about the message. */
    live(day: string, does: string) {
      // The clock must move before the action, which then happens at noon UTC on that day.
      now = Date.parse(`${day}T12:00Z`);
      const [action = '', detail] = does.split(' ');
      actions[action]?.(detail);
      const shown = page();
      const { state, occurrence, ready } = shown;
      // Only state and occurrence are compared, since the dashboard's message is worked out
      // without the stored greetings.
      const dashboard = message();
      expect([dashboard.state, dashboard.occurrence]).toEqual([state, occurrence]);
      return [occurrence.dateKey, state === 'ready' ? ready.source : state, mailed(shown)];
    },
  };
}

/** How the reminder e-mail says what the screens show. */
const inTheMail: Record<string, RegExp> = {
  template: /Your message to Ann is ready/,
  draft: /Your message to Ann is ready\.\s+For /,
  sent: /You sent your message to Ann on/,
  marked: /You marked your message to Ann as sent on/,
  failed: /Your message to ann@example.com couldn't be delivered/,
};

/** Each line ends with the occurrence that a message is shown for, and with its state. */
type Life = [day: string, does: string, occurrence: string, message: string][];

// The lives cover the turns where the views could drift apart. A birthday stays on show for a
// while: 2027-03-02 is still there on 03-30 but has given way to 2028 by 04-10. A failed
// anniversary returns, as 2027-03-10 does after its bounce, until it is marked. Correcting a date
// carries a sent state along, from 2028-03-02 to 2028-03-04, but a one-time date moved to 2029
// after its day has passed starts again with the template.
test.each<[string, object, Life]>([
  [
    'a birthday',
    { eventType: 'Birthday', rawDate: '1985-03-02' },
    [
      ['2027-02-10', 'look', '2027-03-02', 'template'],
      ['2027-02-10', 'write', '2027-03-02', 'draft'],
      ['2027-02-23', 'send', '2027-03-02', 'sent'],
      ['2027-02-24', 'bounce', '2027-03-02', 'failed'],
      ['2027-02-24', 'send', '2027-03-02', 'sent'],
      ['2027-03-30', 'look', '2027-03-02', 'sent'],
      ['2027-04-10', 'resend 2027-03-02', '2028-03-02', 'template'],
      ['2028-03-01', 'mark 2028-03-02', '2028-03-02', 'marked'],
      ['2028-03-01', 'send', '2028-03-02', 'sent'],
      ['2028-03-05', 'correct 1985-03-04', '2028-03-04', 'sent'],
      ['2029-02-10', 'write', '2029-03-04', 'draft'],
      ['2029-02-10', 'resend 2027-03-02', '2029-03-04', 'sent'],
      ['2029-04-04', 'look', '2030-03-04', 'template'],
    ],
  ],
  [
    'a work anniversary',
    { eventType: 'Work anniversary', rawDate: '2020-03-10' },
    [
      ['2027-03-20', 'look', '2028-03-10', 'template'],
      ['2027-03-20', 'send 2027-03-10', '2028-03-10', 'template'],
      ['2027-03-21', 'bounce', '2027-03-10', 'failed'],
      ['2027-03-22', 'mark 2027-03-10', '2028-03-10', 'template'],
      ['2028-03-10', 'write', '2028-03-10', 'draft'],
      ['2028-03-11', 'resend 2028-03-10', '2029-03-10', 'template'],
      ['2028-03-12', 'bounce', '2028-03-10', 'failed'],
      ['2028-04-10', 'look', '2029-03-10', 'template'],
      ['2029-03-09', 'send', '2029-03-10', 'sent'],
      ['2029-03-09', 'correct 2020-03-12', '2029-03-12', 'sent'],
      ['2029-03-13', 'look', '2030-03-12', 'template'],
    ],
  ],
  [
    'a weekly date',
    { eventType: 'Custom', occasionLabel: 'Call', rawDate: '2027-01-02', recurrence: 'weekly' },
    [
      ['2027-03-05', 'write', '2027-03-06', 'draft'],
      ['2027-03-07', 'resend 2027-03-06', '2027-03-13', 'template'],
      ['2027-03-12', 'send', '2027-03-13', 'sent'],
      ['2027-03-12', 'correct 2027-01-03', '2027-03-14', 'sent'],
      ['2027-03-15', 'look', '2027-03-21', 'template'],
      ['2028-03-04', 'send', '2028-03-05', 'sent'],
      ['2028-03-06', 'bounce', '2028-03-05', 'failed'],
      ['2028-03-07', 'send 2028-03-12', '2028-03-12', 'sent'],
      ['2029-03-03', 'look', '2029-03-04', 'template'],
    ],
  ],
  [
    'a one-time date',
    { eventType: 'Graduation', rawDate: '2027-06-10', recurrence: 'one-time' },
    [
      ['2027-06-01', 'write', '2027-06-10', 'draft'],
      ['2027-06-02', 'correct 2028-06-08', '2028-06-08', 'draft'],
      ['2028-06-07', 'send', '2028-06-08', 'sent'],
      ['2028-06-07', 'correct 2028-06-20', '2028-06-20', 'sent'],
      ['2028-08-01', 'look', '2028-06-20', 'sent'],
      ['2028-08-01', 'correct 2029-06-10', '2029-06-10', 'template'],
    ],
  ],
])('over three years, screens and mails agree about the message for %s', (_, date, life) => {
  // One save serves the whole life, and map runs its steps in order. Comparing the complete list
  // at once shows every differing step together, with its day and action.
  const { live } = save(date);
  const lived = life.map(([day, does]) => [day, does, ...live(day, does)]);
  expect(lived).toEqual(
    life.map(([day, does, occurrence, message]) => [
      ...[day, does, occurrence, message],
      expect.stringMatching(inTheMail[message] ?? ''),
    ]),
  );
});
