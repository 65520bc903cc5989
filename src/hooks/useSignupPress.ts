import { useEffect, useEffectEvent } from 'react';
import { SIGNUP_FIRST_PARAM } from '../utils/firstDate/saveDateLink.ts';

const leadsToSignup = ({ pathname, search }: HTMLAnchorElement) =>
  ['/login', '/signup'].includes(pathname) || new URLSearchParams(search).has(SIGNUP_FIRST_PARAM);

/** Calls `run` when the visitor presses any link to the sign-up or log-in form. */
export function useSignupPress(run: () => void) {
  const pressed = useEffectEvent(run);
  useEffect(() => {
    const listen = ({ target }: Event) => {
      const link = target instanceof Element && target.closest('a');
      if (link && leadsToSignup(link)) pressed();
    };
    // Before the link is followed.
    document.addEventListener('click', listen, { capture: true });
    return () => document.removeEventListener('click', listen, { capture: true });
  }, []);
}
