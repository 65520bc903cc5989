import type { DatabaseSync } from 'node:sqlite';
import type { Clock } from './clock.ts';

const day = 24 * 60 * 60_000;

/** Records attempts for a day, to rate-limit log-ins and e-mails. */
export function openTries(database: DatabaseSync, clock: Clock) {
  const forget = database.prepare('DELETE FROM tries WHERE at <= ?');
  const add = database.prepare('INSERT INTO tries VALUES (?, ?)');
  const recent = database.prepare(
    'SELECT at FROM tries WHERE what = ? AND at > ? AND at <= ? ORDER BY at',
  );
  const clear = database.prepare('DELETE FROM tries WHERE what = ?');
  return {
    add(what: string) {
      forget.run(clock() - day);
      add.run(what, clock());
    },
    /** The times of the attempts in the last `span` milliseconds (a day at most), oldest first. */
    within: (what: string, span: number = day) =>
      recent.all(what, clock() - span, clock()).map(({ at }) => Number(at)),
    clear: (what: string) => clear.run(what),
  };
}
