import type { FaqEntry } from '../../components/head/schemas.ts';
import type { ForeignPhrases } from '../../components/public/text/ForeignPhrases.tsx';

/**
 * A post is one file in `posts/`, named after its slug. It exports a `summary`, which every list of
 * posts loads, and its `Article` as default, which only its own page loads. In titles, descriptions,
 * excerpts and sections, {count} is the post's number of messages and {count:/path} another page's.
 */
export type PostSummary = {
  /** Orders posts that were published on the same day. */
  order: number;
  title: string;
  metaDescription: string;
  excerpt: string;
  category: string;
  publishedAt: string;
  updatedAt: string;
  readTime: `${number} min read`;
  /** The post that carries this one's content; lists leave this one out. */
  canonicalSlug?: string;
};

export type BlogPost = PostSummary & { slug: string };

/** `content` is in the markup of `blogMarkup.ts`. */
export type BlogSection = { heading: string; content: string };

export type Article = {
  metaTitle: `${string} | Tivalune`;
  /** Slugs of the posts to suggest first. */
  related?: string[];
  /** Keeps calls to action to the end of the page. */
  quietCta?: true;
  /** The second date reads "Last checked" instead of "Updated". Set it once someone has checked. */
  factsCheckedLabel?: true;
  /** The post counts lines that begin "**1. " instead of messages. */
  listKind?: 'numbered';
  /** Marked with their language wherever they occur in sections and answers. */
  foreign?: ForeignPhrases;
  sections: BlogSection[];
  faqs?: (FaqEntry & { link?: { to: string; label: string } })[];
};
