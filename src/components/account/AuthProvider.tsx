import { type ReactNode, useEffect } from 'react';
import { useLocation } from 'react-router';
import { startSession } from '../../utils/account/session.ts';
import { updateAccount, useAuth } from '../../utils/account/useAuth.ts';
import { logger } from '../../utils/browser/logger.ts';
import { Waiting } from '../ui/Waiting.tsx';

const slowAfter = 8000;
const recoveryWindow = 12_000;

/**
 * Renders its children once the auth state is known. On a timeout it continues as signed out; a
 * later result still applies.
 */
export function AuthProvider({
  children,
  loadingFallback,
}: {
  children: ReactNode;
  loadingFallback?: ReactNode;
}) {
  const { known } = useAuth();
  const { pathname } = useLocation();
  // Preloads the log-in screen, which nearly everyone waiting here needs next.
  const patience = pathname === '/login' ? slowAfter : slowAfter + recoveryWindow;

  useEffect(startSession, []);
  useEffect(() => {
    if (known) return;
    const timer = setTimeout(() => {
      logger.warn(`Nobody could say who is signed in on ${pathname}.`);
      updateAccount({ known: true });
    }, patience);
    return () => clearTimeout(timer);
  }, [known, patience, pathname]);

  if (known) return children;
  return (
    loadingFallback ?? (
      <Waiting
        label="Loading your Tivalune session..."
        slowText="This is taking longer than expected. Reload to retry your saved session."
        reloadLabel="Reload session"
        slowAfter={slowAfter}
      />
    )
  );
}
