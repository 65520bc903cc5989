import { setImmediate as nextTurn, setTimeout as wait } from 'node:timers/promises';
import { createTransport } from 'nodemailer';
import { MINUTE } from '#rules/civilDate.ts';
import { storageProblem } from '../database/database.ts';
import { renewReminder } from '../reminders/sendReminder.ts';
import type { Services } from '../services.ts';
import { type Failure, readFailure } from './failure.ts';
import { objectionTo } from './objection.ts';
import { type MailState, toSentMail } from './outbox.ts';
import { outcomeChanges } from './outcome.ts';

/*
 * Hands the outbox's queued mails to an SMTP server, oldest first, while no request waits.
 *
 * A mail leaves the queue only after the server has answered for good, so a restart loses none. If
 * the process is killed before that is stored, the mail goes again with the same Message-ID, by
 * which mail programs recognize the duplicate.
 */

const firstPause = 2000;
const longestPause = 15 * MINUTE;
/** How long the server may take to answer a connection, and how long a mail may hold up others. */
const patience = MINUTE;
/**
 * How long the server may take to confirm a mail, as RFC 5321 asks. It may have delivered the mail by
 * then, so whoever gives up earlier sends it twice.
 */
const longestConfirmation = 10 * MINUTE;
/** How long stopping the backend may wait for that. */
const longestStop = MINUTE / 2;

const pauseAfter = (failures: number) => Math.min(firstPause * 2 ** (failures - 1), longestPause);

/** How long to wait for a planned try. One too far off was planned before the clock was set back. */
function pauseUntil(time: number): number {
  const pause = time - Date.now();
  return pause > longestPause ? 0 : pause;
}

/** Where a password would leave this machine, encryption is compulsory. Here, any certificate will do. */
function connectionTo(smtpUrl: string) {
  const url = new URL(smtpUrl);
  const isLocal = /^(localhost|127(\.\d+){3}|\[::1\])$/i.test(url.hostname);
  if (url.password && !isLocal) url.searchParams.set('requireTLS', 'true');
  // Mail servers often sign their own. A URL that names the server in the certificate leads through a
  // tunnel to another machine.
  const trustsAny = isLocal && !url.search.includes('servername=');
  return { url: url.href, tls: trustsAny ? { rejectUnauthorized: false } : {} };
}

type Row = Record<string, unknown>;

