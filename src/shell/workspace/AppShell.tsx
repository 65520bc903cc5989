import { Suspense } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useBrowserReminders } from '../../components/account/useNotifications.ts';
import { AppErrorBoundary } from '../../components/site/AppErrorBoundary.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { SkipLink } from '../../components/site/SkipLink.tsx';
import { Waiting } from '../../components/ui/Waiting.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';
import { AppFooter } from './AppFooter.tsx';
import { AppHeader } from './AppHeader.tsx';
import { EmailBounceBanner, OfflineBanner } from './StatusBanners.tsx';
import { useKeyboardShortcuts } from './useKeyboardShortcuts.ts';
import { isWorkspaceRoute, WorkspaceRoutes } from './WorkspaceRoutes.tsx';

const withoutChrome = ['/login', '/slack-callback'];

/** What surrounds every screen of the workspace. */
export function AppShell() {
  const { pathname } = useLocation();
  const navigate = useNavigate();
  const { currentUser } = useAuth();
  useKeyboardShortcuts(currentUser !== null);
  useBrowserReminders();

  // To a visitor, an address that leads nowhere is a page of the website.
  const isPublic = !currentUser && !isDesktopApp() && !isWorkspaceRoute(pathname);
  const hasAppChrome = !isPublic && !withoutChrome.includes(pathname);
  return (
    <div className="flex min-h-dvh flex-col">
      <SkipLink />
      {isPublic && <PublicHeader search signupSource="header_not_found" />}
      {hasAppChrome && <AppHeader />}
      {currentUser && (
        <>
          <OfflineBanner />
          <EmailBounceBanner />
        </>
      )}
      <AppErrorBoundary resetKey={pathname} navigate={navigate}>
        <main id={MAIN_CONTENT_ID} tabIndex={-1} className="grow outline-none">
          <Suspense fallback={<RouteLoading />}>
            <WorkspaceRoutes />
          </Suspense>
        </main>
      </AppErrorBoundary>
      {isPublic && <PublicFooter />}
      {hasAppChrome && <AppFooter />}
    </div>
  );
}

/** Stands in for a screen whose code is on the way; each new path starts the wait again. */
function RouteLoading() {
  const { pathname } = useLocation();
  return (
    <Waiting
      key={pathname}
      label={pathname === '/greetings' ? 'Loading the message editor…' : 'Loading Tivalune...'}
      slowText="This is taking longer than expected. Reload to restart this page without leaving Tivalune."
    />
  );
}
