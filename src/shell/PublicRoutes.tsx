/*
 * Builds the public routes from the `pages` and `redirects` tables. A page's code loads on its
 * first visit, and `noteSlowLoad` lets `NextPageLoading` cover the previous page if that takes
 * long.
 */
import { lazy, Suspense } from 'react';
import { Navigate, Route, Routes } from 'react-router';
import { importLazyModule } from '../utils/browser/lazyModule.ts';
import { LoadingScreen } from './layout/LoadingScreen.tsx';
import { loadMessagePage } from './messagePages.ts';
import { NextPageLoading, noteSlowLoad } from './NextPageLoading.tsx';
import { pages, redirects } from './routes.ts';

const NotFoundPage = lazy(() =>
  importLazyModule(() => import('../components/site/NotFoundPage.tsx')),
);

/**
 * A row without its own `page` is served by `loadMessagePage`. The lazy components are created
 * once here, so that renders don't remount them.
 */
const pageRoutes = Object.entries(pages).map(([path, { page = () => loadMessagePage(path) }]) => {
  const Page = lazy(() => noteSlowLoad(importLazyModule(page, path)));
  return <Route key={path} path={path} caseSensitive element={<Page />} />;
});

const redirectRoutes = Object.entries(redirects).map(([path, target]) => (
  <Route key={path} path={path} caseSensitive element={<Navigate to={target} replace />} />
));

/** Renders the public page for the current path. */
export function PublicRoutes() {
  // The Suspense fallback covers the case where there is no previous page to keep showing.
  return (
    <Suspense fallback={<LoadingScreen />}>
      <Routes>
        {pageRoutes}
        {redirectRoutes}
        <Route path="*" element={<NotFoundPage />} />
      </Routes>
      <NextPageLoading>
        <LoadingScreen />
      </NextPageLoading>
    </Suspense>
  );
}
