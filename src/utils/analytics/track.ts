/** The details of an event; never personal data. */
export type EventFields = Record<string, string | number | boolean | null | undefined>;

type Send = (name: string, fields: EventFields) => void;

let send: Send | undefined;
let loading: Promise<void> | undefined;

/**
 * The single entry point for analytics: visits, clicks, sign-up steps and what users do. It never
 * blocks or throws. `sendEvent.ts` decides where an event goes, and loads with the first one.
 */
export function track(name: string, fields: EventFields = {}) {
  // A closing page runs no further tasks, so a loaded sender is called at once.
  if (send) send(name, fields);
  else prepareTracking().then(() => send?.(name, fields));
}

/** Loads the sender ahead of an event that will be sent while the page closes. */
export function prepareTracking(): Promise<void> {
  if (typeof window === 'undefined') return Promise.resolve();
  loading ??= loadSender();
  return loading;
}

async function loadSender() {
  // A failed import normally reloads the page. Analytics isn't worth what the visitor has typed.
  const preventReload = (event: Event) => event.stopImmediatePropagation();
  window.addEventListener('vite:preloadError', preventReload, true);
  try {
    send = (await import('./sendEvent.ts')).sendEvent;
  } catch {
    // Offline or blocked: this page's events are dropped.
  } finally {
    window.removeEventListener('vite:preloadError', preventReload, true);
  }
}
