import type { FaqEntry } from '../../components/head/schemas.ts';

/**
 * A template page is one file in `records/`, named after its slug. It exports a `summary`, which
 * the gallery shows and searches, and its `TemplateRecord` as default, which only its page loads.
 */
export type TemplateSummary = {
  heading: string;
  metaDescription: string;
  /** Comma-separated phrases for the gallery's search. */
  keywords: string;
};

/** `body` is in guide markup. */
export type TemplateSection = { heading: string; body: string };

export type TemplateExample = {
  /** The label above the message. */
  type: string;
  text: string;
  /** Either every example of a record has one, or none. */
  tone?: string;
};

export type TemplateRecord = TemplateSummary & {
  title: `${string} | Tivalune`;
  updatedAt?: string;
  intro: string;
  /** Opens the default closing section. */
  description: string;
  /** Under the hero's button, for visitors without an account. */
  heroNote?: string;
  ctaLabel?: string;
  /** Before the examples. Without it, the page explains why to start from a template. */
  guide?: TemplateSection[];
  examplesHeading?: string;
  examples: TemplateExample[];
  guideAfter?: TemplateSection[];
  faqs?: FaqEntry[];
  closing?: TemplateSection;
  /** One last sentence, in guide markup. */
  seeAlso?: string;
};
