/*
 * Supplies the fixed content of the card message wizard's page: search metadata, visible copy, a
 * sign-up offer and the three questions with their choices. It is all built once, when the module
 * loads, and nothing here picks or writes a message. The option lists are declared separately and
 * then gathered into one question array. The page copy repeats their counts and some of their
 * labels by hand, so changing a list means changing that text too.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';

/**
 * Shared by the page entry, its structured data and its breadcrumb, so the three can't drift
 * apart. The source name given to signupLink below is a separate string and doesn't follow this
 * one.
 */
const path = '/what-to-write';

/**
 * Several texts depend on the lists further down. The description names three occasions "and 9
 * more", which makes the 12 entries of WHAT_TO_WRITE_OCCASIONS, and the lead's "3 quick questions"
 * is the length of WHAT_TO_WRITE_QUESTIONS. The FAQ answers quote option labels such as
 * Acquaintance and Short & sweet, so a renamed label has to be renamed there as well. Each entry
 * in more.links is ordered as path, link text, description.
 */
export const tool: Tool = {
  path,
  head: {
    title: 'What to Write in a Card: Message Ideas for Any Occasion',
    description:
      'Stuck on what to write in a card? Our free interactive wizard generates personalized card messages for birthdays, anniversaries, weddings, and 9 more occasions. Pick your relationship and tone, and get message ideas you can copy right away.',
    schemas: [
      webAppSchema({
        name: 'What to Write in a Card: Free Message Generator',
        path,
        description:
          'Get personalized message ideas for birthday cards, anniversary cards, wedding cards, and more. Choose your occasion, relationship, and tone to find the right words.',
      }),
    ],
  },
  crumbs: [{ label: 'What to Write', to: path }],
  title: 'What to Write in a Card',
  smallTitle: true,
  lead: 'Stuck staring at a blank card? Answer 3 quick questions and get personalized message ideas. Free, no signup required.',
  faq: [
    {
      q: 'What should I write in a birthday card?',
      a: "Say happy birthday, name one thing you like about the person and add a wish for their year. If the first line won't come, the wizard above will give you three to start from.",
    },
    {
      q: 'How do I write a heartfelt card message?',
      a: "Write what you'd say if you weren't shy about it, in everyday words. One true detail is enough. Choose the Heartfelt & sincere tone to see examples.",
    },
    {
      q: "What do I write for someone I don't know well?",
      a: 'Keep it brief and friendly, and skip the jokes. Choose Acquaintance with the Professional or the Short & sweet tone.',
    },
    {
      q: 'Is the message generator free?',
      a: 'Yes. You can get as many ideas as you like without signing up. Email reminders need an account, which is free too.',
    },
    {
      q: 'How many occasions and relationships are there?',
      a: "There are 12 of each. The occasions are birthday, anniversary, wedding, graduation, new baby, thank you, sympathy, get well, retirement, Christmas, Valentine's and farewell. The relationships are partner or spouse, parent, friend, sibling, grandparent, son or daughter, coworker, boss or manager, teacher or mentor, neighbor, in-law and acquaintance.",
    },
    {
      q: 'Can I change the messages?',
      a: "Please do. Type their name if you like, then copy the message and make it your own. Add a memory, fill in any brackets and take out whatever doesn't sound like you.",
    },
  ],
  more: {
    heading: 'More Free Tools',
    links: [
      ['/greeting-generator', 'Greeting Generator', 'Starter greetings for any occasion'],
      ['/age-calculator', 'Age Calculator', 'Find exact age, zodiac, and fun facts'],
      ['/birthday-countdown', 'Birthday Countdown', 'Live countdown to any birthday'],
      ['/templates', 'Greeting Templates', '35+ curated templates for every occasion'],
    ],
  },
};

/**
 * The placement is appended with "&", which works because signupLink's result is expected to carry
 * a query string already. It goes in unescaped, so pass plain URL-safe words: 'footer-cta' adds
 * &utm_medium=footer-cta.
 */
export const signupUrl = (placement: string) =>
  `${signupLink('what-to-write')}&utm_medium=${placement}`;

