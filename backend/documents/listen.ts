import type { Access } from './access.ts';
import { asFailure, denied, type Failure } from './failure.ts';
import { formatDocument, formatFailure } from './format.ts';
import { matches, type Query, select } from './query.ts';
import { openReachIndex } from './reach.ts';
import { type Change, documentPath, type Scope, type Store, type StoredDocument } from './store.ts';
import { formatTime, parseTime } from './time.ts';
import type { Opener, Receiver } from './webchannel.ts';

type AddTarget = {
  targetId: number;
  query?: { parent: string; structuredQuery: Query };
  documents?: { documents: string[] };
  resumeToken?: string;
  readTime?: string;
};

type Message = { database: string; addTarget?: AddTarget; removeTarget?: number };

/** A live query, or a live document: one whose reach is a single path. */
type Target = {
  id: number;
  client: Client;
  reach: string | Scope;
  query: Query;
  /** The documents that the query's limit lets in, if it has one. */
  window?: Set<string>;
};

type Client = Receiver & {
  update(touched: [Target, Change[]][]): void;
  checkSession(): void;
};

/** A client that doesn't say what it has seen last may have missed this much. */
const recentMicros = 5 * 60_000_000;
const sessionCheckMs = 2000;

function lastSeen({ resumeToken, readTime }: AddTarget) {
  const mark = resumeToken ? Buffer.from(resumeToken, 'base64').toString() : readTime;
  return mark ? parseTime(mark) : undefined;
}

/** Live queries: each client's stream tells it what changes in the targets that it has added. */
export function serveListen(store: Store, access: Access) {
  const index = openReachIndex<Target>();
  const clients = new Set<Client>();

  const open: Opener = (channel, headers) => {
    const authorization = headers.get('authorization');
    const targets = new Map<number, Target>();
    let database = '';

    function sayTarget(targetChangeType: string, id: number, more: object = {}) {
      channel.send({ targetChange: { targetChangeType, targetIds: [id], ...more } });
    }

    /** The mark up to which the client has now seen everything. */
    function mark() {
      const readTime = formatTime(store.version());
      return { readTime, resumeToken: Buffer.from(readTime).toString('base64') };
    }

    /** Only this makes the SDK show what it was sent. */
    const saySnapshot = () => channel.send({ targetChange: mark() });

    function sayInside({ id }: Target, document: StoredDocument) {
      const content = formatDocument(database, document);
      channel.send({ documentChange: { document: content, targetIds: [id] } });
    }

    function sayOutside({ id }: Target, path: string) {
      const removedTargetIds = [id];
      const current = store.read(path);
      if (current && access(authorization).mayRead(path, current)) {
        const document = formatDocument(database, current);
        channel.send({ documentChange: { document, removedTargetIds } });
        return;
      }
      const { readTime } = mark();
      const removal = { document: `${database}/documents/${path}`, readTime, removedTargetIds };
      channel.send(current ? { documentRemove: removal } : { documentDelete: removal });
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

    function add(request: AddTarget) {
      const { targetId: id, query, documents } = request;
      const reader = access(authorization);
      const structured = query?.structuredQuery ?? { from: [] };
      const reach = query
        ? reader.scope(query.parent, structured)
        : documentPath(documents?.documents[0] ?? '');
      const found =
        typeof reach === 'string'
          ? [reader.read(reach) ?? []].flat()
          : select(structured, store.find(reach));
      const paths = new Set(found.map(({ path }) => path));
      const target: Target = { id, client, reach, query: structured };
      if (structured.limit) target.window = paths;
      remove(id);
      targets.set(id, target);
      index.add(reach, target);

      const seen = lastSeen(request);
      sayTarget('ADD', id);
      if (seen !== undefined) sayTarget('RESET', id);
      for (const document of found) sayInside(target, document);
      if (typeof reach !== 'string') {
        // The client shows a document that it wrote as its own until it hears of it here, also
        // when the document has left the result or is gone by now.
        for (const { path } of store.changedSince(reach, seen ?? store.version() - recentMicros)) {
          if (!paths.has(path)) sayOutside(target, path);
        }
      }
      sayTarget('CURRENT', id, mark());
      saySnapshot();
    }

    /** Reports every change within reach, also outside the result: the client may hold a version of its own. */
    function report(target: Target, changes: Change[]) {
      const { reach, query, window } = target;
      if (!window || typeof reach === 'string') {
        for (const { path, after } of changes) {
          if (after && matches(query, after)) sayInside(target, after);
          else sayOutside(target, path);
        }
        return;
      }
      const found = select(query, store.find(reach));
      const changed = new Set(changes.map(({ path }) => path));
      target.window = new Set(found.map(({ path }) => path));
      for (const document of found) {
        if (changed.has(document.path) || !window.has(document.path)) sayInside(target, document);
      }
      for (const path of new Set([...changed, ...window])) {
        if (!target.window.has(path)) sayOutside(target, path);
      }
    }

    function fail(error: unknown) {
      channel.send(formatFailure(asFailure(error)));
      channel.end();
    }

    const client: Client = {
      receive(message: Message) {
        database = message.database;
        const { addTarget, removeTarget } = message;
        if (removeTarget !== undefined) {
          remove(removeTarget);
          sayTarget('REMOVE', removeTarget);
        }
        if (!addTarget) return;
        try {
          add(addTarget);
        } catch (error) {
          const failure = asFailure(error);
          if (failure.status === 'UNAUTHENTICATED') fail(failure);
          else refuse(addTarget.targetId, failure);
        }
      },

      update(touched) {
        try {
          const reader = access(authorization);
          for (const [target, changes] of touched) {
            const { id, reach } = target;
            const lost = typeof reach === 'string' && !reader.mayRead(reach, store.read(reach));
            if (lost) refuse(id, denied());
            else report(target, changes);
          }
          saySnapshot();
        } catch (error) {
          fail(error);
        }
      },

      checkSession() {
        try {
          access(authorization);
        } catch (error) {
          fail(error);
        }
      },

      closed() {
        for (const id of [...targets.keys()]) remove(id);
        clients.delete(client);
      },
    };
    clients.add(client);
    return client;
  };

  store.onCommit((changes) => {
    const touched = Map.groupBy(index.touchedBy(changes), ([target]) => target.client);
    for (const [client, itsTargets] of touched) client.update(itsTargets);
  });

  // Ends the live queries of people who were signed out elsewhere or whose account is gone.
  const sessionCheck = setInterval(() => {
    for (const client of clients) client.checkSession();
  }, sessionCheckMs);

  return { open, close: () => clearInterval(sessionCheck) };
}
