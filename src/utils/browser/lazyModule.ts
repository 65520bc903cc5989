import { storedText } from './storage.ts';

const reloadSpacing = 30_000;

const longestLeave = 30_000;
let leftAt = 0;
let isReloading = false;

/** Call it on `beforeunload`. */
export function noteLeaving() {
  if (!isReloading) leftAt = Date.now();
}

/**
 * A lazy chunk may be gone after a release; a reload fetches the new one. Each `key` reloads at
 * most once in 30 seconds, and never offline. Returns whether the page is about to go.
 */
export function reloadOnce(key: string, reload = () => window.location.reload()): boolean {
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
  isReloading = true;
  reload();
  return true;
}

declare global {
  interface Window {
    /** If set, it is called instead of reloading the page. */
    __tivaluneReloadForLazyModule?: () => void;
  }
}

/** Imports a screen's module. On failure it reloads the page, or throws if it has just done so. */
export async function importLazyModule<T extends { default: unknown }>(
  load: () => Promise<T>,
  label = 'lazy module',
  limit = reloadSpacing,
): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    const message = `${label} import timed out. Please reload the page to try again.`;
    timer = setTimeout(() => reject(new Error(message)), limit);
  });
  try {
    // The module is undefined if the bundler's preload error event was handled.
    const module: T | undefined = await Promise.race([load(), late]);
    if (module && Object.hasOwn(module, 'default')) return module;
    throw new Error(`${label} resolved without a default export`);
  } catch (error) {
    if (reloadOnce('tivalune-lazy-module-reload', window.__tivaluneReloadForLazyModule)) {
      return new Promise(() => {}); // Stay pending until the page unloads.
    }
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

let optionalImports = 0;

/** Imports what isn't worth a reload, such as analytics. Returns undefined on failure. */
export async function importOptionalModule<T>(load: () => Promise<T>): Promise<T | undefined> {
  optionalImports++;
  const module = await load().catch(() => undefined);
  optionalImports--;
  return module;
}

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
  /resolved without a default export|import timed out/.test(messageOf(error));

const staleChunkMessages = [
  'Failed to fetch dynamically imported module',
  'Importing a module script failed',
  'error loading dynamically imported module',
  'Unable to preload CSS',
  'does not provide an export named',
  'Expected a JavaScript',
  'is not a valid JavaScript MIME type',
];

type FailureEvent = Event & { payload?: Error; message?: string; reason?: { message?: string } };

/** Handles uncaught errors: reloads for a stale chunk, and keeps that from other listeners. */
export function reloadForStaleChunk(event: FailureEvent) {
  // The event doesn't say whose import failed. If it was a screen's, that reloads by itself.
  if (event.type === 'vite:preloadError' && optionalImports > 0) return;
  const message = event.payload?.message ?? event.message ?? event.reason?.message ?? String(event);
  if (!staleChunkMessages.some((text) => message.includes(text))) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  reloadOnce('tivalune-stale-chunk-reload');
}
