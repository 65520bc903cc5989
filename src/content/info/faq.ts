/*
 * Builds the help questions and answers, grouped into titled sections, and also exports them as
 * one flat list. Small helpers first turn shared option lists into readable phrases, and the
 * answers then insert those phrases along with counts and facts from other modules. Availability
 * flags choose between wordings, so the same question can get a different answer depending on
 * configuration. It is all evaluated once at load, from top to bottom, so each helper has to stand
 * above the sections that use it.
 */
import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { OCCASION_OPTIONS } from '#rules/occasionOptions.ts';
import type { FaqEntry } from '../../components/head/schemas.ts';
import { settings } from '../../config/settings.ts';
import { MAC_NOT_RELEASED, MAC_REMINDER_TIME, MAC_REQUIREMENTS } from '../../utils/site/macApp.ts';
import { REMINDER_CHOICES_TEXT } from '../../utils/site/reminderPhrases.ts';
import { NO_AI_SERVICE, SERVICE_PROVIDERS } from '../../utils/site/serviceProviders.ts';
import { SLACK_AVAILABLE } from '../../utils/site/slack.ts';
import {
  CALENDAR_APPS_TEXT,
  CALENDAR_COMPARISON_TEXT,
  CONTACT_EXPORT_STEPS,
  CONTACT_EXPORT_STEPS_TEXT,
} from '../compare/competitorFacts.ts';
import { TEMPLATE_COUNT } from '../templates/templateStats.ts';

/**
 * The link sits beside the answer instead of inside it, so the answer stays plain text. Because
 * the link is optional and the rest is FaqEntry, these entries can be used wherever a FaqEntry is
 * accepted.
 */
export type HelpEntry = FaqEntry & { link?: { to: string; label: string } };
type FaqSection = { title: string; faqs: HelpEntry[] };

/**
 * Joins the style labels into a phrase for the middle of a sentence: labels Warm, Funny and Short
 * would give "warm, funny, and short". The locale is fixed so that the wording doesn't depend on
 * the machine's language. Every label is lowercased without exception, so a style named after a
 * proper noun would lose its capital.
 */
const STYLE_LIST_TEXT = new Intl.ListFormat('en-US').format(
  GREETING_STYLES.map(({ label }) => label.toLowerCase()),
);

/**
 * Occasion labels that keep their capitals in running text. The comparison is with the whole label
 * and is case-sensitive, so an entry must be spelled exactly as in OCCASION_OPTIONS. A longer
 * label that merely contains one of these names, such as "Christmas Eve", is not matched.
 */
const properNames = ['Christmas', 'New Year', "Valentine's Day"];
/**
 * Lowercases a label unless it is listed above: "Thank You" becomes "thank you", while "New Year"
 * is returned unchanged.
 */
const faqOccasionName = (label: string) =>
  properNames.includes(label) ? label : label.toLowerCase();
/**
 * The answer about occasions takes both its count and its names from this array, so the two can't
 * disagree when an option is added. A new option that is a proper name also needs an entry in
 * properNames.
 */
const occasions = OCCASION_OPTIONS.map(({ label }) => faqOccasionName(label));

/**
 * Looked up by the exact app name. If no entry matches, the value is undefined, and the Google
 * answer would print the word "undefined", so keep this name in step with CONTACT_EXPORT_STEPS.
 * The steps need their own closing punctuation, because the answer goes straight on with a new
 * sentence, "Then open Dates...".
 */
const googleSteps = CONTACT_EXPORT_STEPS.find(({ app }) => app === 'Google Contacts')?.steps;
/**
 * A sentence fragment shared by the contacts, Google and calendar answers. It starts in lower case
 * and has no full stop because each answer puts its own lead-in before it, such as "Once you have
 * it,", and its own period after it.
 */
const importOnDates =
  'open Dates and choose "Import from calendar or contacts" (on a phone, tap "Import and export" first)';

/**
 * Answers quote button and menu names word for word, so renaming a control in the app means
 * editing them here. NO_AI_SERVICE serves as both text and switch: when it isn't empty, it is
 * added to the AI writer answer and replaces the "written fresh" wording in the answer on repeated
 * drafts. When it is empty, trim() removes the space left at the end of the AI writer answer. The
 * Slack question stays in the list when SLACK_AVAILABLE is false; its answer changes to "No", and
 * the channel phrase drops out of the answer before it.
 */
