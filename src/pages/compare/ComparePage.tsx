/*
 * Sets Tivalune beside two groups of services, reminder apps and email services, and links to the
 * detailed comparison of each. The groups are resolved from slugs to fact records once at module
 * load, and those same arrays feed the tables, the sentence that names the services, the search
 * engine data and the source note. A change in the group lists therefore reaches all of them
 * together. The month the facts were checked also decides whether the texts mention the services'
 * own pages as the source.
 */
import { Link } from 'react-router';
import { GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import {
  breadcrumbSchema,
  faqSchema,
  schema,
  webPageSchema,
} from '../../components/head/schemas.ts';
import { CardGrid, type Cards } from '../../components/public/CardGrid.tsx';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { SourceNote } from '../../components/public/SourceNote.tsx';
import { GuideText } from '../../components/public/text/GuideText.tsx';
import { SessionLink, signupLink } from '../../components/signup/SessionLink.tsx';
import { StickyCtaBar } from '../../components/signup/StickyCtaBar.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { COMPARISON_SUMMARIES } from '../../content/compare/comparisons.ts';
import {
  COMPETITOR_GROUPS,
  COMPETITORS,
  factsCheckedMonth,
} from '../../content/compare/competitorFacts.ts';
import { REMINDER_CHOICES_TEXT } from '../../utils/site/reminderPhrases.ts';
import { FactsTable } from './FactsTable.tsx';

/**
 * The order of slugs in the group is kept and becomes the order of table columns, of names in the
 * text and of positions in the item list.
 */
const apps = COMPETITOR_GROUPS.apps.map((slug) => COMPETITORS[slug]);
const emailServices = COMPETITOR_GROUPS.email.map((slug) => COMPETITORS[slug]);
const namesOf = (services: { name: string }[]) => services.map(({ name }) => name).join(', ');
/**
 * Covers both groups in one value. When it is an empty string, the phrase about the services' own
 * pages drops out of the description and the introduction. It has to be a string for that: inside
 * the template literal in `head`, null or undefined would be printed as a word.
 */
const factsChecked = factsCheckedMonth([...apps, ...emailServices]);
/**
 * The names come from the data, but both counts of "six" are fixed words. Adding or removing a
 * service in either group means changing the wording here too.
 */
const compared = `six apps and calendars (${namesOf(apps)}) and six email services (${namesOf(emailServices)})`;

/**
 * `title` serves as heading, React key and part of the table's label, so it must differ between
 * groups. `intro` is optional and passes through `GuideText`, which is why it may hold a link in
 * Markdown form.
 */
const FEATURE_COMPARISON_GROUPS = [
  { title: 'Reminder apps and calendars', services: apps },
  {
    title: 'Birthday reminder email services',
    intro:
      'Services that send birthday reminders by email. [See what a Tivalune reminder email looks like](/birthday-reminder).',
    services: emailServices,
  },
];

/**
 * The number of styles and the reminder choices are filled in from shared values, so these cards
 * follow when the options change. The other claims are plain text and have to be updated by hand.
 */
const OWN_FEATURE_CARDS: Cards = {
  kind: 'cards',
  heading: 'What Tivalune does',
  items: [
    {
      emoji: '✍️',
      title: 'Help with the message',
      text: `Message templates for every occasion, and AI-written drafts in ${GREETING_STYLES.length} styles, from heartfelt to funny.`,
    },
    {
      emoji: '💻',
      title: 'Works in any browser',
      text: "Use Tivalune in any web browser on your phone or computer, or in the app for Mac. It's one account everywhere.",
    },
    {
      emoji: '✉️',
      title: 'Reminders by email',
      text: `Get an email ${REMINDER_CHOICES_TEXT}: you choose for each date. SMS is not available.`,
    },
    {
      emoji: '📇',
      title: 'Simple setup',
      text: 'Add dates by hand, or import a contacts (.vcf) or calendar (.ics) file or a CSV of contacts.',
    },
  ],
};

/**
 * Used twice, for the questions on the page and for `faqSchema`, so an edit here changes both.
 */
const COMPARE_PAGE_FAQS = [
  {
    q: 'Which birthday reminder app should I use?',
    a: 'It depends on what you need. The calendar you already use can show birthdays from your contacts. Birday is a phone app for Android, and American Greetings is built around cards. Tivalune, our app, emails you before each date and helps you write the message.',
  },
  {
    q: 'Can I move my dates into Tivalune?',
    a: "Yes. Import a contacts (.vcf) file, which iPhone, Mac, Google Contacts and Android can all save, an .ics calendar file or a CSV contact list, or add dates by hand. Tivalune doesn't connect to your address book or your phone: an import is a one-time copy from a file.",
  },
  {
    q: 'Does Tivalune work on iPhone and Android?',
    a: "Yes, in any web browser on any device. There's an app for Mac, and no phone app.",
  },
];

/**
 * Tivalune is put in front by hand, as it belongs to neither group. Positions start at 1 while
 * `index` starts at 0: Tivalune gets 1 and the first app 2, and with six apps the first email
 * service gets 8. Only the name is taken from each record, so the other facts stay out of the
 * structured data.
 */
const itemListElement = [{ name: 'Tivalune' }, ...apps, ...emailServices].map(
  ({ name }, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    name,
  }),
);

