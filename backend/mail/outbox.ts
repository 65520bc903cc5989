import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { DAY } from '#rules/civilDate.ts';
import type { Clock } from '../clock.ts';
import type { Batch, Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';

export type Mail = {
  to: string;
  replyTo?: string;
  subject: string;
  text: string;
  html: string;
  /** From then on it is too late to send it: after `longestWait`, unless a time is given. */
  expiresAt?: number;
};

/**
 * A kept mail stays in the outbox. A queued one waits for the mail server to accept or refuse it, or
 * until it expires.
 */
const states = ['kept', 'queued', 'accepted', 'refused', 'expired'] as const;
export type MailState = (typeof states)[number];

export type SentMail = Omit<Mail, 'replyTo' | 'expiresAt'> & {
  id: string;
  replyTo: string | null;
  sentAt: string;
  state: MailState;
  /** Why the mail server has not accepted it. */
  error: string | null;
};

/**
 * Some mail servers refuse a mail for good in words that could also be about our settings. So mails
 * to and from users don't wait forever, and a user whose message didn't go is told.
 */
const longestWait = 3 * DAY;

type Sending = {
  /** The mail's entry in `emailLogs`; null if no user sent it or gets it. It is deleted with its user. */
  log: (Data & { userId: string; type: string }) | null;
  /** Document writes and further SQL that are committed with the mail, or not at all. */
  changes?: Batch;
  alongside?: () => void;
};

type Options = { database: DatabaseSync; documents: Documents; clock: Clock; hasServer: boolean };

export const toSentMail = (row: Record<string, unknown>): SentMail => ({
  id: String(row.id),
  to: String(row.recipient),
  replyTo: row.reply_to === null ? null : String(row.reply_to),
  subject: String(row.subject),
  text: String(row.text),
  html: String(row.html),
  sentAt: String(row.sent_at),
  state: states.find((state) => state === row.state) ?? 'kept',
  error: row.error === null ? null : String(row.error),
});

/** The record of every e-mail that the backend sends, and the queue for `smtp.ts`. */
export function openOutbox({ database, documents, clock, hasServer }: Options) {
  const insert = database.prepare(
    `INSERT INTO mails
     (uuid, owner, state, recipient, reply_to, subject, text, html, sent_at, expires_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const newestFirst = database.prepare('SELECT * FROM mails ORDER BY id DESC LIMIT ?');
  let onQueued = () => {};

  function add(uuid: string, owner: string | null, state: MailState, mail: Mail) {
    const { to, replyTo = null, subject, text, html, expiresAt = null } = mail;
    const sentAt = new Date(clock()).toISOString();
    insert.run(uuid, owner, state, to, replyTo, subject, text, html, sentAt, expiresAt);
  }

  return {
    hasServer,

    /** Returns the mail's ID, which is also that of its log entry. */
    send(mail: Mail, { log, changes = documents.batch(), alongside }: Sending) {
      const uuid = randomUUID();
      const { expiresAt = log ? clock() + longestWait : undefined } = mail;
      if (log) {
        const now = new Date(clock());
        const sent = { to: mail.to, subject: mail.subject, sentAt: now, createdAt: now };
        changes.set(`emailLogs/${uuid}`, { ...log, ...sent, status: 'sent' });
      }
      changes.commit(() => {
        add(uuid, log?.userId ?? null, hasServer ? 'queued' : 'kept', { ...mail, expiresAt });
        alongside?.();
      });
      onQueued();
      return uuid;
    },

    /** Shows something in the outbox that is no e-mail, and so never goes to the mail server. */
    keep: (owner: string, mail: Mail) => add(randomUUID(), owner, 'kept', mail),

    /** The newest first; all of them, unless a number is given. */
    list: (most = -1) => newestFirst.all(most).map(toSentMail),

    onQueued(listener: () => void) {
      onQueued = listener;
    },
  };
}

export type Outbox = ReturnType<typeof openOutbox>;
