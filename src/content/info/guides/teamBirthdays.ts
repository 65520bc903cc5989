/*
 * Builds the page about keeping coworkers' birthdays and work anniversaries, as one content object
 * put together when the module loads. The title, description, path and question list are constants
 * because the head, the structured data and the visible page draw on the same values.
 * SLACK_AVAILABLE picks between two wordings in two places, an answer and the passage on what
 * Tivalune doesn't do, so the page says the same about Slack in both.
 */
import { SLACK_AVAILABLE } from '../../../utils/site/slack.ts';
import { type InfoContent, pageWithFaqSchema, signUp } from '../page.ts';

/**
 * Used for the head and the structured data. The work anniversary page links here with the path
 * typed out, so renaming it means changing those links too.
 */
const path = '/employee-birthday-tracker';
/**
 * Holds no site name. The head gets it as it stands, while the structured data adds " | Tivalune"
 * to it, so putting the name in here would double it there.
 */
const EMPLOYEE_TITLE = 'Employee Birthday Tracker for a Small Team';
const description =
  "For the manager of a small team: keep coworkers' birthdays and work anniversaries in your own list, get an email before each, and write something human.";
/**
 * Step 1 tells readers to replace the three examples and says the file imports without changes.
 * The file has to keep three sample rows and columns that the importer accepts.
 */
const TEAM_TEMPLATE_CSV = '/files/team-dates-template.csv';

/**
 * The same array goes to pageWithFaqSchema and to the questions block, so the structured data
 * can't drift from the questions on the page. The Slack answer is chosen once, at load.
 */
const TEAM_FAQS = [
  {
    q: 'What is an employee birthday tracker?',
    a: "It's a list of your coworkers' dates with a reminder before each one. A spreadsheet can hold the list. Tivalune adds the reminder email and a message to start from.",
  },
  {
    q: 'Can the whole team share one list?',
    a: 'No. An account belongs to one person. A teammate who wants reminders too keeps a list of their own.',
  },
  {
    q: 'Can a small team use Tivalune?',
    a: 'Yes, with one person keeping the list and getting the reminders.',
  },
  {
    q: 'Do the people I add get emails?',
    a: 'No. Reminders go to you. A teammate gets a message only when you send one.',
  },
  {
    q: 'Does Tivalune post in Slack or another team chat?',
    a: SLACK_AVAILABLE
      ? "In Slack, yes: a short reminder in one channel you choose, with whose date it is, the occasion and the day, and never your message. It doesn't post in any other team chat. Reminders also come by email and, in the Mac app, as Mac notifications."
      : 'No. Reminders come by email and, in the Mac app, as Mac notifications.',
  },
];

/**
 * The step titles carry their own "1.", "2." and "3.", and the block sets no numbers option, so a
 * step that is moved or added has to be renumbered by hand.
 */
export const teamBirthdays: InfoContent = {
  head: { title: EMPLOYEE_TITLE, description, path },
  bodySchema: pageWithFaqSchema(
    { name: `${EMPLOYEE_TITLE} | Tivalune`, description, path },
    TEAM_FAQS,
  ),
  hero: {
    emoji: '🎂',
    crumb: 'Coworker birthdays and work anniversaries',
    eyebrow: 'For the manager of a small team',
    title: 'Coworker Birthdays and Work Anniversaries, Remembered',
    lead: "Keep your teammates' dates in a list in your own account, get an email before each one, and send a note in your own words. Tivalune reminds you. It doesn't message people for you.",
    action: signUp({ source: 'employee_birthday_tracker', signedInLabel: 'Open your dashboard' }),
  },
  blocks: [
    {
      kind: 'steps',
      steps: [
        {
          title: '1. Keep a list',
          text: `Each row holds a name, a date, and whether it's a birthday or a work anniversary. Our [free CSV template](${TEAM_TEMPLATE_CSV}) opens in any spreadsheet and imports without changes. Replace the three examples with your team, then choose "More options" on the People page, and "Import CSV".`,
        },
        {
          title: '2. Get the reminder',
          text: 'The email goes to you, not to your teammates. It comes the day before by default, or up to 14 days before if you need more time.',
        },
        {
          title: '3. Write something human',
          text: "The reminder carries a message that's ready to change: the AI draft you saved for the date, or else a template. For more ideas, see our [coworker birthday wishes](/templates/birthday-wishes-for-coworker) and [work anniversary messages](/work-anniversary-messages).",
        },
      ],
    },
    {
      heading: 'Recognition stays personal',
      text: "The reminder is automated. The message isn't. You decide what to say and whether to say it by email, in a card or in person, and nothing goes to anyone until you click Send.",
      more: [
        [
          "What Tivalune doesn't do",
          `It doesn't sync with an HR system or message your teammates on its own. It's built for a manager who wants to remember personally, not for a company-wide recognition program. ${SLACK_AVAILABLE ? 'It posts reminders in no team chat other than Slack: with [Add to Slack](/slack) they appear in one channel, and your message is never posted there.' : 'It posts nothing in team chats.'}`,
        ],
      ],
      actions: [
        { to: '/work-anniversary-reminder-tool', label: 'Work anniversary reminders' },
        { to: '/work-anniversary-messages', label: 'Work anniversary message ideas' },
        { to: '/birthday-reminder-app', label: 'Birthday reminder app' },
      ],
    },
    { kind: 'questions', heading: 'Questions teams ask', faqs: TEAM_FAQS },
  ],
  related: true,
};
