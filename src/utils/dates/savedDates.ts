import { todayKey } from '#rules/civilDate.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { daysUntilEvent } from '#rules/occasionDates.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { auth } from '../cloud/cloudClient.ts';
import { plainError } from '../cloud/plainError.ts';
import { isStaleSession } from '../cloud/sessionOwner.ts';
import { contacts, events, preloadForEdits, reminders } from '../people/records.ts';
import { onNewDay } from './onNewDay.ts';

/** A saved date as the screens show it; `date` is formatted for display. */
export type ListedEvent = SavedEvent & { date: string; daysAway: number | null };

export type SavedDates = {
  /** The nearest first. */
  events: ListedEvent[];
  loading: boolean;
  error: string | null;
  /** The Mac app is offline and shows cached dates. */
  offline: boolean;
  /** In the Mac app: the list is the server's, not the cache's, and has no unsaved changes. */
  confirmed: boolean;
  /** Retries after a failed load; otherwise the dates are live anyway. */
  refreshEvents: () => void;
};

export const noDates: SavedDates = {
  events: [],
  loading: false,
  error: null,
  offline: false,
  confirmed: false,
  refreshEvents() {},
};

const longestWait = 10_000;
/** Offline, how long to wait for the Mac app's cached dates. */
const offlineWait = 1000;
/** Loading more people and reminders freezes a phone, so it waits for a screen that edits them. */
const mostPreloaded = 500;

const listedEvent = (event: SavedEvent): ListedEvent => ({
  ...event,
  date: formatDateKey(rawDateKey(event), 'long'),
  daysAway: daysUntilEvent(event),
});

/** Subscribes to the user's dates; returns the function that unsubscribes. */
export function followSavedDates(uid: string, show: (dates: SavedDates) => void) {
  let dates: SavedDates = { ...noDates, loading: true, refreshEvents: refresh };
  let stored: readonly SavedEvent[] = [];
  let listed = new Map<SavedEvent, ListedEvent>();
  let day = todayKey();
  let isConnected = false;
  let isFailed = false;
  let stopDates = () => {};
  let patience: ReturnType<typeof setTimeout>;

  function update(change: Partial<SavedDates>) {
    dates = { ...dates, ...change };
    show(dates);
  }

  /** Recomputes only the dates that changed, or all of them on a new day. */
  function list(): ListedEvent[] {
    const known = day === todayKey() ? listed : new Map<SavedEvent, ListedEvent>();
    day = todayKey();
    listed = new Map(stored.map((event) => [event, known.get(event) ?? listedEvent(event)]));
    return [...listed.values()].sort((a, b) => (a.daysAway ?? 0) - (b.daysAway ?? 0));
  }

  function fail(error: unknown) {
    isFailed = true;
    const failed = 'Your dates could not be loaded. They are still saved.';
    update({ loading: false, error: plainError(error, { failed }) });
  }

  function start() {
    isFailed = false;
    isConnected = false;
    update({ loading: true, error: null });
    patience = setTimeout(
      () => {
        if (dates.loading) {
          const error = new Error('Events list timed out. Please reload the page to try again.');
          logger.error('Error loading events:', error);
          fail(error);
        } else if (!isConnected) update({ offline: true });
      },
      navigator.onLine ? longestWait : offlineWait,
    );
    stopDates = events.follow(
      uid,
      (own) => {
        isFailed = false;
        isConnected ||= !own.fromCache;
        const isNew = own.list !== stored || dates.loading;
        stored = own.list;
        const offline = isDesktopApp() && own.fromCache && (isConnected || !navigator.onLine);
        const confirmed =
          isDesktopApp() && !own.fromCache && !own.hasPendingWrites && !own.isNarrow;
        if (isNew || dates.error || offline !== dates.offline || confirmed !== dates.confirmed) {
          update({
            ...(isNew && { events: list() }),
            loading: false,
            error: null,
            offline,
            confirmed,
          });
        }
        if (isDesktopApp() || stored.length <= mostPreloaded) preloadForEdits(uid);
      },
      fail,
    );
  }

  function stop() {
    clearTimeout(patience);
    stopDates();
  }

  function refresh() {
    if (!isFailed) return;
    stop();
    start();
  }

  const stopDays = onNewDay(() => update({ events: list() }));
  addEventListener('online', refresh);
  const releases = [contacts.keep(uid), reminders.keep(uid)];
  start();

  return () => {
    stop();
    for (const release of releases) release();
    stopDays();
    removeEventListener('online', refresh);
  };
}

/**
 * Starts the dates' query before the workspace first renders, so that they arrive with the live
 * channel's handshake. `followSavedDates` takes it over.
 */
export async function prefetchSavedDates() {
  await auth.authStateReady();
  const user = auth.currentUser;
  if (user && !isStaleSession(user)) events.prefetch(user.uid);
}
