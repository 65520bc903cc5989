/*
 * Renders the workspace header for signed-in users and for visitors. Small functions and constants
 * build the entry lists, `markCurrent` flags the open page, and the result feeds both the
 * navigation of wide screens and the panel of narrow ones. The account menu and the panel's button
 * log out through the same `logOut`, whose question is rendered at the end of the header.
 */
import { Bell } from 'lucide-react';
import { Link, useLocation } from 'react-router';
import { LogoLink } from '../../components/site/LogoLink.tsx';
import { type NavEntry, NavItem } from '../../components/site/NavItem.tsx';
import { NavPanel } from '../../components/site/NavPanel.tsx';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { isAdministrator } from '../../utils/account/userChecks.ts';
import { isDesktopApp, isMacAppStoreBuild } from '../../utils/browser/environment.ts';
import { AccountMenu } from './AccountMenu.tsx';
import { useLogOut } from './useLogOut.tsx';

/**
 * Only the wide navigation passes these to `screens`; the narrow panel calls it without them, so
 * administrators don't find them there.
 */
const admin: NavEntry[] = [
  { label: 'Analytics', to: '/analytics' },
  { label: 'Admin', to: '/admin' },
];
const templates: NavEntry = { label: 'Templates', to: '/templates' };
const account: NavEntry = { label: 'Account', to: '/account' };

/** A signed-in user's navigation entries, including those shown only on wide screens. */
const screens = (more: NavEntry[] = []): NavEntry[] => [
  { label: 'Dashboard', to: '/home' },
  { label: 'Dates', to: '/events' },
  { label: 'People', to: '/contacts' },
  ...more,
  ...(isMacAppStoreBuild() ? [] : [{ label: 'Invite', to: '/invite' }]),
  ...macApp(),
  account,
];

/**
 * `screens` can use this although it is declared later, because both run only during rendering,
 * when the module has been evaluated. The empty array lets callers spread the result without a
 * check.
 */
const macApp = (): NavEntry[] => (isDesktopApp() ? [] : [{ label: 'Mac app', to: '/download/' }]);

const linkClass =
  'inline-flex min-h-11 items-center rounded-full px-2.5 font-medium transition-colors hover:bg-moon-pale aria-[current=page]:bg-moon-pale xl:px-4';

export function AppHeader() {
  const { pathname } = useLocation();
  const { currentUser } = useAuth();

  const { logOut, logOutQuestion } = useLogOut();
  // Compares whole paths: at `/events` the entry 'Dates' is current, at `/events/12` none is. It
  // copies each entry, since the originals are shared constants that must not keep a mark from an
  // earlier page.
  const markCurrent = (entries: NavEntry[]) =>
    entries.map((entry) => ({ ...entry, current: entry.to === pathname }));

  // Outside the desktop app and the app-store build, an administrator gets eight entries and any
  // other signed-in user six; a visitor gets 'Templates' and 'Mac app'.
  const wide = currentUser
    ? screens(isAdministrator(currentUser) ? admin : [])
    : [templates, ...macApp()];
  const logIn = { label: 'Log in', to: '/login' };
  const signUp = { label: 'Sign up free', to: '/login?tab=signup' };
  // Meant for the narrow panel. Logging out has no address to go to, so its entry carries a
  // callback, while the other two are links that the wide layout also draws itself.
  const buttons = currentUser ? [{ label: 'Log out', onSelect: logOut }] : [logIn, signUp];

  return (
    <header className="@container paper relative top-0 z-30 tall:sticky border-b border-line">
      <div className="mx-auto flex h-18 max-w-6xl items-center gap-1 px-gutter sm:gap-4 xl:gap-8">
        <LogoLink to={currentUser ? '/home' : '/'} />
        <nav aria-label="Main" className="max-lg:hidden">
          <ul className="flex gap-1">
            {markCurrent(wide).map((entry) => (
              <li key={entry.label}>
                <NavItem entry={entry} className={linkClass} />
              </li>
            ))}
          </ul>
        </nav>
        <div className="ml-auto flex items-center sm:gap-1">
          {currentUser ? (
            <>
              <Link
                to="/account?tab=notifications"
                aria-label="Notification settings"
                title="Notification settings"
                className={`${ICON_BUTTON_CLASS} @max-[12rem]:hidden`}
              >
                <Bell className="size-5" strokeWidth={1.75} aria-hidden />
              </Link>
              <AccountMenu user={currentUser} onLogout={logOut} />
            </>
          ) : (
            <div className="flex gap-2 max-lg:hidden">
              <Link to={logIn.to} className={linkClass}>
                {logIn.label}
              </Link>
              <Link to={signUp.to} className={SECONDARY_BUTTON_CLASS}>
                {signUp.label}
              </Link>
            </div>
          )}
          <NavPanel
            id="mobile-navigation-menu"
            className="lg:hidden"
            entries={markCurrent(currentUser ? screens() : [templates])}
            buttons={buttons}
          />
        </div>
      </div>
      {logOutQuestion}
    </header>
  );
}
