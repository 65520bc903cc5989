import { recordOf } from '#rules/untrusted.ts';
import { type BrowsingProfile, countOf } from './browsingProfile.ts';

/** The words in a clicked target that point to a category. */
const categoryWords = { celebration: /birthday/, romantic: /love|romantic/, gratitude: /thank/ };

/** The words in a search that point to a tone. */
const toneWords = {
  funny: /funny|humor/,
  heartfelt: /heartfelt|sincere/,
  professional: /professional|work/,
  romantic: /romantic|love/,
};

type Vote = { name: string; weight: number };

const votesOf = (text: string, words: Record<string, RegExp>, weight = 1): Vote[] =>
  Object.entries(words).flatMap(([name, pattern]) => (pattern.test(text) ? { name, weight } : []));

/** Ties keep the order of their first votes. */
function strongestFirst(votes: Vote[]): string[] {
  const sums = new Map<string, number>();
  for (const { name, weight } of votes) sums.set(name, (sums.get(name) ?? 0) + weight);
  return [...sums].sort(([, a], [, b]) => b - a).map(([name]) => name);
}

/** What a browsing profile says about the visitor. */
export function browsingInsights({ recentlyViewed, searchHistory, analytics }: BrowsingProfile) {
  const interactions = recordOf(analytics.interactions);
  const interactionCount = Object.values(interactions)
    .flatMap((targets) => Object.values(recordOf(targets)).map(countOf))
    .reduce((sum, count) => sum + count, 0);
  /** Points for any activity of a kind, and the same again for much of it. */
  const score = (count: number, much: number, points: number) =>
    (count > 0 ? points : 0) + (count > much ? points : 0);
  const engagementScore =
    score(recentlyViewed.length, 5, 20) +
    score(searchHistory.length, 3, 15) +
    score(interactionCount, 10, 15);

  return {
    preferredCategories: strongestFirst([
      ...recentlyViewed.flatMap(({ category }) =>
        typeof category === 'string' ? { name: category, weight: 1 } : [],
      ),
      ...Object.entries(recordOf(interactions.click)).flatMap(([target, count]) =>
        votesOf(target, categoryWords, countOf(count)),
      ),
    ]),
    preferredTones: strongestFirst(searchHistory.flatMap(({ query }) => votesOf(query, toneWords))),
    engagementScore,
    hasActivity: recentlyViewed.length > 0 || searchHistory.length > 0,
    isNewUser: engagementScore < 20,
  };
}
