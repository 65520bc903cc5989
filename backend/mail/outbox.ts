import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from '../clock.ts';

export type Mail = { to: string; replyTo?: string; subject: string; text: string; html: string };

/** Keeps the mails that the backend sends, in place of a mail service. */
export function openOutbox(database: DatabaseSync, clock: Clock) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS mails (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      recipient TEXT NOT NULL, reply_to TEXT, subject TEXT NOT NULL,
      text TEXT NOT NULL, html TEXT NOT NULL, sent_at TEXT NOT NULL
    ) STRICT`);
  const add = database.prepare(
    'INSERT INTO mails (recipient, reply_to, subject, text, html, sent_at) VALUES (?, ?, ?, ?, ?, ?)',
  );
  const newestFirst = database.prepare(`
    SELECT CAST(id AS TEXT) AS id, recipient AS "to", reply_to AS replyTo, subject, text, html,
      sent_at AS sentAt
    FROM mails ORDER BY mails.id DESC`);
  return {
    send({ to, replyTo, subject, text, html }: Mail) {
      add.run(to, replyTo ?? null, subject, text, html, new Date(clock()).toISOString());
    },
    list: () => newestFirst.all(),
  };
}

export type Outbox = ReturnType<typeof openOutbox>;
