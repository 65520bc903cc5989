/*
 * Holds the page text and the reference tables for the relationship calculator. The tool
 * definition supplies the metadata, questions and links, while the milestones, gift themes and
 * quotes are plain data to be read beside a computed length of time. Milestones are measured in
 * days and gift themes in years, so the two tables need different inputs. The answers in the
 * questions describe the same counting that the tables rely on, which means the text and the
 * numbers have to change together.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { ORGANIZATION_SCHEMA } from '../../components/head/schemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { seoYear } from '../../utils/site/pageCounts.ts';

/**
 * Used for the tool's own path, the schema and the last breadcrumb, so the trail ends on the page
 * itself.
 */
const path = '/relationship-calculator';
/**
 * The question mark does a job: the head title puts its next words straight after it, giving "How
 * Long Have We Been Together? Free Relationship Calculator". Without it the two phrases would run
 * together, as no separator is added there. The bare form is the page heading.
 */
const title = 'How Long Have We Been Together?';
/**
 * Goes unchanged into both the head and the web app schema, so neither can drift from the other.
 * It is meant to stand alone, as nothing is appended to it in either place.
 */
const description =
  "Calculate exactly how long you've been together in years, months, days, hours & seconds. Track relationship milestones, upcoming anniversaries & traditional gift themes. Free & instant.";

/**
 * The milestone answer rests on the table below using 365 days to a year. Ten Years is 10 × 365 =
 * 3650 days, but ten calendar years contain two or three leap days in the usual run and last 3652
 * or 3653, hence "two or three days before". Switching the table to calendar years would make that
 * answer wrong. The gift answer quotes paper, silver and gold for years 1, 25 and 50, which match
 * the theme table. That table has gaps, with nothing for 11 to 14 or for 55, so a lookup by exact
 * year can come back empty. Its rising order lets a search for the next theme stop at the first
 * later year.
 */
export const tool: Tool = {
  path,
  occasion: 'anniversary',
  head: {
    title: `${title} Free Relationship Calculator | Tivalune`,
    description,
    schemas: [
      webAppSchema({
        name: 'Relationship Length Calculator',
        path,
        description,
        creator: ORGANIZATION_SCHEMA,
      }),
    ],
  },
  crumbs: [
    { label: 'Free Tools', to: '/free-tools' },
    { label: 'Relationship Calculator', to: path },
  ],
  title,
  lead: 'Enter the day it began to see your time together, your next milestone and your next anniversary.',
  faqOpen: 'one',
  faq: [
    {
      q: 'How does the relationship calculator work?',
      a: 'It counts the years, months and days from your start date to today. Hours, minutes and seconds run from midnight on that first day to the moment you entered the date.',
    },
    {
      q: 'What are traditional anniversary gift themes?',
      a: "They're materials that custom links to wedding anniversaries, such as paper for the first, silver for the 25th and gold for the 50th. Lists differ between countries; this is the one common in the United States.",
    },
    {
      q: 'Does it work for dating anniversaries too?',
      a: 'Yes. Use whichever day the two of you count from: the day you met, your first date or your wedding.',
    },
    {
      q: 'How are milestones counted?',
      a: 'In days, with 365 to a year. Leap days add up, so a milestone like Ten Years arrives two or three days before your tenth anniversary.',
    },
    {
      q: 'Why should I save our anniversary date?',
      a: "A gift or a reservation takes some notice. Save the date in Tivalune and you'll get an email before it every year, up to two weeks ahead if you like.",
    },
  ],
  more: {
    links: [
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/greeting-generator', 'Greeting Generator'],
      ['/what-to-write', 'What to Write'],
      ['/holiday-calendar', `Holiday Calendar ${seoYear}`],
      ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
    ],
  },
};

