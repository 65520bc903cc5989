/*
 * Turns a client's listen messages into targets and sends that client the news of each. A new
 * target passes the wire parser and the access check, gets its first result, and is filed in a
 * reach index that the streams share. After a commit, the index finds the touched targets, changes
 * that a target may not see are dropped, and the rest go out grouped by client. News becomes
 * visible only with the snapshot message that follows it. Closing a stream has to unfile its
 * targets, since the index outlives it.
 */
import type { Access, Reader } from '../access.ts';
import { asFailure, denied, type Failure, invalid } from '../failure.ts';
import { limits } from '../limits.ts';
import type { Change, Store } from '../store.ts';
import { formatTime, parseTime } from '../time.ts';
import { formatDocument, formatFailure } from './format.ts';
import { openReachIndex } from './reach.ts';
import type { Receiver } from './stream.ts';
import { firstNews, type News, nextNews, type Target, visibleChanges } from './target.ts';
import type { Opener } from './webchannel.ts';
import { listenRequest, parseWire, targetRequest } from './wire.ts';

/**
 * The client picks the id, so it is unique only within one stream; the index therefore holds
 * target objects instead of ids.
 */
type ClientTarget = Target & { id: number; client: Client };

type Client = Receiver & {
  update(touched: [ClientTarget, Change[]][]): void;
  checkSession(): void;
};

/** How far back to report changes to a client that sends no resume token. */
const recentMicros = 5 * 60_000_000;
/**
 * An idle stream can outlive its session by about this long.
 */
const sessionCheckMs = 2000;

/**
 * Reverses the token that mark() makes, which is a formatted time in base64. A token wins over
 * readTime; with neither, the result is undefined and add() looks back by recentMicros instead.
 */
function lastSeen({ resumeToken, readTime }: { resumeToken?: string; readTime?: string }) {
  const mark = resumeToken ? Buffer.from(resumeToken, 'base64').toString() : readTime;
  return mark ? parseTime(mark) : undefined;
}

