import { addDays, type DateKey, todayKey } from '#rules/civilDate.ts';
import type { Services } from '../services.ts';

/** Notes which reminder e-mail was the last one about each occurrence of a date. */
export function openSentMails({ database, clock }: Pick<Services, 'database' | 'clock'>) {
  const last = database.prepare(
    'SELECT days_away FROM reminder_mails WHERE occurrence = ? AND event = ?',
  );
  const note = database.prepare('INSERT OR REPLACE INTO reminder_mails VALUES (?, ?, ?, ?)');
  const copy = database.prepare(
    `INSERT INTO reminder_mails
     SELECT occurrence, ?, days_away, sent_at FROM reminder_mails WHERE event = ?
     ON CONFLICT DO UPDATE SET days_away = excluded.days_away, sent_at = excluded.sent_at
     WHERE excluded.days_away < days_away`,
  );
  const forgetAfter = database.prepare(
    'DELETE FROM reminder_mails WHERE event = ? AND sent_at > ?',
  );
  const forgetBefore = database.prepare('DELETE FROM reminder_mails WHERE occurrence < ?');

  return {
    /** How many days before the occurrence it went out. */
    last(eventId: string, occurrence: DateKey): number | undefined {
      const mail = last.get(occurrence, eventId);
      return mail && Number(mail.days_away);
    },
    note: (eventId: string, occurrence: DateKey, daysAway: number) =>
      note.run(occurrence, eventId, daysAway, clock()),
    /** For a date that takes another's place. The later mail about an occurrence counts. */
    copy: (eventId: string, toId: string) => copy.run(toId, eventId),
    /** Forgets what was sent while the clock ran ahead. */
    forgetAhead: (eventId: string) => forgetAfter.run(eventId, clock()),
    /** After a year, since the clock may run ahead. */
    forgetPast: () => forgetBefore.run(addDays(todayKey({ now: clock(), timeZone: 'UTC' }), -365)),
  };
}

export type SentMails = ReturnType<typeof openSentMails>;
