/*
 * Lets a signed-in user with a verified address mail themselves a reminder of one of their dates,
 * a test or the welcome mail. The daily limit is checked first, then the sender for the requested
 * type runs, and the try is recorded last. All three types share one count per user.
 */
import { z } from 'zod';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { isEntityId } from '#rules/textForms.ts';
import { welcomeMail } from '../accounts/accountMails.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import type { Caller } from '../caller.ts';
import { checkDailyLimit } from '../dailyLimit.ts';
import { readDate } from '../dates.ts';
import { letter } from '../mail/letter.ts';
import { mailWishesOf } from '../profile.ts';
import { mailReminder } from '../reminders/sendReminder.ts';
import type { Services } from '../services.ts';

const mostInADay = 20;

const input = z.object({
  type: z.enum(['event-reminder', 'test-email', 'welcome']),
  eventId: z.string().refine(isEntityId).nullish(),
});

/** Sends the caller an e-mail that they asked for. It takes no recipient and no text. */
export default cloudFunction('queueClientEmail', input, ({ caller, data, ...services }) => {
  const { accounts, mail, webOrigin } = services;
  const user = signedIn(caller);
  if (!user.emailVerified) {
    throw new CallError('failed-precondition', 'Verify your email address first.');
  }
  const limited = `client email ${user.uid}`;
  const problem = 'That is enough emails for now.';
  checkDailyLimit(services, user.uid, { what: limited, most: mostInADay, problem });

  const logged = (type: string) => ({ log: { userId: user.uid, type } });
  // These are functions, so only the one picked by `data.type` runs; building the table sends
  // nothing.
  const send = {
    'event-reminder': () => mailOwnDate(services, user, data.eventId),
    'test-email': () => mail.send(testMail(user.email, webOrigin), logged('test')),
    welcome: () => mail.send(welcomeMail(user, webOrigin), logged('welcome')),
  };
  const id = send[data.type]();
  // Reached only when the send didn't throw, so a request refused for an unknown or passed date
  // uses up none of the day's sends.
  accounts.tries.add(limited, user.uid);
  return { id };
});

const testMail = (to: string, webOrigin: string) =>
  letter({
    to,
    subject: 'Tivalune Email Verification',
    heading: 'Your email works',
    paragraphs: [`Tivalune can reach you at ${to}.`],
    action: { label: 'Open Tivalune', url: `${webOrigin}/home` },
    note: 'You asked for this test in your account.',
  });

/**
 * Finds the date's next occurrence and mails its reminder now. A missing id, an unknown date and
 * another user's date all get the same answer, so a caller can't find out which ids exist.
 */
function mailOwnDate(services: Services, { uid, email }: Caller, eventId?: string | null) {
  const { documents, clock } = services;
  const event = eventId ? documents.get(`events/${eventId}`) : undefined;
  if (!eventId || event?.userId !== uid) {
    throw new CallError('not-found', 'This date was not found.');
  }
  const wishes = mailWishesOf(documents, uid);
  const next = nextEventOccurrence(readDate(event), { now: clock(), timeZone: wishes.timeZone });
  if (!next || next.past) throw new CallError('failed-precondition', 'This date has passed.');
  const { dateKey: occurrence, daysAway } = next;
  return mailReminder(services, {
    uid,
    to: email,
    eventId,
    event,
    occurrence,
    daysAway,
    ...wishes,
  });
}
