/*
 * Renders a legal document from its data: header, date, quick links to anchored sections, the
 * sections themselves and a closing part. The embedded view swaps the closing offer and the back
 * link for the document's embedded actions, if it has any. Links in the texts and in the quick
 * sections share keepRoute, which matters where the URL's hash is the route.
 */
import type { MouseEvent, ReactNode } from 'react';
import { useLocation } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import {
  GuideText,
  InlineText,
  TextLink,
  type TextLinkProps,
} from '../../../components/public/text/GuideText.tsx';
import { CHIP_CLASS } from '../../../components/ui/styles.ts';
import type { LegalDocument, LegalSection } from '../../../content/info/legal/document.ts';
import type { Action } from '../../../content/info/page.ts';
import { isDesktopApp, isEmbeddedView } from '../../../utils/browser/environment.ts';
import { Actions, ClosingOffer } from '../Actions.tsx';

/**
 * The head, title, sections and closing offer all come from content; the other props only adjust
 * the frame around them.
 */
type Props = {
  content: LegalDocument;
  /** Puts the date under the title, and not at the end. */
  dateFirst?: boolean;
  /** A last link, outside the embedded view. */
  back?: Action;
  children?: ReactNode;
};

export function LegalPage({ content, dateFirst, back, children }: Props) {
  // A document without sections leaves out the whole grid, quick links included.
  const { head, eyebrow, title, lead, updated, sections, offer, embeddedActions } = content;
  const embedded = isEmbeddedView(useLocation().search);
  // Built once and placed in one of two spots. The later spot is inside the sections' grid, so a
  // document without sections needs dateFirst to show its date at all.
  const date = <p className="mt-4 text-sm text-ink-soft">Last updated: {updated}</p>;
  return (
    <article className="mx-auto flex w-full max-w-6xl flex-col gap-10 px-gutter pt-8 pb-section sm:pt-16">
      <SEO {...head} />
      <header className="max-w-prose">
        {eyebrow && <p className="mb-3 font-semibold">{eyebrow}</p>}
        <h1 className="font-letter text-3xl">{title}</h1>
        {lead && <p className="mt-4 text-lg">{lead}</p>}
        {dateFirst && date}
      </header>
      {children}
      {sections.length > 0 && (
        <div className="grid items-start justify-between gap-10 lg:grid-cols-[minmax(0,42rem)_auto]">
          <QuickSections anchors={sections.flatMap(({ anchor }) => anchor ?? [])} />
          <div className="min-w-0 space-y-12 wrap-break-word">
            {sections.map((section) => (
              <Section key={section.heading} {...section} />
            ))}
            {!dateFirst && date}
          </div>
        </div>
      )}
      {embedded ? (
        embeddedActions && <Actions actions={embeddedActions} keepEmbed />
      ) : (
        <div data-site-footer-cta="">
          <ClosingOffer {...offer} />
          {back && <Actions actions={[back]} className="mt-8" />}
        </div>
      )}
    </article>
  );
}

/** In the Mac app the URL's hash is the route, such as "#/terms", so an anchor must not change it. */
function keepRoute(click: MouseEvent<HTMLAnchorElement>) {
  // The attribute holds the link as written, such as "#refunds", while the href property would
  // give the full URL.
  const href = click.currentTarget.getAttribute('href') ?? '';
  // Outside the Mac app the browser handles the click. Inside it, only real anchors go on:
  // "#refunds" matches, while "#/terms", "/terms" and a bare "#" do not.
  if (!isDesktopApp() || !/^#[^/]/.test(href)) return;
  // Stops the browser from writing the anchor into the hash, which would change the route.
  click.preventDefault();
  // Does the scrolling that was just prevented. The href serves as a CSS selector, so ids must be
  // valid there: one that starts with a digit would make querySelector throw.
  document.querySelector(href)?.scrollIntoView();
}

/**
 * keepEmbed and the click handler follow the spread, so a link's own props can't replace them.
 */
const LegalLink = (link: TextLinkProps) => <TextLink {...link} keepEmbed onClick={keepRoute} />;
/**
 * Shared by the document's texts. Defined outside the components, it keeps LegalLink the same
 * component on each render, so React has no reason to mount the links anew.
 */
const markup = { syntax: 'info', link: LegalLink } as const;

/**
 * Comes before the sections in the markup, so on small screens it is a scrolling row of chips
 * above them. From lg on it moves to the last column and stays in view. Its anchors come from a
 * flatMap that drops sections without one.
 */
function QuickSections({ anchors }: { anchors: NonNullable<LegalSection['anchor']>[] }) {
  if (anchors.length === 0) return null;
  return (
    <nav aria-labelledby="quick-sections" className="min-w-0 lg:sticky lg:top-24 lg:order-last">
      <p id="quick-sections" className="text-sm font-semibold">
        Quick sections
      </p>
      <div className="-mx-gutter flex items-start gap-2 overflow-x-auto px-gutter py-2 sm:flex-wrap lg:flex-col">
        {anchors.map(({ id, label }) => (
          <a key={id} href={`#${id}`} onClick={keepRoute} className={CHIP_CLASS}>
            {label}
          </a>
        ))}
      </div>
    </nav>
  );
}

/**
 * The ids here are the targets of the anchor links: a section takes its anchor's id, and a single
 * item may carry its own. Headings and item texts are React keys, so they must differ within their
 * list.
 */
function Section({ heading, anchor, tinted, text, items, subsections }: LegalSection) {
  return (
    <section
      id={anchor?.id}
      className={`space-y-4 ${tinted ? 'rounded-card bg-mist p-5 sm:p-8' : ''}`}
    >
      <h2 className="font-letter text-2xl">{heading}</h2>
      {text && <GuideText text={text} {...markup} />}
      {items && (
        <ul className="max-w-prose space-y-4">
          {items.map((item) => (
            <li key={item.text} id={item.id} className="flex gap-3">
              <span aria-hidden>•</span>
              <p className="min-w-0">
                <InlineText text={item.text} {...markup} />
              </p>
            </li>
          ))}
        </ul>
      )}
      {subsections?.map(([subheading, subtext]) => (
        <section key={subheading} className="pt-3">
          <h3 className="mb-2 font-letter text-lg">{subheading}</h3>
          <GuideText text={subtext} {...markup} />
        </section>
      ))}
    </section>
  );
}
