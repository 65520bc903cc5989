import { useEffect, useState } from 'react';
import { useAuth } from '../../utils/account/useAuth.ts';
import { hasSavedSession } from '../../utils/browser/savedSession.ts';

/** Keeps the cloud client from competing with the landing page while that loads. */
const DELAY_MS = 3200;

/** Whether someone is signed in. Visitors without a saved session never load the cloud client. */
export function useSignedInAfterDelay(): boolean {
  const [asked, setAsked] = useState(false);
  useEffect(() => {
    let gone = false;
    const timer = setTimeout(async () => {
      if (!(await hasSavedSession()) || gone) return;
      setAsked(true);
      const session = await import('../../utils/account/session.ts').catch(() => null);
      session?.startSession(); // Otherwise treat as signed out.
    }, DELAY_MS);
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, []);
  return useAuth().currentUser !== null && asked;
}
