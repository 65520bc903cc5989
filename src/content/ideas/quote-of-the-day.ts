/*
 * Builds the static description of the quote page: its metadata, breadcrumbs, questions and links.
 * The path is used to look up the quote count, and the count then flows into the descriptions, the
 * lead and one answer, so these agree on the number. Everything is evaluated once, when the module
 * loads.
 */
import { WEBSITE_SCHEMA } from '../../components/head/productSchemas.ts';
import { webPageSchema } from '../../components/head/schemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts } from '../../utils/site/pageCounts.ts';

/**
 * The same string is the key into pageCounts, the page's path and the path given to the schema, so
 * a change here has to be matched by a key in pageCounts.
 */
const path = '/quote-of-the-day';
/**
 * A path without an entry would give undefined, and the template strings would print that word in
 * the page text.
 */
const count = pageCounts[path];
/**
 * Stops right after the number because the two descriptions continue differently: one with
 * "curated quotes", the other with "quotes". Each continuation brings its own leading space.
 */
const opening = `Start your day with a new inspirational quote. Browse ${count}`;

/**
 * Only the total is filled in from pageCounts. The 7 categories are written out by hand in the
 * descriptions, the lead and two answers, one of which names them, so adding a category means
 * editing each of these. In the schema, isPartOf comes after the spread so that it wins over a
 * field of the same name from webPageSchema.
 */
export const tool: Tool = {
  path,
  head: {
    title: 'Quote of the Day, Daily Inspirational Quotes',
    description: `${opening} curated quotes across 7 categories: inspirational, motivational, love, friendship, wisdom, humor, and gratitude. Copy, share, and save your favorites.`,
    schemas: [
      {
        ...webPageSchema({
          name: 'Quote of the Day: Daily Inspirational Quotes | Tivalune',
          description: `${opening} quotes across 7 categories. Copy, share, and save your favorites.`,
          path,
        }),
        isPartOf: WEBSITE_SCHEMA,
      },
    ],
    graph: true,
  },
  crumbs: [{ label: 'Free Tools', to: '/free-tools' }, { label: 'Quote of the Day' }],
  title: 'Quote of the Day',
  lead: `Start each day inspired. ${count} curated quotes across 7 categories. Copy, share, or save your favorites.`,
  faq: [
    {
      q: 'How often does the quote of the day change?',
      a: `Once a day. The page works its way through all ${count} quotes in 7 categories, then starts again.`,
    },
    {
      q: 'Can I save my favorite quotes?',
      a: "Yes. Press the heart on a quote, and you'll find it under Favorites. They're kept in this browser, so you don't need an account.",
    },
    {
      q: 'How do I share a quote?',
      a: "Press Share to open your device's share menu. In a browser that doesn't have one, the quote is copied for you to paste.",
    },
    {
      q: 'Which categories are there?',
      a: 'Inspirational, Motivational, Love, Friendship, Wisdom, Humor and Gratitude.',
    },
    {
      q: 'How can I get a new quote every day?',
      a: 'Bookmark this page and open it each day. The quote at the top follows the date on your device.',
    },
  ],
  more: {
    links: [
      ['/greeting-generator', 'Greeting Generator'],
      ['/birthday-quotes', 'Birthday Quotes'],
      ['/age-calculator', 'Age Calculator'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/what-to-write', 'What to Write'],
    ],
  },
};
