import { useEffect, useMemo } from 'react';

/** A button loses the focus while it is disabled; this restores the focus when the work ends. */
export function useFocusAfter(working: boolean) {
  // Read during render: once the DOM button is disabled, the focus is gone.
  const focused = useMemo(() => (working ? document.activeElement : null), [working]);

  useEffect(() => {
    if (!(focused instanceof HTMLElement)) return;
    return () => {
      if (document.activeElement === document.body) focused.focus();
    };
  }, [focused]);
}
