import { settings } from '../../config/settings.ts';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import {
  isSeasonalPath,
  seasonalPageDescription,
  seasonalPageTitle,
} from '../../utils/site/seasonalPages.ts';
import { canonicalUrl, NOINDEX_PATHS } from '../head/canonical.ts';
import { ogImageForPage } from '../head/previewImages.ts';
import {
  breadcrumbSchema,
  type FaqEntry,
  faqSchema,
  ORGANIZATION_SCHEMA,
  schema,
  schemaGraph,
  webPageSchema,
} from '../head/schemas.ts';
import { NOINDEX_FOLLOW } from '../head/tags.ts';
import { type Dated, undated } from './dated.ts';
import type { Crumb } from './links/Breadcrumbs.tsx';

export type Head = {
  title: Dated<string>;
  description: Dated<string>;
  /** Texts for link previews, where they differ. */
  social?: Dated<SocialTexts>;
  /**
   * With keywords the head is lean: no robots rule, site name, locale or image size, and
   * " | Tivalune" isn't appended to the title.
   */
  keywords?: Dated<string>;
  /** Adds a WebPage node to the structured data. */
  webPage?: Dated<{ name: string; description: string }>;
  /** Adds an Article node to the structured data, with Tivalune as its author. */
  article?: { headline: string; datePublished: string; dateModified: string };
  /** The page's own structured data, such as a tool's `webAppSchema`. */
  schemas?: object[];
  /** Puts all structured data in one script, as a graph. */
  graph?: true;
  /** Lists the questions after the breadcrumbs in the structured data. */
  faqLast?: true;
};

type SocialTexts = {
  title?: string;
  description?: string;
  twitter?: { title?: string; description?: string };
};

type Source = { path: string; head?: Head; crumbs: Crumb[]; faq?: FaqEntry[] };

/** The props of `SEO` for a public page: title, previews and structured data. */
export function headOf({ path, head, crumbs, faq = [] }: Source, write = undated) {
  const name = crumbs.at(-1)?.label ?? '';
  const texts = isSeasonalPath(path)
    ? {
        title: seasonalPageTitle(
          path,
          write(({ year }) => year),
        ),
        description: seasonalPageDescription(path, pageCounts[path]),
      }
    : { title: write(head?.title) ?? name, description: write(head?.description) };
  const webPage = write(head?.webPage);
  const questions = faq.length > 0 ? [faqSchema(faq)] : [];
  const trail = breadcrumbSchema(...crumbs.map(({ label, to }) => ({ name: label, path: to })));
  const objects = [
    ...(head?.schemas ?? []),
    ...(webPage ? [webPageSchema({ ...webPage, path })] : []),
    ...(head?.article
      ? [
          {
            '@type': 'Article',
            ...head.article,
            description: texts.description,
            url: settings.siteOrigin + path,
            author: ORGANIZATION_SCHEMA,
            publisher: ORGANIZATION_SCHEMA,
          },
        ]
      : []),
    ...(head?.faqLast ? [trail, ...questions] : [...questions, trail]),
  ];
  const keywords = write(head?.keywords);
  return {
    ...texts,
    canonical: canonicalUrl(path),
    image: ogImageForPage(path.slice(1)),
    robots: NOINDEX_PATHS.includes(path) ? NOINDEX_FOLLOW : undefined,
    social: write(head?.social),
    lean: keywords !== undefined,
    keywords,
    schemas: head?.graph ? [schemaGraph(...objects)] : objects.map(schema),
  };
}
