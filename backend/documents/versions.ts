import type { DatabaseSync } from 'node:sqlite';
import { type Micros, risingClock } from './time.ts';

/*
 * The time of a commit is the version of all that it writes. Clients ignore what isn't newer than
 * their copy, so versions rise whatever the clock says, also across restarts.
 *
 * After the data folder was restored from a backup, clients have newer copies than the server. They
 * give that away by the last version they have seen: it is from a time in which, by this folder's
 * own account, nothing was committed. From then on every document counts as changed.
 */
export function openVersions(database: DatabaseSync) {
  const notePause = database.prepare('INSERT INTO pauses VALUES (?, ?)');
  const pauseAt = database.prepare('SELECT 1 FROM pauses WHERE since < ?1 AND until > ?1');
  const latest = database.prepare(`SELECT max(time) AS time FROM
    (SELECT max(updated) AS time FROM documents UNION SELECT max(until) FROM pauses)`);

  let current: Micros = Number(latest.get()?.time);
  let restored: Micros = 0;
  const next = risingClock(Date.now, current);

  /** Goes on from now, and notes that nothing was committed since the last version. */
  function skipToNow() {
    const now = next();
    notePause.run(current, now);
    current = now;
  }
  skipToNow();

  return {
    next,
    /** The version of the last commit, which is the read time of anything read now. */
    current: () => current,
    setCurrent(version: Micros) {
      current = version;
    },
    /** The version under which clients get a document that was last changed at a time. */
    of: (updated: Micros) => Math.max(updated, restored),
    /** Takes note of the last version that a client has seen. */
    noteSeen(version: Micros) {
      if (!pauseAt.get(version)) return;
      skipToNow();
      restored = current;
    },
  };
}
