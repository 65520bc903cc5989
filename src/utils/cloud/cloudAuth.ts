import { initializeApp } from 'firebase/app';
import {
  browserLocalPersistence,
  browserSessionPersistence,
  connectAuthEmulator,
  indexedDBLocalPersistence,
  initializeAuth,
} from 'firebase/auth';
import { settings } from '../../config/settings.ts';
import { recordSessionOwner } from './sessionOwner.ts';

export const localProject = { apiKey: 'local', authDomain: 'localhost', projectId: 'tivalune' };

const sessionCheck = /\/v1\/(accounts:lookup|token)\b/;

/**
 * When the web app starts, the SDK checks the saved session, and logs the user out at any answer
 * but "valid". The server says "ended" with status 400; its own trouble must look like being offline.
 */
function keepSessionWhenServerFails() {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const response = await fetch(...request);
    const isTrouble = !response.ok && response.status !== 400;
    if (isTrouble && sessionCheck.test(response.url)) throw new TypeError('The server failed.');
    return response;
  };
}

function start() {
  keepSessionWhenServerFails();
  try {
    const app = initializeApp(settings.cloudProjectConfig ?? localProject);
    const auth = initializeAuth(app, {
      persistence: [indexedDBLocalPersistence, browserLocalPersistence, browserSessionPersistence],
    });
    recordSessionOwner(auth);
    if (!settings.cloudProjectConfig) {
      connectAuthEmulator(auth, settings.servedOrigin, { disableWarnings: true });
    }
    return { app, auth };
  } catch (error) {
    return { error };
  }
}

/**
 * The first step of `cloudClient.ts`. It is a module of its own so that the saved session can be
 * checked while the much larger database SDK is still downloading.
 */
export const authStart = start();
