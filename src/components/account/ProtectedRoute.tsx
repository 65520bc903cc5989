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
  /** A screen for some signed-out visitors, in place of the log-in screen. */
  signedOut?: (location: Location) => ReactNode;
};

/** Shows a screen to signed-in users and sends everybody else to log in, and back afterwards. */
export function ProtectedRoute({ children, signedOut }: Props) {
  const { currentUser } = useAuth();
  const location = useLocation();
  useEffect(() => () => setSignOutInProgress(false), []);
  if (currentUser) return children;
  if (wasAccountDeleted()) return <Navigate to="/account-deleted" replace />;
  if (isSignOutInProgress()) return null; // Whoever signs out leads on.
  return signedOut?.(location) || <ToLogin />;
}

function ToLogin() {
  const location = useLocation();
  const navigate = useNavigate();
  const sent = useRef(false);
  useEffect(() => {
    if (sent.current) return; // The mark of the ended session is read only once.
    sent.current = true;
    const { pathname, search, hash } = location;
    const reason = sessionEnded.get() === '1' ? 'session-expired' : 'auth-required';
    sessionEnded.remove();
    const returnTo = encodeURIComponent(pathname + search + hash || '/home');
    navigate(`/login?returnTo=${returnTo}`, { replace: true, state: { from: location, reason } });
  });
  return null;
}
