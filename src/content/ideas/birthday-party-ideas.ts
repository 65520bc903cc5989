/*
 * Supplies the text and the filter choices for a page of birthday party ideas. Age group, theme
 * and budget are each a list of ids with labels, and a final list joins them under the keys that
 * name the filters. The count and year are read once at load and written into the metadata, and
 * the count also appears in the lead. Planning advice is given in both the FAQ and the tips, so
 * its numbers have to be kept equal by hand.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';

const path = '/birthday-party-ideas';
const count = pageCounts[path];
/**
 * The year is left out here and added in parentheses for the head title alone, so the social title
 * stays the same from year to year.
 */
const title = 'Birthday Party Ideas for Every Age & Budget';

/**
 * The visible title is a shorter string of its own, so editing the title constant changes only the
 * metadata.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${title} (${seoYear}) | Tivalune`,
    description: `${count} creative birthday party ideas for toddlers, kids, teens, and adults. Filter by age, theme, and budget. Plan a great party, from free DIY ideas to premium celebrations.`,
    keywords: `birthday party ideas, kids birthday party, teen birthday party ideas, adult birthday party, birthday party on a budget, birthday party themes, party planning ideas ${seoYear}`,
    social: {
      title: `${title} | Tivalune`,
      description: `${count} creative birthday party ideas. Filter by age group, theme, and budget to find the perfect celebration.`,
      twitter: {
        description: `${count} creative birthday party ideas. Filter by age group, theme, and budget.`,
      },
    },
    schemas: [webAppSchema({ name: 'Birthday Party Ideas Finder', path, operatingSystem: 'All' })],
  },
  crumbs: [{ label: 'Birthday Party Ideas', to: path }],
  title: 'Birthday Party Ideas',
  smallTitle: true,
  lead: `${count} creative party ideas for every age and budget. Pick your filters and find a party plan fast.`,
  faq: [
    {
      q: 'What are the best birthday party ideas for kids?',
      a: 'Ones that give everyone something to do, like a scavenger hunt, pizza making or an obstacle course. One main activity and two hours are enough.',
    },
    {
      q: 'How do I plan a birthday party on a budget?',
      a: "Hold it at home or in a park, keep the guest list short and pick a time between meals. Send invitations by text, and borrow what you'd only use once.",
    },
    {
      q: 'What are good birthday party ideas for adults?',
      a: 'A potluck with games, a murder mystery dinner or a morning hike. A shared activity helps when the guests come from different parts of your life.',
    },
    {
      q: 'What are some unique party ideas for teenagers?',
      a: 'Try a thrift store fashion challenge, sushi making or an afternoon of volunteering. Let them choose the plan and the guests.',
    },
    {
      q: 'How far in advance should I plan a birthday party?',
      a: 'Book a venue six to eight weeks ahead, invite guests three to four weeks ahead and order the cake two weeks ahead. Tivalune can email you 3, 7 or 14 days before a birthday you have saved.',
    },
  ],
  more: {
    heading: 'More Free Tools',
    links: [
      ['/greeting-generator', 'Greeting Generator'],
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/birthday-reminder', 'Birthday Reminder'],
      ['/what-to-write', 'What to Write'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
      ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
    ],
  },
};

/**
 * Whole years with both ends included and no gaps from 1 upwards: 12 is 'tween', 13 is 'teen' and
 * 40 is 'milestone'. The bounds exist only in the labels. They differ from the gift finder's
 * recipients, where a child of 4 is a toddler; here the same child falls under 'kids'.
 */
export const PARTY_AGE_GROUPS = [
  { id: 'toddler', label: '1–3 yrs' },
  { id: 'kids', label: '4–8 yrs' },
  { id: 'tween', label: '9–12 yrs' },
  { id: 'teen', label: '13–17 yrs' },
  { id: 'adult', label: '18–39 yrs' },
  { id: 'milestone', label: '40+ yrs' },
];

const PARTY_THEMES = [
  { id: 'outdoor', label: 'Outdoor' },
  { id: 'creative', label: 'Creative' },
  { id: 'adventure', label: 'Adventure' },
  { id: 'food', label: 'Food & drink' },
  { id: 'classic', label: 'Classic' },
  { id: 'unique', label: 'Unique' },
];

/**
 * Has no max field, unlike BIRTHDAY_GIFT_BUDGETS, so a price can't be sorted into a group from
 * this list. The labels for 'mid' and 'premium' both mention $150.
 */
export const PARTY_BUDGETS = [
  { id: 'free', label: 'Free / DIY' },
  { id: 'budget', label: 'Under $50' },
  { id: 'mid', label: '$50–$150' },
  { id: 'premium', label: '$150+' },
];

/**
 * The word 'budget' has two roles: as a key it names the whole filter, and as an option id inside
 * that filter it means 'Under $50'. Keep key and id together when storing a choice.
 */
export const PARTY_FILTERS = [
  { key: 'age', label: 'Age Group', options: PARTY_AGE_GROUPS },
  { key: 'theme', label: 'Theme', options: PARTY_THEMES },
  { key: 'budget', label: 'Budget', options: PARTY_BUDGETS },
] as const;

/**
 * The lead times repeat the last FAQ answer: venue six to eight weeks, invitations three to four,
 * cake two. The four half-hour blocks add up to 4 × 30 = 120 minutes, the two hours that the first
 * FAQ answer recommends.
 */
export const PARTY_TIPS: Cards = {
  kind: 'cards',
  heading: 'Party Planning Tips',
  items: [
    {
      emoji: '📅',
      title: 'Book Early',
      text: 'Send invitations three to four weeks ahead. Reserve a venue six to eight weeks ahead, since weekends fill first.',
    },
    {
      emoji: '🎂',
      title: 'Cake Strategy',
      text: 'Order two weeks ahead, or bake the day before. A sheet cake feeds more people than a round one, and cupcakes need no cutting.',
    },
    {
      emoji: '📋',
      title: 'Plan the Flow',
      text: 'Think in half-hour blocks: arrivals, the main activity, food, then cake. Keep one spare game ready in case you run early.',
    },
    {
      emoji: '🎁',
      title: 'Favor Smart',
      text: 'Give one thing guests will use in place of a bag of plastic toys. A book, a packet of seeds or whatever they made at the party works well.',
    },
  ],
};
