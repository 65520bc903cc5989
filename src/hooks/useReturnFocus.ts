import { type FocusEvent, useRef } from 'react';
import { MAIN_CONTENT_ID } from '../utils/browser/mainContent.ts';

/** For what its own button closes: the focus goes back to where it was before it came in. */
export function useReturnFocus() {
  const before = useRef<Element>(null);
  return {
    /** For the element that closes. */
    onFocus({ currentTarget, relatedTarget }: FocusEvent) {
      if (!currentTarget.contains(relatedTarget)) before.current = relatedTarget;
    },
    returnFocus() {
      const { current } = before;
      const target = current?.isConnected ? current : document.getElementById(MAIN_CONTENT_ID);
      if (target instanceof HTMLElement) target.focus({ preventScroll: true });
    },
  };
}
