import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { useAuth } from '../../utils/account/useAuth.ts';
import { hasSavedSession } from '../../utils/browser/savedSession.ts';

/** Keeps the cloud client from competing with the landing page while that loads. */
const DELAY_MS = 3200;

/**
 * Takes signed-in users to their dashboard, unless they are in a field or have typed something.
 * Visitors without a saved session never load the cloud client.
 */
export function useDashboardRedirect() {
  const navigate = useNavigate();
  const [asked, setAsked] = useState(false);
  const signedIn = useAuth().currentUser !== null && asked;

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

  const redirect = useEffectEvent(() => {
    const isInField = document.activeElement?.matches('input, select');
    const hasTyped = [...document.querySelectorAll('input')].some(({ value }) => value);
    if (!isInField && !hasTyped) navigate('/home');
  });
  useEffect(() => {
    if (signedIn) redirect();
  }, [signedIn]);
}
