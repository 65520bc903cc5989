import {
  limit,
  onSnapshot,
  orderBy,
  type Query,
  type QueryDocumentSnapshot,
  type QuerySnapshot,
  query,
} from 'firebase/firestore';
import { isDesktopApp } from '../browser/environment.ts';
import { limitTime } from '../limitTime.ts';

/** All records of a user, and their sync state. */
export type OwnList<T> = { list: readonly T[]; fromCache: boolean; hasPendingWrites: boolean };

type Options<T> = {
  record(document: QueryDocumentSnapshot): T;
  publish(own: OwnList<T>): void;
  failed(error: Error): void;
};

const arrivalWait = 500;
/** From this many records and updates on, one reload at the end of a task costs less. */
const narrowFrom = { records: 500, updates: 50 };
const latestChanges = [orderBy('updatedAt', 'desc'), limit(20)];

let longTasks = 0;
const overdue = new Set<() => void>();
const afterTasks = new Set<() => void>();

function runAll(callbacks: Set<() => void>) {
  for (const callback of callbacks) callback();
  callbacks.clear();
}

/**
 * Runs a task of many writes, such as an import, so that a write's cost doesn't grow with the
 * lists. Meanwhile they are published only once a second, and long ones listen only to their latest
 * changes, because the SDK walks a query's whole result at every update. Reads stay current, except
 * that a deletion may show only when the task ends.
 */
export async function withFewerUpdates(task: () => Promise<void>) {
  const timer = setInterval(() => runAll(overdue), 1000);
  longTasks++;
  try {
    await task();
  } finally {
    clearInterval(timer);
    runAll(overdue);
    if (--longTasks === 0) runAll(afterTasks);
  }
}

/** Keeps the result of a query in memory, and publishes it at every change. */
export function liveList<T>(all: Query, { record, publish, failed }: Options<T>) {
  const records = new Map<string, T>();
  const awaited = new Map<string, () => void>();
  let own: OwnList<T> | undefined;
  let updatesInTask = 0;
  let isNarrow = false;
  let unsubscribe = () => {};

  function listen(narrow: boolean) {
    unsubscribe();
    isNarrow = narrow;
    const wanted = narrow ? query(all, ...latestChanges) : all;
    unsubscribe = onSnapshot(wanted, { includeMetadataChanges: true }, receive, (error) => {
      stop();
      failed(error);
    });
  }

  function stop() {
    unsubscribe();
    afterTasks.delete(endTask);
  }

  /** Copies a snapshot's changes into the records, and returns whether there were any. */
  function apply(snapshot: QuerySnapshot): boolean {
    const changes = snapshot.docChanges();
    for (const { type, doc } of changes) {
      if (type !== 'removed') records.set(doc.id, record(doc));
      else if (!isNarrow) records.delete(doc.id);
      awaited.get(doc.id)?.();
    }
    const missedDeletions =
      !isNarrow && !snapshot.metadata.fromCache && records.size > snapshot.size;
    if (missedDeletions) {
      const left = new Set(snapshot.docs.map(({ id }) => id));
      for (const id of records.keys()) if (!left.has(id)) records.delete(id);
    }
    return changes.length > 0 || missedDeletions;
  }

  function receive(snapshot: QuerySnapshot) {
    const isChanged = apply(snapshot);
    const { fromCache, hasPendingWrites } = snapshot.metadata;
    // Until the server responds, a browser has cached only what other queries read.
    if (!own && fromCache && !isDesktopApp()) return;
    const list = isChanged || !own ? [...records.values()] : own.list;
    own = { list, fromCache, hasPendingWrites };
    if (longTasks === 0) return publishNow();
    overdue.add(publishNow);
    afterTasks.add(endTask);
    const isCostly = ++updatesInTask >= narrowFrom.updates && records.size >= narrowFrom.records;
    if (isCostly && !isNarrow) listen(true);
  }

  function publishNow() {
    if (own) publish(own);
  }

  function endTask() {
    updatesInTask = 0;
    if (isNarrow) listen(false);
  }

  listen(false);
  return {
    stop,
    current: () => own,

    /** Waits briefly until a new record is in the list. */
    async arrival(id: string) {
      if (records.has(id)) return;
      await limitTime(new Promise<void>((done) => awaited.set(id, done)), arrivalWait, () => {});
      awaited.delete(id);
    },
  };
}
