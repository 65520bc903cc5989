import type { User } from 'firebase/auth';
import { useEffect } from 'react';
import { hasSavedSession } from '../browser/savedSession.ts';
import { useAuth } from './useAuth.ts';

/** Runs once the page has loaded and the browser has time. Answers how to call it off. */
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
 * Who is signed in, for public pages: nobody at first. Only where a session is saved does it load
 * the cloud client to find out.
 */
export function usePublicAuth(): User | null {
  const { known, currentUser } = useAuth();
  useEffect(() => {
    if (known) return;
    let gone = false;
    const cancel = afterLoadIdle(async () => {
      const saved = await hasSavedSession();
      if (saved && !gone) await import('./session.ts').catch(() => {}); // Then nobody is signed in.
    });
    return () => {
      gone = true;
      cancel();
    };
  }, [known]);
  return currentUser;
}
