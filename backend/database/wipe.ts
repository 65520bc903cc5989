import type { DatabaseSync } from 'node:sqlite';

/*
 * Getting deleted text out of the files. SQLite overwrites a deleted row at once (`secure_delete`),
 * but copies stay in two places: in the write-ahead log, and in the gaps of pages that the row was
 * once moved out of. Only rewriting the file clears the gaps. That takes as long as the file is
 * large, so no request waits for it.
 */

export const emptyLog = (database: DatabaseSync) =>
  database.exec('PRAGMA wal_checkpoint(TRUNCATE)');

export const requestRewrite = (database: DatabaseSync) =>
  database.exec('INSERT OR IGNORE INTO rewrite_due VALUES (1)');

export function rewriteIfDue(database: DatabaseSync) {
  if (!database.prepare('SELECT 1 FROM rewrite_due').get()) return;
  database.exec('VACUUM; DELETE FROM rewrite_due');
  emptyLog(database);
}
