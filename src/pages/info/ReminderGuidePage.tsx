/*
 * Serves the reminder guides with one component: the URL's path picks the guide, contentOf
 * reshapes it into InfoContent, and InfoPage draws it. The source derived from the path goes into
 * both the default sign-up action and the hero's click event, so the two name the same guide.
 */
import { useLocation } from 'react-router';
import {
  breadcrumbSchema,
  faqSchema,
  ORGANIZATION_SCHEMA,
  schema,
  webPageSchema,
} from '../../components/head/schemas.ts';
import { findReminderGuide, type ReminderGuide } from '../../content/info/guides/reminderGuides.ts';
import { type InfoContent, signUp } from '../../content/info/page.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { InfoPage } from './InfoPage.tsx';

const GUIDE_CTA_LABEL = 'Get a reminder the day before';

export default function ReminderGuidePage() {
  const guide = findReminderGuide(useLocation().pathname);
  // A path without a guide renders nothing.
  if (!guide) return null;
  // Each run of characters other than a-z and 0-9 becomes one underscore, the leading slash
  // included: "/work-anniversary" gives "guide_work_anniversary".
  const source = `guide${guide.path.replace(/[^a-z0-9]+/g, '_')}`;
  return (
    <InfoPage
      content={contentOf(guide, source)}
      onHeroAction={(destination) => trackClick('guide_hero', { source, destination })}
    />
  );
}

function contentOf(guide: ReminderGuide, source: string): InfoContent {
  const { path, title, metaDescription: description, eyebrow, cta, faqs } = guide;
  const schemas = [
    {
      ...webPageSchema({ name: title, description, path }),
      dateModified: guide.updatedAt,
      publisher: ORGANIZATION_SCHEMA,
    },
    breadcrumbSchema({ name: eyebrow, path }),
    faqSchema(faqs),
  ];
  // A guide's own cta replaces the sign-up action, and only then can there be a note. The same
  // faqs fill the schema and the closing questions block, so the structured data matches what
  // readers see.
  return {
    head: { title, description, path, type: 'article', schemas: schemas.map(schema) },
    hero: {
      emoji: guide.emoji,
      crumb: eyebrow,
      eyebrow,
      title: guide.heading,
      lead: guide.intro,
      action: cta
        ? { to: cta.href, label: cta.label, look: 'primary' }
        : signUp({ source, label: GUIDE_CTA_LABEL, signedInLabel: 'Open your dashboard' }),
      note: cta?.note,
    },
    blocks: [...guide.sections, { kind: 'questions', faqs }],
    related: true,
  };
}
