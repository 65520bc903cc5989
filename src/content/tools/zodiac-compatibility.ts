/*
 * Supplies the fixed texts, links and page metadata of the tool that rates two zodiac signs.
 * `tool` describes the page before a result, and `resultHead` makes the metadata for one pair once
 * its reading is known; both go through `head`, so they share keywords and schema. The scores
 * themselves live with the pairings, and the places here that quote or rank them are typed by
 * hand.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Head } from '../../components/public/headOf.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import type { CompatibilityReading } from './zodiacPairings.ts';
import type { SignName } from './zodiacSigns.ts';

const path = '/zodiac-compatibility';
const name = 'Zodiac Compatibility Calculator';

/**
 * Adds the site name to the title, so callers leave it out. The description goes to both the page
 * and its schema, which keeps the two in step.
 */
const head = (title: string, description: string): Head => ({
  title: `${title} | Tivalune`,
  description,
  keywords:
    'zodiac compatibility, zodiac sign compatibility, love compatibility, astrology compatibility, star sign match, horoscope compatibility, zodiac love match, are we compatible, relationship astrology',
  schemas: [webAppSchema({ name, path, operatingSystem: 'Web', description })],
});

/**
 * The signs appear in the order given, yours first: Cancer and Scorpio give "Cancer & Scorpio
 * Compatibility: 96% Match". The cut at 100 characters adds no ellipsis. The descriptions in
 * `PAIR_READINGS` fit whole, the longest at 99, but a longer one would break off mid-sentence.
 */
export const resultHead = (yours: SignName, theirs: SignName, reading: CompatibilityReading) =>
  head(
    `${yours} & ${theirs} Compatibility: ${reading.score}% Match`,
    `Are ${yours} and ${theirs} compatible? ${reading.score}% match! ${reading.desc.slice(0, 100)}`,
  );

/**
 * The FAQ answer on the most compatible signs repeats scores from `PAIR_READINGS`, so a change
 * there has to be made here too.
 */
export const tool: Tool = {
  path,
  head: head(
    `${name}: Free Love Match Tool`,
    'Check your zodiac sign compatibility instantly. Free astrology love match calculator. Find out how well your signs align in love, friendship, and more.',
  ),
  crumbs: [{ label: 'Zodiac Compatibility', to: path }],
  title: name,
  lead: 'Pick your sign and theirs. See how astrology rates the match, and where it might take some work.',
  faqOpen: 'one',
  faq: [
    {
      q: 'How is zodiac compatibility calculated?',
      a: 'The best-known pairings have a reading and a score of their own. The rest start from how their two elements get along, with a small adjustment that depends on which sign is yours.',
    },
    {
      q: 'Can zodiac signs predict whether a relationship will work?',
      a: "No. How you treat each other matters, and your birthdays don't decide that. Use the reading to start a conversation.",
    },
    {
      q: 'Which zodiac signs are most compatible?',
      a: 'Cancer and Scorpio score highest, at 96%. Next come Taurus and Cancer (95%), Scorpio and Pisces (95%), Taurus and Capricorn (94%), and Cancer and Pisces (94%).',
    },
    {
      q: 'What does a low compatibility score mean?',
      a: "Only that astrology gives your signs different temperaments. Plenty of happy couples are very different, so don't let a number worry you.",
    },
    {
      q: 'Does this tool use real astrology?',
      a: "It follows Western astrology's traditional ideas about sun signs and elements, but the percentages are our own. An astrologer would compare full birth charts, which also take the time and place of birth.",
    },
  ],
  more: {
    links: [
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/greeting-generator', 'Greeting Generator'],
      ['/what-to-write', 'What to Write'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/templates', 'Templates'],
    ],
  },
};

/**
 * In falling order of score: 96, 95, 95, 94, 94 and 93. Virgo and Capricorn also score 93, so the
 * last place is a choice between equals. Each pair is in the order in which `PAIR_READINGS` stores
 * it. Nothing sorts this list, so a changed score may call for a new order.
 */
export const TOP_PAIRINGS: [SignName, SignName][] = [
  ['Cancer', 'Scorpio'],
  ['Taurus', 'Cancer'],
  ['Scorpio', 'Pisces'],
  ['Taurus', 'Capricorn'],
  ['Cancer', 'Pisces'],
  ['Aries', 'Leo'],
];

/**
 * The first card agrees with `ELEMENT_PAIRINGS`, where Fire with Air (85) and Earth with Water
 * (88) stand far above the other mixes (48 to 55).
 */
export const COMPATIBILITY_FACTORS: Cards = {
  kind: 'cards',
  heading: 'How zodiac compatibility works',
  items: [
    {
      emoji: '🔥',
      title: 'Element harmony',
      text: 'Fire and Air are said to energize each other, while Earth and Water nurture each other. Signs of the same element tend to feel familiar.',
    },
    {
      emoji: '🔄',
      title: 'Modality balance',
      text: 'Cardinal signs start things, fixed signs keep them going and mutable signs adapt. A mix can share out those roles.',
    },
    {
      emoji: '🌟',
      title: 'Personality traits',
      text: "Each sign has its traditional strengths. A match goes well when one person's strengths cover the other's blind spots.",
    },
    {
      emoji: '💬',
      title: 'Communication style',
      text: 'Some signs say it right away, and others need time to think. Knowing which you both are prevents a lot of misunderstandings.',
    },
  ],
};

/**
 * Both offers report the same source, so it doesn't tell which of them led to a sign-up. Each adds
 * its own `label`, which this object lacks.
 */
const signup = { signedInLabel: 'Open dashboard →', source: 'zodiac_compatibility' };

export const resultOffer = {
  heading: 'Never Forget Their Birthday',
  signup: { ...signup, label: 'Save birthdays free →' },
};

export const closingOffer = {
  heading: 'Never Forget a Birthday Again',
  text: 'Never miss what matters.',
  signup: { ...signup, label: 'Sign up free' },
};
