/*
 * Holds the wording about the reminder email itself: what arrives, an example, features, steps, a
 * comparison with a calendar, and questions. The choice of reminder days is put together once and
 * reused, so those sentences agree. Statements about other services come from competitorFacts.ts,
 * and one of them depends on whether a check has been recorded there. Everything is settled when
 * the module loads.
 */
import type { FaqEntry } from '../../components/head/schemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import { REMINDER_DAYS_PHRASE } from '../../utils/site/reminderPhrases.ts';
import { NO_AI_SERVICE } from '../../utils/site/serviceProviders.ts';
import {
  CALENDAR_COMPARISON_TEXT,
  COMPETITORS,
  FREE_EMAIL_SERVICES_ANSWER,
} from '../compare/competitorFacts.ts';

/**
 * Used in the facts, the feature cards, the steps and the FAQ. It follows "choose" or "pick" in
 * the middle of a sentence, so it has no capital and no full stop. It must stay above those
 * constants: they read it while the module loads, and a const read before its own line throws.
 */
const otherDays = `the day itself or ${REMINDER_DAYS_PHRASE}`;

/** In guide markup. */
export const REMINDER_EMAIL_FACTS = [
  "**What arrives:** an email with the person's name and the day in the subject, and a message already written. That's the AI draft you saved for the date, or else a template with their name. The email never writes a new draft.",
  `**When:** in the morning in your time zone, the day before by default. For each date, you can choose ${otherDays}, in any combination.`,
  '**What you do:** click "Review and send" to see the message and email it to them, if you\'ve saved their address. Or copy it into a text or your own email. Nothing is sent without your click.',
  '**Who gets it:** only you. They hear nothing from Tivalune until you click Send.',
];

/**
 * The values belong together but nothing links them. The name is typed again inside the message,
 * so change both. The date is fixed text, weekday included: May 9, 2027 is a Sunday, and another
 * date needs its weekday looked up.
 */
export const EXAMPLE_REMINDER = {
  name: 'Vozu',
  date: 'Sunday, May 9, 2027',
  message: 'Happy birthday, Vozu! Wishing you a wonderful day and a year with plenty to celebrate.',
};

/**
 * The Cards annotation checks the object here, so a missing or misspelled field is an error at
 * this constant and not where it is used. It also keeps kind as the literal 'cards' instead of a
 * general string.
 */
export const REMINDER_PAGE_FEATURES: Cards = {
  kind: 'cards',
  heading: 'What you get',
  intro: 'An email before each birthday, with the words ready.',
  items: [
    {
      emoji: '✉️',
      title: 'Email reminders',
      text: `One comes the day before each birthday. If you need more time for a card or a gift, choose ${otherDays}. There are no SMS reminders.`,
    },
    {
      emoji: '✍️',
      title: 'AI-written drafts',
      text: "When you're stuck on the wording, ask for a draft that fits the person and the tone you want.",
    },
    {
      emoji: '📇',
      title: 'Add dates your way',
      text: 'Type them in, paste a list, or import a contacts (.vcf), calendar (.ics) or CSV file. Imports are one-time, so add new dates as they come up.',
    },
    {
      emoji: '💬',
      title: 'The message is already written',
      text: "Each reminder has the AI draft you saved for that date, or else a template with the person's name. Change as much as you like.",
    },
    {
      emoji: '👆',
      title: 'Nothing sent without your click',
      text: 'You see exactly what will go out. Click Send and we email it, or copy it into a text or your own email.',
    },
    {
      emoji: '👥',
      title: 'Room for everyone',
      text: 'Keep family, friends, coworkers and clients in one list.',
    },
  ],
};

/**
 * The order is the order of use: an account, then dates, then reminder days, then the message. The
 * titles carry no numbers, so a step can be moved without renumbering, but the texts still have to
 * make sense in sequence.
 */
