/*
 * The public page about Slack reminders. One constant, `SLACK_AVAILABLE`, governs it: when true,
 * the hero has a button and the details follow; when false, a short note takes their place and
 * search engines are asked not to index the page. The button's path depends on whether the visitor
 * is signed in. The texts are kept as lists above the components that draw them.
 */
import { Hash } from 'lucide-react';
import { Link } from 'react-router';
import { FaqSection } from '../../../components/public/FaqList.tsx';
import { PageFrame } from '../../../components/public/PageFrame.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  TEXT_LINK_CLASS,
} from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { usePublicAuth } from '../../../utils/account/usePublicAuth.ts';
import { SLACK_AVAILABLE, SLACK_START_PATH } from '../../../utils/site/slack.ts';
import { NumberedSteps } from '../NumberedSteps.tsx';
import { SlackPostExample } from './SlackPostExample.tsx';

/**
 * Shown numbered in this order, beside the example post. The timing given in the last step, the
 * day before or on chosen days, is repeated in the first answer under Questions, so change the two
 * together.
 */
const steps = [
  <>
    <strong>Save the dates.</strong> Add your teammates' birthdays, work anniversaries or other
    dates in Tivalune.
  </>,
  <>
    <strong>Add Tivalune to Slack.</strong> Slack asks for a channel. Pick one and choose Allow, and
    Tivalune posts one short note there saying who set it up.
  </>,
  <>
    <strong>Get the reminders.</strong> The day before each date, or on the days you picked for it,
    Tivalune posts whose date it is, the occasion and the day, with a link to the reminder. Your
    reminder email still comes.
  </>,
];

/**
 * Each sentence also serves as the React key of its list item, so no two may be the same. Several
 * of these promises come back in the answers below and in the page description; a change in what
 * is posted, or in the permission asked for, touches all of those places.
 */
const promises = [
  'It never posts the message you plan to send. You review and send that in Tivalune.',
  'It never sends anything to the person whose date it is. Only the person who saved a date can open its reminder.',
  'It cannot read messages, see who is in your workspace or post anywhere but the one channel you picked when you added it. It asks Slack for one permission: to post in that channel.',
  'It never uses @channel, @here or @everyone.',
  'It uses no AI in Slack, and sends nothing from Slack to an AI model.',
];

/**
 * The answers stand on their own and therefore repeat facts from the rest of the page. What is
 * said here about removal has to agree with the paragraph on deletion under "Your data", and the
 * single permission with the promise above.
 */
const questions = [
  {
    q: 'What does Tivalune post in Slack?',
    a: 'A short reminder before each saved date, with the day and a link to the reminder. It says whose birthday or work anniversary it is, and nothing more of any other date. It comes the day before, or on the days you chose for that date.',
  },
  {
    q: 'Does it post our messages or send anything to the person?',
    a: 'No. Your message stays in Tivalune until you review and send it. Tivalune never posts it and never messages the people you saved.',
  },
  {
    q: 'What can Tivalune do in our Slack?',
    a: 'Only post to the one channel you picked when you added it, with the one permission "incoming-webhook". It cannot read messages, see who is in the workspace or post anywhere else.',
  },
  {
    q: 'How do we remove it?',
    a: 'Choose Disconnect Slack in Account, Notifications, or remove the app in Slack. Either way the saved connection is deleted right away.',
  },
];

/**
 * Availability is applied in three places: `noIndex`, the hero's button and the body. They have to
 * agree, or the page could offer a connection while its text says there is none. `related` is off
 * in both cases.
 */
