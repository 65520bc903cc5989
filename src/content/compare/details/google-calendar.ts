/*
 * Gives the text of a page that is a guide first and a comparison second: howTo holds the steps,
 * the limits and the way to move dates, and points, verdict and faqs make the comparison. The one
 * input that changes the wording is checkedOn, read from COMPETITORS when the module loads. It
 * picks one of two versions of the note in howTo.checked, and formatDateKey writes the date into
 * the first. The rest is constant text.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import type { ComparisonDetail, ComparisonSummary } from '../comparison.ts';
import { COMPETITORS } from '../competitorFacts.ts';

/**
 * COMPETITORS must have an entry under this key, because destructuring undefined throws and the
 * module wouldn't load. The date inside the entry may be empty, and the note in howTo.checked
 * copes with that.
 */
const { checkedOn } = COMPETITORS['google-calendar'];

/**
 * Notifications are tied here to birthdays added in the phone app, and the fourth step likewise
 * speaks of a birthday you added, so keep the two consistent.
 */
export const summary: ComparisonSummary = {
  tagline: 'A birthday list with messages ready vs a calendar for everything',
  them: 'Google Calendar shows the birthdays saved in Google Contacts next to your other events. You can also add birthdays in its phone app, which then notifies you.',
};

/**
 * The note in checked names a comparison date only when there is one. Without it, the text points
 * to the help pages and claims nothing about when the steps were compared. The order of the steps
 * matters: a birthday has to be in the contacts before the Birthdays calendar can show it, and the
 * third step covers people who aren't there. metaDesc promises four steps, so adding or dropping
 * one means changing that too. moveDates and the second answer both describe the .ics export and
 * have to agree.
 */
export default {
  eyebrow: 'How-to and comparison',
  metaTitle: 'How to Set Up Birthday Reminders in Google Calendar',
  h1: 'How to Set Up Birthday Reminders in Google Calendar',
  metaDesc:
    'Four steps to see birthdays in Google Calendar and get notified, what it leaves to you, and how it compares with Tivalune.',
  heroSubtitle:
    "If you already use Google Calendar, it can show birthdays and notify you, and setting that up takes a few minutes. The steps come first. After them you'll see where Tivalune differs: it emails you with a message ready.",
  howTo: {
    checked: checkedOn
      ? `These steps follow Google's own help pages, compared on ${formatDateKey(checkedOn, 'monthDayYear')}. Menus change, so yours may look a little different.`
      : "Menus change, so yours may look a little different. Google's own help pages have the current steps.",
    steps: [
      {
        title: 'Put the birthdays in your contacts',
        text: 'Open Google Contacts, edit a person and fill in their birthday. The year is optional.',
      },
      {
        title: 'Show the Birthdays calendar',
        text: 'In Google Calendar, open the list of your calendars and make sure Birthdays is checked.',
      },
      {
        title: "Add someone who isn't in your contacts",
        text: 'In the phone app, tap the plus button and choose Birthday. On the web, you can create an all-day event that repeats annually.',
      },
      {
        title: 'Choose the reminders',
        text: 'Open a birthday you added and edit its notifications. Keep one a week ahead if you need time for a card or a gift.',
      },
    ],
    wontDo: [
      "It won't write the message for you.",
      "It won't send a greeting.",
      "It won't know a birthday that you haven't saved somewhere.",
      "It won't keep a record of what you sent last year.",
    ],
    moveDates:
      "In Google Calendar on the web, open Settings, then Import & export, and choose Export. Unzip the download and import one of its .ics files on Tivalune's Dates page. If a birthday isn't in the file, use the paste-a-list form on the People page: one person per line, with the name, a comma, then the date.",
  },
  points: [
    'Birthdays from Google Contacts, shown beside your other events.',
    'Notifications on your phone, and emails for events you create.',
    'Events that repeat every year, for anniversaries and other dates.',
    'Apps for Android and iPhone, and a website.',
  ],
  verdict:
    'Choose Google Calendar if you check it every day and a notification is all you need. Choose Tivalune if you tend to see the alert and then put off writing, because its email already holds the message.',
  faqs: [
    {
      q: 'How is Tivalune different from Google Calendar?',
      a: 'Google Calendar tells you that a birthday is coming, among your other events. Tivalune only deals with the people you care about, and each reminder email has a message ready to send.',
    },
    {
      q: 'Can I move my dates from Google Calendar into Tivalune?',
      a: 'Yes, as a one-time copy. Export your calendar as an .ics file, or your Google Contacts as a .vcf file, and import it.',
    },
    {
      q: 'Can I use both?',
      a: "Yes. Tivalune can export your dates as a calendar file, so you can see them in Google Calendar as well. Later changes aren't synced.",
    },
  ],
} satisfies ComparisonDetail;
