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
import { keepListening } from './keepListening.ts';

/** All records of a user, and their sync state. */
export type OwnList<T> = {
  list: readonly T[];
  fromCache: boolean;
  hasPendingWrites: boolean;
  /** Only the latest changes are followed, so the list may hold records that were deleted. */
  isNarrow: boolean;
};

type Options<T> = {
  record(document: QueryDocumentSnapshot): T;
  publish(own: OwnList<T>): void;
  failed(error: Error): void;
};

type Listener = { isNarrow: boolean; stop(): void };

const arrivalWait = 500;
/** Below these, walking a list at each update costs less than reloading it when the task ends. */
const narrowFrom = { records: 500, updates: 50 };
const narrowSize = 20;
const latestChanges = [orderBy('updatedAt', 'desc'), limit(narrowSize)];

let longTasks = 0;
const overdue = new Set<() => void>();
const lists = new Set<{ narrow(): void; widen(): void; isUnsent(): boolean }>();

function publishOverdue() {
  for (const publish of overdue) publish();
  overdue.clear();
}

/** Makes all lists listen to all of their records again. Only then do they see a deletion. */
export function widenLists() {
  for (const list of lists) list.widen();
}

/** Whether the server has yet to confirm changes to any list, or a long task has more to come. */
export const hasUnsentRecords = () => longTasks > 0 || [...lists].some((list) => list.isUnsent());

/**
 * Runs a task of many writes, such as an import, so that a write's cost doesn't grow with the
 * lists. Meanwhile they are published only once a second, and long ones listen only to their latest
 * changes, because the SDK walks a query's whole result at every update. Reads stay current, except
 * that a deletion made elsewhere may show only when the task ends.
 */
export async function withFewerUpdates(writes: number, task: () => Promise<void>) {
  const timer = setInterval(publishOverdue, 1000);
  longTasks++;
  if (writes >= narrowFrom.updates) for (const list of lists) list.narrow();
  try {
    await task();
  } finally {
    clearInterval(timer);
    publishOverdue();
    if (--longTasks === 0) widenLists();
  }
}

/** Keeps the result of a query in memory, and publishes it at every change. */
export function liveList<T>(all: Query, { record, publish, failed }: Options<T>) {
  const records = new Map<string, T>();
  const awaited = new Map<string, () => void>();
  let own: OwnList<T> | undefined;
  let updatesInTask = 0;
  let active = listen(false);
  /** Takes over when the server has answered it. Before that, it would report being offline. */
  let successor: Listener | undefined;
  const listed = { narrow, widen, isUnsent: () => own?.hasPendingWrites === true };
  lists.add(listed);

  function listen(isNarrow: boolean): Listener {
    const listener: Listener = {
      isNarrow,
      stop: keepListening((again) =>
        onSnapshot(
          isNarrow ? query(all, ...latestChanges) : all,
          { includeMetadataChanges: true },
          (snapshot) => receive(snapshot, listener),
          (error) => {
            again();
            own = undefined; // It may be out of date until the next snapshot.
            failed(error);
          },
        ),
      ),
    };
    return listener;
  }

  function narrow() {
    const isLong = own && !own.fromCache && records.size >= narrowFrom.records;
    if (isLong && !active.isNarrow) successor ??= listen(true);
  }

  function widen() {
    updatesInTask = 0;
    if (active.isNarrow) successor ??= listen(false);
    else {
      successor?.stop();
      successor = undefined;
    }
  }

  function stop() {
    active.stop();
    successor?.stop();
    overdue.delete(publishNow);
    lists.delete(listed);
  }

  /** Copies a snapshot's changes into the records, and returns whether there were any. */
  function apply(snapshot: QuerySnapshot, { isNarrow }: Listener): boolean {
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

  function receive(snapshot: QuerySnapshot, from: Listener) {
    const { metadata } = snapshot;
    // A bulk edit can change more records than a narrow listener reports.
    if (from === active && from.isNarrow && snapshot.docChanges().length >= narrowSize) widen();
    if (from === successor && !metadata.fromCache) {
      active.stop();
      [active, successor] = [from, undefined];
    }
    const isChanged = apply(snapshot, from);
    const { fromCache } = own && from !== active ? own : metadata;
    // Until the server responds, a browser has cached only what other queries read.
    if (!own && fromCache && !isDesktopApp()) return;
    const list = isChanged || !own ? [...records.values()] : own.list;
    const { hasPendingWrites } = metadata;
    own = { list, fromCache, hasPendingWrites, isNarrow: active.isNarrow };
    if (longTasks === 0) return publishNow();
    overdue.add(publishNow);
    // The list may have grown long during the task, or have been widened.
    if (++updatesInTask >= narrowFrom.updates) narrow();
  }

  function publishNow() {
    if (own) publish(own);
  }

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
