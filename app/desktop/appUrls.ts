import { dirname, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The routes that menus open. The web app never supplies one. */
export const DESKTOP_ROUTES = {
  home: '/home',
  settings: '/account?tab=notifications',
  newOccasion: '/events?focus=quick-add',
};

export const occasionRoute = (id: string) => `/events?occasion=${encodeURIComponent(id)}`;

/** The help and legal pages are outside the workspace, which opens clicked reminders. */
export const isInfoPageUrl = (url: string) =>
  /#\/(faq|contact|terms|tos|privacy|privacy-policy|sms-terms)(?![\w-])/.test(url);

/** Undefined unless the URL names a local file. */
export function filePathOf(url: string): string | undefined {
  try {
    return fileURLToPath(url);
  } catch {
    return undefined;
  }
}

/** A link written for the website, like /account, resolves to a file: URL. This is its route. */
export function appRouteFromFileUrl(url: string, startPage: string): string | undefined {
  const path = filePathOf(url);
  if (path === undefined || path === startPage) return;
  const dist = dirname(startPage);
  const isInDist = `${path}${sep}`.startsWith(`${dist}${sep}`);
  const route = (isInDist ? path.slice(dist.length) : path).replace(/\/index\.html$/, '');
  return (route || '/') + new URL(url).search;
}
