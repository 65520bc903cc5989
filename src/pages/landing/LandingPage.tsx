/*
 * Puts together the public home page: metadata, header, hero, explanatory sections, template
 * links, a closing sign-up call and the footer. The visitor's test group and returning status are
 * read once and passed down, so the hero and the closing section agree. Sign-up clicks in the
 * header, hero and closing section all go through one recorder, which stores the time of the click
 * and sends an event. A hook running beside the page may move a signed-in user to the dashboard.
 */
import { ArrowRight } from 'lucide-react';
import { useState } from 'react';
import { Link, useLocation } from 'react-router';
import { JsonLd } from '../../components/head/JsonLd.tsx';
import {
  PRODUCT_DESCRIPTION,
  softwareAppSchema,
  WEBSITE_SCHEMA,
} from '../../components/head/productSchemas.ts';
import { SEO } from '../../components/head/SEO.tsx';
import {
  faqSchema,
  itemListSchema,
  ORGANIZATION_SCHEMA,
  schemaGraph,
} from '../../components/head/schemas.ts';
import { FaqList } from '../../components/public/FaqList.tsx';
import { PageLinks } from '../../components/public/links/PageLinks.tsx';
import { Part } from '../../components/public/Part.tsx';
import { InlineText } from '../../components/public/text/GuideText.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/ui/styles.ts';
import {
  HOW_IT_WORKS_STEPS,
  LANDING_FAQ,
  type LinkGroup,
  MISSED_BIRTHDAY_LINKS,
  MORE_LINK_COLUMNS,
  TEMPLATE_LINK_GROUPS,
} from '../../content/landing/home.ts';
import { MESSAGE_EXAMPLE_COUNT, TEMPLATE_COUNT } from '../../content/templates/templateStats.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { isEmbeddedView } from '../../utils/browser/environment.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';
import { LandingHero } from './LandingHero.tsx';
import { heroVariantOfTab, isReturningVisitor, noteSignupStarted } from './landingVisit.ts';
import { MoonSteps } from './MoonSteps.tsx';
import { SampleMessageDemo } from './SampleMessageDemo.tsx';
import { useDashboardRedirect } from './useDashboardRedirect.ts';

/**
 * Groups may share a template, so this keeps the first link for each path. With paths /a, /b, /a,
 * the third has index 2 but findIndex gives 0, so it is dropped and the first name for /a stays.
 * The visible link columns still show such repeats.
 */
const distinctTemplateLinks = TEMPLATE_LINK_GROUPS.flatMap(({ links }) => links)
  .filter(([path], index, all) => all.findIndex(([other]) => other === path) === index)
  .map(([path, name]) => ({ path, name }));

const structuredData = schemaGraph(
  softwareAppSchema(),
  { ...WEBSITE_SCHEMA, publisher: { '@id': ORGANIZATION_SCHEMA['@id'] } },
  faqSchema(LANDING_FAQ),
  itemListSchema('Free greeting templates', distinctTemplateLinks),
);

const column = 'mx-auto w-full max-w-6xl px-gutter';
const arrow = <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />;

export default function LandingPage() {
  // The function itself is passed, not its result, so React calls it for the initial state and not
  // on each render. Every click event from this mount then carries the same group.
  const [heroVariant] = useState(heroVariantOfTab);
  // Held in state so that the text doesn't change under the visitor: a sign-up click stores a new
  // time, but the page keeps its first answer until it mounts again.
  const [returning] = useState(isReturningVisitor);
  const embedded = isEmbeddedView(useLocation().search);
  // Does nothing visible at first: it waits 3.2 seconds before looking for a saved session, and it
  // doesn't navigate while an input or select has focus or any input has text.
  useDashboardRedirect();

  // The label names the click, and signupSource names the source inside the sign-up link. They are
  // usually the same, so the second defaults to the first: 'footer_primary' serves as both. The
  // header differs: if it passes 'x', the label is 'header_x' while the destination uses
  // 'header_home', matching the signupSource given to PublicHeader.
  function recordSignupClick(label: string, signupSource = label) {
    // This stored time is what makes isReturningVisitor answer true for the next 30 days.
    noteSignupStarted();
    trackClick(label, { source: label, heroVariant, destination: signupLink(signupSource) });
  }

  // The '#how-it-works' anchor must match the section id in HowItWorks. A tabIndex of -1 lets main
  // take focus from a script or an in-page link without becoming a Tab stop. Embedded views get
  // the whole page except the footer.
  return (
    <>
      <SEO
        path="/"
        title="Never Forget a Birthday or Anniversary Again | Tivalune"
        description={PRODUCT_DESCRIPTION}
      />
      <JsonLd schema={structuredData} />
      <PublicHeader
        search
        signupSource="header_home"
        anchorLinks={[{ label: 'How it works', to: '#how-it-works' }]}
        onSignUpClick={(from) => recordSignupClick(`header_${from}`, 'header_home')}
      />
      <main id={MAIN_CONTENT_ID} tabIndex={-1} className="grow outline-none">
        <LandingHero returning={returning} heroVariant={heroVariant} onSignup={recordSignupClick} />
        <div className={`${column} space-y-section py-section`}>
          <HowItWorks />
          <Part
            id="missed-one"
            heading="Missed one already?"
            intro="It happens to people who care. Say something honest today, then save the date so next year you hear about it the day before."
          >
            <PageLinks links={MISSED_BIRTHDAY_LINKS} />
          </Part>
        </div>
        <SampleMessageDemo />
        <div className={`${column} space-y-section py-section`}>
          <Part heading="Frequently asked questions">
            <FaqList entries={LANDING_FAQ} open="always" />
            <Link to="/faq" className={`mt-4 ${LINK_CLASS}`}>
              See all FAQs {arrow}
            </Link>
          </Part>
          <TemplateLibrary />
        </div>
        <ClosingCall returning={returning} onSignup={recordSignupClick} />
        <section aria-labelledby="home-more-links" className={`${column} py-14`}>
          <h2 id="home-more-links" className="font-letter text-2xl">
            More from Tivalune
          </h2>
          <LinkColumns groups={MORE_LINK_COLUMNS} />
        </section>
      </main>
      {!embedded && <PublicFooter />}
    </>
  );
}

