import { createContext, useContext, useEffect, useState } from 'react';
import { IS_PRERENDERING } from './environment.ts';

/** The cloud SDK stores a signed-in user under this key prefix, in web storage or IndexedDB. */
const userKeyPrefix = 'firebase:authUser:';
const databaseName = 'firebaseLocalStorageDb';
const objectStoreName = 'firebaseLocalStorage';

/**
 * Whether this browser holds a signed-in user, without loading the cloud SDK. Where the browser
 * can't tell, it returns `whenUnsure`.
 */
export async function hasSavedSession({ whenUnsure = true } = {}): Promise<boolean> {
  if (typeof window === 'undefined') return false;
  if (holdsUser(() => window.localStorage) || holdsUser(() => window.sessionStorage)) return true;
  try {
    if (!window.indexedDB) return false;
    if (typeof indexedDB.databases === 'function') {
      const databases = await indexedDB.databases();
      if (!databases.some(({ name }) => name === databaseName)) return false;
    } else if (whenUnsure) {
      return true;
    }
    return await databaseHoldsUser();
  } catch {
    return whenUnsure;
  }
}

function holdsUser(storage: () => Storage): boolean {
  try {
    return Object.keys(storage()).some((key) => key.startsWith(userKeyPrefix));
  } catch {
    return false;
  }
}

async function databaseHoldsUser(): Promise<boolean> {
  const opening = indexedDB.open(databaseName);
  let missing = false;
  opening.onupgradeneeded = () => {
    missing = true;
    opening.transaction?.abort(); // Leave creating the database to the SDK.
  };
  const database = await resultOf(opening).catch((error) => {
    if (!missing) throw error;
  });
  if (!database) return false;
  try {
    if (!database.objectStoreNames.contains(objectStoreName)) return false;
    const store = database.transaction(objectStoreName).objectStore(objectStoreName);
    const keys = await resultOf(store.getAllKeys());
    return keys.some((key) => String(key).startsWith(userKeyPrefix));
  } finally {
    database.close();
  }
}

/** The answer to a request to IndexedDB. */
export function resultOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
    request.addEventListener('blocked', reject);
  });
}

/** Whether a session is saved here; false until that is known. */
export function useSavedSessionProbe({ skip = false } = {}): boolean {
  const [saved, setSaved] = useState(false);
  useEffect(() => {
    if (skip || IS_PRERENDERING) return;
    let gone = false;
    hasSavedSession({ whenUnsure: false }).then((answer) => {
      if (!gone) setSaved(answer);
    });
    return () => {
      gone = true;
    };
  }, [skip]);
  return saved;
}

/** Shares the public layout's `useSavedSessionProbe` result with the whole page. */
export const SavedSessionContext = createContext(false);

export const useSavedSession = () => useContext(SavedSessionContext);
