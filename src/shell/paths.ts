import { settings } from '../config/settings.ts';
import { isDesktopApp, isMacAppStoreBuild } from '../utils/browser/environment.ts';
import { type PageRow, pages, redirects } from './routes.ts';

/** Paths with these prefixes are public, even if they only show the 404 page. */
const sections = ['/templates', '/blog', '/compare', '/group-card', '/profile/', '/reminder'];
const sectionOf = (path: string) => sections.find((section) => path.startsWith(section));

export const publicPaths = new Set(
  [...Object.keys(pages), ...Object.keys(redirects)].filter((path) => !sectionOf(path)),
);

/** Strips one trailing slash. */
export const normalizeRoutePath = (path: string) => path.replace(/(.)\/$/, '$1') || '/';
/** Strips all trailing slashes. */
const trimmed = (path: string) => path.replace(/\/+$/, '') || '/';

export function isPublicPath(path: string): boolean {
  const normal = normalizeRoutePath(path);
  return publicPaths.has(normal) || sectionOf(normal) !== undefined;
}

/** The route table's row for a path: its section's or its own. */
function rowFor(path: string): PageRow | undefined {
  const normal = normalizeRoutePath(path);
  return pages[sectionOf(normal) ?? normal];
}

export function isStickySignupPath(path: string): boolean {
  const row = rowFor(path);
  return row !== undefined && row.sticky !== false;
}

export const hasChrome = (path: string) => rowFor(path)?.chrome !== false;

export const isDesktopAllowedPath = (path: string) => pages[trimmed(path)]?.desktop === true;

const withoutCloud = [
  ...Object.keys(redirects),
  ...Object.keys(pages).filter((path) => !pages[path]?.idleCloud),
].map((path) => path.replace(/\/:\w+$/, ''));

/** Public pages and their subpaths skip the cloud client, except the few that need it. */
export const startsCloudWhenIdle = (path: string) =>
  !withoutCloud.some((page) => path === page || (page !== '/' && path.startsWith(`${page}/`)));

/** Whether the Mac app's menus may open a route. */
export const isMenuRoute = (route: unknown): route is string =>
  typeof route === 'string' && /^\/(home|events|account)(\?[\w=&%.-]*)?$/.test(route);

/** A saved date's page, which in the Mac app belongs to the workspace. */
export const isReminderPath = (path: string) => /^\/reminder\/[\w-]{1,160}\/?$/.test(path);

/** Public paths where signed-in users get the workspace's version. */
export function isSessionDependentPath(path: string, query: string): boolean {
  return path === '/invite' || isGeneratorForPath(path, query);
}

function isGeneratorForPath(path: string, query: string): boolean {
  const date = new URLSearchParams(query).get('for') ?? '';
  return trimmed(path) === '/greeting-generator' && /^[\w-]{1,128}$/.test(date);
}

const websiteCopies: Record<string, string> = {
  '/terms': '/terms',
  '/tos': '/terms',
  '/privacy': '/privacy',
  '/privacy-policy': '/privacy',
  '/sms-terms': '/sms-terms',
};

/** The app-store build opens legal pages on the website. */
export function storeLegalPageUrl(path: string): string | undefined {
  const page = websiteCopies[trimmed(path)];
  if (page && isDesktopApp() && isMacAppStoreBuild()) {
    return `${settings.siteOrigin}${page}?embed=1`;
  }
}

/** Redirects that replace some public pages in the Mac app. */
export function desktopRedirect(path: string): string | undefined {
  if (!isDesktopApp()) return;
  const page = trimmed(path);
  const isIn = (parent: string) => page === parent || page.startsWith(`${parent}/`);
  if (page === '/') return '/home';
  if (isIn('/templates')) return '/greeting-templates';
  if (isMacAppStoreBuild() && ['/invite', '/faq'].some(isIn)) return '/home';
}
