/*
 * Renders the workspace's footer links. The three fixed ones always appear, and the Mac app's
 * download link follows them in a browser, unless the current user still has to verify an email
 * address.
 */
import { type NavEntry, NavItem } from '../../components/site/NavItem.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';

/**
 * The labels double as React keys in the footer, so they must differ from each other and from the
 * Mac app's.
 */
const links: NavEntry[] = [
  { label: 'Terms', to: '/terms' },
  { label: 'Privacy', to: '/privacy' },
  { label: 'Contact', to: '/contact' },
];
/**
 * Uses `href` and not `to`, since the download page is a separate prerendered page without
 * scripts.
 */
const macApp: NavEntry = { label: 'Download Mac app', href: '/download/' };

export function AppFooter() {
  const { currentUser } = useAuth();
  // Without a verified address the first thing to do is in the mail, not in another app.
  const offersMacApp = !isDesktopApp() && !needsEmailVerification(currentUser);
  return (
    <footer className="border-t border-line">
      <nav aria-label="Footer" className="mx-auto max-w-6xl px-gutter py-6">
        <ul className="flex flex-wrap gap-x-6">
          {[...links, ...(offersMacApp ? [macApp] : [])].map((entry) => (
            <li key={entry.label}>
              <NavItem
                entry={entry}
                className="inline-flex min-h-11 items-center text-sm underline-offset-4 hover:underline"
              />
            </li>
          ))}
        </ul>
      </nav>
    </footer>
  );
}
