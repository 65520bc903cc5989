/*
 * Builds the page about work anniversary reminders for managers, as one content object put
 * together when the module loads. The title, description, path and questions are shared by the
 * head, the structured data and the page body, so each is edited in one place. SLACK_AVAILABLE
 * chooses the wording of the Slack answer and of the Slack section; both follow the same flag and
 * can't contradict each other about whether it's offered. The reminder choices come from a phrase
 * that the reminder guides use as well.
 */
import { REMINDER_DAYS_PHRASE } from '../../../utils/site/reminderPhrases.ts';
import { SLACK_AVAILABLE } from '../../../utils/site/slack.ts';
import { type InfoContent, pageWithFaqSchema, signUp } from '../page.ts';

/**
 * The employee birthday tracker page links here with this path typed out, so a rename has to reach
 * that page too.
 */
const path = '/work-anniversary-reminder-tool';
/**
 * Includes the site name already, and goes unchanged to both the head and the structured data.
 * Adding the name again at either place would show it twice.
 */
const title = 'Work Anniversary Reminders for Managers | Tivalune';
const description =
  "Keep your team's work anniversaries in your own Tivalune list and get an email before each one, with time to plan.";

/**
 * Titles have no numbers because the steps block asks for them with numbers: 'padded'. The order
 * carries meaning: save the date, get the reminder, then decide what to do. The second step's
 * promise that nothing goes to the employee automatically is repeated in the answers and in the
 * section on what Tivalune doesn't do.
 */
const WORK_ANNIVERSARY_STEPS = [
  {
    title: 'Add the milestone',
    text: "Keep the employee's name and anniversary date in your private list.",
  },
  {
    title: 'Receive the reminder',
    text: 'The reminder comes to you. Nothing goes to the employee automatically.',
  },
  {
    title: 'Choose the recognition',
    text: 'Arrange a card, a celebration or a message that sounds like your team.',
  },
];

/**
 * Feeds both the structured data and the questions block, so an edit reaches the two together. The
 * Slack answer is settled when the module loads: with the flag on it describes the post and its
 * limits, otherwise it says that reminders come by email.
 */
const WORK_ANNIVERSARY_FAQS = [
  {
    q: 'What should a work anniversary reminder include?',
    a: "The date, which year it marks, and enough about the person's work for you to write something specific and fitting.",
  },
  {
    q: 'Who receives a Tivalune work anniversary reminder?',
    a: 'Only the owner of the account. A teammate receives nothing unless you choose to send a greeting.',
  },
  {
    q: 'Can I use this for a team celebration calendar?',
    a: 'Yes, with one person keeping the list.',
  },
  {
    q: 'Does a work anniversary repeat every year?',
    a: 'Yes. Save the date someone started once, and the reminder comes before it every year.',
  },
  {
    q: 'Can the reminder go to Slack?',
    a: SLACK_AVAILABLE
      ? 'Yes, Add to Slack is available. Tivalune then posts a short reminder to one Slack channel you pick, naming whose date it is, the occasion and the day. It never posts your message and never messages the person.'
      : 'No. It comes by email.',
  },
];

/**
 * REMINDER_DAYS_PHRASE sits in the middle of a sentence here, between "or" and a comma, so it must
 * read on without closing punctuation. The Slack section stays on the page whatever the flag says;
 * only its text changes, so its heading has to suit both versions. The lead speaks of the day
 * before, which is the default named under "When to be reminded".
 */
export const workAnniversaries: InfoContent = {
  head: { title, description, path },
  bodySchema: pageWithFaqSchema({ name: title, description, path }, WORK_ANNIVERSARY_FAQS),
  hero: {
    emoji: '🏅',
    crumb: 'Work anniversary reminder tool',
    eyebrow: 'For the person who keeps track',
    title: 'Work anniversaries, remembered',
    lead: "Put each person's work anniversary in your own list. The day before, Tivalune emails you, so there's time to plan a card, a note or a thank-you.",
    action: signUp({
      source: 'work_anniversary_reminder',
      label: 'Start your reminder list',
      signedInLabel: 'Open your dashboard',
    }),
  },
  blocks: [
    {
      kind: 'steps',
      heading: 'How one manager keeps track',
      steps: WORK_ANNIVERSARY_STEPS,
      numbers: 'padded',
    },
    {
      heading: 'Which dates to save',
      text: `A work anniversary is the date someone started. Save it once, and the reminder comes before it every year. Include the start year so you know which anniversary it is: a first or a tenth may call for more than a message. Birthdays can go in the same list.

Add dates one at a time, paste them as a list, or import a CSV file. There's a template for team dates on the [employee birthday tracker](/employee-birthday-tracker) page.`,
    },
    {
      heading: 'When to be reminded',
      text: `The reminder email comes the day before by default. You can pick the day itself, or ${REMINDER_DAYS_PHRASE}, and more than one for the same date. The day before is enough for a message. A week before leaves time for a card that coworkers sign, or a small celebration.`,
    },
    {
      heading: 'Reminders in Slack',
      text: SLACK_AVAILABLE
        ? '[Add to Slack](/slack) is available. Tivalune then posts a short reminder to one Slack channel you pick, so the people who would sign a card know a work anniversary is coming. The post names whose date it is, the occasion and the day. It never posts your message and never messages the person, and your reminder email still comes.'
        : 'Slack reminders are not offered. Your reminders come by email.',
    },
    {
      kind: 'pair',
      items: [
        {
          title: 'For managers',
          text: 'The list is your own, since an account belongs to one person. You decide what is sent, and when.',
        },
        {
          title: 'For culture leads',
          text: 'Use a simple reminder as your cue for a group card, a message or an in-person celebration, whichever fits your workplace.',
        },
      ],
    },
    {
      heading: "What Tivalune doesn't do",
      text: "It doesn't sync with an HR system, and it sends nothing to your coworkers on its own. Each account is one person's list, not a shared company calendar. For what to write when the day comes, see our [work anniversary messages](/work-anniversary-messages).",
    },
    {
      kind: 'links',
      heading: 'More for work dates',
      links: [
        { to: '/employee-birthday-tracker', label: 'Employee birthday tracker' },
        { to: '/work-anniversary-messages', label: 'Work anniversary messages' },
        { to: '/birthday-reminder', label: 'Birthday reminders' },
      ],
    },
    { kind: 'questions', heading: 'Questions managers ask', faqs: WORK_ANNIVERSARY_FAQS },
  ],
  related: true,
};
