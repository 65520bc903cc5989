/*
 * Shows one comparison between Tivalune and the service named in the address. The route component
 * finds the short summary, starts loading the longer text and redirects to the list when either is
 * lacking; otherwise it waits for the text and merges both into one `page` object. The sections
 * below it take their content from that object, from the facts keyed by the same slug, or from the
 * shared list of summaries. Sign-up links carry the slug and their place on the page, so each
 * button can be told apart.
 */
import { use } from 'react';
import { Link, Navigate, useParams } from 'react-router';
import { breadcrumbSchema, faqSchema, schema } from '../../components/head/schemas.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { SourceNote } from '../../components/public/SourceNote.tsx';
import { GuideText, MarkedList, TextLink } from '../../components/public/text/GuideText.tsx';
import { SessionLink, signupLink } from '../../components/signup/SessionLink.tsx';
import { StickyCtaBar } from '../../components/signup/StickyCtaBar.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import {
  type ComparisonDetail,
  type ComparisonHowTo,
  OWN_OFFER_POINTS,
} from '../../content/compare/comparison.ts';
import {
  COMPARISON_SUMMARIES,
  type Comparison,
  loadComparison,
} from '../../content/compare/comparisons.ts';
import { COMPETITORS, factsCheckedMonth } from '../../content/compare/competitorFacts.ts';
import { FactsTable } from './FactsTable.tsx';

type Props = { page: Comparison & ComparisonDetail };

export default function CompareDetailPage() {
  // The default keeps `competitor` a string when the route has no such parameter; it then goes
  // through the same lookup as an unknown slug.
  const { competitor = '' } = useParams();
  const summary = COMPARISON_SUMMARIES.find(({ slug }) => slug === competitor);
  const loading = loadComparison(competitor);
  // This must come before `use(loading)`, which needs a promise. `replace` swaps the address in
  // the history, so the Back button doesn't return to the unknown page and redirect again.
  if (!summary || !loading) return <Navigate to="/compare" replace />;
  // `use` suspends this component until the text has loaded, and React needs to get the same
  // promise again on the next render, so `loadComparison` has to return a stable one for each
  // slug. In the merge, loaded fields win over summary fields of the same name. The key remounts
  // the page when the competitor changes, so no component state carries over from one comparison
  // to the next.
  return <Detail key={competitor} page={{ ...summary, ...use(loading) }} />;
}

function Detail({ page }: Props) {
  // `howTo` is optional and its whole section disappears without it. Other optional fields fall
  // back instead: `h1` to "Tivalune vs" and the name, `eyebrow` to "Comparison", and `shortName`
  // to `name`. The slug must also be a key of `COMPETITORS`, since a section heading reads the
  // name from there.
  const { slug, name, howTo, faqs } = page;
  const path = `/compare/${slug}`;
  const trail = breadcrumbSchema(
    { name: 'Compare', path: '/compare' },
    { name: `vs ${name}`, path },
  );
  return (
    <>
      <PageFrame
        related={false}
        head={{
          title: page.metaTitle,
          description: page.metaDesc,
          path,
          schemas: [faqSchema(faqs), trail].map(schema),
        }}
        hero={{
          crumbs: [{ label: 'Compare', to: '/compare' }, { label: `vs ${name}` }],
          eyebrow: page.eyebrow ?? 'Comparison',
          title: page.h1 ?? `Tivalune vs ${name}`,
          children: <Introduction page={page} />,
        }}
      >
        {howTo && <HowTo howTo={howTo} />}
        <section>
          <h2 className="mb-5 font-letter text-2xl">At a glance</h2>
          <FactsTable label={`Tivalune and ${name} comparison table`} services={[page]} />
          <SourceNote
            about={page.shortName ?? name}
            from="its own pages"
            checked={factsCheckedMonth([page])}
            services={[page]}
          />
        </section>
        <Part heading={`What ${COMPETITORS[slug].name} offers`}>
          <MarkedList lines={page.points} bullet="✓" />
        </Part>
        <Part heading="What Tivalune offers">
          <MarkedList lines={OWN_OFFER_POINTS} bullet="✓" />
        </Part>
        <Part heading="The verdict">
          <p className="mb-5 max-w-prose text-lg">{page.verdict}</p>
          <GuideLine lead="Guide" link={page.guideLink} />
          <SignupButton slug={slug} place="verdict" />
        </Part>
        <FaqSection entries={faqs} />
        <MoreComparisons page={page} />
        <SkyOffer
          heading="Get a reminder the day before"
          text="Let Tivalune remember your most important dates and email you before each one."
        >
          <SignupButton slug={slug} place="footer" />
        </SkyOffer>
      </PageFrame>
      <StickyCtaBar source={`compare_${slug}`} variant="compare" />
    </>
  );
}

