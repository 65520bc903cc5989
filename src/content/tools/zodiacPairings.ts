/*
 * Holds the data from which two signs are rated, in three tables. A pair with an entry in
 * `PAIR_READINGS` has its score and texts there; for the others, `ELEMENT_PAIRINGS` gives a
 * starting score and a phrase for their two elements. `COMPATIBILITY_BANDS` then turns a score
 * into a label and an emoji. Pairs are stored in one order only, so a lookup that finds nothing
 * has to try the names the other way round: 'Aries-Leo' exists, 'Leo-Aries' doesn't.
 */
import type { SignName, ZodiacElement } from './zodiacSigns.ts';

/**
 * Of the 78 possible pairs, 28 have such a reading: the 12 signs with themselves, the 12 other
 * pairs within one element, and 4 across elements, such as Taurus and Cancer. That is why the
 * element table needs no entry like 'Fire-Fire', and why removing a same-element reading would
 * leave that pair without any score. The remaining 50 fall back on elements: Leo and Pisces have
 * no reading in either order, so they start from 'Fire-Water', with a base of 50.
 */
export type CompatibilityReading = {
  /**
   * A whole percentage, shown as it is with a % sign. The readings here run from 72 to 96, so they
   * reach only the top three bands. A band starts at its `from`: Gemini and Libra with 90 are
   * "Soulmates", while Libra and Aquarius with 89 are "Highly Compatible". Taking the first band
   * whose `from` isn't above the score works only while the bands run downwards, since the last
   * one, from 0, would match any of these scores.
   */
  score: number;
  /**
   * Calls the signs by name or speaks of both, never of "you", because the same text serves
   * whichever of the two is the user's. In 'Aries-Leo', Aries supplies the spark no matter who
   * asks. Keep it to 100 characters: `resultHead` cuts the text there for the page description,
   * and some entries come within a few characters of that.
   */
  desc: string;
  /**
   * One string, not a list: three short phrases parted by commas, with a capital on the first
   * only. Code that wants them one by one has to split it.
   */
  strengths: string;
  /**
   * Written like `strengths`, but with two phrases; only 'Aries-Aries' has three. Code that splits
   * it shouldn't count on a fixed number.
   */
  challenges: string;
};

/** Each pair is stored in one of its two orders. Signs of one element are all in `PAIR_READINGS`. */
export const ELEMENT_PAIRINGS: Partial<
  Record<`${ZodiacElement}-${ZodiacElement}`, { base: number; vibe: string }>
> = {
  'Fire-Air': { base: 85, vibe: 'dynamic energy' },
  'Fire-Earth': { base: 55, vibe: 'challenging growth' },
  'Fire-Water': { base: 50, vibe: 'steam and tension' },
  'Earth-Air': { base: 52, vibe: 'different wavelengths' },
  'Earth-Water': { base: 88, vibe: 'nurturing harmony' },
  'Air-Water': { base: 48, vibe: 'emotional puzzles' },
};

