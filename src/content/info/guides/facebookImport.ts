/*
 * Builds a guide page on moving birthdays out of Facebook, with structured data that mirrors what
 * the page shows. The steps and the questions are each written once and used twice, in a visible
 * block and in a schema, so an edit reaches both. Statements about Facebook itself come from
 * shared facts, which keeps them the same wherever those facts are used.
 */
import { faqSchema, schema } from '../../../components/head/schemas.ts';
import { FACEBOOK_BIRTHDAY_FACTS } from '../../compare/competitorFacts.ts';
import { type InfoContent, type Step, signUp } from '../page.ts';

/**
 * These are pieces of text with different shapes. findSteps, notifications and exportNote are
 * placed as full sentences, while listShows has to read well in mid-sentence, as in "Facebook
 * shows ... there."
 */
const { findSteps, listShows, notifications, exportNote } = FACEBOOK_BIRTHDAY_FACTS;
/**
 * Used for the page title, the hero and the name of the HowTo schema.
 */
const title = 'How to Remember Birthdays Without Facebook';

/**
 * Array order is the order of the guide and sets the numbering in the schema. A tip reaches only
 * the visible steps, since the schema copies just title and text, so anything a reader must do
 * belongs in text. The reminder choices in the last step (3, 7 or 14 days) are typed out here and
 * need a manual edit if the choices change.
 */
const IMPORT_GUIDE_STEPS: Step[] = [
  {
    title: 'Open your Birthdays list on Facebook',
    text: `${findSteps} Facebook shows ${listShows} there.`,
    tip: 'Each friend chooses who can see their birthday, so some friends may be missing from the list.',
  },
  {
    title: 'Pick the birthdays you want to remember',
    text: "Write down the names and dates of the people you don't want to miss, such as family, close friends and coworkers.",
  },
  {
    title: 'Move them somewhere you control',
    text: 'Put each one in your phone\'s calendar as a yearly event with an alert, or add them to Tivalune. On the People page, use the "Add a person" form. For several at once, choose "More options", open "Paste a list of people" and put one person per line: the name, a comma, then the date as YYYY-MM-DD.',
    tip: 'Facebook may not show the year. The reminder needs only the day and month, but Tivalune shows an age from the year you enter, so check the year where you can.',
  },
  {
    title: 'Fill the gaps',
    text: "Some of the birthdays that matter most may never have been on Facebook: parents, grandparents, a partner's family. Ask a sibling or a parent for the family list.",
    tip: 'Birthdays already saved in your phone\'s contacts can come into Tivalune in one go. Save your contacts as a vCard (.vcf) file, then choose "Import from calendar or contacts" on the Dates page.',
  },
  {
    title: 'Choose when to be reminded, and keep it up',
    text: 'By default, Tivalune emails you the day before each birthday, with a message already written. You can also pick the day itself, or 3, 7 or 14 days before. When you hear of a new birthday, add it that same day.',
  },
];

/**
 * The export answer refers to "the steps above", so the questions block has to stay below the
 * steps block on the page.
 */
const IMPORT_GUIDE_FAQS = [
  {
    q: "Where do I find my friends' birthdays on Facebook?",
    a: `${findSteps} The list shows ${listShows}.`,
  },
  {
    q: "Does Facebook tell me about every friend's birthday?",
    a: `No. ${notifications} Save the birthdays that matter in Tivalune, and you get an email before each one.`,
  },
  {
    q: 'Can I export Facebook birthdays to a calendar?',
    a: `${exportNote} The steps above copy the ones that matter from your Birthdays list.`,
  },
  {
    q: 'Can Tivalune import birthdays straight from Facebook?',
    a: "No. Tivalune doesn't connect to your Facebook account. You can add people by hand, paste a list, or import a CSV file, a calendar (.ics) file or a contacts (.vcf) file.",
  },
];

const IMPORT_GUIDE_RELATED_LINKS = [
  { to: '/blog/how-to-never-forget-a-birthday-again', label: 'How to never forget a birthday' },
  { to: '/compare/facebook', label: 'Tivalune vs Facebook birthdays' },
  { to: '/birthday-reminder', label: 'Birthday reminder emails' },
  { to: '/birthday-reminder-app', label: 'Birthday reminder app' },
  { to: '/holiday-calendar', label: 'Holiday calendar' },
  { to: '/birthday-reminder-app', label: 'Never forget birthdays' },
  { to: '/birthday-wishes', label: 'Birthday wishes' },
  { to: '/free-tools', label: 'Free tools' },
];

/**
 * A bare object that becomes a finished schema when the page head passes it through schema(). Each
 * step's title is renamed to name, and position counts from 1: index 0 gives position 1, and the
 * fifth step, index 4, gives 5. Adding or moving a step renumbers the rest without further edits.
 */
const howTo = {
  '@type': 'HowTo',
  name: title,
  description:
    "Find your friends' birthdays on Facebook, move the ones that matter somewhere you control, and fill the gaps.",
  step: IMPORT_GUIDE_STEPS.map(({ title: name, text }, index) => ({
    '@type': 'HowToStep',
    name,
    text,
    position: index + 1,
  })),
};

/**
 * map(schema) also passes the index and the array to schema, so giving that function a second
 * parameter would change the result here. In the offer, signedIn follows the spread so that it
 * replaces any value signUp() returns, which sends people who are logged in to their own list. The
 * browse and back actions likewise carry a separate destination for signed-in readers.
 */
export const facebookImport: InfoContent = {
  head: {
    title,
    description:
      'Facebook shows the birthdays your friends choose to share with you. Find the ones you have there, move them somewhere you control, and fill the gaps.',
    path: '/import-facebook-birthdays',
    schemas: [howTo, faqSchema(IMPORT_GUIDE_FAQS)].map(schema),
  },
  hero: {
    emoji: '📖',
    title,
    lead: 'Facebook shows only the birthdays your friends choose to share, and only for people who are on it. This guide moves the ones that matter somewhere you control, whatever tool you use.',
  },
  blocks: [
    { kind: 'steps', steps: IMPORT_GUIDE_STEPS, numbers: 'plain' },
    {
      kind: 'offer',
      heading: 'Keep the birthdays that matter in one place',
      text: 'Tivalune emails you before each birthday you save, with a message already written.',
      actions: [
        { ...signUp(), signedIn: { to: '/contacts', label: 'Go to People →' } },
        {
          to: '/birthday-wishes',
          label: 'Browse birthday templates',
          signedIn: { to: '/templates', label: 'Browse templates' },
        },
      ],
    },
    { kind: 'questions', faqs: IMPORT_GUIDE_FAQS, open: 'always' },
    {
      kind: 'actions',
      actions: [
        {
          to: '/',
          label: '← Back to Tivalune',
          look: 'link',
          signedIn: { to: '/home', label: '← Back to Tivalune' },
        },
      ],
    },
    { kind: 'links', heading: 'Related birthday tools', links: IMPORT_GUIDE_RELATED_LINKS },
  ],
};
