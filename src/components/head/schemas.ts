import { settings } from '../../config/settings.ts';

const origin = settings.siteOrigin;
const organizationId = `${origin}/#organization`;

/** The product description, the same as the landing page's. */
export const PRODUCT_DESCRIPTION =
  'Tivalune reminds you before the birthdays, anniversaries and other dates of the people you care about, and has a message ready for you to send.';
export const ENTITY_DESCRIPTION = `${PRODUCT_DESCRIPTION} Reminders come by email.`;

/** The author of an article or tool. */
export const ORGANIZATION_SCHEMA = {
  '@type': 'Organization',
  '@id': organizationId,
  name: 'Tivalune',
  url: origin,
};

/** The website that a page belongs to. */
export const WEBSITE_SCHEMA = {
  '@type': 'WebSite',
  '@id': `${origin}/#website`,
  name: 'Tivalune',
  url: `${origin}/`,
};

/** The one Organization schema; pages refer to it by id. */
export const organizationDetails = () =>
  schema({
    ...ORGANIZATION_SCHEMA,
    description: ENTITY_DESCRIPTION,
    logo: `${origin}/icons/icon-512x512.png`,
    contactPoint: {
      '@type': 'ContactPoint',
      contactType: 'customer service',
      email: settings.supportEmail,
      url: `${origin}/contact`,
    },
  });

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

type WebApplication = {
  name: string;
  path: string;
  description?: string;
  applicationCategory?: string;
  operatingSystem?: string;
  featureList?: string[];
  creator?: object;
  publisher?: object;
};

/** The schema of a free tool's page. */
export const webAppSchema = ({ path, ...application }: WebApplication) => ({
  '@type': 'WebApplication',
  url: origin + path,
  applicationCategory: 'UtilitiesApplication',
  operatingSystem: 'Any',
  ...application,
  offers: { '@type': 'Offer', price: '0', priceCurrency: 'USD' },
});

/** The schema of Tivalune itself. */
export const softwareAppSchema = () => ({
  '@type': 'SoftwareApplication',
  '@id': `${origin}/#app`,
  name: 'Tivalune',
  applicationCategory: 'LifestyleApplication',
  operatingSystem: 'Web, macOS',
  url: `${origin}/`,
  description: ENTITY_DESCRIPTION,
  publisher: { '@id': organizationId },
});
