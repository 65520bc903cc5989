import { importOptionalModule } from '../browser/lazyModule.ts';

/** The details of an event; never personal data. */
export type EventFields = Record<string, string | number | boolean | null | undefined>;

declare global {
  interface Window {
    /** The web analytics tag, where a deployment adds one to the page. */
    gtag?: (command: 'event', name: string, parameters: object) => void;
  }
}

/** Where an event happened. */
export type EventPage = Pick<Location, 'pathname' | 'search'>;

type Send = (name: string, fields: EventFields, page: EventPage) => void;

let send: Send | undefined;

/**
 * The single entry point for analytics: visits, clicks, sign-up steps and what users do. It never
 * blocks or throws. `sendEvent.ts` decides where an event goes, and loads with the first one. An event
 * that is reported later needs its `page`: the visitor may have left it.
 */
export function track(name: string, fields: EventFields = {}, page?: EventPage) {
  if (typeof window === 'undefined') return;
  // A copy, because a clicked link has navigated by the time the sender has loaded.
  const where = page ?? new URL(location.href);
  // A closing page runs no further tasks, so a loaded sender is called at once.
  if (send) send(name, fields, where);
  else prepareTracking().then(() => send?.(name, fields, where));
}

/** Loads the sender ahead of an event that will be sent while the page closes. */
export async function prepareTracking() {
  send ??= (await importOptionalModule(() => import('./sendEvent.ts')))?.sendEvent;
}