function HowItWorks() {
  // InlineText receives links written as [label](path) inside the sentence. Keep
  // HOW_IT_WORKS_STEPS at three or four entries: MoonSteps counts its phases back from the last
  // step, so three steps start at 'moon-14', and a fifth would find no phase.
  return (
    <section id="how-it-works">
      <h2 id="features" className="font-letter text-3xl">
        How it works
      </h2>
      <p className="mt-4 text-lg">
        <InlineText text="For a parent's birthday, your anniversary, a friend's big day, and [work dates](/employee-birthday-tracker) too." />
      </p>
      <MoonSteps steps={HOW_IT_WORKS_STEPS} />
      <p className="mt-10 max-w-prose">
        <InlineText text="Nothing goes to anyone until you click Send. Use Tivalune in any browser or in the [Mac app](/download/), and start from our [free message templates](/templates)." />
      </p>
    </section>
  );
}

function TemplateLibrary() {
  // The fixed 'en-US' locale writes 1234 as 1,234 whatever the browser's language, in line with
  // the English text.
  return (
    <section>
      <h2 className="font-letter text-3xl">Free greeting templates</h2>
      <p className="mt-4 max-w-prose text-lg">
        {MESSAGE_EXAMPLE_COUNT.toLocaleString('en-US')} ready-to-use message examples across{' '}
        {TEMPLATE_COUNT} templates. Browse by category or search the full library.
      </p>
      <LinkColumns groups={TEMPLATE_LINK_GROUPS} />
      <Link to="/templates" className={`mt-8 ${SECONDARY_BUTTON_CLASS}`}>
        View all {TEMPLATE_COUNT} free templates {arrow}
      </Link>
    </section>
  );
}

function LinkColumns({ groups }: { groups: LinkGroup[] }) {
  // From the md width up, the groups stand side by side in columns of equal width. Each spans two
  // shared rows through subgrid, so when one heading wraps, the others sit at the bottom of the
  // row and all the lists start level. Headings must be unique across groups, and labels within a
  // group, because they are the React keys.
  return (
    <div className="mt-8 grid gap-8 md:auto-cols-fr md:grid-flow-col">
      {groups.map(({ heading, links }) => (
        <div key={heading} className="row-span-2 grid grid-rows-subgrid items-start gap-y-2">
          <h3 className="self-end border-b border-ink pb-2 font-semibold">{heading}</h3>
          <ul className="grid grid-cols-2 gap-x-4 sm:grid-cols-3 md:grid-cols-1">
            {links.map(([path, label]) => (
              <li key={label}>
                <Link
                  to={path}
                  className="flex min-h-11 items-center py-2 text-sm leading-tight underline-offset-4 hover:underline"
                >
                  {label}
                </Link>
              </li>
            ))}
          </ul>
        </div>
      ))}
    </div>
  );
}

type ClosingProps = { returning: boolean; onSignup: (source: string) => void };

/**
 * For a returning visitor the heading changes and an extra paragraph appears; the link and its
 * source stay the same.
 */
function ClosingCall({ returning, onSignup }: ClosingProps) {
  return (
    <section id="cta" className="sky-dusk relative overflow-clip">
      <span
        aria-hidden
        className="moon moon-today absolute top-10 left-1/2 size-[44rem] -translate-x-1/2 sm:size-[56rem]"
      />
      <div className="relative mx-auto max-w-xl px-gutter pt-32 pb-16 text-center sm:pt-44 sm:pb-20">
        <h2 className="font-letter text-3xl">
          {returning ? 'Welcome back' : 'Add the first date you never want to miss'}
        </h2>
        {returning && (
          <p className="mt-4 text-lg text-balance">
            Create your free account and set up your first reminder when you're ready.
          </p>
        )}
        <Link
          to={signupLink('footer_primary')}
          onClick={() => onSignup('footer_primary')}
          className={`mt-8 ${LARGE_PRIMARY_BUTTON_CLASS}`}
        >
          Sign up free {arrow}
        </Link>
      </div>
    </section>
  );
}
