import { type RefObject, useEffect } from 'react';

/**
 * An open navigation panel gets the focus, and closes on Escape or when the focus leaves it. The
 * page stays where it is: the scroll padding would move it for what is in the header.
 */
export function usePanelFocus(
  open: boolean,
  close: () => void,
  toggle: RefObject<HTMLElement | null>,
  panelId: string,
) {
  useEffect(() => {
    if (!open) return;
    document
      .getElementById(panelId)
      ?.querySelector<HTMLElement>('a[href], button:not(:disabled)')
      ?.focus({ preventScroll: true });
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      const inner = '[role="dialog"], [role="alertdialog"], [role="menu"]';
      if (event.target instanceof Element && event.target.closest(inner)) return;
      close();
      toggle.current?.focus({ preventScroll: true });
    };
    const closeBehind = ({ target }: FocusEvent) => {
      const inside = [document.getElementById(panelId), toggle.current];
      if (target instanceof Node && !inside.some((element) => element?.contains(target))) close();
    };
    document.addEventListener('keydown', closeOnEscape);
    document.addEventListener('focusin', closeBehind);
    return () => {
      document.removeEventListener('focusin', closeBehind);
      document.removeEventListener('keydown', closeOnEscape);
    };
  }, [open, close, toggle, panelId]);
}
