/*
 * Turns the `screens` table into the workspace's routes. Each row becomes a lazy screen, a
 * redirect or the placeholder page, and `guarded` then wraps it according to its audience. The
 * same table answers `isWorkspaceRoute`, so a new row is enough to make a path known to both. The
 * screens load lazily and there is no `Suspense` here, so one is needed further up the tree.
 */
import { type ComponentType, lazy, type ReactNode } from 'react';
import { matchPath, Navigate, Route, Routes } from 'react-router';
import { ProtectedRoute } from '../../components/account/ProtectedRoute.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { isAdministrator } from '../../utils/account/userChecks.ts';
import { importLazyModule } from '../../utils/browser/lazyModule.ts';

type ScreenRow = {
  /** Loads the screen, its module's default export. Without it the page says that it is on its way. */
  screen?: () => Promise<{ default: ComponentType }>;
  /** Where the address leads instead. */
  redirect?: string;
  /** Who may see it; signed-in users unless told otherwise. */
  for?: 'everybody' | 'administrator';
};

/** The workspace's screens, a row each. */
const screens: Record<string, ScreenRow> = {
  '/slack-callback': {},
  '/dashboard': { redirect: '/home', for: 'everybody' },
  '/home': {},
  '/events': {},
  '/contacts': {},
  '/greetings': {},
  '/greeting-templates': {},
  '/delivery-tracking': {},
  '/birthday-calendar': {},
  '/reminder/:eventId': {},
  '/profile': { redirect: '/account' },
  '/settings': { redirect: '/account?tab=notifications' },
  '/account': {},
  '/analytics': {},
  '/admin': {},
  '/invite': { for: 'everybody' },
  '/greeting-generator': {},
  '/import-facebook': { redirect: '/import-facebook-birthdays', for: 'everybody' },
  '/contact': {},
  '/email-test': { for: 'administrator' },
};

const ComingPage = lazy(() => importLazyModule(() => import('../../components/ComingPage.tsx')));
const NotFoundPage = lazy(() =>
  importLazyModule(() => import('../../components/site/ErrorPages.tsx')),
);

/**
 * Runs once when the module loads. Calling `lazy` during a render would create a new component
 * type each time and remount the screen. A `redirect` wins over a `screen`, and `for` is renamed
 * because it is a reserved word.
 */
const routes = Object.entries(screens).map(([path, { screen, redirect, for: audience }]) => {
  const Screen = screen ? lazy(() => importLazyModule(screen, path)) : ComingPage;
  const content = redirect ? <Navigate to={redirect} replace /> : <Screen />;
  return <Route key={path} path={path} element={guarded(content, audience)} />;
});

/**
 * Redirects are guarded too: `/profile` goes through `ProtectedRoute` before it leads to
 * `/account`, while `/dashboard` redirects at once and leaves the check to `/home`.
 */
function guarded(content: ReactNode, audience: ScreenRow['for']) {
  if (audience === 'everybody') return content;
  return (
    <ProtectedRoute>
      {audience === 'administrator' ? <AdminRoute>{content}</AdminRoute> : content}
    </ProtectedRoute>
  );
}

/**
 * Sends anyone who isn't an administrator to `/home`, replacing the history entry so that Back
 * doesn't return to the refused page.
 */
function AdminRoute({ children }: { children: ReactNode }) {
  return isAdministrator(useAuth().currentUser) ? children : <Navigate to="/home" replace />;
}

/**
 * Matches patterns and not just literal paths, so `/reminder/42` counts. Redirecting rows count as
 * well, but the catch-all route doesn't.
 */
export const isWorkspaceRoute = (path: string) =>
  Object.keys(screens).some((pattern) => matchPath(pattern, path));

export function WorkspaceRoutes() {
  return (
    <Routes>
      {routes}
      <Route path="*" element={<NotFoundPage />} />
    </Routes>
  );
}
