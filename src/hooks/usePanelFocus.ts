import { type RefObject, useEffect } from 'react';

/** While a navigation panel is open, it has the focus, and Escape closes it. */
export function usePanelFocus(
  open: boolean,
  close: () => void,
  toggle: RefObject<HTMLElement | null>,
  panelId: string,
) {
  useEffect(() => {
    if (!open) return;
    const frame = requestAnimationFrame(() => {
      document
        .getElementById(panelId)
        ?.querySelector<HTMLElement>('a[href], button:not(:disabled)')
        ?.focus();
    });
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      const inner = '[role="dialog"], [role="alertdialog"], [role="menu"]';
      if (event.target instanceof Element && event.target.closest(inner)) return;
      close();
      toggle.current?.focus();
    };
    document.addEventListener('keydown', closeOnEscape);
    return () => {
      cancelAnimationFrame(frame);
      document.removeEventListener('keydown', closeOnEscape);
    };
  }, [open, close, toggle, panelId]);
}
