import { createTransport } from 'nodemailer';
import { MINUTE } from '#rules/civilDate.ts';
import { storageProblem } from '../database/database.ts';
import type { Services } from '../services.ts';
import { type MailState, toSentMail } from './outbox.ts';
import { outcomeChanges } from './outcome.ts';

/*
 * Hands the outbox's queued mails to an SMTP server, oldest first, while no request waits.
 *
 * A mail leaves the queue only after the server has answered for good, so a restart loses none. If
 * the process is killed just before that is stored, the mail goes again with the same Message-ID,
 * by which mail programs recognize the duplicate.
 */

const firstPause = 2000;
const longestPause = 15 * MINUTE;

const pauseAfter = (failures: number) => Math.min(firstPause * 2 ** (failures - 1), longestPause);

export const isSmtpUrl = (url: string) => /^smtps?:$/.test(URL.parse(url)?.protocol ?? '');

type Failure = { blames: 'server' | 'mail'; isFinal?: boolean; reason: string };

/** Only the answer to a recipient or to the content is about the mail; the rest is our set-up. */
function readFailure(error: unknown): Failure {
  const { code, command, responseCode = 0, message } = Object(error);
  // A server may quote the credentials in its answer.
  if (code === 'EAUTH') {
    return { blames: 'server', reason: 'The user name or password in SMTP_URL was not accepted.' };
  }
  const reason = String(message);
  const needsLogin = responseCode === 530;
  if (responseCode && !needsLogin && (command === 'RCPT TO' || command === 'DATA')) {
    return { blames: 'mail', isFinal: responseCode >= 500, reason };
  }
  const isMalformed = code === 'EENVELOPE' && command === 'API';
  return isMalformed ? { blames: 'mail', isFinal: true, reason } : { blames: 'server', reason };
}

export function openSmtp(services: Services, { url, sender }: { url: string; sender: string }) {
  const { database, mail: outbox } = services;
  const transport = createTransport(url);
  const nextInQueue = database.prepare(
    "SELECT * FROM mails WHERE state = 'queued' ORDER BY next_try_at, id LIMIT 1",
  );
  const settle = database.prepare('UPDATE mails SET state = ?, error = ? WHERE id = ?');
  const postpone = database.prepare(
    'UPDATE mails SET failures = ?, next_try_at = ?, error = ? WHERE id = ?',
  );

  // Pauses follow the system clock, whatever time a test has set for the backend.
  let server = { failures: 0, nextTryAt: 0 };
  let timer: NodeJS.Timeout | undefined;
  let isClosed = false;

  function transmit(row: Record<string, unknown>): Promise<Failure | undefined> {
    const { to, replyTo, subject, text, html, sentAt } = toSentMail(row);
    // As objects, so that an address is never parsed as a list of several.
    const message = {
      from: { name: 'Tivalune', address: sender },
      to: { name: '', address: to },
      replyTo: replyTo ? { name: '', address: replyTo } : undefined,
      messageId: `<${row.uuid}@${sender.split('@').at(-1)}>`,
      date: new Date(sentAt),
    };
    return transport
      .sendMail({ ...message, subject, text, html })
      .then(() => undefined, readFailure);
  }

  function record(row: Record<string, unknown>, failure: Failure | undefined) {
    const id = Number(row.id);
    if (failure?.blames === 'server') {
      // All mails wait, so that a server that is down gets one attempt for each pause.
      const failures = server.failures + 1;
      server = { failures, nextTryAt: Date.now() + pauseAfter(failures) };
      // Behind the others, in case it is this mail that makes the server hang up.
      postpone.run(Number(row.failures), server.nextTryAt, failure.reason, id);
      return console.warn(`E-mails are waiting for the mail server: ${failure.reason}`);
    }
    server = { failures: 0, nextTryAt: 0 };
    if (failure && !failure.isFinal) {
      const failures = Number(row.failures) + 1;
      postpone.run(failures, Date.now() + pauseAfter(failures), failure.reason, id);
      return;
    }
    const state: MailState = failure ? 'refused' : 'accepted';
    const leaveQueue = () => settle.run(state, failure?.reason ?? null, id);
    try {
      outcomeChanges(services, String(row.uuid), failure?.reason).commit(leaveQueue);
    } catch (error) {
      if (storageProblem(error)) throw error;
      // Users write these documents too. A full one must not keep its mail at the head of the queue.
      console.error(`The outcome of mail ${id} could not be stored:`, error);
      leaveQueue();
    }
  }

  async function sendQueued() {
    while (!isClosed) {
      const row = nextInQueue.get();
      if (!row) return;
      const wait = Math.max(Number(row.next_try_at), server.nextTryAt) - Date.now();
      if (wait > 0) return runIn(wait);
      const failure = await transmit(row);
      if (!isClosed) record(row, failure);
    }
  }

  let running = Promise.resolve();
  /** Sends what is due now, after any run in progress. */
  function run() {
    running = running.then(sendQueued).catch((error) => {
      console.error('The mail queue could not be updated:', error);
      server.nextTryAt = Date.now() + longestPause;
      runIn(longestPause);
    });
    return running;
  }

  function runIn(wait: number) {
    clearTimeout(timer);
    timer = setTimeout(run, wait);
  }

  outbox.onQueued(() => runIn(0));
  runIn(0);

  return {
    run,
    close() {
      isClosed = true;
      clearTimeout(timer);
    },
  };
}
