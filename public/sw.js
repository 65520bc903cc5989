// Takes the place of workers that older versions of the site registered, and removes their traces.
self.addEventListener('install', () => self.skipWaiting());

self.addEventListener('activate', (activation) => activation.waitUntil(cleanUp()));

async function cleanUp() {
  const names = await caches.keys();
  await Promise.all(names.map((name) => caches.delete(name)));
  await self.clients.claim(); // Only its own windows can be loaded afresh.
  await self.registration.unregister();
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  await Promise.all(windows.map((window) => window.navigate(window.url)));
}
