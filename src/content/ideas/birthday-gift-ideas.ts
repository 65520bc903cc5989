/*
 * Supplies the text and the choices for a birthday gift finder that asks for a recipient, a budget
 * and an interest. The three option lists are gathered into one ordered list of steps, and the
 * shortcuts refer back to the recipient list by id. Title, count and year are worked out once at
 * load and reused in the metadata, so the search and social texts agree. The code that matches
 * gifts to the answers is not part of this module, which only defines the ids that it can be
 * given.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';

const path = '/birthday-gift-ideas';
/**
 * Goes into three descriptions: search, social and Twitter. The schema description is written
 * without a number, so it stays correct when the count changes.
 */
const count = pageCounts[path];
/**
 * Kept apart from the site name because it is used in two forms: the head title adds "| Tivalune",
 * while the social title takes it bare. The year comes from seoYear, so no string here needs a
 * yearly edit.
 */
const title = `Birthday Gift Ideas ${seoYear}: Thoughtful Gifts for Everyone`;

/**
 * The lead promises 3 steps and names them in order, so it has to follow any change to
 * BIRTHDAY_GIFT_STEPS.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${title} | Tivalune`,
    description: `Find the right birthday gift for mom, dad, wife, husband, friends & more. ${count} curated ideas by recipient, budget, and interest.`,
    keywords:
      'birthday gift ideas, birthday gifts for mom, birthday gifts for dad, birthday gift ideas for wife, birthday gifts for boyfriend, birthday gifts for girlfriend, best birthday gifts, unique birthday gifts, birthday present ideas',
    social: {
      title,
      description: `Find the perfect birthday gift. ${count} curated ideas filtered by recipient, budget, and interest.`,
      twitter: {
        description: `${count} curated birthday gift ideas for everyone. Filter by who, budget, and interests.`,
      },
    },
    schemas: [
      webAppSchema({
        name: 'Birthday Gift Ideas Finder',
        path,
        description:
          'Find the perfect birthday gift for anyone. Filter by recipient, budget, and interests.',
      }),
    ],
  },
  crumbs: [{ label: 'Birthday Gift Ideas', to: path }],
  title: 'Birthday Gift Ideas Finder',
  lead: "Find the right gift in 3 quick steps. Pick who it's for, your budget, and their interests.",
  faq: [
    {
      q: 'What are the best birthday gift ideas?',
      a: "Gifts that fit something the person already enjoys: a better version of a thing they use every day, supplies for a hobby, or tickets to something they've talked about.",
    },
    {
      q: 'How much should I spend on a birthday gift?',
      a: "There's no rule. As a rough guide, try $10 to $25 for a coworker, $20 to $50 for a friend, $30 to $75 for close family and $50 to $150 for a partner. Spend only what you can comfortably afford.",
    },
    {
      q: 'What do I get someone who has everything?',
      a: 'Something they can use up, do or remember: a favorite treat, a class, a day out with you or a book of photos.',
    },
    {
      q: 'What are good last-minute birthday gifts?',
      a: 'Tickets, subscriptions and gift cards can arrive by email within minutes. Add a note about why you picked that one.',
    },
    {
      q: 'How do I never forget to buy a gift?',
      a: "Save the birthday in Tivalune and set the reminder to 7 days before, which leaves time for shipping. There's a free message template for the card, too.",
    },
  ],
  faqOpen: 'one',
  more: {
    heading: 'More Free Tools',
    links: [
      ['/greeting-generator', 'Greeting Generator'],
      ['/what-to-write', 'What to Write'],
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/birthday-reminder', 'Birthday Reminders'],
      ['/templates', 'Greeting Templates'],
    ],
  },
};

/**
 * Carries two labels, one of them for visitors who are already signed in. The source is spelled
 * with underscores, unlike the hyphens in path, so one can't stand in for the other.
 */
export const offer = {
  heading: 'Never Miss a Birthday Again',
  signup: {
    label: 'Sign up free',
    signedInLabel: 'Open dashboard →',
    source: 'birthday_gift_ideas',
  },
};

/**
 * Not exported; other modules reach it through the first entry of BIRTHDAY_GIFT_STEPS. The ids are
 * typed as plain strings, so the compiler won't notice when a renamed id leaves a shortcut
 * pointing at nothing.
 */
