/*
 * Records which pages were merged into which, and derives canonical URLs from that. `merged` lists
 * the old paths under their target, separated by single spaces, and is inverted once at load into
 * `CONSOLIDATED_PAGES`, which maps each old path to its target. Pages are looked up there
 * directly, while a blog post's own `canonicalSlug` is tried first. A look-up takes one step and
 * matches exactly, so a target must not be listed as an old path as well, and paths need the same
 * form as here: a leading slash and no trailing one.
 */
import { settings } from '../../config/settings.ts';

/** Merged pages, keyed by the page that now has their content. */
const merged: Record<string, string> = {
  '/anniversary-messages':
    '/templates/anniversary-messages /anniversary-wishes /blog/anniversary-wishes-messages-for-every-milestone',
  '/apology-messages':
    '/templates/apology-messages /templates/apology-to-girlfriend /sorry-messages',
  '/baby-shower-messages': '/templates/baby-shower-wishes',
  '/birthday-reminder-app':
    '/templates/never-forget-birthday-app /templates/important-dates-tracker',
  '/birthday-wishes':
    '/templates/birthday-wishes /birthday-messages /blog/best-birthday-wishes-for-every-relationship',
  '/blog/how-to-never-forget-a-birthday-again': '/blog/why-birthday-reminders-matter',
  '/blog/how-to-write-the-perfect-birthday-card': '/birthday-card-messages',
  '/blog/retirement-wishes-messages':
    '/templates/retirement-messages /templates/retirement-wishes-boss /retirement-messages',
  '/blog/thank-you-messages-for-every-occasion': '/templates/thank-you-notes /thank-you-messages',
  '/blog/what-to-write-in-a-housewarming-card':
    '/templates/housewarming-messages /housewarming-messages',
  '/blog/what-to-write-in-an-engagement-card': '/templates/engagement-wishes /engagement-messages',
  '/christmas-messages': '/templates/christmas-wishes',
  '/condolence-messages': '/templates/condolence-messages /templates/sympathy-messages',
  '/congratulations-messages': '/templates/congratulations-messages',
  '/easter': '/easter-messages',
  '/encouragement-messages': '/templates/encouragement-messages',
  '/farewell-messages':
    '/templates/farewell-messages /templates/goodbye-coworker /blog/farewell-messages-for-coworkers',
  '/fathers-day': '/templates/fathers-day-messages /fathers-day-messages',
  '/get-well-messages': '/templates/get-well-messages /blog/get-well-soon-messages',
  '/good-luck-messages': '/templates/good-luck-messages',
  '/graduation':
    '/templates/graduation-messages /graduation-messages /blog/graduation-messages-and-wishes',
  '/holi': '/blog/holi-messages-and-wishes',
  '/holiday-calendar': '/event-calendar',
  '/holiday-messages': '/templates/holiday-greetings',
  '/love-messages': '/templates/love-messages',
  '/miss-you-messages': '/templates/miss-you-messages',
  '/mothers-day': '/templates/mothers-day-messages /mothers-day-messages',
  '/new-baby-messages': '/templates/new-baby-wishes',
  '/new-year-messages': '/templates/new-year-wishes',
  '/nowruz': '/blog/nowruz-messages-and-wishes',
  '/passover': '/blog/passover-messages-and-wishes',
  '/promotion-messages': '/templates/promotion-congratulations',
  '/ramadan': '/blog/ramadan-and-eid-mubarak-messages',
  '/st-patricks-day': '/blog/st-patricks-day-messages-and-wishes',
  '/teachers-day-messages': '/templates/teacher-appreciation-messages',
  '/thinking-of-you-messages': '/templates/thinking-of-you-messages',
  '/valentines-day': '/templates/valentines-messages /valentines-day-messages',
  '/wedding-wishes': '/templates/wedding-wishes',
  '/welcome-messages': '/templates/welcome-messages',
};

/** The page that a merged page's content moved to. */
export const CONSOLIDATED_PAGES: Record<string, string> = Object.fromEntries(
  Object.entries(merged).flatMap(([target, paths]) =>
    paths.split(' ').map((path) => [path, target]),
  ),
);

/** The canonical URL, under which search engines should list a page. */
export const canonicalUrl = (path: string) =>
  settings.siteOrigin + (CONSOLIDATED_PAGES[path] ?? path);

/** These stay reachable and linked, but are left out of search indexes and the site's own lists. */
export const NOINDEX_PATHS = [
  '/birthday-quotes',
  '/birthday-countdown',
  '/sms-terms',
  '/baby-names',
  '/zodiac-sign',
  '/name-meaning',
  '/relationship-calculator',
  '/zodiac-compatibility',
];

/**
 * `NOINDEX_PATHS` does not contain this path, so checking that list alone misses it.
 */
export const isNoindexTemplatePath = (path: string) => path === '/templates/thank-you-interview';

/**
 * Both slugs are the part after `/blog/`, without slashes. `canonicalSlug` can therefore only name
 * another post, while the map can also lead out of the blog.
 */
type BlogPost = { slug: string; canonicalSlug?: string };

/** The page that a post's content moved to, if any. */
export function blogPostCanonicalUrl(post?: BlogPost): string | undefined {
  // Accepts a missing post, so the result of a failed look-up can be passed straight in.
  if (!post) return;
  // Comes before the map, so a post with `canonicalSlug: 'newer'` resolves to `/blog/newer` even
  // if its slug is merged elsewhere.
  if (post.canonicalSlug) return `${settings.siteOrigin}/blog/${post.canonicalSlug}`;
  // The map is keyed by full paths, so the slug needs its prefix: `holi-messages-and-wishes`
  // becomes `/blog/holi-messages-and-wishes` and gives `/holi`.
  const target = CONSOLIDATED_PAGES[`/blog/${post.slug}`];
  // Without a target the function ends with `undefined`, which means that the post has not moved
  // and its own address stands.
  if (target) return settings.siteOrigin + target;
}

/**
 * The first check is needed because `blogPostCanonicalUrl` returns `undefined` both for a missing
 * post and for one that has not moved; without it, a missing post would count as canonical.
 */
export const isCanonicalBlogPost = (post?: BlogPost) =>
  post !== undefined && !blogPostCanonicalUrl(post);
