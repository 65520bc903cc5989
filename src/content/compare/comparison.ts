import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import type { FaqEntry } from '../../components/head/schemas.ts';

/**
 * A comparison is one file in `details/`, named after its slug in `competitorFacts.ts`. It exports a
 * `summary` for lists, and its `ComparisonDetail` as default.
 */
export type ComparisonSummary = {
  /** Replaces the service's name in this section of the site. */
  name?: string;
  tagline: string;
  /** What the service offers, without a word on Tivalune. */
  them: string;
};

export type ComparisonDetail = {
  /** Stands in the source note. */
  shortName?: string;
  metaTitle: string;
  metaDesc: string;
  eyebrow?: string;
  h1?: string;
  heroSubtitle: string;
  /** Shown on wide screens only. */
  heroHighlights?: string[];
  guideLink?: { to: string; label: string };
  /** Shows the guide link in the hero, too. */
  heroGuideLink?: true;
  howTo?: ComparisonHowTo;
  /** What the other service offers. */
  points: string[];
  verdict: string;
  faqs: FaqEntry[];
};

export type ComparisonHowTo = {
  checked: string;
  steps: { title: string; text: string }[];
  wontDo: string[];
  moveDates: string;
};

export const OWN_OFFER_POINTS = [
  'Email reminders on the days you choose (the day before by default).',
  `Message templates, and AI-written drafts in ${GREETING_STYLES.length} styles and ${GREETING_LANGUAGES.length} languages.`,
  'Import a contacts (.vcf) or calendar (.ics) file or a CSV of contacts, or add dates by hand.',
  'Email a greeting from the "Write a message" page and see whether it was opened.',
  'Share a greeting by link, WhatsApp or X.',
  'Works in any web browser and in an app for Mac, with no ads.',
];

export const REMINDER_EMAIL_GUIDE_LINK = {
  to: '/birthday-reminder',
  label: 'What a Tivalune birthday reminder email looks like',
};

/** The question about moving dates, for a service that needs no steps of its own. */
export const moveDatesFaq = (from: string): FaqEntry => ({
  q: `Can I move my dates from ${from} into Tivalune?`,
  a: "Yes, as a one-time copy; the two don't connect. Import a contacts (.vcf), calendar (.ics) or CSV file if you have one. Otherwise paste a list of names and dates on the People page, or add people by hand.",
});
