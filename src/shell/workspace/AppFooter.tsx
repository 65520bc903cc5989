/*
 * Renders the workspace footer with its fixed links, and adds the Mac download only outside the
 * desktop app and for users who have no e-mail address left to verify.
 */
import { FooterLinks } from '../../components/site/FooterLinks.tsx';
import type { NavEntry } from '../../components/site/NavItem.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';

const links: NavEntry[] = [
  { label: 'Terms', to: '/terms' },
  { label: 'Privacy', to: '/privacy' },
  { label: 'Contact', to: '/contact' },
];
const macApp: NavEntry = { label: 'Download Mac app', to: '/download/' };

export function AppFooter() {
  const { currentUser } = useAuth();
  // Unverified users should verify their e-mail address first, so the app isn't promoted to them.
  const offersMacApp = !isDesktopApp() && !needsEmailVerification(currentUser);
  // The spread makes a new array; pushing into `links` would add another download entry on each
  // render, because the constant is shared.
  return (
    <footer className="border-t border-line">
      <nav aria-label="Footer" className="mx-auto max-w-6xl px-gutter py-6">
        <FooterLinks entries={offersMacApp ? [...links, macApp] : links} />
      </nav>
    </footer>
  );
}
