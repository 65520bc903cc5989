/*
 * Holds the wording for presenting the product as a reminder app: leads by sign-in state and
 * length, a comparison table, steps, longer sections, questions and links. The same promises recur
 * in several of these constants, namely an email the day before by default, no SMS, and nothing
 * sent without a click. If the product changes, they have to be changed together or the texts will
 * contradict each other. Shared phrases for the Mac app and the reminder days are filled in at
 * module load.
 */
import type { FaqEntry } from '../../components/head/schemas.ts';
import { MAC_MINIMUM, MAC_NOT_RELEASED } from '../../utils/site/macApp.ts';
import { REMINDER_DAYS_PHRASE } from '../../utils/site/reminderPhrases.ts';

/** Phones get the short version. */
export const REMINDER_APP_LEADS = {
  signedIn: {
    short: 'Open your dashboard to see your upcoming dates.',
    long: 'Open your dashboard to see your upcoming dates and the messages ready for them.',
  },
  signedOut: {
    short:
      'A birthday reminder app that emails you the day before each birthday, with the message already written.',
    long: 'Tivalune is a birthday reminder app for the web and the Mac. It emails you the day before each birthday you save, or on the days you choose, with a message already written. The Mac app can show a notification, too. Review the message, then send it from Tivalune or copy it into a text.',
  },
};

/**
 * Each row is a fixed triple: the feature, then Tivalune, then the typical app. The three are
 * strings, so swapping the last two still compiles and reverses the claim. Cells are text to show
 * and not flags: a tick, a warning sign with a word, or words alone. "Not available" is as truthy
 * in code as "✅", so don't test a cell to find out whether a feature exists.
 */
export const REMINDER_APP_COMPARISON: [feature: string, tivalune: string, typical: string][] = [
  ['Email reminder before each date', '✅', 'Varies'],
  ['Message already written in the reminder', '✅', 'Usually not'],
  ['Send it from the app, or copy it', '✅', 'Usually not'],
  ['Calendar or contacts file, CSV or pasted-list import', '✅', '⚠️ Varies'],
  ['SMS reminders', 'Not available', 'Some apps'],
];

/**
 * The number is typed into each title, so moving or inserting a step means renumbering by hand,
 * and a numbered list around them would show the number twice. In the second step,
 * REMINDER_DAYS_PHRASE comes after "the day itself or" and must read as the end of that choice.
 */
export const REMINDER_APP_STEPS = [
  {
    title: '1. Save the dates that matter',
    text: "Add a parent's birthday, your anniversary or a friend's big day by hand. Or import a contacts, calendar or CSV file, or paste a list.",
  },
  {
    title: '2. Get an email before each one',
    text: `It comes the day before, unless you choose the day itself or ${REMINDER_DAYS_PHRASE}. The Mac app adds a notification. There's no SMS.`,
  },
  {
    title: '3. Review the message, then send it',
    text: "It's the AI draft you saved for that date, or else a template with their name. Send it from Tivalune or copy it. Nothing goes out without your click.",
  },
];

/** Sections of running text, in guide markup. */
export const REMINDER_APP_TEXTS = {
  'Where it runs': `In any web browser, and as an [app for Mac](/download/) (${MAC_MINIMUM}) that also shows Mac notifications on your reminder days. ${MAC_NOT_RELEASED} Browser and app use the same account.`,
  "What it doesn't do":
    "There are no SMS reminders, and there's no iPhone, Android or Windows app. It doesn't sync with the contacts on your phone or in your Google account: an import is a one-time copy. And it never sends a message without your click.",
  'Tivalune, a calendar alert, or do it yourself?': `**A calendar alert** is free and already on your phone. Your calendar can show the birthdays in your contacts, and you can add others as yearly events with an alert. It gives you the date and leaves the words to you.

**A do-it-yourself setup** is a spreadsheet with an automation that emails you before each date. It works the way you want, but you have to maintain it, and you write each message yourself.

**Tivalune** keeps one list of people and dates, and emails you before each date with a message already written. [See what the reminder email looks like](/birthday-reminder).`,
  'Who is Tivalune for?': `Anyone who has missed a birthday they cared about and doesn't want to do it again. It works for coworkers' birthdays and work anniversaries, too.

👨‍👩‍👧 Your parents, siblings and the rest of the family

💕 Your partner's birthday and your anniversary

💼 Coworkers' birthdays and work anniversaries

Missed one already? [Here's what to say now](/templates/forgot-birthday), with examples for a [parent](/templates/forgot-parents-birthday) and a [partner](/templates/forgot-partners-birthday).`,
};

/**
 * These answers are written out in full, without imported phrases, so a change to the shared
 * constants doesn't reach them. They also contain no guide markup, unlike REMINDER_APP_TEXTS. The
 * last answer states the order for choosing a message: the draft saved for the date comes first,
 * and a template with the name is used when there is none. A date without a saved draft therefore
 * still gets a message.
 */
export const REMINDER_APP_FAQ: FaqEntry[] = [
  {
    q: 'How do I choose a birthday reminder app?',
    a: "Pick one that reminds you early enough to act, in a place you'll really look. If that's your inbox, Tivalune emails you the day before with a message ready. It runs in any browser and as a Mac app. It doesn't send SMS reminders.",
  },
  {
    q: 'Does Tivalune work like a birthday alarm?',
    a: "Its alert is an email on the reminder days you choose, the day before by default. The Mac app can also show a Mac notification. It doesn't ring like an alarm clock, and there's no phone app.",
  },
  {
    q: 'Can I import the birthdays I already have?',
    a: "Yes. Import a contacts (.vcf), calendar (.ics) or CSV file, or paste a list. Each import is a one-time copy, so later changes in your contacts or calendar don't carry over.",
  },
  {
    q: 'Can a birthday reminder app write the messages for me?',
    a: "Every Tivalune reminder has a message: the AI draft you saved for that date, or else a template with the person's name. Drafts are written in the app once you've turned them on, including when you save a new date on the Dates page. The reminder email carries the saved draft and never writes a new one. Nothing is sent until you click Send.",
  },
];

/**
 * "as const" keeps each entry a readonly pair with its exact strings. Without it, the entries
 * would widen to string[] and lose their fixed length of two. The price is that the list can't be
 * passed where a mutable array of pairs is expected, such as the links of a LinkGroup.
 */
export const REMINDER_APP_MORE_LINKS = [
  ['/birthday-quotes', 'Birthday Quotes'],
  ['/greeting-generator', 'Greeting Generator'],
  ['/what-to-write', 'What to Write in a Card'],
  ['/age-calculator', 'Age Calculator'],
  ['/birthday-countdown', 'Birthday Countdown'],
  ['/friendship-messages', 'Friendship Messages'],
  ['/congratulations-messages', 'Congratulations Messages'],
  ['/messages', 'All Message Pages'],
] as const;
