import { useEffect, useEffectEvent } from 'react';

/** Runs when a link of the page leads to the sign-up or log-in form. */
export function useSignupPress(run: () => void) {
  const pressed = useEffectEvent(run);
  useEffect(() => {
    const listen = ({ target }: Event) => {
      const link = target instanceof Element && target.closest('a');
      if (link && ['/login', '/signup'].includes(link.pathname)) pressed();
    };
    // Before the link is followed.
    document.addEventListener('click', listen, { capture: true });
    return () => document.removeEventListener('click', listen, { capture: true });
  }, []);
}
