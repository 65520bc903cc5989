/*
 * Records page visits, searches, interactions and preferences in local storage and mirrors them in
 * one variable for rendering. The tracking functions hand an update to change, which reads the
 * stored field, applies the update, writes the result back and publishes a new profile to the
 * listeners. Storage errors are logged rather than thrown, and the variable then carries the data
 * for as long as the page lives. Until watchProfile or a first change has run, that variable is
 * the empty profile, whatever is stored.
 */
import { MINUTE } from '#rules/civilDate.ts';
import { isRecord, recordOf } from '#rules/untrusted.ts';
import { logger } from '../browser/logger.ts';

/** What this browser did on the public site. It stays in local storage and is never sent anywhere. */
export type BrowsingProfile = {
  /**
   * Known to be a record, but its values are unchecked, so readers must test them before use.
   */
  preferences: Record<string, unknown>;
  /** Newest first. The "Recently viewed" row writes entries too, so only the path is guaranteed. */
  recentlyViewed: { path: string; [detail: string]: unknown }[];
  /**
   * Newest first. The timestamp is in milliseconds, or 0 if the stored one was not a number.
   */
  searchHistory: { query: string; timestamp: number; [detail: string]: unknown }[];
  /**
   * Holds the counts under pageViews, interactions and recommendationClicks, and the times
   * lastVisit and lastActivity. Updates copy the keys they don't know, so those survive.
   */
  analytics: Record<string, unknown>;
};

/**
 * The first four names must match the fields of BrowsingProfile, because change looks up the key
 * by field name. Renaming a stored key would leave visitors' existing data behind unread. The
 * favorites are listed so that clearAllData removes them.
 */
export const PROFILE_STORAGE_KEYS = {
  preferences: 'tivalune_user_preferences',
  recentlyViewed: 'tivalune_recently_viewed',
  searchHistory: 'tivalune_search_history',
  analytics: 'tivalune_analytics',
  favorites: 'tivalune_favorite_messages',
};

/**
 * Applied on writing, after duplicates are gone, so a longer stored list is cut at the next visit.
 */
const MAX_RECENTLY_VIEWED = 10;
const MAX_SEARCH_HISTORY = 20;
/**
 * A repeat after exactly this long still replaces the earlier search.
 */
const REPEATED_SEARCH_MS = MINUTE;

/**
 * One shared object serves as the starting value, the fallback of readProfile and the result of
 * clearing. It must not be changed in place; the updates below build new objects.
 */
export const EMPTY_PROFILE: BrowsingProfile = {
  preferences: {},
  recentlyViewed: [],
  searchHistory: [],
  analytics: {},
};

/** Stored JSON is untrusted: a value of the wrong shape counts as empty. */
export const countOf = (found: unknown) => (typeof found === 'number' ? found : 0);
/**
 * Drops the bad entries of a list and keeps the good ones, so one stray null doesn't cost the
 * whole history.
 */
const recordsOf = (found: unknown) => (Array.isArray(found) ? found.filter(isRecord) : []);

/**
 * A key that was never stored gives null, which is parsed from the text 'null' and so reads as
 * empty instead of throwing.
 */
const parse = (name: keyof typeof PROFILE_STORAGE_KEYS): unknown =>
  JSON.parse(localStorage.getItem(PROFILE_STORAGE_KEYS[name]) ?? 'null');

/** Each throws where storage is blocked or holds invalid JSON. */
const readers: { [Field in keyof BrowsingProfile]: () => BrowsingProfile[Field] } = {
  preferences: () => recordOf(parse('preferences')),
  recentlyViewed: () =>
    recordsOf(parse('recentlyViewed')).flatMap(({ path, ...rest }) =>
      typeof path === 'string' ? { path, ...rest } : [],
    ),
  // A timestamp of the wrong type becomes 0. Such a search lies far outside the repeat window, so
  // a new search for the same words doesn't replace it.
  searchHistory: () =>
    recordsOf(parse('searchHistory')).flatMap(({ query, timestamp, ...rest }) =>
      typeof query === 'string' ? { query, timestamp: countOf(timestamp), ...rest } : [],
    ),
  analytics: () => recordOf(parse('analytics')),
};

/**
 * Turns an exception into a logged warning and undefined, which callers replace with ??. A run
 * that succeeds should therefore not return undefined if its caller needs to tell the two apart.
 */
function guarded<T>(failure: string, run: () => T): T | undefined {
  try {
    return run();
  } catch (error) {
    logger.warn(failure, error);
  }
}

/**
 * All or nothing: if one field can't be parsed, the others are given up as well. change reads a
 * single field, so a broken one doesn't hinder updates to the rest.
 */
export const readProfile = (): BrowsingProfile =>
  guarded('Failed to load user preferences from localStorage:', () => ({
    preferences: readers.preferences(),
    recentlyViewed: readers.recentlyViewed(),
    searchHistory: readers.searchHistory(),
    analytics: readers.analytics(),
  })) ?? EMPTY_PROFILE;

