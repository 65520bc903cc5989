/*
 * Turns the slug in the address into a full post page, or redirects to the blog's list when the
 * slug has no summary or no article. The default component waits for the article, fills the count
 * placeholders in its sections and hands Post one merged object. Post works out which sign-up
 * offers fit, from the slug, the quietCta flag, the session and the cited-page lookups, and places
 * them at the top, between sections, at the end and in a sticky bar. Section headings double as
 * React keys and as the source of anchor ids, so they have to differ within a post.
 */
import { Share2 } from 'lucide-react';
import { Fragment, use } from 'react';
import { Navigate, useParams } from 'react-router';
import { blogPostCanonicalUrl } from '../../components/head/canonical.ts';
import { SEO } from '../../components/head/SEO.tsx';
import { breadcrumbSchema, faqSchema, schema } from '../../components/head/schemas.ts';
import { FaqList } from '../../components/public/FaqList.tsx';
import { PageBody, PageHero } from '../../components/public/PageFrame.tsx';
import { ForeignPhrasesContext } from '../../components/public/text/ForeignPhrases.tsx';
import { CitedPageSaveDate } from '../../components/signup/CitedPageSaveDate.tsx';
import { findCitedPage, findPageDateForm } from '../../components/signup/cited.ts';
import { PageFirstDateForm } from '../../components/signup/PageFirstDateForm.tsx';
import { StickyCtaBar } from '../../components/signup/StickyCtaBar.tsx';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import {
  headingAnchorId,
  quotedMessageIndexes,
  quotedMessageText,
} from '../../content/blog/blogMarkup.ts';
import { fillCountPlaceholders, getBlogPost, loadArticle } from '../../content/blog/blogPosts.ts';
import type { Article, BlogPost, BlogSection } from '../../content/blog/post.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { shareOrCopy } from '../../utils/browser/shareOrCopy.ts';
import { PostDate } from './BlogPostCard.tsx';
import { PostSection } from './PostSection.tsx';
import { BlogContentsNav, NeighborLinks, RelatedPostsSection } from './postNavigation.tsx';
import { EndBox, PostReminderPreview, QuickStartBox } from './postOffers.tsx';
import { postSchema, postUrl } from './postSchema.ts';

type FullPost = BlogPost & Article;

/** Readers of these posts see no birthday e-mail first, and no sign-up bar. */
const GRIEF_SLUG_PATTERN = /sympathy|condolence|grief|bereave|funeral|get-well/;

export default function BlogPostPage() {
  const { slug = '' } = useParams();
  const summary = getBlogPost(slug);
  // React's use, below, needs the same promise on each render, so loadArticle has to hand back a
  // stored one for a slug; a fresh promise each time would suspend the page again and again.
  const loading = loadArticle(slug);
  if (!summary || !loading) return <Navigate to="/blog" />;

  // This follows an early return, which use permits and ordinary hooks don't. The component
  // suspends here until the article has arrived.
  const article = use(loading);
  const fill = (text: string) => fillCountPlaceholders(text, slug);
  // Placeholders are filled before anything is derived from the sections, so the anchor ids,
  // contents list, message indexes and word count all rest on the same final text.
  const sections = article.sections.map(({ heading, content }) => ({
    heading: fill(heading),
    content: fill(content),
  }));
  // The filled sections come last in the spread, so they replace the article's raw ones. The key
  // remounts Post when the reader moves to another post, so state such as the open contents list
  // starts afresh.
  return (
    <ForeignPhrasesContext value={article.foreign}>
      <Post key={slug} post={{ ...summary, ...article, sections }} />
    </ForeignPhrasesContext>
  );
}

