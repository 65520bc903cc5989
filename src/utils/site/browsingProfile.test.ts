// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { browsingInsights } from './browsingInsights.ts';
import {
  clearAllData,
  currentProfile,
  EMPTY_PROFILE,
  PROFILE_STORAGE_KEYS as keys,
  readProfile,
  trackInteraction,
  trackPageVisit,
  trackRecommendationClick,
  trackSearch,
  updatePreferences,
} from './browsingProfile.ts';

/**
 * Passes the indexes from 0 up to count - 1, so a count of 0 in the score table below runs
 * nothing.
 */
const times = (count: number, run: (index: number) => void) => {
  for (let index = 0; index < count; index++) run(index);
};
/**
 * Reads storage again instead of the copy in memory, so these assertions show what was really
 * written, newest first.
 */
const paths = () => readProfile().recentlyViewed.map(({ path }) => path);
const insights = () => browsingInsights(readProfile());

// The module under test keeps its profile in a variable that outlives a test, so both that copy
// and the stored keys have to be emptied.
beforeEach(clearAllData);
// Runs before the next clearAllData. If the throwing localStorage getter were still in place by
// then, that call could not remove the stored keys.
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

// Visits /0 to /10 fill the list with /10 down to /1, and /0 drops out. The second visit to /5
// moves it to the front without a duplicate, so there are still ten. The page view counts have no
// such limit: /0 keeps its 1.
test('the ten newest pages are kept, each once', () => {
  times(11, (index) => trackPageVisit(`/${index}`));
  trackPageVisit('/5');
  expect(paths().join('')).toBe('/5/10/9/8/7/6/4/3/2/1');
  expect(readProfile().analytics.pageViews).toMatchObject({ '/0': 1, '/5': 2 });
});

// The direct setItem calls play the other tab. The next writes start from storage, so /mine, which
// by then exists only in this tab's memory, is gone, while the count of 3 becomes 4 and the
// unknown key "other" survives. The null and the entry without a path are dropped on reading.
test('a write keeps what another tab stored meanwhile', () => {
  trackPageVisit('/mine');
  localStorage.setItem(keys.recentlyViewed, '[{"path":"/theirs"},null,{"title":"No path"}]');
  localStorage.setItem(keys.analytics, '{"recommendationClicks":{"love":3},"other":true}');
  localStorage.setItem(keys.preferences, '{"tone":"funny"}');
  trackPageVisit('/next');
  trackRecommendationClick('love');
  updatePreferences({ length: 'short' });
  expect(paths()).toEqual(['/next', '/theirs']);
  expect(readProfile()).toMatchObject({
    analytics: { recommendationClicks: { love: 4 }, other: true, pageViews: { '/next': 1 } },
    preferences: { tone: 'funny', length: 'short' },
  });
});

// Both spellings are stored as "mom". A gap of exactly 60,000 ms still counts as a repeat and
// replaces the earlier entry; one millisecond more keeps both.
test.each([
  [60_000, 1],
  [60_001, 2],
])('a search repeated after %i ms leaves %i entries', (pause, entries) => {
  // With fake timers, Date.now moves by exactly the pause, which a test of a one-millisecond
  // boundary needs.
  vi.useFakeTimers();
  trackSearch(' Mom');
  vi.advanceTimersByTime(pause);
  trackSearch('mom ');
  expect(readProfile().searchHistory).toHaveLength(entries);
});

// The rows sit on the edges of the scoring. Counts of 5, 3 and 10 earn the first points only, 20 +
// 15 + 15 = 50, and one more of each doubles that to 100. A single search gives 15, below the 20
// at which a visitor stops being new.
test.each([
  [0, 1, 0, 15, true],
  [1, 0, 0, 20, false],
  [5, 3, 10, 50, false],
  [6, 4, 11, 100, false],
])('%i pages, %i searches, %i copies score %i', (pages, searches, copies, score, isNewUser) => {
  times(pages, (index) => trackPageVisit(`/${index}`));
  times(searches, (index) => trackSearch(`word ${index}`));
  // Spreads the copies over two targets, so that 11 copies are stored as 6 and 5 and the score has
  // to add them up.
  times(copies, (index) => trackInteraction('copy', `message ${index % 2}`));
  expect(insights()).toMatchObject({ engagementScore: score, isNewUser, hasActivity: true });
});

// Two clicks give romantic and gratitude 2 votes each, and romantic is listed first in the
// category words. That beats hub, which was mentioned earlier but has 1 vote. The copied birthday
// message adds nothing, as only clicks vote.
test('categories and tones are ranked by weight, ties by first mention', () => {
  trackPageVisit('/messages', 'Messages', { category: 'hub' });
  trackPageVisit('/plain');
  times(2, () => trackInteraction('click', 'thank-my-love'));
  trackInteraction('copy', 'birthday-message');
  // "lovely" and "romantic" make 2 votes for romantic. The last query gives 1 to funny and,
  // through the "work" in "homework", 1 to professional.
  for (const query of ['lovely', 'romantic', 'Funny homework jokes']) trackSearch(query);
  expect(insights()).toMatchObject({
    preferredCategories: ['romantic', 'gratitude', 'hub'],
    preferredTones: ['romantic', 'funny', 'professional'],
  });
});

// One unreadable field empties the whole result of readProfile. The visit then repairs it: the
// analytics update falls back to the empty copy in memory and stores valid JSON over the broken
// text.
test('invalid JSON reads as an empty profile until a write replaces it', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  localStorage.setItem(keys.analytics, '{');
  expect(readProfile()).toEqual(EMPTY_PROFILE);
  trackPageVisit('/messages');
  expect(paths()).toEqual(['/messages']);
});

test('where storage is blocked, the page keeps its own copy', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The getter itself throws, so reading and writing both fail at the first touch of localStorage.
  vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('Blocked');
  });
  trackPageVisit('/first');
  trackPageVisit('/second');
  // The second visit could build on the first only through memory. readProfile would give an empty
  // profile here, so currentProfile is asked instead.
  expect(currentProfile().recentlyViewed).toHaveLength(2);
  expect(warn).toHaveBeenCalledWith('Failed to track page visit:', expect.any(Error));
});

// The favorites are not a field of the profile, but their key is in the list that clearAllData
// goes through. The key "other" is not, so it stays.
test('clearing removes the favorite messages too, and nothing else', () => {
  trackPageVisit('/messages');
  trackSearch('mom');
  localStorage.setItem(keys.favorites, '["one"]');
  localStorage.setItem('other', '1');
  clearAllData();
  expect(Object.keys(localStorage)).toEqual(['other']);
  expect(currentProfile()).toEqual(EMPTY_PROFILE);
});
