/*
 * Wraps the log-in gate in the auth provider, with the same skeleton as `LoginRoute` as its
 * fallback, so the two waits look alike.
 */
import { AuthProvider } from '../components/account/AuthProvider.tsx';
import { LoginGate } from '../pages/account/login/LoginGate.tsx';
import { LoginSkeleton } from './layout/LoginSkeleton.tsx';

export default function AuthenticatedLoginRoute() {
  return (
    <AuthProvider loadingFallback={<LoginSkeleton />}>
      <LoginGate />
    </AuthProvider>
  );
}
