import { DAY, HOUR } from '#rules/civilDate.ts';
import { rewriteIfDue } from './database/wipe.ts';
import type { Services } from './services.ts';

/** A deleted account's marker is one of these tombstones, and the privacy policy promises this. */
const tombstoneLifetime = 30 * DAY;

/** The privacy policy promises this too. What users have written themselves stays. */
const recordLifetime = 400 * DAY;
const oldRecords = [
  'codes WHERE expires_at < :time',
  'sessions WHERE used_at < :time',
  'visitor_events WHERE at < :time',
  "mails WHERE sent_at < strftime('%FT%TZ', :time / 1000, 'unixepoch')",
  `documents WHERE collection IN ('funnelEvents', 'slackInstalls', 'utmTracking')
    AND updated < 1000 * :time`,
  // Sent messages are logged here too.
  `documents WHERE collection = 'emailLogs' AND updated < 1000 * :time
    AND instr(fields, '"type":{"stringValue":"greeting_email"}') = 0`,
];

/** Deletes the records that are kept only for a time, and the last traces of deleted accounts. */
export function deleteExpired({ database, documents, accounts, clock }: Services) {
  documents.store.forgetDeletedBefore((clock() - tombstoneLifetime) * 1000);
  documents.answers.forgetBefore((clock() - tombstoneLifetime) * 1000);
  accounts.tries.forgetOld();
  for (const records of oldRecords) {
    database.prepare(`DELETE FROM ${records}`).run({ time: clock() - recordLifetime });
  }
  rewriteIfDue(database);
}

/** Deletes expired records now and every hour. Returns a function that stops it. */
export function startExpiry(services: Services) {
  function run() {
    try {
      deleteExpired(services);
    } catch (error) {
      console.error('Expired records could not be deleted:', error);
    }
  }
  run();
  const timer = setInterval(run, HOUR);
  return () => clearInterval(timer);
}