/** Live queries: each client's stream reports the changes in the targets that it has added. */
export function serveListen(store: Store, access: Access) {
  const index = openReachIndex<ClientTarget>();
  const clients = new Set<Client>();

  const open: Opener = (channel, { authorization }) => {
    const targets = new Map<number, ClientTarget>();
    const openReader = () => access(authorization);
    let database = '';

    function sayTarget(targetChangeType: string, id: number, more: object = {}) {
      channel.send({ targetChange: { targetChangeType, targetIds: [id], ...more } });
    }

    /** The resume point: the client has now seen everything up to this time. */
    function mark() {
      const readTime = formatTime(store.version());
      return { readTime, resumeToken: Buffer.from(readTime).toString('base64') };
    }

    /** The SDK raises its snapshot events only on this message. */
    const saySnapshot = () => channel.send({ targetChange: mark() });

    // Sends documents in the result with their content. A path outside it is read again and has
    // three outcomes: a readable document is sent with its content but removed from the target, an
    // unreadable one is only named as removed, and a missing one is reported as deleted.
    function sayNews(id: number, { inside, outside }: News, reader: Reader) {
      for (const found of inside) {
        const document = formatDocument(database, found);
        channel.send({ documentChange: { document, targetIds: [id] } });
      }
      const removedTargetIds = [id];
      for (const path of outside) {
        const current = store.read(path);
        if (current && reader.mayRead(path)) {
          const document = formatDocument(database, current);
          channel.send({ documentChange: { document, removedTargetIds } });
        } else {
          const name = `${database}/documents/${path}`;
          const removal = { document: name, readTime: mark().readTime, removedTargetIds };
          channel.send(current ? { documentRemove: removal } : { documentDelete: removal });
        }
      }
    }

    function remove(id: number) {
      const target = targets.get(id);
      if (target) index.remove(target.reach, target);
      targets.delete(id);
    }

    function refuse(id: number, { code, message }: Failure) {
      remove(id);
      sayTarget('REMOVE', id, { cause: { code, message } });
    }

    // The checks and the first read come before the target is registered, so a request that throws
    // there leaves no new target in the index.
    function add(id: number, sent: unknown) {
      if (targets.size >= limits.targets) throw invalid('There are too many listeners at once.');
      const request = parseWire(targetRequest, sent);
      const reader = openReader();
      const query = 'query' in request ? request.query.structuredQuery : { from: [] };
      const reach =
        'query' in request
          ? reader.scope(request.query.parent, query)
          : reader.path(request.documents.documents[0]);
      const isRestricted = typeof reach !== 'string' && !reader.mayReadAll(reach);
      const target: ClientTarget = { id, client, reach, query, isRestricted };
      const seen = lastSeen(request);
      const news = firstNews(store, target, seen ?? store.version() - recentMicros);
      // An id can be used again. Without this, the index would keep the earlier target, which the
      // map could no longer find to remove.
      remove(id);
      targets.set(id, target);
      index.add(reach, target);

      sayTarget('ADD', id);
      // A client that resumes is told to drop what it holds for the target, because the result is
      // sent anew.
      if (seen !== undefined) sayTarget('RESET', id);
      sayNews(id, news, reader);
      sayTarget('CURRENT', id, mark());
      saySnapshot();
    }

    /** Ends the whole stream; the client then opens another one, with a new token if need be. */
    function fail(error: unknown) {
      channel.send(formatFailure(asFailure(error)));
      channel.end();
    }

    const client: Client = {
      receive(sent) {
        const message = parseWire(listenRequest, sent);
        const { addTarget, removeTarget } = message;
        database = message.database;
        if (removeTarget !== undefined) {
          remove(removeTarget);
          sayTarget('REMOVE', removeTarget);
        }
        if (!addTarget) return;
        try {
          add(addTarget.targetId, addTarget);
        } catch (error) {
          const failure = asFailure(error);
          // The client gives up on a refused target, but retries after a failed stream.
          if (failure.status === 'UNAUTHENTICATED' || failure.status === 'UNAVAILABLE')
            fail(failure);
          else refuse(addTarget.targetId, failure);
        }
      },

      update(touched) {
        try {
          const reader = openReader();
          for (const [target, changes] of touched) {
            const { id, reach } = target;
            // Sending can overfill the stream, which then is closed.
            if (!targets.has(id)) return;
            // A commit can take away the right to a single document, so it is checked again here.
            // Only this target is refused; the client's other targets still get their news.
            if (typeof reach === 'string' && !reader.mayRead(reach)) {
              refuse(id, denied());
            } else sayNews(id, nextNews(store, target, changes), reader);
          }
          // One snapshot after the news of the touched targets lets the client show the commit as
          // a whole.
          saySnapshot();
        } catch (error) {
          fail(error);
        }
      },

      checkSession() {
        try {
          // Called only because it throws once the session no longer holds.
          openReader();
        } catch (error) {
          fail(error);
        }
      },

      refuse: fail,

      closed() {
        // Commits would otherwise go on reaching this client through the shared index.
        for (const id of [...targets.keys()]) remove(id);
        clients.delete(client);
      },
    };
    clients.add(client);
    return client;
  };

  store.onCommit((changes) => {
    // A target left without visible changes is dropped, so its client gets no snapshot on its
    // account. Two touched targets of one client lead to a single update() call.
    const visible = [...index.touchedBy(changes)]
      .map(([target, its]): [ClientTarget, Change[]] => [target, visibleChanges(target, its)])
      .filter(([, its]) => its.length > 0);
    const touched = Map.groupBy(visible, ([target]) => target.client);
    for (const [client, itsTargets] of touched) client.update(itsTargets);
  });

  // Ends the live queries of users whose session was revoked or whose account was deleted.
  const sessionCheck = setInterval(() => {
    for (const client of clients) client.checkSession();
  }, sessionCheckMs);

  return { open, close: () => clearInterval(sessionCheck) };
}
