/*
 * Frames the current screen according to the path, the user and the platform. It gets the
 * workspace header and footer, the public ones, or neither. Signed-in users also get the banners
 * and, in the desktop app, its panels. The routes have their own error boundary and Suspense
 * inside that frame, so the header and footer stay in place while a screen loads or fails.
 */
import { lazy, Suspense, useEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useBrowserReminders } from '../../components/account/useBrowserReminders.ts';
import { AppErrorBoundary } from '../../components/site/AppErrorBoundary.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { SkipLink } from '../../components/site/SkipLink.tsx';
import { Waiting } from '../../components/ui/Waiting.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';
import { saveUnsavedMessages } from '../../utils/greetings/saveTypedMessages.ts';
import { NextPageLoading } from '../NextPageLoading.tsx';
import { AppFooter } from './AppFooter.tsx';
import { AppHeader } from './AppHeader.tsx';
import { EmailBounceBanner, OfflineBanner } from './StatusBanners.tsx';
import { useKeyboardShortcuts } from './useKeyboardShortcuts.ts';
import { isWorkspaceRoute, WorkspaceRoutes } from './WorkspaceRoutes.tsx';

/**
 * The code is requested on first render, which takes a signed-in user in the desktop app; browsers
 * never download it.
 */
const DesktopPanels = lazy(() => import('./DesktopPanels.tsx'));

const withoutChrome = ['/login', '/slack-callback'];

/** The layout of every workspace screen. */
export function AppShell() {
  const { pathname } = useLocation();
  const navigate = useNavigate();
  const { currentUser } = useAuth();
  // Hooks can't be called conditionally, so the signed-in state is passed as a flag instead.
  useKeyboardShortcuts(currentUser !== null);
  useBrowserReminders();
  // The effect depends on the ID, not on the user object: a new object for the same account
  // doesn't save again, but another account does.
  const uid = currentUser?.uid;
  useEffect(() => {
    if (uid) saveUnsavedMessages(uid);
  }, [uid]);

  // Signed-out visitors get the public 404 page.
  const isPublic = !currentUser && !isDesktopApp() && !isWorkspaceRoute(pathname);
  // A signed-in user at `/login` gets neither header: `isPublic` is false, and the path is in the
  // list. The match is exact, so `/login/` would not count.
  const hasAppChrome = !isPublic && !withoutChrome.includes(pathname);
  // The desktop panels have a Suspense of their own without a fallback, so nothing shows in their
  // place while they load. Their key remounts them when the account changes.
  return (
    <div className="flex min-h-dvh flex-col">
      <SkipLink />
      {isPublic && <PublicHeader search signupSource="header_not_found" />}
      {hasAppChrome && <AppHeader />}
      {currentUser && (
        <>
          <OfflineBanner />
          <EmailBounceBanner />
          {isDesktopApp() && (
            <Suspense>
              <DesktopPanels key={currentUser.uid} accountId={currentUser.uid} />
            </Suspense>
          )}
        </>
      )}
      <AppErrorBoundary resetKey={pathname} navigate={navigate}>
        <main id={MAIN_CONTENT_ID} tabIndex={-1} className="grow outline-none">
          <Suspense fallback={<RouteLoading path={pathname} />}>
            <WorkspaceRoutes />
            <NextPageLoading>
              <RouteLoading />
            </NextPageLoading>
          </Suspense>
        </main>
      </AppErrorBoundary>
      {isPublic && <PublicFooter />}
      {hasAppChrome && <AppFooter />}
    </div>
  );
}

/** Placeholder while a screen's code loads; the timer restarts on each new path. */
function RouteLoading({ path }: { path?: string }) {
  // Without a path, as inside `NextPageLoading`, the key stays undefined and the general label is
  // shown.
  return (
    <Waiting
      key={path}
      label={path === '/greetings' ? 'Loading the message editor…' : 'Loading Tivalune...'}
      slowText="This is taking longer than expected. Reload to restart this page without leaving Tivalune."
    />
  );
}
