/*
 * Offers the ways onward from an open post: a contents list for the post itself, cards of related
 * posts, and links to the posts before and after it. The list of posts is read once, when the
 * module loads, and shared by the related and neighbor sections, so both work from the same order.
 */
import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { Link } from 'react-router';
import { headingAnchorId } from '../../content/blog/blogMarkup.ts';
import { listBlogPosts, relatedBlogPosts } from '../../content/blog/blogPosts.ts';
import type { Article, BlogPost, BlogSection } from '../../content/blog/post.ts';
import { BlogPostCard } from './BlogPostCard.tsx';

const listed = listBlogPosts();

export function BlogContentsNav({ sections }: { sections: BlogSection[] }) {
  // The state is set up before the early return because hooks must run in the same order on each
  // render. Posts with one or two sections get no contents list.
  const [open, setOpen] = useState(true);
  if (sections.length < 3) return null;
  // Closing hides the list but leaves it in the page, so aria-controls keeps pointing at an
  // existing element. Numbers are padded to two digits: index 0 shows 01 and index 9 shows 10.
  return (
    <nav
      aria-label="Table of contents"
      className="self-start border-y border-line lg:sticky lg:top-24 lg:max-h-[calc(100dvh-12rem)] lg:overflow-y-auto"
    >
      <button
        type="button"
        aria-expanded={open}
        aria-controls="blog-table-of-contents"
        onClick={() => setOpen(!open)}
        className="flex min-h-13 w-full items-center justify-between font-semibold -outline-offset-2"
      >
        Table of contents
        <ChevronDown
          className={`size-5 ${open ? 'rotate-180' : ''}`}
          strokeWidth={1.75}
          aria-hidden
        />
      </button>
      <ol id="blog-table-of-contents" hidden={!open} className="pb-3 text-sm">
        {sections.map(({ heading }, index) => (
          <li key={heading}>
            <a
              href={`#${headingAnchorId(heading)}`}
              className="flex min-h-11 items-center gap-3 py-1 underline-offset-4 -outline-offset-2 hover:underline"
            >
              <span className="w-6 shrink-0 font-letter text-ink-soft">
                {String(index + 1).padStart(2, '0')}
              </span>{' '}
              {heading}
            </a>
          </li>
        ))}
      </ol>
    </nav>
  );
}

export function RelatedPostsSection({ post }: { post: BlogPost & Article }) {
  return (
    <section>
      <h2 className="mb-4 font-letter text-2xl">You might also like</h2>
      <div className="grid gap-x-10 md:grid-cols-3">
        {relatedBlogPosts(post, listed).map((related) => (
          <BlogPostCard key={related.slug} post={related} compact />
        ))}
      </div>
    </section>
  );
}

/** The list wraps around; a merged post, which isn't in it, links to the last and the first. */
export function NeighborLinks({ slug }: { slug: string }) {
  const position = listed.findIndex((post) => post.slug === slug);
  // With 10 posts, position 0 gives at(-1), the last, and listed[1]; position 9 gives at(8) and
  // listed[10 % 10], the first. A post not found has position -1, which is raised to 0 for
  // Previous, since at(-2) would pick the last but one; Next becomes listed[0].
  const neighbors = {
    Previous: listed.at(Math.max(position, 0) - 1),
    Next: listed[(position + 1) % listed.length],
  };
  // The check on post drops a missing neighbor. With an empty list both are missing, as the
  // remainder by 0 is NaN and finds no element.
  return (
    <nav aria-label="More articles" className="grid gap-6 border-t border-line pt-6 sm:grid-cols-2">
      {Object.entries(neighbors).map(
        ([word, post]) =>
          post && (
            <Link key={word} to={`/blog/${post.slug}`} className="group sm:last:text-right">
              <span className="block text-sm text-ink-soft">{word}</span>{' '}
              <span className="font-letter text-lg underline-offset-4 group-hover:underline">
                {post.title}
              </span>
            </Link>
          ),
      )}
    </nav>
  );
}
