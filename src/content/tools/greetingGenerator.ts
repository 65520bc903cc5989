/*
 * Builds the copy and metadata for the greeting generator page as plain constants, all worked out
 * once when the module loads. Counts taken from the starter data feed the facts, the steps and the
 * social description, so those numbers follow the data when an occasion, tone or message is added.
 * The questions are declared before the head because the head turns them into FAQ structured data
 * while it is being built. Other lists in the text, such as the occasions and languages named in
 * the answers, are written by hand and need editing alongside the data.
 */
import { GREETING_LANGUAGES } from '#rules/messages/greetingOptions.ts';
import { webAppSchema } from '../../components/head/productSchemas.ts';
import {
  breadcrumbSchema,
  type FaqEntry,
  faqSchema,
  ORGANIZATION_SCHEMA,
  schema,
} from '../../components/head/schemas.ts';
import type { HeadProps } from '../../components/head/tags.ts';
import { NO_AI_SERVICE } from '../../utils/site/serviceProviders.ts';
import { TEMPLATE_COUNT } from '../templates/templateStats.ts';
import { GENERATOR_OCCASIONS, GENERATOR_STARTERS, GENERATOR_TONES } from './greetingStarters.ts';

/**
 * The same value goes into the head, the web app schema and the breadcrumb, so the three agree on
 * the page's address. Links that other pages make to it are separate literals and do not follow a
 * change here.
 */
const path = '/greeting-generator';
/**
 * Currently 13. The head subtracts from this number, so its wording and this count have to be read
 * together.
 */
const occasions = GENERATOR_OCCASIONS.length;
/**
 * Currently 5. It counts the tones on offer, not the messages: one occasion can hold more than one
 * message per tone.
 */
const tones = GENERATOR_TONES.length;

/**
 * Figures are numbers except for the last, which is a word, so code that shows them has to accept
 * both. The message count flattens the lists of every occasion into one: twelve occasions with 5
 * messages and work anniversaries with 10 give 12 × 5 + 10 = 70. Only the templates entry has a
 * link target; on the others `to` is undefined.
 */
export const facts = [
  { figure: occasions, label: 'Occasions' },
  { figure: tones, label: 'Starter tones' },
  { figure: Object.values(GENERATOR_STARTERS).flat().length, label: 'Starter messages' },
  { figure: TEMPLATE_COUNT, label: 'Templates', to: '/templates' },
  { figure: 'Free', label: 'Starter drafts' },
];

/**
 * The order is the order in which a visitor works, so a new step belongs at its place in that
 * sequence. The second step takes its numbers from the data and now reads "Choose from 13
 * occasions and 5 starter tones."
 */
export const steps = [
  { emoji: '✏️', title: 'Enter a name', text: 'Type the name of the person you are writing to.' },
  {
    emoji: '🎯',
    title: 'Pick the occasion and tone',
    text: `Choose from ${occasions} occasions and ${tones} starter tones.`,
  },
  {
    emoji: '💬',
    title: 'Get a message',
    text: 'You get a short starter message. Use it as is or change it.',
  },
  {
    emoji: '📋',
    title: 'Copy and send',
    text: 'Copy it, then paste it into a text, an email or a card.',
  },
];

/**
 * These links are picked by hand and are not tied to the generator's occasion ids, so adding an
 * occasion does not add a card here. The targets do not share one pattern: the thank-you entry
 * leads to a blog article, while the rest lead to top-level pages.
 */
export const collections = [
  {
    emoji: '🎂',
    title: 'Birthday wishes',
    text: 'Funny, warm and work-friendly wishes for any age.',
    to: '/birthday-wishes',
  },
  {
    emoji: '💕',
    title: 'Anniversary messages',
    text: 'Messages for your partner, your parents or friends on their anniversary.',
    to: '/anniversary-messages',
  },
  {
    emoji: '🙏',
    title: 'Thank-you notes',
    text: 'Notes that say what you are thankful for, not just "thanks".',
    to: '/blog/thank-you-messages-for-every-occasion',
  },
  {
    emoji: '🎓',
    title: 'Graduation messages',
    text: 'Congratulations for a graduate, from proud to funny.',
    to: '/graduation',
  },
  {
    emoji: '🕊️',
    title: 'Sympathy messages',
    text: 'Gentle words for someone who is grieving.',
    to: '/condolence-messages',
  },
  {
    emoji: '💒',
    title: 'Wedding wishes',
    text: 'Wishes for the newlyweds, for a card or a toast.',
    to: '/wedding-wishes',
  },
];

/**
 * This array is also the input for the FAQ structured data, so an edit to an answer changes that
 * too. The AI answer ends with an inserted sentence; the trim removes the space before it if that
 * sentence is empty. The occasions answer spells out all 13 by hand, whereas the language total is
 * read from the list's length and only the sample languages beside it are fixed.
 */
export const questions: FaqEntry[] = [
  {
    q: 'Is the greeting generator really free?',
    a: 'Yes. This page gives you free starter messages to copy and change.',
  },
  {
    q: 'Can I use these greetings in cards or messages?',
    a: 'Yes. Copy any message from this page into a card, a text, an email or a social post.',
  },
  {
    q: 'Are these greetings written by AI?',
    a: `No. This free page picks from starter messages written in advance, based on the occasion and tone you choose. With an account you can also ask for AI drafts, which are written from the person's name, the occasion, the style you choose and any notes you add, such as how you know them. ${NO_AI_SERVICE}`.trim(),
  },
  {
    q: 'What occasions can I generate greetings for?',
    a: "You can generate greetings for birthdays, work anniversaries, anniversaries, graduations, weddings, thank you notes, get well wishes, congratulations, new baby, sympathy, Christmas, Valentine's Day, and retirement.",
  },
  {
    q: 'Can I generate greetings in other languages?',
    a: `This page has English starter messages only. AI-written drafts come in ${GREETING_LANGUAGES.length} languages, including Spanish, French, German, Japanese, Korean, Chinese, Arabic and Hindi.`,
  },
];

/**
 * The social description names three occasions itself, which is why 3 is taken off the total: 13 -
 * 3 gives "and 10 more occasions". Naming a fourth there means subtracting 4. The three schema
 * builders return their objects first, and the closing map then passes each one through `schema`,
 * so an entry added to the array gets the same treatment without a call of its own.
 */
export const head: HeadProps = {
  title: 'Greeting Generator: Birthday Wishes, Messages & More',
  description:
    'Free starter birthday wishes, anniversary messages, and greetings for any occasion.',
  path,
  social: {
    title: 'Greeting Generator: Starter Wishes for Any Occasion',
    description: `Free starter greetings for birthdays, work anniversaries, weddings, and ${occasions - 3} more occasions.`,
    twitter: {
      title: 'Greeting Generator | Tivalune',
      description: 'Free starter wishes for any occasion.',
    },
  },
  schemas: [
    webAppSchema({
      name: 'Tivalune Greeting Generator',
      path,
      description:
        'Free greeting generator with pre-written starter messages for birthdays, anniversaries, and more.',
      creator: ORGANIZATION_SCHEMA,
    }),
    faqSchema(questions),
    breadcrumbSchema({ name: 'Greeting Generator', path }),
  ].map(schema),
};
