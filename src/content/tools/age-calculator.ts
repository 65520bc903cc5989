/*
 * Holds the wording and lookup tables of the age calculator page and does no calculating itself.
 * The constants at the top feed the tool object, which gives the page frame its head tags,
 * breadcrumb, title and FAQ, while the offer and explainer supply further text. In the animal,
 * month and generation tables the order of rows carries the meaning, so they can't be sorted
 * freely. For the animals, the index is the year minus 4, modulo 12: 2024 gives 2020 % 12 = 4, the
 * Dragon.
 */
import { WEBSITE_SCHEMA } from '../../components/head/productSchemas.ts';
import { webPageSchema } from '../../components/head/schemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import type { SignName } from './zodiacSigns.ts';

/**
 * Shared by the tool, its schema and its breadcrumb, so the three can't drift apart.
 */
const path = '/age-calculator';
/**
 * The schema uses this bare and the page title adds the brand, so the brand stays out of it.
 */
const name = 'Age Calculator: How Old Am I?';
/**
 * Two descriptions continue this with a space and a sentence starting "Plus", so it has to end
 * with a full stop.
 */
const summary =
  'Free age calculator. Enter your birthday to find your exact age in years, months, days, and hours.';

/**
 * The page schema is spread into a new object so that `isPartOf` can tie it to the website. The
 * FAQ promises exact behavior: a February 29 birthday counts to February 28 in common years, hours
 * run from midnight, and the Chinese animal follows the calendar year. A change to the calculation
 * has to be matched in these answers.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name} | Tivalune`,
    description: `${summary} Plus zodiac sign, birthstone, Chinese zodiac, and birthday countdown.`,
    keywords:
      'age calculator, how old am I, birthday calculator, exact age, zodiac sign calculator, birthstone finder, birthday countdown, age in days',
    social: {
      description:
        'Calculate your exact age in years, months, days. Find your zodiac sign, birthstone, and countdown to your next birthday.',
      twitter: { description: 'Calculate your exact age and countdown to your next birthday.' },
    },
    schemas: [
      {
        ...webPageSchema({
          name,
          description: `${summary} Plus zodiac sign, birthstone, generation, and birthday countdown.`,
          path,
        }),
        isPartOf: WEBSITE_SCHEMA,
      },
    ],
    graph: true,
  },
  crumbs: [{ label: 'Age Calculator', to: path }],
  title: 'Age Calculator',
  lead: 'Enter a birthday to see exact age, zodiac sign, birthstone, and the countdown to the next birthday.',
  faq: [
    {
      q: 'How is my exact age calculated?',
      a: 'The calculator counts the whole years since your date of birth, then the whole months after that, then the days left over. It follows the calendar, so short months and leap years are included.',
    },
    {
      q: 'How many days are left until my next birthday?',
      a: "Enter your date of birth and the count appears with your age. If you were born on February 29, it counts to February 28 in years that don't have a leap day.",
    },
    {
      q: 'What is my zodiac sign?',
      a: 'Your Western sign depends on the month and day you were born, and your Chinese zodiac animal on the year. The calculator goes by the calendar year, so if you were born in January or February, before Lunar New Year, tradition gives you the previous animal.',
    },
    {
      q: 'Is this age calculator accurate?',
      a: "Yes, to the day, using the date on your device. It doesn't ask what time you were born, so hours and minutes are counted from midnight on that day.",
    },
    {
      q: 'Can I save a birthday and get a reminder?',
      a: 'Yes. The calculator stores nothing, but with a free Tivalune account you can save the date and get an email before it every year.',
    },
  ],
  more: {
    heading: 'More from Tivalune',
    links: [
      ['/birthday-wishes', 'Birthday Wishes'],
      ['/templates', 'Greeting Templates'],
      ['/blog', 'Blog'],
      ['/compare', 'Compare Apps'],
    ],
  },
};

/**
 * The source tells this page's signup button apart from those of the other tools, so it should
 * stay unique to this page.
 */
