import { FirebaseError } from 'firebase/app';
import {
  collection,
  type DocumentData,
  doc,
  getDoc,
  getDocs,
  onSnapshot,
  type QueryDocumentSnapshot,
  query,
  Timestamp,
  where,
} from 'firebase/firestore';
import { isEntityId } from '#rules/textForms.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { limitTime } from '../limitTime.ts';
import { db } from './cloudClient.ts';
import { cloudError } from './cloudError.ts';

/** All records of a user, and their sync state. */
export type OwnList<T> = { list: readonly T[]; fromCache: boolean; hasPendingWrites: boolean };

type Follower<T> = { next(own: OwnList<T>): void; failed(error: Error): void };

type LiveQuery<T> = {
  followers: Set<Follower<T>>;
  stop(): void;
  own?: OwnList<T>;
  arrival(id: string): Promise<void>;
};

/** A document's fields with timestamps as ISO strings; a pending server timestamp is null. */
function plainFields(data: DocumentData): DocumentData {
  for (const [name, value] of Object.entries(data)) {
    if (value instanceof Timestamp) data[name] = value.toDate().toISOString();
  }
  return data;
}

const arrivalWait = 500;

let longTasks = 0;
const overdue = new Set<() => void>();

/**
 * Runs a task of many writes, such as an import. Meanwhile followers are updated once a second, so
 * that not every write sorts and renders the whole list. Reads stay current.
 */
export async function withFewerUpdates(task: () => Promise<void>) {
  function flush() {
    for (const publish of overdue) publish();
    overdue.clear();
  }
  const timer = setInterval(flush, 1000);
  longTasks++;
  try {
    await task();
  } finally {
    longTasks--;
    clearInterval(timer);
    flush();
  }
}

/**
 * A user's documents in a collection. While it has subscribers, one live query caches all
 * records, so that reads are immediate and work offline.
 */
export function ownRecords<T>(name: string, toRecord: (id: string, fields: DocumentData) => T) {
  const live = new Map<string, LiveQuery<T>>();
  const kept = new Set<string>();

  function all(uid: string) {
    if (!uid) throw new Error('Invalid userId');
    return query(collection(db, name), where('userId', '==', uid));
  }
  const record = (document: QueryDocumentSnapshot) =>
    toRecord(document.id, plainFields(document.data()));

  function start(uid: string): LiveQuery<T> {
    const records = new Map<string, T>();
    const followers = new Set<Follower<T>>();
    const awaited = new Map<string, () => void>();
    const publish = () => {
      for (const { next } of followers) if (started.own) next(started.own);
    };
    const stop = onSnapshot(
      all(uid),
      { includeMetadataChanges: true },
      (snapshot) => {
        const changes = snapshot.docChanges();
        for (const { type, doc } of changes) {
          if (type === 'removed') records.delete(doc.id);
          else records.set(doc.id, record(doc));
          awaited.get(doc.id)?.();
        }
        const { fromCache, hasPendingWrites } = snapshot.metadata;
        // Until the server responds, a browser has cached only what other queries read.
        if (!started.own && fromCache && !isDesktopApp()) return;
        const list = (changes.length === 0 && started.own?.list) || [...records.values()];
        started.own = { list, fromCache, hasPendingWrites };
        if (longTasks > 0) overdue.add(publish);
        else publish();
      },
      (error) => {
        logger.error(`The live query of ${name} failed:`, error);
        live.delete(uid);
        for (const { failed } of followers) failed(error);
      },
    );
    async function arrival(id: string) {
      if (records.has(id)) return;
      await limitTime(new Promise<void>((done) => awaited.set(id, done)), arrivalWait, () => {});
      awaited.delete(id);
    }
    const started: LiveQuery<T> = { followers, stop, arrival };
    live.set(uid, started);
    return started;
  }

  /** Starts loading the records, if they are to be kept. */
  function preload(uid: string) {
    if (kept.has(uid) && !live.has(uid)) start(uid);
  }

  function stopIfUnused(uid: string) {
    const followed = live.get(uid);
    if (!followed || followed.followers.size > 0 || kept.has(uid)) return;
    followed.stop();
    live.delete(uid);
  }

  return {
    /** Calls `next` with the records now and on every change. Returns an unsubscribe function. */
    follow(uid: string, next: Follower<T>['next'], failed: Follower<T>['failed'] = () => {}) {
      const followed = live.get(uid) ?? start(uid);
      const follower = { next, failed };
      followed.followers.add(follower);
      if (followed.own) next(followed.own);
      return () => {
        followed.followers.delete(follower);
        stopIfUnused(uid);
      };
    },

    /** Keeps the records cached from their first use on. Returns a function that releases them. */
    keep(uid: string) {
      kept.add(uid);
      return () => {
        kept.delete(uid);
        stopIfUnused(uid);
      };
    },

    preload,

    /** Waits briefly until the live query, if there is one, has cached a new record. */
    arrival: (uid: string, id: string) => live.get(uid)?.arrival(id),

    /** One record; null when it is missing or somebody else's. */
    async get(uid: string, id: string): Promise<T | null> {
      if (!isEntityId(id)) return null;
      try {
        const fields = (await getDoc(doc(db, name, id))).data();
        return fields?.userId === uid ? toRecord(id, plainFields(fields)) : null;
      } catch (error) {
        if (cloudError(error).code === 'permission-denied') return null;
        throw error;
      }
    },

    async read(uid: string): Promise<readonly T[]> {
      const own = live.get(uid)?.own;
      if (own) return own.list;
      preload(uid); // The SDK asks the server once for both the live query and this read.
      const { docs, metadata } = await getDocs(all(uid));
      if (metadata.fromCache && !isDesktopApp()) {
        throw new FirebaseError('unavailable', 'The client is offline.');
      }
      return docs.map(record);
    },
  };
}
