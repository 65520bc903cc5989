import type { Auth } from 'firebase/auth';
import type { Firestore } from 'firebase/firestore';
import { importOptionalModule } from '../../utils/browser/lazyModule.ts';

declare global {
  interface Window {
    /** Set once the cloud client has loaded. */
    auth?: Auth;
    db?: Firestore;
  }
}

/** Preloads the cloud client when the browser is idle, on pages that will need it. */
export function fetchCloudClientWhenIdle() {
  const load = async () => {
    const client = await importOptionalModule(() => import('../../utils/cloud/cloudClient.ts'));
    if (client) Object.assign(window, { auth: client.auth, db: client.db });
  };
  if ('requestIdleCallback' in window) window.requestIdleCallback(load);
  else setTimeout(load, 3000);
}