export const FAQ_SECTIONS: FaqSection[] = [
  {
    title: 'Getting started',
    faqs: [
      {
        q: 'What does Tivalune do?',
        a: 'It emails you before the birthdays, anniversaries and other dates you save, with a message ready. You read the message, change what you like, then send it or copy it. Nothing goes to anyone until you click Send.',
      },
      {
        q: 'I forgot a birthday. What should I say?',
        a: "Write today. Say plainly that you missed it, apologize once, and spend the rest of the message on them. Then save the date, so you're reminded next year.",
        link: { to: '/templates/forgot-birthday', label: 'What to say when you forgot a birthday' },
      },
      {
        q: 'How do I create an account?',
        a: 'Choose "Sign up free", then enter your email address and a password, or choose "Continue with Google".',
      },
      {
        q: 'How do I reset my password?',
        a: 'On the log-in screen, choose "Forgot your password?" and enter your email address. We email you a link for choosing a new one. Check your spam folder if it doesn\'t arrive.',
      },
      {
        q: 'What waits until I verify my email address?',
        a: 'Reminders, and sending messages by email from Tivalune. You can save people and dates right away. Open the link in "Verify your Tivalune email", or choose "Resend link" on your dashboard if you can\'t find it.',
      },
      {
        q: 'Is Tivalune a website or an app?',
        a: "Both. It works in any web browser, on a phone or a computer, and there's an app for Mac. They use the same account and the same dates. There's no phone app or Windows app.",
      },
      {
        q: 'What does the Mac app need, and how do I update it?',
        a: `It needs ${MAC_REQUIREMENTS}. When there's a newer version, the app shows a notice that leads to our download page. ${MAC_NOT_RELEASED}`,
        link: { to: '/download/', label: 'Download for Mac' },
      },
      {
        q: 'Do I need an internet connection?',
        a: "Yes, to log in, save changes and send messages, because your dates are kept in your account. Reminder emails go out whether or not you're online, and the Mac app still shows your saved dates when you're offline.",
      },
    ],
  },
  {
    title: 'Dates and people',
    faqs: [
      {
        q: 'How do I add people and dates?',
        a: 'Open People and fill in the form; if it\'s closed, choose "Add a person" first. Or open Dates and choose "Add a date". To add many at once, choose "More options" on People, then "Import CSV" or "Paste a list of people".',
      },
      {
        q: 'Can I import birthdays from my contacts?',
        a: `Yes. Save your contacts as a vCard (.vcf) file, then ${importOnDates}. Here's how to save the file. ${CONTACT_EXPORT_STEPS_TEXT}`,
      },
      {
        q: 'Can I import birthdays from Google?',
        a: `Yes, as a file. ${googleSteps} Then ${importOnDates}. It's a one-time copy, so later changes in Google don't carry over.`,
      },
      {
        q: 'Can I import a calendar?',
        a: `Yes. ${CALENDAR_APPS_TEXT} can all save a calendar (.ics) file. Once you have it, ${importOnDates}. You see the dates that were found before any are added.`,
      },
      {
        q: 'What kinds of dates can I save?',
        a: 'Birthdays, wedding anniversaries, work anniversaries, graduations, holidays, or any date you name yourself. A date can repeat every year, repeat on another schedule, or happen just once.',
        link: { to: '/anniversary-reminder', label: 'How to never forget an anniversary' },
      },
    ],
  },
  {
    title: 'AI drafts',
    faqs: [
      {
        q: 'How does the AI writer work?',
        a: `Open People, choose a person and then "Write a greeting". Pick the occasion and a style, add any details, and choose "Write an AI draft". There are ${GREETING_STYLES.length} styles (${STYLE_LIST_TEXT}) and ${GREETING_LANGUAGES.length} languages. Tivalune asks for your permission before the first draft. ${NO_AI_SERVICE}`.trim(),
      },
      {
        q: 'Can I edit a draft?',
        a: 'Yes, every word: on the reminder page before you send it, or wherever you paste it. A draft can get things wrong, so read it before you send it and add something only you would say.',
      },
      {
        q: 'Which occasions can it write for?',
        a: `There are ${occasions.length} occasions: ${occasions.join(', ')}. For anything else, choose "Custom..." and type your own.`,
      },
      {
        q: 'Will I get the same draft twice?',
        a: NO_AI_SERVICE
          ? `${NO_AI_SERVICE} Tivalune picks one that you don't have yet, as long as there is one.`
          : 'Each draft is written fresh from the details you give, so asking again gets you a new one. The more you tell it, the more personal it gets.',
      },
    ],
  },
  {
    title: 'Reminders & notifications',
    faqs: [
      {
        q: 'How do reminders work?',
        a: `Tivalune emails you in the morning, in your time zone, the day before each date. To choose other days, open Dates, then the "…" menu beside the date, then "Reminders". You can pick more than one: ${REMINDER_CHOICES_TEXT}.`,
      },
      {
        q: 'Where can I get reminders?',
        a: `By email, ${SLACK_AVAILABLE ? 'in one Slack channel, ' : ''}and as Mac notifications in the Mac app, which come at ${MAC_REMINDER_TIME} on your reminder days and on the day itself, while the app is running. Tivalune doesn't send reminders as browser push notifications or text messages.`,
      },
      {
        q: 'Can I get reminders in Slack?',
        a: SLACK_AVAILABLE
          ? 'Yes. Open Account, then Notifications, choose "Connect Slack" and pick a channel. Each post says whose birthday or work anniversary it is, and when. Of any other date it says only that one is coming. Your message is never posted.'
          : 'No. Your reminders come by email.',
      },
      {
        q: 'Is there a monthly summary?',
        a: 'No. Each date gets its own reminder. To see a whole month at once, open Dates and choose "Month".',
      },
      {
        q: 'How do I unsubscribe or turn off reminder emails?',
        a: 'Open Account, then Notifications, or use the "Notification settings" link at the bottom of a reminder. Turn off "Email reminders" and choose "Save notification settings". The choices under "Other emails" are separate and never change your reminders.',
      },
    ],
  },
  {
    title: 'Privacy & security',
    faqs: [
      {
        q: 'Where is my data stored, and who is it shared with?',
        a: `The hosted service stores it with ${SERVICE_PROVIDERS.backend.name}. We share it only with the providers that help run Tivalune, such as the one that delivers our email. Nothing goes to the AI service or to Slack unless you turn them on.`,
        link: { to: '/subprocessors', label: 'See our service providers' },
      },
      {
        q: 'Do you sell my personal information?',
        a: "No. We don't sell it, we don't share it for advertising, and we don't show ads.",
        link: { to: '/privacy', label: 'Read the Privacy Policy' },
      },
      {
        q: 'Can I export my data?',
        a: 'Yes. On Dates, choose "Export to a calendar" to download your dates as a calendar, CSV or JSON file (on a phone, tap "Import and export" first). On People, choose "More options", then "Export CSV".',
      },
      {
        q: 'How do I delete my account?',
        a: 'Open Account, then Profile, and choose "Delete account" at the bottom. This removes your people, dates, reminders and messages right away, and it can\'t be undone. The Privacy Policy lists the few records that are kept.',
      },
      {
        q: 'How do I reach support?',
        a: `Email ${settings.supportEmail} or use the contact form. We reply by email.`,
        link: { to: '/contact', label: 'Contact support' },
      },
    ],
  },
  {
    title: 'Templates & content',
    faqs: [
      {
        q: 'What are message templates?',
        a: `They're ready-made messages that you can copy and make your own. There are ${TEMPLATE_COUNT} collections, sorted by occasion and by who you're writing to.`,
      },
      {
        q: 'Can I use templates without an account?',
        a: `Yes. All ${TEMPLATE_COUNT} collections are free to read and copy. You need an account only to save dates, get reminders and send from Tivalune.`,
      },
      { q: 'How is Tivalune different from a calendar app?', a: CALENDAR_COMPARISON_TEXT },
    ],
  },
];

/**
 * Removes the section level but keeps the order, for uses that need no headings. The six sections
 * hold 8, 5, 4, 5, 5 and 3 entries, which makes 30, and the first template question lands at index
 * 27. The entries are the same objects as in FAQ_SECTIONS, not copies, so a change to one shows in
 * both.
 */
export const ALL_FAQ_ENTRIES = FAQ_SECTIONS.flatMap(({ faqs }) => faqs);
