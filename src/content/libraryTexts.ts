/*
 * Loads the articles, templates and comparisons once, with top-level await, so modules that import
 * them get finished arrays. A load that rejects makes the import itself fail.
 */
import { isQuotedMessageLine } from './blog/blogMarkup.ts';
import { blogPostsNewestFirst, loadArticle } from './blog/blogPosts.ts';
import { COMPARISON_SUMMARIES, loadComparison } from './compare/comparisons.ts';
import { loadTemplate } from './templates/templateContent.ts';
import { templateSummaries } from './templates/templateSummaries.ts';

/**
 * Joins each summary with its loaded record, in the order of the summaries. Promise.all keeps
 * positions, so the index pairs them, and it accepts the undefined that load may return; such
 * summaries are left out. Where both have a field, the record's value wins.
 */
export async function loadAll<S extends { slug: string }, R>(
  summaries: S[],
  load: (slug: string) => Promise<R> | undefined,
) {
  const records = await Promise.all(summaries.map(({ slug }) => load(slug)));
  return summaries.flatMap((summary, index) => {
    const record = records[index];
    return record ? [{ ...summary, ...record }] : [];
  });
}

/** Every article, template page and comparison, for the content checks. */
export const posts = await loadAll(blogPostsNewestFirst, loadArticle);
/**
 * Passes on the slug alone, so the other fields come from the loaded template.
 */
export const templates = await loadAll(
  [...templateSummaries.keys()].map((slug) => ({ slug })),
  loadTemplate,
);
export const comparisons = await loadAll(COMPARISON_SUMMARIES, loadComparison);

type Post = (typeof posts)[number];

/**
 * Blank lines between paragraphs are included as empty strings.
 */
export const linesOf = ({ sections }: Post) =>
  sections.flatMap(({ content }) => content.split('\n'));

/** The lines whose number the post's title and other pages quote. */
export const countedLines = (post: Post) =>
  linesOf(post).filter((line) =>
    post.listKind ? /^\s*\*\*\d+\.\s/.test(line) : isQuotedMessageLine(line),
  );
