/*
 * Supplies the baby name page with its text and with the style filters that sort names into
 * groups. The page's count and year are read once at the top and woven into the titles and
 * descriptions, so those update without edits here. The styles work in two ways: some test a
 * record's origin and popularity, others check its name against a fixed list. Each filter takes
 * one name record and returns a boolean, so it can be handed straight to an array's filter.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { ORGANIZATION_SCHEMA } from '../../components/head/schemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';
import type { BabyNameRecord } from './names/babyNames.ts';

const path = '/baby-names';
/**
 * Looked up by the page's own path, so the number in the texts below comes from the shared counts
 * and is never typed by hand.
 */
const count = pageCounts[path];
/**
 * Without the brand, because the social title leaves it out; the head title adds it after a colon
 * and a tagline.
 */
const title = `Baby Name Generator ${seoYear}`;
/**
 * Ends with a full stop because the head, the social description and the lead each add another
 * sentence to it.
 */
const summary = `Explore ${count} beautiful baby names with meanings, origins, and personality traits.`;

/**
 * The FAQ tells visitors to write their short list down before leaving the page. That answer
 * depends on how favorites are kept, so the two have to change together.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${title}: Find the Perfect Name | Tivalune`,
    description: `${summary} Filter by gender, style, letter, and origin. Find the perfect name for your baby in ${seoYear}.`,
    keywords: `baby names, baby name generator, popular baby names ${seoYear}, baby girl names, baby boy names, unisex baby names, baby name meanings, unique baby names`,
    social: {
      title: `${title}: Find the Perfect Name`,
      description: `${summary} Find the perfect name for your baby.`,
      twitter: {
        description: `${count} baby names with meanings, origins & personality traits. Filter by gender, style & letter.`,
      },
    },
    schemas: [
      webAppSchema({
        name: 'Baby Name Generator',
        path,
        description: `Explore ${count} baby names with meanings, origins, and personality traits`,
        creator: ORGANIZATION_SCHEMA,
      }),
    ],
  },
  crumbs: [{ label: 'Baby Names', to: path }],
  title,
  lead: `${summary} Find the perfect name for your little one.`,
  faq: [
    {
      q: 'Which baby names are popular right now?',
      a: 'In the United States, Olivia, Emma, Charlotte and Amelia have been near the top for girls in recent years, and Liam, Noah, Oliver and James for boys. The popularity shown on each card is approximate.',
    },
    {
      q: 'How do I choose a baby name?',
      a: 'Narrow the list by gender, style or first letter, and mark the names you like as favorites. Write your short list down before you leave the page, then live with it for a few days.',
    },
    {
      q: 'What are some good unisex names?',
      a: 'Riley, Quinn, Rowan, Sage, River and Avery are all given to both girls and boys. Choose Unisex to see the rest.',
    },
    {
      q: 'What name styles do parents like?',
      a: 'Some want a classic like Henry or Eleanor, and some a short modern name like Nova or Kai. Others look to nature, with Willow or Jasper, or to a language their family speaks.',
    },
    {
      q: "How can I remember my baby's birthday milestones?",
      a: 'Save the birthday in a free Tivalune account, along with any other dates you want to mark. You get an email before each one.',
    },
  ],
  more: {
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
 * This speaks to parents whose baby has a name already, so it asks them to save the birthday, not
 * the name.
 */
export const offer = {
  heading: 'Found the perfect name?',
  text: "Save your baby's birthday in Tivalune. You'll get an email before it every year, in time to plan something.",
  signup: {
    label: "Save baby's birthday free →",
    signedInLabel: 'Open dashboard →',
    source: 'baby_names',
  },
};

/**
 * `kind` tells the page blocks apart by type, so it has to stay the literal 'cards' for this
 * object to fit `Cards`.
 */
export const NAME_TIPS: Cards = {
  kind: 'cards',
  heading: 'Tips for choosing the perfect baby name',
  items: [
    {
      emoji: '🔊',
      title: 'Say It Aloud',
      text: "Try it with your last name, and call it across a room. You'll say it far more often than you write it.",
    },
    {
      emoji: '✏️',
      title: 'Check Initials',
      text: "Write out the first, middle and last initials to make sure they don't spell something you'd rather avoid.",
    },
    {
      emoji: '🌱',
      title: 'Think Long-Term',
      text: 'Picture the name on a teenager and on a job application. Check that you like its nicknames too.',
    },
    {
      emoji: '❤️',
      title: 'Trust Your Heart',
      text: "Everyone will have an opinion. If you keep coming back to one name, that's a good reason to choose it.",
    },
  ],
};

/**
 * Splitting on single spaces gives twelve names. All of them also appear in the modern style
 * below, so a name dropped there should be dropped here too.
 */
export const MODERN_NAME_IDEAS =
  'Luna Kai Wren Atlas Sage Nova Milo Freya Bodhi Maeve Ezra Iris'.split(' ');

/**
 * Takes the list first and returns the filter for a record. Splitting before `includes` compares
 * whole names: on the unsplit string, a record named "Ash" would match inside "Asher". Case
 * counts, and a name containing a space could never match.
 */
const oneOf = (names: string) => (record: BabyNameRecord) => names.split(' ').includes(record.name);

/**
 * Styles may overlap: Luna, for one, passes both the modern and the nature filter. A name in a
 * list has an effect only if a record carries exactly that spelling.
 */
export const NAME_STYLES = [
  {
    id: 'classic',
    label: 'Classic',
    desc: 'Timeless names that never go out of style',
    // The pattern isn't anchored, so an origin such as "Old English" passes too. Both conditions
    // have to hold: a Greek name with popularity 30 is classic, one with 31 is not.
    filter: ({ origin, popularity }: BabyNameRecord) =>
      /Hebrew|Greek|Latin|English|Germanic/.test(origin) && popularity <= 30,
  },
  {
    id: 'modern',
    label: 'Modern',
    desc: 'Modern-sounding names',
    filter: oneOf(
      'Luna Nova Kai Atlas Wren Sage Phoenix River Bodhi Juniper Iris Milo Felix Freya Maeve Sienna Ezra Asher',
    ),
  },
  {
    id: 'nature',
    label: 'Nature',
    desc: 'Inspired by the natural world',
    filter: oneOf(
      'Willow Violet Hazel Aurora Isla Ivy Luna Wren Sage River Rowan Juniper Iris Sakura Kai Jasper Silas Phoenix',
    ),
  },
  {
    id: 'international',
    label: 'International',
    desc: 'Beautiful names from around the world',
    // Popularity plays no part here. One matching word is enough, so an origin like "Hebrew,
    // Arabic" passes, and that name is also classic if its popularity is 30 or less. An origin
    // absent from both patterns reaches neither style.
    filter: ({ origin }: BabyNameRecord) =>
      /Japanese|Sanskrit|Arabic|Chinese|Russian|Spanish|Italian|Hawaiian|Persian|Norse|Welsh|Scottish|Irish|Brazilian/.test(
        origin,
      ),
  },
];
