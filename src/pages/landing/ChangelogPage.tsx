/*
 * Renders the changelog from content data: a titled section per release with a row per change
 * inside it, then a sign-up offer and a block of links. Nothing here sorts, so releases and
 * entries appear in the order in which the content module lists them. The fixed head values go to
 * the page frame, which wraps everything else as its children.
 */
import { PageLinks } from '../../components/public/links/PageLinks.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { HIGHLIGHTED_TAG_CLASS, TAG_CLASS } from '../../components/ui/styles.ts';
import {
  CHANGELOG_EXPLORE_LINKS,
  CHANGELOG_RELEASES,
  CHANGELOG_TYPE_LABELS,
} from '../../content/landing/changelog.ts';

const head = {
  path: '/changelog',
  title: "What's New at Tivalune",
  description:
    'Recent changes to Tivalune: the Mac app, reminder emails with the message ready, and a rewritten Privacy Policy.',
};

export default function ChangelogPage() {
  // The lead promises newest first, so a new release belongs at the top of CHANGELOG_RELEASES.
  // Dates serve as React keys and must be unique across releases; titles must be unique within a
  // release. An entry's type picks both its label and its tag style, and 'new' alone is
  // highlighted.
  return (
    <PageFrame
      head={head}
      hero={{ title: "What's New", lead: 'Recent changes to Tivalune, newest first.' }}
      related={false}
    >
      {CHANGELOG_RELEASES.map(({ date, entries }) => (
        <Part key={date} heading={date}>
          <ul className="border-t border-line">
            {entries.map(({ type, title, desc }) => (
              <li
                key={title}
                className="grid items-baseline justify-items-start gap-2 border-b border-line py-5 sm:grid-cols-[6rem_1fr]"
              >
                <span className={type === 'new' ? HIGHLIGHTED_TAG_CLASS : TAG_CLASS}>
                  {CHANGELOG_TYPE_LABELS[type]}
                </span>
                <div>
                  <h3 className="font-letter text-lg">{title}</h3>
                  <p className="mt-1 text-ink-soft">{desc}</p>
                </div>
              </li>
            ))}
          </ul>
        </Part>
      ))}
      <OfferBox
        isMain
        offer={{
          heading: 'Try Tivalune',
          text: "Save your first date, or tell us which feature you'd like next.",
          signup: { label: 'Sign up free' },
          links: [['/contact', 'Send feedback']],
        }}
      />
      <Part heading="Explore Tivalune">
        <PageLinks links={CHANGELOG_EXPLORE_LINKS} />
      </Part>
    </PageFrame>
  );
}
