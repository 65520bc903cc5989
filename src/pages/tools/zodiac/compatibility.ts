import {
  COMPATIBILITY_BANDS,
  type CompatibilityReading,
  ELEMENT_PAIRINGS,
  PAIR_READINGS,
} from '../../../content/tools/zodiacPairings.ts';
import { type SignName, ZODIAC_SIGNS } from '../../../content/tools/zodiacSigns.ts';
import { signNamed } from './signs.ts';

/** A pair without a reading of its own is rated by its elements, and then the order matters. */
export function getCompatibility(yourSign: SignName, theirSign: SignName): CompatibilityReading {
  const own =
    PAIR_READINGS[`${yourSign}-${theirSign}`] ?? PAIR_READINGS[`${theirSign}-${yourSign}`];
  if (own) return own;
  const yours = signNamed(yourSign);
  const theirs = signNamed(theirSign);
  const { base = 0, vibe = '' } =
    ELEMENT_PAIRINGS[`${yours.element}-${theirs.element}`] ??
    ELEMENT_PAIRINGS[`${theirs.element}-${yours.element}`] ??
    {};
  // From -5 to 5, so that pairs of the same two elements don't all score alike.
  const adjustment =
    ((7 * ZODIAC_SIGNS.indexOf(yours) + 3 * ZODIAC_SIGNS.indexOf(theirs)) % 11) - 5;
  return {
    score: base + adjustment,
    desc: `${yourSign} and ${theirSign} create ${vibe} together. With ${yours.element} meeting ${theirs.element}, this pairing offers unique opportunities for growth and connection.`,
    strengths: `${yours.traits[0]}, ${theirs.traits[0]}, shared curiosity`,
    challenges: 'Communication styles, different priorities',
  };
}

export const compatibilityBand = (score: number) =>
  COMPATIBILITY_BANDS.find(({ from }) => score >= from);
