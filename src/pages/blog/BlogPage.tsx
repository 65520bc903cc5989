/*
 * Renders the blog's index: a hero with the number of articles, a grid of cards and a closing
 * sign-up offer. The list of posts is read once when the module loads and feeds the structured
 * data, the count and the grid, so the three agree. Two sign-up buttons differ only in their label
 * and in the source they report.
 */
import { ORGANIZATION_SCHEMA, schema } from '../../components/head/schemas.ts';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { signupLink, useTrackSignupClick } from '../../components/signup/SessionLink.tsx';
import { settings } from '../../config/settings.ts';
import { listBlogPosts } from '../../content/blog/blogPosts.ts';
import { ArrowButton } from './ArrowButton.tsx';
import { BlogPostCard } from './BlogPostCard.tsx';
import { postSchema } from './postSchema.ts';

/**
 * Must stand before `head`, which maps over it as soon as the module is evaluated.
 */
const posts = listBlogPosts();

/**
 * Kept outside the component because nothing in it depends on props or state, so the schema isn't
 * rebuilt on each render. It describes the same posts that the grid shows.
 */
const head = {
  title: 'Blog | Tivalune: Tips on Birthdays, Greetings & Relationships',
  description:
    'Practical guides on birthday wishes, sympathy messages, anniversary ideas, and how to never forget an important date again. Powered by Tivalune.',
  path: '/blog',
  schemas: [
    schema({
      '@type': 'Blog',
      name: 'Tivalune Blog',
      description:
        'Practical guides on birthday wishes, sympathy messages, and how to never forget an important date.',
      url: `${settings.siteOrigin}/blog`,
      publisher: ORGANIZATION_SCHEMA,
      blogPost: posts.map(postSchema),
    }),
  ],
};

/**
 * Takes no props and holds no state; a change in the list of posts shows up only when the module
 * is loaded anew.
 */
export default function BlogPage() {
  return (
    <PageFrame
      head={head}
      related={false}
      hero={{
        sky: 'dusk',
        eyebrow: 'Tivalune Blog',
        title: 'The Art of Staying Connected',
        lead: 'Practical guides on writing the right message, remembering important dates, and strengthening the relationships that matter most.',
        aside: <CountMoon count={posts.length} label="articles to read" />,
        children: (
          <div className="mt-7 flex flex-wrap items-center gap-x-5 gap-y-3">
            <SignupButton source="blog_page_hero" label="Save important dates" />
            <p className="text-sm">Free reminders for birthdays, anniversaries, and milestones</p>
          </div>
        ),
      }}
    >
      <div className="grid gap-x-10 md:grid-cols-2 lg:grid-cols-3">
        {posts.map((post) => (
          <BlogPostCard key={post.slug} post={post} />
        ))}
      </div>
      <SkyOffer
        heading="Never Forget Another Birthday"
        text="Tivalune reminds you before every birthday, anniversary, and milestone, then helps you find the right words."
      >
        <SignupButton source="blog_page_footer" label="Sign up free" />
      </SkyOffer>
    </PageFrame>
  );
}

/**
 * `source` goes into both the link and the click tracking, so the two can't name different places.
 * Hero and footer pass their own values, which keeps their clicks apart.
 */
function SignupButton({ source, label }: { source: string; label: string }) {
  // A hook, so it has to be called here during render and not inside the click handler.
  const trackSignupClick = useTrackSignupClick();
  return (
    <ArrowButton to={signupLink(source)} label={label} onClick={() => trackSignupClick(source)} />
  );
}
