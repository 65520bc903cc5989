/*
 * Defines the twelve signs with their dates, elements and traits, and derives from that table the
 * types by which other modules name a sign. `row` fills in what can be computed, so an entry
 * states each fact once.
 */
import { MONTH_NAMES } from '#rules/civilDate.ts';

export type ZodiacElement = 'Fire' | 'Earth' | 'Air' | 'Water';

/**
 * The month counts from 1, so March 21 is [3, 21].
 */
type Day = readonly [month: number, day: number];

/**
 * `Name` keeps each sign's exact name as its type; with a plain string, `SignName` would accept
 * any text. Traits are split at spaces, so one of two words needs a hyphen, as in
 * "Detail-oriented".
 */
const row = <Name extends string>(
  sign: Name,
  emoji: string,
  element: ZodiacElement,
  start: Day,
  end: Day,
  traits: string,
) => ({
  sign,
  // Without the variation selector, some fonts draw these symbols as small plain text.
  emoji: `${emoji}\uFE0F`,
  element,
  start,
  end,
  /** "Mar 21 – Apr 19" */
  dates: [start, end]
    .map(([month, day]) => `${MONTH_NAMES[month - 1]?.slice(0, 3)} ${day}`)
    .join(' – '),
  traits: traits.split(' '),
});

/** In zodiac order. The first and the last day both belong to the sign. */
// biome-ignore format: one sign per line
export const ZODIAC_SIGNS = [
  row('Aries', '♈', 'Fire', [3, 21], [4, 19], 'Bold Ambitious Passionate Competitive Energetic'),
  row('Taurus', '♉', 'Earth', [4, 20], [5, 20], 'Reliable Patient Devoted Practical Sensual'),
  row('Gemini', '♊', 'Air', [5, 21], [6, 20], 'Curious Adaptable Witty Expressive Social'),
  row('Cancer', '♋', 'Water', [6, 21], [7, 22], 'Loyal Emotional Nurturing Intuitive Protective'),
  row('Leo', '♌', 'Fire', [7, 23], [8, 22], 'Creative Passionate Generous Confident Dramatic'),
  row('Virgo', '♍', 'Earth', [8, 23], [9, 22], 'Analytical Kind Hardworking Practical Detail-oriented'),
  row('Libra', '♎', 'Air', [9, 23], [10, 22], 'Diplomatic Fair Social Gracious Harmonious'),
  row('Scorpio', '♏', 'Water', [10, 23], [11, 21], 'Resourceful Brave Intense Passionate Strategic'),
  row('Sagittarius', '♐', 'Fire', [11, 22], [12, 21], 'Generous Idealistic Adventurous Optimistic Honest'),
  row('Capricorn', '♑', 'Earth', [12, 22], [1, 19], 'Ambitious Disciplined Practical Patient Strategic'),
  row('Aquarius', '♒', 'Air', [1, 20], [2, 18], 'Independent Original Humanitarian Progressive Inventive'),
  row('Pisces', '♓', 'Water', [2, 19], [3, 20], 'Compassionate Artistic Intuitive Gentle Wise'),
] as const;

/**
 * Capricorn runs from [12, 22] to [1, 19], so its start comes after its end, and a plain
 * between-test on dates would miss it.
 */
export type ZodiacSign = (typeof ZODIAC_SIGNS)[number];
export type SignName = ZodiacSign['sign'];
