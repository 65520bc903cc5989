import { limitTime } from '../limitTime.ts';
import { storedText } from './storage.ts';

const reloadSpacing = 30_000;

const longestLeave = 30_000;
let leftAt = 0;
let isReloading = false;

/** Call it on `beforeunload`. */
export function noteLeaving() {
  if (!isReloading) leftAt = Date.now();
}

let areChangesStuck = async () => false;

/** Sets how the page waits a moment for unsent changes before it reloads itself. */
export function reloadAfter(wait: typeof areChangesStuck) {
  areChangesStuck = wait;
}

/**
 * Reloads a page whose code is missing or late, once no unsent change would be lost with it. If the
 * user pressed a button for it, it waits only a moment, since the browser asks before changes are lost.
 */
export async function reloadPage({ isPressed = false } = {}) {
  const { href } = window.location;
  while ((await areChangesStuck()) && !isPressed);
  if (window.location.href !== href) return; // The user has gone on, and may be typing.
  isReloading = true;
  window.location.reload();
}

/**
 * A lazy chunk may be gone after a release; a reload fetches the new one. Each `key` reloads at
 * most once in 30 seconds, and never offline. Returns whether the page is about to go.
 */
export function reloadOnce(key: string, reload: () => void = reloadPage): boolean {
  if (!navigator.onLine) return false;
  if (Date.now() - leftAt < longestLeave) {
    // Firefox and Safari fail imports while a link's page is on its way; a reload would cancel it.
    window.addEventListener('pageshow', ({ persisted }) => persisted && reload());
    setTimeout(reload, longestLeave); // The link may have been stopped, or have opened a mail program.
    return true;
  }
  const mark = storedText(key, 'session');
  const last = mark.get();
  if (last && Date.now() - Number(last) < reloadSpacing) return false;
  if (!mark.set(String(Date.now()))) return false; // Avoid an endless reload loop.
  reload();
  return true;
}

declare global {
  interface Window {
    /** If set, it is called instead of reloading the page. */
    __tivaluneReloadForLazyModule?: () => void;
  }
}

/** Fails if an import takes too long: on a dead connection, it would be pending forever. */
export const importInTime = <T>(
  load: () => Promise<T>,
  label = 'lazy module',
  limit = reloadSpacing,
): Promise<T> =>
  limitTime(load(), limit, () => {
    throw new Error(`${label} import timed out. Please reload the page to try again.`);
  });

/** Imports a screen's module. On failure it reloads the page, or throws if it has just done so. */
export async function importLazyModule<T extends { default: unknown }>(
  load: () => Promise<T>,
  label = 'lazy module',
  limit = reloadSpacing,
): Promise<T> {
  try {
    const module = await importInTime(load, label, limit);
    if (Object.hasOwn(module, 'default')) return module;
    throw new Error(`${label} resolved without a default export`);
  } catch (error) {
    if (reloadOnce('tivalune-lazy-module-reload', window.__tivaluneReloadForLazyModule)) {
      return new Promise(() => {}); // Stay pending until the page unloads.
    }
    // The error boundary would take the error itself for one that needs a reload.
    throw isLazyImportError(error) ? error : new Error(`${label} import failed`, { cause: error });
  }
}

/** Imports what a page can do without, such as analytics. Returns undefined on failure. */
export const importOptionalModule = <T>(load: () => Promise<T>): Promise<T | undefined> =>
  load().catch(() => undefined);

const messageOf = (error: unknown) => (error instanceof Error ? error.message.toLowerCase() : '');

export function isChunkLoadError(error: unknown): boolean {
  if (error instanceof Error && error.name === 'ChunkLoadError') return true;
  return [
    'failed to fetch dynamically imported module',
    'loading chunk',
    'loading css chunk',
    'importing a module script failed',
    'expected a javascript',
    'mime type',
    'does not provide an export named',
  ].some((text) => messageOf(error).includes(text));
}

export const isLazyImportError = (error: unknown) =>
  /resolved without a default export|import (timed out|failed)/.test(messageOf(error));

const staleChunkMessages = [
  'Failed to fetch dynamically imported module',
  'Importing a module script failed',
  'error loading dynamically imported module',
  'Unable to preload CSS',
  'does not provide an export named',
  'Expected a JavaScript',
  'is not a valid JavaScript MIME type',
];

type FailureEvent = Event & { message?: string; reason?: { message?: string } };

/**
 * Handles uncaught errors: reloads for a stale chunk, and keeps that from other listeners. An import
 * on a page where people type needs a `catch`, or the reload wipes what they typed.
 */
export function reloadForStaleChunk(event: FailureEvent) {
  const message = event.message ?? event.reason?.message ?? String(event);
  if (!staleChunkMessages.some((text) => message.includes(text))) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  reloadOnce('tivalune-stale-chunk-reload');
}
