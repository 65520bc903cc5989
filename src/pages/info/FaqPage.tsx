/*
 * Lists the help questions by section, with chips that narrow the list to one topic. The selected
 * chip and the opened answers are both state of the page, so filtering doesn't close anything. The
 * head data and the chips are built once from the full content, whatever is selected. In an
 * embedded view the page leaves out the breadcrumbs, the closing links and the links inside
 * answers.
 */
import { useState } from 'react';
import { useLocation } from 'react-router';
import { breadcrumbSchema, faqSchema, schema } from '../../components/head/schemas.ts';
import { FaqItem } from '../../components/public/FaqList.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { TextLink } from '../../components/public/text/GuideText.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { ALL_FAQ_ENTRIES, FAQ_SECTIONS, type HelpEntry } from '../../content/info/faq.ts';
import { type Action, contactSupport, signUp } from '../../content/info/page.ts';
import { TEMPLATE_COUNT } from '../../content/templates/templateStats.ts';
import { isEmbeddedView } from '../../utils/browser/environment.ts';
import { Actions, ClosingOffer } from './Actions.tsx';

const path = '/faq';
/**
 * The structured data covers all entries, so it doesn't change with the selected topic.
 */
const head = {
  title: 'FAQ | Tivalune Help Center',
  description:
    'Answers to frequently asked questions about Tivalune: setup, AI greetings, reminders, privacy, templates and more.',
  path,
  schemas: [faqSchema(ALL_FAQ_ENTRIES), breadcrumbSchema({ name: 'FAQ', path })].map(schema),
};

/**
 * Serves as both the label and the value of the first chip, so no section may have this title.
 */
const all = 'All questions';
/**
 * The number of questions goes only into the label, while the value stays the bare title that the
 * filter compares.
 */
const chips = [{ title: all, faqs: ALL_FAQ_ENTRIES }, ...FAQ_SECTIONS].map(({ title, faqs }) => ({
  value: title,
  label: `${title} (${faqs.length})`,
}));

/**
 * The look is set last, so even the sign-up action appears as a plain link in this row.
 */
const moreLinks = [
  signUp(),
  { to: '/templates', label: `Browse ${TEMPLATE_COUNT} free templates` },
  { to: '/blog', label: 'Read our blog' },
  { to: '/compare', label: 'Compare alternatives' },
  { to: '/', label: 'Back to home' },
].map((action): Action => ({ ...action, look: 'link' }));

export default function FaqPage() {
  // Read from the query string of the address, so the same route serves both views.
  const embedded = isEmbeddedView(useLocation().search);
  const [selected, setSelected] = useState(all);
  // Kept here, so that an answer stays open while the filter hides it.
  const [opened, setOpened] = useState<Record<string, boolean>>({});

  // Clearing the chips must not leave the list empty: when onChange gets undefined, its default
  // selects all questions again.
  const hero = {
    crumbs: embedded ? undefined : [{ label: 'FAQ' }],
    title: 'How can we help?',
    lead: (
      <>
        Find answers to common questions about Tivalune. Can't find what you need?{' '}
        <TextLink to="/contact" keepEmbed>
          Contact us
        </TextLink>
        .
      </>
    ),
    aside: <CountMoon count={ALL_FAQ_ENTRIES.length} label="answers" />,
    children: (
      <ChipGroup
        label="Topics"
        options={chips}
        value={selected}
        onChange={(title = all) => setSelected(title)}
        clearable
        className="mt-5"
      />
    ),
  };

  // Opened answers are stored by question text, so no two questions may be worded the same. A
  // question never toggled has no entry and passes undefined. The update builds on the latest
  // state, so quick toggles of different questions don't overwrite each other.
  return (
    <PageFrame head={head} hero={hero} related={false}>
      {FAQ_SECTIONS.filter(({ title }) => selected === all || selected === title).map(
        ({ title, faqs }) => (
          <Part key={title} heading={title}>
            <div className="border-t border-line">
              {faqs.map((entry) => (
                <FaqItem
                  key={entry.q}
                  question={entry.q}
                  open={opened[entry.q]}
                  onToggle={(open) => setOpened((now) => ({ ...now, [entry.q]: open }))}
                >
                  <FaqAnswer entry={entry} embedded={embedded} />
                </FaqItem>
              ))}
            </div>
          </Part>
        ),
      )}
      {!embedded && (
        <div data-site-footer-cta="">
          <ClosingOffer
            heading="Still have questions?"
            text="Our team is here to help. Reach out anytime and we'll get back to you as soon as we can."
            actions={[{ ...contactSupport, look: 'primary' }]}
          />
          <nav aria-label="More from Tivalune" className="mt-6">
            <Actions actions={moreLinks} />
          </nav>
        </div>
      )}
    </PageFrame>
  );
}

/**
 * The space before the link sits inside the same span, so it goes away with the link when
 * embedded.
 */
function FaqAnswer({ entry: { a, link }, embedded }: { entry: HelpEntry; embedded: boolean }) {
  return (
    <p>
      {a}
      {link && !embedded && (
        <span data-site-footer-cta="">
          {' '}
          <TextLink to={link.to}>{link.label}</TextLink>
        </span>
      )}
    </p>
  );
}
