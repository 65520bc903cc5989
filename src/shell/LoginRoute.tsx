/*
 * Serves the log-in screen and loads its auth code only when the form is needed. Both aliases
 * redirect to `/login` before that.
 */
import { lazy, Suspense } from 'react';
import { Navigate, useLocation } from 'react-router';
import { importLazyModule } from '../utils/browser/lazyModule.ts';
import { LoginSkeleton } from './layout/LoginSkeleton.tsx';

const AuthenticatedLoginRoute = lazy(() =>
  importLazyModule(() => import('./AuthenticatedLoginRoute.tsx'), 'AuthenticatedLoginRoute'),
);

/** The log-in screen, also served at its two alias paths. */
export function LoginRoute() {
  const { pathname, search } = useLocation();
  if (pathname === '/login/account-access') return <Navigate to="/login" replace />;
  if (pathname === '/signup') {
    // Keeps the rest of the query and any `tab` already in it: `/signup?a=1` becomes
    // `/login?a=1&tab=signup`.
    const query = new URLSearchParams(search);
    if (!query.has('tab')) query.append('tab', 'signup');
    return <Navigate to={`/login?${query}`} replace />;
  }
  return (
    <Suspense fallback={<LoginSkeleton />}>
      <AuthenticatedLoginRoute />
    </Suspense>
  );
}
