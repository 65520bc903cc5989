/*
 * Provides the text around the birthday countdown: head tags and FAQ in the tool object, then
 * three cards that lead from the countdown to saved reminders, and a list of fun facts. It holds
 * no timer logic. The name and description at the top are shared by the visible page and its
 * structured data, which keeps the two in step.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { ORGANIZATION_SCHEMA } from '../../components/head/schemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';

const path = '/birthday-countdown';
/**
 * Serves as heading, breadcrumb label, schema name and start of the head title, so a change shows
 * in all four.
 */
const name = 'Birthday Countdown Timer';
/**
 * The schema takes this as it is, while the head adds a slogan after it, so it needs its closing
 * full stop.
 */
const description =
  'Free birthday countdown timer. Enter any birthday and see a live countdown with days, hours, minutes, and seconds until the big day.';

/**
 * The FAQ states that the count ends at midnight in the device's time zone and that a shared link
 * carries neither name nor date. Both answers have to follow any change to the countdown.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name}: Days Until Birthday`,
    description: `${description} Never miss a birthday again!`,
    schemas: [webAppSchema({ name, path, description, creator: ORGANIZATION_SCHEMA })],
  },
  crumbs: [{ label: name, to: path }],
  title: name,
  lead: 'Enter a birthday and watch the days, hours, minutes and seconds tick down in real time.',
  faqHeading: 'Birthday countdown FAQ',
  faq: [
    {
      q: 'How does the birthday countdown work?',
      a: "It finds the next time that birthday comes around and counts down to midnight at the start of the day, in your device's time zone.",
    },
    {
      q: "Can I set a reminder so I don't forget?",
      a: 'Yes. Save the birthday in a free Tivalune account and you get an email the day before, with a message ready to send.',
    },
    {
      q: 'Can I use it for dates other than birthdays?',
      a: 'It works for any date that comes back every year, such as an anniversary. For a one-time date like a trip, use the days until calculator.',
    },
    { q: 'Is the countdown free?', a: "Yes, and you don't need an account to use it." },
    {
      q: 'Can I share my countdown?',
      a: "You can send a screenshot or a link to this page. The link doesn't include the name or the date, so whoever opens it enters those again.",
    },
  ],
};

/**
 * The cards follow the order a user would take: save, be reminded, send. The reminder card gives
 * the day before as the default, which the FAQ also mentions.
 */
export const steps: Cards = {
  kind: 'cards',
  heading: 'More than a countdown: never miss a birthday',
  items: [
    {
      emoji: '📅',
      title: 'Save the date',
      text: 'Add birthdays to Tivalune one by one, or import them from a contacts (.vcf) or calendar (.ics) file.',
    },
    {
      emoji: '🔔',
      title: 'Get a reminder',
      text: 'Tivalune emails you before each birthday, the day before by default. SMS reminders are not offered.',
    },
    {
      emoji: '💌',
      title: 'Send a message',
      text: 'Start from a free template, make it your own, and review it before you send it.',
    },
  ],
};

/**
 * The figure of 23 people comes from multiplying the chances that each new person misses all
 * earlier birthdays, 364/365 × 363/365 and so on down to 343/365. That leaves about 49% for no
 * match, so about 51% for at least one.
 */
export const BIRTHDAY_FUN_FACTS = [
  {
    emoji: '🎂',
    fact: "The birthday cake as we know it is often traced to children's parties in Germany, called Kinderfeste.",
  },
  {
    emoji: '🎈',
    fact: 'The birthday song shares its tune with an older classroom song, "Good Morning to All."',
  },
  {
    emoji: '🕯️',
    fact: 'Some families put one extra candle on the cake, "to grow on."',
  },
  {
    emoji: '🎁',
    fact: 'The record for the most lit candles on one cake runs to tens of thousands.',
  },
  {
    emoji: '🥳',
    fact: "In a group of just 23 people, it's more likely than not that two share a birthday.",
  },
  {
    emoji: '🌟',
    fact: 'In China, many people eat long noodles on their birthday as a wish for a long life.',
  },
  {
    emoji: '🎊',
    fact: 'The British monarch has an official birthday in June, whatever their real date of birth.',
  },
];
