import { settings } from '../config/settings.ts';
import { isDesktopApp, isMacAppStoreBuild } from '../utils/browser/environment.ts';
import { type PageRow, pages, redirects } from './routes.ts';

/** Pages with a parameter, by the start of their paths. What follows it is public, even a 404. */
const sections = Object.entries(pages).flatMap(([path, row]) => {
  const [start = '', parameter] = path.split(':');
  return parameter ? { start, row } : [];
});

/** Strips one trailing slash. */
export const normalizeRoutePath = (path: string) => path.replace(/(.)\/$/, '$1') || '/';
/** Strips all trailing slashes. */
const trimmed = (path: string) => path.replace(/\/+$/, '') || '/';

/** The route table's row for a path: its own or its section's. */
function rowFor(path: string): PageRow | undefined {
  const normal = normalizeRoutePath(path);
  return pages[normal] ?? sections.find(({ start }) => normal.startsWith(start))?.row;
}

export const isPublicPath = (path: string) =>
  rowFor(path) !== undefined || normalizeRoutePath(path) in redirects;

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
