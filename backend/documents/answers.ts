import { hash } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import type { Reader } from './access.ts';
import type { Commit } from './store.ts';
import type { Micros } from './time.ts';
import type { Write } from './writes.ts';

/*
 * When a stream breaks off, or the server restarts, the answers that were under way are lost. The
 * SDK begins its next stream with the batches that it has no answer for, in order. So answers are
 * kept until the client confirms them, and a batch that comes again at this place gets its own.
 *
 * One doubt is left: if the connection breaks after an answer has arrived and before it is confirmed,
 * a new batch that says exactly the same is taken for the old one.
 */

const hashOf = (content: unknown) => hash('sha256', JSON.stringify(content), 'base64url');

export function openAnswers(database: DatabaseSync) {
  const add = database.prepare('INSERT INTO answers VALUES (?, ?, ?, ?)');
  const next = database.prepare(
    'SELECT * FROM answers WHERE client = ? AND time > ? AND batch = ? ORDER BY time LIMIT 1',
  );
  const forget = database.prepare('DELETE FROM answers WHERE client = ? AND time <= ?');
  const forgetOld = database.prepare('DELETE FROM answers WHERE time < ?');

  return {
    forgetBefore: (time: Micros) => forgetOld.run(time),

    /** Commits the batches of one stream, but none that was committed on an earlier one. */
    openStream(clientName: string) {
      let client = '';
      /** The last answer that was given again; beyond all of them once a batch was new. */
      let repeated: Micros = 0;
      let confirmed: Micros = 0;

      return {
        commit(reader: Reader, writes: Write[]): Commit {
          client = hashOf([clientName, reader.uid]);
          const batch = hashOf(writes);
          const answer = next.get(client, repeated, batch);
          if (answer) {
            repeated = Number(answer.time);
            return { time: repeated, transformResults: JSON.parse(String(answer.results)) };
          }
          const commit = reader.commit(writes, ({ time, transformResults }) => {
            // A client that begins with something new has all answers.
            forget.run(client, repeated === 0 ? time : confirmed);
            add.run(client, time, batch, JSON.stringify(transformResults));
          });
          repeated = Infinity;
          return commit;
        },
        confirm({ time }: Commit) {
          confirmed = time;
        },
        close() {
          try {
            if (confirmed) forget.run(client, confirmed);
          } catch (error) {
            console.error('Confirmed answers could not be deleted:', error);
          }
        },
      };
    },
  };
}

export type Answers = ReturnType<typeof openAnswers>;
