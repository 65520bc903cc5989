/*
 * Renders its children unchanged and watches the window for promise rejections that no code
 * caught. If a rejection's text matches `sessionRefused`, a dialog opens over the page. "Log in"
 * then signs out and moves to the log-in screen with the current location attached, while "Not
 * now" just closes the dialog and keeps the session.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { Modal } from '../../components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { logoutAndClearMac } from '../../utils/account/signOut.ts';
import { useAuth } from '../../utils/account/useAuth.ts';

/**
 * The dots match any separator, so both "permission-denied" and "PERMISSION_DENIED" count.
 */
const sessionRefused =
  /permission.denied|unauthenticated|auth\/(id-token-expired|user-token-expired|requires-recent-login)|not-found.*auth|Missing or insufficient permissions/i;

/** Offers to log in again when the backend rejects the current session. */
export function SessionEndedWatcher({ children }: { children: ReactNode }) {
  const signedIn = useAuth().currentUser !== null;
  const [open, setOpen] = useState(false);
  const { pathname, search, hash } = useLocation();
  const navigate = useNavigate();

  useEffect(() => {
    // Signed-out visitors get no listener, and signing out removes it, so a refusal that arrives
    // afterwards opens nothing.
    if (!signedIn) return;
    // Errors that a screen catches are reported by that screen.
    const listen = (event: PromiseRejectionEvent) => {
      const { reason } = event;
      // The message is tested first; the code counts only when there is no message, and a bare
      // string is tested as it is.
      if (!reason || !sessionRefused.test(String(reason.message || reason.code || reason))) return;
      event.preventDefault();
      setOpen(true);
    };
    window.addEventListener('unhandledrejection', listen);
    return () => window.removeEventListener('unhandledrejection', listen);
  }, [signedIn]);

  // Passed to the sign-out both as its callback and as its error handler, so a failed sign-out
  // still leads to the log-in screen.
  function toLogin() {
    setOpen(false);
    const from = { pathname, search, hash };
    navigate('/login', { state: { from, reason: 'session-expired' } });
  }

  return (
    <>
      {children}
      <Modal
        open={open}
        onClose={() => setOpen(false)}
        title="Session ended"
        description="You were logged out. Log in again to keep going."
        closeLabel=""
        backdropCloses={false}
        footer={
          <>
            <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={() => setOpen(false)}>
              Not now
            </button>
            <button
              type="button"
              className={PRIMARY_BUTTON_CLASS}
              onClick={() => logoutAndClearMac(toLogin).catch(toLogin)}
            >
              Log in
            </button>
          </>
        }
      />
    </>
  );
}
