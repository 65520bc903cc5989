import { type ReactNode, useEffect } from 'react';
import { BrowserRouter, HashRouter, useLocation, useNavigate } from 'react-router';
import { AppErrorBoundary } from '../components/site/AppErrorBoundary.tsx';
import { track } from '../utils/analytics/track.ts';
import { RouteAnnouncer } from './layout/RouteAnnouncer.tsx';
import { ScrollToTarget } from './ScrollToTarget.tsx';
import { TopRouter } from './TopRouter.tsx';

/** The whole app. In the Mac app the page is a local file, so its paths stand in the address's hash. */
export function AppRoot() {
  const Router = window.location.protocol === 'file:' ? HashRouter : BrowserRouter;
  useEffect(startCampaignTracking, []);
  return (
    <AppErrorBoundary>
      <Router>
        <RouteErrorBoundary>
          <TopRouter />
        </RouteErrorBoundary>
        <RouteAnnouncer />
        <ScrollToTarget />
      </Router>
    </AppErrorBoundary>
  );
}

/** Any navigation leaves a failed screen behind. */
function RouteErrorBoundary({ children }: { children: ReactNode }) {
  const { pathname, search } = useLocation();
  return (
    <AppErrorBoundary resetKey={pathname + search} navigate={useNavigate()}>
      {children}
    </AppErrorBoundary>
  );
}

const campaignKeys = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content', 'utm_term'];

/** Notes the campaign that a visitor came by, once they have had time to look around. */
function startCampaignTracking() {
  const query = new URLSearchParams(window.location.search);
  const tags = campaignKeys.flatMap((key) => {
    const value = query.get(key);
    return value ? [[key, value]] : [];
  });
  if (tags.length > 0) setTimeout(() => track('utm_visit', Object.fromEntries(tags)), 1500);
}
