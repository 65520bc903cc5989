import { storedText } from '../../utils/browser/storage.ts';

const pushWorker = '/sw-push.js';
const reloaded = storedText('sw-cleanup-reload-pending', 'session');

const isPushWorker = (worker?: ServiceWorker | null) =>
  worker ? new URL(worker.scriptURL).pathname.endsWith(pushWorker) : false;

/**
 * Unregisters every service worker but the one for push messages, and reloads the page once if one
 * of them served it, perhaps from an outdated cache.
 */
export async function cleanUpServiceWorkers() {
  try {
    const { serviceWorker } = navigator;
    const registrations = await serviceWorker.getRegistrations();
    const wasServedByWorker = serviceWorker.controller && !isPushWorker(serviceWorker.controller);
    await Promise.all(
      registrations
        .filter(({ active, waiting, installing }) => !isPushWorker(active ?? waiting ?? installing))
        .map((registration) => registration.unregister()),
    );
    if (registrations.length > 0 && wasServedByWorker && reloaded.get() !== 'done') {
      // Without the flag it would reload forever.
      if (reloaded.set('done')) window.location.reload();
    } else {
      reloaded.remove();
    }
  } catch {
    // The worker stays for now; the next visit retries.
  }
}
