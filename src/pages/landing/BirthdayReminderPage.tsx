/*
 * Builds the landing page for reminder emails: a hero, an example of the email, comparisons,
 * steps, questions and a closing offer. Whether the visitor is signed in decides the target and
 * label of the call to action, which the page repeats as it goes down. The texts come from static
 * content or are written in place, and the page holds no state of its own.
 */
import { ArrowRight, Mail } from 'lucide-react';
import { Link } from 'react-router';
import { softwareAppSchema } from '../../components/head/productSchemas.ts';
import { SEO } from '../../components/head/SEO.tsx';
import { breadcrumbSchema, faqSchema, schemaGraph } from '../../components/head/schemas.ts';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { RelatedPages } from '../../components/public/links/PageLinks.tsx';
import { PageBody } from '../../components/public/PageFrame.tsx';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { InlineText } from '../../components/public/text/GuideText.tsx';
import { ReminderLetter } from '../../components/signup/ReminderPreview.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import {
  EXAMPLE_REMINDER,
  REMINDER_EMAIL_FACTS,
  REMINDER_PAGE_FAQ,
  REMINDER_PAGE_FEATURES,
  REMINDER_PAGE_STEPS,
} from '../../content/landing/reminderEmails.ts';
import { usePublicAuth } from '../../utils/account/usePublicAuth.ts';
import { saveDateLink } from '../../utils/firstDate/saveDateLink.ts';
import { MoonSteps } from './MoonSteps.tsx';
import { EmailOrCalendar, OtherEmailServices, ThreeWayComparison } from './ReminderComparisons.tsx';
import { ReminderHero } from './ReminderHero.tsx';

/**
 * Used for the page's head and for its breadcrumb schema, which must name the same address.
 */
const path = '/birthday-reminder';
/**
 * Reaches the hero's form as its source and the sign-up link as utm_source, so visitors from both
 * are counted under one name. The form's surface is a separate name.
 */
const source = 'birthday_reminder_page';
const crumb = 'Birthday Reminder Emails';

/**
 * The structured data travels inside head, so the SEO component receives it with the title and the
 * description. It is built once when the module loads, since nothing in it depends on the visitor.
 */
const head = {
  path,
  title: 'Free Birthday Reminder Email Service',
  description:
    'Get a birthday reminder email before each birthday you save, in the morning, with a message already written. Review it, then send it.',
  schemas: [
    schemaGraph(
      softwareAppSchema(),
      breadcrumbSchema({ name: crumb, path }),
      faqSchema(REMINDER_PAGE_FAQ),
    ),
  ],
};

export default function BirthdayReminderPage() {
  // A value other than null means signed in, and it switches the target, the label and the hero's
  // dashboard together.
  const signedIn = usePublicAuth() !== null;
  // Signed-in visitors go to their dashboard. For the others the link starts with adding a
  // birthday, and signedIn is false whenever that branch runs.
  const destination = signedIn
    ? '/home'
    : saveDateLink({ add: 'birthday', signedIn, tags: { utm_source: source } });
  // A single element is enough here, because the button is the same in each place and reports no
  // click of its own. React allows one element to appear several times in a tree.
  const callToAction = (
    <Link to={destination} className={PRIMARY_BUTTON_CLASS}>
      {signedIn ? 'Open dashboard' : 'Sign up free'}
      <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />
    </Link>
  );

  // When signed out, dashboard is false and the button first appears below the steps. When signed
  // in, the hero gets it as well. The closing offer repeats it in both cases.
  return (
    <>
      <SEO {...head} />
      <ReminderHero
        crumbs={[{ label: crumb }]}
        symbol={<Mail className="size-28" strokeWidth={0.75} />}
        eyebrow="Free birthday reminder emails"
        title="Birthday Reminder Emails With the Message Ready"
        lead="Tivalune is a birthday reminder app that emails you the day before each birthday you save, or on the days you choose, with a message already written. Review it on the website or in the Mac app, then send it or copy it."
        form={{ surface: 'birthday_reminder_hero', source }}
        dashboard={signedIn && callToAction}
      >
        <p className="mt-5 flex items-center gap-2 text-sm">
          <Mail className="size-5" strokeWidth={1.75} aria-hidden />
          Email reminders
        </p>
      </ReminderHero>
      <PageBody>
        <TheEmail />
        <OtherEmailServices />
        <CardGrid cards={REMINDER_PAGE_FEATURES} />
        <section>
          <h2 className="font-letter text-2xl">How it works</h2>
          <MoonSteps steps={REMINDER_PAGE_STEPS} />
          <p className="mt-10">{callToAction}</p>
        </section>
        <EmailOrCalendar />
        <ThreeWayComparison />
        <FaqSection heading="Birthday reminder FAQ" entries={REMINDER_PAGE_FAQ} />
        <SkyOffer
          heading="Get your first birthday reminder email"
          text="Save a birthday now, and we'll email you before it with a message ready."
        >
          {callToAction}
        </SkyOffer>
        <RelatedPages />
      </PageBody>
    </>
  );
}

/**
 * Sets the facts about the email beside a sample of it, in two columns from lg on and stacked
 * below that. Each fact is its own React key, so no two may be the same. The label names the
 * figure for screen readers, and the caption says that the names and dates in it are only an
 * example.
 */
function TheEmail() {
  return (
    <section className="grid items-center gap-x-14 gap-y-8 lg:grid-cols-2">
      <div>
        <h2 className="font-letter text-2xl">What the birthday reminder email looks like</h2>
        <ul className="mt-2 divide-y divide-line *:py-4">
          {REMINDER_EMAIL_FACTS.map((fact) => (
            <li key={fact}>
              <InlineText text={fact} />
            </li>
          ))}
        </ul>
      </div>
      <figure
        aria-label="Example of a Tivalune birthday reminder email"
        className="sky-dusk rounded-card p-4 sm:p-8"
      >
        <ReminderLetter labelled {...EXAMPLE_REMINDER} />
        <figcaption className="mt-4 text-sm">
          An example. Your email uses the names and dates you save.
        </figcaption>
      </figure>
    </section>
  );
}