function Post({ post }: { post: FullPost }) {
  const { slug, sections, faqs, quietCta } = post;
  const path = `/blog/${slug}`;
  // The hook stands first in the condition so that it runs on every render; behind the lookup it
  // would be skipped for posts without a form. A signed-in reader gets no date form.
  const hasForm = !useSavedSession() && findPageDateForm(path) !== undefined;
  const isCited = findCitedPage(path) !== undefined;
  const isSad = GRIEF_SLUG_PATTERN.test(slug);
  // Quick start is for posts without an offer of their own. Its box follows the second section, so
  // a post with a single section shows none, while the sticky bar needs only this flag and a slug
  // that isn't sad.
  const quickStart = !quietCta && !isCited && !hasForm;
  // When this is undefined, it equals no section index below, so no form appears between sections.
  // A quiet post with a form gets it from endBlock instead.
  const formSection = hasForm && !quietCta ? firstMessageSectionIndex(sections) : undefined;
  const copies = { slug, indexes: quotedMessageIndexes(sections) };

  // The order of the checks sets the priority: date form, then cited page, then the general
  // offers. With a form and no quietCta, the form already stands among the sections, so this
  // renders nothing, even for a cited page.
  function endBlock() {
    if (hasForm) return quietCta && <PageFirstDateForm path={path} />;
    if (isCited) return <CitedPageSaveDate path={path} />;
    return quietCta ? <PostReminderPreview position="end" /> : <EndBox />;
  }

  return (
    <>
      <SEO
        title={fillCountPlaceholders(post.metaTitle, slug)}
        description={post.metaDescription}
        path={path}
        canonical={blogPostCanonicalUrl(post)}
        type="article"
        schemas={schemasOf(post)}
      />
      <article>
        <Header post={post} />
        <PageBody>
          {!quietCta && !isSad && <PostReminderPreview position="top" />}
          <div className="grid gap-x-16 gap-y-10 lg:grid-cols-[18rem_minmax(0,1fr)]">
            <BlogContentsNav sections={sections} />
            <div className="min-w-0 max-w-[44rem] space-y-14 lg:col-start-2">
              {sections.map((section, index) => (
                <Fragment key={section.heading}>
                  <PostSection section={section} copies={copies} />
                  {index === formSection && <PageFirstDateForm path={path} />}
                  {index === 1 && quickStart && <QuickStartBox />}
                </Fragment>
              ))}
              {faqs && (
                <section id="frequently-asked-questions">
                  <h2 className="mb-5 font-letter text-2xl">Frequently asked questions</h2>
                  <FaqList entries={faqs} />
                </section>
              )}
            </div>
          </div>
          {endBlock()}
          <RelatedPostsSection post={post} />
          <NeighborLinks slug={slug} />
        </PageBody>
      </article>
      {quickStart && !isSad && <StickyCtaBar variant="blog" source={`blog_${slug}`} />}
    </>
  );
}

/**
 * The second date appears only if updatedAt is greater as a string, which matches calendar order
 * for year-first keys: '2025-02-01' > '2025-01-09'. Equal dates show one date. The link to start
 * reading uses the same anchor function as the sections, and tolerates a post with no sections.
 */
function Header({ post }: { post: FullPost }) {
  const { title, excerpt, publishedAt, updatedAt, sections } = post;
  return (
    <PageHero
      sky="paper"
      crumbs={[{ label: 'Blog', to: '/blog' }, { label: title }]}
      eyebrow={post.category}
      title={title}
      lead={excerpt}
    >
      <div className="mt-4 -mb-6 flex flex-wrap items-center gap-x-5 text-sm sm:-mb-11 lg:-mb-14">
        <PostDate date={publishedAt} />
        {updatedAt > publishedAt && (
          <span>
            {post.factsCheckedLabel ? 'Last checked' : 'Updated'} <PostDate date={updatedAt} />
          </span>
        )}
        <span>{post.readTime}</span>
        <button
          type="button"
          aria-label="Share this article"
          onClick={() => shareOrCopy({ title, text: excerpt, url: postUrl(post) })}
          className={LINK_CLASS}
        >
          <Share2 className="size-5" strokeWidth={1.75} aria-hidden />
          Share
        </button>
        {/* On phones, the offer and the contents list push the text off the first screen. */}
        <a
          href={`#${headingAnchorId(sections[0]?.heading ?? '')}`}
          className={`${LINK_CLASS} lg:hidden`}
        >
          Start reading ↓
        </a>
      </div>
    </PageHero>
  );
}

/** The first section with a message to copy, or else the second. */
function firstMessageSectionIndex(sections: BlogSection[]): number {
  // A section's content is tested line by line, because quotedMessageText judges a single line;
  // the search stops at the first section with a match.
  const index = sections.findIndex(({ content }) => content.split('\n').some(quotedMessageText));
  // With no message found in five sections, min(1, 4) gives 1, the second; in a single section,
  // min(1, 0) gives 0. With no sections the result is -1, which matches no index.
  return index < 0 ? Math.min(1, sections.length - 1) : index;
}

function schemasOf(post: FullPost) {
  // The page's own fields are added to the general posting data. The word count splits only the
  // section contents at white space, so headings, excerpt and questions stay out of it: 'one two'
  // and 'three' give 3.
  const posting = {
    ...postSchema(post),
    mainEntityOfPage: { '@type': 'WebPage', '@id': postUrl(post) },
    wordCount: post.sections.flatMap(({ content }) => content.split(/\s+/)).length,
    articleSection: post.category,
  };
  const trail = breadcrumbSchema(
    { name: 'Blog', path: '/blog' },
    { name: post.title, path: `/blog/${post.slug}` },
  );
  // A post without questions spreads an empty array and so gets no FAQ entry. Since map also
  // passes an index, a second parameter on schema would receive it here.
  return [posting, trail, ...(post.faqs ? [faqSchema(post.faqs)] : [])].map(schema);
}
