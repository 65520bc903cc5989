/*
 * Wraps the public routes in the site's header, footer and sign-up bar, and reports each visited
 * path to analytics. The path's row in the route table and the embedded state decide which of
 * these parts appear. The saved-session probe runs here once and is shared through context, so it
 * has to stay above the header and the routes.
 */
import { lazy, Suspense, useEffect, useLayoutEffect } from 'react';
import { useLocation } from 'react-router';
import { OneMorePress } from '../../components/site/OneMorePress.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { SkipLink } from '../../components/site/SkipLink.tsx';
import { analyticsPath } from '../../utils/analytics/analyticsPrivacy.ts';
import { track } from '../../utils/analytics/track.ts';
import { isDesktopApp, isEmbeddedView } from '../../utils/browser/environment.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';
import { SavedSessionContext, useSavedSessionProbe } from '../../utils/browser/savedSession.ts';
import { PublicRoutes } from '../PublicRoutes.tsx';
import { hasChrome, isStickySignupPath, normalizeRoutePath } from '../paths.ts';

/**
 * If the bar's code can't be loaded, an empty component takes its place; otherwise the rejected
 * import would throw while rendering and take the page down with it.
 */
const StickySignupBar = lazy(() =>
  import('../../components/signup/StickySignupBar.tsx').catch(() => ({ default: () => null })),
);

/** The layout of every public page. */
export function PublicLayout() {
  const { pathname, search } = useLocation();
  const path = normalizeRoutePath(pathname);
  const embedded = isEmbeddedView(search);
  const chrome = !embedded && hasChrome(path);
  const savedSession = useSavedSessionProbe({ skip: embedded });

  useEffect(() => noteVisit(pathname), [pathname]);
  // A layout effect sets the class before the browser paints, so an embedded page isn't first
  // shown without it.
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('embed', embedded);
  }, [embedded]);

  return (
    <SavedSessionContext value={savedSession}>
      <div className="flex min-h-dvh flex-col">
        <SkipLink />
        {chrome && <PublicHeader search signupSource={signupSource(path)} />}
        {path === '/' ? (
          <PublicRoutes /> // The landing page has a main landmark of its own.
        ) : (
          <main id={MAIN_CONTENT_ID} tabIndex={-1} className="grow outline-none">
            <PublicRoutes />
          </main>
        )}
        {chrome && <PublicFooter />}
        {chrome && isStickySignupPath(path) && (
          <Suspense>
            <StickySignupBar />
          </Suspense>
        )}
        <OneMorePress />
      </div>
    </SavedSessionContext>
  );
}

/** Pages whose title may name a person. */
const personalPage = /^\/(profile|group-card|reminder)\//i;

/** Omits the query string, which may contain a code from an e-mail link. */
function noteVisit(path: string) {
  if (isDesktopApp()) return;
  // The query is read now, since `location` may belong to another page when the timer fires.
  const page = { pathname: path, search: location.search };
  // The timer is not cancelled on navigation, so short visits count too: leaving "/about" after
  // one second still reports "/about", but with an empty title.
  setTimeout(() => {
    // By now the title is this page's, or already the next one's.
    const title =
      window.location.pathname === path && !personalPage.test(path) ? document.title : '';
    track('page_view', { page_path: analyticsPath(path), page_title: title }, page);
  }, 3500);
}

/** "/birthday-wishes" becomes "header_birthday_wishes". */
const signupSource = (path: string) =>
  `header_${path.replace(/[^A-Za-z0-9]+/g, '_').replace(/^_|_$/g, '') || 'public'}`;