/** The pairs that have a reading of their own, the same in both orders. */
export const PAIR_READINGS: Partial<Record<`${SignName}-${SignName}`, CompatibilityReading>> = {
  'Aries-Leo': {
    score: 93,
    desc: 'Aries supplies the spark and Leo keeps it burning. Each is proud to be seen with the other.',
    strengths: 'Passion, confidence, loyalty',
    challenges: 'Pride, competing for the lead',
  },
  'Aries-Sagittarius': {
    score: 91,
    desc: 'Both say yes first and check the map later. Neither asks the other to slow down or settle.',
    strengths: 'Adventure, honesty, optimism',
    challenges: 'Impatience, unfinished plans',
  },
  'Aries-Libra': {
    score: 72,
    desc: 'These two sit opposite each other in the zodiac. Aries decides, and Libra sees the other side.',
    strengths: 'Attraction, balance, initiative',
    challenges: 'Different speeds, handling conflict',
  },
  'Taurus-Cancer': {
    score: 95,
    desc: 'Both want a home that feels safe. Taurus brings the steadiness, and Cancer brings the care.',
    strengths: 'Devotion, comfort, trust',
    challenges: 'Possessiveness, sulking',
  },
  'Taurus-Virgo': {
    score: 92,
    desc: 'Love here shows in small things done every day. Taurus helps Virgo relax, and Virgo notices.',
    strengths: 'Reliability, patience, common sense',
    challenges: 'Routine, criticism',
  },
  'Taurus-Capricorn': {
    score: 94,
    desc: 'These two build slowly and mean it to last. They tend to agree about money, work and family.',
    strengths: 'Stability, commitment, shared goals',
    challenges: 'Stubbornness, overwork',
  },
  'Gemini-Libra': {
    score: 90,
    desc: 'The conversation starts on the first date and never ends. Both love company and new ideas.',
    strengths: 'Wit, charm, friendship',
    challenges: 'Indecision, avoiding hard talks',
  },
  'Gemini-Aquarius': {
    score: 91,
    desc: 'Each finds the other endlessly interesting. They give each other room without being asked.',
    strengths: 'Curiosity, freedom, invention',
    challenges: 'Emotional distance, inconsistency',
  },
  'Cancer-Scorpio': {
    score: 96,
    desc: 'Both feel things deeply and guard what they love. Once trust is there, little needs explaining.',
    strengths: 'Intimacy, loyalty, intuition',
    challenges: 'Jealousy, old hurts',
  },
  'Cancer-Pisces': {
    score: 94,
    desc: 'This is one of the gentlest matches. Cancer makes a home, and Pisces fills it with imagination.',
    strengths: 'Tenderness, empathy, romance',
    challenges: 'Moodiness, practical matters',
  },
  'Leo-Sagittarius': {
    score: 92,
    desc: 'Life is big and loud when these two meet. Leo gives warmth, and Sagittarius gives it a direction.',
    strengths: 'Fun, generosity, enthusiasm',
    challenges: 'Bluntness, need for attention',
  },
  'Virgo-Capricorn': {
    score: 93,
    desc: 'Each respects how hard the other works. Their affection is quiet, and it grows with the years.',
    strengths: 'Respect, diligence, dependability',
    challenges: 'Perfectionism, reserve',
  },
  'Libra-Aquarius': {
    score: 89,
    desc: "They're friends first, and both care about what's fair. Libra adds grace to Aquarius's ideas.",
    strengths: 'Ideals, openness, companionship',
    challenges: 'Detachment, need for closeness',
  },
  'Scorpio-Pisces': {
    score: 95,
    desc: 'Scorpio protects what Pisces dreams up. They often understand each other without saying much.',
    strengths: 'Depth, devotion, imagination',
    challenges: 'Secrecy, escapism',
  },
  'Sagittarius-Aquarius': {
    score: 88,
    desc: 'Two free spirits choose each other again and again. Neither minds a change of plan or address.',
    strengths: 'Independence, vision, humor',
    challenges: 'Commitment, sharing feelings',
  },
  'Capricorn-Pisces': {
    score: 84,
    desc: "Capricorn gives a dream its schedule. In return, Pisces shows Capricorn that it's safe to soften.",
    strengths: 'Support, patience, balance',
    challenges: 'Pessimism, hurt feelings',
  },
  'Aries-Aries': {
    score: 75,
    desc: 'Sparks fly. Arguments flare up and are forgotten by evening. The hard part is deciding who leads.',
    strengths: 'Energy, courage, directness',
    challenges: 'Tempers, rivalry, impatience',
  },
  'Taurus-Taurus': {
    score: 88,
    desc: 'Both like the same comforts and keep the same promises. A disagreement can last a very long time.',
    strengths: 'Loyalty, calm, affection',
    challenges: 'Stubbornness, resisting change',
  },
  'Gemini-Gemini': {
    score: 72,
    desc: "There's always something new to talk about. Someone just has to remember what was decided.",
    strengths: 'Playfulness, variety, conversation',
    challenges: 'Restlessness, follow-through',
  },
  'Cancer-Cancer': {
    score: 86,
    desc: 'Each knows exactly how to look after the other. When one mood dips, the other tends to follow.',
    strengths: 'Care, family, understanding',
    challenges: 'Oversensitivity, withdrawing',
  },
  'Leo-Leo': {
    score: 78,
    desc: 'This is a romance of grand gestures. It works best when they take turns in the spotlight.',
    strengths: 'Warmth, romance, creativity',
    challenges: 'Ego, drama',
  },
  'Virgo-Virgo': {
    score: 82,
    desc: 'Their life together runs smoothly, and both appreciate it. They need to praise as well as fix.',
    strengths: 'Thoughtfulness, order, teamwork',
    challenges: 'Worry, nitpicking',
  },
  'Libra-Libra': {
    score: 80,
    desc: 'Both are considerate, and both love beautiful things. Keeping the peace can leave things unsaid.',
    strengths: 'Harmony, fairness, courtesy',
    challenges: 'Indecision, hidden resentment',
  },
  'Scorpio-Scorpio': {
    score: 76,
    desc: 'Nothing about this match is halfway. It asks two private people to let their guard down first.',
    strengths: 'Passion, commitment, insight',
    challenges: 'Suspicion, power struggles',
  },
  'Sagittarius-Sagittarius': {
    score: 85,
    desc: "They make ideal travel companions and laugh at the same things. Chores may wait until they're back.",
    strengths: 'Freedom, candor, curiosity',
    challenges: 'Overpromising, tactlessness',
  },
  'Capricorn-Capricorn': {
    score: 83,
    desc: 'They share a long-term plan and the will to see it through. Fun may need a place on the calendar.',
    strengths: 'Ambition, security, endurance',
    challenges: 'Overwork, rigidity',
  },
  'Aquarius-Aquarius': {
    score: 81,
    desc: 'They write their own rules for being a couple. Ideas come more easily to both than feelings do.',
    strengths: 'Originality, friendship, tolerance',
    challenges: 'Aloofness, fixed opinions',
  },
  'Pisces-Pisces': {
    score: 84,
    desc: 'Two romantics share a private world of their own. One of them has to keep an eye on the real one.',
    strengths: 'Compassion, artistry, gentleness',
    challenges: 'Boundaries, avoiding problems',
  },
};

/** From the highest score down. */
export const COMPATIBILITY_BANDS = [
  { from: 90, label: 'Soulmates', emoji: '💕' },
  { from: 80, label: 'Highly Compatible', emoji: '✨' },
  { from: 70, label: 'Good Match', emoji: '💛' },
  { from: 60, label: 'Worth Exploring', emoji: '🤝' },
  { from: 50, label: 'Challenging', emoji: '🌊' },
  { from: 0, label: 'Opposites Attract?', emoji: '🔥' },
];
