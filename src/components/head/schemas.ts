import { settings } from '../../config/settings.ts';

const origin = settings.siteOrigin;
const organizationId = `${origin}/#organization`;

/** What Tivalune is, in the words of the landing page's description. */
export const PRODUCT_DESCRIPTION =
  'Tivalune reminds you before the birthdays, anniversaries and other dates of the people you care about, and has a message ready for you to send.';
/** @public The page about Tivalune says it too. */
export const ENTITY_DESCRIPTION = `${PRODUCT_DESCRIPTION} Reminders come by email.`;

/** @public Who wrote an article or made a tool. */
export const ORGANIZATION_SCHEMA = {
  '@type': 'Organization',
  '@id': organizationId,
  name: 'Tivalune',
  url: origin,
};

/** @public What a page is part of. */
export const WEBSITE_SCHEMA = {
  '@type': 'WebSite',
  '@id': `${origin}/#website`,
  name: 'Tivalune',
  url: `${origin}/`,
};

/** The site's only description of who is behind it; pages refer to it by its id. */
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

/** An object that stands alone. */
export const schema = <T extends object>(object: T) => ({ '@context': context, ...object });
/** Several objects in one. */
export const schemaGraph = (...objects: object[]) => schema({ '@graph': objects });

export const webPageSchema = (page: { name: string; description: string; path: string }) => ({
  '@type': 'WebPage',
  name: page.name,
  description: page.description,
  url: origin + page.path,
});

/** A question with its answer, as the page shows it. */
export type FaqEntry = { q: string; a: string };

export const faqSchema = (entries: FaqEntry[]) => ({
  '@type': 'FAQPage',
  mainEntity: entries.map(({ q, a }) => ({
    '@type': 'Question',
    name: q,
    acceptedAnswer: { '@type': 'Answer', text: a },
  })),
});

/** The trail from the home page, which needs no mention; a crumb without a path gets no address. */
export const breadcrumbSchema = (...crumbs: { name: string; path?: string }[]) => ({
  '@type': 'BreadcrumbList',
  itemListElement: [{ name: 'Home', path: '' }, ...crumbs].map(({ name, path }, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    name,
    ...(path !== undefined && { item: origin + path }),
  })),
});

/** @public For pages that list others. */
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
};

/** A free tool on a page of its own. @public */
export const webApplicationSchema = ({ path, ...application }: WebApplication) => ({
  '@type': 'WebApplication',
  url: origin + path,
  applicationCategory: 'UtilitiesApplication',
  operatingSystem: 'Any',
  ...application,
  offers: { '@type': 'Offer', price: '0', priceCurrency: 'USD' },
});

/** Tivalune itself, for the pages about it. @public */
export const softwareAppSchema = (description = ENTITY_DESCRIPTION) => ({
  '@type': 'SoftwareApplication',
  '@id': `${origin}/#app`,
  name: 'Tivalune',
  applicationCategory: 'LifestyleApplication',
  operatingSystem: 'Web, macOS',
  url: `${origin}/`,
  description,
  publisher: { '@id': organizationId },
});
