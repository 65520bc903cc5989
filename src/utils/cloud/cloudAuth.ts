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

function start() {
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