export const REMINDER_PAGE_STEPS = [
  { title: 'Create your free account', text: 'Sign up with your email address or with Google.' },
  {
    title: 'Add birthdays',
    text: 'Import a contacts (.vcf), calendar (.ics) or CSV file, paste a list or type them in. They repeat every year.',
  },
  {
    title: 'Choose your reminders',
    text: `The email comes the day before, unless you pick ${otherDays}.`,
  },
  {
    title: 'Review it, then send it',
    text: 'The email has a message already written. Change it if you like, then send it or copy it.',
  },
];

/**
 * Two sides of one shape, each with a heading, four points and a closing line on whom it suits;
 * keep them parallel when editing. The last calendar point depends on
 * COMPETITORS['google-calendar'].checkedOn. With a value there, the text says what the help pages
 * don't mention; without one, it falls back to a general sentence that makes no claim about those
 * pages.
 */
export const CALENDAR_OR_EMAIL = [
  {
    heading: 'Doing it yourself in a calendar',
    points: [
      "It's free and already on your phone.",
      "It can show your contacts' birthdays and take others as yearly events, with the calendar's own reminder times.",
      'Alerts come as phone or browser notifications, or by email if you set that up. They can be easy to miss on a busy day.',
      COMPETITORS['google-calendar'].checkedOn
        ? "It tells you the date. Its help pages don't mention help with the words."
        : 'It tells you the date and leaves the words to you.',
    ],
    fit: 'A good fit if you have a few dates and act on alerts right away.',
  },
  {
    heading: 'A birthday reminder email from Tivalune',
    points: [
      'It arrives in the morning and stays in your inbox until you deal with it.',
      'It comes with a message already written, ready to send or copy.',
      'You keep one list of people and dates. Start it from a contacts, calendar or CSV file, or paste a list.',
      "It's email only, plus notifications in the Mac app. There's no SMS and no phone app.",
    ],
    fit: 'A good fit if you want the words ready and a reminder that waits for you.',
  },
];

/**
 * Two answers are imported whole, so edit them in competitorFacts.ts. The answer on AI drafts ends
 * with a space and NO_AI_SERVICE; trim() removes that space if the constant is empty. The first
 * answer covers both forms of the button: "Review and send" with a saved address, "Copy the
 * message" without one.
 */
export const REMINDER_PAGE_FAQ: FaqEntry[] = [
  {
    q: 'What does the birthday reminder email say?',
    a: 'The subject says whose birthday it is and when. Inside are the date and a message: the AI draft you saved for it, or else a template with their name. Below that is one button, "Review and send", with a link to copy the message into a text instead. If you haven\'t saved their email address, the button reads "Copy the message".',
  },
  {
    q: 'When does the reminder email arrive?',
    a: `In the morning in your time zone, the day before by default. For each date, you can choose ${otherDays}, in any combination. It goes only to your account's email address.`,
  },
  { q: 'Are there other birthday reminder email services?', a: FREE_EMAIL_SERVICES_ANSWER },
  { q: 'How is Tivalune different from a calendar reminder?', a: CALENDAR_COMPARISON_TEXT },
  {
    q: 'Can I import birthdays from my phone contacts?',
    a: "Yes, from a file. Save your contacts as a vCard (.vcf) on your phone, on your computer or on the web, then import it on the Dates page. Tivalune doesn't connect to your phone or your Google account, so the file is a one-time copy. You can also import a CSV or calendar file, paste a list or add dates by hand.",
  },
  {
    q: 'Does Tivalune send birthday messages automatically?',
    a: 'No, only when you click Send. "Review and send" shows you exactly what will go out, and you either send it or copy it. Nothing goes to anyone on its own.',
  },
  {
    q: 'What makes the AI drafts useful?',
    a: `A draft starts from the person's name, the occasion, the style you choose and any notes you add. You can ask for a new one or edit it, so you decide on the wording before you send or share it. ${NO_AI_SERVICE}`.trim(),
  },
  {
    q: 'Can I get reminders by text message?',
    a: 'No, there are no SMS reminders. They come by email, and as Mac notifications in the Mac app.',
  },
  {
    q: 'Is my data private and secure?',
    a: "The hosted service stores your data with Google Firebase, encrypted at rest and in transit. We don't sell it, and we don't show ads. The Privacy Policy has the details.",
  },
];
