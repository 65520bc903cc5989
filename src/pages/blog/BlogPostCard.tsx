/*
 * Renders a post's summary as a card for lists of posts. PostDate keeps the raw date key in the
 * dateTime attribute for machines and shows readers a formatted one, and the post page uses it
 * too.
 */
import { Link } from 'react-router';
import { formatDateKey } from '#rules/dateLabels.ts';
import type { BlogPost } from '../../content/blog/post.ts';

export const PostDate = ({ date }: { date: string }) => (
  <time dateTime={date}>{formatDateKey(date, 'monthDayYear')}</time>
);

/** The title's link covers the whole card. */
export function BlogPostCard({ post, compact }: { post: BlogPost; compact?: boolean }) {
  // A compact card stands under a section's own h2, as among the related posts, so its title drops
  // to h3 and the heading levels stay in order.
  const Heading = compact ? 'h3' : 'h2';
  return (
    <article className="relative flex flex-col gap-2 border-t border-line py-6">
      <p className="text-sm font-semibold">{post.category}</p>
      <Heading className={`font-letter ${compact ? 'text-lg' : 'text-xl'}`}>
        <Link
          to={`/blog/${post.slug}`}
          className="underline-offset-4 after:absolute after:inset-0 hover:underline"
        >
          {post.title}
        </Link>
      </Heading>
      <p className={`line-clamp-2 text-ink-soft ${compact ? 'text-sm' : ''}`}>{post.excerpt}</p>
      <p className="mt-auto pt-1 text-sm text-ink-soft">
        <PostDate date={post.publishedAt} /> · {post.readTime}
      </p>
    </article>
  );
}