export function openSmtp(services: Services, { url, sender }: { url: string; sender: string }) {
  const { database, documents, mail: outbox, clock } = services;
  const transport = createTransport({
    ...connectionTo(url),
    connectionTimeout: patience,
    greetingTimeout: patience,
    socketTimeout: longestConfirmation,
  });
  // The settings may have been mended since the last try.
  database.exec("UPDATE mails SET next_try_at = 0 WHERE state = 'queued'");
  const nextInQueue = database.prepare(
    `SELECT * FROM mails WHERE state = 'queued' AND id NOT IN (SELECT value FROM json_each(?))
     ORDER BY next_try_at, id LIMIT 1`,
  );
  const setState = database.prepare('UPDATE mails SET state = ?, error = ? WHERE id = ?');
  const postpone = database.prepare(
    'UPDATE mails SET failures = ?, next_try_at = ?, error = ? WHERE id = ?',
  );

  // Pauses follow the system clock, whatever time a test has set for the backend.
  let server = { failures: 0, nextTryAt: 0 };
  /** The kinds of failure that are in the log, until a mail goes that had to wait. */
  const logged = new Set<string>();
  /** The mails that the server has, by ID, until what became of them is stored. */
  const sending = new Map<number, Promise<unknown>>();
  const outcomes: { row: Row; failure?: Failure }[] = [];
  let timer: NodeJS.Timeout | undefined;
  let isClosed = false;

  function transmit(row: Row): Promise<Failure | undefined> {
    const { to, replyTo, subject, text, html, sentAt } = toSentMail(row);
    // As objects, so that an address is never parsed as a list of several.
    const message = {
      from: { name: 'Tivalune', address: sender },
      to: { name: '', address: to },
      replyTo: replyTo ? { name: '', address: replyTo } : undefined,
      messageId: `<${row.uuid}@${sender.split('@').at(-1)}>`,
      date: new Date(sentAt),
      // People's own mails have a reply address. To all others, an out-of-office reply would be noise.
      headers: replyTo ? undefined : { 'Auto-Submitted': 'auto-generated' },
    };
    return transport.sendMail({ ...message, subject, text, html }).then(
      () => undefined,
      (error) => readFailure(error, to),
    );
  }

  function keepWaiting(row: Row, { blames, kind, reason }: Failure) {
    const failures = Number(row.failures) + 1;
    postpone.run(failures, Date.now() + pauseAfter(failures), reason, Number(row.id));
    if (blames === 'server') {
      // All mails wait, so that a server that is down gets one attempt for each pause.
      server.failures++;
      server.nextTryAt = Date.now() + pauseAfter(server.failures);
    }
    if (blames === 'mail' || logged.has(kind)) return;
    logged.add(kind);
    const rhythm = `which is tried at least every ${longestPause / MINUTE} minutes`;
    console.warn(`E-mails are waiting for the mail server, ${rhythm}: ${reason}`);
  }

  /** Takes a mail out of the queue, in one transaction with what `store` commits. */
  function settle(
    row: Row,
    { state, error = null }: { state: MailState; error?: string | null },
    store: (leaveQueue: () => void) => void,
  ) {
    const id = Number(row.id);
    const leaveQueue = () => setState.run(state, error, id);
    try {
      store(leaveQueue);
    } catch (thrown) {
      if (storageProblem(thrown)) throw thrown;
      // Users write these documents too. A full one must not keep its mail at the head of the queue.
      console.error(`The outcome of mail ${id} could not be stored:`, thrown);
      leaveQueue();
    }
  }

  function record(row: Row, failure: Failure | undefined) {
    if (failure && !failure.isFinal) return keepWaiting(row, failure);
    const error = failure?.reason;
    settle(row, { state: failure ? 'refused' : 'accepted', error }, (leaveQueue) =>
      outcomeChanges(services, String(row.uuid), error).commit(leaveQueue),
    );
  }

  /** Gives up a mail that has waited too long. A reminder is written anew. */
  function expire(row: Row) {
    const log = documents.get(`emailLogs/${row.uuid}`);
    const reason = 'It waited too long.';
    const changes = outcomeChanges(services, String(row.uuid), reason, { isExpired: true });
    settle(row, { state: 'expired', error: toSentMail(row).error }, (leaveQueue) =>
      log?.type === 'event_reminder'
        ? renewReminder(services, log, changes, leaveQueue)
        : changes.commit(leaveQueue),
    );
  }

  async function send(row: Row) {
    const objection = objectionTo(services, String(row.uuid), String(row.recipient));
    if (objection) return record(row, objection);
    const sent = transmit(row).then((failure) => {
      outcomes.push({ row, failure });
    });
    sending.set(Number(row.id), sent);
    const isLate = await Promise.race([sent, wait(patience, true, { ref: false })]);
    if (isLate) sent.then(run);
  }

  /** If the disk is full, the outcomes stay here for the next run. */
  function storeOutcomes() {
    for (let next = outcomes[0]; next; next = outcomes[0]) {
      const { row, failure } = next;
      if (failure?.blames !== 'server') server = { failures: 0, nextTryAt: 0 };
      if (!failure && row.error && logged.size > 0) {
        console.warn('The mail server takes e-mails again.');
        logged.clear();
      }
      record(row, failure);
      sending.delete(Number(row.id));
      outcomes.shift();
    }
  }

  async function sendQueued() {
    for (;;) {
      await nextTurn();
      storeOutcomes();
      const row = isClosed ? undefined : nextInQueue.get(JSON.stringify([...sending.keys()]));
      if (!row) return;
      const pause = Math.max(pauseUntil(Number(row.next_try_at)), pauseUntil(server.nextTryAt));
      if (pause > 0) return runIn(pause);
      if (row.expires_at !== null && Number(row.expires_at) <= clock()) expire(row);
      else await send(row);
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

  function runIn(pause: number) {
    clearTimeout(timer);
    if (!isClosed) timer = setTimeout(run, pause);
  }

  outbox.onQueued(() => runIn(0));
  runIn(0);

  return {
    run,
    /** Sends nothing more, and waits until the server has confirmed what it has. */
    async close() {
      isClosed = true;
      clearTimeout(timer);
      if (sending.size > 0) console.log('Waiting for the mail server, for 30 seconds at most.');
      const confirmed = Promise.all(sending.values()).then(run);
      await Promise.race([confirmed, wait(longestStop, undefined, { ref: false })]);
    },
  };
}
