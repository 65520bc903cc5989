import { type ReactNode, useEffect, useRef } from 'react';
import { type Location, Navigate, useLocation, useNavigate } from 'react-router';
import {
  isSignOutInProgress,
  sessionEnded,
  setSignOutInProgress,
  wasAccountDeleted,
} from '../../utils/account/sessionMarks.ts';
import { useAuth } from '../../utils/account/useAuth.ts';

type Props = {
  children: ReactNode;
  /** Shown to some signed-out visitors instead of the log-in screen. */
  signedOut?: (location: Location) => ReactNode;
};

/** Renders a screen for signed-in users; redirects everyone else to log in, and back afterwards. */
export function ProtectedRoute({ children, signedOut }: Props) {
  const { currentUser } = useAuth();
  const location = useLocation();
  useEffect(() => () => setSignOutInProgress(false), []);
  if (currentUser) return children;
  if (wasAccountDeleted()) return <Navigate to="/account-deleted" replace />;
  if (isSignOutInProgress()) return null; // The code that signs out does its own navigation.
  return signedOut?.(location) || <ToLogin />;
}

function ToLogin() {
  const location = useLocation();
  const navigate = useNavigate();
  const sent = useRef(false);
  useEffect(() => {
    if (sent.current) return; // The session-ended flag is cleared when read.
    sent.current = true;
    // Without its state, which can hold what the user was writing about somebody.
    const { pathname, search, hash } = location;
    const reason = sessionEnded.get() === '1' ? 'session-expired' : 'auth-required';
    sessionEnded.remove();
    const returnTo = encodeURIComponent(pathname + search + hash || '/home');
    const from = { pathname, search, hash };
    navigate(`/login?returnTo=${returnTo}`, { replace: true, state: { from, reason } });
  });
  return null;
}
