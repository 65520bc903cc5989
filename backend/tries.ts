import { hash } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { DAY } from '#rules/civilDate.ts';
import type { Clock } from './clock.ts';

/** What was tried often contains an e-mail address, so only its hash is stored. */
const keyOf = (what: string) => hash('sha256', what, 'base64url');

/** Records attempts for a day, to rate-limit log-ins and e-mails. */
export function openTries(database: DatabaseSync, clock: Clock) {
  const forget = database.prepare('DELETE FROM tries WHERE at <= ?');
  const add = database.prepare(
    'INSERT INTO tries VALUES (?, ?, (SELECT uid FROM accounts WHERE uid = ?))',
  );
  const recent = database.prepare(
    'SELECT at FROM tries WHERE what = ? AND at > ? AND at <= ? ORDER BY at',
  );
  const clear = database.prepare('DELETE FROM tries WHERE what = ?');
  return {
    /** An attempt that names an account is deleted with it. */
    add: (what: string, uid?: string) => add.run(keyOf(what), clock(), uid ?? null),
    /** The times of the attempts in the last `span` milliseconds (a day at most), oldest first. */
    within: (what: string, span: number = DAY) =>
      recent.all(keyOf(what), clock() - span, clock()).map(({ at }) => Number(at)),
    clear: (what: string) => clear.run(keyOf(what)),
    forgetOld: () => forget.run(clock() - DAY),
  };
}
