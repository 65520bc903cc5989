/*
 * Supplies the text, metadata and numerology cards for the name lookup page. The path picks out
 * the page's name count, the count goes into a shared summary sentence, and both flow into the
 * tool definition, so the numbers in the metadata and the lead agree. Two sign-up offers have the
 * same shape, one fixed and one built for the name that was looked up. The constants are evaluated
 * from top to bottom at load, so the path, count and summary have to stay above the tool that uses
 * them.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { ORGANIZATION_SCHEMA } from '../../components/head/schemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';
import { TEMPLATE_COUNT } from '../templates/templateStats.ts';

/**
 * Besides being the page's address, this is the key for the count below, so a new path needs a
 * matching entry in `pageCounts`.
 */
const path = '/name-meaning';
/**
 * Serves as the page heading, the schema name and the start of both titles. The head title adds
 * its own colon and tagline after it, so this should stay a bare phrase without closing
 * punctuation.
 */
const name = 'Name Meaning & Origin Lookup';
/**
 * Read once at load and inserted into four texts. If the lookup gave undefined, the template
 * strings would print that word in front of "popular names" and raise no error.
 */
const count = pageCounts[path];
/**
 * Has to remain a complete sentence with its full stop, because the head description and the
 * schema description each add a space and a second sentence to it.
 */
const summary = `Discover the meaning, origin, personality traits, and numerology behind ${count} popular names.`;

/**
 * The social texts and the lead repeat the count in wording of their own, so a change to the
 * summary does not reach them. Each entry under `more.links` is a pair with the target first and
 * the label second; two labels carry a computed year or template total. The numerology answer
 * promises numbers from 1 to 9 or a master number such as 11, which has to stay in line with the
 * keys of the cards further down.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name}: Discover What Your Name Means | Tivalune`,
    description: `${summary} Free interactive name meaning & origin lookup tool.`,
    keywords:
      'name meaning, what does my name mean, name origin, baby name meanings, name personality, name numerology, name lookup',
    social: {
      title: `${name} | Tivalune`,
      description: `Discover the meaning, origin, and personality behind ${count} popular names. Free interactive lookup tool.`,
      twitter: {
        description: `What does your name mean? Look up ${count} names with meanings, origins, traits & numerology.`,
      },
    },
    schemas: [
      webAppSchema({
        name,
        path,
        description: `${summary} Free interactive name meaning lookup tool.`,
        publisher: ORGANIZATION_SCHEMA,
      }),
    ],
  },
  crumbs: [{ label: 'Name Meanings', to: path }],
  title: name,
  lead: `Discover what your name means: explore origins, personality traits, numerology, and famous namesakes for ${count} popular names.`,
  faqOpen: 'one',
  faq: [
    {
      q: 'How are name meanings determined?',
      a: 'Through etymology: tracing a name back through old texts and records to the words it came from. Many names have more than one possible root, and some popular meanings come from tradition more than from the language. We give the ones most often cited.',
    },
    {
      q: 'What is name numerology?',
      a: "Numerology matches letters to numbers to give a name a number from 1 to 9, or a master number such as 11. Systems differ, so you may find another number for the same name elsewhere. It's a prompt for self-reflection, and it isn't science.",
    },
    {
      q: 'Can a name shape your personality?',
      a: "A name can affect a first impression, but it doesn't decide who you are. Read the traits here as associations, the way you'd read a horoscope.",
    },
    {
      q: 'Why look up the meaning of a name?',
      a: 'It can help you choose a name for a baby, learn something about your family, or find a personal line for a card or a toast.',
    },
    {
      q: 'How can I use this with Tivalune?',
      a: "Look up someone's name, then save their birthday in a free Tivalune account. You get an email before the day, and you can work the meaning into your message.",
    },
  ],
  more: {
    links: [
      ['/greeting-generator', 'Greeting Generator'],
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/what-to-write', 'What to Write'],
      ['/holiday-calendar', `Holiday Calendar ${seoYear}`],
      ['/templates', `${TEMPLATE_COUNT} Greeting Templates`],
      ['/birthday-reminder', 'Birthday Reminder'],
    ],
  },
};

/**
 * Needs no looked-up name, so it is a constant and not a function. Its `source` differs from the
 * one in the result offer, which keeps sign-ups from the two places distinguishable; a copy of
 * this offer needs a value of its own.
 */
export const footerOffer = {
  heading: 'Know their name? Never forget their birthday',
  text: 'Save birthdays and important dates in Tivalune.',
  signup: {
    label: 'Start free →',
    signedInLabel: 'Open dashboard →',
    source: 'name_meaning_footer',
  },
};

/**
 * The parameter hides the module's `name` constant on purpose of scope: inside the function `name`
 * is the person's, and without the parameter the texts would show the page title. 'Mia' gives
 * "Never Forget Mia's Birthday 🎂" and "Open Dashboard for Mia →". The name goes in exactly as
 * passed, with no trimming or change of case, and an apostrophe and s follow whatever its ending,
 * so James becomes "James's". Callers should pass a non-empty name already in its display form.
 */
export const resultOffer = (name: string) => ({
  heading: `Never Forget ${name}'s Birthday 🎂`,
  text: 'Save their birthday in Tivalune for a free email reminder.',
  signup: {
    label: `Save ${name}'s Birthday Free →`,
    signedInLabel: `Open Dashboard for ${name} →`,
    source: 'name_meaning_result_cta',
  },
});

/**
 * Keys are 1 to 9 plus 11. The type accepts any number as an index, yet 0, 10 or 22 finds nothing
 * at run time, so a caller has to reduce its total to one of these keys first. That reduction must
 * stop at 11: a total of 29 becomes 2 + 9 = 11 and shows The Visionary, while adding again, 1 + 1
 * = 2, would show The Peacemaker and leave the 11 card out of reach.
 */
export const NUMEROLOGY_CARDS: Record<number, { title: string; desc: string }> = {
  1: {
    title: 'The Leader',
    desc: 'Independent, driven, original. Ones like to go first and set the direction.',
  },
  2: {
    title: 'The Peacemaker',
    desc: 'Tactful, patient, cooperative. Twos notice how everyone in the room is doing.',
  },
  3: {
    title: 'The Communicator',
    desc: 'Expressive, sociable, playful. Threes are happiest with a story to tell.',
  },
  4: {
    title: 'The Builder',
    desc: 'Practical, loyal, thorough. Fours make a plan and see it through to the end.',
  },
  5: {
    title: 'The Adventurer',
    desc: 'Curious, adaptable, free. Fives would rather try something than read about it.',
  },
  6: {
    title: 'The Nurturer',
    desc: 'Caring, responsible, warm. Sixes look after the people and places they love.',
  },
  7: {
    title: 'The Seeker',
    desc: 'Thoughtful, private, analytical. Sevens keep asking until they understand.',
  },
  8: {
    title: 'The Achiever',
    desc: 'Ambitious, organized, resilient. Eights set big goals and work toward them.',
  },
  9: {
    title: 'The Humanitarian',
    desc: 'Generous, idealistic, tolerant. Nines want to leave things better for others.',
  },
  11: {
    title: 'The Visionary',
    desc: 'Intuitive, sensitive, inspiring. This master number sees what could be.',
  },
};
