import type { MouseEvent } from 'react';

/** Ignores the second click of a double click, which would land on the next step's buttons. */
export const onFirstClick = (action: () => void) => (event: MouseEvent) => {
  if (event.detail < 2) action();
};
