import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from '../clock.ts';

export type Mail = { to: string; replyTo?: string; subject: string; text: string; html: string };

export type SentMail = Omit<Mail, 'replyTo'> & {
  id: string;
  replyTo: string | null;
  sentAt: string;
};

/** Stores the e-mails that the backend sends, in place of a mail service. */
export function openOutbox(database: DatabaseSync, clock: Clock) {
  const add = database.prepare(
    'INSERT INTO mails (recipient, reply_to, subject, text, html, sent_at) VALUES (?, ?, ?, ?, ?, ?)',
  );
  const newestFirst = database.prepare('SELECT * FROM mails ORDER BY id DESC');
  return {
    send({ to, replyTo, subject, text, html }: Mail) {
      add.run(to, replyTo ?? null, subject, text, html, new Date(clock()).toISOString());
    },
    list: (): SentMail[] =>
      newestFirst.all().map((row) => ({
        id: String(row.id),
        to: String(row.recipient),
        replyTo: row.reply_to === null ? null : String(row.reply_to),
        subject: String(row.subject),
        text: String(row.text),
        html: String(row.html),
        sentAt: String(row.sent_at),
      })),
  };
}

export type Outbox = ReturnType<typeof openOutbox>;
