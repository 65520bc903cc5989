/**
 * Chooses which message collections to suggest, from a fixed catalogue. The viewed paths are first
 * resolved to catalogue entries; each reason has a test for entries, and the first few that pass
 * are taken in catalogue order. A visitor with any viewed path or favorites gets picks by
 * browsing, preferences and season, others by popularity and season. The result depends only on
 * the arguments and the constants here.
 */
const seasons = {
  evergreen: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  'valentine-peak': [2],
  'spring-summer': [3, 4, 5, 6, 7, 8],
  'graduation-peak': [5, 6],
  'flu-season': [10, 11, 12, 1, 2],
};

type RecommendationEntry = {
  id: string;
  title: string;
  /**
   * A view counts only if its recorded path equals this one exactly.
   */
  path: string;
  emoji: string;
  category: string;
  /**
   * Compared as exact strings: 'general', 'professional' and 'personal' of the thank-you entry
   * match no other collection.
   */
  relationships: string[];
  tones: string[];
  seasonality: keyof typeof seasons;
};

const everyone = ['friend', 'family', 'coworker'];

/** The most popular collection comes first, and every selection keeps this order. */
const RECOMMENDATION_CATALOGUE: RecommendationEntry[] = [
  {
    id: 'birthday-wishes',
    title: 'Birthday Wishes',
    path: '/birthday-wishes',
    emoji: '🎂',
    category: 'celebration',
    relationships: [...everyone, 'romantic'],
    tones: ['heartfelt', 'funny', 'inspirational'],
    seasonality: 'evergreen',
  },
  {
    id: 'thank-you-messages',
    title: 'Thank You Messages',
    path: '/blog/thank-you-messages-for-every-occasion',
    emoji: '🙏',
    category: 'gratitude',
    relationships: ['general', 'professional', 'personal'],
    tones: ['heartfelt', 'professional', 'casual'],
    seasonality: 'evergreen',
  },
  {
    id: 'love-messages',
    title: 'Love Messages',
    path: '/love-messages',
    emoji: '💕',
    category: 'romantic',
    relationships: ['romantic', 'spouse'],
    tones: ['romantic', 'flirty', 'deep'],
    seasonality: 'valentine-peak',
  },
  {
    id: 'congratulations-messages',
    title: 'Congratulations Messages',
    path: '/congratulations-messages',
    emoji: '🏆',
    category: 'achievement',
    relationships: everyone,
    tones: ['celebratory', 'proud', 'inspiring'],
    seasonality: 'graduation-peak',
  },
  {
    id: 'wedding-wishes',
    title: 'Wedding Wishes',
    path: '/wedding-wishes',
    emoji: '💒',
    category: 'milestone',
    relationships: everyone,
    tones: ['heartfelt', 'celebratory', 'romantic'],
    seasonality: 'spring-summer',
  },
  {
    id: 'anniversary-messages',
    title: 'Anniversary Messages',
    path: '/anniversary-messages',
    emoji: '💍',
    category: 'milestone',
    relationships: ['romantic', 'spouse', 'parents'],
    tones: ['romantic', 'heartfelt', 'celebratory'],
    seasonality: 'evergreen',
  },
  {
    id: 'condolence-messages',
    title: 'Condolence Messages',
    path: '/condolence-messages',
    emoji: '🕊️',
    category: 'sympathy',
    relationships: everyone,
    tones: ['compassionate', 'supportive'],
    seasonality: 'evergreen',
  },
  {
    id: 'get-well-messages',
    title: 'Get Well Messages',
    path: '/get-well-messages',
    emoji: '💐',
    category: 'support',
    relationships: everyone,
    tones: ['caring', 'supportive', 'encouraging'],
    seasonality: 'flu-season',
  },
];

export const REASONS = {
  collaborative: 'Based on your recent browsing',
  'content-based': 'Matches your preferences',
  seasonal: 'Trending this season',
  popular: 'Popular with other users',
};

type Visitor = { viewedPaths: string[]; hasFavorites: boolean /** From 1 to 12. */; month: number };

const overlap = (a: string[], b: string[]) => a.some((value) => b.includes(value));

/** Up to six collections. One can appear twice, for different reasons. */
export function getPersonalizedRecommendations({ viewedPaths, hasFavorites, month }: Visitor) {
  // These are the catalogue's own objects, not copies, so `other !== entry` below can compare by
  // identity. Unknown paths drop out.
  const viewed = RECOMMENDATION_CATALOGUE.filter(({ path }) => viewedPaths.includes(path));
  // For 'content-based', category and tone may match through different viewed entries. After
  // '/anniversary-messages' and '/love-messages', Wedding passes by sharing 'milestone' and
  // 'heartfelt' with Anniversary. Without a known view, everything passes.
  const tests: Record<keyof typeof REASONS, (entry: RecommendationEntry) => boolean> = {
    // An entry is never its own match, but a viewed one can pass through another: after the same
    // two views, Love passes by sharing 'romantic' with Anniversary.
    collaborative: (entry) =>
      viewed.some(
        (other) =>
          other !== entry &&
          (other.category === entry.category ||
            overlap(other.tones, entry.tones) ||
            overlap(other.relationships, entry.relationships)),
      ),
    'content-based': (entry) =>
      viewed.length === 0 ||
      (viewed.some(({ category }) => category === entry.category) &&
        viewed.some(({ tones }) => overlap(tones, entry.tones))),
    // The months are listed rather than given as a range, so 'flu-season' can run over the new
    // year: 1 passes just as 10 does.
    seasonal: ({ seasonality }) => seasons[seasonality].includes(month),
    popular: () => true,
  };
  // Cuts after filtering, so `count` limits the matches. If fewer match, the list is shorter and
  // nothing fills the gap.
  const pick = (type: keyof typeof REASONS, count: number) =>
    RECOMMENDATION_CATALOGUE.filter(tests[type])
      .slice(0, count)
      .map((entry) => ({ ...entry, type }));

  // Tests the raw paths, not `viewed`: '/messages' alone takes the first branch and gets no
  // collaborative, two content-based and one seasonal pick.
  return viewedPaths.length > 0 || hasFavorites
    ? [...pick('collaborative', 3), ...pick('content-based', 2), ...pick('seasonal', 1)]
    : [...pick('popular', 4), ...pick('seasonal', 2)];
}