/**
 * The three plain objects pass through `schema` together at the end, so another one can be added
 * to the array without wrapping it. `numberOfItems` is read from the list's own length and can't
 * disagree with it.
 */
const head = {
  title: 'Tivalune vs Other Birthday Reminder Apps, Side by Side',
  description: `Tivalune next to birthday reminder apps and email services: what each one does${factsChecked && ', from their own pages'}.`,
  path: '/compare',
  schemas: [
    {
      ...webPageSchema({
        name: 'Tivalune vs Birthday Reminder Apps: Feature Comparison',
        description: `Tivalune compared with ${compared}.`,
        path: '/compare',
      }),
      mainEntity: { '@type': 'ItemList', numberOfItems: itemListElement.length, itemListElement },
    },
    faqSchema(COMPARE_PAGE_FAQS),
    breadcrumbSchema({ name: 'Compare', path: '/compare' }),
  ].map(schema),
};

/**
 * Takes no props and keeps no state of its own: everything it shows is ready at module load.
 * `ownNote` is set on these tables to mark Tivalune's column as "our app", a note that the detail
 * pages leave out. The hero button also has its own label for signed-in readers, while the one at
 * the foot of the page does not.
 */
export default function ComparePage() {
  return (
    <>
      <PageFrame
        head={head}
        related={false}
        hero={{
          crumbs: [{ label: 'Compare' }],
          title: 'Tivalune Next to Other Birthday Reminder Apps',
          children: (
            <>
              <p className="mt-5 max-w-3xl">
                Tivalune, our app, next to {compared}: what each does and where it runs
                {factsChecked && ", from each product's own pages"}.
              </p>
              <SessionLink
                to={signupLink('compare_page_hero')}
                signedInLabel="Open dashboard →"
                className={`mt-7 ${PRIMARY_BUTTON_CLASS}`}
              >
                Sign up free
              </SessionLink>
            </>
          ),
        }}
      >
        <section>
          <h2 className="font-letter text-2xl">Feature comparison</h2>
          {FEATURE_COMPARISON_GROUPS.map(({ title, intro, services }) => (
            <div key={title} className="mt-10 space-y-4">
              <h3 className="font-letter text-xl">{title}</h3>
              {intro && <GuideText text={intro} />}
              <FactsTable label={`${title} table`} services={services} ownNote="our app" />
            </div>
          ))}
          <SourceNote
            about="other products"
            from="their own pages"
            checked={factsChecked}
            services={[...apps, ...emailServices]}
            linked={false}
          />
        </section>
        <CardGrid cards={OWN_FEATURE_CARDS} />
        <Part heading="Detailed comparisons">
          <GuideText text="For a wider list, including apps not compared here, see [the best birthday reminder apps in 2026](/blog/best-birthday-reminder-apps-2026)." />
          <div className="mt-6 border-t border-line">
            {COMPARISON_SUMMARIES.map(({ slug, name, them }) => {
              // Shared by the visible heading and the link's `aria-label`. The link text is the
              // same in every article, so a screen reader's list of links needs the service's name
              // to tell them apart.
              const title = `Tivalune vs ${name}`;
              return (
                <article key={slug} className="border-b border-line pt-5 pb-3">
                  <h3 className="font-letter text-lg">{title}</h3>
                  <p className="mt-1 max-w-prose text-ink-soft">{them}</p>
                  <Link
                    to={`/compare/${slug}`}
                    aria-label={`Read full comparison: ${title}`}
                    className={LINK_CLASS}
                  >
                    Read full comparison →
                  </Link>
                </article>
              );
            })}
          </div>
        </Part>
        <FaqSection entries={COMPARE_PAGE_FAQS} />
        <SkyOffer
          heading="Get a reminder the day before"
          text="Let Tivalune remember your most important dates."
        >
          <SessionLink to={signupLink('compare_page_footer')} className={PRIMARY_BUTTON_CLASS}>
            Sign up free
          </SessionLink>
        </SkyOffer>
      </PageFrame>
      <StickyCtaBar source="compare_page" variant="compare" />
    </>
  );
}