/** The copy that pages render. It takes every change, also where storage doesn't. */
let profile = EMPTY_PROFILE;
/**
 * A set, so a function that subscribes twice is called once per change, and its first
 * unsubscribing removes it.
 */
const listeners = new Set<() => void>();

/**
 * Replaces the profile before calling anyone, so a listener that asks currentProfile gets the new
 * one.
 */
function publish(next: BrowsingProfile) {
  profile = next;
  for (const listener of listeners) listener();
}

/**
 * Returns the same object until the next publish, so callers can detect a change by comparing
 * references.
 */
export const currentProfile = () => profile;

/** Loads the stored profile and reports every later change of this tab. */
export function watchProfile(listener: () => void) {
  // Added before publishing, so the new listener is called at once, during this call, along with
  // those already there.
  listeners.add(listener);
  publish(readProfile());
  // void hides the boolean that delete returns, so the cleanup function returns nothing.
  return () => void listeners.delete(listener);
}

/** Starts from what is stored now, so that another tab's changes aren't lost. */
function change<Field extends keyof BrowsingProfile>(
  field: Field,
  failure: string,
  update: (value: BrowsingProfile[Field]) => BrowsingProfile[Field],
) {
  // Memory steps in only when reading failed. An empty stored list is a valid answer and wins over
  // what this tab remembers.
  const value = update(guarded(failure, readers[field]) ?? profile[field]);
  guarded(failure, () => localStorage.setItem(PROFILE_STORAGE_KEYS[field], JSON.stringify(value)));
  // Runs even if the write failed. The other fields come from memory, so another tab's changes to
  // them don't show up here yet.
  publish({ ...profile, [field]: value });
}

/**
 * Returns a new record and leaves the old one alone. A missing or non-numeric count starts from 0:
 * { love: 3 } becomes { love: 4 }, and an empty record { love: 1 }.
 */
function increment(counts: unknown, key: string) {
  const before = recordOf(counts);
  return { ...before, [key]: countOf(before[key]) + 1 };
}

/**
 * Makes two separate changes, so listeners are called twice per visit, and a failure in one field
 * doesn't stop the other. Keys in details win over the title and timestamp given here.
 */
export function trackPageVisit(path: string, title = '', details: Record<string, unknown> = {}) {
  const failure = 'Failed to track page visit:';
  const now = Date.now();
  // Filtering out the earlier visit before cutting moves a known page to the front and leaves room
  // for ten different ones.
  change('recentlyViewed', failure, (visits) =>
    [
      { path, title, timestamp: now, ...details },
      ...visits.filter((visit) => visit.path !== path),
    ].slice(0, MAX_RECENTLY_VIEWED),
  );
  change('analytics', failure, (analytics) => ({
    ...analytics,
    pageViews: increment(analytics.pageViews, path),
    lastVisit: now,
  }));
}

export function trackSearch(typed: string, filters: Record<string, unknown> = {}, results = 0) {
  // Case and outer spaces don't make a different search: " Mom" and "mom " are both stored as
  // "mom".
  const query = typed.toLowerCase().trim();
  const timestamp = Date.now();
  // Removes an earlier entry only if it has the same query and is at most a minute old. The same
  // search made later is kept as an entry of its own.
  change('searchHistory', 'Failed to track search:', (searches) =>
    [
      { query, filters, results, timestamp },
      ...searches.filter(
        (earlier) => earlier.query !== query || timestamp - earlier.timestamp > REPEATED_SEARCH_MS,
      ),
    ].slice(0, MAX_SEARCH_HISTORY),
  );
}

/**
 * Counts by kind and then by target: two copies of "message 0" give { copy: { 'message 0': 2 } }.
 * browsingInsights sums these counts for its score and takes votes from the kind "click".
 */
export function trackInteraction(kind: string, target: string) {
  change('analytics', 'Failed to track interaction:', (analytics) => {
    const kinds = recordOf(analytics.interactions);
    // Copies both levels, so the other kinds and the other targets of this kind are kept.
    const interactions = { ...kinds, [kind]: increment(kinds[kind], target) };
    return { ...analytics, interactions, lastActivity: Date.now() };
  });
}

export function trackRecommendationClick(id: string) {
  change('analytics', 'Failed to track recommendation click:', (analytics) => ({
    ...analytics,
    recommendationClicks: increment(analytics.recommendationClicks, id),
  }));
}

/**
 * Merges one level deep: a nested value in the patch replaces the old one whole. A key set to
 * undefined stays in memory but is missing after a reload, since JSON leaves it out.
 */
export function updatePreferences(patch: Record<string, unknown>) {
  change('preferences', 'Failed to update preferences:', (before) => ({ ...before, ...patch }));
}

/** Removes the favorite messages, too. */
export function clearAllData() {
  guarded('Failed to clear user data:', () => {
    for (const key of Object.values(PROFILE_STORAGE_KEYS)) localStorage.removeItem(key);
  });
  // Outside the guard, so the page forgets the data even where storage can't be reached.
  publish(EMPTY_PROFILE);
}
