/*
 * Renders one message template's page from the slug in the address. The slug is first mapped
 * through the aliases, then its content is loaded; an unknown slug leads back to the gallery. The
 * record fills the hero, guide, examples, questions and closing part, with default texts where it
 * leaves something out. Two sets of slugs change the page: CAREFUL_TEMPLATES gets gentler wording
 * and no sticky bar, and FORGOT_PAGES gets an offer to save the date instead of that bar.
 */
import { use } from 'react';
import { Link, Navigate, useParams } from 'react-router';
import { canonicalOccasionKey } from '#rules/occasionOptions.ts';
import { canonicalUrl, isNoindexTemplatePath } from '../../components/head/canonical.ts';
import {
  breadcrumbSchema,
  faqSchema,
  ORGANIZATION_SCHEMA,
  schema,
  webPageSchema,
} from '../../components/head/schemas.ts';
import type { HeadProps } from '../../components/head/tags.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { GuideSection } from '../../components/public/GuideSection.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { GuideText, MarkedList } from '../../components/public/text/GuideText.tsx';
import { StickyCtaBar } from '../../components/signup/StickyCtaBar.tsx';
import { PageOccasionContext } from '../../components/site/SiteLink.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/ui/styles.ts';
import { FORGOT_PAGES, type ForgotPage } from '../../content/templates/forgotPages.ts';
import type { TemplateRecord, TemplateSection } from '../../content/templates/template.ts';
import { loadTemplate } from '../../content/templates/templateContent.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { Examples } from './Examples.tsx';
import {
  CAREFUL_TEMPLATES,
  forgotPageSaveDateLink,
  heroButton,
  templateOccasion,
  trackForgotPageSaveDate,
} from './templateLinks.ts';

/**
 * Maps another slug to the one that holds the content. The address stays as it was typed, while
 * content, links and canonical path use the slug on the right.
 */
const TEMPLATE_SLUG_ALIASES = new Map([
  ['professional-birthday-wishes-for-boss', 'birthday-wishes-for-boss'],
]);

type Props = { slug: string; record: TemplateRecord };

export default function TemplatePage() {
  const { category = '' } = useParams();
  const slug = TEMPLATE_SLUG_ALIASES.get(category) ?? category;
  // Gives nothing for a slug without a template, otherwise a promise. As use() suspends on a
  // promise it hasn't seen, this must return the same one when the component renders again, or the
  // page would keep suspending.
  const loading = loadTemplate(slug);
  // With replace, the Back button doesn't return to the unknown address and bounce here again.
  // Leaving before use() is allowed, as use() may be called conditionally, unlike other hooks.
  if (!loading) return <Navigate to="/templates" replace />;
  // The key remounts the page when the slug changes, so no state of one template is carried over
  // to the next.
  return <Template key={slug} slug={slug} record={use(loading)} />;
}

function Template({ slug, record }: Props) {
  const { heading, guide, examples, faqs, closing, seeAlso } = record;
  // Undefined for other templates. When set, it adds the offer below the guides and keeps the
  // sticky bar away, so the page doesn't ask for the same thing twice.
  const forgotPage = FORGOT_PAGES[slug];
  return (
    <PageOccasionContext value={canonicalOccasionKey(templateOccasion(slug)) ?? undefined}>
      <PageFrame
        head={headOf(slug, record)}
        hero={{
          sky: 'dusk',
          crumbs: [{ label: 'Templates', to: '/templates' }, { label: heading }],
          eyebrow: 'Message templates',
          title: heading,
          lead: record.intro,
          aside: (
            <CountMoon
              count={examples.length}
              label={examples.length === 1 ? 'example' : 'messages to copy'}
            />
          ),
          children: <HeroActions slug={slug} record={record} />,
        }}
      >
        {guide ? <GuideSections sections={guide} /> : <TemplatePanel slug={slug} />}
        <Examples slug={slug} record={record} />
        <GuideSections sections={record.guideAfter} />
        {forgotPage && <ForgotPageSaveDate slug={slug} page={forgotPage} />}
        {faqs && <FaqSection entries={faqs} />}
        <Part heading={closing?.heading ?? templateClosingHeading(slug)}>
          <GuideText text={closing?.body ?? `${record.description}\n\n${HOW_IT_WORKS}`} />
          {seeAlso && <GuideText text={seeAlso} className="mt-4" />}
        </Part>
      </PageFrame>
      {!forgotPage && !CAREFUL_TEMPLATES.has(slug) && (
        <StickyCtaBar occasion={slug} source={`template_${slug}`} />
      )}
    </PageOccasionContext>
  );
}

/**
 * Follows the template's description in the closing part when the record has no closing text of
 * its own. The blank line between them is added where they are joined.
 */
const HOW_IT_WORKS =
  'Save the date and Tivalune emails you before it. Then pick a template or start from an AI-written draft, and send it by email from Tivalune or copy it into WhatsApp, a text or your own email app. It works in any browser.';

