import { FirebaseError, initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import {
  connectFirestoreEmulator,
  type Firestore,
  initializeFirestore,
  persistentLocalCache,
  persistentMultipleTabManager,
} from 'firebase/firestore';
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions';
import { liveChannelPorts } from '#rules/liveChannelPorts.ts';
import { settings } from '../../config/settings.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { storedText } from '../browser/storage.ts';
import { randomId } from '../randomId.ts';
import { authStart, localProject } from './cloudAuth.ts';

const region = 'us-central1';

const liveChannelTurn = storedText('tivalune.liveChannel', 'local');

/** Assigns the live-channel ports to tabs round-robin. */
function nextLiveChannel() {
  const last = Number(liveChannelTurn.get()) || Math.floor(Math.random() * liveChannelPorts);
  const next = (last % liveChannelPorts) + 1;
  liveChannelTurn.set(String(next));
  return next;
}

/**
 * The local backend serves one database under any name. Each page uses a name of its own, by which
 * the backend recognizes a write that the page sends again because the answer was lost. The Mac app
 * keeps unconfirmed writes when it quits, so it always uses the default name.
 */
const databaseName = settings.cloudProjectConfig ? undefined : randomId();

function start() {
  const { app, auth, error } = authStart;
  if (!app) throw error;
  // The Mac app caches documents on disk for offline use; browsers cache in memory only.
  const db = isDesktopApp()
    ? initializeFirestore(app, {
        localCache: persistentLocalCache({ tabManager: persistentMultipleTabManager() }),
      })
    : initializeFirestore(app, {}, databaseName);
  const functions = getFunctions(app, region);
  if (!settings.cloudProjectConfig) {
    const { hostname, port } = new URL(settings.servedOrigin);
    const ownPort = Number(port || 80);
    connectFunctionsEmulator(functions, hostname, ownPort);
    connectFirestoreEmulator(db, hostname, ownPort + nextLiveChannel());
  }
  return { auth, db, functions };
}

/** The fallback if the SDK fails to start: nobody is logged in, and every operation fails. */
function startUnavailable() {
  const app = initializeApp(localProject, 'unavailable');
  const auth = initializeAuth(app);
  connectAuthEmulator(auth, 'http://localhost:1', { disableWarnings: true });
  return {
    auth,
    db: unavailable<Firestore>(initializeFirestore(app, {})),
    functions: unavailable(getFunctions(app, region)),
  };
}

function unavailable<T extends object>(handle: T): T {
  return new Proxy(handle, {
    get(_, member) {
      // The SDK reads this when it creates references and callables, which must not throw.
      if (member === '_delegate') return undefined;
      throw new FirebaseError('unavailable', 'The backend is not available.');
    },
  });
}

function startOrStandIn() {
  try {
    return start();
  } catch (error) {
    logger.error('The cloud client could not be initialised:', error);
    logger.warn('This page can neither load nor save anything.');
    return startUnavailable();
  }
}

/** The web app's only SDK instances; no other module creates any. */
export const { auth, db, functions } = startOrStandIn();
