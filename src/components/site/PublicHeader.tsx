/*
 * Renders the public site's header: logo, links, optional search and the account buttons. One list
 * of entries feeds both the bar's navigation on wide screens and `NavPanel` on narrow ones, and
 * the saved session decides whether both offer the dashboard or logging in and signing up. The
 * bar's button, the panel's entry and the keyboard shortcut all open search by setting the same
 * `searching` state, which mounts `SiteSearch` until it calls `onClose`.
 */
import { Search } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link, useLocation } from 'react-router';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { searchShortcutLabel } from '../../utils/browser/searchShortcut.ts';
import { SiteSearch } from '../search/SiteSearch.tsx';
import { signupLink } from '../signup/SessionLink.tsx';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { LogoLink } from './LogoLink.tsx';
import { type NavEntry, NavItem } from './NavItem.tsx';
import { NavPanel } from './NavPanel.tsx';
import { isActiveNavPath, PUBLIC_NAV_LINKS } from './siteLinks.ts';

/** Uses the background colour of the hero below it. */
const backgroundClass =
  'paper border-b border-line has-[+main>.sky-dusk:first-child]:sky-dusk has-[+main>.sky-noon:first-child]:sky-noon has-[+main>.sky-dew:first-child]:sky-dew has-[+main>[class*=sky-]:first-child]:border-transparent';

const linkClass =
  'inline-flex min-h-11 items-center px-3 font-medium whitespace-nowrap underline-offset-4 md:max-lg:px-1.5 hover:underline aria-[current=page]:underline';

type Props = {
  /** Attributes a sign-up to its source. */
  signupSource?: string;
  /**
   * Off by default, which leaves out the bar's button, the panel's entry and the shortcut
   * together.
   */
  search?: boolean;
  /** In-page anchors, listed before the links to other pages. */
  anchorLinks?: NavEntry[];
  /**
   * Tells which link was used, not which device: the bar's button reports `desktop` even on a
   * phone whose header is wide enough to show it, and the panel's reports `mobile`.
   */
  onSignUpClick?: (from: 'desktop' | 'mobile') => void;
};

export function PublicHeader({
  signupSource = 'public_header',
  search = false,
  anchorLinks = [],
  onSignUpClick,
}: Props) {
  const { pathname } = useLocation();
  const signedIn = useSavedSession();
  const [searching, setSearching] = useState(false);
  // Hooks can't be called conditionally, so the flag goes in as an argument.
  useSearchShortcut(search, () => setSearching(true));

  // Labels serve as React keys in the bar, so an anchor link must not repeat the label of a page
  // link. On `/templates/birthday` the entry for `/templates` is current, because child paths
  // count. Entries without `to` never are, and anchor links stay as the caller passed them.
  const entries: NavEntry[] = [
    ...anchorLinks,
    ...PUBLIC_NAV_LINKS.map((link) => ({
      ...link,
      current: link.to !== undefined && isActiveNavPath(pathname, link.to),
    })),
  ];
  // Goes only into the panel, first in its list, because the bar's search button is hidden at the
  // widths where the panel shows.
  const searchEntry: NavEntry = {
    label: 'Search Tivalune',
    icon: Search,
    onSelect: () => setSearching(true),
  };
  const signup = signupLink(signupSource);

  return (
    <header
      data-site-header=""
      className={`@container relative top-0 z-30 tall:sticky ${backgroundClass}`}
    >
      <div className="mx-auto flex h-18 max-w-6xl items-center gap-1 px-gutter">
        <LogoLink />
        <nav aria-label="Main" className="ml-auto hidden md:block">
          <ul className="flex gap-1">
            {entries.map((entry) => (
              <li key={entry.label}>
                <NavItem entry={entry} className={linkClass} />
              </li>
            ))}
          </ul>
        </nav>
        {search && (
          <button
            type="button"
            aria-label="Search Tivalune"
            title={`Search Tivalune (${searchShortcutLabel()})`}
            className={`${ICON_BUTTON_CLASS} max-md:hidden`}
            onClick={() => setSearching(true)}
          >
            <Search className="size-5" strokeWidth={1.75} aria-hidden />
          </button>
        )}
        <div className="flex items-center gap-1 max-md:ml-auto">
          {signedIn ? (
            <Link
              to="/home"
              data-signed-in-header=""
              className={`${SECONDARY_BUTTON_CLASS} @max-[22rem]:hidden`}
            >
              Dashboard
            </Link>
          ) : (
            <>
              <Link to="/login" className={`${linkClass} max-sm:hidden`}>
                Log in
              </Link>
              <Link
                to={signup}
                className={`${SECONDARY_BUTTON_CLASS} whitespace-nowrap max-lg:px-4 @max-[22rem]:hidden`}
                onClick={() => onSignUpClick?.('desktop')}
              >
                Sign up free
              </Link>
            </>
          )}
          <NavPanel
            id="public-mobile-navigation"
            className="md:hidden"
            entries={search ? [searchEntry, ...entries] : entries}
            buttons={
              signedIn
                ? [{ label: 'Dashboard', to: '/home' }]
                : [
                    { label: 'Log in', to: '/login' },
                    {
                      label: 'Sign up free',
                      to: signup,
                      onSelect: () => onSignUpClick?.('mobile'),
                    },
                  ]
            }
          />
        </div>
      </div>
      {searching && <SiteSearch onClose={() => setSearching(false)} />}
    </header>
  );
}

/** Cmd+K or Ctrl+K, anywhere on the page. */
function useSearchShortcut(active: boolean, open: () => void) {
  // Without a dependency list this runs again after every render, so the listener always calls the
  // latest `open`. The cleanup removes the previous listener first, which keeps one press from
  // opening search twice.
  useEffect(() => {
    if (!active) return;
    const listen = (event: KeyboardEvent) => {
      // With Shift or Caps Lock the key arrives as `K`, hence the lower case.
      if (!(event.metaKey || event.ctrlKey) || event.key.toLowerCase() !== 'k') return;
      // Browsers may have their own action for this shortcut, such as focusing the address bar.
      event.preventDefault();
      open();
    };
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  });
}
