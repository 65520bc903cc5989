/*
 * Decides from the path, the platform and the session what the whole window shows. `TopRouter`
 * settles what it can from the address alone. Paths that depend on the session go to
 * `SessionDependentPage`, which waits for a lookup and then picks the workspace or the public
 * layout. The workspace's code is loaded lazily, so public visitors don't download it up front.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { Navigate, useLocation } from 'react-router';
import { isAppSignedIn, isDesktopApp } from '../utils/browser/environment.ts';
import { importLazyModule } from '../utils/browser/lazyModule.ts';
import { hasSavedSession } from '../utils/browser/savedSession.ts';
import { LoginRoute } from './LoginRoute.tsx';
import { LoadingScreen } from './layout/LoadingScreen.tsx';
import { PublicLayout } from './layout/PublicLayout.tsx';
import {
  desktopRedirect,
  isDesktopAllowedPath,
  isPublicPath,
  isReminderPath,
  isSessionDependentPath,
  normalizeRoutePath,
  storeLegalPageUrl,
} from './paths.ts';
import { WebsiteCopyOpener } from './WebsiteCopyOpener.tsx';

const AuthenticatedApp = lazy(() =>
  importLazyModule(() => import('./workspace/AuthenticatedApp.tsx'), 'AuthenticatedApp'),
);

// In a system font, because a web font would slow the download of the workspace's code.
const loadingWorkspace = (
  <div className="contents font-[system-ui,sans-serif]">
    <LoadingScreen />
  </div>
);

const workspace = (
  <Suspense fallback={loadingWorkspace}>
    <AuthenticatedApp />
  </Suspense>
);

const signInPaths = ['/login', '/login/account-access', '/signup'];

/** Chooses between the public pages, the log-in screen and the workspace; the first match wins. */
export function TopRouter() {
  const { pathname, search } = useLocation();
  const path = normalizeRoutePath(pathname);

  const legalPage = storeLegalPageUrl(pathname);
  if (legalPage) return <WebsiteCopyOpener url={legalPage} />;
  const redirect = desktopRedirect(pathname);
  if (redirect) return <Navigate to={redirect} replace />;
  // This comes before the sign-in check, so a sign-in path that is public must also be allowed on
  // the desktop, or it would end up at `/home`.
  if (isDesktopApp()) {
    if (isReminderPath(pathname)) return workspace;
    if (isPublicPath(pathname) && !isDesktopAllowedPath(pathname)) {
      return <Navigate to="/home" replace />;
    }
  }
  if (signInPaths.includes(path)) return <LoginRoute />;
  if (isSessionDependentPath(path, search)) return <SessionDependentPage />;
  return isPublicPath(pathname) ? <PublicLayout /> : workspace;
}

/** Checks for a saved session on each navigation, until the workspace has its user. */
function SessionDependentPage() {
  const { key } = useLocation();
  // The answer is stored with the key of the navigation it was made for, so that an older one can
  // be told apart.
  const [found, setFound] = useState<{ key: string; session: boolean }>();
  const signedIn = isAppSignedIn();

  useEffect(() => {
    if (signedIn) return;
    // Set on cleanup, so a late answer can't overwrite the state after another navigation or an
    // unmount.
    let gone = false;
    const answer = (session: boolean) => {
      if (!gone) setFound({ key, session });
    };
    // A failed lookup counts as no session, which shows the public page and not an endless loading
    // screen.
    hasSavedSession().then(answer, () => answer(false));
    return () => {
      gone = true;
    };
  }, [key, signedIn]);

  if (signedIn) return workspace;
  // Right after a navigation `found` still holds the previous answer, because effects run after
  // the render. Comparing the keys keeps that answer from being shown for the new entry.
  if (found?.key !== key) return <LoadingScreen />;
  return found.session ? workspace : <PublicLayout />;
}
