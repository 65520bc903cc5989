/*
 * Builds the landing page for the reminder app from static content, with the hero first and the
 * comparison, steps, texts, questions and links below it. The one thing that varies is whether the
 * visitor is signed in, which changes the lead, the label and target of the call to action, and
 * what the hero gets as its dashboard. Search data is prepared when the module loads, as it is the
 * same for all visitors.
 */
import { Link } from 'react-router';
import { JsonLd } from '../../components/head/JsonLd.tsx';
import { softwareAppSchema } from '../../components/head/productSchemas.ts';
import { SEO } from '../../components/head/SEO.tsx';
import {
  breadcrumbSchema,
  faqSchema,
  schemaGraph,
  webPageSchema,
} from '../../components/head/schemas.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { LinkSection, RelatedPages } from '../../components/public/links/PageLinks.tsx';
import { MoonEmoji } from '../../components/public/moons/MoonEmoji.tsx';
import { PageBody } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { ResponsiveTable } from '../../components/public/ResponsiveTable.tsx';
import { SkyBox } from '../../components/public/SkyBox.tsx';
import { GuideText } from '../../components/public/text/GuideText.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import {
  REMINDER_APP_COMPARISON,
  REMINDER_APP_FAQ,
  REMINDER_APP_LEADS,
  REMINDER_APP_MORE_LINKS,
  REMINDER_APP_STEPS,
  REMINDER_APP_TEXTS,
} from '../../content/landing/reminderApp.ts';
import { usePublicAuth } from '../../utils/account/usePublicAuth.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { MoonSteps } from './MoonSteps.tsx';
import { ReminderHero } from './ReminderHero.tsx';

/**
 * Part of the sign-up link, the form's surface and the click events, so a change here renames them
 * all. The hero's button, for one, reports "birthday_reminder_app_hero".
 */
const source = 'birthday_reminder_app';
/**
 * Shown in the hero's trail and repeated in the breadcrumb schema, so the two agree.
 */
const crumb = 'Birthday Reminder App';

/**
 * Feeds both the SEO tags and the web page schema, which takes the title as its name too.
 */
const head = {
  path: '/birthday-reminder-app',
  title: 'Birthday Reminder App: Email the Day Before | Tivalune',
  description:
    'A birthday reminder app that emails you before each birthday you save, with the message already written. Mac notifications in the Mac app.',
};

/**
 * One graph joins the four schemas. The questions come from the same list that FaqSection shows,
 * so an edit there updates both.
 */
const structuredData = schemaGraph(
  softwareAppSchema(),
  webPageSchema({ ...head, name: head.title }),
  faqSchema(REMINDER_APP_FAQ),
  breadcrumbSchema({ name: crumb }),
);

export default function BirthdayReminderAppPage() {
  // Null is the only value that counts as signed out.
  const signedIn = usePublicAuth() !== null;
  // Each lead has a short and a long form. Both are rendered and CSS shows one by screen width, so
  // no script has to measure the window.
  const lead = REMINDER_APP_LEADS[signedIn ? 'signedIn' : 'signedOut'];
  // Also sent with the click event, which therefore records where the visitor was going.
  const destination = signedIn ? '/home' : signupLink(source);
  // A function and not a finished element, because the place becomes part of the event's name:
  // "hero" and "footer" are counted apart.
  const callToAction = (place: 'hero' | 'footer') => (
    <Link
      to={destination}
      onClick={() => trackClick(`${source}_${place}`, { source, destination })}
      className={PRIMARY_BUTTON_CLASS}
    >
      {signedIn ? 'Open dashboard' : 'Sign up free'}
    </Link>
  );

  // The hero's dashboard is false for signed-out visitors and the button for signed-in ones, while
  // the form's settings are passed either way. In the comparison table the first entry of a row is
  // its heading, and the rest must follow the order of the columns.
  return (
    <>
      <SEO {...head} />
      <ReminderHero
        crumbs={[{ label: crumb }]}
        symbol={<MoonEmoji emoji="🎂" place="alone" />}
        title="Birthday Reminder App: An Email Before Every Birthday, Message Ready"
        lead={
          <>
            <span className="sm:hidden">{lead.short}</span>
            <span className="max-sm:hidden">{lead.long}</span>
          </>
        }
        form={{ surface: `${source}_hero`, source }}
        dashboard={signedIn && callToAction('hero')}
      />
      <JsonLd schema={structuredData} />
      <PageBody>
        <Part heading="Tivalune vs a basic birthday reminder app">
          <ResponsiveTable
            label="Tivalune and a typical reminder app"
            corner="Feature"
            columns={[
              { label: 'Tivalune', highlighted: true },
              { label: 'Typical reminder app', shortLabel: 'Typical app' },
            ]}
            rows={REMINDER_APP_COMPARISON.map(([heading, ...cells]) => ({
              key: heading,
              heading,
              cells,
            }))}
          />
        </Part>
        <section>
          <h2 className="font-letter text-2xl">How it works</h2>
          <MoonSteps steps={REMINDER_APP_STEPS} />
        </section>
        <div className="divide-y divide-line border-y border-line *:py-10">
          {Object.entries(REMINDER_APP_TEXTS).map(([heading, text]) => (
            <Part key={heading} heading={heading}>
              <GuideText text={text} />
            </Part>
          ))}
        </div>
        <FaqSection entries={REMINDER_APP_FAQ} />
        <SkyBox heading="Save the first birthday you never want to miss">
          <div className="mt-5 flex flex-wrap gap-3">
            {callToAction('footer')}
            <Link to="/birthday-quotes" className={SECONDARY_BUTTON_CLASS}>
              Browse birthday quotes
            </Link>
          </div>
        </SkyBox>
        <LinkSection heading="More tools & message ideas" links={REMINDER_APP_MORE_LINKS} />
        <RelatedPages />
      </PageBody>
    </>
  );
}