/**
 * The careful templates are tested first, so that a slug which also contains "birthday" still gets
 * the gentle heading. Otherwise 'birthday-wishes-for-boss' gives "Never miss their next birthday".
 */
function templateClosingHeading(slug: string): string {
  if (CAREFUL_TEMPLATES.has(slug)) return 'Remember the dates that matter to them';
  if (slug.includes('birthday')) return 'Never miss their next birthday';
  return slug.includes('anniversary') ? 'Remember the next anniversary' : 'Remember the next one';
}

function HeroActions({ slug, record }: Props) {
  const signedIn = useSavedSession();
  // The destination and the label come from one call, so they can't disagree about whether the
  // visitor is signed in.
  const { to, label } = heroButton(slug, signedIn, record.ctaLabel);
  const defaultNote = CAREFUL_TEMPLATES.has(slug)
    ? "If there's a date you want to remember for them, Tivalune can remind you the day before."
    : 'Create a free reminder so the date behind this message is never missed.';

  // Logs the click on the main button, and on a page in FORGOT_PAGES with a hero choice also the
  // intent to save a date. The content value 'hero' tells it apart from the same choice in the
  // block further down.
  function report() {
    trackClick('template_hero', { source: 'template_hero', template: slug, destination: to });
    const choice = FORGOT_PAGES[slug]?.hero;
    if (choice) trackForgotPageSaveDate(slug, choice, { signedIn, content: 'hero' });
  }

  return (
    <>
      <div className="mt-7 flex flex-wrap gap-x-6 gap-y-1">
        <Link to={to} onClick={report} className={PRIMARY_BUTTON_CLASS}>
          {label}
        </Link>
        <a href="#examples" className={LINK_CLASS}>
          See the examples
        </a>
      </div>
      {!signedIn && <p className="mt-3 max-w-[34rem] text-sm">{record.heroNote ?? defaultNote}</p>}
    </>
  );
}

/**
 * Renders nothing when a record has no sections, so callers can pass an optional field straight
 * on. The heading is the key and must be unique within one list.
 */
const GuideSections = ({ sections = [] }: { sections?: TemplateSection[] }) =>
  sections.map((section) => <GuideSection key={section.heading} section={section} />);

/**
 * Stands in for the guide when a record has none.
 */
function TemplatePanel({ slug }: { slug: string }) {
  const lines = [
    'You start from a few lines that work instead of a blank page.',
    CAREFUL_TEMPLATES.has(slug)
      ? 'Pick words that fit how close you are.'
      : 'Pick the tone that fits the person: funny, professional or sentimental.',
    'Add their name and a shared memory to make it yours.',
  ];
  // The slug becomes readable text: 'birthday-wishes-for-boss' turns into "birthday wishes for
  // boss".
  return (
    <Part heading={`Why start from a template for ${slug.replaceAll('-', ' ')}?`}>
      <MarkedList lines={lines} />
    </Part>
  );
}

function ForgotPageSaveDate({ slug, page }: { slug: string; page: ForgotPage }) {
  // The link and the click report get this same object, so what is logged matches where the link
  // leads. The const assertion keeps 'block' a literal type instead of any string.
  const placed = { signedIn: useSavedSession(), content: 'block' } as const;
  return (
    <SkyOffer heading={page.heading} text={page.body}>
      {!placed.signedIn && (
        <p className="w-full text-sm">Only you get the email; saving a date never contacts them.</p>
      )}
      {page.choices.map((choice) => (
        <Link
          key={choice.button}
          to={forgotPageSaveDateLink(slug, choice, placed)}
          onClick={() => trackForgotPageSaveDate(slug, choice, placed)}
          className={SECONDARY_BUTTON_CLASS}
        >
          {choice.button}
        </Link>
      ))}
    </SkyOffer>
  );
}

/**
 * Builds the title, description and structured data. The path is made from the slug after
 * aliasing, so an alias page names the main template's address as canonical.
 */
function headOf(slug: string, record: TemplateRecord): HeadProps {
  const { title, metaDescription: description, faqs } = record;
  const path = `/templates/${slug}`;
  // The record's own update date is added to the general page schema, so changing a template's
  // content should go with changing updatedAt.
  const page = {
    ...webPageSchema({ name: title, description, path }),
    dateModified: record.updatedAt,
    publisher: ORGANIZATION_SCHEMA,
  };
  const trail = breadcrumbSchema(
    { name: 'Templates', path: '/templates' },
    { name: record.heading, path },
  );
  // The questions are described to search engines under the same condition as they are shown on
  // the page, which keeps the two in step.
  return {
    title,
    description,
    canonical: canonicalUrl(path),
    noIndex: isNoindexTemplatePath(path),
    type: 'article',
    schemas: [page, trail, ...(faqs ? [faqSchema(faqs)] : [])].map(schema),
  };
}
