// Takes the place of any service worker at this address, clears all caches and unregisters itself.
self.addEventListener('install', () => self.skipWaiting());

self.addEventListener('activate', (activation) => activation.waitUntil(cleanUp()));

async function cleanUp() {
  const names = await caches.keys();
  await Promise.all(names.map((name) => caches.delete(name)));
  await self.clients.claim(); // A worker can only reload windows that it controls.
  await self.registration.unregister();
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  await Promise.all(windows.map((window) => window.navigate(window.url)));
}
