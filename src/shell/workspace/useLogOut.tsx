/*
 * Gives its caller a `logOut` function and the dialog that goes with it. `logOut` first checks for
 * unsent changes: without any it leaves at once, otherwise it opens the dialog, whose red button
 * leaves anyway. The caller must render `logOutQuestion`, or the question never appears and the
 * log-out stalls.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { Modal } from '../../components/ui/Modal.tsx';
import { DANGER_BUTTON_CLASS, PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { logoutAndClearMac } from '../../utils/account/signOut.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';
import { logger } from '../../utils/browser/logger.ts';
import { areChangesStuck } from '../../utils/cloud/unsentChanges.ts';

/** Logs out, but asks first if that would lose changes. */
export function useLogOut() {
  const navigate = useNavigate();
  const [isAsking, setAsking] = useState(false);

  function leave() {
    setAsking(false);
    // The Mac app goes to the log-in screen, a browser to the start page. A failure is logged and
    // not thrown, since no caller waits for it.
    logoutAndClearMac(() => navigate(isDesktopApp() ? '/login' : '/')).catch((error) =>
      logger.error('Failed to log out', error),
    );
  }

  return {
    logOut: async () => ((await areChangesStuck()) ? setAsking(true) : leave()),
    logOutQuestion: (
      <Modal
        open={isAsking}
        onClose={() => setAsking(false)}
        title="Log out without saving?"
        description="Your latest changes haven't reached Tivalune yet. If you log out now, they are lost."
        footer={
          <>
            <button type="button" className={DANGER_BUTTON_CLASS} onClick={leave}>
              Log out anyway
            </button>
            <button type="button" className={PRIMARY_BUTTON_CLASS} onClick={() => setAsking(false)}>
              Stay logged in
            </button>
          </>
        }
      />
    ),
  };
}
