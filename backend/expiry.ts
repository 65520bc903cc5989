import { DAY, HOUR } from '#rules/civilDate.ts';
import { rewriteIfDue } from './database/wipe.ts';
import type { Services } from './services.ts';

/** A deleted account's marker is one of these tombstones, and the privacy policy promises this. */
const tombstoneLifetime = 30 * DAY;

/** Deletes the records that are kept only for a time, and the last traces of deleted accounts. */
export function deleteExpired({ database, documents, accounts, clock }: Services) {
  documents.store.forgetDeletedBefore((clock() - tombstoneLifetime) * 1000);
  documents.answers.forgetBefore((clock() - tombstoneLifetime) * 1000);
  accounts.tries.forgetOld();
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
