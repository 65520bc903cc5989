import type { User } from 'firebase/auth';
import { useEffect } from 'react';
import { hasSavedSession } from '../browser/savedSession.ts';
import { useAuth } from './useAuth.ts';

/** Runs when the page has loaded and the browser is idle. Returns a cancel function. */
function afterLoadIdle(run: () => void): () => void {
  let cancel = () => window.removeEventListener('load', wait);
  function wait() {
    if (typeof requestIdleCallback === 'function') {
      const idle = requestIdleCallback(run, { timeout: 2000 });
      cancel = () => cancelIdleCallback(idle);
    } else {
      const timer = setTimeout(run, 200);
      cancel = () => clearTimeout(timer);
    }
  }
  if (document.readyState === 'complete') wait();
  else window.addEventListener('load', wait, { once: true });
  return () => cancel();
}

/**
 * The signed-in user on public pages: null at first. The cloud client is loaded to find out only
 * if a session is saved.
 */
export function usePublicAuth(): User | null {
  const { known, currentUser } = useAuth();
  useEffect(() => {
    if (known) return;
    let gone = false;
    const cancel = afterLoadIdle(async () => {
      if (!(await hasSavedSession()) || gone) return;
      const session = await import('./session.ts').catch(() => null);
      session?.startSession(); // Otherwise treat as signed out.
    });
    return () => {
      gone = true;
      cancel();
    };
  }, [known]);
  return currentUser;
}