const BIRTHDAY_GIFT_RECIPIENTS = [
  { id: 'mom', label: 'Mom' },
  { id: 'dad', label: 'Dad' },
  { id: 'wife', label: 'Wife' },
  { id: 'husband', label: 'Husband' },
  { id: 'girlfriend', label: 'Girlfriend' },
  { id: 'boyfriend', label: 'Boyfriend' },
  { id: 'friend', label: 'Best friend' },
  { id: 'sister', label: 'Sister' },
  { id: 'brother', label: 'Brother' },
  { id: 'grandma', label: 'Grandma' },
  { id: 'grandpa', label: 'Grandpa' },
  { id: 'coworker', label: 'Coworker' },
  { id: 'teen', label: 'Teenager' },
  { id: 'kid', label: 'Kids (5-12)' },
  { id: 'toddler', label: 'Toddler (1-4)' },
];

/** Each budget starts at the `max` of the one before it. */
export const BIRTHDAY_GIFT_BUDGETS = [
  { id: 'under15', label: 'Under $15', max: 15 },
  { id: 'under30', label: '$15 – $30', max: 30 },
  { id: 'under50', label: '$30 – $50', max: 50 },
  { id: 'under100', label: '$50 – $100', max: 100 },
  { id: 'over100', label: '$100+', max: 999 },
];

/**
 * These ids are separate from the party themes even where they look alike: this list has
 * 'outdoors', while PARTY_THEMES has 'outdoor'.
 */
const BIRTHDAY_GIFT_INTERESTS = [
  { id: 'foodie', label: 'Foodie' },
  { id: 'techie', label: 'Tech lover' },
  { id: 'bookworm', label: 'Bookworm' },
  { id: 'fitness', label: 'Fitness' },
  { id: 'creative', label: 'Creative' },
  { id: 'outdoors', label: 'Outdoors' },
  { id: 'gamer', label: 'Gamer' },
  { id: 'beauty', label: 'Beauty' },
  { id: 'music', label: 'Music' },
  { id: 'travel', label: 'Travel' },
  { id: 'home', label: 'Home & garden' },
  { id: 'pets', label: 'Pet lover' },
];

/**
 * The headings contain their own step numbers, so reordering the entries means renumbering the
 * text. as const narrows each key to a literal such as 'budget', but the option ids remain plain
 * strings because their arrays were declared without it. The order inside the budget options
 * matters too: 'under50' covers $30 to $50 only because the entry before it has a max of 30.
 */
export const BIRTHDAY_GIFT_STEPS = [
  { key: 'recipient', heading: '1. Who is it for?', options: BIRTHDAY_GIFT_RECIPIENTS },
  { key: 'budget', heading: "2. What's your budget?", options: BIRTHDAY_GIFT_BUDGETS },
  { key: 'interest', heading: '3. What are they into?', options: BIRTHDAY_GIFT_INTERESTS },
] as const;

/**
 * Each recipient must equal an id in BIRTHDAY_GIFT_RECIPIENTS. The label is free wording, so
 * 'Birthday gifts for teens' goes with the id 'teen'. A shortcut answers the first step only and
 * holds no budget or interest. Nine of the fifteen recipients have one.
 */
export const BIRTHDAY_GIFT_SHORTCUTS = [
  { label: 'Birthday gifts for Mom', recipient: 'mom' },
  { label: 'Birthday gifts for Dad', recipient: 'dad' },
  { label: 'Birthday gifts for wife', recipient: 'wife' },
  { label: 'Birthday gifts for husband', recipient: 'husband' },
  { label: 'Birthday gifts for girlfriend', recipient: 'girlfriend' },
  { label: 'Birthday gifts for boyfriend', recipient: 'boyfriend' },
  { label: 'Birthday gifts for best friend', recipient: 'friend' },
  { label: 'Birthday gifts for Grandma', recipient: 'grandma' },
  { label: 'Birthday gifts for teens', recipient: 'teen' },
];

export const BIRTHDAY_GIFT_TIPS: Cards = {
  kind: 'cards',
  heading: 'Gift-Giving Tips',
  items: [
    {
      emoji: '👂',
      title: 'Listen for Clues',
      text: "People mention what they want all year long. Make a note when you hear it, and you'll have a list by their birthday.",
    },
    {
      emoji: '🎭',
      title: 'Experience > Things',
      text: 'In a 2003 study by Leaf Van Boven and Thomas Gilovich, people said that experiences they had bought made them happier than possessions did. Consider tickets, a class or a day out.',
    },
    {
      emoji: '🎨',
      title: 'Personalize It',
      text: 'A name, a date or an inside joke turns an ordinary object into something that could only be theirs.',
    },
    {
      emoji: '📝',
      title: 'The Card Matters',
      text: "Say what they mean to you in a sentence or two. If you're stuck, start from one of our free message templates.",
    },
  ],
};
