import { useEffect } from 'react';

/** A button that is disabled while it works loses the focus; afterwards it has it again. */
export function useFocusAfter(working: boolean) {
  useEffect(() => {
    if (!working) return;
    const focused = document.activeElement;
    return () => {
      if (document.activeElement === document.body && focused instanceof HTMLElement) {
        focused.focus();
      }
    };
  }, [working]);
}
