import type { Auth } from 'firebase/auth';
import type { Firestore } from 'firebase/firestore';

declare global {
  interface Window {
    /** The cloud client's, once it is loaded. */
    auth?: Auth;
    db?: Firestore;
  }
}

/** Fetches the cloud client while nothing else is going on, for pages that will need it. */
export function fetchCloudClientWhenIdle() {
  const load = async () => {
    const { auth, db } = await import('../../utils/cloud/cloudClient.ts');
    Object.assign(window, { auth, db });
  };
  if ('requestIdleCallback' in window) window.requestIdleCallback(load);
  else setTimeout(load, 3000);
}
