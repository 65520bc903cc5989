import { settings } from '../../config/settings.ts';
import { isMacAppStoreBuild } from '../../utils/browser/environment.ts';
import { desktopRedirect, isDesktopAllowedPath, isPublicPath, isReminderPath } from '../paths.ts';

/** Whether the Mac app would show its dashboard instead, or nothing at all. */
function isOnlyOnWebsite(path: string): boolean {
  if (desktopRedirect(path) || isReminderPath(path)) return false;
  return path.startsWith('/download/') || (isPublicPath(path) && !isDesktopAllowedPath(path));
}

/** In the Mac app, opens a clicked link in the browser if only the website has its page. */
export function openOnWebsite(event: MouseEvent) {
  const target = event.target instanceof Element ? event.target : undefined;
  const route = target?.closest<HTMLAnchorElement>('a[href^="#/"]')?.hash.slice(1);
  // The app-store build must not lead to the website.
  if (!route || isMacAppStoreBuild() || !isOnlyOnWebsite(route.replace(/[?#].*/, ''))) return;
  event.preventDefault();
  window.open(settings.siteOrigin + route);
}
