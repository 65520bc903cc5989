/*
 * Supplies the texts, links and page metadata of the tool that finds a zodiac sign from a
 * birthday, and the sign-up offers that go with it. The list of signs in the FAQ is built from
 * `ZODIAC_SIGNS` when the module loads, so its dates follow that table. The closing offer is
 * fixed, while the one for a result is made for the sign found.
 */
import { withArticle } from '#rules/textForms.ts';
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { seoYear } from '../../utils/site/pageCounts.ts';
import { type SignName, ZODIAC_SIGNS } from './zodiacSigns.ts';

const path = '/zodiac-sign';
/**
 * Has no question mark, because the schema continues it as "What's My Zodiac Sign Calculator". The
 * titles add the mark themselves.
 */
const name = "What's My Zodiac Sign";

/**
 * The dates in the FAQ come from the table, giving "Aries (Mar 21 – Apr 19), Taurus (Apr 20 – May
 * 20)" and so on. The answer about the four elements is typed by hand and must be kept in line
 * with the `element` of each sign.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name}? Find Your Sign by Birthday`,
    description:
      'Find your zodiac sign instantly! Enter your birthday to discover your sun sign, personality traits, element, ruling planet, lucky numbers, and famous people who share your sign.',
    schemas: [
      webAppSchema({
        name: `${name} Calculator`,
        path,
        applicationCategory: 'LifestyleApplication',
        description:
          'Find your zodiac sign instantly by entering your birthday. Get detailed personality traits, element, ruling planet, strengths, and famous people who share your sign.',
      }),
    ],
    graph: true,
  },
  crumbs: [{ label: name, to: path }],
  title: `${name}?`,
  lead: 'Enter your birthday below to instantly discover your zodiac sign, personality traits, element, ruling planet, and more.',
  faqOpen: 'one',
  faq: [
    {
      q: 'How do I find my zodiac sign?',
      a: "Choose the month and day you were born and press Find my zodiac sign. You don't need the year.",
    },
    {
      q: 'What are the 12 zodiac signs in order?',
      a: `${ZODIAC_SIGNS.map(({ sign, dates }) => `${sign} (${dates})`).join(', ')}.`,
    },
    {
      q: 'What does it mean to be born on the cusp?',
      a: "It means your birthday falls on a sign's first or last day. The moment one sign gives way to the next shifts a little from year to year, so other sources may give you the neighboring sign. This finder uses the most common date ranges.",
    },
    {
      q: 'What do the four elements mean?',
      a: 'Astrology links Fire (Aries, Leo, Sagittarius) with energy, and Earth (Taurus, Virgo, Capricorn) with steadiness. Air (Gemini, Libra, Aquarius) stands for ideas, and Water (Cancer, Scorpio, Pisces) for feelings.',
    },
    {
      q: 'Is my zodiac sign the same as my horoscope?',
      a: "No. Your sign comes from your birthday and doesn't change. A horoscope is a forecast written for that sign for a day, a week or a month.",
    },
  ],
  more: {
    heading: 'More Free Tools',
    links: [
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/what-to-write', 'What to Write'],
      ['/holiday-calendar', `Holiday Calendar ${seoYear}`],
      ['/greeting-generator', 'Greeting Generator'],
      ['/birthday-reminder', 'Birthday Reminders'],
      ['/templates', 'Greeting Templates'],
    ],
  },
};

/**
 * One object shared by both offers, so changing it through either would change the other.
 */
const signup = { label: 'Sign up free', signedInLabel: 'Open dashboard →', source: 'zodiac_sign' };

export const closingOffer = {
  heading: 'Never Miss a Birthday Again',
  text: 'Save birthdays, get an email before each one, and keep a message ready to send.',
  signup,
};

/**
 * A function, because the heading names the sign. The ending 's is added to whatever `withArticle`
 * returns, also for names that end in s, such as Aries.
 */
export const resultOffer = (sign: SignName) => ({
  heading: `Never Forget ${withArticle(sign)}'s Birthday`,
  text: 'Save birthdays, get an email reminder before each one, and use free message templates.',
  signup,
});

/**
 * The keys are the four values of `ZodiacElement`, but no type ties them together here, so a
 * renamed element has to be changed by hand.
 */
export const ELEMENT_EMOJI = { Fire: '🔥', Earth: '🌍', Air: '💨', Water: '🌊' };