function SignupButton({ slug, place }: { slug: string; place: 'hero' | 'verdict' | 'footer' }) {
  // The campaign is appended with `&`, so `signupLink` has to return an address that already has a
  // query string. The slug is inserted without encoding and must therefore stay plain URL text.
  // For the verdict button the source is `compare_detail_verdict`, and the slug tells which
  // comparison it was on.
  const to = `${signupLink(`compare_detail_${place}`)}&utm_campaign=${slug}`;
  return (
    <SessionLink to={to} className={PRIMARY_BUTTON_CLASS}>
      Sign up free
    </SessionLink>
  );
}

/**
 * Renders nothing when the page has no guide link, so callers can pass `page.guideLink` without
 * checking it.
 */
const GuideLine = ({ lead, link }: { lead: string; link: ComparisonDetail['guideLink'] }) =>
  link && (
    <p className="my-5">
      {lead}: <TextLink to={link.to}>{link.label}</TextLink>
    </p>
  );

/**
 * `heroGuideLink` only decides whether the guide is offered up here as well; the link itself is
 * `guideLink`, the same one that the verdict section shows. The tagline, the highlights and the
 * link to all comparisons are hidden on small screens, which leaves the subtitle and the sign-up
 * button near the top.
 */
function Introduction({ page }: Props) {
  return (
    <>
      <p className="mt-5 font-letter text-xl max-sm:hidden">{page.tagline}</p>
      <p className="mt-4 max-w-prose">{page.heroSubtitle}</p>
      {page.heroGuideLink && <GuideLine lead="Step by step" link={page.guideLink} />}
      {page.heroHighlights && (
        <ul className="mt-5 flex gap-2 max-sm:hidden">
          {page.heroHighlights.map((highlight) => (
            <li key={highlight} className="rounded-full bg-white px-3 py-1 text-sm">
              {highlight}
            </li>
          ))}
        </ul>
      )}
      <div className="mt-7 flex gap-3">
        <SignupButton slug={page.slug} place="hero" />
        <Link to="/compare" className={`${SECONDARY_BUTTON_CLASS} max-sm:hidden`}>
          See all comparisons
        </Link>
      </div>
    </>
  );
}

function HowTo({ howTo: { checked, steps, wontDo, moveDates } }: { howTo: ComparisonHowTo }) {
  // The steps are turned into one Markdown text with a line for each, such as `1. **Title.**
  // text`. Every line starts with the same `1.`, because a Markdown list does its own counting, so
  // steps can be added or reordered without renumbering. A step's text has to stay on one line, as
  // the line break is what separates the steps.
  return (
    <Part heading="Set it up, step by step" intro={checked}>
      <GuideText text={steps.map(({ title, text }) => `1. **${title}.** ${text}`).join('\n')} />
      <h3 className="mt-10 mb-3 font-letter text-xl">What it won't do</h3>
      <MarkedList lines={wontDo} />
      <h3 className="mt-10 mb-3 font-letter text-xl">Moving your dates to a reminder email</h3>
      <GuideText text={moveDates} />
    </Part>
  );
}

function MoreComparisons({ page }: Props) {
  // Only services of the same group are offered, in the order of `COMPARISON_SUMMARIES`, and the
  // page leaves itself out.
  const others = COMPARISON_SUMMARIES.filter(
    ({ slug, group }) => group === page.group && slug !== page.slug,
  );
  return (
    <Part heading="More comparisons">
      <ul className="border-t border-line">
        {others.map(({ slug, name, tagline }) => (
          <li key={slug} className="border-b border-line">
            <Link to={`/compare/${slug}`} className="group block py-4">
              <span className="font-letter text-lg underline-offset-4 group-hover:underline">
                Tivalune vs {name}
              </span>{' '}
              <span className="block text-sm text-ink-soft">{tagline}</span>
            </Link>
          </li>
        ))}
      </ul>
    </Part>
  );
}
