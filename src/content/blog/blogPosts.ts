import { isCanonicalBlogPost } from '../../components/head/canonical.ts';
import { bySlug, lazyRecords } from '../../utils/site/lazyRecords.ts';
import { pageCountOf } from '../../utils/site/pageCounts.ts';
import type { Article, BlogPost, PostSummary } from './post.ts';

// The query makes these separate modules, from which the bundler drops the articles.
const summaries = import.meta.glob<PostSummary>('./posts/*/*.ts', {
  import: 'summary',
  query: '?summary',
  eager: true,
});

export const loadArticle = lazyRecords(import.meta.glob<{ default: Article }>('./posts/*/*.ts'));

/** A placeholder without a known count stays as it is. */
export const fillCountPlaceholders = (text: string, slug: string) =>
  text.replace(/\{count(?::([^}\s]+))?\}/g, (placeholder, path = `/blog/${slug}`) =>
    String(pageCountOf(path) || placeholder),
  );

export const blogPostsNewestFirst: BlogPost[] = [...bySlug(summaries)]
  .map(([slug, summary]) => ({
    ...summary,
    slug,
    title: fillCountPlaceholders(summary.title, slug),
    metaDescription: fillCountPlaceholders(summary.metaDescription, slug),
    excerpt: fillCountPlaceholders(summary.excerpt, slug),
  }))
  .sort((a, b) => b.publishedAt.localeCompare(a.publishedAt) || a.order - b.order);

export const getBlogPost = (slug: string) =>
  blogPostsNewestFirst.find((post) => post.slug === slug);

/** Leaves out the posts that were merged into another page. */
export const listBlogPosts = () => blogPostsNewestFirst.filter(isCanonicalBlogPost);

/** The preferred posts first, then those of the same category, then the rest. */
export function relatedBlogPosts(post: BlogPost & Pick<Article, 'related'>, pool: BlogPost[]) {
  const others = pool.filter(({ slug }) => slug !== post.slug);
  const preferred = (post.related ?? []).flatMap((slug) => others.filter((p) => p.slug === slug));
  const alike = others.filter(({ category }) => category === post.category);
  return [...new Set([...preferred, ...alike, ...others])].slice(0, 3);
}
