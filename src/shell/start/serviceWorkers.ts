import { storedText } from '../../utils/browser/storage.ts';

const pushWorker = '/sw-push.js';
const reloaded = storedText('sw-cleanup-reload-pending', 'session');

const isPushWorker = (worker?: ServiceWorker | null) =>
  worker ? new URL(worker.scriptURL).pathname.endsWith(pushWorker) : false;

/**
 * Earlier releases served the site from a worker's cache. Whoever still has that worker loses it
 * here, and gets the page anew, once.
 */
export async function cleanUpServiceWorkers() {
  try {
    const { serviceWorker } = navigator;
    const registrations = await serviceWorker.getRegistrations();
    const hadOldWorker = serviceWorker.controller && !isPushWorker(serviceWorker.controller);
    await Promise.all(
      registrations
        .filter(({ active, waiting, installing }) => !isPushWorker(active ?? waiting ?? installing))
        .map((registration) => registration.unregister()),
    );
    if (registrations.length > 0 && hadOldWorker && reloaded.get() !== 'done') {
      // Without the mark it would reload again and again.
      if (reloaded.set('done')) window.location.reload();
    } else {
      reloaded.remove();
    }
  } catch {
    // It stays for now; the next visit tries again.
  }
}