/**
 * Calls signupUrl while the module loads, so it must stay below that function. Both labels share
 * the one destination in `to`.
 */
export const offer = {
  heading: 'Never Forget a Special Occasion',
  text: 'Save the dates that matter to you. Tivalune emails you before each one, with a message ready to send.',
  signup: { label: 'Sign up free', signedInLabel: 'Open dashboard →', to: signupUrl('footer-cta') },
};

/** `query` is the phrase that goes into the page's title. */
export const WHAT_TO_WRITE_OCCASIONS = [
  { id: 'birthday', label: 'Birthday', query: 'birthday card' },
  { id: 'anniversary', label: 'Anniversary', query: 'anniversary card' },
  { id: 'wedding', label: 'Wedding', query: 'wedding card' },
  { id: 'graduation', label: 'Graduation', query: 'graduation card' },
  { id: 'baby', label: 'New baby', query: 'baby shower card' },
  { id: 'thankyou', label: 'Thank you', query: 'thank you card' },
  { id: 'sympathy', label: 'Sympathy', query: 'sympathy card' },
  { id: 'getwell', label: 'Get well', query: 'get well card' },
  { id: 'retirement', label: 'Retirement', query: 'retirement card' },
  { id: 'christmas', label: 'Christmas', query: 'Christmas card' },
  { id: 'valentines', label: "Valentine's", query: "Valentine's card" },
  { id: 'farewell', label: 'Farewell', query: 'farewell card' },
];

/**
 * The FAQ answer about occasions and relationships spells out these twelve in the same order, so
 * add, remove or rename an entry in both places.
 */
const WHAT_TO_WRITE_RELATIONSHIPS = [
  { id: 'partner', label: 'Partner / spouse' },
  { id: 'parent', label: 'Parent' },
  { id: 'friend', label: 'Friend' },
  { id: 'sibling', label: 'Sibling' },
  { id: 'grandparent', label: 'Grandparent' },
  { id: 'child', label: 'Son / daughter' },
  { id: 'coworker', label: 'Coworker' },
  { id: 'boss', label: 'Boss / manager' },
  { id: 'teacher', label: 'Teacher / mentor' },
  { id: 'neighbor', label: 'Neighbor' },
  { id: 'inlaw', label: 'In-law' },
  { id: 'acquaintance', label: 'Acquaintance' },
];

/**
 * The only one of the three lists whose options carry a desc, so code that handles options from
 * any question must allow for it being absent.
 */
const WHAT_TO_WRITE_TONES = [
  { id: 'heartfelt', label: 'Heartfelt & sincere', desc: 'Warm, emotional, genuine' },
  { id: 'funny', label: 'Funny & playful', desc: 'Light, humorous, fun' },
  { id: 'professional', label: 'Professional', desc: 'Polished, appropriate, respectful' },
  { id: 'short', label: 'Short & sweet', desc: 'Brief but meaningful' },
  { id: 'poetic', label: 'Poetic & elegant', desc: 'Beautiful, literary, thoughtful' },
  { id: 'inspirational', label: 'Inspirational', desc: 'Uplifting, motivating, positive' },
];

/**
 * `as const` keeps each key as a literal type ('occasion', 'relationship' or 'tone') and makes the
 * array read-only. It doesn't reach into the option lists, which are declared elsewhere: their ids
 * are typed as plain strings, so the compiler won't catch a misspelled one. The lists must be
 * declared above this array, since it reads them as the module loads.
 */
export const WHAT_TO_WRITE_QUESTIONS = [
  {
    key: 'occasion',
    heading: "What's the occasion?",
    line: "Pick the event you're writing for",
    options: WHAT_TO_WRITE_OCCASIONS,
  },
  {
    key: 'relationship',
    heading: 'Who is it for?',
    line: 'Your relationship with the recipient',
    options: WHAT_TO_WRITE_RELATIONSHIPS,
  },
  {
    key: 'tone',
    heading: 'What vibe?',
    line: 'Pick the tone that feels right',
    options: WHAT_TO_WRITE_TONES,
  },
] as const;
