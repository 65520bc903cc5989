import { useEffect, useMemo } from 'react';

/** A button that is disabled while it works loses the focus; afterwards it has it again. */
export function useFocusAfter(working: boolean) {
  // Read while drawing: once the button is disabled on the page, the focus is gone.
  const focused = useMemo(() => (working ? document.activeElement : null), [working]);

  useEffect(() => {
    if (!(focused instanceof HTMLElement)) return;
    return () => {
      if (document.activeElement === document.body) focused.focus();
    };
  }, [focused]);
}