export const offer = {
  heading: 'Never Forget This Birthday',
  text: 'Add this birthday to Tivalune and get a free email reminder before the day.',
  signup: {
    label: 'Add to Tivalune for free →',
    signedInLabel: 'Open dashboard →',
    source: 'age_calculator',
  },
};

/**
 * The first block has no heading because it opens the text. The list sits in an indented template
 * literal, so its string begins with a line break and keeps the spaces before each dash; whatever
 * renders it has to accept both.
 */
export const explainer = [
  {
    text: 'Enter a date of birth and the calculator gives the exact age in years, months and days. It also adds up the days, weeks, hours and minutes since that date.',
  },
  {
    heading: 'What else does the calculator show?',
    text: `
      - Days until the next birthday
      - The Western zodiac sign, with its element and traits
      - The Chinese zodiac animal for the birth year
      - The birthstone and birth flower for the birth month
      - The generation (Gen Z, Millennial, Gen X and so on)
      - The day of the week the person was born`,
  },
  {
    heading: 'Never forget a birthday again',
    text: '[Tivalune](/) keeps your birthdays, anniversaries and special dates in one place, with free email reminders before each one.',
  },
];

/** The signs that this page describes in other words than the zodiac pages. */
export const AGE_SIGN_TRAITS: Partial<Record<SignName, string>> = {
  Aries: 'Courageous, energetic, confident',
  Gemini: 'Adaptable, curious, witty',
  Scorpio: 'Resourceful, brave, passionate',
  Capricorn: 'Ambitious, disciplined, patient',
};

/** The cycle starts with the year 4. */
export const CHINESE_ZODIAC_ANIMALS = [
  { animal: 'Rat', emoji: '🐀' },
  { animal: 'Ox', emoji: '🐂' },
  { animal: 'Tiger', emoji: '🐅' },
  { animal: 'Rabbit', emoji: '🐇' },
  { animal: 'Dragon', emoji: '🐉' },
  { animal: 'Snake', emoji: '🐍' },
  { animal: 'Horse', emoji: '🐴' },
  { animal: 'Goat', emoji: '🐐' },
  { animal: 'Monkey', emoji: '🐒' },
  { animal: 'Rooster', emoji: '🐓' },
  { animal: 'Dog', emoji: '🐕' },
  { animal: 'Pig', emoji: '🐷' },
];

/** From January to December. */
export const BIRTH_MONTHS = [
  { birthstone: 'Garnet', birthFlower: 'Carnation' },
  { birthstone: 'Amethyst', birthFlower: 'Violet' },
  { birthstone: 'Aquamarine', birthFlower: 'Daffodil' },
  { birthstone: 'Diamond', birthFlower: 'Daisy' },
  { birthstone: 'Emerald', birthFlower: 'Lily of the Valley' },
  { birthstone: 'Pearl', birthFlower: 'Rose' },
  { birthstone: 'Ruby', birthFlower: 'Larkspur' },
  { birthstone: 'Peridot', birthFlower: 'Gladiolus' },
  { birthstone: 'Sapphire', birthFlower: 'Aster' },
  { birthstone: 'Opal', birthFlower: 'Marigold' },
  { birthstone: 'Topaz', birthFlower: 'Chrysanthemum' },
  { birthstone: 'Tanzanite', birthFlower: 'Narcissus' },
];

/**
 * Newest first, where `from` is the first birth year of a generation. The first row whose `from`
 * is not after the birth year is the match: 1990 is below 2013 and 1997 but not below 1981, so it
 * gives Millennial. The row with 0 catches every year before 1928 and has to stay last.
 */
export const GENERATIONS = [
  { from: 2013, name: 'Generation Alpha' },
  { from: 1997, name: 'Generation Z' },
  { from: 1981, name: 'Millennial' },
  { from: 1965, name: 'Generation X' },
  { from: 1946, name: 'Baby Boomer' },
  { from: 1928, name: 'Silent Generation' },
  { from: 0, name: 'Greatest Generation' },
];
