import { importOptionalModule } from '../browser/lazyModule.ts';

/** The details of an event; never personal data. */
export type EventFields = Record<string, string | number | boolean | null | undefined>;

declare global {
  interface Window {
    /** The web analytics tag, where a deployment adds one to the page. */
    gtag?: (command: 'event', name: string, parameters: object) => void;
  }
}

type Send = (name: string, fields: EventFields) => void;

let send: Send | undefined;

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
export async function prepareTracking() {
  if (send || typeof window === 'undefined') return;
  send = (await importOptionalModule(() => import('./sendEvent.ts')))?.sendEvent;
}
