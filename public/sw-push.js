// Shows the reminders that the backend pushes, and opens Tivalune when one is clicked.
const datesPage = new URL('/events', self.location.origin).href;

const defaults = {
  title: 'Tivalune reminder',
  body: 'A date is coming up.',
  icon: '/icons/icon-192x192.png',
  badge: '/icons/icon-64x64.png',
  tag: 'tivalune-reminder',
  data: { url: datesPage },
};

function sentWith(push) {
  try {
    return push.data?.json();
  } catch {
    return {};
  }
}

self.addEventListener('push', (push) => {
  const { title, body, icon, badge, tag, data } = { ...defaults, ...sentWith(push) };
  push.waitUntil(
    self.registration.showNotification(title, {
      body,
      icon,
      badge,
      tag,
      data,
      vibrate: [200, 100, 200],
      actions: [
        { action: 'open', title: 'See your dates' },
        { action: 'dismiss', title: 'Dismiss' },
      ],
    }),
  );
});

self.addEventListener('notificationclick', (click) => {
  click.notification.close();
  click.waitUntil(openTivalune(ownUrl(click.notification.data?.url)));
});

/** A notification must never lead to another site. */
function ownUrl(given) {
  try {
    const url = new URL(given || datesPage, datesPage);
    return url.origin === self.location.origin ? url.href : datesPage;
  } catch {
    return datesPage;
  }
}

/** Focuses an open window without navigating it, or opens a new one. */
async function openTivalune(url) {
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  return windows[0] ? windows[0].focus() : self.clients.openWindow(url);
}