export default function SlackPage() {
  return (
    <PageFrame
      head={{
        path: '/slack',
        title: 'Slack reminders for team birthdays and work anniversaries',
        description:
          'Tivalune posts a reminder to one Slack channel before each saved birthday, work anniversary or other date. It never posts your message, never messages the person, and cannot read your Slack.',
        noIndex: !SLACK_AVAILABLE,
      }}
      related={false}
      hero={{
        crumbs: [{ label: 'Integrations', to: '/integrations' }, { label: 'Slack' }],
        eyebrow: 'Tivalune for Slack',
        title: 'Team birthday and work anniversary reminders, in one Slack channel',
        lead: "Save your team's dates in Tivalune. Before each one, Tivalune posts a short reminder to the channel you choose, so everyone knows a birthday or work anniversary is coming while there is still time to plan.",
        aside: (
          <span aria-hidden className="moon moon-1 size-64 max-md:hidden lg:size-80">
            <Hash className="size-20" strokeWidth={1.25} />
          </span>
        ),
        children: SLACK_AVAILABLE && <AddToSlack />,
      }}
    >
      {SLACK_AVAILABLE ? (
        <Details />
      ) : (
        <Message tone="note">
          Slack reminders are not offered. Tivalune sends reminders by email.
        </Message>
      )}
    </PageFrame>
  );
}

function AddToSlack() {
  // Only null counts as signed out; for other values the button leads straight to the start path.
  const signedIn = usePublicAuth() !== null;
  // The start path is encoded because it becomes one value inside another query. A path such as
  // `/account?a=1&b=2` would otherwise lose `b=2` to the login address, and the visitor would come
  // back to the wrong place.
  const query = `utm_source=slack_page&returnTo=${encodeURIComponent(SLACK_START_PATH)}`;
  // New visitors get the sign-up tab, and those with an account the plain login link. Both links
  // carry the same query, so either way the visitor can return to the Slack start path after
  // logging in. Signed-in visitors skip this step and see only what Slack will ask.
  return (
    <>
      <Link
        to={signedIn ? SLACK_START_PATH : `/login?tab=signup&${query}`}
        className={`${LARGE_PRIMARY_BUTTON_CLASS} mt-7`}
      >
        Add to Slack
      </Link>
      <p className="mt-3 max-w-[34rem] text-sm">
        {signedIn ? (
          'Slack asks which channel to use, then brings you back to Tivalune.'
        ) : (
          <>
            First create a Tivalune account, then Slack asks which channel to use. Already have an
            account?{' '}
            <Link to={`/login?${query}`} className={TEXT_LINK_CLASS}>
              Log in
            </Link>
            .
          </>
        )}
      </p>
    </>
  );
}

/**
 * Drawn only while Slack is available, so its texts can speak of the connection as something the
 * reader can set up now.
 */
function Details() {
  // The steps and the example share a row from the `md` width up and stack below it. "Your data"
  // lists what is stored for a connection and three ways to have it deleted, so a new stored field
  // or a change in deletion belongs in that text too. The support address comes from the settings
  // and is used for both the link and its label, which keeps them the same.
  return (
    <>
      <section>
        <h2 className="font-letter text-2xl">How it works</h2>
        <div className="mt-6 grid items-start gap-x-14 gap-y-8 md:grid-cols-2">
          <NumberedSteps steps={steps} />
          <SlackPostExample />
        </div>
      </section>
      <Part heading="What Tivalune never does">
        <ul className="border-t border-line">
          {promises.map((promise) => (
            <li key={promise} className="border-b border-line py-4">
              {promise}
            </li>
          ))}
        </ul>
      </Part>
      <Part heading="Your data">
        <div className="grid justify-items-start gap-4">
          <p>
            When you add Tivalune, we keep the workspace name and ID, the channel name, a web
            address for posting to that channel, an access token for the app, and the Slack member
            ID of the person who added it. We use them only to post your reminders to that channel.
            The posting address and the token stay on our servers and never reach your browser.
          </p>
          <p>
            Choosing Disconnect Slack in Tivalune (Account, Notifications), removing Tivalune from
            the workspace in Slack, or deleting your Tivalune account deletes them right away.
          </p>
          <Link to="/privacy#slack" className={LINK_CLASS}>
            Read the privacy policy
          </Link>
          <p>
            Questions or a problem? Email{' '}
            <a href={`mailto:${settings.supportEmail}`} className={TEXT_LINK_CLASS}>
              {settings.supportEmail}
            </a>{' '}
            or use the{' '}
            <Link to="/contact" className={TEXT_LINK_CLASS}>
              contact form
            </Link>
            . You don't need an account to ask.
          </p>
        </div>
      </Part>
      <FaqSection heading="Questions" entries={questions} />
    </>
  );
}
