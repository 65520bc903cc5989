import { type ReactNode, useEffect } from 'react';
import { BrowserRouter, HashRouter, useLocation, useNavigate } from 'react-router';
import { AppErrorBoundary } from '../components/site/AppErrorBoundary.tsx';
import { campaignInUrl } from '../utils/analytics/campaignTags.ts';
import { track } from '../utils/analytics/track.ts';
import { getDesktopBridge } from '../utils/browser/environment.ts';
import { RouteAnnouncer } from './layout/RouteAnnouncer.tsx';
import { isMenuRoute } from './paths.ts';
import { ScrollToTarget } from './ScrollToTarget.tsx';
import { TopRouter } from './TopRouter.tsx';

/** The root component. The Mac app loads from a local file, so it uses hash routing. */
export function AppRoot() {
  const Router = window.location.protocol === 'file:' ? HashRouter : BrowserRouter;
  useEffect(startCampaignTracking, []);
  return (
    <AppErrorBoundary>
      <Router>
        <RouteErrorBoundary>
          <TopRouter />
        </RouteErrorBoundary>
        <MenuRoutes />
        <RouteAnnouncer />
        <ScrollToTarget />
      </Router>
    </AppErrorBoundary>
  );
}

/** Any navigation resets the error boundary. */
function RouteErrorBoundary({ children }: { children: ReactNode }) {
  const { pathname, search } = useLocation();
  return (
    <AppErrorBoundary resetKey={pathname + search} navigate={useNavigate()}>
      {children}
    </AppErrorBoundary>
  );
}

/** Opens what the Mac app's menus ask for, also while the session is still being checked. */
function MenuRoutes() {
  const navigate = useNavigate();
  useEffect(
    () =>
      getDesktopBridge()?.desktop?.onCommand?.(({ route }) => {
        if (isMenuRoute(route)) navigate(route);
      }),
    [navigate],
  );
  return null;
}

/** Records the visitor's campaign attribution, after a delay. */
function startCampaignTracking() {
  const tags = campaignInUrl();
  if (tags) setTimeout(() => track('utm_visit', tags), 1500);
}
