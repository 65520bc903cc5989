import { FirebaseError } from 'firebase/app';
import {
  collection,
  type DocumentData,
  type DocumentReference,
  type DocumentSnapshot,
  doc,
  getDoc,
  getDocFromCache,
  getDocs,
  onSnapshot,
  type QueryDocumentSnapshot,
  query,
  Timestamp,
  waitForPendingWrites,
  where,
} from 'firebase/firestore';
import { isEntityId } from '#rules/textForms.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { db } from './cloudClient.ts';
import { cloudError } from './cloudError.ts';
import { liveList, type OwnList } from './liveList.ts';
import { untilSent } from './unsentChanges.ts';

type Follower<T> = { next(own: OwnList<T>): void; failed(error: Error): void };

type LiveQuery<T> = ReturnType<typeof liveList<T>> & { followers: Set<Follower<T>> };

/** A document's fields with timestamps as ISO strings; a pending server timestamp is null. */
function plainFields(data: DocumentData): DocumentData {
  for (const [name, value] of Object.entries(data)) {
    if (value instanceof Timestamp) data[name] = value.toDate().toISOString();
  }
  return data;
}

/** Reads a document. While the user's changes to it are under way, the cache knows more than the server. */
async function getOwnDoc(reference: DocumentReference): Promise<DocumentSnapshot> {
  const cached = await getDocFromCache(reference).catch(() => undefined);
  return cached?.metadata.hasPendingWrites ? cached : getDoc(reference);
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
    const followers = new Set<Follower<T>>();
    const list = liveList(all(uid), {
      record,
      publish(own) {
        for (const { next } of followers) next(own);
      },
      failed(error) {
        logger.error(`The live query of ${name} failed:`, error);
        for (const { failed } of followers) failed(error);
      },
    });
    const started = { ...list, followers };
    live.set(uid, started);
    return started;
  }

  const open = (uid: string) => live.get(uid) ?? start(uid);

  /** Starts loading the records, if they are to be kept. */
  function preload(uid: string) {
    if (kept.has(uid)) open(uid);
  }

  function stopIfUnused(uid: string) {
    const followed = live.get(uid);
    if (!followed || followed.followers.size > 0 || kept.has(uid)) return;
    // The Mac app keeps unsent changes on the disk, and has closed its database after a log-out.
    if (followed.current()?.hasPendingWrites && !isDesktopApp()) {
      untilSent(waitForPendingWrites(db)).catch(() => {}); // It fails when the user logs out.
    }
    followed.stop();
    live.delete(uid);
  }

  /** Calls `next` with the records now and on every change. Returns an unsubscribe function. */
  function follow(
    uid: string,
    next: Follower<T>['next'],
    failed: Follower<T>['failed'] = () => {},
  ) {
    const followed = open(uid);
    const follower = { next, failed };
    followed.followers.add(follower);
    const own = followed.current();
    if (own) next(own);
    return () => {
      followed.followers.delete(follower);
      stopIfUnused(uid);
    };
  }

  return {
    follow,

    /** Keeps the records cached from their first use on. Returns a function that releases them. */
    keep(uid: string) {
      kept.add(uid);
      return () => {
        kept.delete(uid);
        stopIfUnused(uid);
      };
    },

    preload,

    /** Starts loading the records for a follower who is about to come. */
    prefetch: (uid: string) => void open(uid),

    /** Waits briefly until the live query, if there is one, has cached a new record. */
    arrival: (uid: string, id: string) => live.get(uid)?.arrival(id),

    /** Waits for the live query's first result, which offline lasts until there is a connection. */
    async loaded(uid: string) {
      let stop = () => {};
      await new Promise((done, failed) => {
        stop = follow(uid, done, failed);
      });
      stop();
    },

    /** One record; null when it is missing or somebody else's. */
    async get(uid: string, id: string, read = getOwnDoc): Promise<T | null> {
      if (!isEntityId(id)) return null;
      try {
        const fields = (await read(doc(db, name, id))).data();
        return fields?.userId === uid ? toRecord(id, plainFields(fields)) : null;
      } catch (error) {
        if (cloudError(error).code === 'permission-denied') return null;
        throw error;
      }
    },

    /** Reports each change to one record. Returns an unsubscribe function. */
    watch: (uid: string, id: string, next: (changed: T) => void) =>
      onSnapshot(
        doc(db, name, id),
        (found) => {
          const fields = found.data();
          const { fromCache, hasPendingWrites } = found.metadata;
          if ((fromCache && !hasPendingWrites) || fields?.userId !== uid) return;
          next(toRecord(id, plainFields(fields)));
        },
        (error) => logger.warn(`A record of ${name} can't be followed:`, error),
      ),

    async read(uid: string): Promise<readonly T[]> {
      const own = live.get(uid)?.current();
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
