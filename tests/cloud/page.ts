/*
 * Puts the app's own client and the whole SDK on `window.cloud`, where code passed to evaluate can
 * reach them without imports. Live queries started through `watch` leave their latest state in
 * `views`, which stays readable from outside between calls.
 */
import * as accounts from 'firebase/auth';
import * as firestore from 'firebase/firestore';
import { httpsCallable } from 'firebase/functions';
import { auth, db, functions } from '../../src/utils/cloud/cloudClient.ts';

/**
 * The string is the error code of a query that has ended.
 */
type View = { documents: Record<string, firestore.DocumentData>; pending: boolean } | string;

const views: Record<string, View> = {};

/** Stores a live query's latest result, or its error code, under a name. */
function watch(name: string, query: firestore.Query) {
  return firestore.onSnapshot(
    query,
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      const documents = Object.fromEntries(docs.map((found) => [found.id, found.data()]));
      views[name] = { documents, pending: metadata.hasPendingWrites };
    },
    ({ code }) => {
      views[name] = code;
    },
  );
}

/** A collection's documents that belong to whoever is logged in. */
const mine = (collection: string, ...more: firestore.QueryConstraint[]) =>
  firestore.query(
    firestore.collection(db, collection),
    firestore.where('userId', '==', auth.currentUser?.uid),
    ...more,
  );

const call = (name: string, data: unknown = {}) => httpsCallable(functions, name)(data);

/**
 * Later entries win, so the app's own `auth` and `db` would replace SDK exports of the same name.
 */
const cloud = { ...accounts, ...firestore, auth, db, views, watch, mine, call };

/**
 * Lets the tests use `window.cloud` with its exact types.
 */
declare global {
  interface Window {
    cloud: typeof cloud;
  }
}

window.cloud = cloud;