/** In rising order. */
export const RELATIONSHIP_MILESTONES = [
  { days: 1, label: 'First Day Together', emoji: '🌅' },
  { days: 7, label: 'One Week', emoji: '📅' },
  { days: 30, label: 'One Month', emoji: '🌙' },
  { days: 100, label: '100 Days', emoji: '💯' },
  { days: 182, label: 'Half Year', emoji: '⏳' },
  { days: 365, label: 'One Year', emoji: '🎂' },
  { days: 500, label: '500 Days', emoji: '🌟' },
  { days: 730, label: 'Two Years', emoji: '💕' },
  { days: 1000, label: '1,000 Days', emoji: '🏆' },
  { days: 1095, label: 'Three Years', emoji: '💎' },
  { days: 1825, label: 'Five Years', emoji: '🔥' },
  { days: 2555, label: 'Seven Years', emoji: '🍀' },
  { days: 3650, label: 'Ten Years', emoji: '👑' },
  { days: 5475, label: 'Fifteen Years', emoji: '🌹' },
  { days: 7300, label: 'Twenty Years', emoji: '🥂' },
  { days: 9125, label: 'Twenty-Five Years (Silver)', emoji: '🪙' },
  { days: 10950, label: 'Thirty Years', emoji: '💐' },
  { days: 18250, label: 'Fifty Years (Golden)', emoji: '🥇' },
];

/** In rising order. */
export const ANNIVERSARY_GIFT_THEMES = [
  { year: 1, name: 'Paper', gift: 'A handwritten letter, a photo book or concert tickets' },
  { year: 2, name: 'Cotton', gift: 'Good sheets, a soft robe or a hammock' },
  { year: 3, name: 'Leather', gift: 'A wallet, a journal or a weekend bag' },
  { year: 4, name: 'Fruit/Flowers', gift: 'A lemon tree or a bouquet of their favorites' },
  { year: 5, name: 'Wood', gift: 'A cutting board, a picture frame or a keepsake box' },
  { year: 6, name: 'Candy/Iron', gift: 'A box of chocolates or a cast-iron skillet' },
  { year: 7, name: 'Wool/Copper', gift: 'A wool blanket or a copper kettle' },
  { year: 8, name: 'Pottery/Bronze', gift: 'Handmade mugs or bronze bookends' },
  { year: 9, name: 'Pottery/Willow', gift: 'A pottery class or a willow picnic basket' },
  { year: 10, name: 'Tin/Aluminum', gift: 'A tin of keepsakes or a photo printed on aluminum' },
  { year: 15, name: 'Crystal', gift: 'A crystal vase or a pair of glasses' },
  { year: 20, name: 'China', gift: 'A tea set or a serving platter' },
  { year: 25, name: 'Silver', gift: 'A silver frame, a locket or cuff links' },
  { year: 30, name: 'Pearl', gift: 'Pearl earrings or a mother-of-pearl pen' },
  { year: 35, name: 'Coral', gift: 'Coral-colored roses or a trip to see a reef' },
  { year: 40, name: 'Ruby', gift: 'A ruby pendant or a ruby-red rosebush' },
  { year: 45, name: 'Sapphire', gift: 'A sapphire ring or sapphire-blue glassware' },
  { year: 50, name: 'Gold', gift: 'A gold watch or a wedding photo in a gold frame' },
  { year: 60, name: 'Diamond', gift: 'A diamond pendant or an eternity ring' },
];

/**
 * Unlike the two tables above, these entries follow no numeric order. `author` is a display credit
 * and not always a person: it can be a film title or a verse reference. It is not unique either,
 * since Shakespeare appears twice, so it can't serve as a key. The text is stored without
 * surrounding quotation marks, which leaves them to whatever displays it. Lengths vary from a few
 * words to a full sentence of well over a hundred characters, so a layout has to allow for
 * wrapping.
 */
export const RELATIONSHIP_QUOTES = [
  { quote: 'The course of true love never did run smooth.', author: 'William Shakespeare' },
  { quote: 'Love looks not with the eyes, but with the mind.', author: 'William Shakespeare' },
  { quote: 'Whatever our souls are made of, his and mine are the same.', author: 'Emily Brontë' },
  { quote: 'Grow old along with me!', author: 'Robert Browning' },
  { quote: 'If I loved you less, I might be able to talk about it more.', author: 'Jane Austen' },
  { quote: 'We loved with a love that was more than love.', author: 'Edgar Allan Poe' },
  { quote: "I am my beloved's, and my beloved is mine.", author: 'Song of Solomon 6:3' },
  {
    quote:
      'When you realize you want to spend the rest of your life with somebody, you want the rest of your life to start as soon as possible.',
    author: 'When Harry Met Sally',
  },
];
