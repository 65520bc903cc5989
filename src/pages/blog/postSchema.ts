/*
 * Builds a post's absolute address and its structured data, with the organization as both author
 * and publisher and one default image for every post. The post page spreads the result and adds
 * the fields that need the article's sections.
 */
import { ORGANIZATION_SCHEMA } from '../../components/head/schemas.ts';
import { DEFAULT_IMAGE } from '../../components/head/tags.ts';
import { settings } from '../../config/settings.ts';
import type { BlogPost } from '../../content/blog/post.ts';

export const postUrl = ({ slug }: BlogPost) => `${settings.siteOrigin}/blog/${slug}`;

export const postSchema = (post: BlogPost) => ({
  '@type': 'BlogPosting',
  headline: post.title,
  description: post.metaDescription,
  url: postUrl(post),
  datePublished: post.publishedAt,
  dateModified: post.updatedAt,
  author: ORGANIZATION_SCHEMA,
  publisher: ORGANIZATION_SCHEMA,
  image: { '@type': 'ImageObject', url: DEFAULT_IMAGE, width: 1200, height: 630 },
});
