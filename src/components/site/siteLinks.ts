import { isDesktopApp } from '../../utils/browser/environment.ts';
import type { NavEntry } from './NavItem.tsx';

/** A page outside the router; hidden in the Mac app. */
const macApp: NavEntry[] = isDesktopApp() ? [] : [{ label: 'Mac app', to: '/download/' }];

export const PUBLIC_NAV_LINKS: NavEntry[] = [{ label: 'Templates', to: '/templates' }, ...macApp];

export const FOOTER_LINKS: NavEntry[] = [
  { label: 'Templates', to: '/templates' },
  { label: 'Messages', to: '/messages' },
  { label: 'Free tools', to: '/free-tools' },
  { label: 'Blog', to: '/blog' },
  { label: 'FAQ', to: '/faq' },
  ...macApp,
  { label: 'About', to: '/about' },
  { label: 'Contact', to: '/contact' },
  { label: 'Terms', to: '/terms' },
  { label: 'Privacy', to: '/privacy' },
];

/** Whether a link points to the current path or one of its parents. */
export function isActiveNavPath(path: string, link: string): boolean {
  const base = link.replace(/\/$/, '');
  return path === base || path.startsWith(`${base}/`);
}
