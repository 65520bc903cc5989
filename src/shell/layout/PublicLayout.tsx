import { lazy, Suspense, useLayoutEffect } from 'react';
import { useLocation } from 'react-router';
import { MAIN_CONTENT_ID } from '../../components/mainContent.ts';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { SkipLink } from '../../components/site/SkipLink.tsx';
import { isEmbeddedView } from '../../utils/browser/environment.ts';
import { SavedSessionContext, useSavedSessionProbe } from '../../utils/browser/savedSession.ts';
import { PublicRoutes } from '../PublicRoutes.tsx';
import { hasChrome, isStickySignupPath, normalizeRoutePath } from '../paths.ts';

const StickySignupBar = lazy(() =>
  import('../../components/public/StickySignupBar.tsx').catch(() => ({ default: () => null })),
);

/** What surrounds every public page. */
export function PublicLayout() {
  const { pathname, search } = useLocation();
  const path = normalizeRoutePath(pathname);
  const embedded = isEmbeddedView(search);
  const chrome = !embedded && hasChrome(path);
  const savedSession = useSavedSessionProbe({ skip: embedded });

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
      </div>
    </SavedSessionContext>
  );
}

/** "/birthday-wishes" becomes "header_birthday_wishes". */
const signupSource = (path: string) =>
  `header_${path.replace(/[^A-Za-z0-9]+/g, '_').replace(/^_|_$/g, '') || 'public'}`;
