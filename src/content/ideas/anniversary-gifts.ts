/*
 * Holds the wording and settings of the anniversary gift page as plain constants. The idea count
 * is looked up once, when the module loads, and written into the metadata and the eyebrow, so
 * those strings stay fixed afterwards. The recipient ids in the filter and group lists are spelled
 * like the keys under gifts in ANNIVERSARY_GIFT_YEARS, and that shared spelling ties a choice to
 * its gifts.
 */
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts } from '../../utils/site/pageCounts.ts';

/**
 * Serves as the pageCounts key, the tool's path and the breadcrumb target, so the three can't
 * drift apart.
 */
const path = '/anniversary-gifts';
/**
 * Must find an entry: a template string turns undefined into the word "undefined", which would
 * then show in the eyebrow and the search description.
 */
const count = pageCounts[path];

/**
 * With a count of 156 the eyebrow reads "🎁 156 Curated Gift Ideas". The first FAQ answer repeats
 * the traditional themes of ANNIVERSARY_GIFT_YEARS in prose, so a theme changed there has to be
 * changed here by hand.
 */
export const tool: Tool = {
  path,
  occasion: 'anniversary',
  head: {
    title: 'Anniversary Gift Ideas by Year: Traditional & Modern | Tivalune',
    description: `Find the right anniversary gift by year. Traditional & modern ideas for her, him, or both, from 1st (Paper) to 50th (Gold). Free guide with ${count} curated gift ideas.`,
    keywords:
      'anniversary gifts, anniversary gift ideas, 1st anniversary gift, 5th anniversary gift, 10th anniversary gift, 25th anniversary gift, 50th anniversary gift, anniversary gifts for her, anniversary gifts for him, traditional anniversary gifts, wedding anniversary gifts, paper anniversary, wood anniversary, silver anniversary, gold anniversary',
    social: {
      title: `Anniversary Gift Ideas by Year: ${count} Ideas for Every Milestone`,
      description:
        'From Paper (1st) to Gold (50th), find the right anniversary gift. Curated ideas for her, him, and together.',
      twitter: {
        title: 'Anniversary Gift Ideas by Year | Tivalune',
        description: `${count} curated anniversary gift ideas from 1st to 50th year. Traditional, modern, for her, for him.`,
      },
    },
  },
  crumbs: [{ label: 'Anniversary Gift Ideas', to: path }],
  eyebrow: `🎁 ${count} Curated Gift Ideas`,
  title: 'Anniversary Gift Ideas\nby Year',
  lead: 'Find a traditional or modern gift for her, for him or for the two of you.',
  faq: [
    {
      q: 'What are the traditional anniversary gifts by year?',
      a: 'In the United States, the first five are paper, cotton, leather, fruit and flowers, and wood. Then come tin or aluminum for the 10th, crystal for the 15th, china for the 20th, silver for the 25th, pearl for the 30th, ruby for the 40th and gold for the 50th.',
    },
    {
      q: 'What is the best anniversary gift for a wife?',
      a: "One that shows you've been listening. Start with something she has mentioned or already loves, then see whether it comes in this year's material. Add a letter in your own words.",
    },
    {
      q: 'Do I have to follow the traditional themes?',
      a: "No. They're a custom, and their main use is to narrow the search. Take the modern theme, read the traditional one loosely or skip both.",
    },
    {
      q: "What's a good anniversary gift on a budget?",
      a: 'Frame a photo, write out your vows, cook a meal you both remember or go back to where you had your first date. These take more time than money.',
    },
    {
      q: 'How can I remember our anniversary every year?',
      a: 'Save the date in a free Tivalune account. You get an email the day before, or 3, 7 or 14 days before if you want time to shop.',
    },
  ],
  more: {
    heading: 'More Free Tools',
    links: [
      ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
      ['/greeting-generator', 'Greeting Generator'],
      ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/birthday-party-ideas', 'Party Ideas'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/what-to-write', 'What to Write'],
      ['/templates', 'Greeting Templates'],
    ],
  },
  related: false,
};

export const offer = {
  heading: 'Never Forget Your Anniversary Again',
  text: 'Save the date once, for free. Tivalune emails you before your anniversary every year, and you choose how many days ahead.',
  signup: { label: 'Save anniversary free →', source: 'anniversary_gifts' },
};

/**
 * 'all' is a choice without a matching key in gifts, so gifts['all'] is undefined and that id
 * needs its own branch. The other three can index gifts directly, and as const keeps them as
 * literal types so the compiler can check this.
 */
export const GIFT_RECIPIENT_FILTERS = [
  { id: 'all', label: 'All ideas' },
  { id: 'forHer', label: 'For her 👩' },
  { id: 'forHim', label: 'For him 👨' },
  { id: 'together', label: 'Together 💑' },
] as const;

/**
 * Leaves out 'all' because every id here must name a real gift list. The headings also lack the
 * emoji used in the filter labels.
 */
export const GIFT_GROUPS = [
  { id: 'forHer', heading: 'For Her' },
  { id: 'forHim', heading: 'For Him' },
  { id: 'together', heading: 'Together' },
] as const;

/**
 * The third tip follows the year 1 entry, Paper and Clocks: the letter covers the first theme and
 * the watch the second.
 */
export const ANNIVERSARY_GIFT_TIPS: Cards = {
  kind: 'cards',
  heading: 'Anniversary Gift Guide Tips',
  items: [
    {
      emoji: '💡',
      title: 'Start with Meaning',
      text: "Think of a place, a song or a moment from your years together before you think of a store. Then look for it in this year's material.",
    },
    {
      emoji: '📅',
      title: 'Plan Ahead',
      text: 'Engraving and custom work can take weeks. Order about a month ahead, and book a table or a room at the same time.',
    },
    {
      emoji: '🎁',
      title: 'Mix Traditional + Modern',
      text: 'You can use both themes at once. For a first anniversary, that could be a watch with a letter folded into the box.',
    },
    {
      emoji: '✍️',
      title: 'Add a Personal Note',
      text: 'Write a few lines by hand about why you chose the gift, and name one thing from this year that you want to remember.',
    },
  ],
};
