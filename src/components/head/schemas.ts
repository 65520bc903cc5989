import { settings } from '../../config/settings.ts';

const origin = settings.siteOrigin;

/** The author of an article or tool. */
export const ORGANIZATION_SCHEMA = {
  '@type': 'Organization',
  '@id': `${origin}/#organization`,
  name: 'Tivalune',
  url: origin,
};

const context = 'https://schema.org';

/** A standalone JSON-LD object. */
export const schema = <T extends object>(object: T) => ({ '@context': context, ...object });
/** Several JSON-LD objects in one graph. */
export const schemaGraph = (...objects: object[]) => schema({ '@graph': objects });

export const webPageSchema = (page: { name: string; description: string; path: string }) => ({
  '@type': 'WebPage',
  name: page.name,
  description: page.description,
  url: origin + page.path,
});

/** A question and its answer, as shown on the page. */
export type FaqEntry = { q: string; a: string };

export const faqSchema = (entries: FaqEntry[]) => ({
  '@type': 'FAQPage',
  mainEntity: entries.map(({ q, a }) => ({
    '@type': 'Question',
    name: q,
    acceptedAnswer: { '@type': 'Answer', text: a },
  })),
});

/** Breadcrumbs; the home page is added automatically, and a crumb without a path gets no URL. */
export const breadcrumbSchema = (...crumbs: { name: string; path?: string }[]) => ({
  '@type': 'BreadcrumbList',
  itemListElement: [{ name: 'Home', path: '' }, ...crumbs].map(({ name, path }, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    name,
    ...(path !== undefined && { item: origin + path }),
  })),
});

/** For pages that list others. */
export const itemListSchema = (name: string, items: { name: string; path: string }[]) => ({
  '@type': 'ItemList',
  name,
  numberOfItems: items.length,
  itemListElement: items.map((item, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    name: item.name,
    url: origin + item.path,
  })),
});
