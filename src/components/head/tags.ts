import { settings } from '../../config/settings.ts';

export type HeadTag = {
  element: 'title' | 'meta' | 'link' | 'script';
  attributes: Record<string, string>;
  text?: string;
};

type SocialText = { title?: string; description?: string };

export type HeadProps = {
  /** " | Tivalune" is appended unless the title contains the name or `lean` is set. */
  title?: string;
  description?: string;
  /** The page's path; also gives the canonical URL unless `canonical` is set. */
  path?: string;
  canonical?: string;
  noIndex?: boolean;
  /** Overrides `noIndex`. */
  robots?: string;
  type?: 'website' | 'article' | 'profile';
  /** Absolute URL of the preview image, 1200 by 630 pixels. */
  image?: string;
  /** Overrides the title and description in social previews. */
  social?: SocialText & { twitter?: SocialText };
  /** Omits the robots tag (unless given), site name, locale, image size and the Twitter URL. */
  lean?: boolean;
  /** Only used with `lean`. */
  keywords?: string;
  /** Structured data, one script element each. */
  schemas?: object[];
};

export const DEFAULT_IMAGE = `${settings.siteOrigin}/og-image.png`;
/** For pages that stay reachable and linked but out of search indexes. */
export const NOINDEX_FOLLOW = 'noindex, follow';

const defaultDescription =
  'Never forget a birthday or anniversary again. Free email reminders and message templates, plus AI-assisted greeting drafts.';
const openToRobots = 'index, follow, max-image-preview:large, max-snippet:-1, max-video-preview:-1';

export function pageTitle(title = ''): string {
  if (title.includes('Tivalune')) return title;
  return title ? `${title} | Tivalune` : 'Tivalune: Greetings, Handled';
}

/** All of a page's head tags, in order. */
export function headTags(props: HeadProps): HeadTag[] {
  const { path = '', type = 'website', image = DEFAULT_IMAGE, social, lean, schemas = [] } = props;
  const title = (lean && props.title) || pageTitle(props.title);
  const description = props.description || defaultDescription;
  const url = props.canonical || settings.siteOrigin + path;
  const preview = { title, description, ...social };
  const robots =
    props.robots || (props.noIndex ? 'noindex, nofollow' : lean ? undefined : openToRobots);

  const named = (name: string, content?: string) => meta('name', name, content);
  const property = (name: string, content?: string) => meta('property', name, content);
  const full = (tags: HeadTag[]) => (lean ? [] : tags);
  return [
    { element: 'title', attributes: {}, text: title },
    ...named('description', description),
    ...named('keywords', lean ? props.keywords : undefined),
    { element: 'link', attributes: { rel: 'canonical', href: url } },
    ...property('og:type', type),
    ...property('og:title', preview.title),
    ...property('og:description', preview.description),
    ...property('og:url', url),
    ...full([...property('og:site_name', 'Tivalune'), ...property('og:locale', 'en_US')]),
    ...property('og:image', image),
    ...full([...property('og:image:width', '1200'), ...property('og:image:height', '630')]),
    ...named('twitter:card', 'summary_large_image'),
    ...full(named('twitter:url', url)),
    ...named('twitter:title', social?.twitter?.title ?? preview.title),
    ...named('twitter:description', social?.twitter?.description ?? preview.description),
    ...named('twitter:image', image),
    ...named('robots', robots),
    ...schemas.map(schemaTag),
  ];
}

function meta(key: 'name' | 'property', name: string, content?: string): HeadTag[] {
  return content ? [{ element: 'meta', attributes: { [key]: name, content } }] : [];
}

const schemaTag = (schema: object): HeadTag => ({
  element: 'script',
  attributes: { type: 'application/ld+json' },
  text: schemaText(schema),
});

/** JSON, escaped so that it can't close its script element. */
export const schemaText = (schema: object) => JSON.stringify(schema).replaceAll('<', '\\u003c');
