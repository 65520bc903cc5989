import { settings } from '../../config/settings.ts';
import { ORGANIZATION_SCHEMA, schema } from './schemas.ts';

const origin = settings.siteOrigin;

/** The product description, the same as the landing page's. */
export const PRODUCT_DESCRIPTION =
  'Tivalune reminds you before the birthdays, anniversaries and other dates of the people you care about, and has a message ready for you to send.';
export const ENTITY_DESCRIPTION = `${PRODUCT_DESCRIPTION} Reminders come by email.`;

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
  publisher: { '@id': ORGANIZATION_SCHEMA['@id'] },
});
